// What tailoring needs to see of a résumé document.

import type { EntryItem, ResumeDoc, ResumeSection } from "../contract/resume";
import type { FactEntry } from "../evidence/facts";
import { datesIn } from "../reading/dates";
import { drawableDoc } from "../resume/drawable";
import { entryHead } from "../resume/entry-head";
import { withEntryLines } from "../resume/entry-lines";
import { isShown } from "../resume/sections";
import { LANGUAGE_CODES, type LanguageCode } from "../text/language";
import { HEADINGS, type Part } from "../writing/resume/headings";
import { textsOfSection } from "../writing/resume/texts";

/**
 * A language that is not among LANGUAGE_CODES counts as English, so the lookups by language below
 * always find a title.
 */
export const languageOfDoc = (doc: ResumeDoc): LanguageCode =>
  LANGUAGE_CODES.find((code) => code === doc.language) ?? "en";

/** The first visible section that plays a part. */
export const sectionFor = (doc: ResumeDoc, part: Part) =>
  doc.sections.find((section) => isShown(section) && section.role === HEADINGS[part].role);

export function summaryIn(doc: ResumeDoc): string {
  const section = sectionFor(doc, "summary");
  return section ? textsOfSection(section).join(" ") : "";
}

/**
 * Gives neither type nor items, which the caller adds, and puts nothing into the document. The id
 * is the part's own name, and withListed finds "further" again by it.
 */
export function newSection(doc: ResumeDoc, part: Part) {
  const { role, [languageOfDoc(doc)]: title } = HEADINGS[part];
  return { id: part, title, role, column: "main", visible: true } as const;
}

/**
 * Compares by identity: `old` has to be the object out of this very `doc`. One from an earlier
 * copy matches nothing, and the document comes back unchanged without an error.
 */
export const withSection = (doc: ResumeDoc, old: ResumeSection, section: ResumeSection): ResumeDoc => ({
  ...doc,
  sections: doc.sections.map((one) => (one === old ? section : one)),
});

/** Behind the last section of one of the roles; at the top when there is none. */
export function withSectionBehind(doc: ResumeDoc, roles: readonly string[], section: ResumeSection): ResumeDoc {
  // Hidden sections count too. With contact, experience, education and the roles contact, summary,
  // experience, the last match is at 1, so the new section goes in at 2, before education. No
  // match gives -1 + 1 = 0.
  const at = doc.sections.findLastIndex(({ role }) => roles.includes(role)) + 1;
  return { ...doc, sections: doc.sections.toSpliced(at, 0, section) };
}

/**
 * In the document's order, not that of `roles`. The entries are the document's own objects, which
 * withLine relies on when it picks one out again with ===.
 */
export const entriesIn = (doc: ResumeDoc, roles: readonly string[]): EntryItem[] =>
  doc.sections.flatMap((section) =>
    isShown(section) && section.type === "entries" && roles.includes(section.role) ? section.items : [],
  );

/**
 * Asks `linesOf` about entries of hidden sections as well, so it must hand back `entry.lines` for
 * whatever is to stay as it is.
 */
export const withLines = (doc: ResumeDoc, linesOf: (entry: EntryItem) => string[]): ResumeDoc => ({
  ...doc,
  sections: doc.sections.map((section) =>
    section.type === "entries"
      ? { ...section, items: section.items.map((entry) => withEntryLines(entry, linesOf(entry))) }
      : section,
  ),
});

/**
 * Only the first period in the dates counts, and null stands for none. The place is left empty
 * here; withLine fills it in from the entry's location.
 */
export const headOf = ({ title, org, dates }: EntryItem): FactEntry => ({
  title,
  organisation: org,
  period: datesIn(dates)[0]?.period ?? null,
  place: "",
  notes: [],
  statements: [],
});

/**
 * May hold empty strings, which plainTextOf filters out. withConfirmed strips the "• " again to
 * compare whole lines, so the two have to change together.
 */
function linesOfSection(section: ResumeSection): string[] {
  switch (section.type) {
    case "entries":
      return section.items.flatMap((entry) => {
        const { title, below, dates } = entryHead(entry);
        return [title, below.join(" | "), dates, ...entry.lines.map((line) => `• ${line}`)];
      });
    case "pairs":
      return section.items.map(({ label, value }) => (label ? `${label}: ${value}` : value));
    case "list":
      return section.items.map((line) => `• ${line}`);
    case "tags":
    case "levels":
      return [textsOfSection(section).filter(Boolean).join(", ")];
    default:
      return textsOfSection(section);
  }
}

/** The document as hiring software would take it from a page of one column. */
export function plainTextOf(doc: ResumeDoc): string {
  const { identity, sections } = drawableDoc(doc);
  const shown = sections.filter(isShown);
  const contact = shown.filter(({ role }) => role === "contact");
  const blocks = [
    [identity.name, identity.headline, contact.flatMap(linesOfSection).join(" | ")],
    ...shown.flatMap((section) => (contact.includes(section) ? [] : [[section.title, ...linesOfSection(section)]])),
  ];
  // Empty lines are dropped within a block, so a blank line only ever parts two blocks.
  return blocks.map((lines) => lines.filter(Boolean).join("\n")).join("\n\n");
}
