import { thaiJoin } from "../../text/thai";
import { VERB } from "../../writing/summary/thai";
import { words } from "../../writing/summary/voice";
import { inTurn, type LetterVoice } from "./voice";

/** The formal "I", which is the same for women and men. */
const I = "ข้าพเจ้า";
const MORE_VERBS =
  /^(?:ทำ|ให้|รับ|ตรวจ|วิเคราะห์|เขียน|ติดต่อ|ติดตาม|ประเมิน|บันทึก|ช่วย|แก้|ซ่อม|ทดสอบ|นำ|ปิด|กระทบ|ยื่น|คัด|เฝ้า|ขาย|ต้อนรับ|เตรียม|สรุป|อบรม|เจรจา|ตอบ|ลงทะเบียน|ใช้|ปรุง|ผลิต(?!ภัณฑ์)|ประกอบ|เชื่อม|เสิร์ฟ|ขับ|ฉีด|เย็บ|ล้าง)/;

const YEARS_OF_THE_BUDDHA = 543;
const thaiYear = (year: number) => year + YEARS_OF_THE_BUDDHA;

export const THAI: LetterVoice = {
  head: ({ title, company, contact, date }) => [
    `วันที่ ${date}`,
    thaiJoin("เรื่อง ขอสมัครงาน", title && thaiJoin("ในตำแหน่ง", title)),
    contact ? `เรียน ${contact}` : words("เรียน ผู้จัดการฝ่ายทรัพยากรบุคคล", company),
  ],

  applies: (title, company) =>
    words(thaiJoin(`${I}ขอสมัครงานในตำแหน่ง`, title || "ที่ประกาศรับสมัคร"), company && thaiJoin("ของ", company)),

  introduces({ title, employer, from, until }) {
    const role = words(thaiJoin(`${I}ทำงานในตำแหน่ง`, title), employer);
    if (!until) return from ? `ตั้งแต่ปี ${thaiYear(from)} จนถึงปัจจุบัน ${role}` : `ปัจจุบัน${role}`;
    return from && from < until ? `ระหว่างปี ${thaiYear(from)} ถึง ${thaiYear(until)} ${role}` : `ล่าสุด${role}`;
  },

  // Names with spaces of their own need the commas.
  answers: (names) => thaiJoin(`คุณสมบัติตามประกาศงานที่${I}มี ได้แก่ `, names.join(", ")),
  alsoBrings: (name) => thaiJoin(`นอกจากนี้ ${I}ยังมีคุณสมบัติตามประกาศงาน ได้แก่ `, name),

  tells({ line, employer, isCurrent, isSamePlace }, turn) {
    if (!VERB.test(line) && !MORE_VERBS.test(line)) return "";
    const did = `${I}${isCurrent ? "" : "ได้"}`;
    return isSamePlace ? `${inTurn(turn, "ที่เดียวกันนี้", "นอกจากนี้", "อีกทั้ง")} ${did}${line}` : `${employer} ${did}${line}`;
  },

  examples: `ตัวอย่างงานที่ผ่านมาของ${I}`,
  inList: String,
  closes: `${I}ได้แนบประวัติการทำงานมาพร้อมนี้ และยินดีเข้ารับการสัมภาษณ์ตามวันเวลาที่ท่านสะดวก จึงเรียนมาเพื่อโปรดพิจารณา`,
  farewell: "ขอแสดงความนับถือ",
};
