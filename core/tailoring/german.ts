// A copy in German. Headings and dates are ours to say; the person's sentences need a model, and pass the guard.
import type { Change } from "../contract/deliverable";
import type { ResumeDoc, ResumeSection } from "../contract/resume";
import { factsOf } from "../evidence/gather";
import { datesOf } from "../evidence/printed-dates";
import { readResume } from "../reading/read";
import { drawableDoc } from "../resume/drawable";
import { Pen, type Rewording } from "../writing/pen";
import { HEADINGS, isTold } from "../writing/resume/headings";
import { skillIn } from "../writing/terms";
import { entriesIn, headOf, languageOfDoc } from "./document";

export interface InGerman {
  doc: ResumeDoc;
  /** What a model made of which text. */
  worded: Change[];
  /** Sentences that stand there as they are. */
  untranslated: string[];
}

/**
 * One Pen serves the whole document and gathers what was reworded or left untranslated, so its
 * lists are complete only once every section, heading and the headline have gone through it.
 */
export function inGerman(given: ResumeDoc, today: Date, reword: Rewording): InGerman {
  const doc = drawableDoc(given);
  const from = languageOfDoc(doc);
  const heads = entriesIn(doc, [...new Set(doc.sections.map(({ role }) => role))]).map(headOf);
  // The reading is of an empty text: what the Pen learns about this person is the language and the
  // entry heads taken from the document itself.
  const facts = { ...factsOf({ reading: readResume(""), cards: [] }), language: from, roles: heads };
  const pen = new Pen(facts, { language: "de", today, reword });
  // These wrappers take one argument, so map can call them directly without its index reaching the
  // Pen as a further argument.
  const label = (text: string) => pen.label(text);
  const sentence = (text: string) => pen.sentence(text, "");
  const name = (text: string) => skillIn(text, "de") ?? label(text);
  /** "Nationality: Kenyan" */
  const detail = (text: string) => text.split(": ").map(label).join(": ");

  function translated(section: ResumeSection): ResumeSection {
    switch (section.type) {
      case "entries": {
        // Employer and place are carried over as they stand. Dates are written anew from the
        // period, and the old text stays where that gives nothing. Lines under education are
        // labels, others are sentences.
        const items = section.items.map((entry) => ({
          ...entry,
          title: label(entry.title),
          dates: datesOf(headOf(entry).period, "de", today) || entry.dates,
          lines: entry.lines.map(section.role === "education" ? label : sentence),
        }));
        return { ...section, items };
      }
      case "pairs":
        return {
          ...section,
          items: section.items.map((pair) => ({ label: label(pair.label), value: label(pair.value) })),
        };
      case "levels":
        return { ...section, items: section.items.map((item) => ({ ...item, label: name(item.label) })) };
      case "tags":
        return { ...section, items: section.items.map((item) => (typeof item === "string" ? name(item) : item)) };
      case "table":
        return { ...section, columns: section.columns.map(label), rows: section.rows.map((row) => row.map(label)) };
      default:
        // The section's id, not its type, decides whether its items are sentences or details. A
        // detail is translated piece by piece around each ": ".
        return {
          ...section,
          items: section.items.map(isTold(section.id, true) ? sentence : detail),
        };
    }
  }

  // A title that matches a heading in the source language takes the German one from the same row;
  // any other title is translated as a label.
  const headingOf = (title: string) => Object.values(HEADINGS).find((row) => row[from] === title)?.de ?? label(title);
  const sections = doc.sections.map((section) => ({
    ...(section.role === "contact" ? section : translated(section)),
    title: headingOf(section.title),
  }));
  const identity = { ...doc.identity, headline: label(doc.identity.headline) };
  // Read last, after the sections and the headline above have used the Pen.
  return {
    doc: { ...doc, language: "de", identity, sections },
    worded: pen.withWorded([]),
    untranslated: [...pen.untranslated],
  };
}
