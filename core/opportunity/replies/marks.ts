// By what an answer to an application is known.
import { evenly, type Marks, pairsOf, piecesOf } from "../../text/sorter";
import { wordsIn } from "../../text/words";
import { ideasIn } from "./ideas/ideas";

/** Words say more than ideas where they were learned; ideas are known in words that were not. */
const OF_WORDS = 1.5;
const PIECES = [3, 4];

const meetings = (ideas: readonly string[]) =>
  [...new Set(ideas)].sort().flatMap((one, at, all) => all.slice(at + 1).map((other) => `${one}&${other}`));

/** Its ideas, those that meet and those that follow each other; its words, the pairs of them and their pieces. */
function marksOf(text: string): Marks {
  const ideas = ideasIn(text);
  const words = ["^", ...wordsIn(text).map((word) => (/^\d/.test(word) ? "#" : word)), "$"];
  return new Map([
    ...evenly([...ideas, ...meetings(ideas), ...pairsOf(ideas)].map((mark) => `=${mark}`)),
    ...evenly([...words, ...pairsOf(words), ...piecesOf(words, PIECES)], OF_WORDS),
  ]);
}

/** A point after a number or an abbreviation ends no sentence: "am 14. Mai", "9.30", "z. B." */
const SENTENCE_ENDS = /\n+|(?<=[!?])\s+|(?<=[^\d\s.]{3}\.|[\d)]\d\d\.)\s+(?=[\p{Lu}„“"(])/u;

/** So long a line is one that a mail program has wrapped. */
const WRAPPED_FROM = 55;

function sentencesOf(text: string): string[] {
  const unwrapped = text.replace(/([^\n]+)\n(?=\S)/g, (line, words: string) =>
    words.length >= WRAPPED_FROM && !/[.!?:]\s*$/.test(words) ? `${words} ` : line,
  );
  return unwrapped.split(SENTENCE_ENDS).map((sentence) => sentence.replace(/\s+/g, " ").trim());
}

/** Its sentences, and the whole: some say only together what they mean. */
export function partsOf(subject: string, body: string): Marks[] {
  const sentences = [subject, ...sentencesOf(body)].filter(Boolean);
  return [...(sentences.length > 1 ? sentences : []), sentences.join(" ")].map(marksOf);
}
