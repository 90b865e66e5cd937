// Words of adverts that need explaining: "What is band 3?"
import type { LanguageCode } from "../text/language";

/**
 * The order within a language counts, because the first term that matches wins. /befristet/ also
 * matches inside "unbefristet", so the permanent contract has to stand before the fixed-term one,
 * or it would be explained as its opposite. "Überzahlung" stands before "KV" for adverts that name
 * both. The English and German patterns ignore case. The Thai ones have no \b, since Thai letters
 * are no word characters to it and a boundary between them would not be found. None has the g
 * flag: with it, test() would remember its last position and these shared patterns could miss a
 * term on the next call.
 */
const TERMS: Readonly<Record<LanguageCode, readonly (readonly [term: RegExp, meaning: string])[]>> = {
  en: [
    [/\bband \d/i, "Bands are the pay scale of the health service: the higher the band, the higher the pay."],
    [/\bzero[- ]hours?\b/i, "Zero hours means that no hours are promised. You are paid for those that you work."],
    [
      /\bcommission\b|\bnobody books?\b|\bif i (?:don['’]?t|do not) sell\b/i,
      "Commission is a share of what you bring in. Where it is commission only, no bookings or sales mean no pay.",
    ],
    [/\bote\b|on[- ]target/i, "That is what you can earn with every bonus. Ask how much of it is certain."],
    [/\bpro[- ]rata\b/i, "The sum is for full time. For fewer hours you get that share of it."],
    [/\bfte\b|full[- ]time equivalent/i, "It says how much of a full-time job it is: 0.5 is half."],
    [/\bdbs\b/i, "A DBS check looks at criminal records. The employer arranges it."],
    [/\bcompetitive\b|\bdoe\b|\bnegotiable\b/i, "No sum is fixed yet. You can ask what they pay."],
    [/\bfront of house\b/i, "Front of house is everything where customers are met, such as the reception."],
    [/\bback of house\b/i, "Back of house is everything that customers do not see, such as the kitchen."],
    [/\bprobation/i, "In the probation period both sides try it out and can end it at short notice."],
    [/\bdesirable\b|\bessential\b/i, "They insist on what is essential. What is desirable helps and is no must."],
    [/\btemp(?:orary)?[- ]to[- ]perm/i, "It begins as temporary work and can become a permanent job."],
    [/\bhybrid\b/i, "Hybrid means partly at home and partly at the workplace."],
    [/\bon[- ]call\b/i, "On call means that they can ring you in your free time, and then you go."],
  ],
  de: [
    [
      /\b(?:eg|e|s|p) ?\d+ ?[a-c]?\b|entgeltgruppe|tvöd|tv-l\b/i,
      "Das ist eine Gruppe im Tarif des öffentlichen Dienstes. Den Betrag nennt die Entgelttabelle dazu.",
    ],
    [
      /überzahlung/i,
      "Sie zahlen vielleicht mehr, als der Kollektivvertrag verlangt. Wie viel, machen Sie im Gespräch aus.",
    ],
    [/\bkv\b|kollektivvertrag/i, "Der Kollektivvertrag legt fest, wie viel sie mindestens zahlen."],
    [/m\/w\/d|w\/m\/d/i, "Männlich, weiblich, divers: Alle können sich bewerben."],
    [/provision/i, "Provision ist ein Anteil an dem, was Sie verkaufen. Fragen Sie, wie viel davon sicher ist."],
    [/mini-?job/i, "Bei einem Minijob verdienen Sie nur bis zu einer festen Grenze im Monat."],
    [/quereinst/i, "Sie können sich auch bewerben, wenn Sie etwas anderes gelernt haben."],
    [/eigenverantwortlich|selbstständig(?:e|es)? arbeit/i, "Sie entscheiden selbst, wie Sie Ihre Aufgaben erledigen."],
    [/rufbereitschaft|bereitschaft/i, "Sie sind auch in der Freizeit erreichbar und kommen, wenn man Sie ruft."],
    [
      /arbeitnehmerüberlassung|zeitarbeit/i,
      "Angestellt sind Sie bei einer Zeitarbeitsfirma. Sie schickt Sie zu anderen.",
    ],
    [/probezeit/i, "In der Probezeit können beide Seiten kurzfristig kündigen."],
    [/unbefristet/i, "Unbefristet heißt: Der Vertrag hat kein Ende."],
    [/befristet/i, "Befristet heißt: Der Vertrag endet zu einem festen Tag."],
    [/gleitzeit/i, "Bei Gleitzeit legen Sie in einem Rahmen selbst fest, wann Sie anfangen und aufhören."],
    [/geringfügig/i, "Das ist eine Arbeit mit wenig Stunden und wenig Lohn."],
  ],
  th: [
    [/ประกันรายได้|การันตี/, "เขาจ่ายอย่างน้อยเท่านั้นทุกเดือน ควรถามก่อนว่ามีเงื่อนไขไหม"],
    [/คอมมิชชั่น|ค่าคอม/, "ค่าคอมมิชชั่นคือส่วนแบ่งจากยอดที่คุณทำได้"],
    [/ประกันสังคม/, "นายจ้างและคุณจ่ายเข้ากองทุนทุกเดือน แล้วคุณได้สิทธิรักษาพยาบาลและอื่น ๆ"],
    [/ทดลองงาน|ผ่านโปร/, "เป็นช่วงแรกที่ลองทำงานกันก่อนบรรจุ"],
    [/โอที|ล่วงเวลา/, "เป็นค่าจ้างเพิ่มสำหรับเวลาที่ทำเกินปกติ"],
    [/ตามตกลง|ตามโครงสร้าง/, "ยังไม่ได้กำหนดเงินเดือนไว้ คุณถามเขาได้"],
    [/เบี้ยขยัน/, "เป็นเงินเพิ่มเมื่อไม่ขาดและไม่สาย"],
    [/วุฒิ/, "วุฒิคือระดับการศึกษาที่เรียนจบ"],
  ],
};

export const meaningIn = (text: string, language: LanguageCode): string | undefined =>
  TERMS[language].find(([term]) => term.test(text))?.[1];
