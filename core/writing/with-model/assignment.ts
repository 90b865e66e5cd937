// What a model writes for one job: it sees the posting and numbered facts, and says for each sentence on which it rests.
import type { LanguageCode } from "../../text/language";
import { addedIn } from "./wording";

export interface Assignment {
  job: { title: string; company: string; asks: readonly string[] };
  facts: readonly { text: string; employer: string }[];
}

/** A sentence, with the places of its facts. */
export interface Composed {
  text: string;
  facts: readonly number[];
}

export const factTextsOf = ({ facts }: Assignment, sentence: Composed): string[] =>
  sentence.facts.flatMap((at) => {
    const fact = facts[at];
    return fact ? [fact.text, fact.employer].filter(Boolean).join(" – ") : [];
  });

/** Whether a sentence names facts, and no figure, date or name that neither they nor the job have. */
export function restsOnFacts(sentence: Composed, assignment: Assignment, language: LanguageCode): boolean {
  const texts = factTextsOf(assignment, sentence);
  const { title, company } = assignment.job;
  const source = { texts: [...texts, title, company], from: language, names: [] };
  return texts.length > 0 && addedIn(sentence.text, source, language).length === 0;
}
