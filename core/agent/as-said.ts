// What somebody said, without the "um" and what they took back in the same breath.

import type { LanguageCode } from "../text/language";
import { pattern } from "../text/pattern";
import { withoutPoliteEnding } from "../text/thai";
import { isSmallWord, wordsIn } from "../text/words";
import { TAKES_BACK } from "./corrections";
import { numbersIn, type SpokenNumber } from "./numbers";
import { datesIn, isYear } from "./periods";

type Patterns = Readonly<Record<LanguageCode, RegExp>>;

/** "Er" and "um" are German words. */
const FILLERS: Patterns = {
  en: /(?<![\p{L}\p{N}])(?:u+h+m*|u+m+|e+r+m*|h+m+|e+h+|ay(?=,)|och|ha(?:ha)+|lol|sweetheart|sweetie|darling|dearie|(?<=(?:no|yes|yeah) )(?:dear|love|mate|honey|pet|man))(?![\p{L}\p{N}])[,.]?\s*/giu,
  de: /(?<![\p{L}\p{N}])(?:u+h+m*|h+m+|ä+h+m*|boah|puh|ha(?:ha)+|lol)(?![\p{L}\p{N}])[,.]?\s*/giu,
  // And the particles of courtesy that are only spoken. "5 เจ้า" are five customers.
  th: /(?:เอ่อ|เอ้อ|อืม+|อ๋อ|อ้อ)\s*|(?<=[\u0e00-\u0e7f\w%]\s?)(?:นะ)?(?:คร้าบ|(?<!\d\s?)เจ้า)(?=[\s,.]|$)|(?<!\d)555+(?!\d)\s*/g,
};

const EMOJI = /\s*\p{Emoji_Presentation}(?:\p{Emoji_Modifier}|\u200D|\uFE0F)*/gu;

function withoutFillers(said: string, language: LanguageCode): string {
  const plain = said.replace(EMOJI, "").replace(FILLERS[language], "");
  // "ครับ" alone is a yes.
  return withoutPoliteEnding(plain) || plain;
}

/** How people take a run-up. */
const RUN_UPS: Patterns = {
  en: pattern("gi")`
  ^(?:(?:hi(?: there)?|hello|well|o+h (?:my |good )?(?:lord|god|gosh|dear)|gosh|lord|blimey|phew|o+h|ah|right|hey|
  yeah|ok|cool|okay|so|and|but|now|let me (?:think|see)|you know|
  (?:it |that )?(?:all )?depends(?: (?:on|how|what|who|when) [^.,;!?]{1,30})?[.!]?|(?:i |just |already )*told (?:you|u)|
  as i was saying|make it|(?:write|add|put in|mention)(?: also| too)? that)[, ]+)+(?=\S)`,
  de: /^(?:(?:(?:das )?kommt (?:ganz )?(?:drauf|darauf|auf [^,.;!?]{1,30}) an[.!]?|puh|uff|joa|na ja|naja|tja|ach so|ach|ach ja(?=,)|ja(?=,? (?:also|und))|also|und|aber|(?:schreib|schreiben sie|ergänzen sie)(?: bitte)?(?: noch)?(?: dazu)?,? dass|wissen sie|hab\S* ich (?:doch |schon )*gesagt)[, ]+)+(?=\S)/gi,
  th: /^(?:แล้วก็|แล้ว(?=ฉัน|ผม)|ก็|และ|บอกแล้วไง)\s*(?=\S)/g,
};

/** "I don't know, maybe ten", "can't say exactly but a lot". */
const DOUBT = pattern("giu")`
  (?:i (?:do not|don['’]t) (?:know|understand(?= [^.!?]{1,40} but ) [^.!?]{1,40}?,?)|keine ahnung|dunno|not sure|
  (?:i )?can['’]?t (?:say|tell you)|(?:ich |das )?weiß (?:ich )?nicht|(?:das |genau )?kann ich (?:es )?nicht sagen|
  ไม่รู้สิ?|บอกไม่ได้)(?: exactly| genau|แน่นอน)?[,. ]*(?:(?:but|aber|แต่)\s*|
  (?=(?:maybe|like|perhaps|about|around|probably|roughly|vielleicht|etwa|ungefähr|so um|so|ประมาณ|น่าจะ)(?!\p{L})))`;

