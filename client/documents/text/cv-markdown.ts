/*
 * Turns a CV record into Markdown. ceCvMarkdown walks SECTIONS, asks each entry for its content
 * and puts a heading on what is not empty; blocks then joins the parts with blank lines. Empty
 * strings are the common signal for "leave this out", so a new section has to return "" when it
 * has nothing to say.
 */
import type { CvRecord, CvSectionKey } from "../../../core/contract/resume";
import { cvHeading, filled, projectsShown } from "../../../core/resume/cv-page";

export const listed = (items: readonly string[] | undefined) =>
  filled(items)
    .map((item) => `- ${item}`)
    .join("\n");

/** One blank line between the parts that are not empty. */
export const blocks = (parts: readonly string[]) => filled(parts).join("\n\n");

/**
 * Groups take precedence over coreSkills. Without groups, skills become one line, "Rye, Spelt",
 * unless one of them holds a comma: joined by commas, "Bread: Rye, Spelt" and "Tools: Excel" could
 * not be told apart, so they become a list.
 */
function competencies({ skillGroups = [], coreSkills }: CvRecord): string {
  // A group that was flattened into one skill has commas of its own.
  if (!skillGroups.length && coreSkills?.some((skill) => skill.includes(","))) return listed(coreSkills);
  if (!skillGroups.length) return filled(coreSkills).join(", ");
  return listed(skillGroups.map(({ group, items }) => `**${group}:** ${filled(items).join(", ")}`));
}

function experience({ experience: roles = [] }: CvRecord): string {
  return blocks(
    roles.map(({ title, company, location, dates, bullets }) => {
      const where = filled([location, dates]).join(" · ");
      // The place and dates stand directly below the title, as one block with it. trimEnd removes
      // the line breaks that are left over when a role has no bullets.
      return `### ${filled([title, company]).join(" — ")}\n${where}\n\n${listed(bullets)}`.trimEnd();
    }),
  );
}

const projects = (cv: CvRecord) =>
  blocks(
    projectsShown(cv).map(({ name, desc, bullets }) => `${name && `### ${name}`}\n${desc}\n${listed(bullets)}`.trim()),
  );

const education = ({ education: rows = [], certifications = [] }: CvRecord) =>
  listed([...rows.map(({ title, org, dates }) => filled([title, org, dates]).join(" — ")), ...certifications]);

/**
 * The order here is the order in the text. The key picks the heading through cvHeading, which also
 * receives the record.
 */
const SECTIONS: readonly (readonly [key: CvSectionKey, content: (cv: CvRecord) => string])[] = [
  ["summary", ({ profile = "" }) => profile],
  ["highlights", ({ highlights }) => listed(highlights)],
  ["competencies", competencies],
  ["experience", experience],
  ["projects", projects],
  ["tools", ({ tools }) => filled(tools).join(", ")],
  ["education", education],
  ["languages", ({ languages }) => filled(languages).join(", ")],
];

export function ceCvMarkdown(cv: CvRecord): string {
  const sections = SECTIONS.map(([key, contentOf]) => {
    const content = contentOf(cv);
    // Empty content is returned as it is, so blocks drops the section together with its heading.
    return content && `## ${cvHeading(cv, key)}\n\n${content}`;
  });
  return blocks([`# ${cv.name ?? ""}`, cv.headline ? `**${cv.headline}**` : "", cv.contact ?? "", ...sections]);
}
