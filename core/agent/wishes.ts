// What counts is done on a clear wish only: it sounds like one, and it names what such a wish is about.
import { emailIn, phoneIn } from "../text/contact";
import type { LanguageCode } from "../text/language";
import { asksHer } from "./asking";
import { type Intent, isKnown } from "./intents";
import { HARDLY_ELSE, SURE } from "./place";
import { dialled, spellsNumber } from "./telephone";

const MEETING =
  /meeting|\bmeet (?:you|with|again)|appointment|\bbook (?:me|a|us|it)|\bslot|resched|pencil|\btermine?n?\b|buchen|\bbuche?\b|verschieb|verleg|นัด|จอง|เลื่อน/i;
/** Whoever asks for one of these may mean a meeting; on its own it is said of work too. */
const TALK =
  /\b(?:call|phone|ring|talk|speak|see|chat|free|available|time)\b|\bfrei\b|zeit|sprech|reden|treff|anruf|(?<!\p{L})rufen sie|ว่าง|คุย|พบ|โทร/iu;
const SCREEN =
  /screen|press|click|button|tap|help|show|next step|bildschirm|drück|klick|knopf|taste|helfen|hilf|schritt|หน้าจอ|กด|ปุ่ม|คลิก|ช่วย|ขั้นตอน/i;

/** What the wish names, in whichever language. */
const NAMES: Partial<Record<Intent, RegExp>> = {
  book: MEETING,
  move: MEETING,
  cancel: /cancel|call (?:it )?off|absag|absagen|stornier|streich|ยกเลิก/i,
  times: MEETING,
  meetings: MEETING,
  mail: /\be?-?mails?\b|mailen|inbox|postfach|อีเมล|เมล/i,
  press: SCREEN,
  assist: SCREEN,
  screen: SCREEN,
  score: /score|points?|rating|how (?:good|well)|\bats\b|check|wert|punkt|prüf|bewert|คะแนน|ผลตรวจ|ตรวจ/i,
  saveDraft: /save|keep|store|put .* aside|speicher|merk|behalt|heb|sicher|บันทึก|เก็บ/i,
  account: /account|settings|password|profile|log|konto|einstellung|passwort|บัญชี|ตั้งค่า|รหัส/i,
  documents: /documents?|files?|papers?|dokument|unterlage|datei|เอกสาร|ไฟล์/i,
  search: /search|find|look|where|said|such|nachschlag|nachsehen|steht|ค้น|หา|ดู/i,
  aboutMe: /know|about me|confirmed|evidence|wissen|über mich|bestätigt|รู้|เกี่ยวกับ|ยืนยัน/i,
  tailored: /tailor|adapted|version|angepasst|zugeschnitten|ปรับ/i,
  design:
    /design|template|\blook\b|colou?r|font|layout|style|vorlage|aussehen|farbe|schrift|gestalt|แบบ|ดีไซน์|สี|ฟอนต์|เทมเพลต/i,
  spacing: /spac|margin|gap|line|narrow|wide|abst[aä]nd|r[aä]nd|zeile|eng|weit|ระยะ|ขอบ|บรรทัด|ห่าง/i,
};

/** These read or change a résumé. Whoever only speaks of shorter ways and better designs tells of their work. */
const RESUME =
  /\b(?:resum[eé]s?|résumés?|cvs?|draft|pdf|profile|section|line|sentence|bullet|summary|headline|spelling|wording|title)\b|at the top|lebensl[aä]uf|text (?:da )?oben|entwurf|profil|abschnitt|zeile|satz|punkt|überschrift|rechtschreib|เรซูเม่|ซีวี|ร่าง|โปรไฟล์|ส่วน|บรรทัด|ประโยค|หัวข้อ/i;

