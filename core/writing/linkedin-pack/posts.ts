import type { FactEntry } from "../../evidence/facts";
import type { Period } from "../../reading/reading";

type Dated = FactEntry & { period: Period };

const isDated = (role: FactEntry): role is Dated => role.period !== null;

const isOver = ({ end }: Period) => !end.present;

const isDuring = ({ start, end }: Period, { start: from, end: to }: Period) =>
  (start.y ?? 0) >= (from.y ?? 0) &&
  (to.present || ((start.y ?? 0) <= (to.y ?? 0) && (end.present || (end.y ?? 0) <= (to.y ?? 0))));

/**
 * Below an employer with their years stand the posts that somebody had there, each without its employer. One "from 1998" ended
 * at the latest with the employer's own years.
 */
export function postsWithEmployers(roles: readonly FactEntry[]): FactEntry[] {
  const told: FactEntry[] = [];
  let employer: Dated | undefined;
  for (const role of roles) {
    if (!role.title && role.organisation && isDated(role)) employer = role;
    const isPost =
      employer && role.title && !role.organisation && isDated(role) && isDuring(role.period, employer.period);
    if (!employer || !isPost || !role.period) {
      told.push(role);
      continue;
    }
    const { organisation, place, period, statements } = employer;
    const ends = !isOver(role.period) && isOver(period);
    const written = `${role.period.start.y ?? ""} – ${period.end.y ?? ""}`;
    const head = told.indexOf(employer);
    const post = {
      ...role,
      organisation,
      place,
      period: ends ? { ...role.period, end: period.end, written } : role.period,
      // What is told of the employer is told of the latest post there.
      statements: head < 0 ? role.statements : [...role.statements, ...statements],
    };
    if (head < 0) told.push(post);
    else told.splice(head, 1, post);
  }
  return told;
}
