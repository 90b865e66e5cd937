/** A key with gaps ("{n} days ago"), ready to be matched against a painted text. */
export interface Pattern {
  key: string;
  /** The names of its gaps in their order: "{n}" takes a number or a short value, any other name a longer one. */
  gaps: readonly string[];
  /** The fixed words by which it is found, in lower case. */
  words: readonly string[];
  /** Too few fixed words to recognise running text; fine for the labels of buttons and pictures. */
  labelsOnly: boolean;
  fixedLength: number;
  /** The values of the gaps when the whole text fits. */
  valuesIn(text: string): string[] | undefined;
}

/** Every pattern stands under one word that each fitting text must hold: the one that fewest other patterns have. */
export type PatternIndex = ReadonlyMap<string, readonly Pattern[]>;

const GAP = /\{[A-Za-z]\w*\}/g;
const WORD = /[A-Za-z][A-Za-z'’-]+/g;
const LONGEST_KEY = 400;
const SHORTEST_INDEXED_WORD = 3;

export const collapse = (text: string) => text.replace(/\s+/g, " ");

export const wordsOf = (text: string) => text.match(WORD) ?? [];

export const fillGaps = (text: string, fill: (gap: string, at: number) => string) => {
  let at = 0;
  return text.replace(GAP, (gap) => fill(gap, at++));
};

/** Most patterns are never tried, so an expression is made at its first use. */
function matcherOf(key: string): Pattern["valuesIn"] {
  let expression: RegExp | undefined;
  return (text) => {
    const literally = (stretch: string) => stretch.replace(/[.*+?^${}()|[\]\\]/g, "\\$&");
    expression ??= new RegExp(`^${collapse(key).split(GAP).map(literally).join("(.+?)")}$`, "s");
    return expression.exec(text)?.slice(1);
  };
}

/** A word that touches a gap may be longer in a text: "check{n}" also fits "checks". */
const wordsApartFromGaps = (key: string) =>
  wordsOf(key.toLowerCase().replace(/[\w'’-]*\{\w+\}[\w'’-]*/g, " ")).filter(
    ({ length }) => length >= SHORTEST_INDEXED_WORD,
  );

function patternOf(key: string): Pattern | undefined {
  const gaps = key.length <= LONGEST_KEY ? key.match(GAP) : null;
  if (!gaps) return undefined;
  const fixedText = collapse(key.replace(GAP, " ")).trim();
  const fixedWords = wordsOf(fixedText);
  const letters = fixedWords.join("").length;
  // "{n}: {n}" would match nearly anything.
  if (letters < 4) return undefined;
  return {
    key,
    gaps,
    words: wordsApartFromGaps(key),
    labelsOnly: fixedWords.length < 2 || letters < 6,
    fixedLength: fixedText.length,
    valuesIn: matcherOf(key),
  };
}

export function indexPatterns(keys: Iterable<string>): PatternIndex {
  const patterns = Array.from(keys, patternOf).filter((pattern) => pattern !== undefined);
  const uses = new Map<string, number>();
  for (const { words } of patterns) for (const word of words) uses.set(word, (uses.get(word) ?? 0) + 1);

  const usesOf = (word: string) => uses.get(word) ?? Number.POSITIVE_INFINITY;

  const index = new Map<string, Pattern[]>();
  for (const pattern of patterns) {
    const rarest = pattern.words.reduce((rare, word) => (usesOf(word) < usesOf(rare) ? word : rare), "");
    const sharing = index.get(rarest);
    if (sharing) sharing.push(pattern);
    else index.set(rarest, [pattern]);
  }
  return index;
}
