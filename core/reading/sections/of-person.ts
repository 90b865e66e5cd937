// Lines that say what somebody is, under whatever heading.
import { type Line, passageOf, wordsOf } from "../lines/line";
import { personalIn } from "../person/details";
import { isDetails } from "../person/person";
import { tellsOfPerson } from "../person/statements";
import type { Detail } from "../reading";

export const isOfPerson = (line: Line) => personalIn(line).length > 0 || tellsOfPerson(wordsOf(line));
export const areOfPerson = (lines: readonly Line[]) =>
  lines.length > 1 &&
  lines.filter(isOfPerson).length > lines.length / 2 &&
  lines.every(({ cells }) => cells.length < 3);
export const detailsIn = (line: Line): Detail[] => {
  const personal = personalIn(line);
  return personal.length ? personal : [{ kind: "other", label: "", ...passageOf(line) }];
};

/** "Born in May 1999", "Austria", "own car": what somebody is, line by line, sums nothing up. */
export const areStatements = (lines: readonly Line[]) =>
  lines.length > 1 &&
  lines.some(isOfPerson) &&
  lines.every((line) => {
    const text = wordsOf(line);
    const isWayToReach = isDetails(line) && /[\d@]/.test(text);
    return line.cells.length === 1 && text.length < LONGEST_STREET && !/: |[.!?]$/.test(text) && !isWayToReach;
  });

export const LONGEST_STREET = 45;
/** Below the name a longer line is one of a text. */
export const LONGEST_DETAIL = 60;
