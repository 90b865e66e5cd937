// New descriptions for the profile's roles, and the projects that it lacks.
import type { LinkedInUpdatePack } from "../../contract/linkedin";
import { linesOf } from "../lines";
import { withoutStop } from "../sentences";
import { isAside } from "./main-job";
import { isPublicIn, publicPartOf } from "./publishable";
import { type Guard, type Job, type Subject, says } from "./subject";

/** LinkedIn's own limit. */
const LONGEST_DESCRIPTION = 2_000;

const descriptionOf = ({ twin }: Job): string => twin?.lines.map(({ text }) => text).join("\n") ?? "";

function asPoints(lines: readonly string[]): string {
  return lines.reduce((text, line) => {
    const longer = `${text}${text && "\n"}• ${withoutStop(line)}`;
    return longer.length <= LONGEST_DESCRIPTION ? longer : text;
  }, "");
}

export function experienceUpdates({ jobs, facts }: Subject): LinkedInUpdatePack["experienceUpdates"] {
  return jobs.flatMap((job) => {
    if (!job.twin && isAside(job)) return [];
    const current = descriptionOf(job);
    // What the person has published there themselves stays.
    const published = job.statements.filter((one) => !isPublicIn(facts)(one) && says(current, one.claim));
    const lines = [...job.publicLines.map(({ text }) => text), ...published.map(({ claim }) => claim)];
    if (lines.every((text) => says(current, text))) return [];
    return { role: job.title, employer: job.organisation, current, suggested: asPoints(lines) };
  });
}

export function projectsToAdd({ facts, profile }: Subject, passes: Guard): LinkedInUpdatePack["projectsToAdd"] {
  const isListed = (title: string) =>
    profile.projects.some((listed) => listed.title && (says(listed.title, title) || says(title, listed.title)));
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
