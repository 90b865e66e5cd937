// What the writer tells the person about a document, in the language of their screen.
import type { LanguageCode } from "../text/language";
import { oneOrMany } from "../text/plural";

/**
 * The model for the other two languages: its inferred type is what they are checked against, so a
 * note starts here and then has to be translated. Entries that need a value are functions; the
 * rest are plain strings, and turning one into the other changes it for the callers and for each
 * language.
 */
const en = {
  answered: "Your answer is worked into the line.",
  added: "You confirmed this, and your resume did not have it.",
  skillAdded: "Your confirmed work names this, and your list of skills did not.",
  worded: "A language model worded this. Its figures and names were held against yours, and its meaning was checked.",
  translated:
    "A language model translated this. Its figures and names were held against yours, and its meaning was checked.",
  summary: "Put together from your titles, dates and confirmed work.",
  // The words quoted here are those that the new text has and the person's material lacks. The
  // next note goes the other way and quotes a figure of theirs that the text lost.
  unsupported: (words: string) => `Not in your confirmed material: ${words}`,
  dropsFigure: (words: string) => `It leaves out your figure: ${words}`,
  dropsName: (words: string) => `It changes a name, a title or a degree: ${words}`,
  // Quotes the words that shifted the meaning. Where no single words can be named, the note below
  // says it without a quotation.
  shifts: (words: string) => `It changes what your line says: ${words}`,
  strays: "It no longer says what your line says.",
  allFacts: "Every figure, date, employer and skill comes from what you confirmed.",
  // Noun and verb are chosen as one piece, so they cannot disagree: "1 wording was", "2 wordings
  // were".
  keptOut: (count: number) =>
    `${count} ${oneOrMany(count, "wording was", "wordings were")} kept out for not matching your facts. Your own words stand instead.`,
  ownLanguage: "Written in the language of your own material.",
  allTranslated: "Translated by a language model. Have somebody who knows the language read it.",
  // "lines" stays plural even for one, because it follows "of your own": 1 gives "1 of your own
  // lines is not translated", 4 gives "4 of your own lines are". Only the verb depends on the
  // count.
  untranslated: (count: number) =>
    `${count} of your own ${oneOrMany(count, "lines is", "lines are")} not translated: that takes a language model, and none gave a safe translation. Change them yourself before you send this.`,
  // The count decides twice, for the noun and for the pronoun at the end: "1 text ... worded it",
  // "3 texts ... worded them". Both must be given the same count.
  unanswered: (count: number) =>
    `The language model gave no answer for ${count} ${oneOrMany(count, "text", "texts")}, so the fixed rules worded ${oneOrMany(count, "it", "them")}.`,
  parses: "One column, standard headings and one form of dates.",
  designed: "Made for people to read. Use the ATS resume for online applications.",
  // What is missing comes as one joined text. The short phrases below, such as "a phone number",
  // have an article and no full stop so that they fit behind this colon.
  lacks: (things: string) => `Hiring software will miss: ${things}.`,
  email: "an email address",
  phone: "a phone number",
  name: "your name",
  work: "work experience",
  skills: "a list of skills",
  termsShown: (terms: string) => `Shows what postings for your target role ask for: ${terms}.`,
  // Tells what is absent and says outright that nothing was filled in, so it would be untrue of a
  // document to which such terms had been added.
  termsMissing: (terms: string) =>
    `Postings for your target role also ask for ${terms}. Add what is true of you; nothing was added for you.`,
  // The part comes first and the whole second: results(3, 8) reads "3 of 8". Both are numbers, so
  // the compiler would not notice a swap.
  results: (some: number, all: number) => `Lines with a figure or a result: ${some} of ${all}.`,
  fewResults: "Where you know how much or how many, add it to the card.",
  longLines: (count: number) => `${count} ${oneOrMany(count, "line is", "lines are")} too long to take in at a glance.`,
  noCliches: "No stock phrases.",
  cliches: (phrases: string) => `Stock phrases in your own lines: ${phrases}. An example says more.`,
  nothingOpen: "Nothing is left open.",
  // Names the roles but not which of the three details each one lacks, so one note can cover roles
  // with different gaps.
  incomplete: (roles: string) => `Title, employer or dates are missing for: ${roles}.`,
  withoutLines: (roles: string) => `No confirmed line says what you did as: ${roles}.`,
  // Part before whole, as with the results: 2 and 5 read "2 of 5".
  openStories: (some: number, all: number) =>
    `Cards with a gap that only you can fill: ${some} of ${all}. Each says what to prepare.`,
  openQuestions: (count: number) => `${count} ${oneOrMany(count, "detail is", "details are")} still to confirm.`,
  notPublic: "This work is not approved for public use. Keep the text private until you approve its card.",
  // Lists what was left out, so that a gap in the text is explained to the reader and nothing has
  // to be invented to fill it.
  notStated: (things: string) => `Left out because you did not fill it in: ${things}.`,
  noAdvice: "It repeats only what you entered and is not legal advice.",
};

