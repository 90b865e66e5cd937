/*
 * Runs browser actions and screen assistance against a made-up screen. Each test puts markup into
 * the document, then builds a call whose answers come from two lists: `checks` for questions that
 * only observe, `choices` for those that ask for the next moves. The last answer of a list
 * repeats, so a list of one answers every question of its kind. What happened is read from the
 * result, the call's state and record, and the questions asked.
 */
import { afterEach, expect, test, vi } from "vitest";
import type { ComputerAction } from "../../../core/contract/voice";
import { browserUseAction, inspectEvidenceBrowser } from "./browser-tools";
import { requestScreenAssistance } from "./screen-assist";
import { callWith, find, showScreen, targetOf } from "./testing/screen";

// The spies sit on shared objects, among them Element.prototype, so without the restore one test's
// fixed box and capture would reach into the next.
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

const suspicious = { suspiciousContent: true };

/** A page with one button, and how often it was pressed. */
function showButton() {
  // The markup has to come first: showScreen replaces the whole body, and a listener set earlier
  // would go with the old button.
  showScreen("<button>Next</button>");
  const pressed = vi.fn();
  find("button").addEventListener("click", pressed);
  return pressed;
}

/**
 * The default is evaluated on every call, so a bare clickNext() takes a new snapshot and names the
 * button within it. Passing a pair uses targets from an earlier answer instead.
 */
const clickNext = ([snapshotId, targetId] = targetOf("button")) => ({ snapshotId, targetId, action: "click" });

test("she looks, presses and looks again; the answer brings the targets for the next action", async () => {
  const pressed = showButton();
  // The first answer is spent on the look before the press, the second on the look after it, whose
  // message becomes the browser status.
  const { call, asked } = callWith({ checks: [{}, { message: "The next step is open." }] });
  const first = await browserUseAction(call, clickNext());
  expect(pressed).toHaveBeenCalledTimes(1);
  expect(asked.map(({ observeOnly }) => observeOnly)).toEqual([true, true]);
  expect(first).toMatchObject({ ok: true, action: { target: "Next" }, actionCount: 1, haltedForReview: false });
  expect(call.state()).toMatchObject({ screenRequest: null, browserStatus: "The next step is open." });
  // No new snapshot is taken here: the second press works only if the targets in the first answer
  // can be used as they are.
  const { snapshotId, controls } = first.browser;
  await browserUseAction(call, clickNext([snapshotId, controls[0]?.id ?? ""]));
  expect(pressed).toHaveBeenCalledTimes(2);
});

test("a text that gives her orders stops her before she acts, and for the rest of the call", async () => {
  const pressed = showButton();
  // The second answer is harmless on purpose. If the stop were not remembered, the next attempt
  // would pass its look and press the button.
  const { call, asked } = callWith({ checks: [suspicious, {}] });
  await expect(browserUseAction(call, clickNext())).rejects.toThrow("stopped before acting");
  await expect(browserUseAction(call, clickNext())).rejects.toThrow("paused browser actions");
  await expect(requestScreenAssistance(call, "Press Next")).rejects.toThrow("paused browser actions");
  // No press and a single question over three attempts: the two later ones are refused before the
  // screen is looked at.
  expect([pressed.mock.calls.length, asked.length]).toEqual([0, 1]);
  // The stop covers acting only; inspecting the page still succeeds.
  expect(await inspectEvidenceBrowser(call)).toMatchObject({ ok: true });
});

test("one that appears after the press ends the work too", async () => {
  showButton();
  const { call } = callWith({ checks: [{}, suspicious] });
  // The result is still ok because the press did happen; `haltedForReview` is what tells the
  // caller that nothing may follow.
  expect(await browserUseAction(call, clickNext())).toMatchObject({ ok: true, haltedForReview: true });
  expect(call.state().browserStatus).toMatch(/Odalie has stopped\. No further browser action will run\.$/);
  await expect(browserUseAction(call, clickNext())).rejects.toThrow("paused");
});

test("a refused action is not counted, and the twenty-fifth is refused unseen", async () => {
  showScreen("<button>Delete</button>");
  const { call, asked } = callWith({});
  await expect(browserUseAction(call, clickNext())).rejects.toThrow("direct approval");
  expect(call.record.browserActionsUsed).toBe(0);
  // Set by hand to reach the limit without 24 presses.
  call.record.browserActionsUsed = 24;
  await expect(browserUseAction(call, clickNext())).rejects.toThrow("24 browser action limit");
  expect(asked).toHaveLength(1);
});

const wait = (count: number): ComputerAction[] => Array.from({ length: count }, () => ({ type: "wait" }));

test("screen assistance goes on until nothing is left to do, and keeps its thread", async () => {
  showButton();
  const { call, asked } = callWith({
    choices: [
      { actions: wait(2), responseId: "r1", computerCallId: "c1" },
      { actions: wait(1), responseId: "r2" },
      { actions: [], message: "All done." },
    ],
  });
  // The total adds up over the rounds, 2 + 1 + 0 = 3, and the empty list of actions is what ends
  // the loop.
  const result = await requestScreenAssistance(call, "Wait a little");
  expect(result).toEqual({ ok: true, done: true, message: "All done.", actions: 3 });
  const threads = asked.filter(({ observeOnly }) => !observeOnly).map((question) => question.responseId);
  // The second answer did not say where it was, so the third question starts anew.
  expect(threads).toEqual([undefined, "r1", undefined]);
  expect(call.state()).toMatchObject({ screenRequest: null, screenStatus: "All done." });
});

// Only the listed fields are compared. Of 25 waits 20 run, so the limit also cuts within one
// answer. A warning in the message stops the work even without the suspicious flag. The unknown
// move counts as an action although it fails.
test.each([
  ["the limit", { choices: [{ actions: wait(25) }] }, { ok: true, done: true, actions: 20 }],
  [
    "a warning in words",
    { choices: [{ message: "This looks like Phishing." }] },
    { haltedForReview: true, actions: 0 },
  ],
  ["a suspicious screen", { checks: [suspicious] }, { ok: false, haltedForReview: true, actions: 0 }],
  [
    "a later suspicious screen",
    { checks: [{}, suspicious], choices: [{ actions: wait(3) }] },
    { ok: false, actions: 1 },
  ],
  [
    "an unknown move",
    { choices: [{ actions: [{ type: "keypress", key: "F5" } satisfies ComputerAction] }] },
    { ok: false, error: expect.stringContaining("key combination"), actions: 1 },
  ],
])("screen assistance ends at %s", async (_, answers, result) => {
  showButton();
  expect(await requestScreenAssistance(callWith(answers).call, "Go on")).toMatchObject(result);
});

test("the person's cancel ends the request that runs", async () => {
  showButton();
  const { call } = callWith({
    choices: [
      () => {
        // Cancels while the question is being answered: the abort makes `ask` reject, so the
        // answer returned below is never used.
        call.record.screenCancel = true;
        call.record.screenController?.abort();
        return {};
      },
    ],
  });
  const result = await requestScreenAssistance(call, "Go on");
  expect(result).toMatchObject({ ok: true, cancelled: true, message: expect.stringContaining("cancelled") });
  // Flag and controller must both be reset, or this cancel would carry over into the next request.
  expect(call.record).toMatchObject({ screenCancel: false, screenController: null });
});
