// Whether somebody tells of their work. Only that is read back and offered for saving; all else stays in the conversation.

import { tellsDeed } from "../text/deeds";
import type { LanguageCode } from "../text/language";
import { wordsIn } from "../text/words";
import { titleAmong } from "../trades/marks";
import { skillsNamedIn } from "../trades/skills/vocabulary";
import { verbOf } from "../wording/english/verbs";
import { BEGINS_ANEW } from "./as-said";
import { asksHer, asksHowMany, asksWhen } from "./asking";
import { meaningOf } from "./intents";
import { numbersIn } from "./numbers";
import { datesIn } from "./periods";

type Patterns = Readonly<Record<LanguageCode, RegExp>>;

/** Pay, health, numbers of papers, and why somebody left: none of it belongs into a résumé. */
const PRIVATE: Patterns = {
  en: new RegExp(
    [
      "\\bmy (?:salary|wages?|pay|passport|national insurance|social security)\\b",
      "\\b(?:they pay me|i get paid|i earn|(?:i['’]?m|i am) (?:on|getting|earning|making) [^,.]*(?:£|\\$|€|grand|pounds|dollars|euros|lakhs?)\\b)",
      "^\\P{L}*(?:at least|minimum) [^,.]*(?:£|\\$|€|grand|pounds|dollars|euros|dirhams|lakhs?)(?!\\p{L})",
      "\\bmy (?:bad )?(?:back(?! ?(?:office|end|room|log|up))|knees?|hips?|shoulders?|nerves|depression|diabetes|divorce|pregnancy|chemo)\\b",
      "\\bi (?:got|was|have been) (?:fired|sacked|laid off|let go)\\b|\\bi (?:chucked|packed|jacked) it in\\b|\\bi (?:walked out|quit|resigned)\\b",
    ].join("|"),
    "iu",
  ),
  de: new RegExp(
    [
      "(?<!\\p{L})(?:mein\\p{L}* (?:gehalt|lohn|passnummer|rücken|knie|schulter|hüfte|nerven|depression\\p{L}*|scheidung)|ich verdien\\p{L}*|verdien\\p{L}* ich|trinkgeld|burn-?out)(?!\\p{L})",
      "(?:euro|tausend\\p{L}*|hundert\\p{L}*|\\d) (?:brutto|netto|mal (?:zwölf|dreizehn|vierzehn))(?!\\p{L})",
      "(?<!\\p{L})der rücken(?:$| (?:macht|tut|will))|(?<!\\p{L})ich (?:bin|wurde) (?:entlassen|gekündigt|rausgeflogen)|mir wurde gekündigt",
    ].join("|"),
    "iu",
  ),
  // "A hundred boxes a day" is work, and four hundred a day is pay.
  th: /เงินเดือน(?:ผม|ฉัน|หนู|ได้)|(?:^|\s)(?:ได้(?:วัน|เดือน)ละ|ตอนนี้)(?:หนึ่ง|สอง|สาม|สี่|ห้า|หก|เจ็ด|แปด|เก้า|\d)*(?:ร้อย|พัน|หมื่น)(?!\S*(?:คน|ชิ้น|กล่อง|ตัว|เที่ยว|หลัง|ออเดอร์))|เลขพาสปอร์ต|เลขบัตร|ปวดหลัง|(?:โดน|ถูก)ไล่ออก/,
};
export const isPrivate = (text: string, language: LanguageCode): boolean => PRIVATE[language].test(text);

