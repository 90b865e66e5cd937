/*
 * Writes a résumé as plain text: name and headline first, then each visible section as its title
 * with its lines below. The document goes through drawableDoc, hidden sections and highlights are
 * taken out, and writtenSection prepares the rest before linesOf turns them into lines by type.
 */
import type { ResumeDoc, ResumeSection } from "../contract/resume";
import { drawableDoc } from "../resume/drawable";
import { writtenSection } from "../resume/written-section";
import { joined } from "../text/joined";

/**
 * A blank line gives an empty string instead of a mark with nothing after it.
 */
const bullet = (line: string) => line.trim() && `• ${line}`;

function linesOf(section: ResumeSection): string[] {
  switch (section.type) {
    case "entries":
      return section.items.flatMap(({ title, org, location, dates, lines }) => [
        joined([title, org, location, dates], " | "),
        ...lines.map(bullet),
      ]);
    case "pairs":
      return section.items.map(({ label, value }) => joined([label, value], ": "));
    case "tags":
    case "levels":
      // Tags and levels share this branch: a plain string is kept as it is, and an item with a
      // note becomes "label – note".
      return section.items.map((item) => (typeof item === "string" ? item : joined([item.label, item.note], " – ")));
    case "table":
      return [section.columns, ...section.rows].map((cells) => joined(cells, " | "));
    case "list":
      return section.items.map(bullet);
    default:
      return section.items;
  }
}

/** A résumé as its owner would paste it, so that it can be read like any other. Highlights only repeat its lines. */
export function plainTextOf(doc: ResumeDoc): string {
  const { identity, sections } = drawableDoc(doc);
  const parts = sections
    .filter(({ id, visible }) => visible && id !== "highlights")
    .map(writtenSection)
    .map((section) => {
      const body = joined(linesOf(section), "\n");
      // A section without any text gives an empty string, so its title is not written alone.
      return body && joined([section.title, body], "\n");
    });
  return joined([joined([identity.name, identity.headline], "\n"), ...parts], "\n\n");
}
