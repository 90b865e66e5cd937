// The person's own words, as a new wording is held against them.
import { lettersOf } from "../../../text/words";

/** Whether a dictionary knows a word that names neither a person nor a firm nor a place. */
export type IsOrdinary = (word: string) => boolean;

export interface OwnWords {
  /** What the wording may draw on. */
  texts: readonly string[];
  /** Of the words of the wording. */
  isOrdinary?: IsOrdinary | undefined;
}

export interface Known {
  /** The very word, or a form of it. */
  has: (word: string) => boolean;
  /** A word that begins alike: "repair" for "repairing". */
  hasKin: (word: string) => boolean;
  /** All of them, in small letters. */
  text: string;
  /** Left out where no dictionary can be asked. */
  isOrdinary: IsOrdinary | undefined;
}

const SAME_BEGINNING = 4;
const SHORTEST_JOINED = 6;
const ENDING = /(?<=.{3})(?:['’]?s|innen|in|ern|er|en|es|e|n)$/;

export const plain = (word: string) =>
  word
    .normalize("NFD")
    .replace(/[\u0300-\u036f]/g, "")
    .toLowerCase();
export const wordsOf = (text: string): string[] => text.match(/[\p{L}\p{M}\d][\p{L}\p{M}\d'’-]*/gu) ?? [];
export const clausesOf = (text: string): string[] => text.split(/[,.;:()!?•–—\n„“”"«»]+(?!\d)|\s-\s/u);

export function knownFrom({ texts, isOrdinary }: OwnWords): Known {
  const all = texts.join("\n");
  const own = wordsOf(all).flatMap((word) => [plain(word), ...plain(word).split("-")]);
  const forms = new Set(own.flatMap((word) => [word, word.replace(ENDING, "")]));
  const beginnings = new Set(wordsOf(texts.join("\n")).map((word) => plain(word).slice(0, SAME_BEGINNING)));
  const letters = lettersOf(texts.join(" "));
  return {
    has(word) {
      const name = plain(word);
      // "Fork lift" holds "forklift".
      const isJoined = name.length >= SHORTEST_JOINED && letters.includes(lettersOf(word));
      return isJoined || forms.has(name) || forms.has(name.replace(ENDING, ""));
    },
    hasKin: (word) => word.length >= SAME_BEGINNING && beginnings.has(plain(word).slice(0, SAME_BEGINNING)),
    text: all.toLowerCase(),
    isOrdinary,
  };
}
