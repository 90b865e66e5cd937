// What of a job may have been lost, invented or cut in the wrong place: its owner is asked to look there.
import { isNoEmployer } from "../ats/main-job";
import type { Doubt } from "../contract/career";
import { datesIn, lasts } from "../reading/dates";
import { isWithin } from "../reading/entries/positions";
import { wordsFor } from "../reading/patterns/patterns";
import { isPlace } from "../reading/place";
import type { Entry, Period, Reading } from "../reading/reading";
import { isDegree, isEmployer, isSchool } from "../reading/words/organisations";
import { withoutTerms } from "../reading/words/terms";
import { emailIn, phoneIn } from "../text/contact";
import { startsWithAction } from "../text/deeds";
import { anyOf } from "../text/plain";
import { APPRENTICE, isJobTitle, SELF_EMPLOYED, TIME_OFF, titleEvidence } from "../trades/titles";

interface Job {
  entry: Entry;
  /** The lines of its head, as they stand in the résumé. */
  head: readonly string[];
  /** The times of other jobs on the same lines. */
  timesBeside: readonly Period[];
  /** Of a point in this résumé. */
  usualLength: number;
  /** Between its own lines and those of the next job stands something that belongs to neither, or that job has hardly a head. */
  isGapBelow: boolean;
  /** What stands below it as jobs of their own may be parts of it. */
  hasProjects: boolean;
  isProject: boolean;
}

/** How a job is set. Those of one résumé are set alike. */
const SHAPE: readonly ((job: Job) => unknown)[] = [
  ({ entry: { title } }) => isJobTitle(title),
  ({ entry: { title } }) => /^\p{Ll}/u.test(title),
  ({ entry: { title } }) => title.includes(", "),
  ({ entry: { period } }) => period !== null && lasts(period),
  ({ head }) => head.length,
];
const MOST_WAYS = 1;

/** Most of the others agree with each other, and it does not agree with them. */
function isSetOtherwise(job: Job, all: readonly Job[]): boolean {
  const others = all.filter((other) => other !== job && !TIME_OFF.test(other.entry.title));
  if (others.length < 2 || TIME_OFF.test(job.entry.title)) return false;
  const isOdd = (shapeOf: (job: Job) => unknown) => {
    const shapes = others.map(shapeOf);
    const own = shapeOf(job);
    return shapes.some(
      (shape) => shape !== own && shapes.filter((other) => other === shape).length > 0.6 * shapes.length,
    );
  };
  return SHAPE.filter(isOdd).length > MOST_WAYS;
}

const LONGEST_NAME = 80;
const isTorn = (text: string) => text.split("(").length !== text.split(")").length;
/** "Trained five planners.", "Duties: night trunking" */
const isNoName = (text: string) =>
  isTorn(text) ||
  IS_CUT.test(text) ||
  text.length > LONGEST_NAME ||
  /: \S|:$|\p{Ll}{3}\.$/u.test(text) ||
  datesIn(text).length > 0;

const AT = "at|with|for|im|bei|beim|in der|bei der|ที่";
/** "Koch im Ristorante Bella Vista" names it in the title. Thai has no space within a title, so a name may follow one. */
const NAMES_EMPLOYER = new RegExp(` (?:${AT}) \\p{Lu}|[\\u0e00-\\u0e7f] [\\u0e00-\\u0e7f]`, "u");
/** "Buyer at" */
const IS_CUT = new RegExp(`^(?:${AT}) | (?:${AT})$`, "u");
export const hasNoEmployer = (title: string) =>
  [SELF_EMPLOYED, APPRENTICE, NAMES_EMPLOYER].some((sign) => sign.test(title));

