/*
 * Lays a plain profile out as text: title, labelled top fields, headed sections, then one-line
 * lists. The small helpers return arrays of lines, and an empty array where there is nothing to
 * say. Spreading these into one list lets an absent part vanish without leaving a label or blank
 * line, and the final join sets the line breaks.
 */
import type { PlainProfile, TopField } from "../../contract/linkedin";
import { joined } from "../../text/joined";

export const PROFILE_TEXT_TITLE = "LINKEDIN PROFILE";

const LABELS: readonly [TopField, string][] = [
  ["name", "Name"],
  ["headline", "Headline"],
  ["location", "Location"],
  ["industry", "Industry"],
  ["email", "Email"],
  ["phone", "Phone"],
  ["website", "Websites"],
  ["url", "Profile link"],
];

/**
 * Gives zero or one line, so callers can spread or flatMap the result without testing for
 * emptiness themselves.
 */
const labelled = (label: string, text: string) => (text ? [`${label}: ${text}`] : []);
/**
 * The leading empty string becomes the blank line that parts a section from what stands above it.
 */
const section = (heading: string, lines: string[]) => (lines.length ? ["", heading, ...lines] : []);
const entry = (head: string[], description: string) => [
  `- ${joined(head, " | ")}`,
  ...(description ? [`  ${description}`] : []),
];

/** A profile as the plain text that the person sees beside their draft and that is kept with their material. */
export function ceLiProfileText(profile: PlainProfile): string {
  const { about, experience, education, projects, skills } = profile;
  // Each certificate is joined with commas first, because the list of them is parted by semicolons
  // below.
  const certifications = profile.certifications.map(({ name, authority, date }) =>
    joined([name, authority, date], ", "),
  );
  return [
    PROFILE_TEXT_TITLE,
    ...LABELS.flatMap(([field, label]) => labelled(label, profile[field])),
    ...section("About", about ? [about] : []),
    ...section(
      "Experience",
      experience.flatMap((role) =>
        entry([role.title, role.company, role.dates, role.location, role.employmentType], role.description),
      ),
    ),
    ...section(
      "Education",
      education.flatMap((study) => entry([study.school, study.degree, study.field, study.dates], study.description)),
    ),
    ...section(
      "Projects",
      projects.flatMap(({ title, dates, description }) => entry([title, dates], description)),
    ),
    ...(skills.length ? ["", `Skills: ${joined(skills, ", ")}`] : []),
    ...labelled("Certifications", joined(certifications, "; ")),
    ...labelled("Languages", joined(profile.languages, ", ")),
    ...labelled("Volunteering", joined(profile.volunteering, "; ")),
    ...labelled("Courses", joined(profile.courses, "; ")),
    ...labelled("Publications", joined(profile.publications, "; ")),
    ...labelled("Awards", joined(profile.awards, "; ")),
  ].join("\n");
}
