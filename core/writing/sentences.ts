// The small joints of sentences in the three languages.
import { isThai } from "../text/thai";
import { capitalised } from "../wording/rule";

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
