// Tells what somebody wants with a clause, by weights that are learned from example sentences.
import { wordsIn } from "../text/words";
import { withDigits } from "./numbers";

export interface Guess<Intent extends string> {
  intent: Intent;
  /** From 0 to 1; those of all intentions are 1 together. */
  chance: number;
}

/** What was learned. */
interface Weights {
  intents: readonly string[];
  /** The sentences themselves, by their words. */
  sentences: Readonly<Record<string, string>>;
  /** For each mark a letter an intention. */
  marks: Readonly<Record<string, string>>;
}

const ROUNDS = 20;
const FIRST_STEP = 1;
/** A prime, so that every lesson has its turn. */
const LEAP = 7_919;
const PIECES = [3, 4];
/** What stands in one sentence only tells nothing of others. */
const FEWEST_SENTENCES = 2;
/** What is told apart so well needs no more practice. */
const KNOWN = 0.9;

/** They stand in any sentence, and change none. */
const COURTESIES = new Set("please bitte ค่ะ คะ ครับ นะ นะคะ นะครับ จ้ะ จ้า".split(" "));

function wordsOf(clause: string): string[] {
  const words = wordsIn(withDigits(clause)).map((word) => (/^\d/.test(word) ? "#".repeat(word.length) : word));
  const plain = words.filter((word) => !COURTESIES.has(word));
  return plain.length ? plain : words;
}

/** Its words, the pairs of them, where they stand, and pieces of them, which endings leave alone. */
function marksOf(clause: string): string[] {
  const words = ["^", ...wordsOf(clause), "$"];
  const marks = new Set<string>();
  for (const [at, word] of words.entries()) {
    marks.add(word).add(`${words[at - 1] ?? ""} ${word}`);
    const spaced = `_${word}_`;
    for (const letters of PIECES)
      for (let from = 0; from + letters <= spaced.length; from++) marks.add(`~${spaced.slice(from, from + letters)}`);
  }
  return [...marks];
}

/** A number for each intention. */
type Row = Float32Array;

function add(to: Row, from: Row, times: number): void {
  for (let nth = 0; nth < to.length; nth++) to[nth] = (to[nth] ?? 0) + (from[nth] ?? 0) * times;
}

/** Marks without a row count too: the less is known of a clause, the less sure is what it means. */
function chancesOf(rows: readonly Row[], marks: number, size: number): Row {
  const sums = new Float32Array(size);
  for (const row of rows) add(sums, row, 1 / Math.sqrt(marks));
  const odds = sums.map(Math.exp);
  const total = odds.reduce((sum, one) => sum + one, 0);
  return odds.map((one) => one / total);
}

/** Softmax regression. */
export function learn(examples: readonly (readonly [intent: string, clause: string])[]): Weights {
  const intents = [...new Set(examples.map(([intent]) => intent))];
  const lessons = examples.map(([intent, clause]) => ({ right: intents.indexOf(intent), marks: marksOf(clause) }));
  const sentences = new Map<string, number>();
  for (const mark of lessons.flatMap(({ marks }) => marks)) sentences.set(mark, (sentences.get(mark) ?? 0) + 1);
  const rows = new Map<string, Row>();
  for (const [mark, count] of sentences)
    if (count >= FEWEST_SENTENCES) rows.set(mark, new Float32Array(intents.length));

  for (let round = 0; round < ROUNDS; round++) {
    const step = FIRST_STEP * (1 - round / ROUNDS);
    for (const nth of lessons.keys()) {
      // Neighbours are of one kind, so they do not follow each other.
      const lesson = lessons[(nth * LEAP + round) % lessons.length];
      const known = lesson?.marks.flatMap((mark) => rows.get(mark) ?? []) ?? [];
      const error = chancesOf(known, known.length, intents.length);
      const right = lesson?.right ?? 0;
      if ((error[right] ?? 0) > KNOWN) continue;
      error[right] = (error[right] ?? 0) - 1;
      for (const row of known) add(row, error, -step / Math.sqrt(known.length));
    }
  }
  const known = Object.fromEntries(examples.map(([intent, clause]) => [wordsOf(clause).join(" "), intent]));
  return {
    intents,
    sentences: known,
    marks: Object.fromEntries(Array.from(rows, ([mark, row]) => [mark, written(row)])),
  };
}

/** Letters from "#" to "}" with "P" for nothing: a twelfth a step. */
const NOTHING = 80;
const MOST_STEPS = 45;
const STEP = 1 / 12;

const written = (row: Row) =>
  Array.from(row, (weight) => {
    const steps = Math.max(-MOST_STEPS, Math.min(MOST_STEPS, Math.round(weight / STEP)));
    return String.fromCharCode(NOTHING + steps);
  }).join("");
const read = (letters: string): Row => Float32Array.from(letters, (letter) => (letter.charCodeAt(0) - NOTHING) * STEP);

export function knownAs({ sentences }: Weights, clause: string): string | undefined {
  const words = wordsOf(clause).join(" ");
  return Object.hasOwn(sentences, words) ? sentences[words] : undefined;
}

/** What was learned word by word is hardly a guess. */
const OF_OTHERS = 0.1;

/** The intentions of a clause, the likeliest first. */
export function guess<Intent extends string>(weights: Weights, clause: string): Guess<Intent>[] {
  const { intents, marks } = weights;
  const known = knownAs(weights, clause);
  const found = marksOf(clause);
  const rows = found.flatMap((mark) => (Object.hasOwn(marks, mark) ? read(marks[mark] ?? "") : []));
  const chances = chancesOf(rows, found.length, intents.length);
  return intents
    .map((intent, nth) => {
      const chance = chances[nth] ?? 0;
      const withKnown = chance * OF_OTHERS + (intent === known ? 1 - OF_OTHERS : 0);
      return { intent: intent as Intent, chance: known ? withKnown : chance };
    })
    .sort((one, other) => other.chance - one.chance);
}
