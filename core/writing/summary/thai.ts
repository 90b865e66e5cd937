/*
 * Words the sentences of a summary in Thai; none of them looks at `personal`, so they read the
 * same whether or not the person's own text says "I".
 */
import { listed } from "../../evidence/quoting";
import { isThai, thaiJoin } from "../../text/thai";
import { type Voice, words } from "./voice";

/** Behind "การ" these make a noun of the line. */
export const VERB =
  /^(?:ลด|เพิ่ม|ประหยัด|พัฒนา|สร้าง|วาง|ออกแบบ|ปรับปรุง|จัด|ดูแล|บริหาร|ควบคุม|ฝึกอบรม|ติดตั้ง|ขยาย|เปิด|สอน|ประสานงาน|ตรวจสอบ)/;

export const THAI: Voice = {
  opening({ title, years, employers: [latest], since }) {
    if (!title && !years) return "";
    // Here `title` is surely filled, since the line above has returned when both are missing.
    if (!years) return thaiJoin(since ? "ปัจจุบันเป็น" : "มีประสบการณ์ในตำแหน่ง", title, latest ?? "");
    const experience = thaiJoin(title, title && "ที่", `มีประสบการณ์ทำงาน ${years} ปี`);
    return words(experience, latest ? thaiJoin(since ? "ปัจจุบันทำงาน" : "ล่าสุดทำงาน", latest) : "");
  },

  graduate: (degree, title, employer) => words(degree, thaiJoin("มีประสบการณ์ในตำแหน่ง", title, employer)),

  achievement({ lines }) {
    // "การ" is set directly before the line, so one that opens with no listed verb is passed over.
    const line = lines.find(({ text }) => VERB.test(text));
    return line ? `ผลงานเด่นคือการ${line.text}` : "";
  },

  earlier: (title, employer) => thaiJoin("ก่อนหน้านี้เป็น", title, employer),
  products: (names) => thaiJoin("มีทักษะการใช้", listed(names, "th")),
  // A single name in another script drops the whole sentence.
  practices: (names) => (names.every(isThai) ? `มีทักษะด้าน${listed(names, "th")}` : ""),
  aim: (role) => thaiJoin("กำลังมองหางานในตำแหน่ง", role),
};
