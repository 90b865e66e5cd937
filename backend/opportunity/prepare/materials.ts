// What a package can be made of, as it stands now.
import type { CapturedEvidence, OpportunityCase } from "../../../core/contract/opportunity";
import { isSameDoc } from "../../../core/resume/same-doc";
import type { Owner } from "../../ats/resume-in-work";
import { copyOf } from "../../tailoring/copies";
import { publicCards } from "../public-evidence";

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
  const cards = await publicCards(owner, opportunity);
  return {
    coverLetter: document.coverLetter?.text,
    documentMatches: isSameDoc(document.content.doc, opportunity.artifact_snapshot.content.doc),
    validationIssues: run.validation.issues,
    evidence: opportunity.evidence_snapshot.evidence.filter(({ id }) => cards.some((card) => card.id === id)),
  };
}