const LEGAL_FORM = `(?<!\\p{L})(?:${anyOf(wordsFor("legalForms"))})(?!\\p{L})`;
const NAMES_FIRM = new RegExp(LEGAL_FORM, "u");
const BEHIND_FIRM = new RegExp(`${LEGAL_FORM}\\.?,? (?!.*${LEGAL_FORM})\\p{L}`, "u");
/** "Okapi Foods GmbH Kassel", "Okapi Foods Newman WA", "Okapi Foods (part time)" */
const hasMore = (name: string) =>
  BEHIND_FIRM.test(name) ||
  withoutTerms(name) !== name ||
  (/ \p{Lu}{2,3}$/u.test(name) && isPlace(name.split(" ").slice(-2).join(" ")));

/** "Planting plans" where an employer should stand: a name ends in a word that begins large. */
const isPhrase = (name: string) =>
  /^\p{Lu}.* \p{Ll}{3,}$/u.test(name) && !isEmployer(name) && !SELF_EMPLOYED.test(name);

const namesTimeOff = (line: string) => line.split(/[(,] ?/).some((part) => TIME_OFF.test(part));
/** Another time than that of the job; the whole time with its employer is none. */
const datesOther = (line: string, own: Period | null, others: readonly Period[]) =>
  own !== null &&
  datesIn(line).some(
    ({ isRange, period }) => isRange && !isWithin(own, period) && !others.some((other) => isWithin(other, period)),
  );
/** "2015 – 2017 and 2019 – 2020" */
const isSeveralTimes = ({ written }: Period) => (written.match(/\d{4}/g)?.length ?? 0) > 2;

/** Points as long as this are often two. */
const LONG_POINT = 90;
const MUCH_LONGER = 2.5;
const isFarLonger = ({ length }: string, usual: number) => length > Math.max(LONG_POINT, MUCH_LONGER * usual);

/** "Before 98: Warehouse man at Dunning & Sons" */
const TELLS_OF_BEFORE = /^\p{Lu}\p{Ll}+ (?:19|20)?\d\d: \p{Lu}/u;
/** What lies further back is told of, and was no job: "letters of 1868 – 1934". */
const WORKING_LIFE = 50;
const yearOf = ({ start }: Period) => start.y ?? 0;
/** "Before that driver (2009 – 2012)" among the points of a job that began in 2013. */
const tellsOfOther = (line: string, own: Period | null) =>
  TELLS_OF_BEFORE.test(line) ||
  titleEvidence(line) === 1 ||
  (own !== null &&
    !namesTimeOff(line) &&
    datesIn(line).some(
      ({ isRange, period }) =>
        isRange && !period.end.present && !isWithin(period, own) && yearOf(period) > yearOf(own) - WORKING_LIFE,
    ));

/** "28,000", "Results:", "call me on 0151 …" */
const tellsNoWork = (line: string) => !/\p{L}{2}.*[^:]$/u.test(line) || Boolean(phoneIn(line) || emailIn(line));
/** "… calculator in Kotlin Mentored two graduates": two points in one. */
const tellsTwice = (line: string) =>
  [...line.matchAll(/(?<=[\p{L}\d%)] )\p{Lu}\p{Ll}+ [\p{Ll}\d]/gu)].some(({ index }) =>
    startsWithAction(line.slice(index)),
  );

const MOST_PROJECTS = 30;

/** Jobs that began and ended within the time of the one they stand below, for somebody else: its projects look so. */
function projectsBelow(at: number, all: readonly Entry[]): Entry[] {
  const [job, ...below] = all.slice(at, at + 1 + MOST_PROJECTS);
  const couldBeProject = ({ title, period, organisation }: Entry) =>
    job?.period && period && isWithin(period, job.period) && organisation !== job.organisation && !TIME_OFF.test(title);
  const end = below.findIndex((one) => !couldBeProject(one));
  const within = below.slice(0, end < 0 ? undefined : end);
  // One alone may be a second job.
  return within.length > 1 ? within : [];
}

