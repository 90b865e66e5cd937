import { phoneIn } from "./contact";
import { ATS_RANGE } from "./dates";
import { pattern } from "./pattern";
import { atsNorm } from "./plain";
import { isThai } from "./thai";

// biome-ignore format: a list to read
export const ATS_ACTION_VERBS = [
  "led", "built", "created", "designed", "developed", "delivered", "launched", "managed", "improved", "increased",
  "reduced", "implemented", "introduced", "negotiated", "coordinated", "automated", "migrated", "grew", "trained",
  "planned", "organised", "organized", "analysed", "analyzed", "owned", "drove", "established", "optimised",
  "optimized", "restructured", "scaled", "shipped", "won", "achieved", "supported", "prepared", "handled",
  "leitete", "entwickelte", "baute", "führte", "verantwortete", "steigerte", "senkte", "reduzierte", "optimierte",
  "implementierte", "koordinierte", "betreute", "gestaltete", "erstellte", "konzipierte", "etablierte",
  "automatisierte", "verhandelte", "plante", "organisierte",
];

const ACTIONS = new Set(ATS_ACTION_VERBS);
const LEADING_BULLETS = /^(?:[\s\-–•▪■●*·◦]+|\. )/;
const YEAR = /\b(?:19|20)\d\d\b/g;
const YEAR_IN_THAI = /(?<!\d)(?:19|20|25)\d\d(?!\d)/g;

/** Thai sets no spaces between words, so a line is asked for how it begins. */
// biome-ignore format: a list to read
const THAI_DEEDS = [
  "ดูแล", "จัดทำ", "จัดการ", "จัดเตรียม", "จัดเก็บ", "จัดส่ง", "จัดซื้อ", "จัดหา", "จัดอบรม", "จัดกิจกรรม", "จัดตาราง", "จัดงาน",
  "บริหาร", "ควบคุม", "กำกับ", "วางแผน", "พัฒนา", "ออกแบบ", "สร้าง", "ปรับปรุง", "เพิ่ม", "ลด", "ประสานงาน", "ติดต่อ",
  "ติดตาม", "ติดตั้ง", "ตรวจ", "บันทึก", "วิเคราะห์", "รวบรวม", "สรุป", "เขียน", "แก้ไข", "แก้ปัญหา", "ซ่อม", "บำรุงรักษา",
  "ทดสอบ", "ประกอบ", "ผลิต", "เตรียม", "ปรุง", "ทำ", "นำ", "ปิด", "เปิด", "ยื่น", "คำนวณ", "จ่าย", "เจรจา", "ขาย", "นำเสนอ",
  "เสนอ", "ให้บริการ", "ให้คำ", "ให้การ", "บริการ", "ต้อนรับ", "สอน", "ฝึกสอน", "ฝึกอบรม", "อบรม", "สนับสนุน", "ช่วย", "คัดเลือก",
  "สรรหา", "ขับ", "ส่ง", "รับออเดอร์", "รับคำสั่ง", "รับสินค้า", "รับลูกค้า", "รับส่ง", "รับ-ส่ง", "แปล", "ริเริ่ม", "ก่อตั้ง", "เช็ค", "เช็ก", "นับ",
].map(atsNorm);
/** German résumés tell a deed with its noun, "Betreuung von …", or close with it, "Wareneingang geprüft". */
const GERMAN_DEED = pattern("u")`
  ^(?:be- und |an- und |ein- und )?(?!\p{L}*(?:ausbildung|weiterbildung|fortbildung|erfahrung|verantwortung|
  anstellung|abteilung|zeitung|young|samsung)\b)\p{L}{4,}(?:ung|annahme|aufnahme)(?= \p{L})|
  ^(?:be- und )?\p{L}{3,}en (?:von|der|des) |(?<= )(?:ab|an|auf|aus|ein|mit|um|vor|zu|
  zusammen)?ge(?!ntle)\p{L}{2,}(?:(?<!is)t|en)$|(?<= )\p{L}{3,}iert$`;

/** What a number in a line of work can state: a share, an amount, a count. */
const QUANTITIES = [
  /\d\s?(?:%|per ?cent|prozent|เปอร์เซ็นต์)|ร้อยละ\s?\d/i,
  /\d\s?(?:k|m|mio|million|mrd|billion|x)(?![\p{L}\p{N}])/iu,
  /[$€£฿]\s?\d|\d\s?[$€£฿]/,
  /(?<![\p{L}\p{N}])\d{2,}(?![\p{L}\p{N}])/u,
  // "6-8 stops a day", "a 6.5 MGD plant"
  /(?<![\p{L}\p{N}.,/:-])\d(?: ?[-–] ?|\.)\d \p{L}{3,}/u,
  /\d\s+(?:people|clients|customers|users|projects|countries|stores|team|employees|hours|days|weeks)/i,
  /\d\s+(?:mitarbeiter|kunden|projekte|länder|stunden|tage|wochen|filialen|standorte|auszubildende|azubis|patienten)/i,
  // One thing is no quantity, and neither is the number in "Level 2 diploma" or "Stufe 2 bestanden".
  /(?<![\p{L}\p{N}.,/:-]|(?:level|stage|grade|class|band|tier|phase|part|stufe|klasse|teil|ระดับ|ชั้น|อนุบาล) ?)[2-9] \p{L}{3,}/iu,
  /(?<!\p{L})(?:two|three|four|five|six|seven|eight|nine|ten|twelve|zwei|drei|vier|fünf|sechs|sieben|acht|neun|zehn|zwölf) (?!others|andere)\p{L}{3,}/iu,
  /\d\s*(?:คน|ราย|แห่ง|สาขา|โครงการ|ประเทศ|ชั่วโมง|วัน|สัปดาห์|ล้าน|เท่า|ทีม|ครั้ง)/,
];

/** "03/2021", "01/09/2019", and "12, 10020 Berlin" of an address. */
const NO_QUANTITY = /\b(?:\d{1,2}[./-]){1,2}(?:19|20)\d\d\b|\d+\p{L}?, (?:\p{Lu}{1,2}-)?\d{4,5} (?=\p{Lu})/gu;

export function isQuantified(line: string): boolean {
  if (phoneIn(line)) return false;
  const undated = line
    .replace(ATS_RANGE, " ")
    .replace(NO_QUANTITY, " ")
    .replace(isThai(line) ? YEAR_IN_THAI : YEAR, " ");
  return QUANTITIES.some((quantity) => quantity.test(undated));
}

export function startsWithAction(line: string): boolean {
  const [firstWord = ""] = atsNorm(line).replace(LEADING_BULLETS, "").split(" ");
  return ACTIONS.has(firstWord);
}

/** The line tells what somebody did, first of all, in the way of its language. */
export function tellsDeed(line: string): boolean {
  const text = atsNorm(line).replace(LEADING_BULLETS, "");
  return startsWithAction(line) || GERMAN_DEED.test(text) || THAI_DEEDS.some((deed) => text.startsWith(deed));
}

export function isBullet(line: string): boolean {
  return /^(?:[-–•▪■●*·◦]|\. )/.test(line);
}
