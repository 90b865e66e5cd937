// Thai names have no capitals, and no list has all of them. But a line that is worded anew needs few words besides its own:
// whatever is neither among those nor an everyday word names somebody or something else.

import { isCity } from "../../../reading/words/places";
import { MONTHS } from "../../../text/calendar";
import { anyOf } from "../../../wording/rule";
import { VERB } from "../../../wording/thai";
import thaiWords from "./thai-words.generated.json";
import type { Known } from "./words";

const segmenter = new Intl.Segmenter("th", { granularity: "word" });
export const segmentsOf = (text: string): string[] => Array.from(segmenter.segment(text), ({ segment }) => segment);

/** None of these says who somebody is, for whom they work, with what or since when. */
const EVERYDAY = new RegExp(
  `^(?:(?!บริหาร)${VERB}|${anyOf(`ใหม่ ผม ฉัน ตน ตัว เอง และ แต่ แม้ จึง ก็ ถ้า โดย รวม ที่ ใน นอก บน ขณะ ทุก ละ ต่อ ตาม แก่ ให้ กับ ของ จาก ถึง จน อีก ยัง นี้ กัน ลง ออก ไป มา ได้ ไม่ มี
  คือ เคย มัก ปัจจุบันนี้ บาง ราว จุด ราย คน ผู้ งาน การ ผล ยอด ทีม ชาว จัด ทำ รับ ใช้ วาง พูด นำ นำเสนอ พา ปิด ปฏิบัติงาน สอบ ฝึก คิด คัด หา พบ
  รับผิดชอบ ค่ะ คะ ผิดชอบ แซม หน่วยงาน`)})+$`,
);

/** What the product itself writes of people's work names nobody. Shorter pieces are in many a foreign name. */
const SHORTEST_COMMON = 4;
const COMMON = new Set(thaiWords.filter(({ length }) => length >= SHORTEST_COMMON));

/** Whether they are the text's own is looked at with its dates. */
const MONTH_NAMES = new Set(MONTHS.flat());

/** Those pieces of a text that are not known. A foreign name falls into several, which are given as one. */
export function unknownInThai(text: string, isKnown: (word: string) => boolean): string[] {
  const unknown: string[] = [];
  let goesOn = false;
  for (const { segment, isWordLike } of segmenter.segment(text.replaceAll("ต่างชาติ", ""))) {
    const isNew = isWordLike === true && /\p{L}/u.test(segment) && !isKnown(segment);
    if (isNew) unknown.push(goesOn ? unknown.pop() + segment : segment);
    goesOn = isNew;
  }
  return unknown.filter((name) => !isKnown(name));
}

/** Whether a piece is a word that comes apart again when it is said twice; those of foreign names do not. */
export const isThaiWord = (piece: string): boolean => segmentsOf(piece + piece)[0] === piece;

export const namedInThai = (text: string, { text: own }: Known): string[] =>
  unknownInThai(
    text,
    (word) =>
      own.includes(word.toLowerCase()) ||
      EVERYDAY.test(word) ||
      (COMMON.has(word) && !isCity(word)) ||
      MONTH_NAMES.has(word),
  );
