import type { LanguageCode } from "../../text/language";

export interface Theme extends Record<LanguageCode, readonly [question: string, followUp: string]> {
  /** Of a line that answers the question. */
  words: RegExp;
}

export const LEADS_PEOPLE =
  /^(?:lead|led|manag\w+|ran|run|supervis\w+)\b.{0,30}\b(?:team|people|staff|engineers|employees|subcontractors|brigade)|\bführung (?:von|eines|des)|leitung (?:eines|des) teams|ดูแล(?:ทีม|พนักงาน)|บริหารทีม/i;

/** The questions that interviews keep asking. The first that fits a line and is not yet taken is its question. */
export const THEMES: readonly Theme[] = [
  {
    words:
      /^(?:cut|reduced|saved|lowered|halved|shortened|brought .{1,30} down)\b|senkung|reduzierung|verkürzung|einsparung|^senkte|^ลด|ประหยัด/i,
    en: ["Tell me about a time you cut cost, time or errors.", "How did you make sure that it lasted?"],
    de: ["Wo haben Sie Kosten, Zeit oder Fehler verringert?", "Wie haben Sie dafür gesorgt, dass es so bleibt?"],
    th: ["ช่วยเล่าถึงครั้งที่คุณลดต้นทุน เวลา หรือข้อผิดพลาดได้", "คุณทำอย่างไรให้ผลนั้นคงอยู่"],
  },
  {
    words:
      /^(?:grew|increased|raised|doubled|tripled|improved|boosted|lifted)\b|steigerung|erhöhung|verbesserung|^steigerte|^เพิ่ม|ปรับปรุง/i,
    en: ["What have you measurably improved?", "How much of that was down to you, and how much to circumstances?"],
    de: ["Was haben Sie messbar verbessert?", "Wie viel davon lag an Ihnen, wie viel an den Umständen?"],
    th: ["คุณเคยทำให้สิ่งใดดีขึ้นอย่างวัดผลได้", "ผลนั้นมาจากคุณมากเพียงใด และมาจากปัจจัยอื่นเพียงใด"],
  },
  {
    words: LEADS_PEOPLE,
    en: ["How do you lead people? Give me an example.", "What did you do when somebody fell behind?"],
    de: ["Wie führen Sie? Nennen Sie ein Beispiel.", "Was haben Sie getan, wenn jemand nicht mitkam?"],
    th: ["คุณนำทีมอย่างไร ช่วยยกตัวอย่าง", "คุณทำอย่างไรเมื่อมีคนทำงานไม่ทัน"],
  },
  {
    words: /^(?:train|mentor|coach|taught|teach|tutor)(?:ed)?\b|schulung|einarbeitung|anleitung|ฝึกอบรม|^สอน/i,
    en: ["Tell me about a time you helped others to learn something.", "How could you tell that it had worked?"],
    de: ["Wie haben Sie anderen etwas beigebracht?", "Woran haben Sie gemerkt, dass es gewirkt hat?"],
    th: ["ช่วยเล่าถึงครั้งที่คุณสอนงานผู้อื่น", "คุณรู้ได้อย่างไรว่าได้ผล"],
  },
  {
    words: /\bnegotiat|verhandl|เจรจา/i,
    en: ["Tell me about a negotiation that you handled.", "Where did you give way, and where not?"],
    de: ["Erzählen Sie von einer Verhandlung, die Sie geführt haben.", "Wo haben Sie nachgegeben, wo nicht?"],
    th: ["ช่วยเล่าถึงการเจรจาที่คุณรับผิดชอบ", "คุณยอมในเรื่องใด และไม่ยอมในเรื่องใด"],
  },
  {
    words:
      /^(?:automated|migrated|moved|introduced|implemented|replaced|led the (?:move|migration))\b|\beinführung|umstellung|automatisierung|วางระบบ/i,
    en: ["Tell me about a change that you saw through.", "Who had doubts, and how did you answer them?"],
    de: ["Welche Veränderung haben Sie umgesetzt?", "Wer hatte Bedenken, und wie sind Sie damit umgegangen?"],
    th: ["ช่วยเล่าถึงการเปลี่ยนแปลงที่คุณทำจนสำเร็จ", "มีใครไม่เห็นด้วยหรือไม่ และคุณรับมืออย่างไร"],
  },
  {
    words:
      /^(?:built|created|designed|developed|launched|founded|set up|wrote)\b|\baufbau|entwicklung|konzeption|markteinführung|^พัฒนา|^สร้าง|^ออกแบบ/i,
    en: ["Tell me about something that you created.", "How did you find out what was needed?"],
    de: ["Was haben Sie selbst aufgebaut oder entwickelt?", "Wie haben Sie herausgefunden, was gebraucht wird?"],
    th: ["ช่วยเล่าถึงสิ่งที่คุณสร้างขึ้น", "คุณรู้ได้อย่างไรว่าผู้ใช้ต้องการอะไร"],
  },
  {
    words: /^(?:analy[sz]ed|evaluated|investigated|researched|modell?ed)\b|^analyse|^auswertung|^วิเคราะห์/i,
    en: ["How do you get from data to a decision? Give me an example.", "What did you find that you had not expected?"],
    de: ["Wie kommen Sie von Daten zu einer Entscheidung?", "Was hat Sie dabei überrascht?"],
    th: ["คุณใช้ข้อมูลประกอบการตัดสินใจอย่างไร", "คุณพบอะไรที่ไม่คาดคิด"],
  },
  {
    words:
      /^(?:manage|managed|own|owned|delivered(?! to )|planned|coordinated?)\b|^verantwortung|^planung|^steuerung|^บริหาร|^วางแผน/i,
    en: [
      "Tell me about a large responsibility that you have carried.",
      "What did you do when things did not go to plan?",
    ],
    de: ["Wofür haben Sie größere Verantwortung getragen?", "Was haben Sie getan, wenn etwas nicht nach Plan lief?"],
    th: ["ช่วยเล่าถึงงานใหญ่ที่คุณรับผิดชอบ", "คุณทำอย่างไรเมื่องานไม่เป็นไปตามแผน"],
  },
];
