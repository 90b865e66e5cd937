import { dismissEmailDraft, sendEmailDraft } from "../tools/email-draft";
import { hearInMeeting, meetingContextPayload, setMeetingContext } from "../tools/meeting-context";
import { executeMeetingTool } from "../tools/meeting-room";
import { confirmMeetingAction, declineMeetingAction } from "../tools/meetings";
import type { CallEngine } from "./call-engine";
import { currentCall } from "./call-record";
import { live, snapshot, subscribe, turnsSoFar } from "./call-store";
import { endWithThePage, stop } from "./end";
import { start } from "./session";
import { sendAdminTestInput } from "./test-input";

// not translated: no screen asks before it stands
const notYet = (): never => {
  throw new Error("Odalie cannot do this yet.");
};
const notYetLater = async () => notYet();

/** Her side mutes; the microphone keeps running, and `muted` follows her answer. */
function toggleMute(): void {
  const call = currentCall();
  call.muted = !call.muted;
  const type = call.muted ? "session.input_audio.mute" : "session.input_audio.unmute";
  call.send({ type, event_id: `mute_${Date.now()}` });
}

function cancelScreenAssistance(): void {
  const call = currentCall();
  call.screenCancel = true;
  call.screenController?.abort();
}

/** The one call of the page. */
export const zmvCall: CallEngine = {
  start,
  stop,
  toggleMute,
  sendAdminTestInput,

  setMeetingContext,
  meetingContextPayload,
  hearInMeeting,
  executeMeetingTool,
  confirmMeetingAction,
  declineMeetingAction,

  cancelScreenAssistance,

  updateDraft: notYet,
  openResumePlayer: notYet,
  closeResumePlayer: notYet,
  hideResumePlayer: notYet,
  openTemplatePicker: notYet,
  closeTemplatePicker: notYet,
  downloadResumePdf: notYetLater,
  requestResumeSave: notYet,
  rewriteResumeSection: notYetLater,
  undoResumeChange: notYetLater,
  redoResumeChange: notYetLater,
  restoreOriginalResume: notYetLater,
  selectTemplate: notYetLater,
  approveResumeDraft: notYetLater,

  dismissEmailDraft,
  sendEmailDraft,

  snapshot,
  turns: turnsSoFar,
  live,
  subscribe,
};

endWithThePage();
