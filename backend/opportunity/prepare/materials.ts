// What a package can be made of, as it stands now.
import type { CapturedEvidence, OpportunityCase } from "../../../core/contract/opportunity";
import { isSameDoc } from "../../../core/resume/same-doc";
import type { Owner } from "../../ats/resume-in-work";
import { comparing } from "../../tailoring/apart";
import { copyOf, type Tailorer } from "../../tailoring/copies";
import { publicCards } from "../public-evidence";

interface Materials {
  coverLetter: string | undefined;
  /** The résumé is still the one that the case has saved. */
  documentMatches: boolean;
  /** What may be shown to an employer. */
  evidence: CapturedEvidence[];
}

export async function materialsOf(owner: Owner, opportunity: OpportunityCase): Promise<Materials> {
  const { document } = await copyOf(owner, opportunity.generated_cv_id);
  const cards = await publicCards(owner, opportunity);
  return {
    coverLetter: document.coverLetter?.text,
    documentMatches: isSameDoc(document.content.doc, opportunity.artifact_snapshot.content.doc),
    evidence: opportunity.evidence_snapshot.evidence.filter(({ id }) => cards.some((card) => card.id === id)),
  };
}

/** What the tailored résumé says and the person's own does not. */
export async function validationIssuesOf(context: Tailorer, { generated_cv_id }: OpportunityCase): Promise<string[]> {
  const { run, document } = await copyOf(context, generated_cv_id);
  if (run.validation.ok) return [];
  // The stored sentences are in the language of the day on which they were written.
  const { validation } = await comparing(context.sender, {
    job: run.job,
    original: run.original,
    doc: document.content.doc,
    ownSkills: [],
    reader: context.language,
    today: context.services.now(),
  });
  return validation.issues;
}
