/*
 * Follows one round of `followOwnPostings` with the real `scoreJobs`, from a stored state and the
 * account's list of postings to the state that is kept afterwards.
 */
import { afterEach, expect, test, vi } from "vitest";
import type { JobRecord } from "../../../core/contract/jobs";
import { ZMAuth } from "../../access/auth";
import { backendDouble, NOBODY } from "../../access/testing/backend-double";
import { jobCalled, matchOf, stateOf } from "../testing/backend-double";
import { loadState, saveState } from "./kept-state";
import { scoreJobs } from "./match-pages";
import { followOwnPostings } from "./own-postings";

afterEach(() => {
  vi.unstubAllGlobals();
  localStorage.clear();
});

/**
 * `sourceType` is what marks a job as the person's own; a job without this mark is not removed for
 * missing from the account's list.
 */
const own = (id: string): JobRecord => ({ ...jobCalled(id), source: "own_jd", sourceType: "USER_CAPTURED_JD" });

test("a person's own postings are scored where that is still to do, and leave with their deletion", async () => {
  // Four cases: `old` has a score on both sides, `corrected` has lost its match in the account,
  // `fresh` is new, and `gone` is no longer listed.
  const [old, corrected, fresh, gone] = [own("old"), own("corrected"), own("fresh"), own("gone")];
  saveState(
    stateOf({
      matchesById: { old: matchOf(70), corrected: matchOf(10), gone: matchOf(90) },
      jobsSnapshot: [jobCalled("feed"), old, corrected, gone],
    }),
  );
  const backend = backendDouble({
    "/auth/session": NOBODY,
    [`/account/own-jds?ownerKey=${ZMAuth.anonKey()}`]: { jobs: [{ ...old, match: matchOf(70) }, corrected, fresh] },
    rank: { ranked: [] },
    match: (body) => {
      const { jobs } = body as { jobs: JobRecord[] };
      return { matchesById: Object.fromEntries(jobs.map(({ id }) => [id, matchOf(60)])) };
    },
  });
  await followOwnPostings(scoreJobs);
  const kept = loadState();
  // Jobs that needed no scoring keep their order, and the newly scored ones follow. The old 10 of
  // `corrected` gives way to 60.
  expect(kept?.jobsSnapshot.map(({ id }) => id)).toEqual(["feed", "old", "corrected", "fresh"]);
  expect([kept?.matchesById.old?.score, kept?.matchesById.corrected?.score, kept?.matchesById.fresh?.score]).toEqual([
    70, 60, 60,
  ]);
  // Both unscored postings fit into one request of four.
  expect(backend.times("match")).toBe(1);
});
