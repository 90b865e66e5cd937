/*
 * Checks the rounds of job picks from a search down to what the device keeps, with the backend and
 * the scoring replaced by doubles. Most tests call round with one key and target, so that each
 * call builds on the seen jobs that the call before it stored. Every job carries its score at the
 * start of its id, so an expected list of ids also shows why those jobs were picked. Storage,
 * sign-in state and résumé are set anew before each test; a test that needs an account or lacks a
 * résumé changes them itself.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import type { JobRecord } from "../../../../core/contract/jobs";
import { ZMAuth } from "../../../access/auth";
import { authState, SIGNED_OUT } from "../../../access/session/auth-state";
import { accountNamed } from "../../../access/testing/backend-double";
import { ZM_ATS } from "../../../ats/pipeline/zm-ats";
import { jobCalled, matchOf, stateOf } from "../../../ats/testing/backend-double";
import { local } from "../../../common/storage";
import { type Finds, NO_FINDS, withOwnPicks } from "./picks";
import { wzPicksStore } from "./picks-store";
import { lastRound, round, roundPhase } from "./round";

/**
 * The place matters: without one, the remote source is not searched at all.
 */
const TARGET = { title: "Nurse", place: "Lisbon" };
const KEY = "key";

/** A job's id begins with what it scores. */
const job = (id: string, posted = 0): JobRecord => ({ ...jobCalled(id), posted });
/**
 * parseInt stops at the first character that is no digit: "85 older" scores 85.
 */
const matchesOf = (jobs: readonly JobRecord[]) =>
  Object.fromEntries(jobs.map(({ id }) => [id, matchOf(Number.parseInt(id, 10))]));
/**
 * The index keeps the ids apart while the score stays the same: "70 0", "70 1" and so on.
 */
const several = (count: number, name: string) => Array.from({ length: count }, (_, at) => job(`${name} ${at}`));
const idsOf = ({ picks }: Pick<Finds, "picks">) => picks.map((pick) => pick.job.id);

/**
 * A source that the test leaves out answers with status 500, which the search takes as no jobs.
 * Addresses that name neither special nor remote get the "all" list, and so does the request for
 * the workspace.
 */
function feedOf(sources: Partial<Record<"special" | "all" | "remote", JobRecord[]>>) {
  vi.stubGlobal("fetch", async (address: string) => {
    const source = (["special", "remote"] as const).find((name) => address.includes(name)) ?? "all";
    return Response.json({ jobs: sources[source] }, { status: sources[source] ? 200 : 500 });
  });
}

// The storage is cleared before the résumé state is saved, because that state lives there too. A
// round run without it would end with lacksResume.
beforeEach(() => {
  localStorage.clear();
  authState.set({ ready: true, ...SIGNED_OUT });
  ZM_ATS.saveState(stateOf());
  // Scores only the first jobs up to the cap and returns them in the order given, so the budget
  // comes from the search and the ranking from picksAmong.
  vi.spyOn(ZM_ATS, "scoreJobs").mockImplementation(async (jobs, { cap } = {}) => ({
    ordered: [...jobs],
    scored: matchesOf(jobs.slice(0, cap)),
  }));
});
afterEach(() => vi.restoreAllMocks());

// Round 1 scores four special jobs: 99 is 80 hours old and falls outside the 72, and 69 is scored
// but too low. In round 2 nothing special is fresh, and 90 is already seen in the full feed, so
// nine jobs are scored and eight kept. The ninth counts as seen as well, which leaves round 3 only
// the remote job and round 4 nothing.
test("each round takes the next source that holds unseen jobs which fit, the best and newest first", async () => {
  feedOf({
    special: [job("85 older", 20), job("69"), job("99 stale", 80), job("85 newer", 3), job("90")],
    all: [job("90"), ...several(9, "70")],
    remote: [job("75 remote")],
  });
  const next = () => round(KEY, TARGET);
  const first = await next();
  expect(idsOf(first)).toEqual(["90", "85 newer", "85 older"]);
  expect(first).toMatchObject({ source: "special", scored: 4, best: 90, round: 1 });
  expect(await next()).toMatchObject({ source: "all", scored: 9, picks: { length: 8 }, round: 2 });
  expect(await next()).toMatchObject({ source: "remote", scored: 1 });
  expect(await next()).toMatchObject({ picks: [], scored: 0, best: null, round: 4 });
});

// Five special jobs leave a budget of 7, so seven of the nine others are scored and the remote
// source is not asked. The next round takes the stored 80 without scoring. In the third, the two
// jobs left over from "all" score 40, and the search goes on to the remote 95.
test("twelve scorings are shared by all sources, and stored matches cost none", async () => {
  feedOf({ special: several(5, "60"), all: several(9, "40"), remote: [job("95")] });
  expect(await round(KEY, TARGET)).toMatchObject({ picks: [], source: "all", scored: 12, best: 60 });

  const jobsSnapshot = [job("80 stored"), job("50 stored")];
  ZM_ATS.saveState(stateOf({ jobsSnapshot, matchesById: matchesOf(jobsSnapshot) }));
  const stored = await round(KEY, TARGET);
  expect([idsOf(stored), stored.source, stored.scored]).toEqual([["80 stored"], "matches", 0]);
  expect(idsOf(await round(KEY, TARGET))).toEqual(["95"]);
});

