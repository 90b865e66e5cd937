import type { EntryItem, ResumeDoc, ResumeSection } from "../../contract/resume";
import { datesIn } from "../../reading/dates";
import { textAt } from "../../resume/doc-path";
import { drawableDoc } from "../../resume/drawable";
import { zmAssistFind } from "../../resume/marked-words";
import { LANGUAGE_CODES, type LanguageCode } from "../../text/language";
import { openingForm } from "../../wording/english/verb-phrase";
import type { Register } from "../../wording/operations";
import { type Margins, type Setting, type Tense, WHOLE } from "../../wording/rule";
import { languageOf } from "../../wording/tidy";
import { textsOfDoc, textsOfSection } from "../resume/texts";

/** The words that the assistant is asked about, and all that the document tells of them. */
export interface Passage extends Setting {
  field: string;
  language: LanguageCode;
  /** "fact": a name, a place, a date or an address, which has no better wording. */
  register: Register | "fact";
  entry: EntryItem | undefined;
  /** The document's other texts. */
  elsewhere: string[];
}

export interface Asked {
  path: string;
  selectedText: string;
  fieldText: string;
}

/** Null when the marked words do not stand in the field exactly once. `doc` may be older than the field, or missing. */
export function passageOf(asked: Asked, doc: ResumeDoc | undefined, fallback: LanguageCode): Passage | null {
  const { path, selectedText, fieldText: field } = asked;
  const margins = marginsOf(field, selectedText);
  if (!margins) return null;
  const [, sectionAt, , itemAt] = path.split(".");
  const sections = doc ? drawableDoc(doc).sections : [];
  const home = sections.find((section) => textsOfSection(section).includes(field)) ?? sections[Number(sectionAt)];
  const entries = home?.type === "entries" && path.includes(".lines.") ? home.items : [];
  const entry = entries.find(({ lines }) => lines.includes(field)) ?? entries[Number(itemAt)];
  const texts = doc ? textsOfDoc(doc) : [];
  const stored = doc && textAt(doc, path);
  return {
    field,
    margins,
    language: languageOf(field, LANGUAGE_CODES.find((code) => code === doc?.language) ?? fallback),
    register: registerOf(path, home),
    tense: entry ? tenseOf(entry) : "past",
    isOver: entry !== undefined && !runs(entry) && datesIn(entry.dates).length > 0,
    entry,
    elsewhere: texts.filter((text) => text !== field && text !== stored),
  };
}

/** The blank behind the marked words goes with them, so that they can be taken out. */
function marginsOf(field: string, selectedText: string): Margins | null {
  if (!selectedText.trim()) return WHOLE;
  const span = zmAssistFind(field, selectedText);
  return span ? { head: span[0], tail: field.slice(span[1]).trimStart().length } : null;
}

function registerOf(path: string, section: ResumeSection | undefined): Passage["register"] {
  if (/^(?:identity\.name|header|footer)|\.(?:org|location|dates)$/.test(path)) return "fact";
  if (/(?:headline|\.title|\.label)$/.test(path)) return "label";
  if (section?.type === "contact" || section?.role === "contact") return "fact";
  if (path.includes(".lines.")) return !section || section.role === "experience" ? "duty" : "prose";
  return section?.type === "tags" || section?.role === "skills" ? "label" : "prose";
}

const runs = ({ dates }: EntryItem) => datesIn(dates).some(({ period }) => period.end.present);

/** A line follows its neighbours; where they do not tell, a role that still runs is told in the present. */
function tenseOf(entry: EntryItem): Tense {
  const forms = entry.lines.map(openingForm);
  const lead = forms.filter((form) => form === "base").length - forms.filter((form) => form === "past").length;
  return runs(entry) && lead >= 0 ? "present" : "past";
}