/**
 * Derived from the English object, so a new or renamed note is demanded of the other languages at
 * once. What it cannot see is a translation that ignores one of its values, since a function with
 * fewer parameters still fits.
 */
export type Notes = typeof en;

/**
 * The annotation gives the parameters below their types, which is why they are written without
 * any.
 */
const de: Notes = {
  answered: "Ihre Antwort ist in die Zeile eingearbeitet.",
  added: "Sie haben das bestätigt; in Ihrem Lebenslauf stand es nicht.",
  skillAdded: "Das kommt in Ihrer bestätigten Arbeit vor und fehlte bei Ihren Kenntnissen.",
  worded: "Ein Sprachmodell hat das formuliert. Zahlen und Namen wurden mit Ihren abgeglichen, der Sinn wurde geprüft.",
  translated:
    "Ein Sprachmodell hat das übersetzt. Zahlen und Namen wurden mit Ihren abgeglichen, der Sinn wurde geprüft.",
  summary: "Aus Ihren Positionen, Zeitangaben und bestätigten Nachweisen zusammengestellt.",
  unsupported: (words) => `Steht nicht in Ihren bestätigten Angaben: ${words}`,
  dropsFigure: (words) => `Ihre Zahl fehlt darin: ${words}`,
  dropsName: (words) => `Es verändert einen Namen, eine Position oder einen Abschluss: ${words}`,
  shifts: (words) => `Es verändert die Aussage Ihrer Zeile: ${words}`,
  strays: "Der Text sagt nicht mehr, was Ihre Zeile sagt.",
  allFacts: "Alle Zahlen, Daten, Arbeitgeber und Kenntnisse stammen aus Ihren bestätigten Angaben.",
  // The verb changes its stem and not just its ending, so both forms are spelled out with their
  // nouns: "1 Formulierung wich", "2 Formulierungen wichen".
  keptOut: (count) =>
    `${count} ${oneOrMany(count, "Formulierung wich", "Formulierungen wichen")} von Ihren Angaben ab. Dort stehen Ihre eigenen Worte.`,
  ownLanguage: "In der Sprache Ihrer eigenen Unterlagen geschrieben.",
  allTranslated: "Von einem Sprachmodell übersetzt. Lassen Sie jemanden gegenlesen, der die Sprache beherrscht.",
  // "Ihrer eigenen Zeilen" is a genitive plural and holds for one line too, so the verb alone is
  // chosen: "1 Ihrer eigenen Zeilen ist", "4 Ihrer eigenen Zeilen sind".
  untranslated: (count) =>
    `${count} Ihrer eigenen Zeilen ${oneOrMany(count, "ist", "sind")} nicht übersetzt: Dafür braucht es ein Sprachmodell, und keines lieferte eine sichere Übersetzung. Ändern Sie das vor dem Versenden selbst.`,
  // The preposition "zu" asks for the dative, hence "Texten" and not "Texte" for several: "zu 1
  // Text", "zu 3 Texten".
  unanswered: (count) =>
    `Das Sprachmodell hat zu ${count} ${oneOrMany(count, "Text", "Texten")} nicht geantwortet. Dort gelten die Worte der festen Regeln.`,
  parses: "Eine Spalte, übliche Überschriften und einheitliche Zeitangaben.",
  designed: "Für Menschen gestaltet. Nutzen Sie für Online-Bewerbungen den ATS-Lebenslauf.",
  // What is missing is the subject of "fehlt", so the phrases below stand in the nominative: "Ihr
  // Name", not "Ihren Namen". Another verb here would mean changing them as well.
  lacks: (things) => `Einem Bewerbungssystem fehlt: ${things}.`,
  email: "eine E-Mail-Adresse",
  phone: "eine Telefonnummer",
  name: "Ihr Name",
  work: "Berufserfahrung",
  skills: "eine Liste der Kenntnisse",
  termsShown: (terms) => `Zeigt, was Anzeigen für Ihre Zielposition verlangen: ${terms}.`,
  // The terms stand in the middle of the text and the full stop follows them here, so they must
  // come without one.
  termsMissing: (terms) =>
    `Anzeigen für Ihre Zielposition verlangen auch ${terms}. Ergänzen Sie, was zutrifft; hinzugefügt wurde nichts.`,
  results: (some, all) => `Zeilen mit Zahl oder Ergebnis: ${some} von ${all}.`,
  fewResults: "Wo Sie wissen, wie viel es war, ergänzen Sie es auf der Karte.",
  longLines: (count) => `${count} ${oneOrMany(count, "Zeile ist", "Zeilen sind")} zu lang für einen schnellen Blick.`,
  noCliches: "Keine Floskeln.",
  cliches: (phrases) => `Floskeln in Ihren eigenen Zeilen: ${phrases}. Ein Beispiel sagt mehr.`,
  nothingOpen: "Nichts ist offen.",
  incomplete: (roles) => `Position, Arbeitgeber oder Zeitangaben fehlen bei: ${roles}.`,
  withoutLines: (roles) => `Keine bestätigte Zeile beschreibt Ihre Arbeit als: ${roles}.`,
  // Keeps the order of the English parameters, the part and then the whole. The names are free to
  // differ, as only their position counts.
  openStories: (some, all) =>
    `Karten mit einer Lücke, die nur Sie füllen können: ${some} von ${all}. Jede nennt, was vorzubereiten ist.`,
  openQuestions: (count) => `${count} ${oneOrMany(count, "Angabe ist", "Angaben sind")} noch zu bestätigen.`,
  notPublic: "Diese Arbeit ist nicht zur Veröffentlichung freigegeben. Behalten Sie den Text bis dahin für sich.",
  notStated: (things) => `Weggelassen, weil nicht angegeben: ${things}.`,
  noAdvice: "Der Text gibt nur Ihre Angaben wieder und ist keine Rechtsberatung.",
};

