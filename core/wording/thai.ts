/*
 * Strips Thai lines of weak openings and mends common misspellings. An opening rule looks ahead
 * for a word it knows and cuts what stands before that word, so a line without one there stays as
 * written.
 */
import { anyOf, type ChangeKind, type Rule, signSwaps } from "./rule";

/** Thai sets no spaces between words, so an opening goes only where a known verb follows it. */
const VERB = anyOf(`ดูแล จัดทำ จัดการ จัดซื้อ จัดเตรียม วางแผน พัฒนา ออกแบบ ตรวจสอบ ประสานงาน บริหาร ควบคุม วิเคราะห์ ติดตั้ง
  ติดต่อ ติดตาม ซ่อม สอน ฝึกอบรม ให้บริการ ให้คำปรึกษา ทดสอบ บันทึก ต้อนรับ ขาย`);

function without(kind: ChangeKind, opening: string, before = VERB): Rule {
  const pattern = new RegExp(`^(?:${opening}) ?(?=${before})`);
  return { kind, apply: (sentence) => sentence.replace(pattern, "") };
}

/**
 * Every pattern is tied to the line's start, so the pronoun has to go first: "ผมมีหน้าที่ดูแล"
 * becomes "มีหน้าที่ดูแล", which the second rule can then cut to "ดูแล".
 */
export const THAI_TIDYING = [
  without("first-person", "ผม|ดิฉัน|ฉัน|ข้าพเจ้า", `${VERB}|มีหน้าที่|รับผิดชอบ|ได้ทำการ|ทำการ`),
  without("opening", "(?:มีหน้าที่รับผิดชอบ|มีหน้าที่|ทำหน้าที่|รับผิดชอบ)(?:ในการ|การ)?"),
  without("filler", "(?:ได้)?ทำการ"),
];

export const thaiTypos = signSwaps("spelling", [
  ["เเ", "แ"],
  ["ประสพการณ์|ประสบการ(?!ณ)", "ประสบการณ์"],
  ["อนุญาติ", "อนุญาต"],
  ["สังเกตุ", "สังเกต"],
  ["เว็ปไซต์|เวบไซต์|เว็บไซด์", "เว็บไซต์"],
  ["อีเมล์", "อีเมล"],
  ["ผลลัพท์", "ผลลัพธ์"],
  ["ประสิทธิ์ภาพ", "ประสิทธิภาพ"],
  ["บุคคลากร", "บุคลากร"],
  ["กฏหมาย", "กฎหมาย"],
  ["คำนวน", "คำนวณ"],
]);
