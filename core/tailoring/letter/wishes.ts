// What a posting wants to read in the letter and only the person can say: the salary, the start, how they would do it.

import type { ImprovementItem } from "../../contract/tailoring";
import { saysNothing } from "../../evidence/denial";
import { LANGUAGE_CODES, type LanguageCode } from "../../text/language";
import { pattern } from "../../text/pattern";
import { wordsIn } from "../../text/words";
import type { Material } from "../material";
import { WORDS } from "../words/all";
import type { Wish, Words } from "../words/words";
import { askedOfLetter } from "./asked";
import { asTyped, completed, speaksOfSelf, withMoney } from "./gap";
import type { LetterVoice } from "./voice";

const WISHES: Record<Wish, RegExp> = {
  salary: pattern("iu")`
  (?:salary|pay|rate) (?:expectation|requirement)|(?:expected|desired)(?: ?(?:and|\/|&) ?\p{L}+)? (?:gross |net |
  monthly |annual |hourly )*(?:salary|pay|rate|ctc)(?!\p{L})|gehalts?(?:vorstellung|wunsch|erwartung)|
  was (?:du|sie) verdienen (?:möchte|will|wollen)|lohnvorstellung|
  (?:gewünscht|erwartet)\p{Ll}*(?: und \p{L}+)? gehalt|เงินเดือน(?:ปัจจุบัน ?(?:\/|และ) ?)?ที่(?:ต้องการ|คาดหวัง)`,
  pay: /(?:current|present)(?: ?(?:and|\/|&) ?\p{L}+)? (?:gross |net |monthly |annual )*(?:salary|pay|ctc)(?!\p{L})|(?:derzeitig|aktuell)\p{Ll}*(?: und \p{L}+)? gehalt|เงินเดือนปัจจุบัน/iu,
  start: pattern("imu")`
  earliest (?:possible )?(?:start|date)|when (?:you )?(?:could|can|would)(?: you)?(?: be able to)? (?:start|begin)|
  (?:frühe?st|möglich)\p{L}* (?:eintritt|start|beginn)|^eintritts\p{L}+$|
  (?<!\p{L})wann (?:du|sie) (?:\p{L}+ ){0,2}(?:anfangen|beginnen|starten)|
  ab wann (?:(?:kannst|könntest|können|könnten) )?(?:du|sie)(?!\p{L})|
  ^(?:your |(?:ihre|deine)r? )?(?:availability|verfügbarkeit)$|
  bewerbung[^\n]{0,80}(?<!\p{L})(?:start|eintritts)(?:termin|datum)|
  (?:zum|per|ab|eintritt:?) [^\n]{3,25} oder (?:später|nach (?:vereinbarung|absprache))|
  วันที่(?:สามารถ|พร้อม)?(?:จะ)?เริ่มงาน|เริ่มงานได้(?:เมื่อ|วัน|ตั้งแต่)`,
  notice:
    /notice period|how (?:much|long)[\p{L} ]* notice|notice you|kündigungsfrist|แจ้งลาออกล่วงหน้า(?=.*(?:เท่าใด|เท่าไหร่|กี่|นาน))/iu,
  hours:
    /how many hours|welches pensum|gewünscht\p{Ll}* (?:pensum|(?:wochen|arbeits)?(?:stunden|zeit)\p{Ll}*)|(?:stunden|pensum)wunsch|welche (?:wochen)?stunden|\d\d ?(?:bis|–|-|to) ?\d\d (?:wochen)?stunden|\d\d ?(?:bis|–|-) ?100 ?%|\d\d ?(?:to|–|-) ?\d\d hours (?:a|per) week/iu,
};

const ALL = Object.keys(WISHES) as Wish[];

/** Of the letter that is asked about. */
export interface Posting {
  language: LanguageCode;
  /** In English; "" where the posting names none. */
  country: string;
  advert: string;
}

const wishesIn = (text: string) => ALL.filter((wish) => WISHES[wish].test(text));
const talesIn = ({ advert }: Posting) => askedOfLetter(advert, (sentence) => wishesIn(sentence).length > 0);

