// Confirmed notes that no text can hold yet. Nobody's facts get lost without a word.
import type { Facts, Statement } from "../evidence/facts";
import { listed, quoted } from "../evidence/quoting";
import type { LanguageCode } from "../text/language";

const MOST_QUOTED = 5;

const LEFT_OUT: Record<LanguageCode, (notes: string) => string> = {
  en: (notes) =>
    `Your confirmed notes that this does not use yet: ${notes}. Choose “Edit” on the card, write in a sentence what you did, and name the job.`,
  de: (notes) =>
    `Bestätigte Notizen, die hier noch nicht vorkommen: ${notes}. Wählen Sie beim Nachweis „Bearbeiten“, schreiben Sie in einem Satz, was Sie getan haben, und nennen Sie die Station.`,
  th: (notes) => `บันทึกที่ยืนยันแล้วแต่ยังไม่ได้ใช้ในเอกสารนี้: ${notes} เลือก “แก้ไข” ที่การ์ด เขียนเป็นประโยคว่าคุณทำอะไร และระบุตำแหน่ง`,
};

/** `language`: of the person who reads it. "" where none is left. */
export function leftNotes(
  { further }: Facts,
  language: LanguageCode,
  isTold: (note: Statement) => boolean = () => false,
): string {
  const notes = further
    .filter((statement) => statement.source === "Notes" && !isTold(statement))
    .map(({ claim }) => quoted(claim, language));
  return notes.length ? LEFT_OUT[language](listed(notes.slice(0, MOST_QUOTED), language)) : "";
}
