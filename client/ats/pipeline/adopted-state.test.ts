/*
 * Covers how a check from the account is merged with the state on the device: whether the device's
 * scores, pool and paging survive depends on both being the same check. One fixture serves as the
 * current state throughout, and the saved rounds vary.
 */
import { expect, test } from "vitest";
import type { AtsKeptCheck } from "../../../core/contract/ats";
import { checkAt, jobCalled, matchOf, stateOf } from "../testing/backend-double";
import { adoptedState } from "./adopted-state";
import { wholeProfile } from "./whole-records";

const keptCheck = (checkedAt: string, score?: number): AtsKeptCheck => ({
  ...checkAt(checkedAt, score),
  profile: wholeProfile({}),
  rawText: "Ann Buyer",
  source: "upload",
  sourceLabel: null,
});

/**
 * The fixture below is read only when this is called, so it may be declared later.
 */
const adopt = (check: AtsKeptCheck, rounds: Parameters<typeof adoptedState>[0]["rounds"] = []) =>
  adoptedState({ check, rounds, history: [], current: scored, runId: "run", now: new Date(0) });

const scored = stateOf({
  matchesById: { own: matchOf(80) },
  jobsSnapshot: [jobCalled("own")],
  matchCandidatePool: [jobCalled("own"), jobCalled("next")],
  matchPaging: { pageSize: 10, nextIndex: 1, hasMore: true, total: 40, source: "candidate_pool" },
});

test("the same check keeps the jobs that this device has scored, another one starts with the saved rounds", () => {
  // Without rounds, the score and the paging can only come from the current state.
  const same = adopt(keptCheck("2026-01-02T00:00:00.000Z"));
  expect(same).toMatchObject({ matchesById: { own: { score: 80 } }, matchPaging: { nextIndex: 1, total: 40 } });
  expect(same?.matchCandidatePool.map(({ id }) => id)).toEqual(["own", "next"]);

  const other = adopt(keptCheck("2026-03-01T00:00:00.000Z"), [
    { picks: [{ job: jobCalled("j1", "Old title"), match: matchOf(50) }] },
    { picks: [{ job: jobCalled("j2"), match: matchOf(60) }] },
    { picks: [{ job: jobCalled("j1", "New title"), match: matchOf(70) }] },
  ]);
  // The third round replaces the record of j1, but a map keeps a key's first position, so j1 still
  // precedes j2.
  expect(other?.jobsSnapshot.map(({ title }) => title)).toEqual(["New title", "j2"]);
  expect(other?.matchesById).toMatchObject({ j1: { score: 70 }, j2: { score: 60 } });
  expect(other?.matchCandidatePool).toEqual([]);
  // Three picks name two distinct jobs, so paging goes on at 2; the device's total of 40 is
  // dropped with its pool.
  expect(other?.matchPaging).toMatchObject({ nextIndex: 2, hasMore: true, total: null, source: "saved_rounds" });
});

test("a check that was never read into a profile is not taken over", () => {
  expect(adopt({ ...keptCheck("2026-01-02T00:00:00.000Z"), profile: null })).toBeNull();
});
