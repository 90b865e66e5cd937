import type { CallEngine } from "./call-engine";
import { live, snapshot, subscribe, turnsSoFar } from "./call-store";

// not translated: no screen asks before it stands
const notYet = (): never => {
  throw new Error("Odalie cannot do this yet.");
};
const notYetLater = async () => notYet();

/** The one call of the page. */
export const zmvCall: CallEngine = {
  start: notYetLater,
  stop: notYet,
  toggleMute: notYet,
  sendAdminTestInput: notYetLater,

  setMeetingContext: notYet,
  meetingContextPayload: notYet,
  hearInMeeting: notYet,
  executeMeetingTool: notYetLater,
  confirmMeetingAction: notYetLater,
  declineMeetingAction: notYet,

  cancelScreenAssistance: notYet,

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

  dismissEmailDraft: notYet,
  sendEmailDraft: notYetLater,

  snapshot,
  turns: turnsSoFar,
  live,
  subscribe,
};
