import type { MeetingActionReply, MeetingActionRequest } from "../../../core/contract/voice-channel";
import { isRecord, parseRecord } from "../../common/storage";
import { zmvCall } from "../core/zmv-call";

const MOST_REQUEST_BYTES = 18_000;
const LONGEST_RESULT = 28_000;

const FAILED = JSON.stringify({
  ok: false,
  error: "The Zelmora action failed. Your existing documents are unchanged.",
});

/** Something that Odalie asks the page to do; what is no complete request counts as none. */
function actionIn(text: string): Required<MeetingActionRequest> | undefined {
  if (new TextEncoder().encode(text).length > MOST_REQUEST_BYTES) return undefined;
  const { requestId, action, args } = parseRecord(text);
  if (typeof requestId !== "string" || typeof action !== "string") return undefined;
  return { requestId, action, args: isRecord(args) ? args : {} };
}

/** Carries out a request and sends what came of it, even when that is a failure. */
export async function answerAction(text: string, reply: (reply: MeetingActionReply) => void): Promise<void> {
  const request = actionIn(text);
  if (!request) return;
  const { requestId, action, args } = request;
  try {
    const result = await zmvCall.executeMeetingTool(action, args);
    reply({ requestId, result: (result || "{}").slice(0, LONGEST_RESULT) });
  } catch {
    try {
      reply({ requestId, result: FAILED });
    } catch {
      // The room has gone, and with it whoever asked.
    }
  }
}
