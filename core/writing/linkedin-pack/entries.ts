// New descriptions for the profile's roles, and the projects that it lacks.
import type { LinkedInUpdatePack } from "../../contract/linkedin";
import { summedUpIn } from "../../evidence/same-work";
import { sentencesIn } from "../../text/words";
import { languageOf } from "../../wording/tidy";
import { linesOf } from "../lines";
import { asParagraph, withoutStop } from "../sentences";
import { linesOnProfile } from "./findings";
import { fullest } from "./fullest";
import { isAside } from "./main-job";
import { publicPartOf } from "./publishable";
import { type Guard, type Job, type Subject, says } from "./subject";

/** LinkedIn's own limit. */
const LONGEST_DESCRIPTION = 2_000;

const descriptionOf = ({ twin }: Job): string => twin?.lines.map(({ text }) => text).join("\n") ?? "";

/**
 * Adds lines as long as they fit. One that would pass the limit is skipped whole, and a shorter
 * one after it may still get in: at 1,990 characters a line of 20 would make 2,013 and is left
 * out, while one of 5 makes 1,998 and stays.
 */
function asPoints(lines: readonly string[]): string {
  return lines.reduce((text, line) => {
    const longer = `${text}${text && "\n"}• ${withoutStop(line)}`;
    return longer.length <= LONGEST_DESCRIPTION ? longer : text;
  }, "");
}

/** What the person has published there themselves stays, unless they took it back or the new lines say it. */
function stayingOf({ twin, publicLines }: Job, unconfirmed: readonly string[]): { text: string }[] {
  const isSaid = summedUpIn(publicLines.map(({ text }) => text));
  const isTakenBack = (text: string) => unconfirmed.some((one) => says(one, text) || says(text, one));
  return (twin?.lines ?? []).flatMap(({ text }) => {
    const sentences = sentencesIn(text).filter((sentence) => !isTakenBack(sentence));
    // "Aluminum and stainless" says nothing without the sentence before it.
    const end = sentences.findLastIndex((sentence) => !isSaid(sentence)) + 1;
    // Keeps everything up to the last sentence that the new lines do not say. If only the second
    // of three is unsaid, the first two stay and the third goes; if all are said, the index is -1,
    // `end` is 0 and the line is dropped.
    return end ? { text: asParagraph(sentences.slice(0, end)) } : [];
  });
}

export function experienceUpdates(subject: Subject): LinkedInUpdatePack["experienceUpdates"] {
  const { jobs, facts, unconfirmed = [] } = subject;
  // The language of the whole profile is passed along when a single description is judged below.
  const ofProfile = languageOf(linesOnProfile(subject).join("\n"), facts.language);
  return jobs.flatMap((job) => {
    // A side job that the profile does not list is not proposed as a new entry.
    if (!job.twin && isAside(job)) return [];
    const current = descriptionOf(job);
    // Nobody's English profile gets better by a German description.
    const isOtherLanguage = current !== "" && languageOf(current, ofProfile) !== facts.language;
    // `every` is also true of an empty list, so a job without public lines gets no suggestion
    // either.
    if (isOtherLanguage || job.publicLines.every(({ text }) => says(current, text))) return [];
    const lines = fullest([...stayingOf(job, unconfirmed), ...job.publicLines]);
    return { role: job.title, employer: job.organisation, current, suggested: asPoints(lines.map(({ text }) => text)) };
  });
}

export function projectsToAdd({ facts, profile }: Subject, passes: Guard): LinkedInUpdatePack["projectsToAdd"] {
  // The listed title is tested first, so a project without one cannot count as a match. Titles are
  // compared both ways, as either may be the longer.
  const isListed = (title: string) =>
    profile.projects.some((listed) => listed.title && (says(listed.title, title) || says(title, listed.title)));
  // Works on the public part of the facts, and each line must also pass the guard. A project with
  // no line left has an empty description and is filtered out at the end.
  return publicPartOf(facts)
    .sections.filter(({ kind }) => kind === "projects")
    .flatMap(({ entries }) => entries)
    .map((project) => ({
      title: project.title || project.organisation,
      description: asPoints(
        linesOf(project, facts.language).flatMap(({ text }) => (passes(text, "projects") ? text : [])),
      ),
    }))
    .filter(({ title, description }) => title && description && !isListed(title));
}