/** A request, a wish, a greeting, a goodbye, a question without its mark, or a word to her about what she has said or written. */
const NO_TELLING: Patterns = {
  en: /^(?:(?:and|but|so|oh|well|okay|ok|right|sorry|one more thing|also)[,\s]+)*(?:(?:can|can['’]t|could|couldn['’]t|should|shall|do|don['’]t|does|did|didn['’]t|is|isn['’]t|are|aren['’]t|will|won['’]t|would) (?:i|we|you|he|she|it|they|that|this|there|my|the)|please|let['’]?s|let me|hi|hiya|hello|hey|stop|wait|hold on|look|listen|come|go|put|give|make it|tell)(?![\p{L}'’])|\b(?:i['’]?d (?:like|love|rather|prefer)|keen on|preferably|ideally|i (?:want|wanna|need|wish|hope)|you['’]?re (?:saying|wrong)|you are (?:saying|wrong)|you (?:said|wrote|got|forgot|put|spelled|spelt)|thank you|thanks|that['’]?s (?:enough|it|all)|for today|talk (?:later|soon|tomorrow)|(?:i['’]ll|we(?:['’]ll| will)) (?:call|ring|continue|carry on|be back)|i(?:['’]ve| have)? (?:got to|gotta|have to|need to) (?:go|run|dash)|i['’]?m (?:off|back)|bye|cheerio|cheers)(?![\p{L}'’])|\b(?:right|innit|or what|or not|or|yeah|don['’]t you think|you know what i mean)$/iu,
  de: /^(?:(?:und|aber|so|ach|na|also|okay|gut|entschuldigung)[,\s]+)*(?:kann(?:st)?|können|könn\p{L}*|soll(?:te|en)?|muss|darf|ist|sind|hast|haben sie|bist|weißt|weisst|was|wer|wo|warum|wieso|wie(?! (?:ich|wir))|welche\p{L}*|bitte|hoi|hallo|hi|hey|moin|servus|grüezi|komm|geh|gib|lass|mach|nimm|warte|schau|guck|hol|stell|leg|tu)(?!\p{L})|(?<!\p{L})(?:ich (?:möchte|will|wollte|brauche?|hätte gern|würde gern|wünsch\p{L}*)|brauch ich|will ich|am liebsten|möcht\p{L}* ich|dass ich|sagt dir|sagst du|weißt du|weisst du|kannst du|könntest du|können sie|merken die|reicht (?:für|mir)|für heute|bis (?:morgen|später|dann|bald)|danke|merci|tschüss|tschau|ciao|ich muss (?:jetzt |los|weg|auf|uf)|sag ich lieber|ich fahr\p{L}* (?:nachher|gleich|jetzt)|nachher|vorstellungsgespr\p{L}*)(?!\p{L})|(?<!\p{L})(?:oder|gell|ne|nicht wahr|oder nicht)$/iu,
  th: /^(?:ขอ(?!ง)|ช่วย|อยาก|น้อง\S* |มาแล้ว|เดี๋ยว|แป๊บ|รอ|สวัสดี|ฮัลโหล|ถ้า)|ไหม|มั้ย|เหรอ|หรือเปล่า|หรือยัง|ยังไง|ถึงไหน|(?:ไหน|อะไร|ใคร|เมื่อไร|เมื่อไหร่|เท่าไร)(?:แล้ว|ดี)?(?:นะ|คะ|ครับ|ค่ะ)*$|หน่อย(?:ค่ะ|ครับ|นะ)*$|ขอบคุณ|บาย|แค่นี้ก่อน|ไปก่อน/,
};

/** What work is made of, whatever the trade. */
const OF_WORK: Patterns = {
  en: /\b(?:work(?:s|ed|ing|ers?|place|shop)?|jobs?|shifts?|nights|customers?|clients?|guests?|patients?|residents?|pupils?|students?|staff|colleagues?|teams?|crew|lads|apprentic\p{L}*|train(?:ed|ing|ee)|courses?|certificates?|certified|licen[cs]es?|tickets?|diploma|degree|exams?|orders?|deliver(?:y|ies)|machines?|tools?|firm|company|office|factory|site|warehouse|shop|store|school|hospital|kitchen|complaints?|mistakes?|errors?|waste|sales|budget|supervisor|manager|lead|in charge|responsible|self-employed)(?!\p{L})/iu,
  de: /(?<!\p{L})(?:\p{L}*(?:arbeit(?:e|en|et|ete)?|schicht(?:en)?|kund(?:en|in|innen)|gäste|patienten|bewohner|schüler|kollegen|kolleginnen|team|lehrlinge?|azubis?|lehre|ausbildung|schulung|kurs|schein|scheine|prüfung|zertifikat|meister|geselle|abschluss|aufträge|maschinen?|werkzeug|firma|betrieb|büro|fabrik|werft|baustelle|lager|laden|filiale|schule|klinik|krankenhaus|praxis|küche|kanzlei|werkstatt|montage|reklamationen|fehler|umsatz|leitung|verantwortlich|selbstständig|chef)|ausgelernt|gelernt)(?!\p{L})/iu,
  th: /งาน|กะ|เวร|ลูกค้า|แขก|คนไข้|ผู้ป่วย|นักเรียน|ลูกน้อง|ทีม|หัวหน้า|อบรม|ใบขับขี่|ใบประกาศ|ใบรับรอง|วุฒิ|เครื่อง|โรงงาน|โรงแรม|โรงพยาบาล|บริษัท|ร้าน|ออฟฟิศ|โปรแกรม|ออเดอร์|รถ|เที่ยว|ช่าง|พนักงาน|แม่บ้าน/,
};
/** "From thirty to eight", "two days, before it was three", "since 2012". */
const CHANGES =
  /(?<!\p{L})(?:down|from|before|used to|now|instead of|since|per|a (?:day|week|month|year|night|shift)|statt|vorher|früher|jetzt|seit|pro|am tag|die woche|im monat)(?!\p{L})|เมื่อก่อน|เดี๋ยวนี้|จาก|ตั้งแต่|ละ/iu;

const ENGLISH_DEED =
  /(?<!\p{L})(?:i|we|i've|we've|i have|we have)(?: (?:also|always|just|then|mostly|usually|even|used to|had to|did))* (\p{L}+)/giu;
const GERMAN_DEED =
  /(?<!\p{L})(?:ich|wir) (?:hab\p{L}*|hatten?|bin|war|mach\p{L}*|leit\p{L}*|führ\p{L}*|betreu\p{L}*|repar\p{L}*|bau\p{L}*|schneid\p{L}*|fahr\p{L}*|pfleg\p{L}*|koch\p{L}*|verkauf\p{L}*|plan\p{L}*|organis\p{L}*|prüf\p{L}*)(?!\p{L})|(?<!\p{L})hab\p{L}* (?:ich|wir)(?!\p{L})/iu;

const namesDeed: Readonly<Record<LanguageCode, (text: string) => boolean>> = {
  en: (text) =>
    [...text.matchAll(ENGLISH_DEED)].some(([, verb = ""]) => verbOf(verb, "past") ?? verbOf(verb, "base")) ||
    (verbOf(wordsIn(text)[0] ?? "", "past") ?? verbOf(wordsIn(text)[0] ?? "", "gerund")) !== undefined,
  de: (text) => GERMAN_DEED.test(text) || tellsDeed(text),
  th: (text) => text.split(/\s+|ผม|ฉัน|เคย|ก็/).some(tellsDeed),
};

/** "Since 2012, seven years": that says when, and not what. */
const ONLY_WHEN = /(?<!\p{L})(?:since|till|until|seit|bis)(?!\p{L})|ตั้งแต่|จนถึง/iu;
export const tellsOnlyWhen = (text: string, language: LanguageCode): boolean =>
  ONLY_WHEN.test(text) && numbersIn(text).length > 0 && !namesDeed[language](text);

/** As sure must the examples make her of what names no work; less where it follows her question. */
const SURELY = 0.75;
const BEHIND_A_QUESTION = 0.5;
/** "At quarter past two": an appointment. */
const CLOCK =
  /\bat (?:half|quarter|noon)\b|o['’]?clock|(?<!\p{L})um (?:halb|viertel|punkt|\p{L}+ uhr)(?!\p{L})|viertel (?:ab|vor|nach|über)(?!\p{L})|โมง|ทุ่ม/iu;

/** "No, sixty is the peak", "that was wrong": something that was said or written before is to be another. */
const OF_BEFORE =
  /^\P{L}*(?:no|nope|naw|nah|nee|nein|nei|ne|nö)(?!\p{L})|\bthat['’]?s (?:wrong|not right|not what i said)|\bi (?:said|told you) (?:it )?wrong|(?<!\p{L})(?:stimmt nicht|da steht noch|hab ich falsch gesagt)(?!\p{L})|บอกผิด|พูดผิด|^ไม่ใช่/iu;
const CORRECTS_NOTHING = /^\P{L}*no (?!no |i |we |it|that|there|they|the )\p{L}+/iu;
export const isOfBefore = (text: string): boolean =>
  OF_BEFORE.test(text) && (text.replace(BEGINS_ANEW, "") !== text || !CORRECTS_NOTHING.test(text));
const MOST_WORDS_READ = 60;

export const mayTell = (text: string, language: LanguageCode): boolean =>
  !asksHer(text, language) && !NO_TELLING[language].test(text.trim());

export function tellsOfWork(said: string, question: string, language: LanguageCode): boolean {
  const text = said.trim().replace(/[.!]+$/, "");
  if (!mayTell(text, language) || (CLOCK.test(text) && !namesDeed[language](text))) return false;
  if (asksHowMany(question) && numbersIn(text).length) return true;
  if (asksWhen(question) && datesIn(text).length) return true;
  const words = wordsIn(text).slice(0, MOST_WORDS_READ);
  const { kind, chance } = meaningOf(text, language);
  return (
    OF_WORK[language].test(text) ||
    namesDeed[language](text) ||
    (numbersIn(text).length > 0 && CHANGES.test(text)) ||
    skillsNamedIn(text).length > 0 ||
    titleAmong(words) !== undefined ||
    (kind === "answer" && chance >= (question ? BEHIND_A_QUESTION : SURELY))
  );
}
