// How much two texts have in common, line by line. It needs no reader, so the page can ask too.
import { atsNorm, linesOf, textOf } from "../text/plain";

type Lines = ReadonlySet<string>;

/** Six full pages tell two résumés apart, and a whole shelf of them is compared in a moment. */
const LONGEST_COMPARED = 20_000;
const MOST_LINES = 500;

export const comparedPart = (whole: string) =>
  textOf(whole).slice(0, LONGEST_COMPARED).split("\n", MOST_LINES).join("\n");

export const comparedLines = (whole: string): Lines => new Set(linesOf(comparedPart(whole)).map(atsNorm));

export const sharedLines = (one: Lines, other: Lines) => [...one].filter((line) => other.has(line)).length;

/** Half of the shorter one's lines, or more. */
export function shareHalf(one: Lines, other: Lines): boolean {
  const shared = sharedLines(one, other);
  return shared > 0 && shared * 2 >= Math.min(one.size, other.size);
}
