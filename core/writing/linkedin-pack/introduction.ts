// The headline and the About text. Each piece is the person's own or passes the guard, or is left out.

import { nameOf } from "../../evidence/entries";
import { isObjective } from "../../evidence/objective";
import { joined } from "../../text/joined";
import { sentencesIn } from "../../text/words";
import { skillOf } from "../../trades/skills/vocabulary";
import { isJobTitle } from "../../trades/titles";
import { capitalised } from "../../wording/rule";
import { atEmployer } from "../employers";
import type { Line } from "../lines";
import { asParagraph, withoutStop } from "../sentences";
import { BEGINNER } from "../terms";
import { spokenTitle } from "../titles";
import { isDrivingLicence } from "./skills";
import { type Guard, isCurrent, isPublicIn, type Job, type Subject, says } from "./subject";
import { INTRODUCTION } from "./words/introduction";

/** LinkedIn's own limits. */
const LONGEST_HEADLINE = 220;
const LONGEST_ABOUT = 2_600;

const LONGEST_HIGHLIGHT = 260;
const MOST = { headlineSkills: 3, skills: 8, highlights: 4, highlightsOfAJob: 2, listed: 3 };

const leadingJob = (jobs: readonly Job[]) => jobs.find(({ title }) => title);

/** The strongest public lines of all jobs; a later job wins a tie. */
export function highlightsOf({ jobs }: Subject): (Line & { job: Job })[] {
  const all = jobs
    .flatMap((job) => job.publicLines.slice(0, MOST.highlightsOfAJob).map((line) => ({ ...line, job })))
    .filter(({ text }) => text.length <= LONGEST_HIGHLIGHT)
    .sort((one, other) => other.strength - one.strength);
  const proving = all.filter(({ hasResult, hasFigure }) => hasResult || hasFigure);
  return (proving.length > 1 ? proving : all).slice(0, MOST.highlights);
}

export function headlineOptions(subject: Subject, skills: readonly string[], passes: Guard): string[] {
  const { facts, jobs, profile, targetRole } = subject;
  const words = INTRODUCTION[facts.language];
  const job = leadingJob(jobs);
  const { headline } = facts.person;
  const title = spokenTitle(job?.title ?? "", facts.language) || job?.title || headline;
  // A list may hold anything ("tablet for work reports"); here stands only what people search for.
  const topSkills = skills
    .filter((skill) => skillOf(skill) && !BEGINNER.test(skill) && !says(title, skill))
    .slice(0, MOST.headlineSkills)
    .join(" · ");
  const employer = job && isCurrent(job) ? atEmployer(job.organisation, facts.language) : "";
  const options = [
    [joined([title, employer], " "), topSkills],
    [title, topSkills],
    // How the person heads their own résumé, when that says more than the title of their job.
    isJobTitle(headline) && !says(title, headline) && [headline, topSkills],
    targetRole &&
      ![title, headline].some((own) => says(own, targetRole)) && [title, topSkills, words.openTo(targetRole)],
  ].flatMap((parts) => (parts ? joined(parts, " | ") : []));
  return [...new Set(options)].filter(
    (text) => text && text.length <= LONGEST_HEADLINE && text !== profile.headline && passes(text, "headline"),
  );
}

/** The person's own words, but for what they tell one employer about the job that they want. */
function ownIntroduction({ facts }: Subject): string {
  const told = facts.summary.filter(isPublicIn(facts)).flatMap(({ claim }) => sentencesIn(claim));
  return asParagraph(told.filter((sentence) => !isObjective(sentence)));
}

function latestWork({ facts, jobs }: Subject): string {
  const words = INTRODUCTION[facts.language];
  const job = leadingJob(jobs);
  const title = spokenTitle(job?.title ?? "", facts.language);
  const says = job && title && (isCurrent(job) ? words.worksAs(title) : words.workedAs(title));
  return says ? asParagraph([joined([says, atEmployer(job.organisation, facts.language)], " ")]) : "";
}

/** A paragraph for each job that has a highlight, the newest first. */
function workShown(subject: Subject, passes: Guard): string[] {
  const { facts, jobs } = subject;
  const highlights = highlightsOf(subject).filter(({ text }) => passes(text, "about"));
  return jobs.flatMap((job) => {
    const points = highlights.filter((line) => line.job === job).map(({ text }) => `• ${withoutStop(text)}`);
    const place = capitalised(atEmployer(job.organisation, facts.language)) || job.organisation || job.title;
    const isOnly = jobs.filter(({ organisation }) => organisation === job.organisation).length === 1;
    return points.length ? [`${isOnly ? place : nameOf(job)}:`, ...points].join("\n") : [];
  });
}

export function aboutText(subject: Subject, skills: readonly string[], passes: Guard): string {
  const { facts, jobs, targetRole } = subject;
  const words = INTRODUCTION[facts.language];
  const labelled = (label: string, items: readonly string[], separator: string) =>
    items.length > 1 ? `${label} ${items.join(separator)}` : "";
  const paragraphs = [
    ownIntroduction(subject) || latestWork(subject),
    ...workShown(subject, passes),
    joined(
      [
        labelled(words.skills, skills.slice(0, MOST.skills), ", "),
        labelled(
          words.certificates,
          facts.certificates.filter((name) => !isDrivingLicence(name)).slice(0, MOST.listed),
          "; ",
        ),
        labelled(
          words.languages,
          facts.languages.map(({ text }) => text),
          ", ",
        ),
      ],
      "\n",
    ),
    // Somebody in work may not want their employer to read this.
    targetRole && !jobs.some(isCurrent) ? words.seeks(targetRole) : "",
  ];
  return paragraphs.reduce((about, paragraph) => {
    const longer = joined([about, paragraph], "\n\n");
    return longer.length <= LONGEST_ABOUT ? longer : about;
  }, "");
}
