// What recognition prints, made into a text that can be read, or found to be none.

export interface Recognised {
  text: string;
  /** How sure the program is of each word, from 0 to 100. */
  confidences: number[];
}

const SURE_ENOUGH = 60;
/** A fair photo has one doubtful word in thirty; where most are doubtful, the rest cannot be trusted either. */
const MOST_DOUBTFUL = 0.4;

export function isLegible(pages: readonly Recognised[]): boolean {
  const confidences = pages.flatMap((page) => page.confidences);
  return confidences.filter((sure) => sure < SURE_ENOUGH).length <= confidences.length * MOST_DOUBTFUL;
}

/** The program knows no bullet and prints the sign most like one. */
const MISREAD_BULLET = /^[«»©®°¢="eo๐๑] +(?=\S)/gm;
/** A speck, or a tone mark that stands high above its line. */
const STRAY_SIGN = /^\S$\n?/gm;
/** Thai lines stand so far apart that each is taken for a paragraph; none ends in "and", "or", "for" or "by". */
const OPEN_THAI_LINE = /(?<=และ|หรือ|เพื่อ|โดย)\n+/g;

export function cleaned(text: string): string {
  // Thai "ำ" comes in two pieces, with which no word would be found again.
  return text
    .replace(MISREAD_BULLET, "• ")
    .replace(STRAY_SIGN, "")
    .replace(OPEN_THAI_LINE, "")
    .replaceAll("\u0e4d\u0e32", "\u0e33");
}
