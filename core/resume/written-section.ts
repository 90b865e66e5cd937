/*
 * Filters the blank items out of a section before it is printed, with a test for blankness that
 * fits each type. The section passed in is left unchanged, and a table is returned as it is.
 */
import type { ResumeSection } from "../contract/resume";

const isWritten = (text: string) => text.trim() !== "";

/** A section without the places of its form that nobody has written into: they print nothing. */
export function writtenSection(section: ResumeSection): ResumeSection {
  switch (section.type) {
    case "entries": {
      // One written field, even the dates alone, keeps the entry whole, its blank lines included.
      const items = section.items.filter(({ title, org, location, dates, lines }) =>
        [title, org, location, dates, ...lines].some(isWritten),
      );
      return { ...section, items };
    }
    case "pairs": {
      // A contact label such as "Phone" goes when its value is blank; in other roles a label alone
      // is enough to stay.
      const isContact = section.role === "contact";
      return {
        ...section,
        items: section.items.filter(({ label, value }) => isWritten(isContact ? value : label + value)),
      };
    }
    case "levels":
      return { ...section, items: section.items.filter(({ label }) => isWritten(label)) };
    case "tags":
      return {
        ...section,
        items: section.items.filter((item) => isWritten(typeof item === "string" ? item : item.label)),
      };
    case "table":
      return section;
    default:
      return { ...section, items: section.items.filter(isWritten) };
  }
}
