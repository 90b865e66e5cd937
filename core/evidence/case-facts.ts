// What a case study cannot do without, each told once: one sentence in four places is no case.
import type { CardFields } from "../contract/workspace";
import { lettersOf } from "../text/words";
import { saidIn } from "./same-work";

export type CaseFact = "context" | "role" | "actions" | "result";

/** Whoever types has said a word of it before they have said something else. */
const SHORTEST_REPEATED_LETTERS = 12;

/** Whether a text is only one of the others again, or a piece of it, or says it in nearly the same words. */
export function repeatsOneOf(text: string, others: readonly string[]): boolean {
  const letters = lettersOf(text);
  return others.some(
    (other) => lettersOf(other) === letters || (letters.length >= SHORTEST_REPEATED_LETTERS && saidIn(other)(text)),
  );
}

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
