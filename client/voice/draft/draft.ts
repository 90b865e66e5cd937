// The temporary résumé of a call and its history. Nothing of it is stored before the person approves.
import type { ResumeDoc } from "../../../core/contract/resume";
import { rtClone } from "../../../core/contract/values";
import type { ResumeDraft } from "../../../core/contract/voice";
import { ceEvidenceId } from "../../access/evidence-state";
import { recorded, travelled } from "../../common/edit-history";
import { type CallState, ZMV_IDLE } from "../core/call-state";
import { patch, snapshot } from "../core/call-store";
import { zmvEvidenceActive } from "../page/surface";
import { closeResumePlayer, EDITOR_AND_TEMPLATES, showPlayer } from "./player";

/** The person's typing makes one step, and goes into the step of a tool that wrote just before. */
const SAME_STEP_MS = 700;

/** When the draft changed last; 0 where the next change must begin a step. */
let changedAt = 0;

function noDraft(): Partial<CallState> {
  const { resumeDraft, resumeOriginal, resumeUndo, resumeRedo, resumeTemplates } = ZMV_IDLE;
  const { resumePlayerOpen, resumeTemplatePickerOpen, approvalRequested } = ZMV_IDLE;
  return {
    resumeDraft,
    resumeOriginal,
    resumeUndo,
    resumeRedo,
    resumeTemplates,
    resumePlayerOpen,
    resumeTemplatePickerOpen,
    approvalRequested,
  };
}

/**
 * A copy that nobody else holds. It has its theme from the beginning: the editor adds a missing one, and what it hands
 * back on opening must be the same draft, not a change of it.
 */
function ownCopy(draft: ResumeDraft): ResumeDraft {
  const { doc } = draft.content;
  return rtClone({ ...draft, content: { ...draft.content, doc: doc && { ...doc, theme: doc.theme ?? {} } } });
}

/** The draft that a tool or a button needs. */
export function draftOr(refusal: string): ResumeDraft {
  const { resumeDraft } = snapshot();
  if (!resumeDraft?.content.doc) throw new Error(refusal);
  return resumeDraft;
}

/** A résumé that was just opened or written takes the place of the draft, and its history begins. */
export function placeDraft(draft: ResumeDraft, title: string): void {
  changedAt = 0;
  // So that it is never saved among the documents of another résumé.
  const own = ownCopy({ ...draft, resume_id: draft.resume_id ?? ceEvidenceId() });
  showPlayer(title, { ...noDraft(), resumeDraft: own, resumeOriginal: own, screenStatus: "" });
}

/** Whether its owner or a tool has changed it since it was written or opened. */
export function isChanged(): boolean {
  const { resumeDraft, resumeOriginal } = snapshot();
  return JSON.stringify(resumeDraft) !== JSON.stringify(resumeOriginal);
}

export function discardDraft(changes: Partial<CallState> = {}): void {
  changedAt = 0;
  patch({ ...noDraft(), ...changes });
  closeResumePlayer();
}

function keep(next: ResumeDraft, lastChange: number): void {
  const { resumeDraft, resumeUndo: past, resumeRedo: future } = snapshot();
  const own = ownCopy(next);
  if (!resumeDraft) placeDraft(own, EDITOR_AND_TEMPLATES);
  else if (JSON.stringify(own) === JSON.stringify(resumeDraft)) showPlayer(EDITOR_AND_TEMPLATES);
  else {
    const history = recorded({ past, future, at: lastChange }, resumeDraft, Date.now(), SAME_STEP_MS);
    changedAt = history.at;
    const { past: resumeUndo, future: resumeRedo } = history;
    // What was to be approved is the version before.
    showPlayer(EDITOR_AND_TEMPLATES, { resumeDraft: own, resumeUndo, resumeRedo, approvalRequested: false });
  }
}

/** The person's own change in the editor. It is kept on whatever page they are. */
export function updateDraft(draft: ResumeDraft | null): void {
  if (draft) keep(draft, changedAt);
  else discardDraft();
}

export function openResumePlayer(): void {
  if (!zmvEvidenceActive()) throw new Error("Return to Evidence before opening this resume draft.");
  showPlayer(EDITOR_AND_TEMPLATES);
}

/** A change by a tool: a step of its own. */
export function commitResumeDraft(next: ResumeDraft): void {
  if (!zmvEvidenceActive()) {
    throw new Error("Return to Evidence, ATS check, Matches or the meeting before changing this resume draft.");
  }
  keep(next, 0);
}

export const commitDoc = (draft: ResumeDraft, doc: ResumeDoc) =>
  commitResumeDraft({ ...draft, content: { ...draft.content, doc } });

function travel(to: "past" | "future", refusal: string) {
  const { resumeDraft, resumeUndo: past, resumeRedo: future } = snapshot();
  const step = resumeDraft && travelled({ past, future, at: 0 }, resumeDraft, to);
  if (!step) throw new Error(refusal);
  changedAt = 0;
  const { past: resumeUndo, future: resumeRedo } = step.history;
  showPlayer("Resume editor", { resumeDraft: step.doc, resumeUndo, resumeRedo, approvalRequested: false });
  return { undoAvailable: resumeUndo.length, redoAvailable: resumeRedo.length, saved: false };
}

export const undoChange = () => travel("past", "There is no resume change left to undo.");
export const redoChange = () => travel("future", "There is no resume change left to redo.");
