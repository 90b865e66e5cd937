// A draft is saved by the person's own press, and only after Odalie or the person has asked for it.
import type { ResumeDeliverable } from "../../../core/contract/deliverable";
import type { ResumeDraft } from "../../../core/contract/voice";
import { ceApi } from "../../access/ce-api";
import { send } from "../../common/events";
import { currentCall } from "../core/call-record";
import { patch, snapshot } from "../core/call-store";
import { zmvEvidenceActive } from "../page/surface";
import { activeMeeting, meetingContextPayload } from "../tools/meeting-context";
import { discardDraft, draftOr } from "./draft";

export function requestResumeSave(): void {
  draftOr("There is no resume preview to save.");
  patch({ approvalRequested: true });
}

async function save(draft: ResumeDraft): Promise<ResumeDeliverable> {
  const { deliverable } = await ceApi("ce_voice_resume_save", {
    callId: currentCall().callId,
    draft,
    _rid: draft.resume_id ?? null,
    ...meetingContextPayload(),
  });
  if (snapshot().resumeDraft === draft) discardDraft({ screenStatus: "Resume saved to Your documents Ready." });
  else patch({ screenStatus: "Resume saved. What you changed meanwhile is still in the draft." });
  if (activeMeeting()) patch({ meetingStatus: snapshot().screenStatus });
  send("zm:odalie-deliverable-saved", deliverable);
  return deliverable;
}

let running: { draft: ResumeDraft; saved: Promise<ResumeDeliverable> } | null = null;

/** Stores the draft as a new version. A second press gets the result of the first. */
export async function approveResumeDraft(): Promise<ResumeDeliverable> {
  if (!zmvEvidenceActive()) throw new Error("Return to Evidence before saving this resume.");
  if (activeMeeting()?.adminTest) {
    throw new Error("Saving is disabled in the untracked administrator test. The resume preview is unchanged.");
  }
  const { resumeDraft: draft, approvalRequested } = snapshot();
  if (!draft || !approvalRequested) throw new Error("Odalie has not requested approval for this resume yet.");
  if (running?.draft === draft) return running.saved;
  // A correction is stored after the version that it corrects, or that one would replace it.
  const earlier = running?.saved.catch(() => {});
  const own = { draft, saved: earlier ? earlier.then(() => save(draft)) : save(draft) };
  running = own;
  try {
    return await own.saved;
  } finally {
    if (running === own) running = null;
  }
}
