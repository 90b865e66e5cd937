/*
 * Words the one-sentence description of a design in English, German or Thai. descriptionOf looks
 * up a phrase for the layout, the header and the kind of type, then hands the three to the
 * sentence pattern of the language. The tables are Records over closed sets of keys, so a new
 * layout, header, type or language does not compile until it has its words.
 */
import type { TemplateSpec } from "../../contract/design";
import type { LanguageCode } from "../../text/language";
import type { TypeKind } from "./moods";

type Words = Record<LanguageCode, string>;

/**
 * These phrases open the sentence and so begin with a capital; those for header and type stand
 * inside it and begin in lower case, German nouns aside.
 */
const LAYOUTS: Record<TemplateSpec["layout"], Words> = {
  single: { en: "One column", de: "Eine Spalte", th: "คอลัมน์เดียว" },
  "sidebar-left": { en: "Sidebar on the left", de: "Seitenspalte links", th: "แถบข้างด้านซ้าย" },
  "sidebar-right": { en: "Sidebar on the right", de: "Seitenspalte rechts", th: "แถบข้างด้านขวา" },
};

const HEADERS: Record<TemplateSpec["header"], Words> = {
  plain: { en: "an open header", de: "offener Kopf", th: "หัวกระดาษแบบโปร่ง" },
  band: { en: "a colour band", de: "Farbband im Kopf", th: "หัวกระดาษเป็นแถบสี" },
  split: { en: "a split header", de: "geteilter Kopf", th: "หัวกระดาษแบ่งสองส่วน" },
  centered: { en: "a centred name", de: "zentrierter Name", th: "ชื่ออยู่กึ่งกลาง" },
};

const TYPES: Record<TypeKind, Words> = {
  sans: { en: "clear sans type", de: "klare serifenlose Schrift", th: "ตัวอักษรไม่มีเชิงอ่านง่าย" },
  serif: { en: "serif type throughout", de: "durchgehend Serifenschrift", th: "ตัวอักษรมีเชิงทั้งฉบับ" },
  mixed: { en: "a serif name over sans text", de: "Serifen nur für das Große", th: "ชื่อเป็นตัวอักษรมีเชิง" },
  round: { en: "rounded type", de: "runde Schrift", th: "ตัวอักษรโค้งมน" },
  condensed: { en: "tall, narrow capitals", de: "hohe, schmale Versalien", th: "ตัวอักษรแคบสูง" },
  mono: { en: "monospaced headings", de: "Überschriften in Monospace", th: "หัวข้อแบบพิมพ์ดีด" },
};

/**
 * Punctuation belongs to the pattern, not to the phrases: Thai separates its parts by spaces and
 * has neither comma nor full stop.
 */
const SENTENCES: Record<LanguageCode, (layout: string, header: string, type: string) => string> = {
  en: (layout, header, type) => `${layout}, ${header} and ${type}.`,
  de: (layout, header, type) => `${layout}, ${header} und ${type}.`,
  th: (layout, header, type) => `${layout} ${header} และ${type}`,
};

/** The sentence on a generated design's card: what it really is, whatever was wished. */
export function descriptionOf(
  { layout, header, type }: Pick<TemplateSpec, "layout" | "header"> & { type: TypeKind },
  language: LanguageCode,
): string {
  // A left sidebar with a band and mono type gives "Sidebar on the left, a colour band and
  // monospaced headings."
  return SENTENCES[language](LAYOUTS[layout][language], HEADERS[header][language], TYPES[type][language]);
}
