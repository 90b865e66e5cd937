// The few things that people say in every conversation.
import type { LanguageCode } from "../contract/language";

type Patterns = Readonly<Record<LanguageCode, RegExp>>;

const POLITE: Patterns = {
  en: /^(?:(?:okay|ok|so|well|um+|uh+|er+|hey|hi|hello|odalie|please|now|then|and|just|(?:can|could|would|will) you|i (?:want|would like|'d like) (?:you )?to|i'd like (?:you )?to|let's|let us) )+/,
  de: /^(?:(?:okay|ok|also|gut|äh+|ähm+|hey|hallo|odalie|bitte|jetzt|dann|und|mal|(?:kannst|könntest) du|(?:können|könnten) sie|ich möchte|ich will) )+/,
  th: /^(?:เอ่อ|โปรด|กรุณา|ช่วย|ขอ|อยาก|คุณ|ฉัน|ผม|โอดาลี|\s)+/,
};

const AFTERTHOUGHT: Patterns = {
  en: / (?:please|now|for me|then|odalie)$/,
  de: / (?:bitte|jetzt|für mich|dann|odalie)$/,
  th: /(?:หน่อย|ด้วย|ค่ะ|คะ|ครับ|นะ|\s)+$/,
};

/** A sentence as the patterns read it: lower case, without punctuation and courtesies. */
export function plain(text: string, language: LanguageCode): string {
  const words = text
    .toLowerCase()
    .replaceAll("’", "'")
    .replace(/[^\p{L}\p{M}\p{N}'+#%.:-]+/gu, " ")
    .replace(/[.:-]+(?= |$)/g, "")
    .trim();
  const short = words.replace(POLITE[language], "").replace(AFTERTHOUGHT[language], "");
  return short || words;
}

const SIGNS = {
  yes: {
    en: /^(?:yes|yeah|yep|yup|sure|correct|right|exactly|absolutely|okay|ok|fine|go ahead|that's (?:right|fine|correct|it)|that is (?:right|fine|correct)|save(?: (?:it|that))?|do (?:it|that))(?: (?:yes|please|save|it|that|that's|is|right|correct|fine|do|go|ahead|thanks|thank|you|sure|exactly))*$/,
    de: /^(?:ja|jawohl|genau|richtig|stimmt|gern|gerne|sicher|klar|passt|okay|ok|in ordnung|speicher[en]*)(?: (?:ja|bitte|das|es|so|ist|speichern|speichere|richtig|genau|stimmt|gern|gerne|danke|machen|sie))*$/,
    th: /^(?:ใช่|ถูกต้อง|ถูก|บันทึก|ได้|โอเค|ตกลง)(?:เลย|แล้ว|ไว้|\s)*$/,
  },
  no: {
    en: /^(?:no|nope|nah|not (?:quite|right|really)|wrong|that's (?:wrong|not right)|don't)\b/,
    de: /^(?:nein|nee|nicht ganz|falsch|stimmt nicht|das stimmt nicht)(?= |$)/,
    th: /^(?:ไม่ใช่|ไม่ถูก|ไม่|ผิด)/,
  },
  repeat: {
    en: /^(?:repeat(?: (?:that|it|the question))?|(?:say|ask)(?: (?:that|it|me))? again|pardon(?: me)?|sorry|what(?: did you say| was (?:that|the question))?|once more|come again|i (?:did not|didn't) (?:hear|get|catch|understand) (?:that|you|it))$/,
    de: /^(?:wiederhol\S*(?: sie)?(?: (?:das|es|die frage))?|noch ?mal|noch einmal|wie bitte|was|(?:was war|wie lautet) die frage|das habe ich nicht verstanden)$/,
    th: /^(?:พูดอีกครั้ง|อีกครั้ง|ถามอีกครั้ง|ทวนคำถาม|อะไรนะ|ว่าไงนะ)/,
  },
  skip: {
    en: /^(?:skip(?: (?:it|that|this|this one|the question|this question))?|(?:that|this|it) (?:does not|doesn't) (?:apply|fit)(?: to me)?|i (?:have|had) nothing (?:for|on) that|leave (?:it|that|this) out|not applicable|ignore (?:it|that|this))$/,
    de: /^(?:überspring\S*(?: sie)?(?: (?:das|es|die frage))?|(?:das )?(?:trifft|passt) (?:auf mich )?nicht(?: zu| auf mich)?|lass(?:en sie)? (?:das|es|sie) weg|dazu habe ich nichts)$/,
    th: /^(?:ข้าม|ไม่เกี่ยวกับฉัน|ไม่มีข้อมูล)/,
  },
  later: {
    en: /^(?:later|not now|(?:ask (?:me )?|do (?:it|that) |come back (?:to (?:it|that) )?)?later|next(?: (?:one|question))?|(?:the )?next question|i (?:don't|do not) know(?: (?:that|it|yet))?|i'm not sure|no idea|let me think about (?:it|that))$/,
    de: /^(?:später|nicht jetzt|(?:frag\S* (?:sie )?(?:mich )?)später(?: noch ?mal)?|(?:die )?nächste(?: frage)?|weiter|(?:das )?weiß ich (?:nicht|noch nicht)|keine ahnung)$/,
    th: /^(?:ทีหลัง|ไว้ก่อน|ยังไม่ใช่ตอนนี้|ข้อต่อไป|ถัดไป|ไม่รู้|ไม่ทราบ|ไม่แน่ใจ)/,
  },
  goodbye: {
    en: /^(?:(?:thanks|thank you) )?(?:good ?bye|bye|bye bye|see you(?: later)?|hang up|(?:end|stop) the call|that's (?:all|it)(?: for now)?|that is all|i'm (?:done|finished)|we're (?:done|finished))$/,
    de: /^(?:(?:danke|vielen dank) )?(?:tschüss|auf wieder(?:sehen|hören)|das war's|ich bin fertig|auflegen|(?:anruf |gespräch )?beenden)$/,
    th: /^(?:ลาก่อน|บาย|วางสาย|แค่นี้|พอแล้ว|จบการโทร)/,
  },
  resume: {
    en: /^(?:(?:ask|start|continue|go on|carry on|next)(?: with)?(?: me)?(?: (?:my|the|your))?(?: open)? ?questions?|(?:start|continue|go on|carry on)|what(?:'s| is) open)$/,
    de: /^(?:(?:stell\S*|weiter mit)(?: sie)?(?: mir)?(?: (?:meine|die|ihre))?(?: offenen?)? ?fragen?|weiter|was ist offen)$/,
    th: /^(?:ถามต่อ|ถามคำถาม|เริ่ม|ต่อ)/,
  },
} satisfies Record<string, Patterns>;

export type Sign = keyof typeof SIGNS;

/** Whether a plain sentence is one of these and nothing more; a "no" may go on with the right answer. */
export const means = (sign: Sign, plainText: string, language: LanguageCode): boolean =>
  SIGNS[sign][language].test(plainText);

const FILLERS = /(?<![\p{L}\p{N}])(?:u+h+m*|u+m+|e+r+m*|h+m+|ä+h+m*|เอ่อ|อืม)(?![\p{L}\p{N}])[,.]?\s*/giu;

/** What somebody said as it is written down: their words without the "um", as a sentence. */
export function tidied(said: string): string {
  const text = said.replace(FILLERS, "").replace(/\s+/g, " ").trim();
  if (!/[\p{L}\p{N}]/u.test(text)) return "";
  const sentence = text.charAt(0).toUpperCase() + text.slice(1);
  return /[.!?…\u0E00-\u0E7F]$/.test(sentence) ? sentence : `${sentence}.`;
}
