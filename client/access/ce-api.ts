import type { ActionName, ActionReply } from "../../core/contract/actions/all";
import { EVIDENCE_EVENTS, type FunnelEvent, type FunnelState } from "../../core/contract/funnel";
import { send } from "../common/events";
import { local } from "../common/storage";
import { publish } from "../common/surface";
import { ceAdoptEvidence, ceEvidenceId, ceMode, ceRunId } from "./evidence-state";
import { type ActionArguments, BackendError, type RequestOptions, sendAction } from "./workspace-request";

/** Actions on the evidence in work; they name it, so that none lands in another one. */
export const CE_EVIDENCE_ACTIONS = [
  "ce_save_target",
  "ce_diagnose",
  "ce_resume_prepare",
  "ce_career_save",
  "ce_save_card",
  "ce_delete_card",
  "ce_answers",
  "ce_answers_save",
  "ce_answers_from_text",
  "ce_brief",
  "ce_generate",
  "ce_linkedin_audit",
  "ce_get_deliverable",
  "ce_delete_deliverable",
  "ce_doc_rewrite",
  "ce_doc_restore",
  "ce_doc_open_items",
  "ce_doc_score_save",
  "ce_doc_recheck_plan",
  "ce_doc_improve",
  "ce_package",
  "ce_evidence_reset",
];

/** After these the evidence that screens show is out of date. */
const UPDATING_ACTIONS = [
  "ce_diagnose",
  "ce_career_save",
  "ce_save_card",
  "ce_delete_card",
  "ce_answers_save",
  "ce_delete_all",
  "ce_opportunity_allow_evidence",
  "ce_voice_answer",
  "ce_resume_new",
  "ce_resume_open",
  "ce_resume_delete",
];

let activeResumeId: string | null = null;

/** The résumé in work, as the last answer of the shelf named it. */
export const ceActiveResumeId = () => activeResumeId;

/** Null means the first evidence. */
function adoptResume(activeId: string | null | undefined, fresh: boolean): void {
  if (activeId !== undefined) ceAdoptEvidence(activeId || "primary", fresh);
}

/** How replies name what is in work now. A fresh evidence takes over none of the device's per-evidence keys. */
const ADOPTIONS: { [Name in ActionName]?: (reply: ActionReply<Name>) => void } = {
  ce_evidence_reset: ({ evidenceId }) => ceAdoptEvidence(evidenceId, false),
  ce_diagnose: (reply) =>
    "startedNewResume" in reply && reply.startedNewResume && ceAdoptEvidence(reply.activeResumeId, true),
  ce_get_workspace: ({ evidence }) => ceAdoptEvidence(evidence?.id, false),
  ce_evidence_start: ({ evidenceId }) => ceAdoptEvidence(evidenceId, false),
  ce_resume_prepare: ({ startedNewResume, activeId }) => startedNewResume && ceAdoptEvidence(activeId, true),
  ce_resume_new: ({ activeId }) => adoptResume(activeId, true),
  ce_resume_keep: ({ activeId }) => adoptResume(activeId, false),
  ce_resumes: ({ activeId }) => {
    activeResumeId = activeId || null;
  },
};

/** Counts a step on the way from the evidence banner to a diagnosis. Nothing waits for it, and it may get lost. */
export function edTrack(event: FunnelEvent, slide = "resume_view", state: FunnelState = "none"): void {
  // Scripts outside the app may call it with any name.
  if (EVIDENCE_EVENTS.includes(event)) ceApi("ce_evidence_event", { event, slide, state }).catch(() => {});
}

/** The story on the evidence banner that led into this diagnosis, if one did. */
const entrySlide = () => local.readText("zm_evidence_entry");

function countDiagnosisStart(): void {
  const slide = entrySlide();
  if (!slide || local.readText("zm_evidence_started")) return;
  local.writeText("zm_evidence_started", "1");
  edTrack("evidence_generation_started", slide, "none");
}

function countDiagnosisEnd(): void {
  const slide = entrySlide();
  if (!slide) return;
  edTrack("evidence_generation_completed", slide, "existing");
  local.remove("zm_evidence_entry");
  local.remove("zm_evidence_started");
}

/**
 * Sends one action to the workspace function, for the evidence in work, with the person's consent where it needs one.
 * Texts that look confidential come back as `NeedsAcknowledgement` on the actions that can ask for it.
 */
export async function ceApi<Name extends ActionName>(
  action: Name,
  ...[own, options]: ActionArguments<Name, [options?: RequestOptions]>
): Promise<ActionReply<Name>> {
  await window.ZMMobile?.beforeProcessing(action);
  const evidenceId = CE_EVIDENCE_ACTIONS.includes(action) && !own?.evidenceId ? ceEvidenceId() : null;
  const isDiagnosis = action === "ce_diagnose";
  if (isDiagnosis) countDiagnosisStart();

  const envelope = { mode: ceMode(), runId: ceRunId() };
  const fields = { ...envelope, ...own, ...(evidenceId && { evidenceId }) };
  const { status, reply, refusal } = await sendAction(action, fields, options);
  if (status === 409 && refusal?.needsAcknowledgement === true) return reply;
  if (refusal) {
    if (refusal.code === "evidence_mismatch") {
      const { activeEvidenceId } = refusal;
      send("zm:evidence-changed", { activeEvidenceId: typeof activeEvidenceId === "string" ? activeEvidenceId : null });
    }
    throw new BackendError(status, refusal);
  }
  ADOPTIONS[action]?.(reply);
  if (UPDATING_ACTIONS.includes(action)) send("zm:evidence-updated");
  if (isDiagnosis) countDiagnosisEnd();
  return reply;
}

declare module "../common/surface" {
  interface Surface {
    ceApi: typeof ceApi;
    edTrack: typeof edTrack;
  }
}
publish({ ceApi, edTrack });