/** How people ask somebody to do something for them. */
const ASKS_FOR_IT: Readonly<Record<LanguageCode, RegExp>> = {
  en: /(?:^|\s)(?:can|could|would|will) you\s|^\P{L}*(?:(?:and|now|then|so|ok|okay|please|just)[\s,]+)*(?:show|open|write|make|take|remove|delete|change|put|undo|read|save|download|give|let me see|i(?:'d| would) like|i want) |please$/iu,
  de: /(?:können sie|kannst du|könnten sie|könntest du|würden sie|ich möchte|ich will|ich hätte gern)|^\P{L}*(?:(?:und|jetzt|dann|also|bitte|ja)[\s,]+)*(?:zeig|öffne|mach|schreib|nimm|nehmen|lösch|kürz|änder|lies|lesen|speicher|lade?|gib|streich)\p{L}*\s|bitte$/iu,
  th: /ช่วย|หน่อย|ขอ|อยาก|ให้(?:ที|ด้วย)|^(?:เปิด|แสดง|เขียน|แก้|ลบ|เอา|บันทึก|ดาวน์โหลด)/,
};

export const CONTACT_DETAIL =
  /\b(?:(?:phone|mobile|cell|telephone) number|(?:new|my) (?:phone|mobile|cell|address|e-?mail|number|name)|postcode)\b|telefonnummer|handynummer|(?:neue|meine|mein) (?:adresse|anschrift|nummer|e-?mail|name)|เบอร์โทร|ที่อยู่ใหม่|อีเมล/i;
/** "It's Kate with a K", "Mail ist falsch". */
const WRONG_DETAIL =
  /(?:^|\s)(?:new|neue[rs]?) (?:address|phone|mobile|number|e-?mail|adresse|anschrift|nummer|handynummer|telefonnummer|mail)(?!\p{L})|(?:ที่อยู่|เบอร์)ใหม่|(?:เปลี่ยน|แก้)(?:ที่อยู่|เบอร์|อีเมล|ชื่อ)|(?:name|address|e-?mail|phone|number|postcode|adresse|anschrift|mail|nummer|handy|telefon|ชื่อ|เบอร์|ที่อยู่|เมล).*(?:wrong|misspel\w*|spelt|spelled|changed|not right|old one|is old|out of date|falsch|stimmt nicht|ist alt|geändert|schreibt man|richtig ist|ผิด|เปลี่ยน|สะกด)|(?:wrong|misspel\w*|falsch|ผิด).*(?:name|address|e-?mail|phone|at the top|oben|ชื่อ|เบอร์|เมล)/iu;
/** "I was born in 1971, not 1970", "mein Geburtsjahr ist falsch". */
const WRONG_BIRTH =
  /(?<!\p{L})(?:(?:i was|ich bin|ich wurde) [^.]*(?:born|geboren)|(?:date of birth|birth ?(?:day|date|year)|geburts(?:tag|datum|jahr)))(?!\p{L}).*(?<!\p{L})(?:not|wrong|nicht|falsch)(?!\p{L})|(?:wrong|falsch)(?!\p{L}).*(?:i was born|date of birth|birth ?(?:day|date|year)|geboren|geburts(?:tag|datum|jahr))|(?:วัน|ปี)เกิด.*ผิด/iu;
/** "Kate with a K" */
const SPELT =
  /(?<!\p{L})(?:spelt|spelled|buchstabiert|schreibt (?:man|sich))(?!\p{L})|สะกด|ไม่มี ?[ก-ฮ]์?$|\bwith an? \p{L}(?!\p{L})(?: not an? \p{L}| you(?: are|['’]re) saying \p{L}+)?$|(?:^|\s)mit \p{L}(?: wie \p{L}+)?$/iu;

export const contactIn = (text: string, field: "phone" | "email"): string | null =>
  field === "email" ? emailIn(text) : (phoneIn(text) ?? dialled(text));

export const givesContact = (text: string) => emailIn(text) !== null || phoneIn(text) !== null || spellsNumber(text);

/** Who gives a number or an address, or says that a name is wrong, wants it right on their résumé. */
export const changesContact = (text: string, isOfAnswer = false) =>
  WRONG_DETAIL.test(text) || WRONG_BIRTH.test(text) || (!isOfAnswer && SPELT.test(text)) || givesContact(text);

export type Clearness = "clear" | "perhaps" | "none";

/** Whether a clause that sounds like this wish is one. */
export function clearness(
  { intent, text, chance }: { intent: Intent; text: string; chance: number },
  language: LanguageCode,
): Clearness {
  if (isKnown(text, language)) return "clear";
  const asks = ASKS_FOR_IT[language].test(text) || asksHer(text, language);
  const names = NAMES[intent]?.test(text) || (NAMES[intent] === MEETING && asks && TALK.test(text));
  if (NAMES[intent] && !names) return "none";
  const isAsked = names || RESUME.test(text) || asks;
  if (!isAsked) return chance >= HARDLY_ELSE ? "perhaps" : "none";
  return chance >= SURE.order ? "clear" : "perhaps";
}
