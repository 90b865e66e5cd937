import type { OpportunityCase } from "../../core/contract/opportunity";
import type { EvidenceCard } from "../../core/contract/workspace";
import type { Owner } from "../ats/resume-in-work";
import { cardsOfResume } from "../store/cards";
import { resumeOfDocument } from "../store/documents";

/** Cards captured with the case that are, by today's word of the person, still true and free to be shared. */
export async function publicCards(
  { services: { database }, ownerKey }: Owner,
  { artifact_id, evidence_snapshot }: OpportunityCase,
): Promise<EvidenceCard[]> {
  const cards = await cardsOfResume(database, await resumeOfDocument(database, ownerKey, artifact_id));
  return evidence_snapshot.evidence.flatMap((captured) => {
    const card = cards.find(({ id, claim }) => id === captured.id && claim === captured.claim);
    return card?.active && card.confidence === "confirmed" && card.approved_for_public_use ? card : [];
  });
}
