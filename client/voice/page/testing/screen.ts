// For tests: a screen without a browser's layout, and a call that remembers what it was told.
import { vi } from "vitest";
import { zmLib } from "../../../common/libraries";
import { type CallState, ZMV_IDLE } from "../../core/call-state";
import type { PageCall, ScreenAnswer, ScreenQuestion } from "../page-call";
import { forgetSnapshot, type PageSnapshot, zmvInspectEvidenceBrowser } from "../snapshot";

/** Every element is there to be seen unless it is `hidden`. */
const BOX = new DOMRect(10, 20, 100, 40);

/** Shows the app with something on its Evidence page, and perhaps something over it. */
export function showScreen(content: string, over = "", route = "career"): void {
  vi.spyOn(Element.prototype, "getBoundingClientRect").mockReturnValue(BOX);
  forgetSnapshot();
  document.body.innerHTML = `<div class="app-shell"><main class="page" data-route="${route}">${content}</main></div>${over}`;
}

export const find = <Kind extends Element = HTMLElement>(selector: string) => {
  const found = document.querySelector<Kind>(selector);
  if (!found) throw new Error(`There is no ${selector}.`);
  return found;
};

/** The name by which the agent can act on an element right now. */
export function targetOf(selector: string, { snapshotId }: PageSnapshot = zmvInspectEvidenceBrowser()) {
  return [snapshotId, find(selector).dataset.zmvBrowserTarget ?? ""] as const;
}

type Answer = Partial<ScreenAnswer> | ((question: ScreenQuestion) => Partial<ScreenAnswer>);

/** A call whose screen checks and choices are answered as given; the last answer goes on. */
export function callWith({ checks = [{}], choices = [{}] }: { checks?: Answer[]; choices?: Answer[] }) {
  vi.spyOn(zmLib, "pageCapture").mockResolvedValue(
    vi
      .fn()
      .mockResolvedValue({ width: 1_024, height: 768, toDataURL: () => `data:image/jpeg;base64,${"A".repeat(600)}` }),
  );
  let state: CallState = ZMV_IDLE;
  const asked: ScreenQuestion[] = [];
  const next = (answers: Answer[]) => (answers.length > 1 ? answers.shift() : answers[0]) ?? {};
  const call: PageCall = {
    record: {
      callId: "call-1",
      browserActionsUsed: 0,
      browserHaltForReview: false,
      screenCancel: false,
      screenController: null,
      send: () => true,
    },
    state: () => state,
    patch: (fields) => {
      state = { ...state, ...fields };
    },
    recordBrowserStep: (step) => call.patch({ browserSteps: [...state.browserSteps, step] }),
    async ask(question, signal) {
      asked.push(question);
      const answer = next(question.observeOnly ? checks : choices);
      const given = typeof answer === "function" ? answer(question) : answer;
      signal.throwIfAborted();
      return { message: "", suspiciousContent: false, ...given };
    },
    meetingContextPayload: () => ({}),
  };
  return { call, asked };
}
