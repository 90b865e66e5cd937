import { expect, test } from "vitest";
import { ago, feedQuery } from "./data";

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
