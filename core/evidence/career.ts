// Figures and highlights of a working life, for the diagnosis and the brief alike.
import { atsTimeline } from "../ats/timeline";
import { isWork, monthsWorked, wholeYears } from "../ats/years-worked";
import type { CardFields } from "../contract/workspace";
import type { Entry } from "../reading/reading";
import { UNPAID } from "../trades/titles";

type Dated = Pick<Entry, "title" | "period">;

const asRole = ({ title, period }: Dated) => ({ title, start: period?.start ?? null, end: period?.end ?? null });

export const timelineOf = (entries: readonly Dated[], today: Date, gapMonths?: number) =>
  atsTimeline(entries.map(asRole), { today, ...(gapMonths && { gapMonths }) });

export const isJob = isWork;

/** The one that says what somebody is: the newest, and what they did unpaid only where there is no other. */
export function mainJobOf<Role extends Pick<Dated, "title">>(roles: readonly Role[]): Role | undefined {
  const jobs = roles.filter(isJob);
  return jobs.find(({ title }) => !UNPAID.test(title)) ?? jobs[0];
}

/** Whole years in work. */
export const yearsWorked = (roles: readonly Dated[], today: Date): number =>
  wholeYears(monthsWorked(roles.map(asRole), today) ?? 0);

/** A role that lasts comes first, one without dates last. */
export function newestFirst<Role extends Dated>(roles: readonly Role[]): Role[] {
  const endOf = ({ period }: Role) => (period ? (period.end.y ?? 10_000) * 12 + (period.end.m ?? 12) : 0);
  return roles.toSorted((one, other) => endOf(other) - endOf(one));
}

/** How much a statement proves: a measured result most, a bare duty nothing. */
export const proofIn = ({ result, metric, scale }: CardFields): number =>
  (result ? 2 : 0) + (metric ? 2 : 0) + (scale ? 1 : 0);
