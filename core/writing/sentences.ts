// The small joints of sentences in the three languages.
import { isThai } from "../text/thai";
import { capitalised } from "../wording/rule";

/** The stop of an abbreviation stays, and Thai has no other: "รพ.สต." */
export const withoutStop = (text: string) =>
  text.trim().replace(/(?<![\u0e01-\u0e4e]|\b(?:etc|Inc|Ltd|Co|Corp|usw|Mio|Mrd|\p{L}\.\p{L}))\.$|[;,:]$/u, "");

const HAS_END = /[.!?]["”“»]?$/;

/** One full stop, also behind "Inc." */
export const withStop = (text: string) => {
  const bare = withoutStop(text);
  return HAS_END.test(bare) ? bare : `${bare}.`;
};

/** With its capital and its full stop; Thai has neither. */
export function asSentence(text: string): string {
  const bare = withoutStop(text);
  return !bare || isThai(bare) ? bare : capitalised(withStop(bare));
}

export const asParagraph = (texts: readonly string[]) => texts.map(asSentence).filter(Boolean).join(" ");

export const words = (...pieces: (string | false | null)[]) => pieces.filter(Boolean).join(" ");
