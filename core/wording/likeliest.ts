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

export function meantBy({ slips, guesses }: Candidates, known: KnownWords, reach: Reach) {
  const [slip, guess] = [likeliest(slips, known, reach.slip), likeliest(guesses, known, reach.guess)];
  if (!slip || !guess || slip.rank <= guess.rank * TIMES_AS_COMMON) return slip ?? guess;
  return slip.rank > guess.rank * TIMES_FOR_GUESS ? guess : null;
}
