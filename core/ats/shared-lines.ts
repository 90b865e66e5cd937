// How much two texts have in common. It needs no reader, so the page can ask too.
import { atsNorm, linesOf, textOf } from "../text/plain";

type Lines = ReadonlySet<string>;

/** Six full pages tell two résumés apart, and a whole shelf of them is compared in a moment. */
const LONGEST_COMPARED = 20_000;
const MOST_LINES = 500;

export const comparedPart = (whole: string) =>
  textOf(whole).slice(0, LONGEST_COMPARED).split("\n", MOST_LINES).join("\n");

export const comparedLines = (whole: string): Lines => new Set(linesOf(comparedPart(whole)).map(atsNorm));

export const sharedLines = (one: Lines, other: Lines) => [...one].filter((line) => other.has(line)).length;

/** Texts that are versions of one: half of the shorter one's lines are the same, or nearly all words in other lines. */
export function shareMost(one: Lines, other: Lines): boolean {
  const shared = sharedLines(one, other);
  return (shared > 0 && shared * 2 >= Math.min(one.size, other.size)) || haveSameWords(one, other);
}

/** Résumés of different careers share a quarter of their words, two readings of one file 95 of 100. */
const SAME_WORDS = 0.75;

/** A file's columns are read side by side or one after the other, and then hardly a line is the same. */
function haveSameWords(one: Lines, other: Lines): boolean {
  const [words, others] = [wordsOf(one), wordsOf(other)];
  const shared = [...words].filter((word) => others.has(word)).length;
  return shared > 0 && shared >= SAME_WORDS * Math.max(words.size, others.size);
}

const wordsOf = (lines: Lines) => new Set([...lines].join(" ").match(/[\p{L}\p{M}\d]+/gu));
