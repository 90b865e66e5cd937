// Questions: those of the person, and what hers ask for.

import { CONTACT_QUESTIONS } from "../evidence/diagnosis/person";
import type { LanguageCode } from "../text/language";
import { pattern } from "../text/pattern";

/** Whoever asks something tells nothing. "What I did was …" does. */
const ASKS: Readonly<Record<LanguageCode, RegExp>> = {
  en: pattern("i")`
  \?\s*$|^(?:by the way,? |and |so |but |then |well,? )*(?:(?:what|who|how|why|where|when|which)(?:['’]?s|
  \s+(?:is|are|do|does|did|was it|were|can|could|will|would|should|happens|if|about|exactly|reads|sees|hears|else|
  kind|sort|one|job|time|day)s?)\b|(?:d['’]?)?you (?:reckon|think|suppose)\b|
  (?:is|are|do|does|did|can|could|will|would|should) (?:you|it|that|this|there|i|we|my|the|they|anyone|anybody)\b)`,
  de: pattern("iu")`
  \?\s*$|^(?!kann man (?:ruhig |schon |das )?so )(?!.*(?:los|weg|gehen|fort)[.!]*$)(?!(?:und |aber )*dann (?:muss|
  kann|soll|darf|ist|sind|haben) )(?:übrigens,? |und |aber |dann |
  also,? )*(?:(?:was|wer|wie|warum|wieso|weshalb|wozu|wo|wann|welche[rsnm]?)\s+(?:ist|sind|passiert|macht|machen|
  meinen|heißt|bringt|liest|hört|sieht|soll|muss|kann|wird|wenn|genau|haben|wollen|brauchen|denn|für)(?!\p{L})|
  (?:können|kann|muss|soll|darf|ist|sind|haben|brauche?n?|wird|gibt|sieht|klingt|zählt|lohnt|reicht|nehmen|
  stimmt) (?:sie|ich|das|es|man|der|die|mein|mich|jemand|sich)(?!\p{L}))`,
  th: /\?\s*$|(?:ไหม|มั้ย)(?:คะ|ครับ)?(?=\s)|(?:ไหม|มั้ย|เหรอ|หรือเปล่า|ทำไม|อะไร|ยังไง|อย่างไร|ใคร|ที่ไหน|เมื่อไหร่|เมื่อไร|เท่าไหร่|เท่าไร|กี่(?:คน|วัน|โมง|บาท|ปี|ชั่วโมง)|หรือยัง|บ้าง)(?:นะ)?(?:คะ|ครับ|ค่ะ)?$/,
};
/** "I write down which house is due when" asks nothing. */
const TELLS_WHAT = /ว่า.*(?:อะไร|ยังไง|ไหน|เมื่อไหร่|บ้าง)(?:ครับ|ค่ะ)?$/;
export const asksHer = (text: string, language: LanguageCode) => ASKS[language].test(text) && !TELLS_WHAT.test(text);

/** "Was it a job? Yes or no is enough." */
const YES_OR_NO =
  /yes or no|ja oder nein|หรือไม่|ไหม$|(?:^|[.!?:] )(?:(?:do|did|have|are|were) you|(?:haben|sind|waren|kennen) sie) /i;
export const takesYesOrNo = (question: string) => YES_OR_NO.test(question);

/** Then the dates are the answer, and not what else happened at that time. */
const WHEN =
  /(?:which|what) (?:month|year)|^when |(?:from|until|since) when|von wann|bis wann|seit wann|^wann |welche[mnr]? (?:monat|jahr)|เดือนไหน|เดือนใด|เมื่อไร|เมื่อไหร่|ปีไหน/i;
export const asksWhen = (question: string) => WHEN.test(question);

const HOW_MANY =
  /how many|how much|how often|how long|how old|wie ?viele?(?!\p{L})|wie oft|wie lange|wie alt|กี่(?:คน|ครั้ง|ชิ้น|เครื่อง|แห่ง)|เท่าไร|เท่าใด|นานแค่ไหน/iu;
export const asksHowMany = (question: string) => HOW_MANY.test(question);

/** Only a number or an address answers these. */
export const asksContact = (question: string): "phone" | "email" | undefined =>
  (["phone", "email"] as const).find((field) =>
    Object.values(CONTACT_QUESTIONS).some((questions) => questions[field] === question),
  );

/** A name is enough. */
const EMPLOYER = /name the employer|nennen sie arbeitgeber|ระบุชื่อนายจ้าง/i;
export const asksEmployer = (question: string) => EMPLOYER.test(question);
