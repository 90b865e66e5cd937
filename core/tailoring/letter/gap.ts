// What an advert wants to be told in a word or two is asked as the sentence of the letter, with a gap that the person fills.
import { saysNothing } from "../../evidence/denial";
import { MONTHS } from "../../text/calendar";
import type { LanguageCode } from "../../text/language";
import { isThai, thaiJoin, withoutPoliteEnding } from "../../text/thai";
import { anyOf, capitalised } from "../../wording/rule";
import { asSentence } from "../../writing/sentences";

export const GAP = "___";

const CODE = "CHF|EUR|GBP|USD|AUD|NZD|CAD|ZAR|INR|KES|KSh|Ksh|THB|Rs\\.?";
const OWN_MONEY = new RegExp(
  `\\p{Sc}|(?<!\\p{L})(?:${CODE}|R(?=\\d)|euros?|franken|shillings?|pounds|quid|dollars?|bucks|rupees|lakhs?|lpa|rand)(?!\\p{L})|บาท`,
  "iu",
);
const BESIDE_SUM = new RegExp(`(\\p{Sc}|(?<!\\p{L})(?:${CODE})) ?\\d|\\d ?(\\p{Sc}|(?:${CODE})(?!\\p{L})|บาท)`, "gu");

/** "EG 8 TVöD", "nach Tarif, Stufe 3": such a number is no sum. */
const PAY_GRADE = /(?<!\p{L})EG? ?\d|tvöd|tv-l|tarif|(?:stufe|grade|band|level) \d/iu;

const MONEY_OF: [country: RegExp, money: string][] = [
  [/^(?:United States|Canada|Australia|New Zealand|Singapore)$/, "$"],
  [/^United Kingdom$/, "£"],
  [/^(?:Germany|Austria|Ireland|Italy|Luxembourg|France|Spain|Netherlands|Belgium|Portugal)$/, "€"],
  [/^Switzerland$/, "CHF"],
  [/^Thailand$/, "บาท"],
  [/^India$/, "₹"],
  [/^Kenya$/, "KES"],
  [/^South Africa$/, "R"],
];

/** Of the posting's country, else the only one that it names beside a sum; "" in doubt. */
function moneyOf({ country, advert }: { country: string; advert: string }): string {
  const known = MONEY_OF.find(([place]) => place.test(country))?.[1];
  const named = new Set(Array.from(advert.matchAll(BESIDE_SUM), ([, before, behind]) => before ?? behind ?? ""));
  return known ?? (named.size === 1 ? ([...named][0] ?? "") : "");
}

/** "My salary expectation is ___." as "My salary expectation is $___." */
export function withMoney(sentence: string, posting: { country: string; advert: string }, language: LanguageCode) {
  const money = moneyOf(posting);
  if (!money) return sentence;
  const isBehind = money === "บาท" || (money === "€" && language === "de");
  return sentence.replace(GAP, isBehind ? `${GAP} ${money}` : `${money}${/\p{L}{2}/u.test(money) ? " " : ""}${GAP}`);
}

const PARTS = new RegExp(
  `^(.*?)((?:from|ab) |ตั้งแต่ )?((?:\\p{Sc}|R|(?:${CODE}) ))?${GAP}( (?:€|บาท))?( brutto)?\\.?$`,
  "u",
);
const BRINGS_ITS_OWN =
  /^(?:\S+ (?:days?|weeks?|months?|tagen?|wochen?|monaten?)|not|nicht|from|on|in|at|by|after|within|as|any ?time|whenever|immediately|straight|right|now|tomorrow|ab|zum|per|nach|in|im|am|sofort|jederzeit|binnen|ทันที|ตั้งแต่|หลัง|ภายใน)(?![a-zäöü])/iu;
/** "four months": so long it takes until then. */
const DURATION = /^(?:\S+ (?:days?|weeks?|months?|tagen?|wochen?|monaten?)|\d+ ?(?:วัน|สัปดาห์|เดือน)(?: ?หลัง.*)?)$/iu;
const AFTER_DURATION: Record<LanguageCode, string> = { en: "in", de: "in", th: "ภายใน" };
/** German says the verb last. */
const VERB_LAST = / pro Woche arbeiten\.$/;
const SAYS_HOW_LONG = /woche|tag|zeit|prozent|%/i;
const SUM = /\d[\d.,’']*(?: ?(?:-|–|to|bis|ถึง) ?\d[\d.,’']*)*(?<=\d)k?/iu;
/** By its size everybody knows what a salary is for; what lies between may be either. */
const PAID_FOR: [least: number, most: number, time: string][] = [
  [1_000, 9_999, "im Monat"],
  [20_000, 999_999, "im Jahr"],
];

const NUMBER = "\\d(?:[\\d.,’']*\\d)?(?:\\.?[-–]+(?! ?\\d))?";
const NUMBERS = `${NUMBER}(?: ?(?:-|–|bis|und) ?${NUMBER})*`;
const GERMAN_MONEY = "(?:€|(?:Euros?|EUR|CHF|Franken)(?!\\p{L})|Fr\\.)";
const AMOUNT = `(?:${GERMAN_MONEY} ?${NUMBERS}|${NUMBERS} ?${GERMAN_MONEY})`;
/** "2.900 €" of "2.900 € bei 30 Stunden", and both of "2.900 € bis 3.100 €" */
const AMOUNTS = new RegExp(`${AMOUNT}(?: ?(?:-|–|bis|und) ?${AMOUNT})*`, "iu");

