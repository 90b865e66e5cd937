// Jobs below which something stands that no job accounts for.
import { datesIn, lasts } from "../reading/dates";
import { isWithin } from "../reading/entries/positions";
import type { Entry, Reading, SectionKind } from "../reading/reading";
import { isEmployer, isSchool } from "../reading/words/organisations";
import { TIME_OFF } from "../trades/titles";
import { namesTimeOff } from "./doubted-points";

const placesIn = (parts: readonly Pick<Entry, "from">[]) => parts.flatMap(({ from }) => from);

/**
 * Guards against taking any dated entry for a job: it needs a period that lasts and the name of an
 * employer, and must be neither a school nor time off.
 */
function isLikeJob({ title, organisation, period }: Entry): boolean {
  const names = `${title} ${organisation}`;
  return period !== null && lasts(period) && isEmployer(names) && !isSchool(names) && !TIME_OFF.test(title);
}

export function jobsAboveGaps({ roles, lines, headings, furniture, unplaced, sections }: Reading): Set<Entry> {
  // Lines already explained by a job, its points or the page furniture.
  const read = new Set(placesIn([...roles.flatMap((entry) => [entry, ...entry.lines]), ...furniture]));
  const lost = new Set(placesIn(unplaced));
  const opened = new Set(placesIn(headings));
  /** Down to the next job or heading. */
  const hasGapBelow = (entry: Entry, next: Entry | undefined) => {
    const start = Math.min(...entry.from);
    const end = next ? Math.min(...placesIn([next, ...next.lines])) : lines.length;
    const below = Array.from({ length: Math.max(0, end - start) }, (_, at) => start + at);
    const heading = below.findIndex((at) => opened.has(at));
    // An unplaced line is always a gap. A line that is merely unread counts only between two jobs
    // with no heading in between, since elsewhere it may belong to another section.
    return below
      .slice(0, heading < 0 ? undefined : heading)
      .some((at) => lost.has(at) || (next && heading < 0 && !read.has(at)));
  };
  const hasHead = ({ title, organisation, period }: Entry) => Boolean(title && (period || organisation));
  // A following entry without a proper head also marks this job: what stands there may not be a
  // job of its own.
  const found = roles.filter((entry, at) => {
    const next = roles[at + 1];
    return (next && !hasHead(next)) || hasGapBelow(entry, next);
  });
  // A heading that nobody knows, "Results", took the jobs below it away.
  const elsewhere = sections.filter(({ heading }) => heading.kind === "other").flatMap(({ entries }) => entries);
  // Each such job is charged to the last role that starts above it; where there is none, the empty
  // list drops out in flatMap.
  const above = elsewhere
    .filter(isLikeJob)
    .flatMap(({ from: [place = 0] }) => roles.findLast(({ from }) => Math.min(...from) < place) ?? []);
  return new Set([...found, ...above]);
}

/** What stands below such headings has times of its own. */
// biome-ignore format: a list to read
const DATED: readonly SectionKind[] = [
  "education", "projects", "volunteering", "certificates", "awards", "publications", "references",
];

/** "2014 – 2019" below the work, or among the skills: where nothing that was read has that time, a job had it. */
export function jobsAboveLostTimes({ roles, education, sections, headings, lines }: Reading): Set<Entry> {
  const entries = [...roles, ...education, ...sections.flatMap((section) => section.entries)];
  const times = entries.flatMap(({ period }) => period ?? []);
  // Sorted by line, so that findLast below gives the nearest heading above a line.
  const opened = headings.flatMap(({ from: [at = 0], kind }) => ({ at, kind })).sort((one, other) => one.at - other.at);
  const read = new Set(placesIn(entries.flatMap((entry) => [entry, ...entry.lines])));
  // Without a work heading this is infinity, no line lies beyond it, and nothing is reported.
  const work = opened.find(({ kind }) => kind === "experience")?.at ?? Number.POSITIVE_INFINITY;
  // The cheap tests on position come first; dates are read only from lines that pass them. A range
  // already covered by an entry, a degree for example, is not lost.
  const isLost = (line: string, at: number) =>
    at > work &&
    !read.has(at) &&
    !DATED.includes(opened.findLast((heading) => heading.at <= at)?.kind ?? "other") &&
    !namesTimeOff(line) &&
    datesIn(line).some(
      ({ isRange, period }) => isRange && lasts(period) && !times.some((time) => isWithin(period, time)),
    );
  const lost = lines.flatMap((line, at) => (isLost(line, at) ? at : []));
  // A time above the first job falls to that first job. With no jobs at all the slice is empty and
  // so is the result.
  return new Set(lost.flatMap((at) => roles.findLast(({ from }) => Math.min(...from) <= at) ?? roles.slice(0, 1)));
}
