/*
 * Holds the wording of the advice mails in English, German and Thai, together with the paragraph
 * and the page that let people end them. The records are keyed by language, so the compiler
 * reports a language that lacks a text. Each piece closes with a sentence that contains {link}; it
 * is plain text here, so a translation has to keep it letter for letter. The closing paragraph has
 * no such mark and ends with a colon, because its link comes after it. It also promises three
 * letters a year at most, in words, so whoever sends them more often must change that sentence in
 * each language.
 */
import { type InEveryLanguage, type LetterLanguage, letter } from "./letters";

/** The last paragraph of every piece, with a link that ends them. */
export const ADVICE_ENDS: Record<LetterLanguage, string> = {
  en: "You get a letter like this three times a year at most, because you asked for advice. End them here:",
  de: "Sie bekommen höchstens dreimal im Jahr eine solche E-Mail, weil Sie Tipps gewünscht haben. Hier bestellen Sie sie ab:",
  th: "คุณได้รับอีเมลแบบนี้ไม่เกินปีละสามครั้ง เพราะคุณขอคำแนะนำไว้ เลิกรับได้ที่นี่:",
};

/**
 * One set of short texts per language. All six are required, so a page never has to fall back on
 * another language, and a new text has to be written three times before the code compiles.
 */
interface PageTexts {
  /**
   * Worded as a question in all three languages, because nothing has been ended yet when it is
   * read.
   */
  question: string;
  /**
   * The answer to that question, worded as something to do. It names the letters or the advice,
   * not the account, so that nobody fears to lose more than that.
   */
  end: string;
  /**
   * States the end as a fact, so it is true only after the choice has been stored.
   */
  done: string;
  /**
   * Not an invitation to try once more: it says that mail about one's own documents goes on, and
   * where both kinds can be changed.
   */
  again: string;
  /**
   * Says only that the link no longer works and gives no reason, so it fits a link that has run
   * out as well as one that was never valid.
   */
  tooOld: string;
  /**
   * Leads to the page that the text in again speaks of. Both use the same word for it in each
   * language, such as Kontoseite in German, and should be changed together.
   */
  account: string;
}

/** The page behind that link. */
export const ADVICE_PAGES: Record<LetterLanguage, PageTexts> = {
  en: {
    question: "No more advice by email?",
    end: "End the letters",
    done: "You get no more advice by email.",
    again: "Mail about your own documents is not part of this. You can change both on your account page.",
    tooOld: "This link does not work any more.",
    account: "Open your account page",
  },
  de: {
    question: "Keine Tipps mehr per E-Mail?",
    end: "Tipps abbestellen",
    done: "Sie bekommen keine Tipps mehr per E-Mail.",
    again: "E-Mails zu Ihren eigenen Dokumenten gehören nicht dazu. Beides können Sie auf Ihrer Kontoseite ändern.",
    tooOld: "Dieser Link funktioniert nicht mehr.",
    account: "Kontoseite öffnen",
  },
  th: {
    question: "เลิกรับคำแนะนำทางอีเมลหรือไม่",
    end: "เลิกรับคำแนะนำ",
    done: "คุณจะไม่ได้รับคำแนะนำทางอีเมลอีก",
    again: "อีเมลเกี่ยวกับเอกสารของคุณเองไม่รวมอยู่ด้วย เปลี่ยนทั้งสองอย่างได้ที่หน้าบัญชีของคุณ",
    tooOld: "ลิงก์นี้ใช้ไม่ได้แล้ว",
    account: "เปิดหน้าบัญชี",
  },
};