/** What somebody said as it is written down: their words without the "um", as a sentence. */
export function tidied(said: string, language: LanguageCode): string {
  const plain = withoutFillers(said, language).replace(/\s+/g, " ").trim().replace(RUN_UPS[language], "");
  const text = plain.replace(/^["“„]([^"“”„]+)["“”][.]?$/, "$1");
  if (!/[\p{L}\p{N}]/u.test(text)) return "";
  const sentence = (text.charAt(0).toUpperCase() + text.slice(1)).replace(/[,;:\s]+$/, "");
  return language === "th" || /[.!?…]$/.test(sentence) ? sentence : `${sentence}.`;
}

/** "It was". */
const LEADS_ON =
  "(?:it was|it's|it should be|there were|it is|we are|es waren|es war|das waren|es sind|เป็น|ตอนนี้|now|these days|jetzt|inzwischen|mittlerweile)(?: now| jetzt| inzwischen)?";
/** Between two numbers: a few words of what was counted, then the second thought. */
const SECOND_THOUGHT = new RegExp(
  `^((?: [\\p{L}\\p{M}]+){0,4}?|(?:-odd|กว่า)?[\\u0E00-\\u0E7F]{0,12}?)[,.\\s–-]*(?:(?:or|and|oder|und) )?(?:(?<![a-zäöüß])(?:${TAKES_BACK})(?:สิ)?(?:ค่ะ|ครับ|คะ)?(?:[,.\\s–-]+|$|(?=[\\u0E00-\\u0E7F])))+(?:(?:${LEADS_ON})\\s*)?$`,
  "iu",
);
/** "I don't know, maybe fifteen people, no, wait, fourteen": without the doubt and the figure that was taken back. */
export const repaired = (text: string): string =>
  withoutWrongNumbers(onceOnly(withoutWrongDates(text.replace(DOUBT, "").replace(RETRACED, ""))));

/** "Ten only on Saturdays, I told you", "twice a week, I mean." */
const AS_SAID =
  /[,\s]+(?:(?:das )?habe? ich (?:\p{L}+ ){0,2}gesagt|mein(?:te?|e)? ich|(?:like |as )?i (?:just |already )?(?:said|told you|meant?))[.!]*$/iu;

const ONLY_TAKES_BACK = new RegExp(
  `^[,.\\s–-]*(?:(?:or|and|oder|und)\\s)?(?:(?:${TAKES_BACK})(?:สิ)?(?:ค่ะ|ครับ|คะ)?[,.\\s–-]*)+$`,
  "iu",
);

/** Nobody changes their mind more often in one breath, and each time all is read again. */
const MOST_REPAIRS = 6;

/** "June 2014, no, July 2014 till November." */
function withoutWrongDates(text: string, times = MOST_REPAIRS): string {
  const dates = times ? datesIn(text) : [];
  for (const [at, wrong] of dates.entries()) {
    const right = dates[at + 1];
    if (!right || !wrong.month || !right.month) continue;
    if (ONLY_TAKES_BACK.test(text.slice(wrong.index + wrong.text.length, right.index)))
      // "March 2019, no, April": the year stands.
      return withoutWrongDates(
        `${text.slice(0, wrong.index)}${right.text}${wrong.year && !right.year ? ` ${wrong.year.text}` : ""}${text.slice(right.index + right.text.length)}`,
        times - 1,
      );
  }
  return text;
}

/** What was said without the "um" and what was taken back in the same breath. */
export const plainly = (heard: string, language: LanguageCode): string =>
  repaired(withoutFillers(heard, language).replace(AS_SAID, "").trim()) || heard;

/** "Until, wait, until June." */
const RETRACED = new RegExp(`(?<!\\p{L})(\\p{L}{2,})[,. ]+(?:(?:${TAKES_BACK}|warte)[,. ]+)+(?=\\1(?!\\p{L}))`, "giu");

function withoutWrongNumbers(text: string, times = MOST_REPAIRS): string {
  const numbers = times ? numbersIn(text) : [];
  for (const [at, wrong] of numbers.entries()) {
    const right = numbers[at + 1];
    if (!right) break;
    const between = text.slice(endOf(wrong), right.index);
    const thought = SECOND_THOUGHT.exec(between);
    if (!thought) continue;
    // "Five years, not four": without a blank before it the "not" is said of what follows.
    if (NOT_THIS.test(between)) {
      const behind = text.slice(endOf(right)).trimStart();
      const unit = (thought[1] ?? "").trim();
      return withoutWrongNumbers(
        text.slice(0, right.index).replace(/\s*ไม่ใช่\s*$/, "") +
          (behind.startsWith(unit) ? behind.slice(unit.length) : ` ${behind}`),
        times - 1,
      );
    }
    // "Twenty-odd rooms": the "odd" goes with the twenty.
    const counted = (thought[1] ?? "").replace(/^(?:-odd|กว่า)/, "").replace(/ (?:and|or|und|oder)$/i, "");
    const behind = text.slice(endOf(right));
    const isRepeated = !counted || behind.toLowerCase().startsWith(counted.toLowerCase());
    // "Only till 2018, make it five days", "two years, no, six months": something else is counted.
    const [counts = ""] = /^ ?\p{L}/u.test(behind) ? wordsIn(behind) : [];
    const countsElse = !isRepeated && counts !== "" && !isSmallWord(counts);
    if (countsElse || isYear(wrong.value) !== isYear(right.value)) continue;
    return withoutWrongNumbers(
      text.slice(0, wrong.index) + right.text + (isRepeated ? "" : counted) + behind,
      times - 1,
    );
  }
  return text;
}

const NOT_THIS = /\sไม่ใช่\s*$/;

/** "Fourteen, one four": the digits say the same once more. */
function onceOnly(text: string): string {
  const numbers = numbersIn(text);
  for (const [at, number] of numbers.entries()) {
    const digits = [...`${number.value}`];
    const behind = numbers.slice(at + 1, at + 1 + digits.length);
    const last = behind.at(-1);
    if (digits.length > 1 && last && behind.map(({ value }) => value).join("") === digits.join(""))
      return text.slice(0, endOf(number)) + text.slice(endOf(last));
  }
  return text;
}

const endOf = ({ index, text }: SpokenNumber) => index + text.length;
