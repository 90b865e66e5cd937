/*
 * Condenses a section to one line of text: a phrase is taken from each item or row, and those left
 * empty drop out.
 */
import type { ResumeSection } from "../../../../core/contract/resume";
import { singleSpaced } from "../../../../core/text/spacing";

function partsOf(section: ResumeSection): string[] {
  switch (section.type) {
    case "entries":
      // A title "Nurse" with an empty org gives "Nurse", without a stray comma.
      return section.items.map(({ title, org }) => [title, org].map(singleSpaced).filter(Boolean).join(", "));
    case "pairs":
      return section.items.map(({ value }) => value);
    case "table":
      // A row without cells counts as an empty text.
      return section.rows.map(([first = ""]) => first);
    default:
      return section.items.map((item) => (typeof item === "string" ? item : item.label));
  }
}

/** What a closed section shows of itself. */
export function deSummary(section: ResumeSection): string {
  return partsOf(section).map(singleSpaced).filter(Boolean).join("; ");
}
