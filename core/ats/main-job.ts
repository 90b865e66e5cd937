// The job that says what somebody is, and how long they have done such work.
import { datesIn } from "../reading/dates";
import type { Entry, Period, Reading } from "../reading/reading";
import { KINSHIP, kinship, occupationOf } from "../trades/occupations";
import { namingOf } from "../trades/same-job";
import { UNPAID } from "../trades/titles";
import { isWork } from "./years-worked";

type Dated = Pick<Entry, "title" | "period">;
type Career = Pick<Reading, "lines" | "roles" | "education" | "certificates" | "sections">;

/** The one that says what somebody is: the newest, and what they did unpaid only where there is no other. */
export function mainJobOf<Role extends Pick<Dated, "title">>(roles: readonly Role[]): Role | undefined {
  const jobs = roles.filter(isWork);
  return jobs.find(({ title }) => !UNPAID.test(title)) ?? jobs[0];
}

/** Stretches of time that begin or end a line which is read as something else: most likely those of jobs that were missed. */
function missedPeriods({ lines, roles, education, certificates, sections }: Career): Period[] {
  const entries = [...roles, ...education, ...sections.flatMap((section) => section.entries)];
  const passages = [...certificates, ...[...entries, ...sections].flatMap((one) => one.lines)];
  const read = new Set([...entries, ...passages].flatMap(({ from }) => from));
  return lines.flatMap((line, at) =>
    read.has(at)
      ? []
      : datesIn(line).flatMap((found) =>
          found.isRange && (found.at === 0 || found.end === line.length) ? found.period : [],
        ),
  );
}

/** How far somebody's years in work and their newest job are known. Who was missed today may be anything. */
export function knownCareer(reading: Career): { isWhole: boolean; isToday: boolean } {
  const missed = missedPeriods(reading);
  const lasts = reading.roles.some(({ period }) => period?.end.present);
  return { isWhole: !missed.length, isToday: lasts || !missed.some(({ end }) => end.present) };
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
