/*
 * Keeps an ordered table that ties phrases in English, German and Thai to reply classes. It holds
 * data and runs nothing itself: whoever reads the table gets a class together with the regular
 * expressions that speak for it. Signs of different classes overlap, so the order of the rows
 * carries as much meaning as the expressions do. AUTO_REPLY stands there twice, first for mail
 * that calls itself automatic and, near the end, for a bare receipt. UNKNOWN has no row, so a text
 * without a sign gets no class from here.
 */
import type { ReplyClass } from "../../contract/case-mail";

/**
 * A row must stand above those whose signs its own texts may also match. ไม่เหมาะสมกับตำแหน่ง,
 * "not suited to the position", matches NEGATIVE and also holds the POSITIVE sign
 * เหมาะสมกับตำแหน่ง whole, so NEGATIVE has to come first. "Do you have time tomorrow?" fits
 * REQUEST_FOR_AVAILABILITY and also the broad question pattern of CLARIFICATION. "We received your
 * application and invite you to an interview" fits INTERVIEW, and further down the bare receipt.
 */
interface ReplySigns {
  /**
   * Not unique in the table: a map keyed by this class would keep just one of the two AUTO_REPLY
   * rows and lose the other's signs or its place in the order.
   */
  is: ReplyClass;
  /**
   * Alternatives, one per language, so a single match has to be enough. Gaps such as
   * `[^.!?]{0,120}` hold both halves of a sign in one sentence: "Sorry for the delay. We have not
   * decided" is no refusal, because the full stop ends the search. Thai gaps stop at a line break
   * too. None of the expressions has the `g` flag; with it, `test` would remember its position
   * from one text to the next.
   */
  signs: readonly RegExp[];
}

/**
 * By what a reply is known: the first line of each class is English, then German, then Thai. Machines come first, since
 * they thank and promise like people; then what ends a conversation, then what asks for something. A receipt alone is a
 * machine's; people say more in the same mail.
 */
