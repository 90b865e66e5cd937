/*
 * Turns a pressed place or a known head into editable texts with their paths, and writes typed
 * texts back into a copy of the document. Paths count positions, so withoutEmptied belongs after
 * all writes: a line removed earlier would shift the ones behind it.
 */
import type { EntryHead } from "../contract/correction";
import type { ResumeDoc, ResumeSection } from "../contract/resume";
import { isDocPath, type PagePart, pathOfPart, valueAt, writtenAt } from "./doc-path";
import { withEntryLines } from "./entry-lines";

/** A text of the document that was typed anew. */
export interface TypedText {
  path: string;
  text: string;
}

const HEAD = ["title", "org", "location", "dates"] as const;

/** The texts that belong together where somebody pressed on the page; none where only the whole section can be edited. */
export function textsAt(doc: ResumeDoc, part: PagePart): TypedText[] {
  // Dropping the field widens the place to its whole item, so a press on the dates of an entry
  // gives "sections.0.items.0" and with it all of the head. A line keeps its own path.
  const path = pathOfPart({ ...part, k: null });
  const value = path ? valueAt(doc, path) : undefined;
  const textsIn = (item: object, names: readonly string[]) =>
    names.flatMap((name) => {
      // Fields that are missing or not text, such as a numeric level, are passed over.
      const text: unknown = Reflect.get(item, name);
      return typeof text === "string" ? [{ path: `${path}.${name}`, text }] : [];
    });
  if (typeof value === "string") return [{ path: `${path}`, text: value }];
  if (typeof value !== "object" || value === null || Array.isArray(value)) return [];
  return textsIn(value, "lines" in value ? HEAD : ["label", "value", "note"]);
}

/** The head of a job or course of study, found by how it reads. */
export function textsOfHead(doc: ResumeDoc, head: EntryHead): TypedText[] {
  for (const [at, { type, items }] of doc.sections.entries()) {
    if (type !== "entries") continue;
    // All four fields must match exactly; where two entries read alike, the first one is taken.
    const entry = items.findIndex((item) => HEAD.every((name) => item[name] === head[name]));
    if (entry >= 0) return HEAD.map((name) => ({ path: `sections.${at}.items.${entry}.${name}`, text: head[name] }));
  }
  return [];
}

/**
 * Each text is written into the result of the one before. A path that is malformed or no longer
 * exists leaves the document as it was, and the rest still apply. An emptied text stays as "",
 * which keeps later positions valid.
 */
export const withTyped = (doc: ResumeDoc, typed: readonly TypedText[]): ResumeDoc =>
  typed.reduce(
    (changed, { path, text }) => (isDocPath(path) && writtenAt(changed, path, text.trim())?.doc) || changed,
    doc,
  );

const isWritten = (text: string) => text.trim() !== "";

/** Lines that somebody has emptied are gone. */
export function withoutEmptied(doc: ResumeDoc): ResumeDoc {
  const sections = doc.sections.map((section): ResumeSection => {
    switch (section.type) {
      case "entries":
        // Going through withEntryLines recounts the lines without bullets: if the only one of them
        // is emptied, the count drops to 0 and the next line keeps its bullet.
        return { ...section, items: section.items.map((item) => withEntryLines(item, item.lines.filter(isWritten))) };
      case "pairs":
        return { ...section, items: section.items.filter(({ label, value }) => isWritten(label + value)) };
      case "levels":
        // The label decides alone: a level without one goes, even if it has a note.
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
  });
  return { ...doc, sections };
}
