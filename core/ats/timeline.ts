import { atsFormatDate, atsParseDate, type DateValue } from "../text/dates";

export interface TimelineRole {
  title?: string;
  org?: string;
  start?: string | DateValue | null;
  end?: string | DateValue | null;
}

export interface TimelineEntry {
  /** Position in the input. */
  i: number;
  title: string;
  org: string;
  start: DateValue;
  end: DateValue | null;
  startText: string;
  endText: string;
  missingMonths: ("start" | "end")[];
  /** Months counted from year 0. */
  from: number;
  to: number;
}

export interface Timeline {
  roles: TimelineEntry[];
  missingMonths: TimelineEntry[];
  overlaps: { a: TimelineEntry; b: TimelineEntry; months: number }[];
  gaps: { after: TimelineEntry; before: TimelineEntry; months: number }[];
  years: number;
}

const GAP_MONTHS = 3;

/** How a tracking system reads a career: how long each role lasted, where roles overlap and where months are open. */
export function atsTimeline(
  roles: readonly TimelineRole[],
  { today = new Date(), gapMonths }: { today?: Date; gapMonths?: number } = {},
): Timeline {
  const tolerated = gapMonths || GAP_MONTHS;
  const entries = roles
    .map((role, i) => entryOf(role, i, today))
    .filter((entry) => entry !== null)
    .sort((a, b) => a.from - b.from);

  const overlaps: Timeline["overlaps"] = [];
  const gaps: Timeline["gaps"] = [];
  let latest: TimelineEntry | undefined;
  for (const entry of entries) {
    if (latest) {
      const open = entry.from - latest.to;
      // Without months on both dates the overlap may only come from reading two years at their widest.
      if (open < 0 && latest.end?.m && entry.start.m) {
        overlaps.push({ a: latest, b: entry, months: -open });
      } else if (open > tolerated) {
        gaps.push({ after: latest, before: entry, months: open - 1 });
      }
    }
    if (!latest || entry.to > latest.to) latest = entry;
  }

  const months = entries.reduce((sum, { from, to }) => sum + Math.max(0, to - from + 1), 0);
  return {
    roles: entries,
    missingMonths: entries.filter((entry) => entry.missingMonths.length > 0),
    overlaps,
    gaps,
    years: Math.round((months / 12) * 10) / 10,
  };
}

function entryOf(role: TimelineRole, i: number, today: Date): TimelineEntry | null {
  const start = dateOf(role.start);
  if (!start) return null;
  const end = dateOf(role.end);
  const missingMonths: TimelineEntry["missingMonths"] = [];
  if (yearAlone(start)) missingMonths.push("start");
  if (end && yearAlone(end)) missingMonths.push("end");
  return {
    i,
    title: (role.title ?? "").trim(),
    org: (role.org ?? "").trim(),
    start,
    end,
    startText: atsFormatDate(start),
    endText: atsFormatDate(end),
    missingMonths,
    from: monthIndex(start, 1, today),
    to: monthIndex(end ?? start, 12, today),
  };
}

function dateOf(value: TimelineRole["start"]): DateValue | null {
  return typeof value === "string" ? atsParseDate(value) : (value ?? null);
}

function yearAlone(date: DateValue): boolean {
  return !date.present && date.m === null;
}

/** A year alone counts as its first month for a start and its last for an end: the longest the role can be. */
function monthIndex(date: DateValue, monthOfYearAlone: 1 | 12, today: Date): number {
  if (date.present) return today.getFullYear() * 12 + today.getMonth();
  return date.y * 12 + (date.m ?? monthOfYearAlone) - 1;
}
