/*
 * Sorts lines into names and the points told below them, in one pass, and judges the result only
 * as a whole: undefined means that these lines are no such groups, and a caller has to read them
 * another way.
 */
import { type Line, passageOf } from "../lines/line";
import type { Entry } from "../reading";
import { smallWordsIn } from "../words/capitals";

const LONGEST_GROUP_NAME = 50;

/** "Customer service" above what somebody did there, and further such groups: a career told by its skills. */
export function groupsOfPoints(lines: readonly Line[]): Entry[] | undefined {
  const groups: Entry[] = [];
  for (const line of lines) {
    const { text, from } = passageOf(line);
    const group = groups.at(-1);
    if (group && (line.mark || (text.length > LONGEST_GROUP_NAME && text.endsWith(".")))) {
      group.lines.push({ text, from });
      if (!line.mark) group.unmarked = group.lines.length;
    } else
      groups.push({ title: text, organisation: "", place: "", period: null, notes: [], lines: [], doubts: [], from });
  }
  const points = groups.flatMap((group) => group.lines);
  // Of five points three must have more than two small words each, so that lists of bare terms do
  // not pass.
  const areTold = points.filter(({ text }) => smallWordsIn(text) > 2).length > points.length / 2;
  const areNamed = groups.every(
    ({ title, lines }) => lines.length > 0 && title.length < LONGEST_GROUP_NAME && !/[.,:;]$|, /.test(title),
  );
  return groups.length > 1 && !lines[0]?.mark && areTold && areNamed ? groups : undefined;
}