const SIGNS: readonly [Doubt, (job: Job) => boolean][] = [
  ["title", ({ entry }) => !entry.title],
  [
    "organisation",
    ({ entry: { title, organisation } }) =>
      organisation
        ? isNoEmployer(organisation) && !SELF_EMPLOYED.test(organisation)
        : !hasNoEmployer(title) && !TIME_OFF.test(title),
  ],
  ["torn", ({ entry: { title, organisation } }) => isNoName(title) || isNoName(organisation) || NAMES_FIRM.test(title)],
  ["torn", ({ entry: { organisation } }) => hasMore(organisation) || isPhrase(organisation)],
  [
    "torn",
    ({ entry: { title, notes } }) => !isJobTitle(title) && notes.some((note) => isJobTitle(note) && !isEmployer(note)),
  ],
  ["several", ({ entry: { period } }) => period !== null && isSeveralTimes(period)],
  [
    "several",
    ({ entry: { period }, head, timesBeside }) =>
      head.some((line) => !namesTimeOff(line) && datesOther(line, period, timesBeside)),
  ],
  ["several", ({ entry: { period, lines } }) => lines.some(({ text }) => tellsOfOther(text, period))],
  ["lines", ({ isGapBelow }) => isGapBelow],
  [
    "lines",
    ({ entry, usualLength }) =>
      entry.lines.some(({ text }) => tellsNoWork(text) || tellsTwice(text) || isFarLonger(text, usualLength)),
  ],
  ["lines", ({ hasProjects }) => hasProjects],
  ["section", ({ isProject }) => isProject],
  // "Diploma, Okapi College, 2014" among the jobs
  [
    "section",
    ({ entry: { title, organisation, lines } }) =>
      !lines.length && isDegree(title) && isSchool(organisation) && !APPRENTICE.test(title),
  ],
];

/** Among the lines of a section that is none of work. */
function isLikeJob({ title, organisation, period }: Entry): boolean {
  const names = `${title} ${organisation}`;
  return period !== null && lasts(period) && isEmployer(names) && !isSchool(names) && !TIME_OFF.test(title);
}

export function doubtsOfJobs(reading: Reading): [Entry, Doubt[]][] {
  const { roles, lines, headings, furniture, unplaced, sections } = reading;
  const placesIn = (parts: readonly Pick<Entry, "from">[]) => parts.flatMap(({ from }) => from);
  const read = new Set(placesIn([...roles.flatMap((entry) => [entry, ...entry.lines]), ...furniture]));
  const lost = new Set(placesIn(unplaced));
  const opened = new Set(placesIn(headings));
  const ofWork = sections
    .filter(({ heading }) => heading.kind === "other")
    .flatMap(({ entries }) => entries.filter(isLikeJob));
  const isJobBelow = (entry: Entry, next: Entry | undefined) =>
    ofWork.some(({ from: [at = 0] }) => at > Math.min(...entry.from) && (!next || at < Math.min(...next.from)));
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
  const lengths = roles
    .flatMap((entry) => entry.lines.map(({ text }) => text.length))
    .sort((one, other) => one - other);
  const usualLength = lengths[Math.floor(lengths.length / 2)] ?? 0;
  const jobs = roles.map((entry, at): Job => {
    const next = roles[at + 1];
    // In a career told in sentences they are its points too.
    const told = new Set(placesIn(entry.lines));
    const head = entry.from.filter((line) => !told.has(line)).map((line) => lines[line] ?? "");
    const beside = new Set(entry.from.flatMap((line) => onLine.get(line) ?? []));
    const timesBeside = [...beside].flatMap((other) => (other === entry ? [] : (other.period ?? [])));
    const isHeadless = next !== undefined && !(next.title && (next.period || next.organisation));
    const ofProjects = { hasProjects: Boolean(projects[at]?.length), isProject: ofOthers.has(entry) };
    return {
      entry,
      head,
      timesBeside,
      usualLength,
      isGapBelow: isHeadless || hasGapBelow(entry, next) || isJobBelow(entry, next),
      ...ofProjects,
    };
  });
  return jobs.map((job) => {
    const found = SIGNS.flatMap(([doubt, holds]) => (holds(job) ? doubt : []));
    if (isSetOtherwise(job, jobs)) found.push("torn");
    return [job.entry, [...new Set([...job.entry.doubts, ...found])]];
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
