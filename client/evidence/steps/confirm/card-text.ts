// What the confirmation step says about a card.
import type { CardSource, EvidenceCard } from "../../../../core/contract/workspace";

/**
 * The type asks for every `CardSource`, so a new source does not compile until it has a name here.
 */
const SOURCE_NAMES: Readonly<Record<CardSource, string>> = {
  Resume: "your resume",
  LinkedIn: "your LinkedIn profile",
  Notes: "your notes",
  "User answer": "your own words",
};

export const wzSourceName = (source: CardSource) => SOURCE_NAMES[source];

/**
 * Counted after `bare`, so marks do not help: "Sales, 2019!" becomes "sales 2019", 10 characters,
 * and is too short to show.
 */
const SHORTEST_QUOTE = 14;

/**
 * Keeps letters and digits, accented Latin and Thai ones included, and turns every other run into
 * one space. "Cut costs – by 20%" becomes "cut costs by 20".
 */
const bare = (text: string) =>
  text
    .toLowerCase()
    .replace(/[^a-z\d\u00c0-\u024f\u0e00-\u0e7f]+/g, " ")
    .trim();

/** Whether a card's quote from its source says more than its claim. */
export function wzQuoteAdds(card: Pick<EvidenceCard, "claim" | "source_excerpt">): boolean {
  // Containment counts in both directions. An empty claim is contained in any quote, so nothing is
  // added then either.
  const [quote, claim] = [bare(card.source_excerpt), bare(card.claim)];
  return quote.length >= SHORTEST_QUOTE && !quote.includes(claim) && !claim.includes(quote);
}

/**
 * The first match wins: an inferred card from LinkedIn is explained by its source. Only resume
 * cards that are not inferred reach the last choice, where a missing quote counts as no match.
 */
export function reasonToAsk(card: EvidenceCard): string {
  const { source, confidence } = card;
  if (source === "LinkedIn") return "This is only in your LinkedIn profile. Is it true?";
  if (confidence === "inferred") return "This is our reading of your material. Is it true?";
  if (source !== "Resume") return "You told us this yourself. Is it true?";
  return card.source_excerpt && !wzQuoteAdds(card)
    ? "Your resume says so. Is it true?"
    : "We couldn't match this exactly to your resume. Is it true?";
}

/** What a card holds beyond its claim. */
export function factsOn({ claim, context, role, actions, result, metric }: EvidenceCard) {
  const facts = [
    { label: "Why it was needed", text: context },
    { label: "What you owned", text: role },
    { label: "What you did", text: actions.join("; ") },
    { label: "Result", text: result },
    { label: "Proof or number", text: metric },
  ];
  // Drops blank facts and those that repeat the claim word for word.
  return facts.filter(({ text }) => text.trim() && text !== claim);
}
