// What a case study cannot do without, each told once: one sentence in four places is no case.
import type { CardFields } from "../contract/workspace";
import { lettersOf } from "../text/words";

export type CaseFact = "context" | "role" | "actions" | "result";

/** The texts of a card in those places. One that only repeats another is "", so that it is asked for. */
export function caseFactsOf(card: Pick<CardFields, CaseFact | "metric">): Record<CaseFact, string> {
  const said: string[] = [];
  const once = (text: string) => {
    const letters = lettersOf(text);
    if (!letters || said.some((other) => other.includes(letters) || letters.includes(other))) return "";
    said.push(letters);
    return text.trim();
  };
  const result = once(card.result) || once(card.metric);
  const role = once(card.role);
  const actions = card.actions.map(once).filter(Boolean).join("; ");
  return { context: once(card.context), role, actions, result };
}
