// The text mapper: one pass over the lines, for the previews. The résumé itself is written from core/reading.
import { atsParseMap } from "../../ats/parse-map";
import type { MappedRole, ResumeData } from "../../contract/builder";
import type { ResumeSection } from "../../contract/resume";
import { zmBuilderExperience } from "./experience";
import { type Group, withoutBullets, zmBuilderGroups } from "./groups";
import { identityIn, zmBuilderContact } from "./person";

const KEPT_ROLES = ["education", "languages", "certifications", "projects", "results", "interests", "references"];
/**
 * Links are named here but not among the kept roles: their section becomes "other" and still
 * stands at the side, because the column is chosen by the role that the heading gave.
 */
const SIDE_ROLES = ["contact", "skills", "languages", "certifications", "interests", "references", "links"];
const LINK_LABELS = ["LinkedIn", "GitHub", "Website", "Portfolio"];

/**
 * Splits at commas, semicolons, bars and bullet dots, then drops empty pieces: "Excel, SQL •
 * Routing" gives three terms. A hyphen does not split, so "T-SQL" stays whole.
 */
const termsIn = (lines: readonly string[]) => withoutBullets(lines.flatMap((line) => line.split(/[,;|•▪◾●·]/)));

export const sectionHead = (role: string, title: string, id = role) =>
  ({ id, title, role, column: SIDE_ROLES.includes(role) ? "side" : "main", visible: true }) as const;

/**
 * Turns groups into sections in the order of the text. Contact groups are left out, because the
 * caller builds that section itself from the details it found.
 */
function mapGroups(groups: readonly Group[]) {
  const sections: ResumeSection[] = [];
  const workHistory: MappedRole[][] = [];
  let lists = 0;
  for (const { role, title, lines } of groups) {
    if (!lines.length || role === "contact") continue;
    const head = sectionHead(role, title);
    if (role === "summary") sections.push({ ...head, type: "text", items: lines });
    else if (role === "skills") sections.push({ ...head, type: "tags", items: termsIn(lines) });
    else if (role === "experience") {
      const experience = zmBuilderExperience(lines);
      sections.push({ ...head, ...experience.body });
      workHistory.push(experience.workHistory);
    } else {
      const kept = KEPT_ROLES.includes(role) ? role : "other";
      // One counter serves all lists, so two with the same role still get different ids.
      sections.push({ ...head, id: `${kept}-${++lists}`, role: kept, type: "list", items: withoutBullets(lines) });
    }
  }
  return { sections, workHistory: workHistory.flat() };
}

export const recognisedTitles = (sections: readonly ResumeSection[]) =>
  sections.filter(({ role }) => role !== "contact" && role !== "other").map(({ title }) => title);

/** Null for a text without a word. */
export function zmBuilderNormalizeResume(text: string): ResumeData | null {
  const sourceText = text.replaceAll("\r", "").trim();
  if (!sourceText) return null;
  const [header, ...groups] = zmBuilderGroups(sourceText);
  // Joins the lines of all groups with this role, so a heading used twice loses nothing. Without
  // such a group the result is empty.
  const under = (role: string) => groups.flatMap((group) => (group.role === role ? group.lines : []));

  // Has to run before identityIn, which needs the used lines to keep an email or a phone number
  // from becoming the headline.
  const { items: contact, used } = zmBuilderContact([...header.lines, ...under("contact")]);
  const { identity, remainder } = identityIn(header.lines, used);
  // Where no detail is recognised, the lines under the contact heading are shown as they stand,
  // with empty labels, so that they are not lost.
  const pairs = contact.length
    ? contact.map(({ label, value }) => ({ label, value }))
    : under("contact").map((value) => ({ label: "", value }));
  const opening: ResumeSection[] = [
    { ...sectionHead("contact", "Contact"), type: "pairs", items: pairs },
    { ...sectionHead("other", "Additional details", "header-details"), type: "list", items: remainder },
  ];
  const mapped = mapGroups(groups);
  const sections = [...opening.filter(({ items }) => items.length), ...mapped.sections];
  const { words, fields } = atsParseMap({ text: sourceText });

  // The fields by role repeat what the sections hold. Apart from the skills they take the lines as
  // grouped, so the bullet marks that a section's list drops are not removed here.
  return {
    version: 1,
    sourceText,
    identity,
    contact,
    headline: identity.headline,
    summary: under("summary"),
    workHistory: mapped.workHistory,
    education: under("education"),
    certifications: under("certifications"),
    languages: under("languages"),
    projects: under("projects"),
    skills: termsIn(under("skills")),
    achievements: under("results"),
    links: [
      ...contact.filter(({ label }) => LINK_LABELS.includes(label)),
      ...under("links").map((line) => ({ label: "Link", value: line, sourceLine: line })),
    ],
    sections,
    precheck: { words, fields, recognizedSections: recognisedTitles(sections) },
  };
}