/** In the order in which they are sent, each once. The link leads to the start page. */
export const ADVICE: readonly InEveryLanguage[] = [
  {
    en: letter(
      "Advice: put the result first",
      "Take the three newest lines of your resume. If one says what you were responsible for, say what came of it instead, with a number you can explain: hours saved, customers served, errors avoided.",
      "A reader gives the first page a few seconds. Results at the beginning of a line are seen, those at its end often are not.",
      "Check how yours reads now: {link}",
    ),
    de: letter(
      "Tipp: das Ergebnis zuerst",
      "Nehmen Sie die drei neuesten Zeilen Ihres Lebenslaufs. Steht dort, wofür Sie zuständig waren, schreiben Sie stattdessen, was dabei herauskam, mit einer Zahl, die Sie erklären können: gesparte Stunden, betreute Kunden, vermiedene Fehler.",
      "Für die erste Seite nimmt sich kaum jemand mehr als ein paar Sekunden. Ein Ergebnis am Anfang der Zeile wird gesehen, eines am Ende oft nicht.",
      "Prüfen Sie, wie sich Ihrer jetzt liest: {link}",
    ),
    th: letter(
      "คำแนะนำ: เขียนผลลัพธ์ก่อน",
      "ดูสามบรรทัดล่าสุดในเรซูเม่ของคุณ หากบรรทัดไหนบอกแค่หน้าที่รับผิดชอบ ให้เขียนว่าเกิดผลอะไรแทน พร้อมตัวเลขที่คุณอธิบายได้ เช่น ชั่วโมงที่ประหยัด ลูกค้าที่ดูแล หรือข้อผิดพลาดที่ลดลง",
      "ผู้อ่านใช้เวลากับหน้าแรกเพียงไม่กี่วินาที ผลลัพธ์ที่อยู่ต้นบรรทัดจะมีคนเห็น ส่วนที่อยู่ท้ายบรรทัดมักถูกมองข้าม",
      "ดูว่าตอนนี้เรซูเม่ของคุณอ่านแล้วเป็นอย่างไร: {link}",
    ),
  },
  {
    en: letter(
      "Advice: answer the posting in its own words",
      "Before you apply, mark the three things the posting asks for first. If you have done one of them under another name, use the posting's name for it in your resume.",
      "Leave out what you have not done. A gap you can talk about is better than a claim you cannot.",
      "Tailor your resume to a posting: {link}",
    ),
    de: letter(
      "Tipp: der Anzeige in ihren Worten antworten",
      "Markieren Sie vor der Bewerbung die drei Dinge, die die Anzeige zuerst verlangt. Haben Sie eines davon unter anderem Namen gemacht, nennen Sie es im Lebenslauf so wie die Anzeige.",
      "Lassen Sie weg, was Sie nicht gemacht haben. Eine Lücke, über die Sie sprechen können, ist besser als eine Behauptung, die Sie nicht belegen können.",
      "Den Lebenslauf an eine Anzeige anpassen: {link}",
    ),
    th: letter(
      "คำแนะนำ: ตอบประกาศงานด้วยคำของประกาศ",
      "ก่อนสมัคร ให้ทำเครื่องหมายสามสิ่งแรกที่ประกาศงานต้องการ หากคุณเคยทำสิ่งนั้นแต่เรียกชื่ออื่น ให้ใช้ชื่อตามประกาศในเรซูเม่ของคุณ",
      "ไม่ต้องเขียนสิ่งที่คุณไม่เคยทำ หากขาดอะไรไป การบอกตามตรงดีกว่าการกล่าวอ้างสิ่งที่พิสูจน์ไม่ได้",
      "ปรับเรซูเม่ตามประกาศงาน: {link}",
    ),
  },
  {
    en: letter(
      "Advice: ask once, kindly, after a week",
      "No answer is not yet a no. A week after you applied, or after the date that the employer named, write two sentences: which role you applied for, and that you would still like to talk about it.",
      "Once is enough. Meanwhile, send the next application: who waits for one answer at a time loses weeks.",
      "Prepare the next application: {link}",
    ),
    de: letter(
      "Tipp: nach einer Woche einmal freundlich nachfragen",
      "Keine Antwort ist noch keine Absage. Schreiben Sie eine Woche nach der Bewerbung, oder nach dem Tag, den der Arbeitgeber genannt hat, zwei Sätze: um welche Stelle es geht und dass Sie weiterhin gern darüber sprechen würden.",
      "Einmal genügt. Schicken Sie inzwischen die nächste Bewerbung ab: Wer immer nur auf eine Antwort wartet, verliert Wochen.",
      "Die nächste Bewerbung vorbereiten: {link}",
    ),
    th: letter(
      "คำแนะนำ: ถามอย่างสุภาพหนึ่งครั้งหลังผ่านไปหนึ่งสัปดาห์",
      "ยังไม่ได้รับคำตอบไม่ได้แปลว่าถูกปฏิเสธ หลังสมัครหนึ่งสัปดาห์ หรือหลังวันที่นายจ้างแจ้งไว้ ให้เขียนสองประโยคว่าคุณสมัครตำแหน่งใด และยังสนใจงานนี้อยู่",
      "ครั้งเดียวก็พอ ระหว่างนั้นส่งใบสมัครต่อไปได้เลย การรอคำตอบทีละแห่งทำให้เสียเวลาหลายสัปดาห์",
      "เตรียมใบสมัครถัดไป: {link}",
    ),
  },
];
