/*
 * Checks the wording of a job's age, which parts of a search reach the query, and that many saved
 * jobs are fetched in portions.
 */
import { afterEach, expect, test, vi } from "vitest";
import { ago, feedQuery, fetchNamedJobs } from "./data";

afterEach(() => vi.unstubAllGlobals());

// Days are rounded, so the wording turns at a day and a half: 35 hours are 1.46 days and read as
// 1, while 36 are 1.5 and read as 2.
test.each([
  [0.5, "just now"],
  [1, "1h ago"],
  [23, "23h ago"],
  [24, "1 day ago"],
  [35, "1 day ago"],
  [36, "2 days ago"],
  [48, "2 days ago"],
])("a job of %s hours reads %s", (hours, text) => expect(ago(hours)).toBe(text));

test.each([
  ["nothing asked", {}, "offset=0&limit=10&sort=recent"],
  ["blank texts", { filters: { q: "  ", location: " " } }, "offset=0&limit=10&sort=recent"],
  [
    "special jobs win over chosen sources",
    { filters: { specialOnly: true, sources: ["lever"] } },
    "offset=0&limit=10&sort=recent&sources=special",
  ],
  [
    "everything",
    {
      offset: 20,
      limit: 50,
      sort: "salary" as const,
      runId: "r",
      ownerKey: "u_1",
      filters: { q: " nurse ", country: "Germany", seniority: ["Mid", "Senior"], remote: true, last24: false },
    },
    "offset=20&limit=50&sort=salary&runId=r&ownerKey=u_1&q=nurse&country=Germany&seniority=Mid%2CSenior&remote=1",
  ],
])("the query of %s", (_name, search, query) => expect(feedQuery(search).toString()).toBe(query));

test("all of many saved jobs are found, by addresses that a server takes", async () => {
  const LONGEST_ADDRESS = 8_000;
  const MOST_ANSWERED = 200;
  // Behaves like a server with two limits: too long an address is refused, and ids beyond the
  // 200th are silently dropped. Portions of 100 keep within both, so 450 ids take five requests,
  // the last with 50.
  vi.stubGlobal("fetch", async (address: string) => {
    if (address.length > LONGEST_ADDRESS) return new Response("", { status: 431 });
    const ids = new URL(address, "http://localhost").searchParams.get("ids")?.split(",") ?? [];
    return Response.json({ jobs: ids.slice(0, MOST_ANSWERED).map((id) => ({ id })) });
  });
  const ids = Array.from({ length: 450 }, (_, at) => `board:some-company-of-the-north:${1_000_000 + at}`);
  // Compares the order too: the portions are joined as they were cut, whichever answer comes
  // first.
  expect((await fetchNamedJobs(ids)).map(({ id }) => id)).toEqual(ids);
});
