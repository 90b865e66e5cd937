// Where a résumé and a LinkedIn profile tell the same role differently.

import type { Contradiction, Severity } from "../contract/findings";
import { isWithin } from "../reading/entries/positions";
import type { Entry, Period } from "../reading/reading";
import { isSchool } from "../reading/words/organisations";
import { atsFormatDate, type DateValue, monthsOf } from "../text/dates";
import type { LanguageCode } from "../text/language";
import { isThai } from "../text/thai";
import { lettersOf, likeness, shortened, stemsOf } from "../text/words";
import { occupationOf } from "../trades/occupations";
import { APPRENTICE, isJobTitle, SELF_EMPLOYED } from "../trades/titles";
import { isJob, newestFirst } from "./career";
import { isSameOrganisation, MOST_COMPARED, nameOf } from "./entries";
import { saidOfName } from "./note-place";
import { PRESENT } from "./printed-dates";
import type { HeadField } from "./topics";

/** Nobody can tell whether "Baan Yai Nuan" is "บ้านยายนวล", nor whether two titles in two scripts are one. */
const isUnlikeWritten = (one: string, other: string) => one !== "" && other !== "" && isThai(one) !== isThai(other);

/** "MFA" is short for "Medizinische Fachangestellte"; any other word may name a higher post. */
const IS_SHORT = /^\p{Lu}{2,5}$/u;

/** "Sachbearbeiterin Export" is an "Exportsachbearbeiterin". */
const isCompoundOf = (one: string, other: string) =>
  lettersOf(one.split(" ").toReversed().join("")) === lettersOf(other);

const isSameTitle = (one: string, other: string) =>
  lettersOf(one) === lettersOf(other) ||
  isCompoundOf(one, other) ||
  isCompoundOf(other, one) ||
  likeness(stemsOf(one), stemsOf(other)) === 1 ||
  ([one, other].some((title) => IS_SHORT.test(title)) &&
    occupationOf(one) !== undefined &&
    occupationOf(one) === occupationOf(other));

/** "FLT Driver then Shift Charge Hand": a profile may name either, and since when. */
const SEVERAL_POSTS =
  /(?<!\p{L})(?:then|later|afterwards|promoted|dann|danach|später|zuletzt)(?!\p{L})|แล้วเป็น|ต่อมา|(?:seit|since|ab|from) (?:\p{L}+ )?\d{4}/iu;
/** Nobody has held such a title for as long as the job lasted. */
export const namesSeveralPosts = (title: string) => SEVERAL_POSTS.test(title);
/** "Yard man / forklift driver" is both, "Chef de Partie (Saucier)" too. */
const namesOf = (title: string) =>
  [title, ...title.split(/ ?\/ ?| & | ?[()]/).filter(Boolean)].map((name) => withoutRemit(withoutTerms(name)));
/** "Freelance Photographer" is a photographer. */
const withoutTerms = (title: string) =>
  title.replace(new RegExp(`(?<!\\p{L})(?:${SELF_EMPLOYED.source})\\p{L}*`, "iu"), "").trim() || title;

/** "Teacher of Physics", "Anlagenmechaniker SHK" and "Sachbearbeiterin Lohnabrechnung" only say more than their first words. */
function saysMore(one: string, other: string): boolean {
  const [short = "", long = ""] = [one, other].sort((first, second) => first.length - second.length);
  const rest = long.slice(short.length);
  return (
    long.toLowerCase().startsWith(short.toLowerCase()) &&
    (/^ (?:(?:of|for|im|in|für|der|des) |\p{Lu}{2,5}$)/u.test(rest) ||
      (/\p{Ll}(?:in|frau|mann|kraft)$/u.test(short) && /^ \p{Lu}/u.test(rest)))
  );
}

function isSameWork(one: string, other: string): boolean {
  if (isUnlikeWritten(one, other) || [one, other].some((title) => SEVERAL_POSTS.test(title))) return true;
  return namesOf(one).some((name) =>
    namesOf(other).some((another) => isSameTitle(name, another) || saysMore(name, another)),
  );
}