export const REPLY_SIGNS: readonly ReplySigns[] = [
  {
    is: "BOUNCE",
    signs: [
      /undeliver(?:ed|able)|delivery (?:status notification|has failed|failed)|address (?:not found|couldn.t be found)|mailbox (?:unavailable|full)/i,
      /unzustellbar|nicht zugestellt werden|empfänger(?:adresse)? unbekannt/i,
      /ส่ง(?:อีเมล|ข้อความ)?(?:ไม่สำเร็จ|ไม่ถึงผู้รับ)|ไม่พบที่อยู่อีเมล/,
    ],
  },
  {
    is: "OUT_OF_OFFICE",
    signs: [
      /out of (?:the )?office|\bon (?:annual |parental |sick )?leave\b|(?:away|on (?:vacation|holiday)) until|\bi(?:['’]m| am) (?:currently )?(?:away|on (?:vacation|holiday))/i,
      /abwesenheitsnotiz|(?:nicht im|außer) (?:büro|haus)|im urlaub|(?:wieder|erst) ab .{1,40}erreichbar|ich bin .{0,60}nicht erreichbar/i,
      /ไม่อยู่(?:ที่)?(?:สำนักงาน|ออฟฟิศ)|ลาพักร้อน|อยู่ระหว่างการลา/,
    ],
  },
  {
    is: "OPT_OUT",
    signs: [
      /(?:do not|don.t|stop|refrain from) (?:contact|email|writ|send)\w* (?:me|us)\b|remove (?:me|us) from/i,
      /nicht (?:mehr|weiter) (?:kontaktieren|anschreiben)|keine weiteren (?:e-?mails|nachrichten|anfragen)/i,
      /(?:อย่า|ไม่ต้อง|หยุด)(?:ติดต่อ|ส่งอีเมล|ส่งข้อความ)/,
    ],
  },
  {
    is: "AUTO_REPLY",
    signs: [
      /automat(?:ic|ed) (?:reply|response|message|email)|do not reply to this/i,
      /automatische (?:antwort|nachricht|e-?mail)|automatisch (?:erstellt|erzeugt|versendet)|eingangsbestätigung/i,
      /(?:ตอบกลับ|ข้อความ|อีเมล)อัตโนมัติ/,
    ],
  },
  {
    is: "NEGATIVE",
    signs: [
      /(?:unfortunately|regret|sorry|afraid)[^.!?]{0,120}\b(?:not|cannot|can.t|won.t|unable|filled|other candidates?|another candidate)\b|not (?:to )?(?:be )?(?:mov|go|proceed|progress)\w* (?:forward|ahead)|(?:chosen|decided|selected|proceed)[^.!?]{0,60}(?:other|another) (?:candidate|applicant)|(?:went|gone|going) with some(?:one|body) else|not (?:been )?(?:selected|shortlisted|successful)|unsuccessful|application (?:any )?further|(?:position|role) (?:has been|is) (?:already )?filled/i,
      /leider[^.!?]{0,120}\b(?:nicht(?! erreich)|keine?|absage|absagen|andere[nr]?|besetzt)\b|für (?:einen? )?andere[nr]? (?:bewerber|kandidat)|\babsage\b|keine zusage|(?:zukunft|weg|suche) (?:alles gute|viel erfolg)|stelle (?:ist|wurde) (?:bereits |schon )?(?:besetzt|vergeben)/i,
      /ไม่(?:ผ่าน|ได้รับ)การ(?:คัดเลือก|พิจารณา)|ไม่(?:ตรง|เหมาะสม)กับ|(?:เสียใจ|ขออภัย)[^.!?\n]{0,120}(?:ไม่|ผู้สมัครท่านอื่น|ผู้สมัครคนอื่น)|(?:เลือก|คัดเลือก)ผู้สมัคร(?:ท่าน|คน)อื่น|ตำแหน่ง(?:นี้)?เต็มแล้ว/,
    ],
  },
  {
    is: "INTERVIEW",
    signs: [
      /(?:invite|invitation|schedule|arrange|set up|meet)[^.!?]{0,80}\b(?:interview|call|conversation|meeting)\b|\b(?:your|phone|video|first|on-?site) interview\b|(?:available|free) for an? (?:interview|call)|(?:love|like) to (?:meet|chat|talk|speak)/i,
      /vorstellungsgespräch|(?:einladen|einladung|kennenlern)[^.!?]{0,80}gespräch|gespräch[^.!?]{0,80}einladen|kennenlernen/i,
      /(?:เชิญ|นัด|เรียก)[^.!?\n]{0,60}สัมภาษณ์|วันสัมภาษณ์/,
    ],
  },
  {
    is: "REQUEST_FOR_AVAILABILITY",
    signs: [
      /\b(?:when|what times?|which days?)\b[^.!?]{0,60}\b(?:available|suit|free|work for you)\b|your availability|do you have (?:a few minutes|time)/i,
      /wann (?:haben sie zeit|passt|wären sie|sind sie)|terminvorschl[aä]g|ihre verfügbarkeit|passt (?:es )?ihnen/i,
      /(?:สะดวก|ว่าง)[^.!?\n]{0,20}(?:วัน|เวลา|ช่วง|เมื่อ)(?:ไหน|ใด|ไร|ที่)|(?:สะดวก|ว่าง)[^.!?\n]{0,60}(?:ไหม|มั้ย|หรือไม่)/,
    ],
  },
  {
    is: "REQUEST_FOR_DOCUMENTS",
    signs: [
      /(?:send|provide|forward|share|attach|upload)[^.!?]{0,80}\b(?:certificates?|references?|transcripts?|portfolio|documents?|diplomas?|work samples?)\b/i,
      /(?:senden|schicken|reichen|zukommen)[^.!?]{0,100}(?:zeugniss?|unterlagen|referenz|nachweis|arbeitsprobe|portfolio)|(?:zeugniss?|unterlagen|referenz|nachweis|arbeitsprobe)[^.!?]{0,100}(?:senden|schicken|nachreichen|zukommen)/i,
      /(?:ส่ง|แนบ|จัดส่ง)[^.!?\n]{0,60}(?:เอกสาร|ใบรับรอง|สำเนา|ทรานสคริปต์|ผลงาน)/,
    ],
  },
  {
    is: "CLARIFICATION",
    signs: [
      /(?:could|can|would) you (?:please )?(?:clarify|explain|tell|confirm|let (?:me|us) know)|salary expectations?|notice period|\b(?:do|are|have) you\b[^.!?]{0,120}\?/i,
      /(?:können|könnten|würden) sie (?:uns |mir )?(?:bitte )?[^.!?]{0,80}(?:erläutern|erklären|mitteilen|sagen|bestätigen)|gehaltsvorstellung|kündigungsfrist|\b(?:haben|sind|sprechen) sie\b[^.!?]{0,120}\?/i,
      /(?:ช่วย|กรุณา|รบกวน)(?:ชี้แจง|อธิบาย|ยืนยัน|แจ้ง)|เงินเดือนที่คาดหวัง|หรือไม่|ไหม|มั้ย|เมื่อไห?ร่?|เท่าไห?ร่?/,
    ],
  },
  {
    is: "UNRELATED",
    signs: [
      /newsletter|special offer|your (?:order|invoice|subscription)/i,
      /sonderangebot|ihre (?:bestellung|rechnung)/i,
      /โปรโมชั่น|ใบแจ้งหนี้|คำสั่งซื้อ/,
    ],
  },
  {
    is: "AUTO_REPLY",
    signs: [
      /received your (?:application|cv|resume)/i,
      /(?:bewerbung|unterlagen) [^.!?]{0,30}(?:erhalten|eingegangen)/i,
      /ได้รับใบสมัคร/,
    ],
  },
  {
    is: "POSITIVE",
    signs: [
      /impress(?:ed|ive)|(?:like|love) your|(?:great|strong|good) (?:fit|match|profile)|looks? (?:great|good|strong)|next steps?|(?:very |are )interested|pleased to|delighted|we will get back to you/i,
      /beeindruck|gefällt uns|(?:passt|passen) (?:sehr )?gut|nächste[nr]? schritte?|großes interesse|interess(?:iert|ant)|freuen uns/i,
      /ประทับใจ|(?<!ที่(?:ท่าน|คุณ)?)สนใจ|ยินดี|ขั้นตอนต่อไป|เหมาะสมกับตำแหน่ง/,
    ],
  },
];
