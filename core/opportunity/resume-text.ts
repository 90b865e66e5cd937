/*
 * Flattens a saved résumé into plain text: `linesOf` turns a section into lines according to its
 * type, and the exported function sets name and headline before the sections.
 */
import type { ResumeDoc, ResumeSection } from "../contract/resume";
import { joined } from "../text/joined";

function linesOf(section: ResumeSection): string[] {
  switch (section.type) {
    case "entries":
      return section.items.flatMap(({ title, org, location, dates, lines }) => [title, org, location, dates, ...lines]);
    case "pairs":
      return section.items.flatMap(({ label, value }) => [label, value]);
    case "tags":
    case "levels":
      return section.items.flatMap((item) => (typeof item === "string" ? item : [item.label, item.note]));
    case "table":
      // A row stays on one line, so the cells "Go" and "5 years" become "Go | 5 years"; column
      // heads get lines of their own.
      return [...section.columns, ...section.rows.map((cells) => cells.join(" | "))];
    default:
      return section.items;
  }
}

/** All that a saved résumé says, its hidden sections included, line by line. */
export function ceOpportunityResumeText(doc: ResumeDoc | undefined): string {
  if (!doc) return "";
  const sections = doc.sections.map((section) => joined([section.title, ...linesOf(section)], "\n"));
  return joined([doc.identity.name, doc.identity.headline, ...sections], "\n\n");
}
