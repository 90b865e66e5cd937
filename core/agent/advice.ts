// Short true answers to what people often ask about applying.
import type { LanguageCode } from "../text/language";

/**
 * The keys of this table are the list of advice: the type, the other two languages and the check
 * at run time all follow from it. It has no annotation for that reason, since a Record<string,
 * string> here would widen Advice to any string and the compiler would no longer notice a missing
 * translation. Several answers state facts about the service, such as the cost, the languages and
 * that nothing is sent unasked, so a change there has to reach all three tables.
 */
const english = {
  photo: "You need no photo. If you want one, some of the designs have room for it.",
  personal: "You need not. Age, family, religion and the numbers of your papers can stay out.",
  sent: "I have sent nothing. Nothing goes to an employer unless you send it yourself.",
  cost: "No, this costs you nothing.",
  belongs:
    "Nothing has to go in. What you have really done and what fits the job helps you there, and the rest can stay out.",
  leaving: "The reason stays out of your resume. If they ask, one calm and true sentence is enough.",
  payTalk:
    "Pay stays out of your resume. If they ask, name a sum that you can stand behind, and see what similar adverts pay.",
  gap: "A gap is no fault. One true line is enough, such as time with your children or looking for work.",
  honest: "No, only what is true goes in. I help you to say that well.",
  oldJobs: "No, the last ten to fifteen years are enough, and older work only where it fits the job.",
  length: "One page is fine, and two are enough.",
  references: "They stay out of the resume. Have them ready for when somebody asks.",
  interview:
    "They often ask why you want the job, what you do well, and how you handled something difficult. Tell them one thing that you did yourself, and how it ended. Come as you would on a good day at that work.",
  hearBack: "Employers answer you directly, by phone or mail. If you hear nothing for two weeks, ask them.",
  languages: "I speak English, German and Thai.",
};

/**
 * Taken from the English table, so a new key there does not compile until German and Thai have it
 * as well.
 */
export type Advice = keyof typeof english;

/**
 * The annotation makes the compiler refuse a missing key and an unknown one. The sentences follow
 * local custom and not the English word for word: under references, the German papers go along as
 * an attachment, while the English ones are kept ready until somebody asks.
 */
const german: Readonly<Record<Advice, string>> = {
  photo: "Ein Foto ist nicht nötig. Wenn Sie eines möchten: In manchen Designs ist Platz dafür.",
  personal: "Das müssen Sie nicht. Alter, Familie, Religion und Ausweisnummern können wegbleiben.",
  sent: "Ich habe nichts abgeschickt. An Arbeitgeber geht nur, was Sie selbst abschicken.",
  cost: "Nein, das kostet Sie nichts.",
  belongs:
    "Es muss nichts hinein. Was Sie wirklich gemacht haben und was zur Stelle passt, hilft Ihnen dort. Der Rest kann wegbleiben.",
  leaving: "Der Grund gehört nicht in den Lebenslauf. Wenn jemand fragt, reicht ein ruhiger, wahrer Satz.",
  payTalk:
    "In den Lebenslauf gehört kein Gehalt. Wenn jemand fragt, nennen Sie eine Summe, hinter der Sie stehen. Ähnliche Anzeigen zeigen, was üblich ist.",
  gap: "Eine Lücke ist kein Makel. Eine wahre Zeile genügt, etwa Elternzeit oder Arbeitssuche.",
  honest: "Nein, hinein kommt nur, was stimmt. Ich helfe Ihnen, das gut zu sagen.",
  oldJobs: "Nein, die letzten zehn bis fünfzehn Jahre genügen, Älteres nur, wenn es zur Stelle passt.",
  length: "Eine Seite ist gut, zwei sind genug.",
  references: "Zeugnisse kommen nicht in den Lebenslauf, sondern als Anlage dazu.",
  interview:
    "Oft fragen sie, warum Sie die Stelle möchten, was Sie gut können und wie Sie etwas Schwieriges gelöst haben. Erzählen Sie von einer Sache, die Sie selbst gemacht haben, und wie sie ausging. Kommen Sie so, wie Sie dort an einem guten Tag arbeiten würden.",
  hearBack:
    "Arbeitgeber melden sich direkt bei Ihnen, per Telefon oder Mail. Hören Sie zwei Wochen nichts, fragen Sie nach.",
  languages: "Ich spreche Deutsch, Englisch und Thai.",
};

