/*
 * Supplies the smallest records that tests can start from: an evidence card built from an id, a
 * diagnosis in which nothing was found, and a failed reply with status 500.
 */
import type { Diagnosis, EvidenceCard } from "../../../core/contract/workspace";

/** A card that says nothing but its claim. */
export function cardOf(id: string, fields: Partial<EvidenceCard> = {}): EvidenceCard {
  const texts = { claim: `Claim ${id}`, context: "", role: "", constraints: "", scale: "", result: "", metric: "" };
  // The passed fields are spread last, so they replace any default, even the id and the claim.
  return {
    id,
    ...texts,
    actions: [],
    technology: [],
    confidence: "needs_confirmation",
    source: "Resume",
    source_excerpt: "",
    approved_for_public_use: false,
    approved_languages: [],
    answers: [],
    active: true,
    ...fields,
  };
}

export const DIAGNOSIS: Diagnosis = {
  createdAt: "2026-03-05T10:00:00Z",
  fingerprint: "f1",
  executive: { strongestAssets: [], biggestRisks: [], nextActions: [] },
  priorityIssues: [],
  contradictions: [],
  missingEvidence: [],
  linkedinGaps: [],
  profile: { roles: [] },
};

export const OUT_OF_ORDER = { status: 500, error: "The store is out of order." };
