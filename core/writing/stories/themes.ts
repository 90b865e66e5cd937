/*
 * Finds the interview question and follow-up that suit one line about somebody's work. `themeOf`
 * goes through `THEMES` from the top and returns the first theme that fits, so the order decides
 * when a line would suit two. The patterns hold English, German and Thai side by side, so a line
 * is tested without its language being known; whoever receives the theme picks the wording by
 * language code. `undefined` means that no theme fits.
 */
import { measuresIn } from "../../evidence/amounts";
import type { LanguageCode } from "../../text/language";
import { pattern } from "../../text/pattern";

/**
 * The `Record` demands a question and a follow-up for each language code, so a new code will not
 * compile until every theme has its pair. `words` must stay without the "g" flag: the themes are
 * shared between calls, and `test` would then start from where the last match ended.
 */
interface Theme extends Record<LanguageCode, readonly [question: string, followUp: string]> {
  /** Of a line that surely answers the question. */
  words: RegExp;
  /** "Cut 40 keys a day" lowers nothing: only a share, a sum or a before and after tells of a change. */
  isMeasured?: true;
}

/**
 * The gap between verb and people may not cross a preposition: "Led a kitchen team" fits, "Ran
 * reports for the team" stops at " for ". What follows counts too, so "Ran the team meeting" is
 * refused.
 */
const LEADS_PEOPLE = pattern("iu")`
  ^(?:lead|led|manag\w+|ran|run|supervis\w+)\b(?:(?! (?:for|with|to|by|from|at|on) ).){0,30}\b(?:team|people|staff|
  engineers|employees|subcontractors|brigade)\b(?!['’]s| (?:calendar|meeting|rota|schedule|training|event)s?\b)|
  \bführung (?:von|eines|des)(?= .{0,30}(?:teams?|mitarbeite\p{L}+|personen|kolleg\p{L}+)(?!\p{L}))|
  leitung (?:eines|des) teams|^ดูแล(?:ทีม|พนักงาน)|^บริหารทีม`;

/** What interviews ask of such work, whoever did it. */
const THEMES: readonly Theme[] = [
  {
    words:
      /^(?:cut|reduced|saved|lowered|halved|shortened|brought .{1,40} down)\b|^(?:senkung|reduzierung|reduktion|verkürzung|einsparung|senkte|reduzierte|verkürzte) | (?:gesenkt|reduziert|verkürzt|eingespart)\.?$|^ลด(?!ราคา|หย่อน)|^ประหยัด/iu,
    isMeasured: true,
    en: ["What have you brought down, such as cost, time or errors?", "How did you make sure that it lasted?"],
    de: ["Was haben Sie gesenkt, etwa Kosten, Zeit oder Fehler?", "Wie haben Sie dafür gesorgt, dass es so bleibt?"],
    th: ["คุณเคยลดอะไรลงได้บ้าง เช่น ต้นทุน เวลา หรือข้อผิดพลาด", "คุณทำอย่างไรให้ผลนั้นคงอยู่"],
  },
  {
    words:
      /^(?:grew|increased|doubled|tripled|improved|boosted|raised (?![$£€฿\d]))|^(?:steigerung|erhöhung|verbesserung|steigerte|erhöhte|verbesserte) | (?:gesteigert|erhöht|verbessert)\.?$|^เพิ่ม(?!เติม)|^ปรับปรุง/iu,
    isMeasured: true,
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
    words:
      /^(?:(?:trained|mentored|coached|taught|tutored) (?!(?:in|as|at|on|by|with|to|under|for)\b)|(?:train|mentor|coach|teach) (?:new|our|and|the|\d))|^(?:schulung|einarbeitung|anleitung|ausbildung) (?:von|der|neuer|unserer|\d)|^(?:สอนงาน|จัดอบรม|ฝึกอบรมพนักงาน)/iu,
    en: ["Tell me about a time you helped others to learn something.", "How could you tell that it had worked?"],
    de: ["Wie haben Sie anderen etwas beigebracht?", "Woran haben Sie gemerkt, dass es gewirkt hat?"],
    th: ["ช่วยเล่าถึงครั้งที่คุณสอนงานผู้อื่น", "คุณรู้ได้อย่างไรว่าได้ผล"],
  },
  {
    words:
      /^(?:re)?negotiat(?:ed?|ing) |^(?:verhandlung|verhandlungen|verhandelte) | (?:aus|ver)?gehandelt\.?$| verhandelt\.?$|^เจรจา/iu,
    en: ["Tell me about a negotiation that you handled.", "Where did you give way, and where not?"],
    de: ["Erzählen Sie von einer Verhandlung, die Sie geführt haben.", "Wo haben Sie nachgegeben, wo nicht?"],
    th: ["ช่วยเล่าถึงการเจรจาที่คุณรับผิดชอบ", "คุณยอมในเรื่องใด และไม่ยอมในเรื่องใด"],
  },
];

/**
 * A missing measure rules out only that theme, and the search goes on to the later ones. "Led a
 * team of five" fits neither measured pattern and is taken by `LEADS_PEOPLE`, which asks for no
 * amount.
 */
export const themeOf = ({ text }: { text: string }): Theme | undefined =>
  THEMES.find(({ words, isMeasured }) => words.test(text) && (!isMeasured || measuresIn(text).length > 0));
