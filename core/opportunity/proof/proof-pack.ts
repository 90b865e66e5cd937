import { PROOF_PARTS, type ProofOption, type ProofPart, type ProofPayload } from "../../contract/proof-pack";
import type { EvidenceCard } from "../../contract/workspace";
import { lettersOf } from "../../text/words";
import { withoutContacts } from "./contacts";

interface ChosenEvidence {
  card: EvidenceCard;
  include: Partial<Record<ProofPart, boolean>>;
}

/** What of a card could be shown: its claim, and the parts that say something. */
export function optionOf(card: EvidenceCard): ProofOption {
  const parts = PROOF_PARTS.filter((part) => card[part].trim());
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
    const parts = PROOF_PARTS.filter((part) => include[part] && card[part].trim());
    return {
      evidenceId: card.id,
      claim: cleaned(card.claim),
      ...Object.fromEntries(parts.map((part) => [part, cleaned(card[part])])),
      labels: ["CANDIDATE_STATED", "CANDIDATE_APPROVED", ...(isTraced(card) ? (["SOURCE_SUPPORTED"] as const) : [])],
    };
  });
  return { preparedFor: { roleTitle: cleaned(roleTitle) }, items, automaticRedactions };
}
