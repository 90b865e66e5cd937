/*
 * Drives `loadMoreMatches` through whole, partly failed, fully failed and overtaken pages against
 * a doubled backend. Each test begins with the same stored state: a pool of 14 jobs, none scored,
 * in pages of 10. The state has to be stored beforehand, because the saver guards only a state
 * that was kept when the work began. Expected numbers follow from requests of four jobs: a first
 * page is sent as j0 to j3, j4 to j7, and j8 with j9.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import type { JobRecord } from "../../../core/contract/jobs";
import { backendDouble, heldReply, NOBODY } from "../../access/testing/backend-double";
import { checkAt, jobCalled, matchOf, stateOf } from "../testing/backend-double";
import { forgetState, loadState, saveState } from "./kept-state";
import { loadMoreMatches } from "./match-pages";
import { jobsThatFit, NO_JOB_FITS } from "./state";

const pool = Array.from({ length: 14 }, (_, at) => jobCalled(`j${at}`));
const start = stateOf({
  matchCandidatePool: pool,
  matchPaging: { pageSize: 10, nextIndex: 0, hasMore: true, total: 14, source: "candidate_pool" },
});

/** Scores every job it is sent, except requests that hold one of the late ones. */
function backendWithout(...late: string[]) {
  return backendDouble({
    "/auth/session": NOBODY,
    match(body) {
      const { jobs } = body as { jobs: JobRecord[] };
      // One late job fails its whole request, so its neighbours go without a score too.
      // `pageFailure` recognises the error by the name TimeoutError.
      if (jobs.some(({ id }) => late.includes(id))) throw new DOMException("Too late", "TimeoutError");
      return { matchesById: Object.fromEntries(jobs.map(({ id }) => [id, matchOf(60)])) };
    },
  });
}

beforeEach(() => saveState(start));
afterEach(() => {
  vi.unstubAllGlobals();
  localStorage.clear();
});

test("jobs whose score comes too late open the next page", async () => {
  // j5 takes j4, j6 and j7 down with it: 10 jobs sent, 6 scored, 4 late.
  backendWithout("j5");
  const first = await loadMoreMatches(start);
  expect(first.matchError).toBe("6 jobs scored; 4 will be tried again next time.");
  expect(first.matchPaging).toMatchObject({ nextIndex: 6, hasMore: true });
  // The scored j8 and j9 have moved ahead of the late four, which now stand exactly where the next
  // page starts.
  expect(first.matchCandidatePool.slice(6, 10).map(({ id }) => id)).toEqual(["j4", "j5", "j6", "j7"]);

  backendWithout();
  // Starts at index 6 with the 8 jobs left, the late four among them, and ends at 6 + 8 = 14.
  const last = await loadMoreMatches(first);
  expect(last).toMatchObject({ matchError: "", matchPaging: { nextIndex: 14, hasMore: false } });
  expect(Object.keys(last.matchesById)).toHaveLength(14);
  expect(loadState()?.jobsSnapshot).toHaveLength(14);
});

test("jobs that do not fit leave the pool, and the next ones are scored at once", async () => {
  backendDouble({
    "/auth/session": NOBODY,
    match: (body) => {
      const { jobs } = body as { jobs: JobRecord[] };
      // All ten jobs of the first page score 20 and are dropped, which leaves j10 to j13. The same
      // call goes on to score those and keeps j12 alone, hence a pool and a total of 1.
      return { matchesById: Object.fromEntries(jobs.map(({ id }) => [id, matchOf(id === "j12" ? 60 : 20)])) };
    },
  });
  const reached = await loadMoreMatches(start);
  expect(Object.keys(reached.matchesById)).toEqual(["j12"]);
  expect(reached.matchPaging).toMatchObject({ nextIndex: 1, total: 1, hasMore: false });
});

test("a weak match in the own trade is kept, and does not count among the jobs that fit", async () => {
  // Both jobs score 40; only the `roleTitle` component sets j0 apart and keeps it.
  const weak = { ...matchOf(40), components: { roleTitle: 20 } };
  backendDouble({ "/auth/session": NOBODY, match: () => ({ matchesById: { j0: weak, j1: matchOf(40) } }) });
  const reached = await loadMoreMatches(stateOf({ ...start, matchCandidatePool: pool.slice(0, 2) }));
  expect(Object.keys(reached.matchesById)).toEqual(["j0"]);
  expect([jobsThatFit(reached), reached.matchError]).toEqual([0, NO_JOB_FITS]);
});

test("a page of which nothing comes back changes nothing", async () => {
  // One late job in each of the three requests, so the page has no answer at all and throws
  // instead of saving.
  backendWithout("j0", "j4", "j8");
  await expect(loadMoreMatches(start)).rejects.toThrow("Matching took too long. Try again.");
  expect(loadState()).toEqual(start);
});

test.each([
  ["another resume's check", () => saveState(stateOf({ check: checkAt("2026-02-02T00:00:00.000Z") }))],
  ["a deleted check", forgetState],
])("scores that come late do not write over %s", async (_name, meanwhile) => {
  const held = heldReply();
  backendDouble({ "/auth/session": NOBODY, match: held.reply });
  // The call runs up to its first `await` before it returns, so its saver has already seen `start`
  // in the store when `meanwhile` replaces or deletes it.
  const page = loadMoreMatches(start);
  meanwhile();
  const before = loadState();
  held.send({ matchesById: { j0: matchOf(90) } });
  await expect(page).rejects.toThrow("Another resume was chosen meanwhile.");
  expect(loadState()).toEqual(before);
});