/**
 * Figures are written out as words, as in the other tables, and have to agree with them: ten to
 * fifteen years in oldJobs, two weeks in hearBack. The ending ค่ะ is that of a female speaker, so
 * new sentences should not mix in ครับ.
 */
const thai: Readonly<Record<Advice, string>> = {
  photo: "ไม่มีรูปก็ได้ ถ้าอยากใส่ บางแบบมีที่สำหรับรูป",
  personal: "ไม่จำเป็น อายุ ครอบครัว ศาสนา และเลขบัตรต่าง ๆ ไม่ต้องใส่ก็ได้",
  sent: "ฉันยังไม่ได้ส่งอะไรไป จะถึงนายจ้างก็ต่อเมื่อคุณกดส่งเอง",
  cost: "ไม่เสียเงินค่ะ",
  belongs: "ไม่มีอะไรที่ต้องใส่เสมอไป สิ่งที่ทำจริงและตรงกับงานช่วยคุณได้ ที่เหลือไม่ใส่ก็ได้",
  leaving: "เหตุผลที่ออกไม่ต้องใส่ในเรซูเม่ ถ้าเขาถาม ตอบตามจริงสั้น ๆ ประโยคเดียวก็พอ",
  payTalk: "เงินเดือนไม่ต้องใส่ในเรซูเม่ ถ้าเขาถาม บอกตัวเลขที่คุณมั่นใจ โดยดูจากประกาศงานที่คล้ายกัน",
  gap: "ช่วงที่ว่างงานไม่ใช่เรื่องเสียหาย บอกตามจริงสั้น ๆ ก็พอ เช่น เลี้ยงลูก หรือกำลังหางาน",
  honest: "ไม่ได้ค่ะ ใส่เฉพาะเรื่องจริง ฉันช่วยให้พูดออกมาได้ดี",
  oldJobs: "ไม่ต้องค่ะ สิบถึงสิบห้าปีหลังก็พอ งานเก่ากว่านั้นใส่เฉพาะที่ตรงกับงาน",
  length: "หน้าเดียวก็ดี สองหน้าก็พอ",
  references: "ไม่ต้องใส่ในเรซูเม่ เตรียมไว้เผื่อเขาขอ",
  interview:
    "เขามักถามว่าทำไมอยากได้งานนี้ ถนัดอะไร และเคยแก้ปัญหายาก ๆ อย่างไร เล่าเรื่องหนึ่งที่คุณทำเอง และผลที่ออกมา แต่งตัวเรียบร้อยให้เข้ากับงานนั้น",
  hearBack: "นายจ้างจะติดต่อคุณเองทางโทรศัพท์หรืออีเมล ถ้าเงียบไปสองสัปดาห์ โทรถามได้",
  languages: "ฉันพูดภาษาไทย อังกฤษ และเยอรมันได้",
};

/**
 * Read as ADVICE[language][intent]. Both keys are complete by their types, so there is no fallback
 * to English: an intent that is only a string has to pass isAdvice first.
 */
export const ADVICE: Readonly<Record<LanguageCode, Readonly<Record<Advice, string>>>> = {
  en: english,
  de: german,
  th: thai,
};
/**
 * Looks in the English table alone, which is enough because the others must have the same keys.
 * With "in" instead of hasOwn, inherited names such as "toString" would pass and the lookup would
 * give a function instead of a sentence. Case counts: "payTalk" passes, "paytalk" does not.
 */
export const isAdvice = (intent: string): intent is Advice => Object.hasOwn(english, intent);
