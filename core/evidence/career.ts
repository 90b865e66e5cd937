// Figures and highlights of a working life, for the diagnosis and the brief alike.
import { atsTimeline } from "../ats/timeline";
import type { CardFields } from "../contract/workspace";
import type { Entry } from "../reading/reading";
import { TIME_OFF } from "../reading/words/job-titles";

type Dated = Pick<Entry, "title" | "period">;

export const timelineOf = (entries: readonly Dated[], today: Date, gapMonths?: number) =>
  atsTimeline(
    entries.map(({ period }) => ({ start: period?.start ?? null, end: period?.end ?? null })),
    { today, ...(gapMonths && { gapMonths }) },
  );

export const isJob = ({ title }: Dated) => !TIME_OFF.test(title);

/** Whole years in work. A month with two jobs counts once, and a year without its month counts from its middle. */
export function yearsWorked(roles: readonly Dated[], today: Date): number {
  const now = today.getFullYear() * 12 + today.getMonth() + 1;
  let [months, reached] = [0, 0];
  for (const { from, to, missingMonths } of timelineOf(roles.filter(isJob), today).roles) {
    const start = from + (missingMonths.includes("start") ? 6 : 0);
    // A contract may end in the future.
    const end = Math.min(now, to + 1 - (missingMonths.includes("end") ? 6 : 0));
    months += Math.max(0, end - Math.max(start, reached));
    reached = Math.max(reached, end);
  }
  return Math.floor(months / 12);
}

/** A role that lasts comes first, one without dates last. */
export function newestFirst<Role extends Dated>(roles: readonly Role[]): Role[] {
  const endOf = ({ period }: Role) => (period ? (period.end.y ?? 10_000) * 12 + (period.end.m ?? 12) : 0);
  return roles.toSorted((one, other) => endOf(other) - endOf(one));
}

/** How much a statement proves: a measured result most, a bare duty nothing. */
export const proofIn = ({ result, metric, scale }: CardFields): number =>
  (result ? 2 : 0) + (metric ? 2 : 0) + (scale ? 1 : 0);
