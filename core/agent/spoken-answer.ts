// An answer grows while somebody speaks: they add to what was read back, say it anew, or put it right.
import type { LanguageCode } from "../text/language";
import { isSmallWord, sharedStems, stemsOf, wordsIn } from "../text/words";
import { BEGINS_ANEW, repaired, tidied } from "./as-said";
import { SMALLER_PART } from "./left-out";
import { numbersIn, withDigits, withoutNumbers } from "./numbers";
import { overPause } from "./pauses";
import { datedBy } from "./periods";
import { AROUND_A_CORRECTION, putRight, respelt, withInstead, withOtherFigure } from "./put-right";

/** An answer and what the person says to it later. */
export function continued(begun: string, text: string, language: LanguageCode): string {
  const whole = overPause(begun, text, language);
  return whole ? tidied(whole, language) : `${begun} ${tidied(text, language)}`.trim();
}

const FEWEST_NEW_WORDS = 3;
/** People pause after a word or two, and no sentence ends there. */
const FRAGMENT_WORDS = 3;

/** "And …", "hold on, …", "no, …", "change …": how somebody comes back to what was read to them. */
export type Manner = "addition" | "repair" | "refusal" | "order";

const REFUSES = /^\P{L}*(?:no|nope|nein|nee|nö|ไม่ใช่)(?!\p{L})/iu;
/** "Just write seven", "schreiben Sie lieber: …" */
const DICTATES =
  /^\P{L}*(?:(?:no|nein|nee|but|aber|just|only|nur|then|please|bitte|dann|einfach|yes|yeah|yep|ok|okay|ja|jo|genau)[,\s]+)*(?:schreiben sie|schreib|sagen sie|write|put|say)(?: (?:das|es|that|it|down|just|einfach|bitte|da|hin|lieber|besser|rather|instead|better|dass))*[:,\s]+|^.*(?:เขียนว่า|ใส่ว่า|เอาเป็น)\s*/iu;
/** "Write it like that" is a yes. */
const AS_IT_IS = new Set("like way exactly down okay hin auf rein genau also please bitte ok save".split(" "));
export function dictates(said: string): boolean {
  const rest = said.replace(DICTATES, "");
  return rest !== said && wordsIn(rest).some((word) => !isSmallWord(word) && !AS_IT_IS.has(word));
}

/** What is to be written, without the order to write it. */
export const dictated = (said: string): string =>
  dictates(said) ? said.replace(DICTATES, "").replace(WITHOUT, "").replace(GOES_IN, "") : said;
/** "Write parental leave, but without how many children." */
const WITHOUT = /,? (?:aber|but|nur)(?: bitte| please)? (?:ohne|without) .*$/iu;
const GOES_IN = / (?:hin|rein|hinein|auf|dazu|down|in)[.!]*$/iu;

/** "I'm not the boss, we are just three": what it is not, nobody writes down. */
const ONLY_DENIES =
  /^(?:i['’]?m|i am|it['’]?s|it is|that['’]?s|he['’]?s|ich bin|das ist|es ist|das sind) (?:not|nicht|kein\p{L}*) .*?(?:[,.]\s*|\s+(?=(?:we|i|it|there|they|wir|ich|es|das|da) ))/iu;
/** "With him it's five" says of what only beside the answer. */
const POINTS_BACK = /(?<!\p{L})(?:him|her|them|me included|with me|ihm|ihr|ihnen|denen|mit mir)(?!\p{L})|รวม|ด้วย/iu;

/** "No, the helper came on Thursdays" takes the place of the part that says something like it, or of the whole. */
function restated(
  answer: string,
  news: string,
  language: LanguageCode,
  fewestWords = FEWEST_NEW_WORDS,
): string | undefined {
  if (wordsIn(news).length < fewestWords) return undefined;
  const parts: string[] = answer.match(PART) ?? [];
  const told = stemsOf(news);
  const shares = parts.map((part) => sharedStems(told, stemsOf(part)));
  const most = Math.max(...shares);
  const at = shares.indexOf(most);
  // "No, a fifth" says of what only together with the answer.
  if (!most) return wordsIn(news).length > 2 ? continued(answer, news.replace(ONLY_DENIES, ""), language) : undefined;
  // "No, less than one": beside a long sentence that is no other one, but goes on with it.
  if (wordsIn(news).length * 2 < wordsIn(parts[at] ?? "").length) return continued(answer, news, language);
  if (parts.length < 2 || shares.lastIndexOf(most) !== at) return news;
  const [before, behind] = [parts.slice(0, at), parts.slice(at + 1)].map((some) => tidied(some.join(""), language));
  return [before, news, behind].filter(Boolean).join(" ");
}

