// "What I am proud of" above some of a job's points: whoever parts their points so names the parts in words of their own.
import { isJobTitle } from "../../trades/titles";
import { datesIn } from "../dates";
import { groupsOf, type Line, lookOf, wordsOf } from "../lines/line";
import { startsSmall } from "../lines/spacing";
import { isEmployer } from "../words/organisations";

const LONGEST_LABEL = 45;
const isDated = (line: Line | undefined) => line !== undefined && datesIn(wordsOf(line)).length > 0;

/** Short, without a date and right above a point. */
function couldBeLabel(line: Line, below: Line | undefined): boolean {
  const text = wordsOf(line);
  const isAbovePoint = !line.mark && Boolean(below?.mark) && line.cells.length === 1;
  if (!isAbovePoint || text.length > LONGEST_LABEL || !/^\p{L}.*[\p{L}\p{M}:?!]$/u.test(text)) return false;
  return !startsSmall(text) && !isDated(line) && !isJobTitle(text) && !isEmployer(text);
}

/** The lines that name the parts of a job's points, given all the lines of its section. */
function ownLabelsIn(lines: readonly Line[]): Set<Line> {
  const able = new Set(lines.filter((line, at) => couldBeLabel(line, lines[at + 1])));
  const looks = new Set(
    lines
      .flatMap((line, at) => (isDated(line) && !line.mark ? [line, lines[at - 1]] : []))
      .flatMap((line) => (line && !line.mark ? lookOf(line.cells[0]) : [])),
  );
  const written = groupsOf([...able], wordsOf);
  const comesAgain = (line: Line) => (written.get(wordsOf(line))?.length ?? 0) > 1;
  const isOfHeads = (line: Line) => looks.has(lookOf(line.cells[0]));
  const firstDates = lines.findIndex((line) => isDated(line) && !line.mark);
  const between = lines.filter(
    (line, at) =>
      at > firstDates &&
      firstDates >= 0 &&
      able.has(line) &&
      lines[at - 1]?.mark &&
      (comesAgain(line) || !isOfHeads(line) || wordsOf(line).endsWith(":")),
  );
  if (!between.length) return new Set();
  const ofLabels = new Set(between.map(({ cells }) => lookOf(cells[0])));
  const isFirst = (line: Line) =>
    comesAgain(line) || wordsOf(line).endsWith(":") || (!isOfHeads(line) && ofLabels.has(lookOf(line.cells[0])));
  return new Set([...between, ...[...able].filter(isFirst)]);
}

/** Each label goes with the point below it: it says nothing itself. */
export function withoutOwnLabels(lines: readonly Line[]): Line[] {
  const labels = ownLabelsIn(lines);
  return lines.flatMap((line, at) => {
    const above = lines[at - 1];
    if (labels.has(line)) return [];
    return above && labels.has(above) ? { ...line, from: [...above.from, ...line.from] } : line;
  });
}