/** "2.700" as "2.700 € brutto im Monat", "17 € die Stunde" as "17 € brutto die Stunde" */
function withTime(value: string, sum: string, gross: string): string {
  if (!gross || /netto|brutto/i.test(value)) return sum;
  const isBare = value.replace(SUM, "").replace(OWN_MONEY, "").trim() === "";
  const size = Number(/\d[\d.’']*/.exec(value)?.[0].replace(/\D/g, ""));
  const time = isBare ? PAID_FOR.find(([least, most]) => size >= least && size <= most)?.[2] : "";
  return time ? `${sum}${gross} ${time}` : sum.replace(AMOUNTS, `$&${gross}`);
}

/** Whoever starts a sentence of their own needs none of ours. */
const SPEAKS = /^(?:(?:I|we|my|our|ich|wir|mein\p{L}*)(?!\p{L})|ผม|ดิฉัน|ฉัน|หนู|ข้าพเจ้า|เงินเดือน)/iu;
/** A phone begins every answer with a capital. */
const OPENS_SMALL = new RegExp(
  `^${anyOf(`an? the one two three four six eight from on in at by after within as immediately now mid early late end about around up between
    ab zum per nach im am ersten eine?n? zwei drei vier sechs acht sofort binnen mindestens höchstens etwa rund zwischen
    negotiable open flexible not nicht before vor`)}(?!\\p{L})`,
  "iu",
);

const ENGLISH_MONTHS = MONTHS.flatMap(([name = "", short = ""]) => [name, short]).filter((name) => name !== "mar");
const MONTH = new RegExp(
  `(?<=(?:^|\\d(?:st|nd|rd|th)?|(?<!\\p{L})(?:mid|early|late|of|in|from|by|until|before|next|last))[ -]?)(?:${ENGLISH_MONTHS.join("|")})(?![\\p{L}'’])(?! be)`,
  "giu",
);

export const speaksOfSelf = (text: string) => SPEAKS.test(text);

/** "40 an hour. would take 38": but for abbreviations a stop is followed by a capital. */
const NEXT_SENTENCE =
  /(?<=\p{L}{2}[.!?] +)(?<!(?<!\p{L})(?:ca|nr|st|no|dr|mr|mrs|ms|vs|approx|incl|inkl|evtl|max|min|etc|bzw|ggf|usw)\. +)\p{Ll}/giu;
const LONE_I = /(?<![\p{L}\d.'’-])i(?=['’ ,]|$)/gu;

function withCapitals(answer: string, language: LanguageCode): string {
  // "แล้วก็" is said, and "และ" is written.
  if (language === "th")
    return withoutPoliteEnding(answer)
      .trim()
      .replace(/(?<=\s)แล้วก็(?=\S)/g, "และ");
  const text = language === "en" ? answer.replace(LONE_I, "I").replace(MONTH, capitalised) : answer;
  return text.trim().replace(NEXT_SENTENCE, capitalised);
}

/** As it was typed, but for capitals, the full stop and the Thai "ค่ะ". */
export const asTyped = (answer: string, language: LanguageCode) => asSentence(withCapitals(answer, language));

export const hasGap = (question: string) => question.includes(GAP);

/** Each of our sentences is known by how it opens. */
const languageOf = (sentence: string): LanguageCode =>
  isThai(sentence) ? "th" : /^(?:I|My) /.test(sentence) ? "en" : "de";

/** The sentence as the letter prints it; "" while the gap is empty. */
export function completed(sentence: string, answer: string): string {
  const language = languageOf(sentence);
  const typed = withCapitals(answer, language);
  if (!typed || saysNothing(typed)) return "";
  if (SPEAKS.test(typed)) return asSentence(typed);
  const [, opening = "", lead = "", before = "", behind = "", gross = ""] = PARTS.exec(sentence) ?? [];
  // "แจ้งลาออกล่วงหน้า 30 วัน" comes before the start, and the sentence on the notice has said it.
  const value = typed
    .replace(OPENS_SMALL, (word) => word.toLowerCase())
    .replace(/^แจ้ง(?:ลาออก)?ล่วงหน้า ?/, (said) => (lead ? `หลัง${said}` : opening.includes("แจ้ง") ? "" : said));
  if (VERB_LAST.test(sentence)) {
    const hours = /^[\d –-]+$/.test(value) ? `${value} Stunden` : value;
    return asSentence(sentence.replace(GAP, hours).replace(VERB_LAST, SAYS_HOW_LONG.test(hours) ? " arbeiten" : "$&"));
  }
  const priced =
    OWN_MONEY.test(value) || PAY_GRADE.test(value)
      ? value
      : value.replace(SUM, (number) => `${before}${number}${behind}`);
  const sum = withTime(value, priced, gross);
  const until = lead && DURATION.test(value) && AFTER_DURATION[language];
  const link = until || (BRINGS_ITS_OWN.test(value) ? "" : lead.trimEnd());
  // "Ab dem 1. April", but "ab April".
  const day = link === "ab" && /^\d{1,2}\. ?(?:\p{Lu}|\d)/u.test(sum) ? "dem" : "";
  const time = until && language === "de" ? sum.replace(/(?<=monat|tag)e$/i, "en") : sum;
  // "Nach Tarif", "Verhandlungssache"; and "bei 30 Stunden" stands behind no other "bei".
  const verb = /\d/.test(value) ? (/ bei /.test(value) ? " beträgt" : " liegt bei") : ":";
  const start = opening.trimEnd().replace(/ liegt bei$/, verb);
  const pieces = [start, link, day, time].filter(Boolean);
  return asSentence(language === "th" ? thaiJoin(...pieces) : pieces.join(" "));
}
