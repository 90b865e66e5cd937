import { afterEach, expect, test } from "vitest";
import { loadState } from "./kept-state";

afterEach(() => localStorage.clear());

const keep = (record: object) => localStorage.setItem("zm_ats_state_v4", JSON.stringify(record));

test("only a record of this version with a profile counts", () => {
  keep({ version: 3, profile: {} });
  expect(loadState()).toBeNull();
  keep({ version: 4, check: { score: 70 } });
  expect(loadState()).toBeNull();
});

test("a record of an earlier release is filled up, so that every screen can show it", () => {
  keep({ version: 4, profile: { headline: "Buyer", skills: null }, matchesById: { j1: { score: 60 } } });
  expect(loadState()).toMatchObject({
    check: null,
    profile: { headline: "Buyer", skills: [], jobTitles: [] },
    matchesById: { j1: { score: 60 } },
    jobsSnapshot: [],
    matchPaging: { hasMore: false },
  });
});
