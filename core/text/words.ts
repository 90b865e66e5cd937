// Comparing what people wrote, whatever its punctuation, endings and language.

import { atsNorm } from "./plain";
import { atsStem } from "./terms";
import { isThai } from "./thai";

const WORD = /[\p{L}\p{M}\p{N}+#]+/gu;
/** Finding Thai words takes time that grows with the square of a run's length; no sentence has a longer one. */
const LONGEST_RUN = 400;
const thaiWords = new Intl.Segmenter("th", { granularity: "word" });

const SMALL_WORDS = new Set(
  `a an the and or of to in on at for from by with as is are was were be been it its this that these those i my me we our
  you your did do does have has had what which who how when where why not also into over per than then there
  der die das den dem des ein eine einer eines einem einen und oder von vom zu zum zur im am an auf aus bei beim mit für
  als ist sind war waren ich mein meine wir sie ihr ihre haben hat habe was wie wer wo wann welche welcher durch sowie
  และ หรือ ของ ที่ ใน การ ความ ให้ กับ เป็น ได้ มี จาก โดย เพื่อ สำหรับ คุณ ผม ฉัน อะไร อย่างไร`.split(/\s+/),
);

/** "beim", "the": it says nothing of its own and begins small wherever it begins no sentence. */
export const isSmallWord = (word: string) => SMALL_WORDS.has(word.toLowerCase());

export function wordsIn(text: string): string[] {
  return (atsNorm(text).match(WORD) ?? []).flatMap((run) =>
    isThai(run) ? Array.from(thaiWords.segment(run.slice(0, LONGEST_RUN)), ({ segment }) => segment) : run,
  );
}

/** Whether a Thai word begins at a place in a text. */
export const beginsWord = (text: string, at: number): boolean =>
  thaiWords.segment(text.slice(0, LONGEST_RUN)).containing(at)?.index === at;

/** The words that tell what a text is about, without their endings. */
export function stemsOf(text: string): Set<string> {
  return new Set(wordsIn(text).flatMap((word) => (SMALL_WORDS.has(word) ? [] : atsStem(word))));
}

const OPENING = 200;

/** For comparing many statements with each other: how one begins tells what it is about. */
export const openingStems = (text: string) => stemsOf(text.slice(0, OPENING));

/** How many letters two words begin with together. */
export function sharedStart(one: string, other: string): number {
  let at = 0;
  while (at < one.length && one[at] === other[at]) at++;
  return at;
}

export function sharedStems(one: ReadonlySet<string>, other: ReadonlySet<string>): number {
  const [fewer, more] = one.size <= other.size ? [one, other] : [other, one];
  let shared = 0;
  for (const stem of fewer) if (more.has(stem)) shared++;
  return shared;
}

/** From 0, nothing in common, to 1, the same telling words. */
export function likeness(one: ReadonlySet<string>, other: ReadonlySet<string>): number {
  return (2 * sharedStems(one, other)) / (one.size + other.size || 1);
}

/** Letters and digits alone: a text stays the same when a file is read again and a hyphen or a blank comes out otherwise. */
export const lettersOf = (text: string): string => (atsNorm(text).match(WORD) ?? []).join("");

/**
 * After these a capital begins no sentence. `Intl.Segmenter` ends one at "Mr.", and in German nearly every abbreviation
 * stands before a noun. One letter ("J.", "z. B.") and Thai letters ("บจก.") need no list.
 */
const ABBREVIATIONS =
  `vs incl excl approx Mr Mrs Ms Messrs Dr Prof Assoc Asst Rev Sr Jr St Mt Ft Inc Ltd Co Corp Dept Govt Univ
  ca inkl exkl einschl zzgl bzw ggf evtl sog vgl insb max min mind tägl wöchentl monatl jährl Nr Hr Fr Fa Gebr Abt Str Std Tsd
  Mio Mrd Kat Dipl Ing Mag stv Stv stellv Stellv eidg staatl gepr anerk öffentl techn kaufm gewerbl versch allg ehem geb`
    .trim()
    .split(/\s+/)
    .join("|");

const SENTENCE_END = `(?<=[\\p{L}\\p{M}\\d)%]{2}[.!?])(?<!(?:(?<![\\p{L}\\p{M}])(?:${ABBREVIATIONS})|(?<![\\p{L}\\d])\\d\\d?|[\\u0e00-\\u0e7f])\\.)`;

/**
 * The blank between two sentences. Before a class such as "B/BE" or "C1" there is none: "Führerausweis Kat. B/BE", "2. Lehrjahr".
 */
export const SENTENCE_GAP = new RegExp(
  `${SENTENCE_END} (?=\\p{Lu})(?!(?:[B-HJ-Z]|[A-Z]\\d)E?(?![\\p{L}\\p{M}.'’]))`,
  "u",
);

/** The same where somebody jots things down, with a capital nowhere. */
const JOTTED_GAP = new RegExp(`${SENTENCE_END}(?<!\\.\\p{L}{1,4}\\.) (?=[\\p{L}\\d"“„(])`, "iu");

export function sentencesIn(text: string): string[] {
  return text
    .split("\n")
    .flatMap((line) => line.replace(/\s+/g, " ").split(SENTENCE_GAP))
    .map((sentence) => sentence.replace(/^ ?[-–•▪■●*·◦] /, "").trim())
    .filter(Boolean);
}

export const jottedSentencesIn = (text: string): string[] =>
  sentencesIn(text).flatMap((sentence) => sentence.split(JOTTED_GAP));

const LONGEST_QUOTE = 90;

/** As much of a line as its writer needs to know it again. */
export function shortened(text: string, longest = LONGEST_QUOTE): string {
  const line = text.trim().replace(/[.;,:]$/, "");
  if (line.length <= longest) return line;
  const lastBlank = line.lastIndexOf(" ", longest);
  return `${line.slice(0, lastBlank > longest / 2 ? lastBlank : longest).replace(/[.;,:]$/, "")}…`;
}

/** The pattern of any one of a list of whole words; "_" stands for a blank. */
export const anyWord = (list: string) =>
  `(?<![\\p{L}-])(?:${list.trim().split(/\s+/).join("|").replaceAll("_", " ")})(?![\\p{L}-])`;
