/*
 * Flattens a résumé document into the plain record that `cvPage` prints. Hidden sections are
 * dropped, contact sections become one line, and the rest pass through `writtenSection` and are
 * grouped by the record key that belongs to their role. Under each key, sections made of entries
 * keep their fields where the record has a place for them, and other types are reduced to texts by
 * `textsOf`.
 */
import type { CvRecord, CvSectionKey, EntryItem, ResumeDoc, ResumeSection } from "../contract/resume";
import { joined } from "../text/joined";
import { printedFields } from "./entry-head";
import { writtenSection } from "./written-section";

/** Where a section of each role goes in the plain record; every other section stands among the projects. */
const KEY_OF_ROLE: Readonly<Record<string, CvSectionKey>> = {
  summary: "summary",
  results: "highlights",
  skills: "competencies",
  experience: "experience",
  education: "education",
  certifications: "education",
  languages: "languages",
};

/**
 * "German" with "C1" gives "German (C1)"; if one of the two is empty, the other stands without
 * brackets.
 */
const withNote = (label: string, note: string) => (label && note ? `${label} (${note})` : label || note);

/** What a section says, one text an item. */
function textsOf(section: ResumeSection): string[] {
  // The type decides how an item is put into words, not the role, so a section says the same
  // wherever its key places it.
  switch (section.type) {
    case "entries":
      return section.items.map(({ title, org, location, dates, lines }) =>
        joined([joined([title, org, location, dates], ", "), lines.join(" ")], ": "),
      );
    case "pairs":
      return section.items.map(({ label, value }) => joined([label, value], ": "));
    case "levels":
      return section.items.map(({ label, note }) => withNote(label, note));
    case "tags":
      return section.items.map((item) => (typeof item === "string" ? item : withNote(item.label, item.note)));
    case "table":
      // The column heads come first as a text of their own: "Name, Year", then "SAP, 2020".
      return [section.columns, ...section.rows].map((cells) => joined(cells, ", "));
    default:
      // What is left has plain strings as items already; a new type with other items needs a case
      // above.
      return section.items;
  }
}

const written = (section: ResumeSection) => textsOf(section).filter((text) => text.trim());

/**
 * Gives nothing for a section of another type, so whoever calls it has to take up those sections
 * elsewhere.
 */
const entriesOf = (section: ResumeSection): EntryItem[] => (section.type === "entries" ? section.items : []);

/** The values of the contact sections: their labels are clear without words. */
function contactOf(sections: readonly ResumeSection[]): string {
  const values = sections.flatMap((section) =>
    section.type === "pairs" ? section.items.map(({ value }) => value) : written(section),
  );
  return joined(values, " | ");
}

function projectsOf(section: ResumeSection): NonNullable<CvRecord["projects"]> {
  // A section without entries becomes one project that bears the section's title, with its texts
  // as bullets. One with entries gives a project for each of them.
  if (section.type !== "entries")
    return [{ name: section.title, desc: "", technologies: [], bullets: written(section) }];
  return section.items.map(({ title, org, location, dates, lines }) => ({
    name: title,
    desc: joined([org, location, dates], ", "),
    technologies: [],
    bullets: lines,
  }));
}

/** The plain record of a résumé, with its own headings. Nothing that is visible in the document is left out. */
export function cvOfDoc({ identity, sections }: ResumeDoc): CvRecord {
  // A section is hidden only by an explicit `false`; one that leaves `visible` unset is shown.
  const visible = sections.filter(({ visible, role }) => visible !== false && role !== "contact").map(writtenSection);
  const of = (key: CvSectionKey) => visible.filter(({ role }) => (KEY_OF_ROLE[role] ?? "projects") === key);
  const labels: CvRecord["labels"] = {};
  // The first section with a title names the whole key, and later ones do not replace it.
  // Education and certifications share a key, so whichever comes first gives the heading for both.
  for (const { role, title } of visible) if (title.trim()) labels[KEY_OF_ROLE[role] ?? "projects"] ??= title;

  // Roles are made from entries alone. An experience section of another type goes to the
  // highlights as text, behind the highlights proper.
  const jobs = of("experience");
  // Holds education and certifications together. Entries in an education section become rows, and
  // everything else becomes certification texts. The two filters below are complements: change one
  // without the other and a section appears twice or not at all.
  const learnt = of("education");
  return {
    name: identity.name,
    headline: identity.headline,
    contact: contactOf(sections.filter(({ visible, role }) => visible !== false && role === "contact")),
    profile: of("summary").flatMap(written).join("\n"),
    highlights: [...of("highlights"), ...jobs.filter(({ type }) => type !== "entries")].flatMap(written),
    coreSkills: of("competencies").flatMap(written),
    experience: jobs.flatMap(entriesOf).map((entry) => {
      const { title, org: company, location, dates } = printedFields(entry);
      return { title, company, location, dates, bullets: entry.lines };
    }),
    projects: of("projects").flatMap(projectsOf),
    education: learnt
      .filter(({ role }) => role === "education")
      .flatMap(entriesOf)
      .map(({ title, org, location, dates, lines }) => ({
        title,
        org: joined([joined([org, location], ", "), joined(lines, " ")], ": "),
        dates,
      })),
    certifications: learnt.filter(({ role, type }) => role !== "education" || type !== "entries").flatMap(written),
    languages: of("languages").flatMap(written),
    labels,
  };
}
