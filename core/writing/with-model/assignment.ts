// What a model writes for one job: it sees the posting and numbered facts, and says for each sentence on which it rests.
import type { LanguageCode } from "../../text/language";
import { languageOf } from "../../wording/tidy";
import type { IsOrdinary } from "../guard/named/words";
import { lostSmallness } from "../guard/smaller";
import { addedIn, hasName, sharesNothing } from "./wording";

export interface Assignment {
  job: { title: string; company: string; asks: readonly string[] };
  /** What a letter has said when the sentences begin. */
  before?: string;
  /** What it says behind them. */
  after?: string;
  /** The title and the employer under which each stands, and the sentence that the rules have for it. */
  facts: readonly { text: string; title: string; employer: string; byRules?: string }[];
}

/** A sentence, with the places of its facts. */
export interface Composed {
  text: string;
  facts: readonly number[];
}

export const factTextsOf = ({ facts }: Assignment, sentence: Composed): string[] =>
  sentence.facts.flatMap((at) => {
    const fact = facts[at];
    return fact ? [fact.text, [fact.title, fact.employer].filter(Boolean).join(", ")].filter(Boolean).join(" – ") : [];
  });

/**
 * Whether a sentence names facts, and no figure, date, name, title or praise that they do not have. What the posting says
 * proves nothing of the applicant, and the applicant has no word to say on the employer.
 */
export function restsOnFacts(
  sentence: Composed,
  assignment: Assignment,
  language: LanguageCode,
  isOrdinary?: IsOrdinary,
): boolean {
  const texts = factTextsOf(assignment, sentence);
  const facts = texts.join("\n");
  // "Sehwerk Nordhessen GmbH & Co. KG" is known by its first words.
  const company = assignment.job.company.split(" ").slice(0, 2).join(" ");
  return (
    texts.length > 0 &&
    !sharesNothing(sentence.text, facts) &&
    addedIn(sentence.text, { texts, isOrdinary }, { from: language, to: language }).length === 0 &&
    lostSmallness(sentence.text, texts, { isTranslation: languageOf(facts, language) !== language }).length === 0 &&
    !(company && hasName(sentence.text, company) && !hasName(facts, company))
  );
}
