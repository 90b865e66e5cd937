// Jobs below which something stands that no job accounts for.
import { lasts } from "../reading/dates";
import type { Entry, Reading } from "../reading/reading";
import { isEmployer, isSchool } from "../reading/words/organisations";
import { TIME_OFF } from "../trades/titles";

const placesIn = (parts: readonly Pick<Entry, "from">[]) => parts.flatMap(({ from }) => from);

function isLikeJob({ title, organisation, period }: Entry): boolean {
  const names = `${title} ${organisation}`;
  return period !== null && lasts(period) && isEmployer(names) && !isSchool(names) && !TIME_OFF.test(title);
}

export function jobsAboveGaps({ roles, lines, headings, furniture, unplaced, sections }: Reading): Set<Entry> {
  const read = new Set(placesIn([...roles.flatMap((entry) => [entry, ...entry.lines]), ...furniture]));
  const lost = new Set(placesIn(unplaced));
  const opened = new Set(placesIn(headings));
  /** Down to the next job or heading. */
  const hasGapBelow = (entry: Entry, next: Entry | undefined) => {
    const start = Math.min(...entry.from);
    const end = next ? Math.min(...placesIn([next, ...next.lines])) : lines.length;
    const below = Array.from({ length: Math.max(0, end - start) }, (_, at) => start + at);
    const heading = below.findIndex((at) => opened.has(at));
    return below
      .slice(0, heading < 0 ? undefined : heading)
      .some((at) => lost.has(at) || (next && heading < 0 && !read.has(at)));
  };
  const hasHead = ({ title, organisation, period }: Entry) => Boolean(title && (period || organisation));
  const found = roles.filter((entry, at) => {
    const next = roles[at + 1];
    return (next && !hasHead(next)) || hasGapBelow(entry, next);
  });
  // A heading that nobody knows, "Results", took the jobs below it away.
  const elsewhere = sections.filter(({ heading }) => heading.kind === "other").flatMap(({ entries }) => entries);
  const above = elsewhere
    .filter(isLikeJob)
    .flatMap(({ from: [place = 0] }) => roles.findLast(({ from }) => Math.min(...from) < place) ?? []);
  return new Set([...found, ...above]);
}
