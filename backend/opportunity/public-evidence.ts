import type { OpportunityCase } from "../../core/contract/opportunity";
import type { EvidenceCard } from "../../core/contract/workspace";
import { patched } from "../../core/evidence/card-changes";
import type { Owner } from "../ats/resume-in-work";
import { cardsOfResume, saveCard } from "../store/cards";
import { resumeOfDocument } from "../store/documents";
import { changeResumes } from "../store/resumes";

/** Cards captured with the case that are still true by today's word of the person, and their résumé. */
export async function trueCards(
  { services: { database }, ownerKey }: Owner,
  { artifact_id, evidence_snapshot }: OpportunityCase,
) {
  const resumeId = await resumeOfDocument(database, ownerKey, artifact_id);
  const cards = await cardsOfResume(database, resumeId);
  const captured = evidence_snapshot.evidence.flatMap(
    (one) => cards.find(({ id, claim }) => id === one.id && claim === one.claim) ?? [],
  );
  return { resumeId, cards: captured.filter(({ active, confidence }) => active && confidence === "confirmed") };
}

/** Those of them that are free to be shared. */
export async function publicCards(owner: Owner, opportunity: OpportunityCase): Promise<EvidenceCard[]> {
  return (await trueCards(owner, opportunity)).cards.filter((card) => card.approved_for_public_use);
}

/** The case may rest on another résumé than the one in work. */
export const allowPublicly = (owner: Owner, opportunity: OpportunityCase): Promise<void> =>
  changeResumes(owner.services.database, owner.ownerKey, async () => {
    const { resumeId, cards } = await trueCards(owner, opportunity);
    if (!resumeId) return;
    for (const card of cards)
      await saveCard(
        owner.services.database,
        { ownerKey: owner.ownerKey, resumeId },
        patched(card, { approved_for_public_use: true }),
      );
  });
