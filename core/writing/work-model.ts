// Where and how somebody can work. Their entries stand word for word: a permit that is reworded is another permit.

import type { Facts } from "../evidence/facts";
import type { LanguageCode } from "../text/language";
import { thaiJoin } from "../text/thai";
import { NOTES } from "./notes";
import type { WritingOptions } from "./pen";
import { asSentence } from "./sentences";
import type { Written } from "./written";

/**
 * Taken from the target of the facts, so a row naming an entry that does not exist there fails to
 * compile.
 */
type Field = keyof Facts["target"];
/** A sentence around the entry, or one for each choice. Without either the entry stands behind its label. */
type Saying = ((entry: string) => string) | Partial<Record<string, string>>;
/**
 * Every language needs its own label, but the saying after it is optional. A row without a
 * language does not compile, and each language of a row may phrase its entry in its own way.
 */
type Row = { field: Field } & Record<LanguageCode, [label: string, saying?: Saying]>;

/**
 * Matches only at the start of the entry and minds the case: "UK" and "United Kingdom" get "the",
 * while "London, UK" and "Ukraine" do not. The blank after "United" keeps longer words that begin
 * alike from matching.
 */
const TAKES_THE = /^(?:UK|USA?|UAE|United |Netherlands|Philippines|Czech Republic)/;

/**
 * The order of the rows is the order of the lines in the text and of the labels listed as omitted.
 * The keys of a choice must equal the stored entry exactly, as they are looked up without any
 * change of case.
 */
const ROWS: readonly Row[] = [
  {
    field: "residence",
    en: ["Where I live", (place) => `I am based in ${TAKES_THE.test(place) ? "the " : ""}${place}`],
    de: ["Wohnort", (place) => `Mein Wohnort ist ${place}`],
    th: ["ที่พำนัก", (place) => thaiJoin("ปัจจุบันพำนักอยู่ที่", place)],
  },
  {
    field: "workModel",
    en: [
      "Work model",
      {
        remote: "I am looking for remote work",
        hybrid: "I am looking for hybrid work",
        onsite: "I am looking for on-site work",
      },
    ],
    de: [
      "Arbeitsmodell",
      {
        remote: "Ich möchte remote arbeiten",
        hybrid: "Ich möchte hybrid arbeiten",
        onsite: "Ich möchte vor Ort arbeiten",
      },
    ],
    th: [
      "รูปแบบการทำงาน",
      { remote: "ต้องการทำงานทางไกล", hybrid: "ต้องการทำงานแบบไฮบริด", onsite: "ต้องการทำงานแบบเข้าที่ทำงาน" },
    ],
  },
  {
    field: "preferredLocation",
    en: ["Preferred work location"],
    de: ["Bevorzugter Arbeitsort"],
    th: ["สถานที่ทำงานที่ต้องการ"],
  },
  {
    field: "timezoneOverlap",
    en: ["Time-zone overlap"],
    de: ["Überschneidung der Zeitzonen"],
    th: ["ช่วงเวลาทำงานที่ตรงกัน"],
  },
  { field: "employmentType", en: ["Employment type"], de: ["Art der Anstellung"], th: ["ประเภทการจ้างงาน"] },
  { field: "setupOpenness", en: ["Open to"], de: ["Ebenfalls möglich"], th: ["รูปแบบที่เปิดรับ"] },
  { field: "workAuthorization", en: ["Work authorization"], de: ["Arbeitserlaubnis"], th: ["สิทธิ์ในการทำงาน"] },
  {
    field: "sponsorship",
    en: ["Visa sponsorship", { not_needed: "I do not need visa sponsorship", needs: "I need visa sponsorship" }],
    de: [
      "Visum",
      {
        not_needed: "Ich brauche keine Unterstützung bei einem Visum",
        needs: "Ich brauche die Unterstützung des Arbeitgebers bei einem Visum",
      },
    ],
    th: ["การสนับสนุนวีซ่า", { not_needed: "ไม่ต้องให้นายจ้างสนับสนุนวีซ่า", needs: "ต้องให้นายจ้างสนับสนุนวีซ่า" }],
  },
];

const TITLE: Record<LanguageCode, string> = {
  en: "Work-model statement",
  de: "Hinweis zu Wohnort und Arbeitserlaubnis",
  th: "หมายเหตุเรื่องที่อยู่และใบอนุญาตทำงาน",
};

/** Its text is "" when the person has filled in nothing. */
export function writeWorkModel({ target, person }: Facts, options: WritingOptions): Written<"work_model"> {
  // The document is written in one language, while the notes and the omitted labels are for the
  // reader, who may use another. Without a reader's language both are the same.
  const { language, reader = language } = options;
  const notes = NOTES[reader];
  // Gives the line for one row, or "" if there is nothing to say. An entry without a saying stands
  // behind its label, as in "Employment type: Part-time". A choice that is not among the keys
  // gives "", and Object.hasOwn keeps inherited names such as "constructor" from counting as a
  // choice.
  const sentenceOf = ({ field, [language]: [label, saying] }: Row) => {
    const entry = target[field]?.trim() ?? "";
    if (!entry || !saying) return entry && `${label}: ${entry}`;
    return typeof saying === "function" ? saying(entry) : Object.hasOwn(saying, entry) ? (saying[entry] ?? "") : "";
  };
  // Judged by the sentence and not by the entry, so a filled-in work model of "flexible", which
  // has no sentence, is listed among the omitted as well.
  const omitted = ROWS.filter((row) => !sentenceOf(row));
  const labels = omitted.map((row) => row[reader][0]);
  // Only residence and the right to work decide about the warning. With a residence and a
  // sponsorship of "needs" the status is "pass", although the note still lists the other labels
  // that were left out.
  const isOpen =
    omitted.some(({ field }) => field === "residence") || !(target.workAuthorization || target.sponsorship);
  // A person without a name gets the bare title, because the filter drops the empty part and with
  // it the dash.
  return {
    kind: "work_model",
    language,
    title: [person.name, TITLE[language]].filter(Boolean).join(" – "),
    content: { text: ROWS.map(sentenceOf).map(asSentence).filter(Boolean).join("\n"), omitted: labels },
    evidence_ids: [],
    quality: {
      legal: { status: "pass", note: notes.noAdvice },
      unresolvedDecisions: {
        status: isOpen ? "warn" : "pass",
        note: labels.length ? notes.notStated(labels.join(", ")) : notes.nothingOpen,
      },
    },
    blocked: [],
    change_log: [],
  };
}
