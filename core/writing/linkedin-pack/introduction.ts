// The headline and the About text. Each piece passes the guard or is left out.

import { genericPhrases } from "../../ats/wording";
import { kindOfClaim } from "../../evidence/card-kind";
import { yearsWorked } from "../../evidence/career";
import { nameOf } from "../../evidence/entries";
import { joined } from "../../text/joined";
import type { LanguageCode } from "../../text/language";
import { atsNorm } from "../../text/plain";
import { isThai } from "../../text/thai";
import { isJobTitle } from "../../trades/titles";
import { capitalised, uncapitalised } from "../../wording/rule";
import { kindredRoles } from "../career";
import { atEmployer } from "../employers";
import { hasFigure, hasVerb, type Line, standsAlone } from "../lines";
import { asParagraph, withoutStop } from "../sentences";
import { spokenTitle } from "../summary/opening";
import { coreOf } from "../summary/summary";
import { isDrivingLicence } from "./skills";
import { type Guard, isCurrent, isPublicIn, type Job, publicLinesOf, type Subject, says } from "./subject";
import { INTRODUCTION } from "./words/introduction";

/** LinkedIn's own limits. */
const LONGEST_HEADLINE = 220;
const LONGEST_ABOUT = 2_600;

const LONGEST_RESULT_IN_HEADLINE = 110;
const LONGEST_HIGHLIGHT = 260;
const FEWEST_YEARS_NAMED = 3;
const MOST = { headlineSkills: 3, skills: 8, highlights: 4, highlightsOfAJob: 2, summary: 3, listed: 3 };

