// What a posting wants to read in the letter and only the person can say: the salary, the start, how they would do it.
import type { ImprovementItem } from "../../contract/tailoring";
import { isWilling, tellsOfHaving } from "../../evidence/affirms";
import { withoutOthersHealth } from "../../evidence/others-data";
import { saysNo, saysNothing, YES } from "../../evidence/topics";
import { insteadOfWill } from "../../jobs/match/posting-asks";
import { LANGUAGE_CODES, type LanguageCode } from "../../text/language";
import { sentencesIn, wordsIn } from "../../text/words";
import { asWritten, wholeSentence } from "../../wording/spoken/spoken";
import { asParagraph } from "../../writing/sentences";
import { enclosedIn } from "../enclosed";
import type { Material } from "../material";
import { isBelonging } from "../skills";
import { WORDS } from "../words/all";
import { askedOfLetter } from "./asked";
import { type Reader, valueIn, type Wish } from "./values";
import type { LetterVoice } from "./voice";

const WISHES: Record<Wish, RegExp> = {
  salary:
    /(?:salary|pay) (?:expectation|requirement)|(?:expected|desired)(?: ?(?:and|\/|&) ?\p{L}+)? (?:salary|pay)|gehalts(?:vorstellung|wunsch|erwartung)|lohnvorstellung|(?:gewünscht|erwartet)\p{Ll}*(?: und \p{L}+)? gehalt|เงินเดือน(?:ปัจจุบัน ?(?:\/|และ) ?)?ที่(?:ต้องการ|คาดหวัง)/iu,
  pay: /(?:current|present)(?: ?(?:and|\/|&) ?\p{L}+)? (?:salary|pay)(?!\p{L})|(?:derzeitig|aktuell)\p{Ll}*(?: und \p{L}+)? gehalt|เงินเดือนปัจจุบัน/iu,
  start:
    /earliest (?:possible )?(?:start|date)|when you (?:could|can|would be able to) (?:start|begin)|(?:frühe?st|möglich)\p{L}* (?:eintritt|start|beginn)|^eintritts\p{L}+$|ab wann (?:du|sie)(?!\p{L})|(?:zum|per|ab|eintritt:?) [^.\n]{3,25} oder (?:später|nach (?:vereinbarung|absprache))|วันที่(?:สามารถ|พร้อม)?(?:จะ)?เริ่มงาน/imu,
  notice: /notice period|kündigungsfrist/iu,
  hours:
    /\d\d ?(?:bis|–|-|to) ?\d\d (?:wochen)?stunden|\d\d ?(?:bis|–|-) ?100 ?%|\d\d ?(?:to|–|-) ?\d\d hours (?:a|per) week/iu,
};

const ALL = Object.keys(WISHES) as Wish[];
const LONGEST_VALUE = 50;
const LONGEST_TALE = 900;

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

export const advertOf = ({ title, desc }: { title: string; desc: string }) => `${title}\n${desc}`;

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

/** "your desired hourly rate" is a thing with a value, "how you would …" is a question. */
const THING =
  /^(?:your |the )?(?!about|why|how|when|what|which|whether|(?:an?|one|two|three) )(\p{Ll}[\p{L} ]{3,50})$/u;
const OF_MONEY = /(?:rate|salary|pay|wages?|ctc)$/i;

/** "" for what only talks: the letter says less then. */
function sentenceFor({ said, wish }: Ask, typed: string, voice: LetterVoice, reader: Reader): string {
  const answer = typed.trim();
  if (saysNothing(answer) || answer.length > LONGEST_TALE || (wish && saysNo(answer))) return "";
  const wishes: Wish[] = wish === "start" ? ["start", "notice"] : wish ? [wish] : [];
  for (const each of wishes) {
    const value = valueIn(answer, each, reader);
    if (value) return asParagraph([voice.wishes[each](value)]);
  }
  if (wish) return "";
  const isBrief = !SPEAKS.test(answer) && wordsIn(answer).length <= MOST_WORDS_OF_VALUE;
  const [, thing = ""] = (reader.language === "en" && THING.exec(said)) || [];
  const [, will = ""] = /^willingness (to .+)/.exec(thing) ?? [];
  if (will && YES.test(answer)) return `I am willing ${will}.`;
  const sum = OF_MONEY.test(thing) && valueIn(answer, /^(?:current|present)/.test(thing) ? "pay" : "salary", reader);
  const value = sum || (isBrief ? answer : "");
  if (thing && !will && value) return asParagraph([`My ${thing} ${/[^s]s$/.test(thing) ? "are" : "is"} ${value}`]);
  if (isBrief && wordsIn(answer).length <= 2) return asParagraph([voice.answers(said, answer)]);
  return asParagraph(wholeSentencesIn(answer, reader.language));
}

/** What a sentence says of "it" is lost with the one before. */
const BEGINS_ANEW = /^(?:I|My|Ich|Mein\p{L}*)(?!\p{L})|\p{Lo}/u;

function wholeSentencesIn(answer: string, language: LanguageCode): string[] {
  const whole = sentencesIn(answer).map((sentence) => wholeSentence(withoutOthersHealth(sentence), { language }));
  return whole.filter((sentence, at) => whole.slice(0, at).every(Boolean) || BEGINS_ANEW.test(sentence));
}

/** What the person answered, a sentence for each value and a paragraph for what they tell. */
export function toldForLetter(improvements: readonly ImprovementItem[], voice: LetterVoice, reader: Reader): string[] {
  const told = asksIn(reader.advert).map((ask) => {
    const text = sentenceFor(ask, answerTo(improvements, ask)?.answer ?? "", voice, reader);
    return { text, isTale: !ask.wish && !THING.test(ask.said) };
  });
  const tales = told.flatMap(({ text, isTale }) => (isTale && text ? text : []));
  const values = new Set(told.flatMap(({ text, isTale }) => (isTale || !text ? [] : text)));
  return [
    ...tales,
    ...heldBeside(improvements, voice, reader.language),
    voice.together([...values]),
    ...enclosedIn(improvements, reader.language),
  ].filter(Boolean);
}

/** Of the demands that no résumé has room for: what somebody owns, and what they are ready to get. */
function heldBeside(improvements: readonly ImprovementItem[], voice: LetterVoice, language: LanguageCode): string[] {
  const held = improvements.flatMap(({ suggestion_text, selected, answer }) => {
    const [, asked = ""] = /[“„](.+)[”“]/.exec(suggestion_text) ?? [];
    const thing = insteadOfWill(asked);
    if (thing) return selected && isWilling(answer) ? voice.isWilling(thing, asked.slice(thing.length)) : [];
    if (!selected || !isBelonging(asked) || !tellsOfHaving(answer, asked)) return [];
    // A bare "yes" is in nobody's words.
    const { text, isTalk } = asWritten(answer.replace(YES, ""), { language });
    return !isTalk && wordsIn(text).length > 1 && text.length <= LONGEST_VALUE ? text : [];
  });
  return held.length ? [held.join("\n")] : [];
}
