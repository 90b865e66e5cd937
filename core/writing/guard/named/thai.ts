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
  `^(?:(?!บริหาร)${VERB}|${anyOf(`ผม ดิฉัน ฉัน ข้าพเจ้า ตน ตัว เอง ตนเอง และ หรือ แต่ แม้ จึง ก็ เพราะ ถ้า โดย ด้วย พร้อม รวม ร่วม ทั้ง ทั้งหมด ซึ่ง ที่ ใน นอก บน
  เมื่อ ขณะ ระหว่าง ภายใน ช่วง ตลอด ทุก แต่ละ ละ ต่อ ตาม เพื่อ สำหรับ แก่ ให้ กับ ของ จาก ถึง จน จนถึง เหลือ เพียง เฉพาะ เช่น อีก ยัง แล้ว นี้ นั้น กัน ขึ้น ลง
  ออก เข้า ไป มา ได้ ไม่ มี อยู่ เป็น คือ เคย มัก เดิม ปัจจุบัน ปัจจุบันนี้ ปกติ ประจำ ครั้ง เวลา อย่าง หลาย บาง อื่น จำนวน ประมาณ ราว เกือบ กว่า ส่วน ด้าน
  จุด ราย คน ผู้ งาน การ ความ ผล ยอด ใหม่ ต่าง ต่างๆ เพื่อน ทีม ชาว พนักงาน ลูกค้า สำนักงาน จัด ทำ รับ ช่วย ใช้ วาง ปรับ ปรับปรุง แนะนำ พูด สื่อสาร
  นำ เสนอ นำเสนอ พา เปิด ปิด สรุป ดำเนิน ปฏิบัติ ปฏิบัติงาน อ่าน สอบ ฝึก อบรม ประเมิน คิด คัด เน้น หา พบ ลง เริ่ม สามารถ รับผิดชอบ หน้าที่
  เครื่อง ร้าน
  ค่ะ คะ ครับ มีหน้า ผิดชอบ แซม ห้อง หน่วย หน่วยงาน ขนาด บริการ สินค้า รักษา`)})+$`,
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
