// What the profile introduces somebody as.
import { isSameTrade } from "../../ats/main-job";
import { mainJobOf } from "../../evidence/career";
import type { FactEntry } from "../../evidence/facts";
import { isWantedJob } from "../../evidence/objective";
import { WANTED_JOB } from "../../reading/person/details";
import type { Period } from "../../reading/reading";

/** What earns something beside the work that somebody lives by, or until they find it again. */
const SIDE_JOB =
  /(?<!\p{L})(?:mini-?job|nebenjob|nebenbei|nebentätigkeit|aushilfe|geringfügig|side (?:job|gig|hustle)|งานเสริม|งานพิเศษ)/iu;

type Job = Pick<FactEntry, "title" | "organisation" | "notes" | "period">;

export const isAside = ({ title, organisation, notes }: Job) =>
  SIDE_JOB.test([title, organisation, ...notes].join(" "));

/** What ended longer ago no longer says what somebody is. */
const YEARS_RECENT = 3;
/** So many times as long as the job of today. */
const MUCH_LONGER = 3;

const yearsOf = (period: Period | null, thisYear: number) =>
  period ? (period.end.y ?? thisYear) - (period.start.y ?? thisYear) + 1 : 0;

/**
 * The job that says what somebody is. Whoever bridges a few months with something else, and looks for the work that they
 * have done for years, is still what they were.
 */
export function leadingJob<Role extends Job>(jobs: readonly Role[], wanted: string, today: Date): Role | undefined {
  const newest = mainJobOf(jobs.filter((job) => !isAside(job))) ?? mainJobOf(jobs);
  if (!newest || !wanted || isSameTrade(newest.title, wanted)) return newest;
  const thisYear = today.getFullYear();
  const long = jobs.find(
    ({ title, period }) =>
      isSameTrade(title, wanted) &&
      (period?.end.y ?? thisYear) >= thisYear - YEARS_RECENT &&
      yearsOf(period, thisYear) >= MUCH_LONGER * yearsOf(newest.period, thisYear),
  );
  return long ?? newest;
}

/** "Position wanted: Storekeeper" says what somebody looks for; only what they have been already may head their profile. */
export function ownHeadline(written: string, titles: readonly string[]): string {
  // Behind a gap stands another field of their form.
  const [headline = ""] = written.split(/ {2,}/);
  const words = headline.split(" ");
  const length =
    words.findIndex((_, at) =>
      WANTED_JOB.test(
        words
          .slice(0, at + 1)
          .join(" ")
          .replace(/\s*:$/, ""),
      ),
    ) + 1;
  if (!length) return isWantedJob(headline) ? "" : headline;
  const wish = words.slice(length).join(" ").trim();
  const isHeld = (name: string) => titles.some((title) => title.toLowerCase().includes(name.toLowerCase()));
  return wish.split(" / ").every(isHeld) ? wish : "";
}
