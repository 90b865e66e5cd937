/*
 * Turns a brief into labelled rows for display, in a fixed order, and drops the empty ones.
 * Evidence is stored by card id, so the cards are needed to put each claim into words.
 */
import type { EvidenceCard, PositioningBrief } from "../../../core/contract/workspace";
import { sayNow } from "../../common/lang";
import { dotted } from "../../common/texts";

interface BriefRow {
  label: string;
  value: string | string[];
}

/** The brief in reading order, without what it leaves empty. */
export function briefRows(brief: PositioningBrief, cards: readonly EvidenceCard[]): BriefRow[] {
  // A brief can name a card that is not among `cards`; a general label then stands in for its
  // claim.
  const claimOf = (cardId: string) => cards.find(({ id }) => id === cardId)?.claim ?? sayNow("Evidence card", {});
  const rows: BriefRow[] = [
    { label: "Target role", value: brief.targetRole },
    { label: "Seniority", value: brief.targetSeniority },
    { label: "Value proposition", value: brief.primaryValueProposition },
    { label: "Most credible strengths", value: brief.mostCredibleStrengths },
    { label: "Best evidence", value: brief.bestEvidence.map(({ cardId, why }) => `${claimOf(cardId)} — ${why}`) },
    { label: "Industries", value: brief.relevantIndustries.join(", ") },
    { label: "Skills", value: brief.relevantTechnologies.join(", ") },
    { label: "Leadership / ownership", value: brief.leadershipOwnershipLevel },
    { label: "Market · language", value: dotted(brief.targetMarket, brief.targetLanguage) },
    { label: "Location", value: brief.locationExplanation },
    { label: "Work authorization", value: brief.workAuthorizationExplanation },
    { label: "Potential concerns", value: brief.potentialConcerns },
    { label: "Still needs confirmation", value: brief.claimsNeedingConfirmation },
  ];
  // Strings and arrays both have a length, so one test serves both: no industries join to "" and
  // no concerns are [], and either row goes.
  return rows.filter(({ value }) => value.length > 0);
}
