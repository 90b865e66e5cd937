// What a model writes for one job: it sees the posting and numbered facts, and says for each sentence on which it rests.
import type { LanguageCode } from "../../text/language";
import { isThai } from "../../text/thai";
import { stemsOf, wordsIn } from "../../text/words";
import { isJobTitle } from "../../trades/titles";
import { anyOf } from "../../wording/rule";
import { addedIn, hasName } from "./wording";

export interface Assignment {
  job: { title: string; company: string; asks: readonly string[] };
  /** The title and the employer under which each stands. */
  facts: readonly { text: string; title: string; employer: string }[];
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

/** Ranks, studies and praise, of whomever. */
const STANDING = new RegExp(
  `(?<!\\p{L})${anyOf(
    `senior expert registered qualified degree graduated studied best finest greatest excellent outstanding exceptional
    perfect ideal renowned prestigious award\\p{L}* world-class
    studiert\\p{L}* studium examiniert\\p{L}* beste[mnrs]? hervorragend\\p{L}* ausgezeichnet\\p{L}* exzellent\\p{L}*
    führende[mnrs]? renommiert\\p{L}* preisgekrönt\\p{L}*`,
  )}(?!\\p{L})|อาวุโส|เชี่ยวชาญ|จบการศึกษา|ดีที่สุด|ยอดเยี่ยม|ชั้นนำ|ดีเด่น|รางวัล`,
  "giu",
);

/** "cook" and "cooked", "guide" and "guided" */
const rootsOf = (text: string) => new Set([...stemsOf(text)].map((stem) => stem.replace(/e$/, "")));

/** "A nurse" may be the applicant; "nurses" are others. A Thai "ผู้" is nobody without the word behind it. */
const titlesIn = (text: string): string[] =>
  wordsIn(text)
    .map((word, at, words) => (/^(?:ผู้|พ่อ|แม่)$/.test(word) ? word + (words[at + 1] ?? "") : word))
    .filter((word) => isJobTitle(word) && !/[^s]s$/.test(word));

/** The words by which a sentence makes somebody what its facts do not: "a registered nurse", "the best employer". */
function standingIn(text: string, facts: string): string[] {
  const known = rootsOf(facts);
  const isKnown = (word: string) =>
    hasName(facts, word) || (!isThai(word) && [...rootsOf(word)].every((root) => known.has(root)));
  return [...titlesIn(text), ...(text.match(STANDING) ?? [])].filter((word) => !isKnown(word));
}

/**
 * Whether a sentence names facts, and no figure, date, name, title or praise that they do not have. What the posting says
 * proves nothing of the applicant, and the applicant has no word to say on the employer.
 */
export function restsOnFacts(sentence: Composed, assignment: Assignment, language: LanguageCode): boolean {
  const texts = factTextsOf(assignment, sentence);
  const [facts, { company }] = [texts.join("\n"), assignment.job];
  return (
    texts.length > 0 &&
    addedIn(sentence.text, { texts, from: language, names: [] }, language).length === 0 &&
    standingIn(sentence.text, facts).length === 0 &&
    !(company && hasName(sentence.text, company) && !hasName(facts, company))
  );
}
