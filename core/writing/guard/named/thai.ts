import { anyOf } from "../../../wording/rule";
import { VERB } from "../../../wording/thai";
import type { Known } from "./words";

const segmenter = new Intl.Segmenter("th", { granularity: "word" });
const segmentsOf = (text: string) => Array.from(segmenter.segment(text), ({ segment }) => segment);

/** These say little without the next word, and neither does a single letter of a foreign name. */
const GOES_ON = /^(?:ผู้|นัก|ครู|หมอ|.)$/;
function wordsOf(text: string): string[] {
  const words: string[] = [];
  for (const segment of segmentsOf(text)) {
    const goesOn = GOES_ON.test(words.at(-1) ?? "");
    words.push(goesOn ? words.pop() + segment : segment);
  }
  return words;
}

const I = /^(?:ผม|ดิฉัน|ฉัน|ข้าพเจ้า)/;
/** Behind these stands who somebody is, */
const IS = /^(?:เป็น|ฐานะ|ตำแหน่ง)$/;
/** and behind these for whom and where they work. */
const FOR =
  /^(?:ที่|ให้|ของ|จาก|กับ|เครือ|ไป|ส่ง|จังหวัด|เมือง|มหาวิทยาลัย|วิทยาลัย|โรงเรียน|โรงพยาบาล|โรงแรม|ร้าน|ห้าง|ธนาคาร|นาย|นาง|นางสาว|คุณ)$/;
/** "For a time", "regularly", "in great number" */
const HOW = /^(?:เวลา|ประจำ|ระยะ|อย่าง|ครั้ง|คน|หลัก|จำนวน)$/;
/** "Who fits it" is no title, "who manages" is one. */
const WHO_DOES = /^ผู้(?!จัดการ)/;
const EVERYDAY = new RegExp(
  `^(?:${VERB}|${anyOf(`เวลา ประจำ ระยะ อย่าง ครั้ง และ หรือ โดย พร้อม รวม ทั้ง ซึ่ง ที่ ใน เมื่อ ตั้งแต่ ก่อน หลัง ทุก ต่อ เพียง เหลือ ถึง มา มี ได้ ไม่
  เคย เพื่อ ตาม ปัจจุบัน จำนวน ราย งาน การ ความ ผล ช่วง แต่ละ ลูกค้า พนักงาน เครื่อง เครื่องจักร อุปกรณ์ รถ ร้าน บริษัท หน่วย หน่วยงาน องค์กร โรงงาน สำนักงาน แผนก ฝ่าย ขนาด บริการ สินค้า แล้ว นี้ ตน ตัว เอง
  คน ทีม กัน ดี ขึ้น ลง เป็น ให้ กับ อยู่ ด้วย จัด ทำ ออก รับ ติด คิด คัด ช่วย ประสาน ฝึก อบรม ใช้ วาง ปรับ แนะนำ พูด สื่อสาร เน้น นำ พา เปิด ปิด สรุป
  ดำเนิน ปฏิบัติ เข้า อ่าน แม้ จน จนถึง ทั้งหมด เพราะ ถ้า ระหว่าง ภายใน ประมาณ ราว เกือบ กว่า เช่น อีก ยัง จึง แต่ เฉพาะ บาง หลาย อื่น`)})$`,
);

/** "ปตท.", "กฟผ."; shorter ones are units and months. */
const SHORT_NAME = /(?<![\u0e00-\u0e7f.])[ก-ฮ]{3,6}\./g;

/** A foreign name falls into pieces that no list of Thai words has, so that they do not come apart again when said twice. */
const SHORTEST_PIECE = 4;
const isNoWord = (word: string) =>
  word.length >= SHORTEST_PIECE && segmentsOf(word).length === 1 && segmentsOf(word + word)[0] !== word;

/** A shorter piece may stand within any other word. */
const SHORTEST_WITHIN = 3;

export function namedInThai(text: string, { text: own }: Known): string[] {
  const ownWords = new Set(segmentsOf(own));
  const holds = (word: string) =>
    ownWords.has(word.toLowerCase()) || (word.length >= SHORTEST_WITHIN && own.includes(word.toLowerCase()));
  const shortNames = (text.match(SHORT_NAME) ?? []).filter((name) => !own.includes(name.slice(0, -1)));
  const named = text.split(/[\s,;:()•–—]+/).flatMap((clause, place) => {
    const words = wordsOf(clause.replace(I, ""));
    return words.filter((word, at) => {
      const isAtHead = place === 0 && at === 0;
      const deed = isAtHead ? word : word.replace(WHO_DOES, "");
      if (!/^[A-Z\u0e00-\u0e7f]/.test(word) || holds(deed)) return false;
      if (/^[A-Z]/.test(word) || isNoWord(word)) return true;
      const before = words[at - 1] ?? "";
      if (IS.test(before)) return !HOW.test(word) && (deed === word || !EVERYDAY.test(deed));
      // "Who approves" is a role at the head of a line, and anybody behind "for".
      return WHO_DOES.test(word) === isAtHead && (isAtHead || FOR.test(before)) && !EVERYDAY.test(word);
    });
  });
  return [...shortNames, ...named];
}
