import { ceApi } from "../../access/ce-api";
import { currentCall } from "../core/call-record";
import { live, patch, recordBrowserStep, snapshot } from "../core/call-store";
import { browserUseAction, inspectEvidenceBrowser } from "../page/browser-tools";
import type { PageCall } from "../page/page-call";
import { requestScreenAssistance } from "../page/screen-assist";
import { meetingContextPayload } from "./meeting-context";
import { type Tools, textIn } from "./tool";

/** The call of this moment as the tools for the page know it. Once the next call runs, they show nothing more. */
function pageCall(): PageCall {
  const record = currentCall();
  const isShown = () => record === currentCall() || !live();
  return {
    record,
    state: snapshot,
    patch: (fields) => void (isShown() && patch(fields)),
    recordBrowserStep: (step) => void (isShown() && recordBrowserStep(step)),
    meetingContextPayload,
    ask: (question, signal) => ceApi("ce_voice_screen_assist", question, { signal }),
  };
}

/** She looks at the page and works in it, where the person watches. */
export const pageTools = {
  inspect_evidence_browser: () => inspectEvidenceBrowser(pageCall()),

  browser_use_action(args) {
    const [snapshotId, targetId, action] = [
      textIn(args, "snapshotId"),
      textIn(args, "targetId"),
      textIn(args, "action"),
    ];
    return browserUseAction(pageCall(), { snapshotId, targetId, action, value: textIn(args, "value") });
  },

  request_screen_assistance: (args) => requestScreenAssistance(pageCall(), textIn(args, "task")),
} satisfies Tools;
