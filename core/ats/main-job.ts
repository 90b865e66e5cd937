// The job that says what somebody is, and how long they have done such work.
import { datesIn } from "../reading/dates";
import type { Entry, Reading } from "../reading/reading";
import { KINSHIP, kinship, occupationOf } from "../trades/occupations";
import { namingOf } from "../trades/same-job";
import { UNPAID } from "../trades/titles";
import { isWork } from "./years-worked";

type Dated = Pick<Entry, "title" | "period">;
type Career = Pick<Reading, "lines"> & {
  roles: readonly Pick<Entry, "period">[];
  education: readonly Pick<Entry, "from">[];
  certificates: readonly Pick<Entry, "from">[];
};

/** The one that says what somebody is: the newest, and what they did unpaid only where there is no other. */
export function mainJobOf<Role extends Pick<Dated, "title">>(roles: readonly Role[]): Role | undefined {
  const jobs = roles.filter(isWork);
  return jobs.find(({ title }) => !UNPAID.test(title)) ?? jobs[0];
}

/**
 * Whether the newest job that was read is their newest. Where all have ended and another line begins with "since 2017", one
 * was missed, and nobody knows what its person is today.
 */
export function knowsNewestJob({ lines, roles, education, certificates }: Career): boolean {
  if (roles.some(({ period }) => period?.end.present)) return true;
  const studied = new Set([...education, ...certificates].flatMap(({ from }) => from));
  return !lines.some((line, at) => {
    const [first] = studied.has(at) ? [] : datesIn(line);
    return first?.at === 0 && first.isRange && first.period.end.present;
  });
}

/** A role that lasts comes first, one without dates last. */
export function newestFirst<Role extends Dated>(roles: readonly Role[]): Role[] {
  const endOf = ({ period }: Role) => (period ? (period.end.y ?? 10_000) * 12 + (period.end.m ?? 12) : 0);
  return roles.toSorted((one, other) => endOf(other) - endOf(one));
}

/** Whether two titles are of one trade. One that no list knows is called the same, but for its rank. */
export function isSameTrade(title: string, other: string): boolean {
  const [trade, another] = [occupationOf(title), occupationOf(other)];
  if (trade && another) return kinship(trade, another) >= KINSHIP.close;
  return !trade && !another && title !== "" && namingOf(title).words.join(" ") === namingOf(other).words.join(" ");
}

/** The job and those of its trade. */
export const inTradeOf = <Role extends Dated>(job: Role, roles: readonly Role[]): Role[] =>
  roles.filter((role) => role === job || isSameTrade(job.title, role.title));
