// What of a job may have been lost, invented or cut in the wrong place: its owner is asked to look there.
import { isNoEmployer } from "../ats/main-job";
import type { Doubt } from "../contract/career";
import { datesIn, lasts } from "../reading/dates";
import { isWithin } from "../reading/entries/positions";
import { wordsFor } from "../reading/patterns/patterns";
import type { Entry, Period, Reading } from "../reading/reading";
import { beginsDeed } from "../reading/words/deeds";
import { isDegree, isEmployer, isSchool } from "../reading/words/organisations";
import { startsWithAction, tellsDeed } from "../text/deeds";
import { anyOf } from "../text/plain";
import { isThai } from "../text/thai";
import { APPRENTICE, isJobTitle, SELF_EMPLOYED, TIME_OFF } from "../trades/titles";

interface Job {
  entry: Entry;
  /** The lines of its head, as they stand in the résumé. */
  head: readonly string[];
  next: Entry | undefined;
  /** All jobs, in their order. */
  all: readonly Entry[];
  /** The times of other jobs on the same lines. */
  timesBeside: readonly Period[];
  /** Between its own lines and those of the next job stands something that belongs to neither. */
  isGapBelow: boolean;
  /** What stands below it as jobs of their own may be parts of it. */
  hasProjects: boolean;
  isProject: boolean;
}

const LONGEST_NAME = 80;
const isTorn = (text: string) => text.split("(").length !== text.split(")").length;
/** "Trained five planners.", "Duties: night trunking" */
const isNoName = (text: string) =>
  isTorn(text) || text.length > LONGEST_NAME || /: \S|:$|\p{Ll}{3}\.$/u.test(text) || datesIn(text).length > 0;

const isPhrase = (text: string) => / \p{Ll}{3,}/u.test(text) && !isEmployer(text);

/** "Koch im Ristorante Bella Vista" names it in the title. Thai has no space within a title, so a name may follow one. */
const NAMES_EMPLOYER = / (?:at|with|for|im|bei|beim|in der|bei der) \p{Lu}|[\u0e00-\u0e7f] [\u0e00-\u0e7f]/u;
export const hasNoEmployer = (title: string) =>
  [SELF_EMPLOYED, APPRENTICE, NAMES_EMPLOYER].some((sign) => sign.test(title));

/** "… calculator in Kotlin Mentored two graduates", "… für 24 Mitarbeitende Einführung der Kurve": two points in one. */
const tellsTwice = (text: string) =>
  [...text.matchAll(/(?<=[\p{L}\d%)]) (?=\p{Lu}\p{Ll}+ [\p{Ll}\d])/gu)].some(({ index }) => {
    const [above, below] = [text.slice(0, index), text.slice(index + 1)];
    // "Fachliche Leitung eines Teams"
    if (/^\p{Lu}\p{Ll}+e[nrs]?$/u.test(above)) return false;
    return startsWithAction(below) || (tellsDeed(below) && /(?:^|\s)[\p{Lu}\d]\S*$/u.test(above));
  });

/** "Before 98: Warehouse man at Dunning & Sons" */
const TELLS_OF_BEFORE = /^\p{Lu}\p{Ll}+ (?:19|20)?\d\d: \p{Lu}/u;

