// The small joints of sentences in the three languages.
import type { LanguageCode } from "../contract/language";
import { capitalised } from "./wording/rule";

export const isThai = (text: string) => /\p{Script=Thai}/u.test(text);

/** The stop of an abbreviation stays. */
export const withoutStop = (text: string) =>
  text.trim().replace(/(?<!\b(?:etc|Inc|Ltd|Co|Corp|usw|Mio|Mrd|\p{L}\.\p{L}))\.$|[;,:]$/u, "");

/** With its capital and its full stop; Thai has neither. */
export function asSentence(text: string): string {
  const bare = withoutStop(text);
  if (!bare || isThai(bare)) return bare;
  return capitalised(bare) + (/[.!?]["”“»]?$/.test(bare) ? "" : ".");
}

export const asParagraph = (texts: readonly string[]) => texts.map(asSentence).filter(Boolean).join(" ");

/** Thai sets a space only beside Latin letters and digits. */
export const thaiJoin = (...pieces: string[]) =>
  pieces.reduce((text, piece) => {
    const isClose = !text || !piece || /\s$/.test(text) || (isThai(text.slice(-1)) && isThai(piece.charAt(0)));
    return text + (isClose ? "" : " ") + piece;
  }, "");

export function listOf(items: readonly string[], language: LanguageCode): string {
  const [last = "", ...before] = items.toReversed();
  if (!before.length) return last;
  const first = before.reverse();
  if (language !== "th") return `${first.join(", ")} ${language === "de" ? "und" : "and"} ${last}`;
  return `${first.join(first.some(isThai) ? " " : ", ")} ${thaiJoin("และ", last)}`;
}
