// The headline and the About text. Each piece passes the guard or is left out.
import { proofIn, yearsWorked } from "../../evidence/career";
import { isSameOrganisation, nameOf } from "../../evidence/entries";
import { joined } from "../../evidence/linkedin/profile";
import { listed } from "../../evidence/quoting";
import { SELF_EMPLOYED } from "../../reading/words/job-titles";
import type { Guard } from "./guarded";
import { isCurrent, isPublicIn, type Job, type Line, lineOf, type Subject, says, strongestFirst } from "./subject";
import { INTRODUCTION } from "./words/introduction";

/** LinkedIn's own limits. */
const LONGEST_HEADLINE = 220;
const LONGEST_ABOUT = 2_600;

const LONGEST_RESULT_IN_HEADLINE = 110;
const LONGEST_HIGHLIGHT = 260;
const FEWEST_YEARS_NAMED = 3;
const MOST = { headlineSkills: 3, skills: 8, employers: 2, highlights: 4, highlightsOfAJob: 2, summary: 3, listed: 3 };

const employerOf = ({ organisation }: Job) => (SELF_EMPLOYED.test(organisation) ? "" : organisation);

/** Zero when they are not worth naming, or when the person's own summary counts them. */
export function yearsToName({ facts, now }: Subject): number {
  const years = yearsWorked(facts.roles, now);
  const isCounted = facts.summary.some(({ claim }) => /\b(?:years?|jahren?)\b|jährig|ปี/i.test(claim));
  return years >= FEWEST_YEARS_NAMED && !isCounted ? years : 0;
}

/** The strongest public lines of all jobs; a later job wins a tie. */
export function highlightsOf({ jobs, facts }: Subject): (Line & { job?: Job })[] {
  const ofJobs = jobs.flatMap((job) => job.publicLines.slice(0, MOST.highlightsOfAJob).map((line) => ({ ...line, job })));
  const others = [...facts.further, ...facts.sections.flatMap(({ entries }) => entries.flatMap(({ statements }) => statements))];
  const further = others.filter(isPublicIn(facts)).map((statement) => lineOf(statement, facts));
  const all = strongestFirst([...ofJobs, ...further]).filter(({ text }) => text.length <= LONGEST_HIGHLIGHT);
  const proving = all.filter(({ statement }) => proofIn(statement) > 0);
  return (proving.length > 1 ? proving : all).slice(0, MOST.highlights);
}

export function headlineOptions(subject: Subject, skills: readonly string[], passes: Guard): string[] {
  const { facts, jobs, profile, targetRole } = subject;
  const words = INTRODUCTION[facts.language];
  const job = jobs.find(({ title }) => title);
  const title = job?.title || facts.person.headline || facts.education[0]?.title;
  if (!title) return [];
  const topSkills = skills.filter((skill) => !says(title, skill)).slice(0, MOST.headlineSkills).join(" · ");
  const years = yearsToName(subject);
  // A result of another job would read as one of this title.
  const result = job?.publicLines.find(({ text, statement }) => statement.metric && text.length <= LONGEST_RESULT_IN_HEADLINE);
  const options = [
    [job && isCurrent(job) ? words.at(title, employerOf(job)) : title, topSkills],
    result && [title, result.text],
    years && [title, topSkills, words.years(years)],
    !years && topSkills && [title, topSkills],
    targetRole && !says(title, targetRole) && [title, topSkills, words.openTo(targetRole)],
  ].flatMap((parts) => (parts ? joined(parts, " | ") : []));
  return [...new Set(options)].filter(
    (text) => text.length <= LONGEST_HEADLINE && text !== profile.headline && passes("headline", text),
  );
}

function career(subject: Subject): string[] {
  const { facts, jobs } = subject;
  const words = INTRODUCTION[facts.language];
  const job = jobs.find(({ title }) => title);
  if (!job) return [];
  const employers = jobs
    .map(employerOf)
    .filter((name, at, all) => name && !isSameOrganisation(name, job.organisation) && all.findIndex((other) => isSameOrganisation(name, other)) === at)
    .slice(0, MOST.employers);
  const years = yearsToName(subject);
  return [
    (isCurrent(job) ? words.worksAs : words.workedAs)(job.title, employerOf(job)),
    employers.length ? words.workedAt(listed(employers, facts.language)) : "",
    years ? words.hasYears(years) : "",
  ];
}

export function aboutText(subject: Subject, skills: readonly string[], guard: Guard): string {
  const { facts, jobs, targetRole } = subject;
  const words = INTRODUCTION[facts.language];
  const passing = (texts: readonly string[]) => texts.filter((text) => text && guard("about", text));
  const labelled = (label: string, items: readonly string[], separator: string) =>
    items.length ? `${label} ${items.join(separator)}` : "";
  const summary = facts.summary.filter(isPublicIn(facts)).slice(0, MOST.summary);
  const highlights = highlightsOf(subject).filter(({ text }) => guard("about", text));
  const points = highlights.map(({ text, job }) => `• ${text}${job && employerOf(job) ? ` (${job.organisation})` : ""}`);
  const areResults = highlights.every(({ statement }) => statement.result || statement.metric);
  const paragraphs = [
    passing(summary.map(({ claim }) => claim)).join(" "),
    passing(career(subject)).join(" "),
    points.length ? [areResults ? words.results : words.duties, ...points].join("\n") : "",
    joined(
      [
        labelled(words.skills, skills.slice(0, MOST.skills), ", "),
        labelled(words.education, facts.education.slice(0, 1).map(nameOf), ""),
        labelled(words.certificates, facts.certificates.slice(0, MOST.listed), "; "),
        labelled(words.languages, facts.languages.length > 1 ? facts.languages.map(({ text }) => text) : [], ", "),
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
