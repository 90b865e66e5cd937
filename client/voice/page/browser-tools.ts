/*
 * Runs the two tools by which the screen is inspected and used, and has a picture of it judged
 * each time. `atWork` wraps either one: it shows the task as busy, hands out the signal for
 * aborting and clears up at the end. `look` stops the work after a cancel or when the picture
 * holds suspicious content. Such a finding also sets `browserHaltForReview` on the record, which
 * outlasts the single request and makes `browserUseAction` refuse from then on. Each successful
 * run stores a fresh snapshot for the next action to choose its target from.
 */
import { zmvApplyBrowserAction } from "./browser-actions";
import { type Screenshot, zmvCaptureEvidenceScreenshot } from "./capture";
import { zmvObserveEvidenceScreenshot } from "./observe";
import { nextSignal, type PageCall, type PageRecord, type ScreenAnswer } from "./page-call";
import { pageText, zmvInspectEvidenceBrowser } from "./snapshot";
import { zmvEvidenceSurface } from "./surface";
import { actionTask, afterAction, beforeAction, INSPECT_SCREEN, INSPECTION } from "./tasks";

const MOST_ACTIONS = 24;
const LONGEST_TARGET = 80;

const STOPPED =
  "Odalie found suspicious on-screen instructions and stopped before acting. Review the page yourself before continuing.";

/**
 * Asked before an action begins; inspecting does not ask, so the screen can still be looked at
 * after a halt.
 */
export function refuseAfterHalt({ browserHaltForReview }: PageRecord): void {
  if (browserHaltForReview) {
    throw new Error("Odalie paused browser actions for your review of suspicious on-screen content.");
  }
}

/** Shows that she is at work, for as long as the work takes. */
async function atWork<Result>(call: PageCall, task: string, run: (signal: AbortSignal) => Promise<Result>) {
  const { record } = call;
  // A cancel left from earlier work would otherwise end this one at its first check.
  record.screenCancel = false;
  call.patch({ screenRequest: { task, busy: true } });
  try {
    // The `await` is needed: without it the `finally` would run while the work is still going on.
    return await run(nextSignal(record));
  } finally {
    // Runs after an error too, or the screen would go on showing her as busy.
    record.screenController = null;
    record.screenCancel = false;
    call.patch({ screenRequest: null });
  }
}

function refuseAfterCancel({ screenCancel }: PageRecord): void {
  if (screenCancel) throw new DOMException("Cancelled", "AbortError");
}

/** One look before the work goes on: a cancel or a suspicious text ends it here. */
async function look(call: PageCall, task: string, picture: Screenshot, snapshot: object | null, signal: AbortSignal) {
  const seen = await zmvObserveEvidenceScreenshot(call, task, picture, snapshot, signal);
  // Checked before the verdict, so work that was cancelled meanwhile ends as cancelled and does
  // not halt the call.
  refuseAfterCancel(call.record);
  if (!seen.suspiciousContent) return seen;
  // Set before throwing, since the error ends only this request while the mark on the record stops
  // later actions.
  call.record.browserHaltForReview = true;
  throw new Error(STOPPED);
}

/** The tool `inspect_evidence_browser`. */
export function inspectEvidenceBrowser(call: PageCall) {
  return atWork(call, INSPECTION, async (signal) => {
    call.patch({ browserStatus: "Odalie is checking the current Zelmora screen visually…" });
    const picture = await zmvCaptureEvidenceScreenshot();
    const snapshot = zmvInspectEvidenceBrowser();
    const { message } = await look(call, INSPECT_SCREEN, picture, snapshot, signal);
    const step = { label: "Current Evidence view", message: message || "Screen inspected.", image: picture.screenshot };
    call.recordBrowserStep(step);
    // Reached only when the look raised no objection; otherwise the snapshot stored earlier stays
    // in the state.
    call.patch({
      browserSnapshot: snapshot,
      browserStatus: message || "Evidence screen inspected. Odalie is ready to use its visible controls.",
    });
    return { ok: true, ...snapshot, visual: message || "Evidence screen inspected." };
  });
}

interface ActionRequest {
  snapshotId: string;
  targetId: string;
  action: string;
  value?: string;
}

/** The tool `browser_use_action`: looks, does one thing, and looks again. */
export async function browserUseAction(call: PageCall, { snapshotId, targetId, action, value }: ActionRequest) {
  const { record } = call;
  refuseAfterHalt(record);
  // The action after the 24th is refused here, before any picture is taken.
  if (record.browserActionsUsed >= MOST_ACTIONS) {
    throw new Error(
      "Odalie reached the 24 browser action limit for this call. Ask her to continue after reviewing the current screen.",
    );
  }
  return atWork(call, actionTask(action, targetId), async (signal) => {
    const before = await zmvCaptureEvidenceScreenshot();
    call.patch({ browserStatus: "Odalie is checking the screen before acting…" });
    // The targets are those of her last look, but a text that has appeared since must not escape this one.
    const shown = { ...call.state().browserSnapshot, page: pageText(zmvEvidenceSurface()) };
    // Throws before anything is pressed, so a cancel or a suspicious text at this point costs no
    // action. If there was no earlier snapshot, the text of the page is judged alone.
    await look(call, beforeAction(targetId.slice(0, LONGEST_TARGET)), before, shown, signal);

    const done = zmvApplyBrowserAction(snapshotId, targetId, action, value);
    // Counted only once the action is done; one that was refused throws above and leaves the count
    // as it was.
    record.browserActionsUsed += 1;
    const count = record.browserActionsUsed;

    const after = await zmvCaptureEvidenceScreenshot();
    // The action is not undone by a cancel here: it has happened and is counted, only its check is
    // given up.
    refuseAfterCancel(record);
    // Taken anew because the action has used up the earlier snapshot, and its ids with it.
    const browser = zmvInspectEvidenceBrowser();
    call.patch({ browserStatus: `Verifying browser action ${count} of ${MOST_ACTIONS}…` });
    // Does not go through `look`, which would throw on suspicious content. The action has already
    // happened, so its result is still recorded and returned, with `haltedForReview` telling the
    // caller to stop.
    const visual = await zmvObserveEvidenceScreenshot(call, afterAction(action, done.target), after, browser, signal);
    const haltedForReview = visual.suspiciousContent;
    // Only ever set here, so a later harmless picture does not lift a halt.
    if (haltedForReview) record.browserHaltForReview = true;
    const message = outcome(visual);
    call.recordBrowserStep({ label: `Browser action ${count}: ${done.target}`, message, image: after.screenshot });
    call.patch({
      browserSnapshot: browser,
      browserStatus: haltedForReview ? `${message} No further browser action will run.` : message,
    });
    return { ok: true, action: done, visual, browser, actionCount: count, haltedForReview };
  });
}

function outcome({ message, suspiciousContent }: ScreenAnswer): string {
  // The observer's own words come first, even for suspicious content; the fixed sentences stand in
  // when there are none.
  if (message) return message;
  if (suspiciousContent) return "Suspicious on-screen instructions detected; Odalie has stopped.";
  return "Action completed and the screen was checked.";
}
