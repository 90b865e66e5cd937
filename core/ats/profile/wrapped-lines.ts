import { isBullet } from "../experience-lines";

/** A shorter line ended because its writer ended it, even when the next one starts with a small letter. */
const SHORTEST_WRAPPED = 40;
/** A line of about this length ended because the page did. */
const FULL_LINE = 70;
/** Thai has no spaces between its words, and "two-step" has none, unlike "light- and soundproof". */
const NO_SPACE = /(?<=[\u0e00-\u0e7f])\n(?=[\u0e00-\u0e7f])|(?<=\p{L}-)\n(?=\p{Ll})(?!(?:and|or|to|und|oder|bis)\s)/gu;

/** Joins the lines that a page's width cut: one entry for each point that the person made. */
export function joinWrapped(lines: readonly string[]): string[] {
  const points: string[][] = [];
  for (const line of lines) {
    const point = points.at(-1);
    if (point && goesOn(point, line)) point.push(line);
    else points.push([line]);
  }
  return points.map(textOfPoint).filter(Boolean);
}

function goesOn(point: readonly string[], line: string): boolean {
  const above = point.at(-1) ?? "";
  if (isBullet(line) || /[.:!?]$/.test(above)) return false;
  const startsSmall = /^[\p{Ll}(&]/u.test(line);
  // Where points have bullets, a new one would have shown its own; such columns may be narrow.
  if (isBullet(point[0] ?? "")) return startsSmall || above.length >= SHORTEST_WRAPPED;
  return !above.endsWith(";") && above.length >= (startsSmall ? SHORTEST_WRAPPED : FULL_LINE);
}

function textOfPoint(lines: readonly string[]): string {
  const text = lines.join("\n").replace(NO_SPACE, "").replaceAll("\n", " ");
  return isBullet(text) ? text.slice(1).trimStart() : text;
}
