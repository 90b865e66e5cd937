// Confirmed notes that no text can hold yet. Nobody's facts get lost without a word.
import type { Facts, Statement } from "../evidence/facts";
import { listed, quoted } from "../evidence/quoting";
import { tellsAllOf } from "../evidence/same-work";
import type { LanguageCode } from "../text/language";

const MOST_QUOTED = 5;
/** In a note of four words one that is new makes it another piece of work. */
const SURELY_TOLD = 0.8;

interface Words {
  left: (notes: string) => string;
  /** One that its owner has put into words, and that only lacks its place. */
  homeless: (notes: string) => string;
  word: string;
  wordAndPlace: string;
}

const WORDS: Record<LanguageCode, Words> = {
  en: {
    left: (notes) => `Your confirmed notes that this does not use yet: ${notes}.`,
    homeless: (notes) => `It is not known to which job this belongs: ${notes}. Choose “Edit” on the card and name it.`,
    word: "To use one, choose “Edit” on its card and say in a single sentence what you did.",
    wordAndPlace: "To use one, choose “Edit” on its card, say in a single sentence what you did, and name the job.",
  },
  de: {
    left: (notes) => `Bestätigte Notizen, die hier noch nicht vorkommen: ${notes}.`,
    homeless: (notes) =>
      `Noch ohne Station: ${notes}. Wählen Sie beim Nachweis „Bearbeiten“ und nennen Sie die Station.`,
    word: "Damit eine vorkommt, wählen Sie beim Nachweis „Bearbeiten“ und sagen in einem einzigen Satz, was Sie getan haben.",
    wordAndPlace:
      "Damit eine vorkommt, wählen Sie beim Nachweis „Bearbeiten“, sagen in einem einzigen Satz, was Sie getan haben, und nennen die Station.",
  },
  th: {
    left: (notes) => `บันทึกที่ยืนยันแล้วแต่ยังไม่ได้ใช้ในเอกสารนี้: ${notes}`,
    homeless: (notes) => `ยังไม่ทราบว่าเป็นของตำแหน่งใด: ${notes} เลือก “แก้ไข” ที่การ์ดแล้วระบุตำแหน่ง`,
    word: "หากต้องการใช้ เลือก “แก้ไข” ที่การ์ด แล้วเขียนเป็นประโยคเดียวว่าคุณทำอะไร",
    wordAndPlace: "หากต้องการใช้ เลือก “แก้ไข” ที่การ์ด เขียนเป็นประโยคเดียวว่าคุณทำอะไร และระบุตำแหน่ง",
  },
};

/**
 * `told`: what the document says, a piece of work each, for a note may stand there in other words. `language`: of the person
 * who reads it. "" where none is left.
 */
export function leftNotes(
  { further }: Facts,
  language: LanguageCode,
  told: readonly string[],
  isTold: (note: Statement) => boolean,
): string {
  const words = WORDS[language];
  const open = further.filter((statement) => statement.source === "Notes" && !isTold(statement));
  const telling = open.length ? told.map((text) => tellsAllOf(text, SURELY_TOLD)) : [];
  const left = open.filter(({ claim }) => !telling.some((tells) => tells(claim)));
  const [jotted, worded] = [left.filter(({ isJotted }) => isJotted), left.filter(({ isJotted }) => !isJotted)];
  const named = (notes: readonly Statement[]) =>
    listed(
      notes.slice(0, MOST_QUOTED).map(({ claim }) => quoted(claim, language)),
      language,
    );
  return [
    jotted.length && words.left(named(jotted)),
    jotted.length && (jotted.every(({ of }) => of) ? words.word : words.wordAndPlace),
    worded.length && words.homeless(named(worded)),
  ]
    .filter(Boolean)
    .join(" ");
}
