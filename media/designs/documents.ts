// The résumés in which every design has to hold: short and long, with and without photo, three languages, hard names.
import type { ResumeDoc } from "../../core/contract/resume";
import { RT_SAMPLE_PHOTO, rtSampleDoc } from "../../core/pages/catalogue/sample-document";
import german from "./german.json";
import thai from "./thai.json";

/**
 * Taken from the German file, so the Thai one has to have the same shape to compile.
 */
type Words = typeof german;

/** The long sample with its texts in another language. */
function translated(words: Words, language: string): ResumeDoc {
  const doc = rtSampleDoc();
  doc.language = language;
  doc.identity = { ...words.identity, photo: RT_SAMPLE_PHOTO };
  // Texts are matched to sections by id. Sections without a translation are dropped, so no English
  // is left among them, and the rest keep every field that the translation does not name.
  const texts = new Map(Object.entries(words.sections));
  doc.sections = doc.sections.filter(({ id }) => texts.has(id));
  for (const section of doc.sections) Object.assign(section, texts.get(section.id));
  return doc;
}

/**
 * Makes a copy with a new name and headline and keeps the photo and the other details.
 */
function named(doc: ResumeDoc, name: string, headline: string): ResumeDoc {
  return { ...doc, identity: { ...doc.identity, name, headline } };
}

/** Enough jobs for three pages. */
function threePages(withPhoto = true): ResumeDoc {
  const doc = rtSampleDoc("long", withPhoto);
  for (const section of doc.sections) {
    if (section.type !== "entries" || section.id !== "experience") continue;
    // Copies of the jobs get earlier years by their place: the first 1998 – 2001, the second 2001
    // – 2004. The first two are added at the end.
    const earlier = section.items.map((job, index) => ({ ...job, dates: `${1998 + index * 3} – ${2001 + index * 3}` }));
    section.items = [...section.items, ...earlier.slice(0, 2)];
  }
  return doc;
}

/**
 * Functions rather than finished documents, so each use builds its own and changes to one do not
 * reach the next.
 */
export const DOCUMENTS: Readonly<Record<string, () => ResumeDoc>> = {
  short: () => rtSampleDoc("short", true),
  "short-plain": () => rtSampleDoc("short", false),
  sample: () => rtSampleDoc(),
  long: threePages,
  "long-plain": () => threePages(false),
  german: () => translated(german, "de"),
  thai: () => translated(thai, "th"),
  "long-name": () =>
    named(rtSampleDoc("short", true), "Maximiliane Alexandra von Wittgenstein-Hohenberg", "Operations Manager"),
  headline: () =>
    named(
      rtSampleDoc("short", true),
      "Mara Ellison",
      "Operations and Customer Service Manager for Parcel Logistics, Retail and Returns in the South-West",
    ),
};