/** "Staff Nurse, Coronary Care" only says more than "Staff Nurse"; "Head Buyer" is no "Buyer". */
const withoutRemit = (title: string) => title.split(/ ?[,(|]| [-–—] /)[0] ?? title;

/** So many words in common name one course. */
const SAME_COURSE = 0.5;

/** A year alone agrees with every month of it. */
const isSameDate = (one: DateValue, other: DateValue) => one.y === other.y && (!one.m || !other.m || one.m === other.m);

const isSamePeriod = (one: Period, other: Period) =>
  isSameDate(one.start, other.start) && isSameDate(one.end, other.end);

type Timed = Pick<Entry, "period">;

const isSameTime = ({ period: one }: Timed, { period: other }: Timed) =>
  Boolean(one && other && isSamePeriod(one, other));

const isSameYears = ({ period: one }: Entry, { period: other }: Entry) =>
  Boolean(one && other) && one?.start.y === other?.start.y && one?.end.y === other?.end.y;

/** "J. & P. Haddrick" and, in the same years, "Haddrick Dairy": where no name is in common, the years alone say nothing. */
function isSameEmployer(one: Entry, other: Entry): boolean {
  const [first, second] = [one.organisation, other.organisation];
  const isNamedAlike = () => saidOfName(first, second).length + saidOfName(second, first).length > 0;
  return isSameOrganisation(first, second) || (isSameYears(one, other) && isNamedAlike());
}

function overlap({ period: one }: Entry, { period: other }: Entry): boolean {
  if (!one || !other) return true;
  const [start, end] = [({ start }: Period) => start.y ?? 0, ({ end }: Period) => end.y ?? Number.POSITIVE_INFINITY];
  return start(one) === start(other) || (start(one) < end(other) && start(other) < end(one));
}

/** In the same month: nobody begins two jobs in one. */
const startTogether = ({ period: one }: Entry, { period: other }: Entry) =>
  Boolean(one?.start.m && other?.start.m) && one?.start.y === other?.start.y && one?.start.m === other?.start.m;

/** "Laborantin, Wasserwerk" and "Laboratory Assistant, Water Utility" share nothing else. */
const startInOneYear = ({ period: one }: Entry, { period: other }: Entry) =>
  Boolean(one?.start.y) && one?.start.y === other?.start.y;

/** How surely two entries are the same role; zero when they are not. */
function closeness(one: Entry, other: Entry): number {
  const employer = isSameEmployer(one, other);
  const title = Boolean(one.title) && isSameTitle(one.title, other.title);
  const time = isSameTime(one, other);
  const isTwin =
    (isUnlikeWritten(one.organisation, other.organisation) && startTogether(one, other)) ||
    (employer && (title || overlap(one, other))) ||
    (title && time) ||
    (!one.organisation && (title || time));
  return isTwin ? 1 + 3 * Number(employer) + 2 * Number(title) + 2 * Number(time) : 0;
}

/** The closest pairs are made first. */
function closestPairs<Role extends Entry>(inResume: readonly Role[], onLinkedIn: readonly Entry[]): Map<Entry, Role> {
  const pairs = onLinkedIn
    .slice(0, MOST_COMPARED)
    .flatMap((other) =>
      inResume.slice(0, MOST_COMPARED).map((role) => ({ role, other, close: closeness(role, other) })),
    )
    .filter(({ close }) => close > 0)
    .sort((one, other) => other.close - one.close);
  const twins = new Map<Entry, Role>();
  const taken = new Set<Role>();
  for (const { role, other } of pairs) {
    if (twins.has(other) || taken.has(role)) continue;
    twins.set(other, role);
    taken.add(role);
  }
  return twins;
}

/** People are a month or two out when they write a date from memory. */
const MONTHS_OUT = 2;

/** One after the other, "2018 – 2020" and "2020 – 2023" share none. */
function shareTime({ period: one }: Timed, { period: other }: Timed): boolean {
  if (!one || !other || isWithin(one, other) || isWithin(other, one)) return true;
  const start = Math.max(monthsOf(one.start, 12), monthsOf(other.start, 12));
  return Math.min(monthsOf(one.end, 1), monthsOf(other.end, 1)) - start > MONTHS_OUT;
}

const isSameTrade = (one: string, other: string) =>
  isSameWork(one, other) || (occupationOf(one) !== undefined && occupationOf(one) === occupationOf(other));

interface Matched<Role> {
  /** For each role of a profile the résumé's role that it tells of. */
  twins: Map<Entry, Role>;
  /** Other posts with an employer for all of which the résumé has one role. */
  posts: Map<Entry, Role>;
  /** Those that may be a job of that time, named otherwise or in another script. */
  unsure: Set<Entry>;
}

export function matched<Role extends Entry>(inResume: readonly Role[], onLinkedIn: readonly Entry[]): Matched<Role> {
  const twins = closestPairs(inResume, onLinkedIn);
  const there = new Map([...twins].map(([twin, role]) => [role, twin]));
  const jobs = inResume.slice(0, MOST_COMPARED).filter(isJob);
  const [posts, unsure] = [new Map<Entry, Role>(), new Set<Entry>()];
  for (const other of onLinkedIn.slice(0, MOST_COMPARED).filter((role) => !twins.has(role))) {
    const then = jobs.filter((job) => shareTime(job, other));
    /** A twin has the employer's name as the profile writes it. */
    const employersOf = (job: Role) =>
      [job.organisation || job.title, there.get(job)?.organisation ?? ""].filter((name) => name !== "");
    const job = then.find((one) => employersOf(one).some((name) => isSameOrganisation(name, other.organisation)));
    const mayBe = (one: Role) =>
      employersOf(one).every((name) => isUnlikeWritten(name, other.organisation)) ||
      (!there.has(one) && isSameTrade(one.title, other.title) && isSameTime(one, other));
    if (job && there.has(job)) posts.set(other, job);
    else if (job) {
      // "Owner of Haddrick Dairy" has its employer in the title.
      twins.set(other, job);
      there.set(job, other);
    } else if (then.some(mayBe)) unsure.add(other);
  }
  for (const [role, twin] of there) {
    const all = [twin, ...postsBeside(twin, role, posts)];
    const named = all.find(({ title }) => isSameTitle(title, role.title)) ?? newestFirst(all)[0] ?? twin;
    if (named === twin) continue;
    twins.delete(twin);
    posts.delete(named);
    twins.set(named, role);
    posts.set(twin, role);
  }
  return { twins, posts, unsure };
}

const postsBeside = <Role extends Entry>(twin: Entry, role: Role, posts: ReadonlyMap<Entry, Role>): Entry[] =>
  [...posts].flatMap(([post, job]) =>
    job === role && isSameOrganisation(post.organisation, twin.organisation) ? post : [],
  );

/**
 * An apprenticeship stands among the education of a résumé and among the jobs of a profile. Who works at their school has a
 * job, and so has whoever may have stayed where they learnt.
 */
export function isStudyIn(education: readonly Pick<Entry, "organisation" | "period">[], role: Entry): boolean {
  const isApprentice = APPRENTICE.test(role.title);
  const isJobBeside = ({ organisation, period }: Pick<Entry, "organisation" | "period">) =>
    !isApprentice && isJobTitle(role.title) && (isSchool(organisation) || !period || !role.period);
  return education.some((study) =>
    study.organisation && isSameOrganisation(study.organisation, role.organisation)
      ? shareTime(study, role) && !isJobBeside(study)
      : isApprentice && isSameTime(study, role),
  );
}

export const twinsOf = <Role extends Entry>(inResume: readonly Role[], onLinkedIn: readonly Entry[]) =>
  matched(inResume, onLinkedIn).twins;

/**
 * The roles that are surely not on a profile. Training stands there among the education, and one that is named in another
 * script may be any of those about that time.
 */
export function missingOn<Role extends Entry>(
  inResume: readonly Role[],
  { roles, education }: Record<"roles" | "education", Entry[]>,
): Role[] {
  const twins = twinsOf(inResume, roles);
  const found = new Set(twins.values());
  const others = roles.filter((role) => !twins.has(role));
  const isStudy = (role: Role) =>
    education.some((study) => {
      const names = `${study.title} ${study.organisation}`;
      return isSameOrganisation(role.organisation || role.title, study.organisation) && study.organisation !== ""
        ? overlap(role, study)
        : APPRENTICE.test(role.title) && likeness(stemsOf(nameOf(role)), stemsOf(names)) >= SAME_COURSE;
    });
  const mayBeThere = (role: Role) =>
    others.some(
      (other) => (isUnlikeWritten(nameOf(role), nameOf(other)) && overlap(role, other)) || startInOneYear(role, other),
    );
  /** Two winters in one kitchen are one entry there. */
  const isToldWith = (role: Role) =>
    role.organisation !== "" &&
    [...found].some(
      (other) => isSameOrganisation(other.organisation, role.organisation) && isSameTitle(other.title, role.title),
    );
  return inResume.filter((role) => !found.has(role) && !isStudy(role) && !mayBeThere(role) && !isToldWith(role));
}

export interface Conflict<Role> {
  role: Role;
  field: HeadField;
  inResume: string;
  onLinkedIn: string;
  contradiction: Contradiction;
}

export const writtenField = (entry: Pick<Entry, HeadField>, field: HeadField): string =>
  field === "period" ? (entry.period?.written ?? "") : entry[field];

const FIELDS: { field: HeadField; severity: Severity; agree(one: Entry, other: Entry): boolean }[] = [
  {
    field: "organisation",
    severity: "high",
    agree: (one, other) => isUnlikeWritten(one.organisation, other.organisation) || isSameEmployer(one, other),
  },
  {
    field: "period",
    severity: "high",
    agree: ({ title, period: one }, { period: other }) =>
      !one ||
      !other ||
      isSamePeriod(one, other) ||
      (SEVERAL_POSTS.test(title) && isSameDate(one.end, other.end) && isWithin(other, one)),
  },
  {
    field: "title",
    severity: "medium",
    agree: (one, other) => isSameWork(one.title, other.title),
  },
];

/** Few words: the page leaves out every other question that shares two of them. */
const WORDS: Record<LanguageCode, Record<HeadField | "resume", string>> = {
  en: { title: "Job title", organisation: "Employer", period: "Dates", resume: "Resume" },
  de: { title: "Berufsbezeichnung", organisation: "Arbeitgeber", period: "Zeitangaben", resume: "Lebenslauf" },
  th: { title: "ชื่อตำแหน่ง", organisation: "นายจ้าง", period: "วันที่", resume: "เรซูเม่" },
};

/** Much that is no contradiction is no agreement either: "2002 – 2011" and "Mar 2007 – Aug 2011" of one post of two. */
export const isSurelySame = (one: Entry, other: Entry): boolean =>
  isSameOrganisation(one.organisation, other.organisation) &&
  isSameTitle(one.title, other.title) &&
  isSameTime(one, other);

/** From the start of the first post to the end of the last: a résumé that has one role for them has these dates. */
function wholeTime(posts: readonly Entry[], language: LanguageCode): Period | null {
  const periods = posts.flatMap(({ period }) => period ?? []);
  const [first] = periods.toSorted((one, other) => monthsOf(one.start, 1) - monthsOf(other.start, 1));
  const last = newestFirst(posts)[0]?.period;
  if (!first || !last || periods.length < posts.length) return null;
  const [start, end] = [first.start, last.end];
  const written = `${atsFormatDate(start)} – ${end.present ? PRESENT[language] : atsFormatDate(end)}`;
  return { written, start, end };
}

/** For each role what a profile says of just that: of several posts there only the dates of all together. */
export function saidOnProfile<Role extends Entry>(
  inResume: readonly Role[],
  onLinkedIn: readonly Entry[],
  language: LanguageCode,
): Map<Role, Entry> {
  /** An entry that sums up several posts under the name of the last has the dates of none. */
  const sumsUp = ({ organisation, period: whole }: Entry, { period: last }: Role) => {
    const posts = inResume.flatMap(({ period, ...role }) =>
      period && whole && isSameOrganisation(role.organisation, organisation) && isWithin(period, whole) ? period : [],
    );
    return posts.length > 1 && last !== null && posts.every(({ end }) => monthsOf(end, 1) <= monthsOf(last.end, 12));
  };
  const { twins, posts } = matched(inResume, onLinkedIn);
  return new Map(
    [...twins].flatMap(([other, role]): [Role, Entry][] => {
      const beside = postsBeside(other, role, posts);
      const said = beside.length ? { ...other, title: "", period: wholeTime([other, ...beside], language) } : other;
      return sumsUp(other, role) ? [] : [[role, said]];
    }),
  );
}

/** What only one side states is no contradiction. */
export function conflictsOf<Role extends Entry>(
  inResume: readonly Role[],
  onLinkedIn: readonly Entry[],
  language: LanguageCode,
): Conflict<Role>[] {
  const words = WORDS[language];
  const said = [...saidOnProfile(inResume, onLinkedIn, language)];
  return FIELDS.flatMap(({ field, severity, agree }) =>
    said.flatMap(([role, other]) => {
      const [inResume, onLinkedIn] = [writtenField(role, field), writtenField(other, field)];
      if (!inResume || !onLinkedIn || agree(role, other)) return [];
      const contradiction = {
        severity,
        between: `${words[field]} (${shortened(nameOf(role))})`,
        detail: `${words.resume}: ${shortened(inResume)} · LinkedIn: ${shortened(onLinkedIn)}`,
      };
      return { role, field, inResume, onLinkedIn, contradiction };
    }),
  );
}
