// What a case study cannot do without, each told once: one sentence in four places is no case.
import type { CardFields, EvidenceCard } from "../contract/workspace";
import { lettersOf } from "../text/words";

export type CaseFact = "context" | "role" | "actions" | "result";

/** Whoever notes down what they did has told the rest as they would tell it. */
export const neededFor = ({ source }: Pick<EvidenceCard, "source">): readonly CaseFact[] =>
  source === "Notes" ? ["actions"] : ["context", "role", "actions", "result"];

/** Whether a text is one of the others once more. One that shares words with them may still be the true answer. */
export const repeatsOneOf = (text: string, others: readonly string[]): boolean =>
  others.some((other) => lettersOf(other) === lettersOf(text));

/** The texts of a card in those places. One that only repeats another is "", so that it is asked for. */
export function caseFactsOf(card: Pick<CardFields, CaseFact | "metric">): Record<CaseFact, string> {
  const said: string[] = [];
  const once = (text: string) => {
    if (!text.trim() || repeatsOneOf(text, said)) return "";
    said.push(text);
    return text.trim();
  };
  // "From 14 to 6" is the outcome only where no deed has told it.
  const isInDeed = card.actions.some((action) => lettersOf(action).includes(lettersOf(card.metric)));
  const result = once(card.result) || (isInDeed ? "" : once(card.metric));
  const role = once(card.role);
  const actions = card.actions.map(once).filter(Boolean).join("; ");
  return { context: once(card.context), role, actions, result };
}
