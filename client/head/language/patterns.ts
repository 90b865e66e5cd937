/** A key with gaps ("{n} days ago"), ready to be matched against a painted text. */
export interface Pattern {
  key: string;
  /** The names of its gaps in their order: "{n}" takes a number or a short value, any other name a longer one. */
  gaps: readonly string[];
  expression: RegExp;
  /** Too few fixed words to recognise running text; fine for the labels of buttons and pictures. */
  labelsOnly: boolean;
  fixedLength: number;
}

/** Patterns by the words of their fixed text, so that a text is compared with the few that share a word with it. */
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

function expressionOf(key: string): RegExp {
  const fixed = key.split(GAP).map((stretch) => stretch.replace(/[.*+?^${}()|[\]\\]/g, "\\$&").replace(/\s+/g, "\\s+"));
  return new RegExp(`^${fixed.join("(.+?)")}$`, "s");
}

function patternOf(key: string, gaps: readonly string[], fixedText: string): Pattern | undefined {
  const words = wordsOf(fixedText);
  const letters = words.join("").length;
  // "{n}: {n}" would match nearly anything.
  if (letters < 4) return undefined;
  return {
    key,
    gaps,
    expression: expressionOf(key),
    labelsOnly: words.length < 2 || letters < 6,
    fixedLength: fixedText.length,
  };
}

export function indexPatterns(keys: Iterable<string>): PatternIndex {
  const index = new Map<string, Pattern[]>();
  for (const key of keys) {
    const gaps = key.length <= LONGEST_KEY ? key.match(GAP) : null;
    if (!gaps) continue;
    const fixedText = collapse(key.replace(GAP, " ")).trim();
    const pattern = patternOf(key, gaps, fixedText);
    if (!pattern) continue;
    for (const word of new Set(wordsOf(fixedText.toLowerCase()))) {
      if (word.length < SHORTEST_INDEXED_WORD) continue;
      const sharing = index.get(word);
      if (sharing) sharing.push(pattern);
      else index.set(word, [pattern]);
    }
  }
  return index;
}
