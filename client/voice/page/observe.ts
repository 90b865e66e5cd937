import type { Screenshot } from "./capture";
import type { PageCall, ScreenAnswer } from "./page-call";

const LONGEST_TASK = 700;
const LONGEST_SNAPSHOT = 14_000;

/** The part of a question that every look at the screen shares. */
export function pictureFields(
  call: PageCall,
  { screenshot, width, height, viewportWidth }: Screenshot,
  snapshot: object | null,
) {
  return {
    ...call.meetingContextPayload(),
    screenshot,
    width,
    height,
    viewportWidth,
    browserSnapshot: snapshot ? JSON.stringify(snapshot).slice(0, LONGEST_SNAPSHOT) : "",
  };
}

/** Has the screen described, and looked through for texts that give the agent orders. */
export function zmvObserveEvidenceScreenshot(
  call: PageCall,
  task: string,
  screenshot: Screenshot,
  snapshot: object | null,
  signal: AbortSignal,
): Promise<ScreenAnswer> {
  const question = {
    callId: call.state().callId,
    task: task.slice(0, LONGEST_TASK),
    observeOnly: true,
    ...pictureFields(call, screenshot, snapshot),
  };
  return call.ask(question, signal);
}
