import { CIVIL_SERVICE, TIME_OFF } from "../trades/titles";
import { atsTimeline, type TimelineEntry, type TimelineRole } from "./timeline";

const HALF_A_YEAR = 6;

export const isWork = ({ title }: Pick<TimelineRole, "title">) =>
  !TIME_OFF.test(title ?? "") || CIVIL_SERVICE.test(title ?? "");

interface JobHead {
  title: string;
  employer: string;
  isDated: boolean;
}

/**
 * A time off is no job. Neither is a line with nothing but words where other jobs have their dates: it tells what was done in
 * one of them.
 */
export function jobsAmong<Role>(roles: readonly Role[], headOf: (role: Role) => JobHead): Role[] {
  const hasDates = roles.some((role) => headOf(role).isDated);
  return roles.filter((role) => {
    const { title, employer, isDated } = headOf(role);
    return isWork({ title }) && (isDated || employer !== "" || !hasDates);
  });
}

/**
 * The months of a role that count as worked, the last one not included. A year without its month counts from its
 * middle: the number is told to employers, so it must not be too large.
 */
export function workedSpan({ from, to, missingMonths }: TimelineEntry, today: Date): { from: number; until: number } {
  const now = today.getFullYear() * 12 + today.getMonth() + 1;
  return {
    from: from + (missingMonths.includes("start") ? HALF_A_YEAR : 0),
    // A contract may end in the future.
    until: Math.min(now, to + 1 - (missingMonths.includes("end") ? HALF_A_YEAR : 0)),
  };
}

/** What a pupil earns beside school. */
const ODD_JOB =
  /^(?:saturday|holiday|summer)s? (?:jobs?|lad|boy|girl|work)(?!\p{L})|feri(?:al|en)(?:job|arbeit|praxis)|^schülerjob/iu;

/** Months in work, those with two jobs counted once; null when no role has dates. Who learns a trade works in it. */
export function monthsWorked(roles: readonly TimelineRole[], today: Date): number | null {
  const placed = atsTimeline(
    roles.filter((role) => isWork(role) && !ODD_JOB.test(role.title ?? "")),
    { today },
  ).roles;
  if (!placed.length) return null;
  let [months, reached, last] = [0, 0, 0];
  for (const role of placed) {
    const { from, until } = workedSpan(role, today);
    // "2015 – 2018" and "2018 – 2021" go on from each other: nobody takes a year off between them.
    const start = role.from <= last + 1 ? reached : Math.max(from, reached);
    months += Math.max(0, until - start);
    reached = Math.max(reached, until);
    last = Math.max(last, role.to);
  }
  return months;
}

/** Whole years, as everybody counts them: eleven months more make no twelfth year. */
export const wholeYears = (months: number) => Math.floor(months / 12);
