import { readFileSync } from "node:fs";
import { readResume } from "../../reading/read";
import { cardsOf, type KeptCard } from "../cards";
import type { Facts } from "../facts";
import { type Evidence, factsOf } from "../gather";

/** One of core/ats/testing/resumes, by its name: "software-us". */
export const testResume = (name: string): string =>
  readFileSync(new URL(`../../ats/testing/resumes/${name}.txt`, import.meta.url), "utf8");

/** "card-1", "card-2", … */
export function countedIds(prefix = "card"): () => string {
  let count = 0;
  return () => `${prefix}-${++count}`;
}

export const confirmed = (card: KeptCard): KeptCard => ({ ...card, confidence: "confirmed", isTouched: true });

/** The facts of a résumé whose cards are all confirmed and may be public. */
export function confirmedFacts(text: string, more: Omit<Evidence, "reading" | "cards"> = {}): Facts {
  const reading = readResume(text);
  const cards = cardsOf({ resume: reading }, countedIds());
  return factsOf({
    reading,
    cards: cards.map((card) => ({ ...confirmed(card), approved_for_public_use: true })),
    ...more,
  });
}
