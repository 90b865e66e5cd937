// What a package can be made of, as it stands now.
import type { CapturedEvidence, OpportunityCase } from "../../../core/contract/opportunity";
import { isSameDoc } from "../../../core/resume/same-doc";
import type { Owner } from "../../ats/resume-in-work";
import { cardsOfResume } from "../../store/cards";
import { resumeOfDocument } from "../../store/documents";
import { copyOf } from "../../tailoring/copies";

interface Materials {
  coverLetter: string | undefined;
  /** The résumé is still the one that the case has saved. */
  documentMatches: boolean;
  validationIssues: string[];
  /** What may be shown to an employer. */
  evidence: CapturedEvidence[];
}

export async function materialsOf(owner: Owner, opportunity: OpportunityCase): Promise<Materials> {
  const { run, document } = await copyOf(owner, opportunity.generated_cv_id);
  return {
    coverLetter: document.coverLetter?.text,
    documentMatches: isSameDoc(document.content.doc, opportunity.artifact_snapshot.content.doc),
    validationIssues: run.validation.issues,
    evidence: await publicEvidence(owner, opportunity),
  };
}

/** Captured with the case, and by today's word of the person still true and free to be shared. */
async function publicEvidence(
  { services: { database }, ownerKey }: Owner,
  { artifact_id, evidence_snapshot }: OpportunityCase,
): Promise<CapturedEvidence[]> {
  const cards = await cardsOfResume(database, await resumeOfDocument(database, ownerKey, artifact_id));
  const free = cards.filter((card) => card.active && card.confidence === "confirmed" && card.approved_for_public_use);
  return evidence_snapshot.evidence.filter(({ id, claim }) =>
    free.some((card) => card.id === id && card.claim === claim),
  );
}
