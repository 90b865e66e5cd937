import type { PlainProfile } from "../../contract/linkedin";
import { datesIn } from "../../reading/dates";
import type { Entry, Period } from "../../reading/reading";
import { joined } from "../../text/joined";

/** The data export writes a line break as two blanks. */
const BETWEEN_POINTS = /[\r\n•●▪►✓✔]|(?<=[.!?]) {2}| {2}(?=[-–*] )/;

/** The points and paragraphs of a description, without their marks. */
export function pointsIn(description: string): string[] {
  return description
    .split(BETWEEN_POINTS)
    .map((point) =>
      point
        .trim()
        .replace(/^[-–*·] /, "")
        .replace(/\s+/g, " ")
        .trim(),
    )
    .filter((point) => /\p{L}/u.test(point));
}

export const periodOf = (dates: string): Period | null => datesIn(dates)[0]?.period ?? null;

function entry(
  title: string,
  organisation: string,
  { dates, description }: PlainProfile["projects" | "education"][number],
): Entry {
  const lines = pointsIn(description).map((text) => ({ text, from: [] }));
  return { title, organisation, place: "", period: periodOf(dates), notes: [], lines, doubts: [], from: [] };
}

/** A profile's entries in the form in which a résumé's are read. The person has checked them, so none is in doubt. */
export function entriesOfProfile(profile: PlainProfile): Record<"roles" | "education" | "projects", Entry[]> {
  return {
    roles: profile.experience.map((role) => ({
      ...entry(role.title, role.company, role),
      place: role.location,
      notes: role.employmentType ? [role.employmentType] : [],
    })),
    education: profile.education.map((study) => entry(joined([study.degree, study.field], ", "), study.school, study)),
    projects: profile.projects.map((project) => entry(project.title, "", project)),
  };
}
