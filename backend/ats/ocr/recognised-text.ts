// What recognition prints, made into a text that can be read, or found to be none.

export interface Recognised {
  text: string;
  /** How sure the program is of each word, from 0 to 100. */
  confidences: number[];
  /** By how many degrees its lines rise or fall. */
  slant: number;
}

/** The middle of a word, and the line that it was found in. */
interface Place {
  line: string;
  x: number;
  y: number;
}

/** In dots: a shorter line says little about the page. */
const LEAST_LENGTH = 200;

/** How far the middle one of a page's lines is from level, in degrees. */
export function slantOf(words: readonly Place[]): number {
  const ends = new Map<string, [first: Place, last: Place]>();
  for (const word of words) ends.set(word.line, [ends.get(word.line)?.[0] ?? word, word]);
  const slants = [...ends.values()]
    .filter(([first, last]) => last.x - first.x > LEAST_LENGTH)
    .map(([first, last]) => (Math.atan2(last.y - first.y, last.x - first.x) * 180) / Math.PI)
    .sort((one, other) => one - other);
  return Math.abs(slants[slants.length >> 1] ?? 0);
}

/** In degrees: from three on, lines are torn and put together wrongly, though each word is read well. */
const MOST_SLANT = 2.5;

export const isCrooked = (pages: readonly Recognised[]): boolean => pages.some(({ slant }) => slant > MOST_SLANT);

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
