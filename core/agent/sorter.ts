// Tells what somebody wants with a clause, by the weights that it learns from example sentences.
import { wordsIn } from "../text/words";
import { withDigits } from "./numbers";

/** For each intention its sentences, divided by "|". */
export type Sentences<Intent extends string> = Readonly<Record<Intent, string>>;

export interface Guess<Intent extends string> {
  intent: Intent;
  /** From 0 to 1; those of all intentions are 1 together. */
  chance: number;
}

export type Sorter<Intent extends string> = (clause: string) => Guess<Intent>[];

const ROUNDS = 20;
const FIRST_STEP = 1;
const LETTERS = 4;
/** What is told apart so well needs no more practice. */
const KNOWN = 0.9;

/** A part in brackets stands for anything. */
export const sentencesOf = (sentences: string): string[] => sentences.split("|").map((one) => one.replace(/\s+/g, " ").trim());

const wordsOf = (clause: string) =>
  wordsIn(withDigits(clause)).map((word) => (/^\d/.test(word) ? `${"#".repeat(word.length)}` : word));

/** Its words, the pairs of them, where they stand, and pieces of them, which endings leave alone. */
function marksOf(clause: string): Set<string> {
  const words = ["^", ...wordsOf(clause), "$"];
  const marks = new Set<string>();
  for (const [at, word] of words.entries()) {
    marks.add(word).add(`${words[at - 1] ?? ""} ${word}`);
    const spaced = `_${word}_`;
    for (let from = 0; from + LETTERS <= spaced.length; from++) marks.add(`~${spaced.slice(from, from + LETTERS)}`);
  }
  return marks;
}

/** Softmax regression: about a tenth of a second for a language. */
export function learn<Intent extends string>(examples: readonly (readonly [Intent, string])[]): Sorter<Intent> {
  const intents = [...new Set(examples.map(([intent]) => intent))];
  const places = new Map<string, number>();
  const placeOf = (mark: string) => {
    const place = places.get(mark) ?? places.size * intents.length;
    places.set(mark, place);
    return place;
  };
  const lessons = examples.map(([intent, clause]) => ({
    right: intents.indexOf(intent),
    at: Uint32Array.from(marksOf(clause), placeOf),
  }));
  const weights = new Float32Array(places.size * intents.length);

  function chances(at: Uint32Array, count: number): Float64Array {
    const sums = new Float64Array(intents.length);
    for (const place of at) for (let nth = 0; nth < sums.length; nth++) sums[nth]! += weights[place + nth]!;
    const scale = 1 / Math.sqrt(count);
    let total = 0;
    for (let nth = 0; nth < sums.length; nth++) total += sums[nth] = Math.exp(sums[nth]! * scale);
    return sums.map((sum) => sum / total);
  }

  for (let round = 0; round < ROUNDS; round++) {
    const step = FIRST_STEP * (1 - round / ROUNDS);
    for (let nth = 0; nth < lessons.length; nth++) {
      // Neighbours are of one kind, so they do not follow each other.
      const { right, at } = lessons[(nth * 7_919 + round) % lessons.length]!;
      const found = chances(at, at.length);
      if (found[right]! > KNOWN) continue;
      found[right]! -= 1;
      const scale = step / Math.sqrt(at.length);
      for (const place of at) for (let one = 0; one < found.length; one++) weights[place + one]! -= found[one]! * scale;
    }
  }

  return (clause) => {
    const marks = [...marksOf(clause)];
    const at = Uint32Array.from(marks.flatMap((mark) => places.get(mark) ?? []));
    return [...chances(at, marks.length)]
      .map((chance, nth) => ({ intent: intents[nth]!, chance }))
      .sort((one, other) => other.chance - one.chance);
  };
}
