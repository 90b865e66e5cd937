/*
 * Checks the time limits of `cvApi` with fake timers: which limit and message belong to an action,
 * and which waits count towards it.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { pause } from "../common/pause";
import { ZMAuth } from "./auth";
import { cvApi as typedApi } from "./cv-api";
import { backendDouble, NOBODY, sessionOf } from "./testing/backend-double";

/** As a script from outside calls it: with any name and any fields. */
const cvApi = typedApi as (action: string, fields?: object) => Promise<unknown>;

beforeEach(() => {
  vi.useFakeTimers();
  localStorage.clear();
});
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

// The first two rows stand on either side of one limit. At exactly 180 seconds the answer and the
// limit fall due together, and the limit wins because `cvApi` sets its timer before it sends.
test.each([
  ["improve", 179, {}],
  ["improve", 180, "Tailoring took too long. Your saved answers are still here; please retry."],
  ["tailor_plan", 60, "The job-specific plan took too long to load. Please retry."],
  ["tailor_status", 30, "The request took too long. Check your connection and retry."],
])("%s answered after %i seconds", async (action, seconds, outcome) => {
  backendDouble({ "/auth/session": NOBODY, [action]: () => pause(seconds * 1_000).then(() => ({})) });
  // The session is settled beforehand, so only the action's own delay runs against the limit.
  await ZMAuth.boot(true);
  // The failure is turned into its message before time moves, so one expectation serves both
  // outcomes and no rejection goes unhandled.
  const answer = cvApi(action).catch((failure: Error) => failure.message);
  await vi.advanceTimersByTimeAsync(seconds * 1_000);
  expect(await answer).toEqual(outcome);
});

test("the clock runs while a resume choice is open, not while the person reads the question for their consent", async () => {
  const backend = backendDouble({ "/auth/session": sessionOf("ann") });
  vi.stubGlobal("ZMMobile", {
    session: { get: async () => "", set: async () => {} },
    beforeProcessing: () => pause(45_000),
  });
  localStorage.setItem("zm_data_owner", "anon");
  await ZMAuth.boot(true);
  expect(ZMAuth.resumeChoiceOpen()).toBe(true);

  const late = expect(cvApi("translate")).rejects.toThrow("The request took too long.");
  // 45 seconds for the question plus the usual limit of 30 make 75: the clock starts only once the
  // question is answered, and the open choice uses it up.
  await vi.advanceTimersByTimeAsync(75_000);
  await late;
  const answer = cvApi("translate");
  // The choice is finished at 44 seconds, while the question is still open. One second later the
  // request can go straight out.
  await vi.advanceTimersByTimeAsync(44_000);
  await ZMAuth.finishResumeChoice(true);
  await vi.advanceTimersByTimeAsync(1_000);
  expect(await answer).toEqual({});
  expect(backend.times("translate"), "the late one was never sent").toBe(1);
});
