// "Software" above the last points of a job: a usual heading's word, where the jobs go on below it.
import { datesIn, lasts } from "../dates";
import { type Line, leftOf, lookOf, wordsOf } from "../lines/line";
import type { SectionKind } from "../reading";

/** What a job's own lists may be about; studies, projects and unpaid work have dated entries of their own. */
const OF_LISTS: readonly SectionKind[] = ["skills", "languages", "certificates", "awards", "interests", "other"];

/** In points. */
const SAME_EDGE = 15;
/** In empty lines. */
const CLOSER = 0.3;

const hasTime = (line: Line) => !line.mark && datesIn(wordsOf(line)).some(({ period }) => lasts(period));
const isSetAlike = (one: Line, other: Line) =>
  lookOf(one.cells[0]) === lookOf(other.cells[0]) && Math.abs(leftOf(one) - leftOf(other)) < SAME_EDGE;

/** The headings without those of a job's own lists, below which further jobs are set like those above. */
export function withoutListsOfJobs(
  headings: ReadonlyMap<Line, SectionKind>,
  lines: readonly Line[],
): ReadonlyMap<Line, SectionKind> {
  const found = lines.flatMap((line, at) => (headings.has(line) ? at : []));
  const kept = new Map(headings);
  let work: Line | undefined;
  let times: Line[] = [];
  for (const [nth, at] of found.entries()) {
    const line = lines[at];
    const kind = line && headings.get(line);
    if (!line || !kind) continue;
    // Only what stands below the work can be a part of it.
    const own = work || kind === "experience" ? lines.slice(at + 1, found[nth + 1]).filter(hasTime) : [];
    const isLesser = work && (lookOf(line.cells[0]) !== lookOf(work.cells[0]) || line.gap < work.gap - CLOSER);
    const goesOn = own.some((time) => times.some((above) => isSetAlike(above, time)));
    if (isLesser && OF_LISTS.includes(kind) && goesOn) kept.delete(line);
    else [work, times] = kind === "experience" ? [line, own] : [undefined, []];
  }
  return kept;
}
