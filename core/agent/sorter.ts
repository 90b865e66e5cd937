// Tells what somebody wants with a clause, by weights that are learned from example sentences.
import * as sorter from "../text/sorter";
import { wordsIn } from "../text/words";
import { withDigits } from "./numbers";

export interface Guess<Intent extends string> {
  intent: Intent;
  /** From 0 to 1; those of all intentions are 1 together. */
  chance: number;
}

/** What was learned. */
interface Weights extends sorter.Weights {
  /** The sentences themselves, by their words. */
  sentences: Readonly<Record<string, string>>;
}

const LEARNING = { rounds: 20, fewestTexts: 2, hidden: 0 };
const PIECES = [3, 4];

/** They stand in any sentence, and change none. */
const COURTESIES = new Set("please bitte ค่ะ คะ ครับ นะ นะคะ นะครับ จ้ะ จ้า".split(" "));

/** All money is alike. */
const MONEY = new Set(
  "pound pounds quid grand brutto netto euro euros dollar dollars dirhams rupees lakhs francs franken baht บาท".split(
    " ",
  ),
);

function wordsOf(clause: string): string[] {
  const words = wordsIn(withDigits(clause)).map((word) =>
    /^\d/.test(word) ? "#".repeat(word.length) : MONEY.has(word) ? "euro" : word,
  );
  const plain = words.filter((word) => !COURTESIES.has(word));
  return plain.length ? plain : words;
}

/** Its words, the pairs of them, where they stand, and pieces of them, which endings leave alone. */
function marksOf(clause: string): sorter.Marks {
  const words = ["^", ...wordsOf(clause), "$"];
  return sorter.evenly([...words, ...sorter.pairsOf(words), ...sorter.piecesOf(words, PIECES)]);
}

/** Each sentence is a lesson. */
export function learn(examples: readonly (readonly [intent: string, clause: string])[]): Weights {
  const lessons = examples.map(([intent, clause]) => [intent, [marksOf(clause)]] as const);
  const sentences = Object.fromEntries(examples.map(([intent, clause]) => [wordsOf(clause).join(" "), intent]));
  return { ...sorter.learn(lessons, LEARNING), sentences };
}

export function knownAs({ sentences }: Weights, clause: string): string | undefined {
  const words = wordsOf(clause).join(" ");
  return Object.hasOwn(sentences, words) ? sentences[words] : undefined;
}

/** What was learned word by word is hardly a guess. */
const OF_OTHERS = 0.1;

/** The intentions of a clause, the likeliest first. */
export function guess<Intent extends string>(weights: Weights, clause: string): Guess<Intent>[] {
  const known = knownAs(weights, clause);
  return sorter
    .guess<Intent>(weights, [marksOf(clause)])
    .map(({ kind, chance }) => {
      const withKnown = chance * OF_OTHERS + (kind === known ? 1 - OF_OTHERS : 0);
      return { intent: kind, chance: known ? withKnown : chance };
    })
    .sort((one, other) => other.chance - one.chance);
}
