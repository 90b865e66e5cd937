/*
 * Turns the kinds of change made to a text into sentences for its reader. The kinds come from
 * `applyRules`, which names each once, in the order in which they first took effect. The sentences
 * keep that order and are joined by a space, so each must make sense alone and beside any other.
 * For "spelling" and "grammar" in English the reader gets "The spelling is corrected. Grammar or
 * punctuation is corrected."; no changes give an empty text.
 */
import type { LanguageCode } from "../text/language";
import type { ChangeKind } from "./rule";

/**
 * Both records are complete by type: a new `ChangeKind` or a new language does not compile until
 * its sentences stand here. That is why `reasonFor` can look up without a fallback.
 */
const REASONS: Record<ChangeKind, Record<LanguageCode, string>> = {
  opening: {
    en: "The line now opens with what you did.",
    de: "Die Zeile beginnt jetzt mit Ihrer Arbeit.",
    th: "บรรทัดนี้ขึ้นต้นด้วยสิ่งที่คุณทำแล้ว",
  },
  "first-person": {
    en: "A resume does without “I”.",
    de: "Ein Lebenslauf kommt ohne „ich“ aus.",
    th: "เรซูเม่ไม่ต้องใช้สรรพนามแทนตัวเอง",
  },
  filler: {
    en: "Words that add nothing are gone; every fact stays.",
    de: "Füllwörter sind gestrichen, alle Angaben bleiben.",
    th: "ตัดคำฟุ่มเฟือยออก ข้อเท็จจริงยังอยู่ครบ",
  },
  verb: {
    en: "A more exact word names the same work.",
    de: "Ein genaueres Wort benennt dieselbe Arbeit.",
    th: "ใช้คำที่ตรงกว่าเพื่อบอกงานเดียวกัน",
  },
  result: {
    en: "The result now stands out.",
    de: "Das Ergebnis tritt jetzt hervor.",
    th: "ผลลัพธ์เด่นชัดขึ้นแล้ว",
  },
  plain: {
    en: "Everyday words replace the jargon.",
    de: "Einfache Wörter ersetzen die umständlichen.",
    th: "ใช้คำที่เข้าใจง่ายแทนศัพท์ยาก",
  },
  digits: {
    en: "The figure stands in digits, where it is seen at once.",
    de: "Die Zahl steht in Ziffern und fällt so sofort auf.",
    th: "เขียนจำนวนเป็นตัวเลขเพื่อให้เห็นได้ทันที",
  },
  split: {
    en: "The long sentence is now two.",
    de: "Aus dem langen Satz sind zwei geworden.",
    th: "แบ่งประโยคยาวเป็นสองประโยคแล้ว",
  },
  wish: { en: "Changed as you asked.", de: "Wie gewünscht geändert.", th: "แก้ตามที่คุณขอแล้ว" },
  spelling: { en: "The spelling is corrected.", de: "Die Schreibweise ist korrigiert.", th: "แก้ตัวสะกดแล้ว" },
  grammar: {
    en: "Grammar or punctuation is corrected.",
    de: "Grammatik oder Zeichensetzung ist korrigiert.",
    th: "แก้ไวยากรณ์หรือเครื่องหมายวรรคตอนแล้ว",
  },
};

/** Why a text was changed, in the language of the person who reads it. */
export const reasonFor = (changes: readonly ChangeKind[], language: LanguageCode) =>
  changes.map((kind) => REASONS[kind][language]).join(" ");
