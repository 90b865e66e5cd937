// The headline and the About text. Each piece is the person's own or passes the guard, or is left out.

import { nameOf } from "../../evidence/entries";
import { isObjective } from "../../evidence/objective";
import { kindOfHeading } from "../../reading/sections/heading-words";
import { joined } from "../../text/joined";
import type { LanguageCode } from "../../text/language";
import { sentencesIn } from "../../text/words";
import { isJobTitle, SELF_EMPLOYED } from "../../trades/titles";
import { capitalised } from "../../wording/rule";
import { atEmployer } from "../employers";
import { strongestFirst } from "../lines";
import { asParagraph } from "../sentences";
import { spokenTitle } from "../titles";
import type { ShownLine } from "./shown";
import { isDrivingLicence } from "./skills";
import { type Guard, isCurrent, type Job, type Subject, says } from "./subject";
import { INTRODUCTION } from "./words/introduction";

/** LinkedIn's own limits. */
const LONGEST_HEADLINE = 220;
const LONGEST_ABOUT = 2_600;

const LONGEST_HIGHLIGHT = 260;
const MOST = { headlineSkills: 3, skills: 8, ofMainJob: 3, ofOtherJobs: 2, listed: 3 };
/** What somebody did earlier introduces nobody. */
const YEARS_TOLD = 10;

export type Highlight = ShownLine & { job: Job };

/** What the main job shows best, and what was achieved in others not long ago. */
export function highlightsOf({ jobs, mainJob, now }: Subject): Highlight[] {
  const linesOf = (job: Job) =>
    strongestFirst(job.publicLines)
      .filter(({ text }) => text.length <= LONGEST_HIGHLIGHT)
      .map((line): Highlight => ({ ...line, job }))
      .sort((one, other) => Number(other.isAnswer) - Number(one.isAnswer));
  const isRecent = ({ period }: Job) => (period?.end.y ?? now.getFullYear()) > now.getFullYear() - YEARS_TOLD;
  const achievedIn = (job: Job) => linesOf(job).filter(({ hasResult, hasFigure }) => hasResult || hasFigure);
  const others = jobs.filter((job) => job !== mainJob && isRecent(job)).flatMap((job) => achievedIn(job).slice(0, 1));
  return [...(mainJob ? linesOf(mainJob) : []).slice(0, MOST.ofMainJob), ...others.slice(0, MOST.ofOtherJobs)];
}

/** "at Harbour Foods"; what stands in an employer's place beside "self-employed" is a town. */
const atWork = ({ organisation, notes }: Job, language: LanguageCode) =>
  SELF_EMPLOYED.test(notes.join()) ? "" : atEmployer(organisation, language);

export function headlineOptions(subject: Subject, skills: readonly string[], passes: Guard): string[] {
  const { facts, mainJob: job, profile, targetRole } = subject;
  const words = INTRODUCTION[facts.language];
  const title = spokenTitle(job?.title ?? "", facts.language) || job?.title || facts.person.headline;
  // "Head Chef, Edinburgh" is the title with a town.
  const headline = facts.person.headline.startsWith(`${title}, `) ? title : facts.person.headline;
  const topSkills = skills
    .filter((skill) => !says(title, skill))
    .slice(0, MOST.headlineSkills)
    .join(" · ");
  const employer = job && isCurrent(job) ? atWork(job, facts.language) : "";
  const options = [
    employer && [`${title} ${employer}`, topSkills],
    // How the person heads their own résumé, when that says more than the title of their job.
    [isJobTitle(headline) && !says(title, headline) ? headline : title, topSkills],
    targetRole &&
      ![title, headline].some((own) => says(own, targetRole)) && [title, topSkills, words.openTo(targetRole)],
  ].flatMap((parts) => (parts ? joined(parts, " | ") : []));
  return [...new Set(options)].filter(
    (text) => text && text.length <= LONGEST_HEADLINE && text !== profile.headline && passes(text, "headline"),
  );
}

/** Without what the person tells one employer about the job that they want. */
const introductionIn = ({ shown }: Subject): string =>
  asParagraph(sentencesIn(shown.summary).filter((sentence) => !isObjective(sentence)));

function formerWork({ facts, mainJob: job }: Subject): string {
  const title = spokenTitle(job?.title ?? "", facts.language);
  if (!job || !title || isCurrent(job)) return "";
  return asParagraph([joined([INTRODUCTION[facts.language].workedAs(title), atWork(job, facts.language)], " ")]);
}

/** A paragraph for each job that has a highlight. */
function workShown(subject: Subject): string[] {
  const { facts, jobs } = subject;
  const highlights = highlightsOf(subject);
  return [...new Set(highlights.map(({ job }) => job))].map((job) => {
    const points = highlights.filter((line) => line.job === job).map(({ text }) => `• ${text}`);
    const isOnly = jobs.filter(({ organisation }) => organisation === job.organisation).length === 1;
    const place = isOnly && capitalised(atWork(job, facts.language));
    return [`${place || nameOf(job)}:`, ...points].join("\n");
  });
}

/** "Sprachen: Deutsch, Türkisch" among the certificates is no certificate; it is listed as what it is. */
const isOfOtherList = (text: string) => {
  const [label = "", items] = text.split(": ");
  return items !== undefined && kindOfHeading(label) !== null;
};

export function aboutText(subject: Subject, skills: readonly string[]): string {
  const { facts, jobs, shown, targetRole } = subject;
  const words = INTRODUCTION[facts.language];
  const labelled = (label: string, items: readonly string[], separator: string) =>
    items.length ? `${label} ${items.join(separator)}` : "";
  const languages = shown.languages.filter((text) => !isDrivingLicence(text));
  const hasCommas = languages.some((text) => /[,:]/.test(text.replace(/\(.*?\)/g, "")));
  const certificates = shown.certificates
    .filter((name) => !isDrivingLicence(name) && !isOfOtherList(name))
    .slice(0, MOST.listed);
  const told = [introductionIn(subject) || formerWork(subject), ...workShown(subject)].filter(Boolean);
  if (!told.length) return "";
  const paragraphs = [
    ...told,
    joined(
      [
        labelled(words.skills, skills.length > 1 ? skills.slice(0, MOST.skills) : [], ", "),
        labelled(words.certificates, certificates, "; "),
        labelled(words.languages, languages, hasCommas ? "; " : ", "),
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
