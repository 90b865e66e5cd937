// The job that says what somebody is, and how long they have done such work.
import { datesIn } from "../reading/dates";
import { isWithin } from "../reading/entries/positions";
import type { Entry, Period, Reading } from "../reading/reading";
import { US_STATE_CODE } from "../reading/words/codes";
import { isEmployer } from "../reading/words/organisations";
import { emailIn, phoneIn } from "../text/contact";
import { KINSHIP, kinship, occupationOf } from "../trades/occupations";
import { namingOf } from "../trades/same-job";
import { isJobTitle, SELF_EMPLOYED, TIME_OFF, titleEvidence, UNPAID, workIn } from "../trades/titles";
import { isHeading } from "./headings";
import { isWork } from "./years-worked";

type Dated = Pick<Entry, "title" | "period">;
type Career = Pick<Reading, "lines" | "roles" | "education" | "certificates" | "sections">;

/** The one that says what somebody is: the newest, and what they did unpaid only where there is no other. */
export function mainJobOf<Role extends Pick<Dated, "title">>(roles: readonly Role[]): Role | undefined {
  const jobs = roles.filter(isWork);
  return jobs.find(({ title }) => !UNPAID.test(workIn(title))) ?? jobs[0];
}

/**
 * Stretches of time at the edge of a line that is read as nothing, or in brackets there: most likely those of jobs that were
 * missed, and so are jobs under a heading such as "Before diving". So is one that lasts, wherever it stands, when no job does: "Bell hanger, Wreake Works, since 1998. I rehang rings."
 */
export function missedPeriods({ lines, roles, education, certificates, sections }: Career): Period[] {
  const entries = [...roles, ...education, ...sections.flatMap((section) => section.entries)];
  const passages = [...certificates, ...[...entries, ...sections].flatMap((one) => one.lines)];
  const read = new Set([...entries, ...passages].flatMap(({ from }) => from));
  const lasts = roles.some(({ period }) => period?.end.present);
  const elsewhere = sections
    .filter(({ heading }) => heading.kind === "other")
    .flatMap((section) => section.entries)
    .flatMap(({ title, period }) => (period && title.split(", ").some(isJobTitle) ? period : []));
  const unread = lines.flatMap((line, at) =>
    read.has(at)
      ? []
      : datesIn(line).flatMap((found) =>
          found.isRange &&
          (found.at === 0 ||
            found.end === line.length ||
            line[found.at - 1] === "(" ||
            (found.period.end.present && !lasts))
            ? found.period
            : [],
        ),
  );
  return [...elsewhere, ...unread];
}

/** In a name there are no more. */
const MOST_COMMAS = 2;

/** A telephone number, an address, a stretch of time, a share or a list of things employs nobody. */
const employsNobody = (name: string) =>
  Boolean(phoneIn(name) || emailIn(name) || datesIn(name).length) ||
  /\d ?%/.test(name) ||
  TIME_OFF.test(name) ||
  name.split(", ").length > MOST_COMMAS + 1;

const SAME_EMPLOYER = /^(?:ebenda|ebd\.?|ebendort|ditto|dito|(?:the )?same (?:company|employer|place)|ที่เดิม)$/i;

const SCHOOLING = /^(?:เรียน|การศึกษา)/;
/** "Six months in a bakery", "sechs Monate" */
const HOW_LONG = /^(?:\d+|\p{Ll}+) (?:days?|weeks?|months?|years?|tage?|wochen?|monate?|jahre?)(?!\p{L})/iu;
/** "Food Safety Level 4" */
const AT_A_LEVEL = /(?:level|stufe|niveau) \d$/i;
/** "Labourer: Carried, cleaned, swept" */
const DEED = /^(?!allied|applied|united|unlimited)\p{L}{3,}ed$/iu;
/** "lobster": whoever writes with capitals gives one to a name. But "dm-drogerie markt" begins with no word. */
const IN_SMALL_LETTERS = /^(?![^aeiouyäöü\s]+(?!\p{L}))[\p{Script=Latin}\s,'’-]+$/u;

/** What stands in an employer's place and is surely none: a heading, a job, somebody's phone number. It is not told as one. */
export const isNoEmployer = (name: string): boolean =>
  name !== "" &&
  (employsNobody(name) ||
    [SAME_EMPLOYER, SCHOOLING, HOW_LONG, AT_A_LEVEL, DEED].some((sign) => sign.test(name)) ||
    (IN_SMALL_LETTERS.test(name) && name === name.toLowerCase()) ||
    isHeading(name) ||
    (titleEvidence(name) === 1 && !isEmployer(name)));

const CUT_BRACKET = /(?<!\s)\s*\([^()]*$/u;
const STATE_BEFORE = new RegExp(`^(?:${US_STATE_CODE})\\. (?=\\p{Lu})`, "u");

/** Of "Tulsa, OK. Lead bender" and of "Technician (Senior since 2020)" the cut leaves a rest beside the title. */
export const titleAlone = (title: string): string => title.replace(STATE_BEFORE, "").replace(CUT_BRACKET, "") || title;

/** "Selbständig" and "freelance" say on what terms somebody works, and not as what. */
export const isOnlyTerms = (title: string): boolean =>
  SELF_EMPLOYED.test(title) && !title.replace(SELF_EMPLOYED, "").match(/\p{L}{3}/u);

/** What somebody does begins so in Thai, whether a list has it or not: "คนดูแลบ้านนก". */
const THAI_PERSON = /^(?:คน|ผู้|ช่าง|นัก)(?=[\u0e01-\u0e2e\u0e40-\u0e44])/;

/** A single name that no list of trades has, "Glockengießerei Perlinger", may be the job or the employer. */
export const mayBeEmployer = ({ title, organisation }: Pick<Entry, "title" | "organisation">) =>
  !organisation && title.includes(" ") && !isJobTitle(title) && !THAI_PERSON.test(title);

/** "Free Press, 1848 – 1923": nobody's job lasted so long. */
const LONGEST_JOB = 60;
const couldBeJob = ({ start, end }: Period) => (end.y ?? 0) - (start.y ?? 0) < LONGEST_JOB;

/** A line that dates another time than its role belongs to another one. */
const tellsOfAnotherTime = ({ period, lines }: Pick<Entry, "period" | "lines">) =>
  period !== null &&
  lines.some(({ text }) =>
    datesIn(text).some(
      ({ isRange, period: told }) => isRange && !told.end.present && couldBeJob(told) && !isWithin(told, period),
    ),
  );

/**
 * Whether a role says what it seems to say. Nothing is claimed of somebody on the word of another: neither years nor a rank,
 * nor that something is missing there.
 */
export function isSurelyRead(role: Entry): boolean {
  const { title, organisation, doubts } = role;
  const isLoose = doubts.includes("section") && (!organisation || doubts.includes("lines"));
  return (
    (title || organisation) !== "" &&
    !employsNobody(organisation) &&
    !tellsOfAnotherTime(role) &&
    // "Technician (Senior since 2020)": the time is that of a step, not of the job.
    !(CUT_BRACKET.test(title) && role.period !== null) &&
    (!isLoose || isJobTitle(title))
  );
}

/** How far somebody's years in work and their newest job are known. Who was missed today may be anything. */
export function knownCareer(reading: Career): { isWhole: boolean; isToday: boolean } {
  const missed = missedPeriods(reading);
  const jobs = reading.roles.filter(isWork);
  const lasts = jobs.some((role) => role.period?.end.present && isSurelyRead(role));
  return {
    isWhole: !missed.length && jobs.every(isSurelyRead),
    isToday: lasts || !missed.some(({ end }) => end.present),
  };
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
