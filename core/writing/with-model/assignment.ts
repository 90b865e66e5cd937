// What a model writes for one job: it sees the posting and numbered facts, and says for each sentence on which it rests.
import type { LanguageCode } from "../../text/language";
import { lostShare } from "../../wording/claim-size";
import { languageOf } from "../../wording/tidy";
import { misusedIn } from "../guard/shifts";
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

/** "Sehwerk Nordhessen GmbH & Co. KG" is known by its first words. */
const shortNameOf = (employer: string) => employer.split(" ").slice(0, 2).join(" ");

const placesOf = ({ facts }: Assignment, sentence: Composed): string[] =>
  sentence.facts.flatMap((at) => facts[at]?.employer || facts[at]?.title || []);

const POINTS_BACK =
  /(?<!\p{L})(?:there(?! (?:is|are|was|were)(?!\p{L}))|in (?:this|that) (?:role|position|job|post)|dort|in dieser (?:rolle|position|stelle|funktion))(?!\p{L})|ที่นั่น|ใน(?:ตำแหน่ง|บทบาท|งาน)นี้/iu;

/** "There I …" speaks of the employer that was named last: without the sentences that would move their work to another. */
export function inTheirPlace(sentences: readonly Composed[], assignment: Assignment): Composed[] {
  const { before = "", facts } = assignment;
  let place = facts.find(({ employer }) => employer && hasName(before, shortNameOf(employer)))?.employer;
  return sentences.filter((sentence) => {
    const [own = place] = placesOf(assignment, sentence);
    if (place && own !== place && POINTS_BACK.test(sentence.text)) return false;
    place = own;
    return true;
  });
}

/**
 * Whether a sentence names facts, and no figure, date, name, title or praise that they do not have. What the posting says
 * proves nothing of the applicant, and the applicant has no word to say on the employer.
 */
export function restsOnFacts(sentence: Composed, assignment: Assignment, language: LanguageCode): boolean {
  const texts = factTextsOf(assignment, sentence);
  const facts = texts.join("\n");
  const places = [...new Set(placesOf(assignment, sentence))];
  const isPlaced =
    POINTS_BACK.test(sentence.text) || places.some((place) => hasName(sentence.text, shortNameOf(place)));
  const company = shortNameOf(assignment.job.company);
  return (
    texts.length > 0 &&
    !(places.length > 1 && isPlaced) &&
    misusedIn(sentence.text, facts).length === 0 &&
    !sharesNothing(sentence.text, facts) &&
    addedIn(sentence.text, texts, { from: language, to: language }).length === 0 &&
    !texts.some((text) => lostShare(sentence.text, text, facts).length) &&
    lostSmallness(sentence.text, texts, { isTranslation: languageOf(facts, language) !== language }).length === 0 &&
    !(company && hasName(sentence.text, company) && !hasName(facts, company))
  );
}
