// What a posting wants to read in the letter and only the person can say: the salary, the start, how they would do it.
import type { ImprovementItem } from "../../contract/tailoring";
import { isWilling, tellsOfHaving } from "../../evidence/affirms";
import { saysNo, saysNothing, YES } from "../../evidence/topics";
import { insteadOfWill } from "../../jobs/match/posting-asks";
import { MONTHS } from "../../text/calendar";
import { LANGUAGE_CODES, type LanguageCode } from "../../text/language";
import { sentencesIn, wordsIn } from "../../text/words";
import { capitalised, uncapitalised } from "../../wording/rule";
import { asWritten } from "../../wording/spoken/spoken";
import { asParagraph } from "../../writing/sentences";
import type { Material } from "../material";
import { isBelonging } from "../skills";
import { WORDS } from "../words/all";
import { askedOfLetter } from "./asked";
import type { LetterVoice } from "./voice";

const WISHES = {
  salary:
    /(?:salary|pay) (?:expectation|requirement)|(?:expected|desired)(?: ?(?:and|\/|&) ?\p{L}+)? (?:salary|pay)|gehalts(?:vorstellung|wunsch|erwartung)|lohnvorstellung|(?:gewünscht|erwartet)\p{Ll}*(?: und \p{L}+)? gehalt|เงินเดือน(?:ปัจจุบัน ?(?:\/|และ) ?)?ที่(?:ต้องการ|คาดหวัง)/iu,
  pay: /(?:current|present)(?: ?(?:and|\/|&) ?\p{L}+)? (?:salary|pay)(?!\p{L})|(?:derzeitig|aktuell)\p{Ll}*(?: und \p{L}+)? gehalt|เงินเดือนปัจจุบัน/iu,
  start:
    /earliest (?:possible )?(?:start|date)|when you (?:could|can|would be able to) (?:start|begin)|frühe?st\p{L}* (?:eintritt|start|beginn)|ab wann (?:du|sie)(?!\p{L})|(?:zum|per|ab) [^.\n]{3,25} oder (?:später|nach (?:vereinbarung|absprache))|วันที่(?:สามารถ|พร้อม)?เริ่มงาน/iu,
  notice: /notice period|kündigungsfrist/iu,
  hours:
    /\d\d ?(?:bis|–|-|to) ?\d\d (?:wochen)?stunden|\d\d ?(?:bis|–|-) ?100 ?%|\d\d ?(?:to|–|-) ?\d\d hours (?:a|per) week/iu,
};

export type Wish = keyof typeof WISHES;

const ALL = Object.keys(WISHES) as Wish[];
const LONGEST_VALUE = 50;
const LONGEST_TALE = 900;

const MONTH = MONTHS.flat()
  .flatMap((name) => (name.length > 2 ? capitalised(name).replaceAll(".", "\\.") : []))
  .join("|");
