import { anyWord } from "./words";

/** "Exam in June", "applied for", "lapsed": said of a paper, that somebody does not have it, or not any more. */
const NOT_HELD = new RegExp(
  // "4 of 6 courses done"
  // "หมดอายุ พ.ศ. 2571" says until when it is held.
  // "ไฟฟ้ากำลัง" is what an electrician has learnt.
  // "Certificate in Training and Assessment" is what a trainer has.
  `${anyWord(`expired lapsed ongoing planned pending in_progress in_training(?!_(?:and|&)) expected anticipated
    applied_for enrolled studying to_go working_towards? preparing_for awaiting waiting_(?:for|on) not to_be_(?:taken|completed)
    laufend geplant derzeit angestrebt beantragt angemeldet voraussichtlich nicht in_(?:Arbeit|Ausbildung|Vorbereitung) ausstehend
    abgelaufen abgebrochen`)}|(?<!\\d)(\\d{1,2}) (?:(?:out )?of|von) (?!\\1\\b)\\d{1,2} (?:courses|modules|units|exams|kursen?|modulen?|prüfungen)(?!\\p{L})|หมดอายุ(?!(?: ?พ\\.ศ\\.)? ?\\d)|(?<!ไฟฟ้า|ต้น|ส่ง)กำลัง(?!ไฟฟ้า|คน)|ยังไม่|คาดว่า|รอ(?:ผล|สอบ|ใบ)|จะสอบ`,
  "iu",
);
const PAPER =
  /certif|licen[cs]e|diploma|degree|(?<!\p{L})(?:exam|course|card|ticket)|zertifi|prüfung|schein(?!\p{L})|diplom|führerschein|lehrgang|สอบ|ใบ(?:รับรอง|อนุญาต|ขับขี่|ประกอบ)|ปริญญา/iu;

/** Of any line: "Crane licence, exam not taken yet". */
export const namesPaperNotHeld = (text: string): boolean => PAPER.test(text) && NOT_HELD.test(text);
