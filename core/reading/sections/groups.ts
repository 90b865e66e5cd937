/*
 * Splits lines into groups under names set in the look of the first line, and gives undefined
 * unless the whole passage fits that pattern. Look alone tells names from other lines; each name
 * then takes what follows it up to the next.
 */
import { datesIn } from "../dates";
import { type Line, lookOf, passageOf, wordsOf } from "../lines/line";
import type { Entry } from "../reading";

const FEWEST_LINES = 3;

/** "**Programmer**" above the plays that somebody lit, a line with its year for each: the names in a type of their own head lists. */
export function groupsIn(lines: readonly Line[]): Entry[] | undefined {
  const look = lookOf(lines[0]?.cells[0]);
  const isName = ({ cells }: Line) => lookOf(cells[0]) === look;
  // Something has to stand before the last date of the line. A line without dates falls back to 0
  // and so fails like one that is nothing but a date.
  const isNamedAndDated = (line: Line) => (datesIn(wordsOf(line)).at(-1)?.at ?? 0) > 0;
  const [names, others] = [lines.filter(isName), lines.filter((line) => !isName(line))];
  const areBare = names.every((line) => line.cells.length === 1 && !line.mark && !/\d/.test(wordsOf(line)));
  const areDated = others.filter(isNamedAndDated).length > 0.7 * others.length && !others.some(({ mark }) => mark);
  if (!look || names.length < 2 || !areBare || !areDated) return undefined;
  const groups = names.map((name) => {
    const below = lines.slice(lines.indexOf(name) + 1);
    const end = below.findIndex(isName);
    return { name, below: end < 0 ? below : below.slice(0, end) };
  });
  if (!groups.every(({ below }) => below.length) || !groups.some(({ below }) => below.length >= FEWEST_LINES))
    return undefined;
  return groups.map(({ name, below }) => ({
    ...{ title: wordsOf(name), organisation: "", place: "", period: null, notes: [], doubts: [], from: name.from },
    lines: below.map(passageOf),
  }));
}
