import { TIME_OFF } from "../reading/words/job-titles";
import { atsTimeline, type TimelineRole } from "./timeline";

const HALF_A_YEAR = 6;

export const isWork = ({ title }: Pick<TimelineRole, "title">) => !TIME_OFF.test(title ?? "");

/**
 * Months in work; null when no role has dates. A month with two jobs counts once, and a year without its month counts
 * from its middle: the number is told to employers, so it must not be too large.
 */
export function monthsWorked(roles: readonly TimelineRole[], today: Date): number | null {
  const placed = atsTimeline(roles.filter(isWork), { today }).roles;
  if (!placed.length) return null;
  const now = today.getFullYear() * 12 + today.getMonth() + 1;
  let [months, reached] = [0, 0];
  for (const { from, to, missingMonths } of placed) {
    const start = from + (missingMonths.includes("start") ? HALF_A_YEAR : 0);
    // A contract may end in the future.
    const end = Math.min(now, to + 1 - (missingMonths.includes("end") ? HALF_A_YEAR : 0));
    months += Math.max(0, end - Math.max(start, reached));
    reached = Math.max(reached, end);
  }
  return months;
}

/** Whole years, as everybody counts them: eleven months more make no twelfth year. */
export const wholeYears = (months: number) => Math.floor(months / 12);
