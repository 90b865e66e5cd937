// What of a job may have been lost, invented or cut in the wrong place: its owner is asked to look there.
import type { Doubt } from "../contract/career";
import { datesIn, lasts } from "../reading/dates";
import { isWithin } from "../reading/entries/positions";
import type { Entry, Period, Reading } from "../reading/reading";
import { isDegree, isEmployer, isSchool } from "../reading/words/organisations";
import { APPRENTICE, isJobTitle, TIME_OFF } from "../trades/titles";
import { areNamesTorn, isTorn, lacksEmployer } from "./doubted-names";
import { arePointsCutWrongly, namesTimeOff, tellsOfOtherJob, usualLengthIn } from "./doubted-points";
import { jobsAboveGaps, jobsAboveLostTimes } from "./lost-jobs";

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

const A_FEW = 0.4;
/** The jobs of a résumé are set alike: those few that are not were often read wrongly. */
function fewOf(roles: readonly Entry[], isSo: (entry: Entry) => boolean): Set<Entry> {
  const jobs = roles.filter(({ title }) => !TIME_OFF.test(title));
  const found = jobs.filter(isSo);
  return new Set(found.length < A_FEW * jobs.length ? found : []);
}

/** "2015 – 2017 and 2019 – 2020" */
const isSeveralTimes = (period: Period | null) => (period?.written.match(/\d{4}/g)?.length ?? 0) > 2;
/** A time that no job has; the whole time with an employer is none. */
const datesOther = (line: string, times: readonly Period[]) =>
  !namesTimeOff(line) &&
  datesIn(line).some(({ isRange, period }) => isRange && !times.some((time) => isWithin(time, period)));

/** "Diploma, Okapi College, 2014" */
const isStudy = ({ title, organisation, lines }: Entry) =>
  !lines.length && isDegree(title) && isSchool(organisation) && !APPRENTICE.test(title);

export function doubtsOfJobs(reading: Reading): [Entry, Doubt[]][] {
  const { roles, lines } = reading;
  const times = roles.flatMap(({ period }) => period ?? []);
  const usualLength = usualLengthIn(roles);
  const aboveLost = new Set([...jobsAboveGaps(reading), ...jobsAboveLostTimes(reading)]);
  const withoutEmployer = fewOf(roles, ({ organisation }) => !organisation);
  const inSmallLetters = fewOf(roles, ({ title }) => /^\p{Ll}/u.test(title));
  const projects = roles.map((_, at) => projectsBelow(at, roles));
  const ofOthers = new Set(projects.flat());
  return roles.map((entry, at) => {
    // In a career told in sentences they are its points too.
    const told = new Set(entry.lines.flatMap(({ from }) => from));
    const head = entry.from.filter((line) => !told.has(line)).map((line) => lines[line] ?? "");
    const signs: [Doubt, boolean][] = [
      ["title", !entry.title],
      ["organisation", lacksEmployer(entry) || withoutEmployer.has(entry)],
      ["torn", areNamesTorn(entry) || inSmallLetters.has(entry)],
      [
        "several",
        isSeveralTimes(entry.period) || head.some((line) => datesOther(line, times)) || tellsOfOtherJob(entry),
      ],
      ["lines", aboveLost.has(entry) || arePointsCutWrongly(entry, usualLength) || Boolean(projects[at]?.length)],
      ["section", ofOthers.has(entry) || isStudy(entry)],
    ];
    return [entry, [...new Set([...entry.doubts, ...signs.flatMap(([doubt, holds]) => (holds ? doubt : []))])]];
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
