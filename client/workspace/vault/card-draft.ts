import type { CardFields } from "../../../core/contract/workspace";

/** A card as its form holds it: actions one a line, technologies between commas. */
export type EvidenceCardDraft = Record<keyof CardFields, string>;

/** Of an empty record it gives the draft of a new card. */
export function ceCardToDraft(card: Partial<CardFields>): EvidenceCardDraft {
  const { claim = "", context = "", role = "", constraints = "", scale = "", result = "", metric = "" } = card;
  const lists = { actions: card.actions?.join("\n") ?? "", technology: card.technology?.join(", ") ?? "" };
  return { claim, context, role, constraints, scale, result, metric, ...lists };
}

const piecesOf = (text: string, separator: string) =>
  text
    .split(separator)
    .map((piece) => piece.trim())
    .filter(Boolean);

export function ceDraftToCard(draft: EvidenceCardDraft): CardFields {
  return { ...draft, actions: piecesOf(draft.actions, "\n"), technology: piecesOf(draft.technology, ",") };
}
