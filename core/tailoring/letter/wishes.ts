// What a posting wants to read in the letter and only the person can say: the salary, the start, how they would do it.
import type { ImprovementItem } from "../../contract/tailoring";
import { isWilling, tellsOfHaving } from "../../evidence/affirms";
import { saysNothing, YES } from "../../evidence/topics";
import { insteadOfWill } from "../../jobs/match/posting-asks";
import { LANGUAGE_CODES, type LanguageCode } from "../../text/language";
import { wordsIn } from "../../text/words";
import { enclosedIn } from "../enclosed";
import type { Material } from "../material";
import { isBelonging } from "../skills";
import { WORDS } from "../words/all";
import type { Wish } from "../words/words";
import { askedOfLetter } from "./asked";
import { asTyped, completed, GAP, speaksOfSelf, withMoney } from "./gap";
import type { LetterVoice } from "./voice";

const WISHES: Record<Wish, RegExp> = {
  salary:
    /(?:salary|pay|rate) (?:expectation|requirement)|(?:expected|desired)(?: ?(?:and|\/|&) ?\p{L}+)? (?:gross |net |monthly |annual )*(?:salary|pay)(?!\p{L})|gehalts?(?:vorstellung|wunsch|erwartung)|lohnvorstellung|(?:gewünscht|erwartet)\p{Ll}*(?: und \p{L}+)? gehalt|เงินเดือน(?:ปัจจุบัน ?(?:\/|และ) ?)?ที่(?:ต้องการ|คาดหวัง)/iu,
  pay: /(?:current|present)(?: ?(?:and|\/|&) ?\p{L}+)? (?:gross |net |monthly |annual )*(?:salary|pay)(?!\p{L})|(?:derzeitig|aktuell)\p{Ll}*(?: und \p{L}+)? gehalt|เงินเดือนปัจจุบัน/iu,
  start:
    /earliest (?:possible )?(?:start|date)|when (?:you )?(?:could|can|would)(?: you)?(?: be able to)? (?:start|begin)|(?:frühe?st|möglich)\p{L}* (?:eintritt|start|beginn)|^eintritts\p{L}+$|ab wann (?:(?:kannst|könntest|können|könnten) )?(?:du|sie)(?!\p{L})|^(?:your |(?:ihre|deine)r? )?(?:availability|verfügbarkeit)$|bewerbung[^\n]{0,80}(?<!\p{L})(?:start|eintritts)(?:termin|datum)|(?:zum|per|ab|eintritt:?) [^.\n]{3,25} oder (?:später|nach (?:vereinbarung|absprache))|วันที่(?:สามารถ|พร้อม)?(?:จะ)?เริ่มงาน|เริ่มงานได้(?:เมื่อ|วัน|ตั้งแต่)/imu,
  notice: /notice period|how (?:much|long)[\p{L} ]* notice|notice you|kündigungsfrist/iu,
  hours:
    /how many hours|welches pensum|welche (?:wochen)?stunden|\d\d ?(?:bis|–|-|to) ?\d\d (?:wochen)?stunden|\d\d ?(?:bis|–|-) ?100 ?%|\d\d ?(?:to|–|-) ?\d\d hours (?:a|per) week/iu,
};

const ALL = Object.keys(WISHES) as Wish[];

/** Of the letter that is asked about. */
export interface Posting {
  language: LanguageCode;
  /** In English; "" where the posting names none. */
  country: string;
  advert: string;
}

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

/** "your desired hourly rate" is a thing with a value, "your reasons" are none. */
const THING =
  /^(?:your |the )?((?!your |the )(?:\p{L}+ ){1,4}(rate|salary|pay|wages?|ctc|package|date|period)(?: (?:expectation|requirement)(s)?)?)$/iu;

/** The sentence that the person completes; nothing for what takes words of their own. */
function sentenceFor({ said, wish }: Ask, posting: Posting): string | undefined {
  const { language } = posting;
  const [, thing = "", kind = "", many] = (language === "en" && THING.exec(said)) || [];
  const isNamedThere = thing && (!wish || wish === "salary") && !/ and /.test(thing);
  const sentence = isNamedThere ? `My ${thing} ${many ? "are" : "is"} ${GAP}.` : wish && WORDS[language].letter[wish];
  if (!sentence) return undefined;
  const isSum = wish === "salary" || wish === "pay" || (!wish && !/date|period/i.test(kind));
  return isSum ? withMoney(sentence, posting, language) : sentence;
}

const answerTo = (improvements: readonly ImprovementItem[], questions: readonly string[]) =>
  improvements.find(
    ({ suggestion_text, selected, answer }) => selected && answer && questions.includes(suggestion_text),
  );

const talesOf = ({ said }: Ask) => LANGUAGE_CODES.map((language) => WORDS[language].tale(said));

/** One that was answered stays in its words. */
export const questionsForLetter = (
  posting: Posting,
  { improvements, reader }: Pick<Material, "improvements" | "reader">,
): string[] => [
  ...new Set(
    asksIn(posting.advert).map(
      (ask) =>
        sentenceFor(ask, posting) ??
        answerTo(improvements, talesOf(ask))?.suggestion_text ??
        WORDS[reader].tale(ask.said),
    ),
  ),
];

/** "66 cents" says something only behind its question. */
const MOST_WORDS_OF_REPLY = 5;

/** A bare "yes" is a sentence only where the advert asks for a will. */
function taleOf({ said }: Ask, answer: string, voice: LetterVoice, language: LanguageCode): string {
  const [, will = ""] = /^(?:your )?willingness (to .+)/.exec(said) ?? [];
  const told = answer.replace(YES, "");
  if (saysNothing(answer)) return "";
  const isBrief = wordsIn(told).length <= MOST_WORDS_OF_REPLY && !/[.!]$/.test(told) && !speaksOfSelf(told);
  if (told) return isBrief ? voice.answers(said, asTyped(told, language)) : asTyped(answer, language);
  return will && answer && language === "en" ? `I am willing ${will}.` : "";
}

/** What the person answered: a paragraph for what they tell, and one for all the sentences that they completed. */
export function toldForLetter(
  improvements: readonly ImprovementItem[],
  voice: LetterVoice,
  posting: Posting,
): string[] {
  const { language } = posting;
  const tales: string[] = [];
  const values = new Set<string>();
  for (const ask of asksIn(posting.advert)) {
    const sentence = sentenceFor(ask, posting);
    const answer = answerTo(improvements, sentence ? [sentence] : talesOf(ask))?.answer.trim() ?? "";
    if (!sentence) tales.push(taleOf(ask, answer, voice, language));
    else values.add(completed(sentence, answer));
  }
  return [
    ...tales,
    heldBeside(improvements, voice, language),
    [...values].filter(Boolean).join(" "),
    ...enclosedIn(improvements, language),
  ].filter(Boolean);
}

/** Of the demands that no résumé has room for: what somebody owns, and what they are ready to get. */
function heldBeside(improvements: readonly ImprovementItem[], voice: LetterVoice, language: LanguageCode): string {
  const held = improvements.flatMap(({ suggestion_text, selected, answer }) => {
    const [, asked = ""] = /[“„](.+)[”“]/.exec(suggestion_text) ?? [];
    const thing = insteadOfWill(asked);
    if (thing) return selected && isWilling(answer) ? voice.isWilling(thing, asked.slice(thing.length)) : [];
    const told = answer.replace(YES, "");
    return selected && isBelonging(asked) && tellsOfHaving(answer, asked) && speaksOfSelf(told)
      ? asTyped(told, language)
      : [];
  });
  return held.filter(Boolean).join(" ");
}