export const advertOf = ({ title, desc }: { title: string; desc: string }) => `${title}\n${desc}`;

/** There work is counted in per cent. */
const IN_SWITZERLAND: Partial<Record<Wish, string>> = { hours: "Mein Wunschpensum ist ___." };

/** The sentence that the person completes. */
function sentenceFor(wish: Wish, posting: Posting): string {
  const swiss = IN_SWITZERLAND[wish];
  if (swiss && posting.country === "Switzerland" && posting.language === "de") return swiss;
  const sentence = WORDS[posting.language].letter[wish];
  return wish === "salary" || wish === "pay" ? withMoney(sentence, posting, posting.language) : sentence;
}

const answerTo = (improvements: readonly ImprovementItem[], questions: readonly string[]) =>
  improvements.find(
    ({ suggestion_text, selected, answer }) => selected && answer && questions.includes(suggestion_text),
  );

const WHY = "";
const wordsFor = (tale: string, { tale: told, why }: Words) => (tale === WHY ? why : told(tale));
/** Of answers that were kept before the questions were worded anew. */
const formerly = (question: string) =>
  question
    .replace(/it goes into the letter exactly as you write it\.$/, "it stands in the letter as you write it.")
    .replace(/they go into the letter exactly as you write them\.$/, "they stand in the letter as you write them.");
const questionsOn = (tale: string) =>
  LANGUAGE_CODES.flatMap((language) => {
    const question = wordsFor(tale, WORDS[language]);
    return [question, formerly(question)];
  });

/** What they tell of their own accord is why they want the job. */
function toTell(posting: Posting): string[] {
  const tales = talesIn(posting);
  return tales.length ? tales : [WHY];
}

/** Not the employer wants to know this, so it comes last. */
export const asksWhy = (posting: Posting, { improvements, reader }: Pick<Material, "improvements" | "reader">) =>
  talesIn(posting).length ? [] : [answerTo(improvements, questionsOn(WHY))?.suggestion_text ?? WORDS[reader].why];

/** One that was answered stays in its words. */
export const questionsForLetter = (
  posting: Posting,
  { improvements, reader }: Pick<Material, "improvements" | "reader">,
): string[] => [
  ...talesIn(posting).map(
    (tale) => answerTo(improvements, questionsOn(tale))?.suggestion_text ?? WORDS[reader].tale(tale),
  ),
  ...wishesIn(posting.advert).map((wish) => sentenceFor(wish, posting)),
];

/** "66 cents" says something only behind its question. */
const MOST_WORDS_OF_REPLY = 5;

function taleOf(asked: string, answer: string, voice: LetterVoice, language: LanguageCode): string {
  if (saysNothing(answer)) return "";
  if (asked === WHY && voice.wants && !speaksOfSelf(answer)) return voice.wants(asTyped(answer, language));
  const isBrief = wordsIn(answer).length <= MOST_WORDS_OF_REPLY && !/[.!]$/.test(answer) && !speaksOfSelf(answer);
  return asked !== WHY && isBrief && !/[.!]$/.test(asked)
    ? voice.answers(asked, asTyped(answer, language))
    : asTyped(answer, language);
}

/** What the person answered: a paragraph for what they tell, and one for all the sentences that they completed. */
export function toldForLetter(
  improvements: readonly ImprovementItem[],
  { voice, posting, willing }: { voice: LetterVoice; posting: Posting; willing: readonly string[] },
): string[] {
  const { language } = posting;
  const saidTo = (questions: readonly string[]) => answerTo(improvements, questions)?.answer.trim() ?? "";
  const values = wishesIn(posting.advert).map((wish) => {
    const sentence = sentenceFor(wish, posting);
    // Answered before the posting's country was known.
    return completed(sentence, saidTo([sentence, WORDS[language].letter[wish]]));
  });
  return [
    ...toTell(posting).map((tale) => taleOf(tale, saidTo(questionsOn(tale)), voice, language)),
    willing.join(" "),
    values.filter(Boolean).join(" "),
  ].filter(Boolean);
}
