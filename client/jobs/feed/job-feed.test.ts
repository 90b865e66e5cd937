/*
 * Drives createJobFeed with fake page sources and checks what its view shows when jobs shift,
 * answers come late, samples give way or a request fails. Loads run unawaited inside restart and
 * more, so the tests wait for the view to change.
 */
import { expect, test, vi } from "vitest";
import type { JobFeedPage, JobRecord } from "../../../core/contract/jobs";
import type { JobSearch } from "../data";
import { EMPTY_FILTERS } from "../filters/address";
import { createJobFeed } from "./job-feed";

const job = (id: number) => ({ id: String(id) }) as JobRecord;
const range = (from: number, count: number) => Array.from({ length: count }, (_, at) => job(from + at));

/** A feed over a list of jobs that can grow at its top while somebody pages through it. */
function feedOver(jobs: JobRecord[]) {
  // The slice is taken from the live array at each call, so a test changes later pages by changing
  // its list.
  const fetchPage = vi.fn(async ({ offset = 0, limit = 10 }: JobSearch = {}) => {
    const page = jobs.slice(offset, offset + limit);
    return { jobs: page, total: jobs.length, hasMore: offset + limit < jobs.length } as JobFeedPage;
  });
  return { feed: createJobFeed(fetchPage), fetchPage };
}

test("ten new jobs at the top do not stop the paging, and nothing is listed twice", async () => {
  const jobs = range(0, 30);
  const { feed } = feedOver(jobs);
  feed.restart(EMPTY_FILTERS, "recent");
  await vi.waitFor(() => expect(feed.get().jobs).toHaveLength(10));
  jobs.unshift(...range(100, 10));
  // After ten newcomers, offset 10 returns jobs 0 to 9 again. The feed skips that page and loads
  // offset 20 within the same call of more, which brings 10 to 19. The next call passes over
  // offset 20 likewise and ends with 20 to 29; the newcomers themselves are not listed.
  for (const count of [20, 30]) {
    feed.more();
    await vi.waitFor(() => expect(feed.get().jobs).toHaveLength(count));
  }
  expect(new Set(feed.get().jobs.map(({ id }) => id)).size).toBe(30);
  expect(feed.get().hasMore).toBe(false);
});

test("a page of earlier filters is dropped, and only one page is asked for at a time", async () => {
  const answers: ((page: JobFeedPage) => void)[] = [];
  const fetchPage = vi.fn(() => new Promise<JobFeedPage>((resolve) => answers.push(resolve)));
  const feed = createJobFeed(fetchPage);
  feed.restart(EMPTY_FILTERS, "recent");
  // The first page is still on its way, so this must not ask again.
  feed.more();
  expect(fetchPage).toHaveBeenCalledTimes(1);
  feed.restart({ ...EMPTY_FILTERS, q: "chef" }, "recent");
  // The newer request is answered first, and the old answer after it must not overwrite job 2.
  answers[1]?.({ jobs: [job(2)], total: 1, hasMore: false } as JobFeedPage);
  answers[0]?.({ jobs: [job(1)], total: 9, hasMore: true } as JobFeedPage);
  await vi.waitFor(() => expect(feed.get().loaded).toBe(true));
  expect(feed.get().jobs).toEqual([job(2)]);
});

test("when real jobs have taken the place of the samples, the list begins anew", async () => {
  const jobs = range(0, 20).map((one) => ({ ...one, sample: true }));
  const { feed } = feedOver(jobs);
  feed.restart(EMPTY_FILTERS, "recent");
  await vi.waitFor(() => expect(feed.get().jobs).toHaveLength(10));
  // The next page, at offset 10, now holds real jobs 110 to 114. Meeting them after samples
  // restarts the feed at offset 0, hence the expected first ten.
  jobs.splice(0, 20, ...(range(100, 15) as typeof jobs));
  feed.more();
  await vi.waitFor(() => expect(feed.get().jobs).toEqual(jobs.slice(0, 10)));
});

test("a failed later page keeps the jobs and ends the paging", async () => {
  const fetchPage = vi
    .fn()
    .mockResolvedValueOnce({ jobs: range(0, 10), total: 20, hasMore: true })
    .mockRejectedValueOnce(new Error("Failed to load jobs (HTTP 500)"));
  const feed = createJobFeed(fetchPage);
  feed.restart(EMPTY_FILTERS, "recent");
  await vi.waitFor(() => expect(feed.get().loaded).toBe(true));
  feed.more();
  await vi.waitFor(() => expect(feed.get().error).toContain("500"));
  // With hasMore false, a further call of more does nothing until a restart.
  expect(feed.get()).toMatchObject({ hasMore: false, loading: false });
  expect(feed.get().jobs).toHaveLength(10);
});

test.each([
  [true, false],
  [false, true],
])("jobs with sample: %s leave the feed live: %s, also while other filters load", async (sample, live) => {
  const { feed } = feedOver([{ ...job(1), sample } as JobRecord]);
  feed.restart(EMPTY_FILTERS, "recent");
  expect(feed.get().live).toBe(false);
  await vi.waitFor(() => expect(feed.get().loaded).toBe(true));
  feed.restart(EMPTY_FILTERS, "salary");
  // Checked before the second answer can arrive: the list is already empty, while live carries
  // over from the first.
  expect(feed.get()).toMatchObject({ jobs: [], live });
});
