// A slip is mended into the word that people write by far the most often among those that it can be.
import type { KnownWords } from "./word-list";

/** What a typed word may have been meant to be. */
export interface Candidates {
  /** By a slip that people make all the time. */
  slips: string[];
  /** By any other. */
  guesses: string[];
}

/** The place of the rarest word that may be meant, by how often people write it. */
export type Reach = Record<"slip" | "guess", number>;

const TIMES_AS_COMMON = 6;
/** So much more common is a guess than a slip that it is the likelier of the two. */
const TIMES_FOR_GUESS = 50;

/** Those among them that people write, the most common first. */
export const byUse = (words: string[], known: KnownWords) =>
  [...new Set(words)]
    .flatMap((word) => {
      const { kind, rank } = known.get(word) ?? { kind: "seen", rank: 0 };
      return kind === "listed" || (kind === "joined" && Number.isFinite(rank)) ? { word, rank } : [];
    })
    .sort((one, other) => one.rank - other.rank);

/** The one among them that is by far the most common. */
export function likeliest(words: string[], known: KnownWords, most: number) {
  const [first, second] = byUse(words, known);
  return first && first.rank <= most && !(second && second.rank <= first.rank * TIMES_AS_COMMON) ? first : null;
}

/** A slip is left when some guess, `leeway` times as rare as it is, would still be the more common of the two. */
export function meantBy({ slips, guesses }: Candidates, known: KnownWords, reach: Reach, leeway = TIMES_AS_COMMON) {
  const [slip, guess] = [likeliest(slips, known, reach.slip), likeliest(guesses, known, reach.guess)];
  const rival = byUse(guesses, known).find(({ word }) => word !== slip?.word);
  if (slip && rival && rival.rank * leeway < slip.rank)
    return !guess || slip.rank <= guess.rank * TIMES_FOR_GUESS ? null : guess;
  return slip ?? guess;
}