/** Somebody speaks of themselves: a sentence of a text, and no point in a list. */
const SPEAKS = /(?<!\p{L})(?:I|I['’]\p{L}+|my|ich|mein\p{L}{0,2})(?!\p{L})/iu;

/** What a résumé says to one employer about the job that is wanted is not for everybody's eyes. */
const OBJECTIVE = /^To \p{Ll}|\b(?:seeking|looking for|suche|strebe)\b|ต้องการ|มองหา/iu;

const leadingJob = (jobs: readonly Job[]) => jobs.find(({ title }) => title);

/** The years in the work of the newest job. Zero when they are not worth naming, or when the person's own summary counts them. */
export function yearsToName({ facts, jobs, now }: Subject): number {
  const job = leadingJob(jobs);
  const years = job ? yearsWorked(kindredRoles(job, jobs), now) : 0;
  const isCounted = facts.summary.some(({ claim }) => /\b(?:years?|jahren?)\b|jährig|ประสบการณ์/i.test(claim));
  return years >= FEWEST_YEARS_NAMED && !isCounted ? years : 0;
}

/** The strongest public lines of all jobs; a later job wins a tie. */
export function highlightsOf({ jobs, facts }: Subject): (Line & { job?: Job })[] {
  const ofJobs = jobs.flatMap((job) =>
    job.publicLines
      .filter(standsAlone)
      .slice(0, MOST.highlightsOfAJob)
      .map((line) => ({ ...line, job })),
  );
  // "Driving licence B, own car" is true, and no work.
  const others = [{ statements: facts.further, period: null }, ...facts.sections.flatMap(({ entries }) => entries)].map(
    ({ statements, period }) => ({
      statements: statements.filter(({ claim }) => !kindOfClaim(claim) && !SPEAKS.test(claim)),
      period,
    }),
  );
  const all = [...ofJobs, ...others.flatMap((entry) => publicLinesOf(entry, facts).filter(standsAlone))]
    .filter(({ text }) => text.length <= LONGEST_HIGHLIGHT)
    .sort((one, other) => other.strength - one.strength);
  const proving = all.filter(({ hasResult, hasFigure }) => hasResult || hasFigure);
  return (proving.length > 1 ? proving : all).slice(0, MOST.highlights);
}

export function headlineOptions(subject: Subject, skills: readonly string[], passes: Guard): string[] {
  const { facts, jobs, profile, targetRole } = subject;
  const words = INTRODUCTION[facts.language];
  const job = leadingJob(jobs);
  const title = spokenTitle(job?.title ?? "", facts.language) || job?.title || facts.person.headline;
  const topSkills = skills
    .filter((skill) => !says(title, skill))
    .slice(0, MOST.headlineSkills)
    .join(" · ");
  const { headline } = facts.person;
  const years = yearsToName(subject);
  // A result of another job would read as one of this title.
  const result = job?.publicLines
    .filter((line) => line.hasResult && standsAlone(line))
    .map(({ text }) => coreOf(text))
    .find((text) => hasFigure(text) && text.length <= LONGEST_RESULT_IN_HEADLINE);
  const employer = job && isCurrent(job) ? atEmployer(job.organisation, facts.language) : "";
  const options = [
    [joined([title, employer], " "), topSkills],
    result && [title, result],
    years && [title, topSkills, words.years(years)],
    !years && topSkills && [title, topSkills],
    // How the person heads their own résumé, when that says more than the title of their job.
    isJobTitle(headline) && headline.length > 4 && !says(title, headline) && [headline, topSkills],
    targetRole &&
      ![title, headline].some((own) => says(own, targetRole)) && [title, topSkills, words.openTo(targetRole)],
  ].flatMap((parts) => (parts ? joined(parts, " | ") : []));
  return [...new Set(options)].filter(
    (text) => text && text.length <= LONGEST_HEADLINE && text !== profile.headline && passes(text, "headline"),
  );
}

/** What describes a person after the title of their trade: "Plasterer with 25 years on site". */
const GOES_ON = / (?:with|who|in|for|mit|für|im) /;

/** A résumé introduces its owner without a verb, which a profile that speaks as "I" cannot. */
function wholeSentence(text: string, language: LanguageCode): string | undefined {
  if (isThai(text) || SPEAKS.test(text)) return text;
  const at = text.search(GOES_ON);
  if (at < 0 || !isJobTitle(text.slice(0, at)))
    return hasVerb(text) && !isJobTitle(text.split(/[,.]/)[0] ?? "") ? text : undefined;
  if (language === "de") return `Ich bin ${text}`;
  // "Time served plasterer", but "Sous Chef" and "IT technician".
  const title = /^\p{Lu}\p{Ll}+ (?:\p{Ll}|$)/u.test(text) ? uncapitalised(text) : text;
  return `I am ${/^[aeiou]/i.test(text) ? "an" : "a"} ${title}`;
}

function career(subject: Subject): string[] {
  const { facts, jobs } = subject;
  const words = INTRODUCTION[facts.language];
  const job = leadingJob(jobs);
  const title = spokenTitle(job?.title ?? "", facts.language);
  if (!job || !title) return [];
  const years = yearsToName(subject);
  return [
    joined(
      [isCurrent(job) ? words.worksAs(title) : words.workedAs(title), atEmployer(job.organisation, facts.language)],
      " ",
    ),
    years ? words.hasYears(years) : "",
  ];
}

/** A paragraph for each job that has a highlight, the newest first, and one for what belongs to no job. */
function workShown(subject: Subject, passes: Guard): string[] {
  const { facts, jobs } = subject;
  const highlights = highlightsOf(subject).filter(({ text }) => passes(text, "about"));
  return [...jobs, undefined].flatMap((job) => {
    const points = highlights.filter((line) => line.job === job).map(({ text }) => `• ${withoutStop(text)}`);
    const place = job && (capitalised(atEmployer(job.organisation, facts.language)) || job.organisation || job.title);
    const isOnly = jobs.filter(({ organisation }) => organisation === job?.organisation).length === 1;
    const head = job ? `${isOnly ? place : nameOf(job)}:` : INTRODUCTION[facts.language].further;
    return points.length ? [head, ...points].join("\n") : [];
  });
}

export function aboutText(subject: Subject, skills: readonly string[], passes: Guard): string {
  const { facts, jobs, targetRole } = subject;
  const words = INTRODUCTION[facts.language];
  const passing = (texts: readonly string[]) => texts.filter((text) => text && passes(text, "about"));
  const labelled = (label: string, items: readonly string[], separator: string) =>
    items.length ? `${label} ${items.join(separator)}` : "";
  const summary = facts.summary
    .filter(isPublicIn(facts))
    .filter(({ claim }) => !OBJECTIVE.test(claim) && (hasFigure(claim) || !genericPhrases(atsNorm(claim)).length))
    .flatMap(({ claim }) => wholeSentence(claim, facts.language) ?? [])
    .slice(0, MOST.summary);
  const paragraphs = [
    asParagraph(passing(summary)),
    asParagraph(passing(career(subject))),
    ...workShown(subject, passes),
    joined(
      [
        labelled(words.skills, passing(skills.slice(0, MOST.skills)), ", "),
        labelled(
          words.certificates,
          facts.certificates.filter((name) => !isDrivingLicence(name)).slice(0, MOST.listed),
          "; ",
        ),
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
