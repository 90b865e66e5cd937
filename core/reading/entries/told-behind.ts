import { isJobTitle } from "../../trades/titles";
import { datesIn } from "../dates";
import { type Line, withText, wordsOf } from "../lines/line";
import { BULLET } from "../lines/marks";
import { isEmployer } from "../words/organisations";

const LONGEST_NAME = 40;

/** "Cashier, Okapi Shop (2016 – 2019)", and what stands behind it. */
function partsOf(line: Line): { head: string; told: string; names: number } | undefined {
  const text = wordsOf(line);
  const date = datesIn(text).find(({ isRange }) => isRange);
  if (!date || line.cells.length > 1) return undefined;
  const names = text.slice(0, date.at);
  const [, closing = "", told = ""] = /^(\)?)[\s,.:;–-]*(.*)$/su.exec(text.slice(date.end)) ?? [];
  return {
    head: text.slice(0, date.end) + closing,
    told,
    names: [isJobTitle, isEmployer].filter((is) => is(names)).length,
  };
}

/**
 * A list with a job in each item: "- Cashier, Okapi Shop (2016 – 2019) till and stock". Where most items name title and
 * employer before their dates, what stands behind these was done there. So was whatever is too long for a name.
 */
export function withWorkBehindDates(lines: readonly Line[]): readonly Line[] {
  if (lines.length < 2 || !lines.every(({ mark }) => mark)) return lines;
  const parts = lines.map(partsOf);
  const areNamed = (least: number) => 2 * parts.filter((part) => part && part.names >= least).length >= parts.length;
  const told = parts.flatMap((part) => part?.told || []);
  const areDeeds =
    areNamed(2) || (areNamed(1) && told.every((text) => text.length > LONGEST_NAME && !isEmployer(text)));
  if (parts.some((part) => !part) || !told.length || !areDeeds) return lines;
  return lines.flatMap((line, at) => {
    const [part, cell] = [parts[at], line.cells[0]];
    if (!part || !cell) return line;
    const head = { ...line, mark: "", cells: [withText(cell, part.head)] };
    return part.told ? [head, { ...line, mark: BULLET, gap: 0, cells: [withText(cell, part.told)] }] : head;
  });
}
