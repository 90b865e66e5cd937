/*
 * Holds the notes that a person reads about a newly built résumé, in English, German and Thai. A
 * caller picks the table by language and calls a note with its counts or with words already joined
 * into one string. The short phrases, such as the one for a missing phone number, are written to
 * be put into `notFound`. English sets the shape: the other tables are typed by it, so a note
 * missing from one of them does not compile.
 */
import type { LanguageCode } from "../text/language";
import { oneOrMany } from "../text/plural";

/**
 * Left without `as const`, so that the texts have the type string and the other languages can put
 * their own in the same places.
 */
const en = {
  unplacedHeading: "Additional Details",
  // The heading comes from the caller and has to be the one that the lines really stand under, or
  // the note sends the reader to the wrong place.
  unplaced: (count: number, heading: string) =>
    `${count} ${oneOrMany(count, "line", "lines")} could not be placed. Look under ${heading}, and move or delete what stands there.`,
  leftOut: (count: number, some: string) =>
    `${count} of your sentences ${oneOrMany(count, "is", "are")} not in the new resume: ${some}. Add what matters to you in the editor.`,
  mended: (words: string) => `Spelling and grammar were corrected: ${words}.`,
  // The things stand after a colon in the middle of a sentence, which is why the phrases below
  // begin in lower case and have no full stop.
  notFound: (things: string) => `Not found in your text: ${things}. You can add that in the editor.`,
  name: "your name",
  email: "an email address",
  phone: "a phone number",
  work: "work experience",
  education: "education",
  skills: "a list of skills",
  noTitle: (roles: string) => `No job title was found for ${roles}.`,
  noEmployer: (roles: string) => `No employer was found for ${roles}.`,
  noDates: (roles: string) => `No dates were found for ${roles}.`,
  unsure: (roles: string) => `Check that title and employer were read correctly for ${roles}.`,
  // The part comes first and the whole second: 3 and 8 read as "3 of 8". Both are plain numbers,
  // so the compiler does not notice when they are swapped.
  fewResults: (some: number, all: number) =>
    `Lines about your work that name a figure or a result: ${some} of ${all}. Add how much or how many where you know it.`,
};

const de: typeof en = {
  unplacedHeading: "Weitere Angaben",
  unplaced: (count, heading) =>
    `${count} ${oneOrMany(count, "Zeile ließ", "Zeilen ließen")} sich nicht zuordnen. Verschieben oder löschen Sie, was unter ${heading} steht.`,
  // The verb follows the count and not the noun: one sentence "steht", several "stehen", while
  // "Ihrer Sätze" stays the same.
  leftOut: (count, some) =>
    `${count} Ihrer Sätze ${oneOrMany(count, "steht", "stehen")} nicht im neuen Lebenslauf: ${some}. Ergänzen Sie im Editor, was Ihnen wichtig ist.`,
  mended: (words) => `Rechtschreibung und Grammatik wurden berichtigt: ${words}.`,
  notFound: (things) => `In Ihrem Text nicht gefunden: ${things}. Das können Sie im Editor ergänzen.`,
  name: "Ihr Name",
  email: "eine E-Mail-Adresse",
  phone: "eine Telefonnummer",
  work: "Berufserfahrung",
  education: "Ausbildung",
  skills: "eine Liste der Kenntnisse",
  noTitle: (roles) => `Die Berufsbezeichnung fehlt bei ${roles}.`,
  noEmployer: (roles) => `Der Arbeitgeber fehlt bei ${roles}.`,
  noDates: (roles) => `Die Zeitangaben fehlen bei ${roles}.`,
  unsure: (roles) => `Prüfen Sie bei ${roles}, ob Berufsbezeichnung und Arbeitgeber richtig gelesen wurden.`,
  fewResults: (some, all) =>
    `Zeilen zu Ihrer Arbeit mit Zahl oder Ergebnis: ${some} von ${all}. Ergänzen Sie, wie viel es war, wo Sie es wissen.`,
};

const th: typeof en = {
  unplacedHeading: "ข้อมูลเพิ่มเติม",
  // The Thai sentences read the same for one and for many, so no form is chosen by the count.
  unplaced: (count, heading) => `มี ${count} บรรทัดที่ไม่แน่ชัดว่าควรอยู่ส่วนใด โปรดย้ายหรือลบข้อความใต้หัวข้อ ${heading}`,
  leftOut: (count, some) => `มี ${count} ประโยคของคุณที่ไม่อยู่ในเรซูเม่ฉบับใหม่: ${some} หากสำคัญ โปรดเพิ่มในหน้าแก้ไข`,
  mended: (words) => `แก้ตัวสะกดและไวยากรณ์แล้ว: ${words}`,
  notFound: (things) => `ไม่พบในข้อความของคุณ: ${things} คุณเพิ่มได้ในหน้าแก้ไข`,
  name: "ชื่อของคุณ",
  email: "อีเมล",
  phone: "หมายเลขโทรศัพท์",
  work: "ประสบการณ์ทำงาน",
  education: "การศึกษา",
  skills: "รายการทักษะ",
  noTitle: (roles) => `ไม่พบชื่อตำแหน่งของ ${roles}`,
  noEmployer: (roles) => `ไม่พบนายจ้างของ ${roles}`,
  noDates: (roles) => `ไม่พบวันที่ของ ${roles}`,
  unsure: (roles) => `โปรดตรวจว่าอ่านชื่อตำแหน่งและนายจ้างของ ${roles} ถูกต้อง`,
  fewResults: (some, all) => `บรรทัดเกี่ยวกับงานที่มีตัวเลขหรือผลลัพธ์: ${some} จาก ${all} หากทราบจำนวนหรือปริมาณ โปรดเพิ่ม`,
};

/**
 * The record needs an entry for each language code, so a new code does not compile until its notes
 * are added.
 */
export const BUILD_NOTES: Record<LanguageCode, typeof en> = { en, de, th };
