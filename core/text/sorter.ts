// Tells of which kind a text is, by weights that are learned from examples: softmax regression.

/** What stands in a text, such as its words, each with its weight. */
export type Marks = ReadonlyMap<string, number>;

export interface Guess<Kind extends string> {
  kind: Kind;
  /** From 0 to 1; those of all kinds are 1 together. */
  chance: number;
}

/** What was learned. */
export interface Weights {
  kinds: readonly string[];
  /** For each mark a letter a kind. */
  marks: Readonly<Record<string, string>>;
}

/** A text of several sentences has several parts: what is clear in one of them counts for all. */
export type Lesson = readonly [kind: string, parts: readonly Marks[]];

/** Each once, and all with the same weight: together they count 1, however many there are. */
export function evenly(marks: readonly string[], weight = 1): Marks {
  const each = new Set(marks);
  return new Map(Array.from(each, (mark) => [mark, weight / Math.sqrt(each.size)]));
}

/** Each word with the one before it. */
export const pairsOf = (words: readonly string[]): string[] => words.slice(1).map((word, at) => `${words[at]} ${word}`);

/** Pieces of words, which endings leave alone. */
export const piecesOf = (words: readonly string[], lengths: readonly number[]): string[] =>
  words.flatMap((word) => {
    const spaced = `_${word}_`;
    return lengths.flatMap((letters) =>
      Array.from(
        { length: Math.max(0, spaced.length - letters + 1) },
        (_, from) => `~${spaced.slice(from, from + letters)}`,
      ),
    );
  });

interface Learning {
  rounds: number;
  /** A mark that stands in fewer texts tells nothing of others. */
  fewestTexts: number;
  /** So many marks, from 0 to 1, are hidden by chance in each round, so that no text is known by one of them alone. */
  hidden: number;
}

const FIRST_STEP = 1;
/** A prime, so that every lesson has its turn. */
const LEAP = 7_919;
/** What is told apart so well needs no more practice. */
const KNOWN = 0.9;

/** A number for each kind. */
type Row = Float32Array;
type Weighed = readonly (readonly [row: Row, weight: number])[];

function add(to: Row, from: Row, times: number): void {
  for (let nth = 0; nth < to.length; nth++) to[nth] = (to[nth] ?? 0) + (from[nth] ?? 0) * times;
}

function sumOf(rows: readonly Row[], size: number): Row {
  const sum = new Float32Array(size);
  for (const row of rows) add(sum, row, 1);
  return sum;
}

/** How much each part speaks for each kind. Marks without a row count too: the less is known of a part, the less it says. */
const voicesOf = (parts: readonly Weighed[], size: number): Row[] =>
  parts.map((part) => {
    const sums = new Float32Array(size);
    for (const [row, weight] of part) add(sums, row, weight);
    return sums.map(Math.exp);
  });

/** The same in every run. */
function dice(): () => number {
  let thrown = 1;
  return () => {
    thrown = (thrown * 48_271) % 2_147_483_647;
    return thrown / 2_147_483_647;
  };
}

export function learn(lessons: readonly Lesson[], { rounds, fewestTexts, hidden }: Learning): Weights {
  const kinds = [...new Set(lessons.map(([kind]) => kind))];
  const texts = new Map<string, number>();
  for (const [, parts] of lessons)
    for (const mark of new Set(parts.flatMap((marks) => [...marks.keys()])))
      texts.set(mark, (texts.get(mark) ?? 0) + 1);
  const rows = new Map<string, Row>();
  for (const [mark, count] of texts) if (count >= fewestTexts) rows.set(mark, new Float32Array(kinds.length));
  const known = lessons.map(([kind, parts]) => ({
    right: kinds.indexOf(kind),
    parts: parts.map((marks) => weighed(marks, (mark) => rows.get(mark))),
  }));

  const chance = dice();
  for (let round = 0; round < rounds; round++) {
    const step = FIRST_STEP * (1 - round / rounds);
    for (const nth of known.keys()) {
      // Neighbours are of one kind, so they do not follow each other.
      const { right, parts } = known[(nth * LEAP + round) % known.length] ?? { right: 0, parts: [] };
      const seen = hidden ? parts.map((part) => part.filter(() => chance() >= hidden)) : parts;
      const voices = voicesOf(seen, kinds.length);
      const sums = sumOf(voices, kinds.length);
      const total = sums.reduce((sum, one) => sum + one, 0);
      const ofRight = sums[right] ?? 0;
      if (ofRight > KNOWN * total) continue;
      for (const [at, part] of seen.entries()) {
        const voice = voices[at] ?? new Float32Array(kinds.length);
        const error = voice.map((one) => one / total);
        error[right] = (error[right] ?? 0) - (voice[right] ?? 0) / ofRight;
        for (const [row, weight] of part) add(row, error, -step * weight);
      }
    }
  }
  return { kinds, marks: Object.fromEntries(Array.from(rows, ([mark, row]) => [mark, written(row)])) };
}

const weighed = (marks: Marks, rowOf: (mark: string) => Row | undefined): Weighed =>
  Array.from(marks).flatMap(([mark, weight]) => {
    const row = rowOf(mark);
    return row ? [[row, weight] as const] : [];
  });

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

/** The kinds that a text may be of, the likeliest first. */
export function guess<Kind extends string>({ kinds, marks }: Weights, parts: readonly Marks[]): Guess<Kind>[] {
  const rowOf = (mark: string) => (Object.hasOwn(marks, mark) ? read(marks[mark] ?? "") : undefined);
  const sums = sumOf(
    voicesOf(
      parts.map((part) => weighed(part, rowOf)),
      kinds.length,
    ),
    kinds.length,
  );
  const total = sums.reduce((sum, one) => sum + one, 0);
  return kinds
    .map((kind, nth) => ({ kind: kind as Kind, chance: (sums[nth] ?? 0) / total }))
    .sort((one, other) => other.chance - one.chance);
}
