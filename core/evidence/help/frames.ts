// Sentences to fill in, for questions that the material does not answer. A blank stands in square brackets.
import type { LanguageCode } from "../../text/language";
import { hasBlank } from "../topics";

/** What a question wants to know. */
export type Aspect =
  | "context"
  | "role"
  | "actions"
  | "scale"
  | "constraints"
  | "result"
  | "metric"
  | "period"
  | "skill"
  | "validity"
  | "use"
  | "other";

/**
 * Each list holds one or two frames, and at the same position the three languages ask for the same
 * thing, so a change to one belongs in all three. The record type makes the compiler demand every
 * aspect in every language. Whatever the writer has to supply goes into square brackets, because
 * the blanks are what tells a frame from a finished answer: “In a team of [number], my part was
 * [which].” has two. “No.”, “Nein.” and “ไม่เคย” under `skill` have none and are complete answers
 * as they stand.
 */
export const FRAMES: Record<Aspect, Record<LanguageCode, string[]>> = {
  context: {
    en: ["Before, [what went wrong or took too long].", "[Who] needed [what], and there was none."],
    de: ["Vorher [was schieflief oder zu lange dauerte].", "[Wer] brauchte [was], und das gab es nicht."],
    th: ["ก่อนหน้านั้น [สิ่งที่ผิดพลาดหรือใช้เวลานานเกินไป]", "[ใคร] ต้องการ [อะไร] แต่ยังไม่มี"],
  },
  role: {
    en: ["I owned [which part] from start to finish.", "In a team of [number], my part was [which]."],
    de: [
      "Ich habe [welchen Teil] von Anfang bis Ende verantwortet.",
      "In einem Team von [Zahl] Personen war mein Teil [welcher].",
    ],
    th: ["รับผิดชอบ [ส่วนใด] ตั้งแต่ต้นจนจบ", "ในทีม [จำนวน] คน ส่วนที่รับผิดชอบคือ [อะไร]"],
  },
  actions: {
    en: ["[Did what] for [whom], about [number] a week.", "Chose [what] over [what else] because [reason]."],
    de: ["[Aufgabe] für [wen], etwa [Zahl] pro Woche.", "Entscheidung für [was] statt [was sonst], weil [Grund]."],
    th: ["[ทำอะไร] ให้ [ใคร] ประมาณสัปดาห์ละ [จำนวน]", "เลือก [อะไร] แทน [อะไร] เพราะ [เหตุผล]"],
  },
  scale: {
    en: ["About [number] [people, orders, cases] a [day, week].", "[Number] people in [which teams or places]."],
    de: ["Etwa [Zahl] [Personen, Aufträge, Fälle] pro [Tag, Woche].", "[Zahl] Personen in [welchen Teams oder Orten]."],
    th: ["ประมาณ [จำนวน] [คน คำสั่งซื้อ เคส] ต่อ [วัน สัปดาห์]", "[จำนวน] คนใน [ทีมหรือสถานที่ใด]"],
  },
  constraints: {
    en: ["It had to be done by [when], with only [what].", "A mistake would have meant [what]."],
    de: ["Es musste bis [wann] fertig sein, mit nur [was].", "Ein Fehler hätte [was] bedeutet."],
    th: ["ต้องเสร็จภายใน [เมื่อใด] โดยมีเพียง [อะไร]", "หากผิดพลาดจะเกิด [อะไร]"],
  },
  result: {
    en: ["[What] went from [before] to [after].", "About [number] a [day, week], which meant [what got better]."],
    de: ["[Was] ging von [vorher] auf [nachher].", "Etwa [Zahl] pro [Tag, Woche]; dadurch [was besser wurde]."],
    th: ["[อะไร] เปลี่ยนจาก [ก่อน] เป็น [หลัง]", "ประมาณ [จำนวน] ต่อ [วัน สัปดาห์] ทำให้ [อะไรดีขึ้น]"],
  },
  metric: {
    en: ["[Figure], measured by [report or tool].", "[Who] confirmed it in [a review, a reference]."],
    de: ["[Zahl], gemessen mit [Bericht oder Werkzeug].", "[Wer] hat es in [Beurteilung, Zeugnis] bestätigt."],
    th: ["[ตัวเลข] วัดจาก [รายงานหรือเครื่องมือ]", "[ใคร] ยืนยันไว้ใน [ผลประเมิน หนังสือรับรอง]"],
  },
  period: {
    en: ["[month/year] – [month/year]"],
    de: ["[Monat/Jahr] – [Monat/Jahr]"],
    th: ["[เดือน/ปี] – [เดือน/ปี]"],
  },
  skill: {
    en: ["[Did what] with it, about [number] a [day, week].", "No."],
    de: ["[Welche Aufgabe] damit, etwa [Zahl] pro [Tag, Woche].", "Nein."],
    th: ["ใช้ [ทำอะไร] ประมาณ [จำนวน] ต่อ [วัน สัปดาห์]", "ไม่เคย"],
  },
  validity: {
    en: ["since [year], valid until [year]"],
    de: ["seit [Jahr], gültig bis [Jahr]"],
    th: ["ตั้งแต่ปี [ปี] ใช้ได้ถึงปี [ปี]"],
  },
  use: {
    en: ["At [employer], to [do what].", "Outside work, for [what]."],
    de: ["Bei [Arbeitgeber], für [welche Aufgabe].", "Außerhalb der Arbeit, für [was]."],
    th: ["ใช้ที่ [นายจ้าง] เพื่อ [ทำอะไร]", "ใช้นอกเวลางานเพื่อ [อะไร]"],
  },
  other: {
    en: ["At [employer] I [did what], which led to [what]."],
    de: ["Bei [Arbeitgeber] habe ich [was getan]; das führte zu [was]."],
    th: ["ที่ [นายจ้าง] ได้ [ทำอะไร] ทำให้ [เกิดอะไร]"],
  },
};

/**
 * Aspects and languages are flattened into one set, built once when the module loads, so a German
 * frame is recognised whatever language is in use. `hasBlank` keeps out “No.” and its like, which
 * would otherwise count as unfilled although they answer the question. Lookup is by the exact
 * text: “In a team of [number], my part was [which].” is found, but with 4 filled in for the
 * number it is not, even though one blank is left. An added space, or a later rewording in the
 * table, also ends the match for a text picked earlier.
 */
const ALL = new Set(Object.values(FRAMES).flatMap((frames) => Object.values(frames).flat().filter(hasBlank)));

/** Picked, and not a word of it filled in. */
export const isBareFrame = (text: string): boolean => ALL.has(text);
