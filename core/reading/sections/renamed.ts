// Headings that say one thing above lines that say another.

import { isJobTitle, UNPAID } from "../../trades/titles";
import { datesIn, lasts } from "../dates";
import { entriesIn, type Habits } from "../entries/entries";
import { OF_WORK } from "../entries/names";
import { careerTold } from "../entries/told-careers";
import { type Line, withText, wordsOf } from "../lines/line";
import type { Entry, Heading, SectionKind } from "../reading";
import { areStudies } from "../studies";
import { smallWordsIn } from "../words/capitals";
import { isSchool } from "../words/organisations";
import {
  headsAim,
  headsAnythingBeside,
  headsExperience,
  headsSideWork,
  headsSomeWork,
  kindOfHeading,
  tellsPlacement,
} from "./heading-words";
import { LONGEST_DETAIL } from "./of-person";
import type { Section } from "./sections";

interface Renaming {
  from: SectionKind;
  to: SectionKind;
  isMeant: (section: Section, all: readonly Section[], habits: Habits) => boolean;
  linesOf?: (lines: readonly Line[]) => Line[];
  /** Its owner is asked whether it is so. */
  isGuess?: (heading: string) => boolean;
}

/** Each finds the sections as those before it have left them. */
const RENAMINGS: readonly Renaming[] = [
  { from: "summary", to: "experience", isMeant: tellsCareer, linesOf: (lines) => careerTold(lines) ?? [...lines] },
  { from: "other", to: "experience", isMeant: tellsCareer, linesOf: (lines) => careerTold(lines) ?? [...lines] },
  { from: "other", to: "summary", isMeant: sumsUp },
  { from: "experience", to: "other", isMeant: isBesideCareer },
  { from: "education", to: "certificates", isMeant: listsPapers },
  { from: "summary", to: "other", isMeant: isAsideOfSummary, linesOf: asOneText },
  { from: "other", to: "experience", isMeant: isOnlyWork },
  { from: "other", to: "experience", isMeant: isFurtherWork },
  { from: "interests", to: "experience", isMeant: isWorkBeside },
  { from: "projects", to: "experience", isMeant: areAssignments, isGuess: (heading) => !headsExperience(heading) },
];

export const withKindsMeant = (sections: readonly Section[], habits: Habits): readonly Section[] =>
  RENAMINGS.reduce(
    (all, { from, to, isMeant, linesOf = (lines) => [...lines], isGuess }) =>
      all.map((section) =>
        section.heading?.kind === from && isMeant(section, all, habits)
          ? {
              heading: { ...section.heading, kind: to },
              lines: linesOf(section.lines),
              ...(isGuess?.(section.heading.text) && { isGuessed: true }),
            }
          : section,
      ),
    sections,
  );

/** "About my work" above a paragraph for each job */
function tellsCareer({ lines }: Section, all: readonly Section[]): boolean {
  const jobs = careerTold(lines)?.filter(({ mark }) => !mark) ?? [];
  return jobs.length > 1 && !all.some(({ heading }) => heading?.kind === "experience");
}

/** "Who I am", "Kurz gesagt": sentences under the first heading below the name sum somebody up, whatever it says. */
function sumsUp(section: Section, all: readonly Section[]): boolean {
  const isText = (line: Line) => !line.mark && line.cells.length === 1 && !datesIn(wordsOf(line)).length;
  return (
    section === all.find(({ heading }) => heading && heading.kind !== "contact") &&
    !all.some(({ heading }) => heading?.kind === "summary") &&
    section.lines.every(isText) &&
    section.lines.some((line) => wordsOf(line).length > LONGEST_DETAIL && smallWordsIn(wordsOf(line)) > 6)
  );
}

/**
 * Internships and side jobs keep the heading that their owner gave them, unless there is no other work, or each of them says
 * like any job what it was, for whom and when.
 */