/** "Say I cover it", of "I run the front desk": the deed alone is another. */
const OTHER_DEED = /^(I|We) (\p{L}+) (?:it|that|them|this)[.!]*$/iu;
const withOtherDeed = (answer: string, said: string): string | undefined => {
  const [, who = "", deed = ""] = OTHER_DEED.exec(said) ?? [];
  const changed = deed && answer.replace(new RegExp(`^(${who}) \\p{L}+(?= )`, "iu"), `$1 ${deed}`);
  return changed && changed !== answer ? changed : undefined;
};

/** "Write seven", "only say the roofing". */
function withDictated(answer: string, said: string, language: LanguageCode): string | undefined {
  if (OTHER_DEED.test(said)) return withOtherDeed(answer, said);
  const news = tidied(said, language);
  const others = wordsIn(withoutNumbers(said));
  // "Six of us, seven with me. – Write seven."
  const isFigure = numbersIn(said).length === 1 && others.every(isSmallWord);
  if (isFigure && numbersIn(answer).length > 1 && wordsIn(answer).length <= 2 * FRAGMENT_WORDS) return news;
  if (isPartOf(answer, said)) return isFigure ? answer : partAbout(answer, said, language);
  const tellsMore = others.some((word) => !AROUND_A_CORRECTION.has(word));
  return putRight(answer, said) ?? (tellsMore ? (restated(answer, news, language, 1) ?? news) : undefined);
}

/** What was read back together with what the person says to it; undefined when that leaves open what is right. */
export function amended(answer: string, said: string, language: LanguageCode, manner: Manner): string | undefined {
  const content = said.replace(DICTATES, "");
  if (content !== said) return withDictated(answer, content, language);
  const news = said.replace(BEGINS_ANEW, "");
  const only = news.replace(ONLY, "");
  if (manner !== "addition" && only !== news && isPartOf(answer, only)) return tidied(only, language);
  const change = manner !== "addition" || news !== said ? putRight : withInstead;
  const changed = change(answer, said) ?? change(answer, lastPartOf(said)) ?? withOtherFigure(answer, said);
  if (changed) return changed;
  const named = respelt(answer, said);
  if (named) return named;
  // "Twelve", said again of twelve people.
  const [count, ...others] = numbersIn(news);
  if (count && !others.length && wordsIn(withoutNumbers(news)).every((word) => AROUND_A_CORRECTION.has(word)))
    if (numbersIn(answer).some(({ value }) => value === count.value)) return answer;
  // They say once more what was understood.
  const known = new Set([...wordsIn(withDigits(answer)), ...AROUND_A_CORRECTION]);
  if (manner !== "refusal" && wordsIn(withDigits(news)).every((word) => known.has(word))) return answer;
  if (manner === "order") return undefined;
  const isOtherFigure = news !== said && numbersIn(answer).length > 0 && numbersIn(news).length > 0;
  if (manner === "refusal" || isOtherFigure || (news !== said && REFUSES.test(said))) {
    const other = tidied(repaired(news), language);
    if (POINTS_BACK.test(other) && wordsIn(other).length <= 2 * FRAGMENT_WORDS)
      return continued(answer, other, language);
    const figures = numbersIn(answer).map(({ value }) => value);
    const isSameFigures = figures.length > 1 && numbersIn(other).length === figures.length;
    if (
      isSameFigures &&
      numbersIn(other).every(({ value }) => figures.includes(value)) &&
      !answer.slice(0, -1).includes(".")
    )
      return other;
    // "Six of us. – Five plus me, I mean."
    const isWhole = isOtherFigure && numbersIn(answer).length === 1 && answer.match(PART)?.length === 1;
    return restated(answer, other, language) ?? (isWhole ? other : undefined);
  }
  const withYear = datedBy(answer, news, language);
  if (withYear) return withYear;
  // "Nine. – Ten with me."
  const isFragment = wordsIn(answer).length <= FRAGMENT_WORDS;
  if (isFragment && numbersIn(answer).length && numbersIn(news).length) return tidied(news, language);
  return continued(answer, repaired(news), language);
}

/** "No, just the thirteen." */
const ONLY = /^(?:just|only|nur|bloß|แค่)\s*(?:the |die |der |das |den )?/i;
function isPartOf(answer: string, said: string): boolean {
  const known = new Set(wordsIn(withDigits(answer)));
  return said !== "" && wordsIn(withDigits(said)).every((word) => known.has(word));
}

/** "Only say the roofing." */
function partAbout(answer: string, said: string, language: LanguageCode): string {
  const parts = answer.split(SMALLER_PART);
  const told = parts.filter((part) => sharedStems(stemsOf(said), stemsOf(part)) > 0);
  return told.length ? tidied(told.join(""), language) : answer;
}

/** "That was the year before, it was twenty." */
const lastPartOf = (text: string) => text.slice(text.lastIndexOf(",") + 1);

/** Sentences and what is joined by commas. */
const PART = /[^.!?,;]+[.!?,;]*\s*/g;
