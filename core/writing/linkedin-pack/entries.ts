// New descriptions for the profile's roles, and the projects that it lacks.
import type { LinkedInUpdatePack } from "../../contract/linkedin";
import { fieldsOf } from "../../evidence/cards";
import { type Line, linesOf } from "../lines";
import { withoutStop } from "../sentences";
import { type Guard, isPublicIn, type Job, publicLinesOf, type Subject, says } from "./subject";

/** LinkedIn's own limit. */
const LONGEST_DESCRIPTION = 2_000;

const descriptionOf = ({ twin }: Job): string => twin?.lines.map(({ text }) => text).join("\n") ?? "";

function asPoints(lines: readonly Line[]): string {
  return lines.reduce((text, line) => {
    const longer = `${text}${text && "\n"}• ${withoutStop(line.text)}`;
    return longer.length <= LONGEST_DESCRIPTION ? longer : text;
  }, "");
}

export function experienceUpdates({ jobs, facts }: Subject, passes: Guard): LinkedInUpdatePack["experienceUpdates"] {
  return jobs.flatMap((job) => {
    const current = descriptionOf(job);
    // A confirmed line that the person has published there themselves stays, but without what they told us about it.
    const statements = job.statements.flatMap((statement) => {
      if (isPublicIn(facts)(statement)) return statement;
      return says(current, statement.claim) ? { ...statement, ...fieldsOf(statement.claim), answers: [] } : [];
    });
    const lines = linesOf({ ...job, statements }, facts.language).filter(({ text }) => passes(text, "experience"));
    if (lines.every(({ text }) => says(current, text))) return [];
    return { role: job.title, employer: job.organisation, current, suggested: asPoints(lines) };
  });
}

export function projectsToAdd({ facts, profile }: Subject, passes: Guard): LinkedInUpdatePack["projectsToAdd"] {
  const isListed = (title: string) =>
    profile.projects.some((listed) => listed.title && (says(listed.title, title) || says(title, listed.title)));
  return facts.sections
    .filter(({ kind }) => kind === "projects")
    .flatMap(({ entries }) => entries)
    .map((project) => ({
      title: project.title || project.organisation,
      description: asPoints(publicLinesOf(project, facts).filter(({ text }) => passes(text, "projects"))),
    }))
    .filter(({ title, description }) => title && description && !isListed(title));
}