const namesTimeOff = (line: string) => line.split(/[(,] ?/).some((part) => TIME_OFF.test(part));
/** Another time than that of the job; the whole time with its employer is none. */
const datesOther = (line: string, own: Period | null, others: readonly Period[]) =>
  own !== null &&
  datesIn(line).some(
    ({ isRange, period }) => isRange && !isWithin(own, period) && !others.some((other) => isWithin(other, period)),
  );

/** "Various venues", "verschiedene Haushalte" */
const VARIOUS = /^(?:various|several|different|private|verschiedene|diverse|private)(?!\p{L})/iu;
/** "Delivery to pubs", "Planting plans" where an employer should stand: a name ends in a word that begins large. */
const tellsWork = (name: string) =>
  !isEmployer(name) &&
  !VARIOUS.test(name) &&
  (beginsDeed(name) ||
    /^\p{Lu}.* \p{Ll}{3,}$|^\p{Lu}\p{Ll}+(?:ung|nahme) (?:an|auf|aus|von|der|des|im|in)(?!\p{L})/u.test(name));

const LEGAL_FORM = new RegExp(`(?<!\\p{L})(?:${anyOf(wordsFor("legalForms"))})(?!\\p{L})`, "u");
/** "Shift Leader Okapi Foods Ltd", "Okapi Hotel"; a "Bank Clerk" works at any bank. */
const namesEmployer = (title: string) =>
  LEGAL_FORM.test(title) || (title.includes(" ") && isEmployer(title) && !isJobTitle(title));

const LONGEST_THAI_WORK = 14;
/** "ขับแท็กซี่": Thai names simple work by what is done. */
const isThaiWork = ({ title, organisation, period }: Entry) =>
  isThai(title) && title.length <= LONGEST_THAI_WORK && organisation !== "" && period !== null;

const OPENS_CLAUSE = new RegExp(`^(?:${anyOf(wordsFor("tellsMore"))}) `);

const MOST_PROJECTS = 30;

/** Jobs that began and ended within the time of the one they stand below, for somebody else: its projects look so. */
function projectsBelow(at: number, all: readonly Entry[]): Entry[] {
  const [job, ...below] = all.slice(at, at + 1 + MOST_PROJECTS);
  const couldBeProject = ({ title, period, organisation }: Entry) =>
    job?.period && period && isWithin(period, job.period) && organisation !== job.organisation && !TIME_OFF.test(title);
  const end = below.findIndex((one) => !couldBeProject(one));
  const within = below.slice(0, end < 0 ? undefined : end);
  // One alone may be a second job, unless it tells what the other does not.
  const areLikely = within.length > 1 || (!job?.lines.length && within.some(({ lines }) => lines.length > 0));
  return areLikely ? within : [];
}

/** Others tell of several things, and this one, which is not the last, of nothing. */
const lacksPoints = ({ entry, all, next }: Job): boolean =>
  !entry.lines.length &&
  !entry.notes.some((note) => OPENS_CLAUSE.test(note)) &&
  !TIME_OFF.test(entry.title) &&
  next !== undefined &&
  all.length > 2 &&
  all.length < MOST_PROJECTS &&
  all.every((one) => one === entry || one.lines.length > 0);

/** "Before that driver (2009 – 2012)" among the points of a job that began in 2013. */
const leavesTime = (line: string, own: Period | null) =>
  own !== null && datesIn(line).some(({ isRange, period }) => isRange && !period.end.present && !isWithin(period, own));

const SIGNS: readonly [Doubt, (job: Job) => boolean][] = [
  ["title", ({ entry }) => !entry.title],
  [
    "organisation",
    ({ entry: { title, organisation } }) =>
      organisation
        ? isNoEmployer(organisation) && !SELF_EMPLOYED.test(organisation)
        : !hasNoEmployer(title) && !TIME_OFF.test(title),
  ],
  ["torn", ({ entry: { title, organisation } }) => isNoName(title) || isNoName(organisation)],
  ["torn", ({ entry: { place, notes } }) => [place, ...notes].some(isTorn)],
  // "Behind the bar" above "Barmaid, The Moon Under Water" is no employer.
  ["torn", ({ entry: { title, organisation } }) => title.includes(", ") && isPhrase(organisation)],
  ["torn", ({ entry }) => !isJobTitle(entry.title) && tellsDeed(entry.title) && !isThaiWork(entry)],
  [
    "torn",
    ({ entry: { title, notes } }) => !isJobTitle(title) && notes.some((note) => isJobTitle(note) && !isEmployer(note)),
  ],
  [
    "several",
    ({ entry: { period }, head, timesBeside }) =>
      head.some((line) => !namesTimeOff(line) && datesOther(line, period, timesBeside)),
  ],
  ["several", ({ entry }) => entry.lines.some(({ text }) => TELLS_OF_BEFORE.test(text))],
  [
    "lines",
    ({ next, isGapBelow }) => isGapBelow || (next !== undefined && !(next.title && (next.period || next.organisation))),
  ],
  ["lines", ({ entry }) => entry.lines.some(({ text }) => tellsTwice(text))],
  ["torn", ({ entry: { organisation } }) => tellsWork(organisation)],
  ["torn", ({ entry: { title, organisation } }) => organisation !== "" && namesEmployer(title)],
  [
    "several",
    ({ entry: { period, lines } }) => lines.some(({ text }) => !namesTimeOff(text) && leavesTime(text, period)),
  ],
  ["lines", ({ hasProjects }) => hasProjects],
  ["section", ({ isProject }) => isProject],
  ["lines", lacksPoints],
  [
    "lines",
    ({ entry: { notes } }) => notes.some((note) => !OPENS_CLAUSE.test(note) && (tellsDeed(note) || beginsDeed(note))),
  ],
];

export function doubtsOfJobs(reading: Reading): [Entry, Doubt[]][] {
  const { roles, lines, headings, furniture, unplaced } = reading;
  const placesIn = (parts: readonly Pick<Entry, "from">[]) => parts.flatMap(({ from }) => from);
  const read = new Set(placesIn([...roles.flatMap((entry) => [entry, ...entry.lines]), ...furniture]));
  const lost = new Set(placesIn(unplaced));
  const opened = new Set(placesIn(headings));
  /** Down to the next job or heading. */
  const hasGapBelow = (entry: Entry, next: Entry | undefined) => {
    const start = Math.min(...entry.from);
    const end = next ? Math.min(...placesIn([next, ...next.lines])) : lines.length;
    const below = Array.from({ length: Math.max(0, end - start) }, (_, at) => start + at);
    const heading = below.findIndex((at) => opened.has(at));
    return below
      .slice(0, heading < 0 ? undefined : heading)
      .some((at) => lost.has(at) || (next && heading < 0 && !read.has(at)));
  };
  const projects = roles.map((_, at) => projectsBelow(at, roles));
  const ofOthers = new Set(projects.flat());
  const onLine = new Map<number, Entry[]>();
  for (const entry of roles)
    for (const line of entry.from) {
      const others = onLine.get(line);
      if (others) others.push(entry);
      else onLine.set(line, [entry]);
    }
  return roles.map((entry, at) => {
    const next = roles[at + 1];
    // In a career told in sentences they are its points too.
    const told = new Set(placesIn(entry.lines));
    const head = entry.from.filter((line) => !told.has(line)).map((line) => lines[line] ?? "");
    const beside = new Set(entry.from.flatMap((line) => onLine.get(line) ?? []));
    const timesBeside = [...beside].flatMap((other) => (other === entry ? [] : (other.period ?? [])));
    const ofProjects = { hasProjects: Boolean(projects[at]?.length), isProject: ofOthers.has(entry) };
    const job = { entry, head, next, timesBeside, all: roles, isGapBelow: hasGapBelow(entry, next), ...ofProjects };
    return [entry, [...new Set([...entry.doubts, ...SIGNS.flatMap(([doubt, holds]) => (holds(job) ? doubt : []))])]];
  });
}

export const doubtsOfStudies = (studies: readonly Entry[]): [Entry, Doubt[]][] =>
  studies.map((entry) => {
    const { title, organisation, place, notes, doubts } = entry;
    const isJob = isJobTitle(title) && !APPRENTICE.test(title) && isEmployer(organisation) && !isSchool(organisation);
    const signs: [Doubt, boolean][] = [
      ["torn", [title, organisation, place, ...notes].some(isTorn)],
      // "Fitter, Okapi Ltd, 2016 – 2020" below "Education"
      ["section", isJob && !isDegree(title) && entry.period !== null && lasts(entry.period)],
    ];
    return [entry, [...new Set([...signs.flatMap(([doubt, holds]) => (holds ? doubt : [])), ...doubts])]];
  });
