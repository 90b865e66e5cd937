// Slips that show only in how words stand together. A word list tells whether the form that would fit exists.
import type { KnownWords } from "./word-list";

/** What stands for the found words, if the word list has all of `known`. */
export interface Finding {
  by: string;
  known: string[];
  /** The noun of which `by` is the plural. */
  pluralOf?: string;
}

export type Look = readonly [phrase: RegExp, read: (words: string, ...groups: string[]) => Finding | null];

type WordList = (words: string[]) => Promise<Pick<KnownWords, "has" | "get">>;

/** "Advices" is written, but so seldom that it is no plural for a résumé. */
const RAREST_PLURAL = 15;

/** A word list has a plural of nearly every noun. One that nobody writes, as "maintenances", shares the place of its noun. */
function isUsual({ by, pluralOf }: Finding, words: Pick<KnownWords, "get">): boolean {
  if (!pluralOf) return true;
  const rankOf = (word: string) => words.get(word)?.rank ?? Number.POSITIVE_INFINITY;
  const [plural, noun] = [rankOf(by), rankOf(pluralOf)] as const;
  return plural !== noun && plural < RAREST_PLURAL * noun;
}

/** Gives each sentence back, with the forms set right that its own words decide. */
export async function agreeing(
  sentences: readonly string[],
  looks: readonly Look[],
  wordList: WordList,
): Promise<string[]> {
  const found = sentences.map((sentence) =>
    looks.flatMap(([phrase, read]) =>
      [...sentence.matchAll(phrase)].flatMap((match) => {
        const [words, ...groups] = match;
        const finding = read(words, ...groups.map((group) => group ?? ""));
        return finding ? { ...finding, at: match.index, end: match.index + words.length } : [];
      }),
    ),
  );
  const known = await wordList([...new Set(found.flat().flatMap((finding) => finding.known))]);
  return sentences.map((sentence, index) => {
    const holding = (found[index] ?? []).filter(
      (finding) => finding.known.every((word) => known.has(word)) && isUsual(finding, known),
    );
    const apart = holding.filter(
      ({ at, end }, own) => !holding.slice(0, own).some((other) => at < other.end && other.at < end),
    );
    return apart
      .sort((one, other) => other.at - one.at)
      .reduce((text, { at, end, by }) => text.slice(0, at) + by + text.slice(end), sentence);
  });
}
