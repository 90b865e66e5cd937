import { listed } from "../../evidence/quoting";
import { dateIn } from "../../text/local-dates";
import { thaiJoin } from "../../text/thai";
import { isJobTitle } from "../../trades/titles";
import { words } from "../../writing/sentences";
import { spokenLanguages } from "./held";
import { inFull, type LetterVoice } from "./voice";

/** The formal "I", which is the same for women and men. */
const I = "ข้าพเจ้า";

const YEARS_OF_THE_BUDDHA = 543;
const thaiYear = (year: number) => year + YEARS_OF_THE_BUDDHA;

export const THAI: LetterVoice = {
  head: ({ title, company, contact, reference }, today) => [
    `วันที่ ${dateIn("th", today, inFull)}`,
    words(thaiJoin("เรื่อง ขอสมัครงาน", title && thaiJoin("ในตำแหน่ง", title)), reference && `(รหัส ${reference})`),
    contact ? `เรียน ${contact}` : words("เรียน ผู้จัดการฝ่ายทรัพยากรบุคคล", company),
  ],

  applies: ({ title, company }) =>
    words(`${I}ขอสมัครงานในตำแหน่ง${title ? "ดังกล่าว" : "ที่ประกาศรับสมัคร"}`, company && thaiJoin("ของ", company)),

  freelance: "อิสระ",
  // "ขับหัวลาก" is what somebody does, and no post.
  as: (title) => (isJobTitle(title) ? thaiJoin("ในตำแหน่ง", title) : title),
  introduces({ work, employer, from, until, leads }) {
    const role = words(`${I}ทำงาน${work}`, leads && thaiJoin("และ", leads), employer);
    if (!until) return from ? `ตั้งแต่ปี ${thaiYear(from)} จนถึงปัจจุบัน ${role}` : `ปัจจุบัน${role}`;
    return from && from < until ? `ระหว่างปี ${thaiYear(from)} ถึง ${thaiYear(until)} ${role}` : `ล่าสุด${role}`;
  },

  speaks(languages) {
    const spoken = spokenLanguages(languages).map((name) => name.replace(/^(?:ภาษา)?/, "ภาษา"));
    return spoken.length ? `${I}ใช้${listed(spoken, "th")}ได้` : "";
  },
  brings: "ประสบการณ์และคุณสมบัติที่เกี่ยวข้อง",
  alsoBrings: "คุณสมบัติอื่นที่เกี่ยวข้อง",
  isWilling: (thing) => thaiJoin(`${I}ยินดีเข้ารับ`, thing),
  answers: (asked, word) => `${asked}: ${word}`,
  closes: () => `${I}ได้แนบประวัติการทำงานมาพร้อมนี้ และยินดีเข้ารับการสัมภาษณ์ตามวันเวลาที่ท่านสะดวก จึงเรียนมาเพื่อโปรดพิจารณา`,
  farewell: () => "ขอแสดงความนับถือ",
};
