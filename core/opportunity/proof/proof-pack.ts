import { PROOF_PARTS, type ProofOption, type ProofPart, type ProofPayload } from "../../contract/proof-pack";
import type { EvidenceCard } from "../../contract/workspace";
import { lettersOf } from "../../text/words";
import { withoutContacts } from "./contacts";

interface ChosenEvidence {
  card: EvidenceCard;
  include: Partial<Record<ProofPart, boolean>>;
}

/** The parts of a card that say something beside its claim and each other: much of them was read from the claim. */
function partsBeside(card: EvidenceCard): ProofPart[] {
  const said = [lettersOf(card.claim)];
  return PROOF_PARTS.filter((part) => {
    const letters = lettersOf(card[part]);
    const isNews = letters !== "" && !said.some((text) => text.includes(letters));
    if (isNews) said.push(letters);
    return isNews;
  });
}

/** What of a card could be shown: its claim, and what else it says. */
export function optionOf(card: EvidenceCard): ProofOption {
  const parts = partsBeside(card);
  return { id: card.id, claim: card.claim, ...Object.fromEntries(parts.map((part) => [part, card[part]])) };
}

/** Somebody may have reworded what their document says. */
const isTraced = ({ source, source_excerpt, claim }: EvidenceCard) =>
  source !== "User answer" && lettersOf(source_excerpt).includes(lettersOf(claim));

/** What an employer would see of the chosen evidence. */
export function proofPayload(roleTitle: string, chosen: readonly ChosenEvidence[]): ProofPayload {
  let automaticRedactions = 0;
  const cleaned = (written: string) => {
    const { text, removed } = withoutContacts(written);
    automaticRedactions += removed;
    return text;
  };
  const items = chosen.map(({ card, include }): ProofPayload["items"][number] => {
    const parts = partsBeside(card).filter((part) => include[part]);
    return {
      evidenceId: card.id,
      claim: cleaned(card.claim),
      ...Object.fromEntries(parts.map((part) => [part, cleaned(card[part])])),
      labels: ["CANDIDATE_STATED", "CANDIDATE_APPROVED", ...(isTraced(card) ? (["SOURCE_SUPPORTED"] as const) : [])],
    };
  });
  return { preparedFor: { roleTitle: cleaned(roleTitle) }, items, automaticRedactions };
}
