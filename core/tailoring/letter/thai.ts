import { listed } from "../../evidence/quoting";
import { thaiJoin } from "../../text/thai";
import { VERB } from "../../writing/summary/thai";
import { words } from "../../writing/summary/voice";
import type { Skills } from "../sayable";
import { type Deed, inTurn, type LetterVoice } from "./voice";

/** The formal "I", which is the same for women and men. */
const I = "ข้าพเจ้า";
const MORE_VERBS =
  /^(?:ทำ|ให้|รับ|ตรวจ|วิเคราะห์|เขียน|ติดต่อ|ติดตาม|ประเมิน|บันทึก|ช่วย|แก้|ซ่อม|ทดสอบ|นำ|ปิด|กระทบ|ยื่น|คัด|เฝ้า|ขาย|ต้อนรับ|เตรียม|สรุป|อบรม|เจรจา|ตอบ|ลงทะเบียน|ใช้|ปรุง|ผลิต(?!ภัณฑ์)|ประกอบ|เชื่อม|เสิร์ฟ|ขับ|ฉีด|เย็บ|ล้าง)/;

const isDeed = (text: string) => VERB.test(text) || MORE_VERBS.test(text);

const experience = ({ products, fields }: Skills) =>
  [
    fields.length && thaiJoin("ด้าน", listed(fields, "th")),
    products.length && thaiJoin("ในการใช้", listed(products, "th")),
  ]
    .filter(Boolean)
    .join(" และ");

function placeOf({ employer, project, isSamePlace }: Omit<Deed, "line">): string {
  if (isSamePlace) return project ? "ในโครงการเดียวกัน" : "ในตำแหน่งเดียวกัน";
  return project ? thaiJoin("ในโครงการ", project) : employer && `ในการทำงาน${employer}`;
}

export const THAI: LetterVoice = {
  greeting: (company) => words("เรียน ผู้จัดการฝ่ายทรัพยากรบุคคล", company),
  applies: (title, company) =>
    words(thaiJoin(`${I}ขอสมัครงานในตำแหน่ง`, title || "ที่ประกาศรับสมัคร"), company && thaiJoin("ของ", company)),

  introduces({ title, employer, isCurrent, years }) {
    const time = years ? `มีประสบการณ์ในงานลักษณะนี้ ${years} ปี` : "";
    if (!title) return time && I + time;
    const role = thaiJoin(`${isCurrent ? "ปัจจุบัน" : "ล่าสุด"}${I}ทำงานในตำแหน่ง`, title);
    return words(role, employer, time && `และ${time}`);
  },

  task: (text, turn) =>
    isDeed(text) && !/เรา|คุณ(?!ภาพ)/.test(text)
      ? inTurn(turn, "ตำแหน่งนี้ต้องการผู้ที่สามารถ", "อีกหน้าที่หนึ่งของตำแหน่งนี้คือการ", "งานนี้ยังรวมถึงการ") + text
      : "",

  asksFor: (skills, turn) =>
    inTurn(turn, "ตำแหน่งนี้ต้องการประสบการณ์", "งานนี้ยังต้องอาศัยประสบการณ์", "ประกาศงานยังระบุถึงประสบการณ์") + experience(skills),

  tells: (deed) => (isDeed(deed.line) ? words(placeOf(deed), `${I}${deed.isCurrent ? "" : "ได้"}${deed.line}`) : ""),
  cites: (deed) => words(placeOf(deed), `ตัวอย่างงานของ${I}คือ`, deed.line),

  lists: (duties, deed) => words(placeOf(deed), `หน้าที่ของ${I} ได้แก่`, listed(duties, "th")),

  brings: (skills, isMore) => `${isMore ? `นอกจากนี้${I}ยัง` : I}มีทักษะ${experience(skills)} ตามที่ระบุในประกาศงาน`,
  educated: (degree, school) => words(`${I}สำเร็จการศึกษา`, degree, school && thaiJoin("จาก", school)),
  speaks: (languages) => `ทักษะภาษาของ${I} ได้แก่ ${listed(languages, "th")}`,
  closes: `${I}ได้แนบประวัติการทำงานมาพร้อมนี้ และยินดีเข้ารับการสัมภาษณ์ตามวันเวลาที่ท่านสะดวก จึงเรียนมาเพื่อโปรดพิจารณา`,
  farewell: "ขอแสดงความนับถือ",
};