// The failed scoring adds no ids to the seen ones, so the same job is picked a round later. With
// the storage cleared there is neither a résumé nor a workspace text, and the round returns before
// it writes an entry.
test("a source that fails is passed over; jobs whose scoring failed come again; no résumé, no round", async () => {
  feedOf({ all: [job("80")] });
  vi.mocked(ZM_ATS.scoreJobs).mockRejectedValueOnce(new Error("Too many requests."));
  expect(await round(KEY, TARGET)).toMatchObject({ picks: [], error: "Too many requests." });
  expect(idsOf(await round(KEY, TARGET))).toEqual(["80"]);

  localStorage.clear();
  expect(await round(KEY, TARGET)).toMatchObject({ lacksResume: true });
  expect(wzPicksStore(KEY)).toBeUndefined();
});

// One reply serves both the workspace request and the job feed. The first analysis fails and ends
// the round with its message; the second gives the résumé state that the search needs.
test("a résumé that was brought on the guided road is checked for its first round", async () => {
  localStorage.clear();
  const reply = { jobs: [job("80")], workspace: { source_text: "Nurse at St Mary's" } };
  vi.stubGlobal("fetch", async () => Response.json(reply));
  const analyze = vi.spyOn(ZM_ATS, "analyze").mockRejectedValueOnce(new Error("There is too little text."));
  expect(await round(KEY, TARGET)).toMatchObject({ picks: [], error: "There is too little text." });
  analyze.mockResolvedValueOnce(stateOf());
  expect(idsOf(await round(KEY, TARGET))).toEqual(["80"]);
  expect(analyze).toHaveBeenLastCalledWith(expect.objectContaining({ text: "Nurse at St Mary's", match: false }));
});

// All three calls start before the first one finishes. A second round would carry the number 2, so
// three times round 1 proves that they shared one. The phase is set before the first await and can
// be read at once.
test("a round that runs is neither started again nor missed by a panel that comes back", async () => {
  feedOf({ special: [job("80")] });
  const asked = [round(KEY, TARGET), round(KEY, TARGET), lastRound(KEY, TARGET)];
  expect(roundPhase.get()).toBe("Searching special jobs for Nurse in Lisbon");
  expect(await Promise.all(asked)).toMatchObject([{ round: 1 }, { round: 1 }, { round: 1 }]);
  expect(roundPhase.get()).toBe("");
});

// Both special sources offer job 80, yet it is scored once, and 90 stays out because the account
// has it as seen. The failed save does not stop the device from keeping round 1. Once the account
// has a latest round, that one replaces the device's entry, with the seen ids turned round to run
// from oldest to newest.
test("the account's rounds hold over the device's, and the device's stand in when it does not answer", async () => {
  authState.update((state) => ({ ...state, account: accountNamed("ann") }));
  vi.spyOn(ZMAuth, "headers").mockResolvedValue({});
  vi.spyOn(ZMAuth, "specialSearch").mockResolvedValue({ jobs: [job("80"), job("90 seen elsewhere")] });
  const save = vi.spyOn(ZMAuth, "saveJobPicks").mockRejectedValue(new Error("Away."));
  const account = vi.spyOn(ZMAuth, "jobPicks").mockRejectedValue(new Error("Away."));
  feedOf({ special: [job("80")] });
  expect((await lastRound(KEY, TARGET))?.error).toMatch(/could not be loaded/);

  account.mockResolvedValue({ latest: null, seen: ["90 seen elsewhere"], hasFound: false });
  expect(idsOf(await round(KEY, TARGET))).toEqual(["80"]);
  expect(save.mock.lastCall).toMatchObject([{ ...TARGET, scoredIds: ["80"], jobIds: ["80"] }]);
  account.mockRejectedValue(new Error("Away."));
  expect(await lastRound(KEY, TARGET)).toMatchObject({ round: 1, best: 80 });

  account.mockResolvedValue({
    latest: { ...NO_FINDS, ...TARGET, round: 7, createdAt: "then" },
    seen: ["new", "old"],
    hasFound: false,
  });
  await lastRound(KEY, TARGET);
  expect(wzPicksStore(KEY)).toMatchObject({ picks: [], roundNo: 7, seen: ["old", "new"] });
});

// The key "a" is written twice, but writing it again does not move it back in the order. It is
// still the first when "m" arrives as the thirteenth key, so it is the one dropped. Of 401 seen
// ids "job 0" goes. The damaged entry has a pick without a match.
test("the device keeps twelve entries and the last 400 seen jobs, and ignores a damaged entry", () => {
  const entry = { ...NO_FINDS, round: 1, seen: Array.from({ length: 401 }, (_, at) => `job ${at}`) };
  for (const key of "abcdefghijklam") wzPicksStore(key, entry);
  expect(wzPicksStore("a")).toBeUndefined();
  expect(wzPicksStore("b")?.seen).toEqual(entry.seen.slice(1));
  local.writeJson("zm_jobpicks", { a: { ...entry, picks: [{ job: job("80") }] } });
  expect(wzPicksStore("a")).toBeUndefined();
});

// own-72 is among the picks already, 69 is below the minimum and the last job has no match, which
// leaves only 75 to be added, ahead of 72.
test("own job descriptions that fit stand among the picks, each once", () => {
  const own = [72, 75, 69].map((score) => ({ ...job(`own-${score}`), match: matchOf(score) }));
  const picks = withOwnPicks([{ job: job("own-72"), match: matchOf(72) }], [...own, job("own-unscored")]);
  expect(idsOf({ picks })).toEqual(["own-75", "own-72"]);
});