/**
 * Thai nouns and verbs have one form for one and for many, so the counts are set in directly and
 * oneOrMany is not needed.
 */
const th: Notes = {
  answered: "นำคำตอบของคุณมาใส่ในบรรทัดนี้แล้ว",
  added: "คุณยืนยันเรื่องนี้แล้ว แต่ยังไม่มีในเรซูเม่เดิม",
  skillAdded: "มีอยู่ในงานที่คุณยืนยัน แต่ยังไม่อยู่ในรายการทักษะ",
  worded: "โมเดลภาษาเรียบเรียงข้อความนี้ ตัวเลขและชื่อเทียบกับข้อมูลของคุณแล้ว และตรวจความหมายแล้ว",
  translated: "โมเดลภาษาแปลข้อความนี้ ตัวเลขและชื่อเทียบกับข้อมูลของคุณแล้ว และตรวจความหมายแล้ว",
  summary: "เรียบเรียงจากตำแหน่ง วันที่ และงานที่คุณยืนยัน",
  unsupported: (words) => `ไม่มีในข้อมูลที่คุณยืนยัน: ${words}`,
  dropsFigure: (words) => `ตัวเลขของคุณหายไป: ${words}`,
  dropsName: (words) => `ข้อความนี้เปลี่ยนชื่อ ตำแหน่ง หรือวุฒิการศึกษา: ${words}`,
  shifts: (words) => `ข้อความนี้เปลี่ยนความหมายของบรรทัดเดิม: ${words}`,
  strays: "ความหมายไม่ตรงกับบรรทัดเดิมของคุณ",
  allFacts: "ตัวเลข วันที่ นายจ้าง และทักษะทั้งหมดมาจากข้อมูลที่คุณยืนยัน",
  // The number stands before the word for "text", which reads the same with 1 as with 5.
  keptOut: (count) => `ไม่ใช้ ${count} ข้อความที่ไม่ตรงกับข้อมูลของคุณ และคงถ้อยคำเดิมของคุณไว้`,
  ownLanguage: "เขียนด้วยภาษาเดียวกับข้อมูลของคุณ",
  allTranslated: "แปลโดยโมเดลภาษา โปรดให้ผู้ที่รู้ภาษานี้ช่วยอ่านทวน",
  untranslated: (count) =>
    `ข้อความของคุณ ${count} บรรทัดยังไม่ได้แปล เพราะต้องใช้โมเดลภาษาและยังไม่มีคำแปลที่เชื่อถือได้ โปรดแก้ไขเองก่อนส่ง`,
  unanswered: (count) => `โมเดลภาษาไม่ได้ตอบสำหรับ ${count} ข้อความ ข้อความเหล่านั้นจึงเรียบเรียงตามกฎที่กำหนดไว้`,
  parses: "คอลัมน์เดียว หัวข้อมาตรฐาน และวันที่รูปแบบเดียวกัน",
  designed: "ออกแบบมาให้คนอ่าน หากสมัครออนไลน์โปรดใช้เรซูเม่ ATS",
  lacks: (things) => `ระบบรับสมัครจะไม่พบ: ${things}`,
  email: "อีเมล",
  phone: "หมายเลขโทรศัพท์",
  name: "ชื่อของคุณ",
  work: "ประสบการณ์ทำงาน",
  skills: "รายการทักษะ",
  termsShown: (terms) => `มีสิ่งที่ประกาศงานในตำแหน่งเป้าหมายต้องการ: ${terms}`,
  // Thai marks the end of a sentence with a space. The one behind the terms therefore has to stay,
  // or the request that follows would run into the last term.
  termsMissing: (terms) => `ประกาศงานในตำแหน่งเป้าหมายยังต้องการ ${terms} โปรดเพิ่มเฉพาะสิ่งที่เป็นจริง เราไม่ได้เพิ่มให้`,
  results: (some, all) => `บรรทัดที่มีตัวเลขหรือผลลัพธ์: ${some} จาก ${all}`,
  fewResults: "หากทราบจำนวนหรือปริมาณ โปรดเพิ่มในการ์ด",
  longLines: (count) => `มี ${count} บรรทัดที่ยาวเกินกว่าจะอ่านได้อย่างรวดเร็ว`,
  noCliches: "ไม่มีวลีสำเร็จรูป",
  // The space behind the phrases does the work of a full stop here too and parts them from the
  // advice.
  cliches: (phrases) => `วลีสำเร็จรูปในข้อความของคุณ: ${phrases} การยกตัวอย่างจะบอกได้มากกว่า`,
  nothingOpen: "ไม่มีเรื่องค้าง",
  incomplete: (roles) => `ยังขาดชื่อตำแหน่ง นายจ้าง หรือวันที่ของ: ${roles}`,
  withoutLines: (roles) => `ยังไม่มีบรรทัดที่ยืนยันแล้วว่าคุณทำอะไรในตำแหน่ง: ${roles}`,
  // Part and whole keep the order of the other languages: 2 and 5 read "2 จาก 5".
  openStories: (some, all) => `การ์ดที่ยังขาดข้อมูลซึ่งมีเพียงคุณที่รู้: ${some} จาก ${all} แต่ละใบบอกสิ่งที่ควรเตรียมไว้`,
  openQuestions: (count) => `ยังมี ${count} เรื่องที่ต้องยืนยัน`,
  notPublic: "งานนี้ยังไม่ได้รับอนุญาตให้เผยแพร่ โปรดเก็บไว้เป็นส่วนตัวจนกว่าคุณจะอนุญาตในการ์ด",
  notStated: (things) => `ไม่ได้ระบุเพราะคุณไม่ได้กรอก: ${things}`,
  noAdvice: "ข้อความนี้ใช้เฉพาะสิ่งที่คุณกรอก และไม่ใช่คำแนะนำทางกฎหมาย",
};

/**
 * The short form makes the names of the three constants the language codes, so renaming one of
 * them breaks this line. The Record type demands a set of notes for each code, and a lookup by
 * code needs no fallback.
 */
export const NOTES: Record<LanguageCode, Notes> = { en, de, th };
