// What somebody tells of their work: it is read back as it will be saved, and saved on a yes.
import { saysNothing } from "../evidence/denial";
import type { LanguageCode } from "../text/language";
import { isSmallWord, sharedStems, stemsOf, wordsIn } from "../text/words";
import { BEGINS_ANEW, plainly, tidied } from "./as-said";
import { asksContact, asksHer, asksHowMany, asksWhen, takesYesOrNo } from "./asking";
import { tellsDeedOf } from "./deeds";
import { ideasIn } from "./ideas";
import { meaningOf } from "./intents";
import { numbersIn, withoutNumbers } from "./numbers";
import { replyIn, SURE, toldIn } from "./parts";
import { datesIn, whenIn, withCentury } from "./periods";
import { type Expected, goOn, questionOf, type Setting, type Turn } from "./state";
import { NOTED } from "./talk";
import { contactIn } from "./telephone";
import { WORDS } from "./words";

const BEYOND_DOUBT = 0.8;
/** Nobody has asked for it, so it has to be plain: a deed of their own, and no question. */
function tellsPlainly(said: string, { language }: Setting): boolean {
  const { tells } = meaningOf(said, language);
  return tells >= BEYOND_DOUBT && tellsDeedOf(said, language) && !asksHer(said, language);
}

/** What was told before they had said yes to it, with what they add; what is said otherwise takes its place. */
function retold(before: string, told: string, said: string): string {
  const [old, more] = [stemsOf(before), stemsOf(told)];
  const isSame = 2 * sharedStems(old, more) >= Math.min(old.size, more.size);
  const isOtherCount = numbersIn(before).length > 0 && numbersIn(told).length > 0;
  const isPutRight = said.replace(BEGINS_ANEW, "") !== said;
  return isSame || isOtherCount || isPutRight ? told : `${before} ${told}`;
}

/** So much must sound like an answer where she has asked for one: what is not surely something else. */
const PERHAPS = 0.3;

/** "How many" is answered by a figure that is no year, and "when" by one that is. */
export function fits(said: string, question: string): boolean {
  const years = datesIn(said).filter(({ year }) => year !== undefined);
  return (asksHowMany(question) && numbersIn(said).length > years.length) || (asksWhen(question) && years.length > 0);
}

/** "Put 190 dinners a day", to what she has read back. */
const DICTATES =
  /^\P{L}*(?:(?:just|please|then|only|bitte|dann|nur|einfach)\s+)*(?:put|write|say|schreib(?:en sie)?|sagen sie)(?: (?:down|that|das|dass|hin))*[:,]?\s+(?=\S)|^(?:เขียนว่า|ใส่ว่า|เอาแค่)\s*/iu;

/** A time as it is written down. Of "No, June 2014" nobody knows whether the beginning or the end is meant. */
function timeIn(said: string, before: string, language: LanguageCode): string | null {
  const told = withCentury(tidied(plainly(said, language), language));
  const dates = datesIn(told).length;
  if (!dates || dates < datesIn(before).length) return null;
  const period = whenIn(told, language) ?? "";
  // "Fourteen years, come August", "to March 22": a period that lacks one of the figures is not what they said.
  const isWhole = numbersIn(told).every(({ value }) => numbersIn(period).some((one) => one.value === value));
  return isWhole ? period : told;
}

interface Asked {
  question: string;
  /** She has just asked it. */
  isAsked: boolean;
  /** What she has read back of it; "" when that is nothing. */
  before: string;
}

/** What answers the question, as it will be saved; null when it is surely something else, or unclear. */
function answerIn(said: string, { question, isAsked, before }: Asked, setting: Setting): string | null {
  const { language } = setting;
  const field = asksContact(question);
  if (field) return contactIn(said, field);
  if (asksWhen(question)) return timeIn(said, before, language);
  const heard = toldIn(said, language);
  if (takesYesOrNo(question) && isAsked && replyIn(said, language).is) return heard || tidied(said, language);
  const told = before ? tidied(heard.replace(DICTATES, ""), language) : heard;
  if (fits(told, question)) return told;
  // "Three": of what?
  const isBareFigure = numbersIn(told).length > 0 && wordsIn(withoutNumbers(told)).every(isSmallWord);
  if (!told || isBareFigure) return null;
  const { tells } = meaningOf(told, language, { answer: 2 });
  if (before) return tells >= SURE && wordsIn(told).length > 1 ? told : null;
  if (!question) return tellsPlainly(said, setting) ? told : null;
  // Asked how many, they hardly answer without a figure; and what wishes are mostly about is seldom an answer.
  const isLikely = !asksHowMany(question) && !ideasIn(told).length;
  return tells >= (isLikely ? PERHAPS : SURE) ? told : null;
}

const MOST_AT_A_LOSS = 8;
/** "I can't remember." */
const isAtALoss = (told: string) => told !== "" && saysNothing(told) && wordsIn(told).length <= MOST_AT_A_LOSS;

/** Reads back what was told. False when it tells nothing that could be saved. */
export function tell(turn: Turn, said: string, expects: Expected | null, setting: Setting): boolean {
  const { state, say } = turn;
  const words = WORDS[setting.language];
  const { waiting } = state;
  const open = questionOf(setting, state.asked);
  const isAsked = expects === "answer";
  if (isAsked && isAtALoss(toldIn(said, setting.language)) && !takesYesOrNo(open?.question ?? "")) {
    say.push(words.staysOpen);
    goOn(turn, setting);
    return true;
  }
  const fitsOpen = fits(said, open?.question ?? "");
  // "We won a prize in 2018", asked how many: that is told beside it, and leaves the question open.
  const wantsFigure = asksHowMany(open?.question ?? "") || asksWhen(open?.question ?? "");
  const isBeside = wantsFigure && !fitsOpen && tellsPlainly(said, setting);
  const isForOpen = isAsked || (!waiting && fitsOpen);
  const key = (isForOpen ? !isBeside && open?.key : waiting?.key) || NOTED;
  const before = waiting?.key === key ? waiting.text : "";
  const told = answerIn(said, { question: questionOf(setting, key)?.question ?? "", isAsked, before }, setting);
  if (!told) return false;
  if (waiting && !before) say.push(words.leftUnsaved);
  state.waiting = { key, text: before ? retold(before, told, said) : told };
  state.expects = "yes";
  turn.asks = true;
  return true;
}
