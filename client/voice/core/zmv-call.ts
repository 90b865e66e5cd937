/*
 * Gathers the functions of the call, the draft, the meetings and the email into one object,
 * through which the rest of the page works with its one call. Many entries are passed on as they
 * are. Those written here act on the record that `currentCall()` gives at that moment, or run one
 * of Odalie's tools through `byTool`. Loading the module also has an effect of its own, as its
 * last line ties the call to the life of the page.
 */
import type { ToolName } from "../../../core/agent/tools";
import { parseRecord } from "../../common/storage";
import { openTemplatePicker } from "../draft/design-tools";
import { openResumePlayer, updateDraft } from "../draft/draft";
import { downloadResumePdf } from "../draft/pdf";
import { closeResumePlayer, closeTemplatePicker, hideResumePlayer } from "../draft/player";
import { approveResumeDraft, requestResumeSave } from "../draft/save";
import { runTool } from "../tools/dispatcher";
import { dismissEmailDraft, sendEmailDraft } from "../tools/email-draft";
import { hearInMeeting, meetingContextPayload, setMeetingContext } from "../tools/meeting-context";
import { executeMeetingTool } from "../tools/meeting-room";
import { confirmMeetingAction, declineMeetingAction } from "../tools/meetings";
import type { Arguments } from "../tools/tool";
import type { CallEngine, ToolResult } from "./call-engine";
import { currentCall } from "./call-record";
import { live, snapshot, subscribe, turnsSoFar } from "./call-store";
import { endWithThePage, stop } from "./end";
import { start } from "./session";
import { sendAdminTestInput } from "./test-input";

/** Her side mutes; the microphone keeps running, and `muted` follows her answer. */
function toggleMute(): void {
  const call = currentCall();
  // Flips at once without waiting for her answer, so two quick presses send a mute and then an
  // unmute.
  call.muted = !call.muted;
  const type = call.muted ? "session.input_audio.mute" : "session.input_audio.unmute";
  call.send({ type, event_id: `mute_${Date.now()}` });
}

/**
 * `void` drops what `send` returns, so the caller does not learn whether the text went out.
 */
const type = (text: string) => void currentCall().send({ type: "session.input_text", text, isTyped: true });

function cancelScreenAssistance(): void {
  const call = currentCall();
  // Set before the abort, so that code woken by the abort already finds it; it also holds when
  // there is no controller.
  call.screenCancel = true;
  call.screenController?.abort();
}

/** One of Odalie's tools in the person's own hands. A refusal is thrown with its sentence. */
async function byTool(name: ToolName, args: Arguments, otherwise: string): Promise<ToolResult> {
  // The result is JSON text even for a refusal, so `ok` has to be looked at:
  // `{"ok":false,"error":"No such tool."}` throws "No such tool.", and without an error
  // `otherwise` is thrown. The call id is empty because no response asked for this.
  const result = parseRecord(await runTool(name, args, ""));
  if (result.ok !== true) throw new Error(String(result.error || otherwise));
  return result;
}

/** The one call of the page. */
export const zmvCall: CallEngine = {
  start,
  stop,
  toggleMute,
  type,
  sendAdminTestInput,

  setMeetingContext,
  meetingContextPayload,
  hearInMeeting,
  executeMeetingTool,
  confirmMeetingAction,
  declineMeetingAction,

  cancelScreenAssistance,

  updateDraft,
  openResumePlayer,
  closeResumePlayer,
  hideResumePlayer,
  openTemplatePicker,
  closeTemplatePicker,
  downloadResumePdf,
  requestResumeSave,
  rewriteResumeSection: (sectionIndex) =>
    byTool("rewrite_resume_section", { sectionIndex }, "The section could not be rewritten."),
  undoResumeChange: () => byTool("undo_resume_change", {}, "Undo is unavailable."),
  redoResumeChange: () => byTool("redo_resume_change", {}, "Redo is unavailable."),
  restoreOriginalResume: () => byTool("restore_original_resume", {}, "The original draft is unavailable."),
  selectTemplate: (templateId) =>
    byTool("select_resume_template", { templateId }, "That template could not be applied."),
  approveResumeDraft,

  dismissEmailDraft,
  sendEmailDraft,

  snapshot,
  turns: turnsSoFar,
  live,
  subscribe,
};

// Runs once, when the module is first loaded, and not with each call.
endWithThePage();
