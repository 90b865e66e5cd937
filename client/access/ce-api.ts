import { send } from "../common/events";
import { local } from "../common/storage";
import { publish, published } from "../common/surface";
import "../common/funnel";
import { ceAdoptEvidence, ceEvidenceId, ceMode, ceRunId, ceUiLang } from "./evidence-state";
import { BackendError, type RequestOptions, sendAction } from "./workspace-request";

/** Actions on the evidence in work; they name it, so that none lands in another one. */
const CE_EVIDENCE_ACTIONS = [
  "ce_save_target",
  "ce_diagnose",
  "ce_resume_prepare",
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
];

/** After these the evidence that screens show is out of date. */
const UPDATING_ACTIONS = [
  "ce_diagnose",
  "ce_save_card",
  "ce_delete_card",
  "ce_delete_all",
  "ce_resume_new",
  "ce_resume_open",
  "ce_resume_delete",
];

/** The fields by which replies name the evidence in work. */
interface EvidenceFields {
  evidence?: { id?: string };
  evidenceId?: string;
  startedNewResume?: boolean;
  /** Null on the résumé actions means the first evidence. */
  activeId?: string | null;
  activeResumeId?: string;
}

type Adoption = (reply: EvidenceFields) => string | null | undefined;

const chosenResume: Adoption = ({ activeId }) => (activeId === undefined ? undefined : activeId || "primary");

/** The evidence that a reply puts in work; a fresh one takes over none of the device's per-evidence keys. */
const ADOPTIONS: Partial<Record<string, { id: Adoption; fresh: boolean }>> = {
  ce_get_workspace: { id: (reply) => reply.evidence?.id, fresh: false },
  ce_evidence_start: { id: (reply) => reply.evidenceId, fresh: false },
  ce_evidence_reset: { id: (reply) => reply.evidenceId, fresh: false },
  ce_resume_prepare: { id: (reply) => (reply.startedNewResume ? reply.activeId : null), fresh: true },
  ce_diagnose: { id: (reply) => (reply.startedNewResume ? reply.activeResumeId : null), fresh: true },
  ce_resume_new: { id: chosenResume, fresh: true },
  ce_resume_keep: { id: chosenResume, fresh: false },
};

/** The story on the evidence banner that led into this diagnosis, if one did. */
const entrySlide = () => local.readText("zm_evidence_entry");

function countDiagnosisStart(): void {
  const slide = entrySlide();
  if (!slide || local.readText("zm_evidence_started")) return;
  local.writeText("zm_evidence_started", "1");
  published("edTrack")?.("evidence_generation_started", slide, "none");
}

function countDiagnosisEnd(): void {
  const slide = entrySlide();
  if (!slide) return;
  published("edTrack")?.("evidence_generation_completed", slide, "existing");
  local.remove("zm_evidence_entry");
  local.remove("zm_evidence_started");
}

let activeResumeId: string | null = null;

/** The résumé in work, as the last answer of the shelf named it. */
export const ceActiveResumeId = () => activeResumeId;

function followAnswer(action: string, reply: EvidenceFields): void {
  const adoption = ADOPTIONS[action];
  if (adoption) ceAdoptEvidence(adoption.id(reply), adoption.fresh);
  if (action === "ce_resumes") activeResumeId = reply.activeId || null;
  if (UPDATING_ACTIONS.includes(action)) send("zm:evidence-updated");
  if (action === "ce_diagnose") countDiagnosisEnd();
}

/**
 * Sends one action to the workspace function, for the evidence in work, with the person's consent where it needs one.
 * Texts that look confidential come back as `NeedsAcknowledgement` on the actions that can ask for it.
 */
export async function ceApi<Reply = unknown>(
  action: string,
  payload: object = {},
  options?: RequestOptions,
): Promise<Reply> {
  await window.ZMMobile?.beforeProcessing(action);
  const isNamed = "evidenceId" in payload && payload.evidenceId;
  const evidenceId = CE_EVIDENCE_ACTIONS.includes(action) && !isNamed ? ceEvidenceId() : null;
  if (action === "ce_diagnose") countDiagnosisStart();

  const envelope = { mode: ceMode(), runId: ceRunId(), uiLang: ceUiLang() };
  const fields = { ...envelope, ...payload, ...(evidenceId && { evidenceId }) };
  const answer = await sendAction<Reply & EvidenceFields>(action, fields, options);
  const { status, reply, refusal } = answer;
  if (status === 409 && refusal?.needsAcknowledgement === true) return reply;
  if (refusal) {
    if (refusal.code === "evidence_mismatch") {
      const { activeEvidenceId } = refusal;
      send("zm:evidence-changed", { activeEvidenceId: typeof activeEvidenceId === "string" ? activeEvidenceId : null });
    }
    throw new BackendError(status, refusal);
  }
  followAnswer(action, reply);
  return reply;
}

declare module "../common/surface" {
  interface Surface {
    ceApi: typeof ceApi;
  }
}
publish({ ceApi });