const MONEY =
  /(?:\p{Sc} ?|(?:CHF|EUR|Rs\.?) ?)?\d[\d.,’']*(?<=\d)(?: ?(?:k|lakhs?|LPA|\p{Sc}|CHF|EUR|Euro|บาท)(?!\p{L}))?(?: (?:an?|per|pro|die|im) (?:hour|week|month|year|Stunde|Monat|Jahr))?/giu;
const LASTING =
  /(?:\d+|an?|one|two|three|four|six|eine?n?|zwei|drei|vier|sechs) (?:weeks?|months?|days?|Wochen?|Monate?n?|Tagen?)(?: (?:to|zum) (?:the )?(?:end of (?:the )?(?:month|quarter)|Monatsende|Quartalsende))?/giu;
/** Of each what an answer gives, whatever is said around it. */
const VALUES: Record<Wish, RegExp> = {
  salary: MONEY,
  pay: MONEY,
  start: new RegExp(
    `(?:\\d{1,2}(?:st|nd|rd|th|\\.)? ?(?:of )?|[Ff]irst of )?(?:${MONTH})(?!\\p{L})(?: \\d{1,2}(?:st|nd|rd|th)?(?!\\d))?,?(?: (?:20|25)\\d\\d)?|\\d{1,2}\\.\\d{1,2}\\.(?:20\\d\\d)?|immediately|straight away|sofort|ทันที`,
    "gu",
  ),
  notice: LASTING,
  hours:
    /\d+(?: ?(?:-|–|to|bis) ?\d+)?(?: ?(?:%|Prozent|percent|hours?|Stunden)(?: (?:a|per|pro|die|in der) (?:week|Woche))?)?/giu,
};
/** "I'm on 44 now. I'd want 47": what somebody earns is not what they ask for. */
const WANTS = /(?<!\p{L})(?:want|like|expect|hop(?:e|ing)|möchte|hätte|wünsch\p{L}*|stelle)(?!\p{L})|อยาก|ต้องการ|ขอ/iu;
/** Who says "3.500" means the money that the advert speaks of. */
const CURRENCY = /\p{Sc}|\b(?:CHF|EUR|GBP|USD|Euro)\b|บาท/u;

/** What the letter shall tell. `said`: in the advert's own words; "" where it only follows from the offer. */
type Ask = { said: string; wish: Wish | null };

function asksIn(advert: string): Ask[] {
  const said = askedOfLetter(advert).flatMap((item): Ask[] => {
    // "your current and expected salary" asks for two sums.
    const wishes = ALL.filter((wish) => WISHES[wish].test(item));
    return wishes.length ? wishes.map((wish) => ({ said: item, wish })) : [{ said: item, wish: null }];
  });
  const others = ALL.filter((wish) => WISHES[wish].test(advert) && !said.some((ask) => ask.wish === wish));
  return [...said, ...others.map((wish) => ({ said: "", wish }))];
}

const advertOf = ({ title, desc }: { title: string; desc: string }) => `${title}\n${desc}`;

const questionOf = ({ said, wish }: Ask, language: LanguageCode) =>
  wish ? WORDS[language].letter[wish] : WORDS[language].tale(said);

const answerTo = (improvements: readonly ImprovementItem[], ask: Ask) =>
  improvements.find(
    ({ suggestion_text, selected, answer }) =>
      selected && answer && LANGUAGE_CODES.some((language) => questionOf(ask, language) === suggestion_text),
  );

/** One that was answered stays in its words. */
export const questionsForLetter = ({ job, improvements, reader }: Pick<Material, "job" | "improvements" | "reader">) =>
  asksIn(advertOf(job)).map((ask) => answerTo(improvements, ask)?.suggestion_text ?? questionOf(ask, reader));

const SPEAKS = /(?<!\p{L})(?:I|my|we|me|ich|mein\p{L}*|mir|mich|wir)(?!\p{L})/iu;
const MOST_WORDS_OF_VALUE = 12;

/** "80 Prozent wären mir lieber als 100" wishes for 80. */
const PREFERRED_TO = / (?:lieber|eher|besser|rather|better|instead) (?:als|than|of) .*$/iu;

/** The one thing that the answer gives; "" where it gives none or several. */
function valueIn(answer: string, pattern: RegExp, isOfToday = false): string {
  const sentences = sentencesIn(answer);
  const meant = pattern === MONEY ? sentences.filter((sentence) => WANTS.test(sentence) !== isOfToday) : [];
  const found = (meant.length ? meant : sentences).flatMap(
    (sentence) => sentence.replace(PREFERRED_TO, "").match(pattern) ?? [],
  );
  // "… before March. First of March I could start": the longer says both.
  const values = [...new Set(found)].filter((one) => !found.some((other) => other !== one && other.includes(one)));
  return values.length === 1 ? (values[0] ?? "").trim() : "";
}

function withCurrency(amount: string, advert: string): string {
  const [currency = ""] = CURRENCY.exec(advert) ?? [];
  if (/^[^\d]|\p{Sc}|lakh|LPA|CHF|EUR|Euro|บาท/u.test(amount) || !currency) return amount;
  return /^[$£₹]$/.test(currency)
    ? `${currency}${amount}`
    : amount.replace(/^[\d.,’']+/, (sum) => `${sum} ${currency}`);
}

/** "your desired hourly rate" is a thing with a value, "how you would …" is a question. */
const THING =
  /^(?:your |the )?(?!about|why|how|when|what|which|whether|(?:an?|one|two|three) )(\p{Ll}[\p{L} ]{3,50})$/u;
const OF_MONEY = /(?:rate|salary|pay|wages?|ctc)$/i;

function sentenceFor(ask: Ask, typed: string, voice: LetterVoice, language: LanguageCode, advert: string): string {
  const { said, wish } = ask;
  const answer = typed.trim();
  if (saysNothing(answer) || answer.length > LONGEST_TALE || (wish && saysNo(answer))) return "";
  const inOwnWords = () => asParagraph(sentencesIn(answer));
  const isBrief = !SPEAKS.test(answer) && wordsIn(answer).length <= MOST_WORDS_OF_VALUE;
  if (wish) {
    // "Two months, they may agree on 45 days": all of it is the value.
    const isWhole = isBrief && answer.search(VALUES[wish]) === 0;
    const value = valueIn(answer, VALUES[wish], wish === "pay") || (isWhole ? uncapitalised(answer) : "");
    const isMoney = VALUES[wish] === MONEY;
    return value ? asParagraph([voice.wishes[wish](isMoney ? withCurrency(value, advert) : value)]) : inOwnWords();
  }
  const [, thing = ""] = (language === "en" && THING.exec(said)) || [];
  const [, will = ""] = /^willingness (to .+)/.exec(thing) ?? [];
  if (will && YES.test(answer)) return `I am willing ${will}.`;
  const value = (OF_MONEY.test(thing) && withCurrency(valueIn(answer, MONEY), advert)) || (isBrief ? answer : "");
  if (thing && !will && value) return asParagraph([`My ${thing} ${/[^s]s$/.test(thing) ? "are" : "is"} ${value}`]);
  const isWord = isBrief && wordsIn(answer).length <= 2;
  return isWord ? asParagraph([voice.answers(said, answer)]) : inOwnWords();
}

/** What the person answered, a sentence for each value and a paragraph for what they tell. */
export function toldForLetter(
  improvements: readonly ImprovementItem[],
  voice: LetterVoice,
  language: LanguageCode,
  job: { title: string; desc: string },
): string[] {
  const advert = advertOf(job);
  const told = asksIn(advert).map((ask) => {
    const text = sentenceFor(ask, answerTo(improvements, ask)?.answer ?? "", voice, language, advert);
    return { text, isTale: !ask.wish && !THING.test(ask.said) };
  });
  const tales = told.flatMap(({ text, isTale }) => (isTale && text ? text : []));
  const values = told.flatMap(({ text, isTale }) => (isTale || !text ? [] : text));
  return [...tales, ...heldBeside(improvements, language), values.join(" ")].filter(Boolean);
}

/** Of the demands that no résumé has room for: what somebody owns, and what they are ready to get. */
function heldBeside(improvements: readonly ImprovementItem[], language: LanguageCode): string[] {
  const held = improvements.flatMap(({ suggestion_text, selected, answer }) => {
    const [, asked = ""] = /[“„](.+)[”“]/.exec(suggestion_text) ?? [];
    const thing = insteadOfWill(asked);
    if (thing) return selected && isWilling(answer) ? `${WORDS[language].willing}: ${thing}` : [];
    if (!selected || !isBelonging(asked) || !tellsOfHaving(answer, asked)) return [];
    // A bare "yes" is in nobody's words.
    const { text, isTalk } = asWritten(answer.replace(YES, ""), { language });
    return !isTalk && wordsIn(text).length > 1 && text.length <= LONGEST_VALUE ? text : [];
  });
  return held.length ? [held.join("\n")] : [];
}
