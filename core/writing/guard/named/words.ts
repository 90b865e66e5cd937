// The person's own words, as a new wording is held against them.
import { atsStem } from "../../../text/terms";
import { lettersOf } from "../../../text/words";

/** Whether a dictionary knows a word that names neither a person nor a firm nor a place. */
export type IsOrdinary = (word: string) => boolean;

export interface Known {
  /** The very word, or a form of it. */
  has: (word: string) => boolean;
  /** A word that begins alike: "repair" for "repairing". */
  hasKin: (word: string) => boolean;
  /** All of them, in small letters. */
  text: string;
}

/** They open words that have nothing else in common: "Vertretung" and "Vertrieb", "contractor" and "control". */
const PREFIX =
  /^(?:ab|an|auf|aus|be|ein|ent|er|ge|nach|ver|vor|zer|zu|com|con|dis|ex|in|per|pre|pro|re|sub|trans)(?=\p{L}{3})/u;
const OWN_LETTERS = 3;
const SHORTEST_KIN = 4;
const SHORTEST_JOINED = 6;
/** "Einbau" is told by "eingebaut". */
const PARTICIPLE = /(?<=^(?:\p{L}{2,5})?)ge(?=\p{L}{3,}(?:t|en)$)/u;
const ENDING = /(?<=.{3})(?:['’]?s|innen|in|ern|er|en|es|e|n)$/;

export const plain = (word: string) =>
  word
    .normalize("NFD")
    .replace(/[\u0300-\u036f]/g, "")
    .toLowerCase();
export const wordsOf = (text: string): string[] => text.match(/[\p{L}\p{M}\d][\p{L}\p{M}\d'’-]*/gu) ?? [];
/** The same for all forms of a word, and mostly for no other word. */
export function beginningOf(word: string): string {
  const letters = plain(word);
  return letters.slice(0, Math.max(SHORTEST_KIN, (PREFIX.exec(letters)?.[0].length ?? 0) + OWN_LETTERS));
}

export function knownFrom(texts: readonly string[]): Known {
  const all = texts.join("\n");
  const own = wordsOf(all).flatMap((word) => [plain(word), ...plain(word).split("-")]);
  const forms = new Set(own.flatMap((word) => [word, word.replace(ENDING, "")]));
  const beginnings = new Set(own.flatMap((word) => [word, word.replace(PARTICIPLE, "")]).map(beginningOf));
  const stems = new Set(own.map(atsStem));
  const letters = lettersOf(texts.join(" "));
  return {
    has(word) {
      const name = plain(word);
      // "Fork lift" holds "forklift".
      const isJoined = name.length >= SHORTEST_JOINED && letters.includes(lettersOf(word));
      return isJoined || forms.has(name) || forms.has(name.replace(ENDING, ""));
    },
    hasKin: (word) =>
      word.length >= SHORTEST_KIN &&
      (stems.has(atsStem(plain(word))) ||
        [word, plain(word).replace(PARTICIPLE, "")].some((form) => beginnings.has(beginningOf(form)))),
    text: all.toLowerCase(),
  };
}