function isBesideCareer(section: Section, all: readonly Section[], habits: Habits): boolean {
  const { heading } = section;
  const isCareer = (one: Heading | null) =>
    one?.kind === "experience" && !headsSideWork(one.text) && !headsSomeWork(one.text);
  if (!heading || !headsSideWork(heading.text) || !all.some((other) => isCareer(other.heading))) return false;
  const areToLearn = tellsPlacement(heading.text) && !headsSomeWork(heading.text);
  const jobs = jobsIn(section, habits);
  const isWhole = ({ title, organisation, period }: Entry) =>
    period !== null && organisation !== "" && (areToLearn ? tellsPlacement(title) : isJobTitle(title));
  return !jobs.length || !jobs.every(isWhole);
}

/** "Qualifications and Training" above a list of papers is not the "Education" that names the schools below a heading of its own. */
function listsPapers(section: Section, all: readonly Section[]): boolean {
  const schoolsIn = ({ lines }: Section) => lines.filter((line) => isSchool(wordsOf(line))).length;
  const hasSchools = (one: Section) => one.heading?.kind === "education" && !isList(one) && schoolsIn(one) > 0;
  return isList(section) && schoolsIn(section) < section.lines.length / 2 && all.some(hasSchools);
}

const isList = ({ lines }: Section) => lines.length > 1 && lines.every(({ mark }) => mark);

/** An "Objective" beside a "Summary" is no sentence of it, nor is the list below "What I do". */
function isAsideOfSummary(section: Section, all: readonly Section[]): boolean {
  const isAim = ({ heading }: Section) => heading !== null && headsAim(heading.text);
  const isSummary = ({ heading, lines }: Section) => heading?.kind === "summary" && lines.length > 0;
  const isMainBeside = (other: Section) =>
    other !== section && isSummary(other) && !isAim(other) && (isAim(section) || (isList(section) && !isList(other)));
  return isSummary(section) && all.some(isMainBeside);
}

/** The sentences of a text may have a line each; a list has marks. */
function asOneText(lines: readonly Line[]): Line[] {
  const [first] = lines;
  const cell = first?.cells[0];
  if (!first || !cell || lines.some(({ mark, cells }) => mark || cells.length > 1)) return [...lines];
  const text = lines.map(wordsOf).join(" ");
  return [{ ...first, cells: [withText(cell, text)], from: lines.flatMap(({ from }) => from) }];
}

const jobsIn = ({ lines }: Section, habits: Habits) => entriesIn(lines, OF_WORK, habits).entries;
const isJob = ({ title, period }: Entry) => isJobTitle(title) && period !== null && lasts(period);

/** "Venue work": without a heading for work, the first with jobs that lasted is one. */
function isOnlyWork(section: Section, all: readonly Section[], habits: Habits): boolean {
  if (all.some(({ heading }) => heading?.kind === "experience")) return false;
  const hasJobs = (one: Section) => {
    const jobs = one.heading?.kind === "other" ? jobsIn(one, habits) : [];
    return jobs.length > 1 && 2 * jobs.filter(isJob).length > jobs.length;
  };
  return hasJobs(section) && section === all.find(hasJobs);
}

/** "Behind the bar", below "Work Experience": each entry names an employer and a time, and most a job that lasted. */
function isFurtherWork(section: Section, _: readonly Section[], habits: Habits): boolean {
  return section.heading !== null && !kindOfHeading(section.heading.text) && areJobs(section, habits);
}

function areJobs(section: Section, habits: Habits): boolean {
  const jobs = jobsIn(section, habits);
  const isWhole = ({ title, organisation, period }: Entry) => title && organisation && period && !UNPAID.test(title);
  return !areStudies(jobs) && jobs.length > 0 && jobs.every(isWhole) && 2 * jobs.filter(isJob).length >= jobs.length;
}

/** "Nebenbei" heads hobbies as often as jobs beside the studies. */
function isWorkBeside(section: Section, _: readonly Section[], habits: Habits): boolean {
  return section.heading !== null && headsAnythingBeside(section.heading.text) && areJobs(section, habits);
}

/** "Scrum Master, Stadtwerke Heilbronn": the projects of a freelancer are their jobs, whoever has a role in each. */
function areAssignments(section: Section, _: readonly Section[], habits: Habits): boolean {
  const jobs = jobsIn(section, habits);
  return jobs.length > 1 && jobs.every((job) => isJob(job) && job.organisation !== "");
}
