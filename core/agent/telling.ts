// What somebody tells of their work: it is read back as it will be saved, and saved on a yes.
import { BUT, saysNo, saysNothing, YES } from "../evidence/denial";
import type { LanguageCode } from "../text/language";
import { isSmallWord, sentencesIn, sharedStems, stemsOf, wordsIn } from "../text/words";
import { withoutRemarks } from "./about-the-talk";
import { plainly, tidied } from "./as-said";
import { asksContact, asksEmployer, asksHer, asksHowMany, asksWhen, takesYesOrNo } from "./asking";
import { contrastsFigures, putsRight, withFigure, withoutOpening } from "./corrections";
import { tellsDeedOf } from "./deeds";
import { ADDS, employerIn } from "./employer";
import { ideasIn } from "./ideas";
import { meaningOf } from "./intents";
import { thoseNamed } from "./named";
import { numbersIn, withoutNumbers } from "./numbers";
import { BEYOND_DOUBT, replyIn, SURE, toldIn } from "./parts";
import { datesIn, whenIn, withCentury } from "./periods";
import {
  askForItAnew,
  type Expected,
  goOn,
  questionOf,
  readBack,
  retell,
  type Setting,
  type State,
  savedQuestionOf,
  type Turn,
  takesOut,
  type Waiting,
} from "./state";
import { NOTED } from "./talk";
import { contactIn } from "./telephone";
import { WORDS } from "./words";

/** Nobody has asked for it, so it has to be plain: a deed of their own, and no question. */
function tellsPlainly(said: string, { language }: Setting): boolean {
  const { tells } = meaningOf(said, language);
  return tells >= BEYOND_DOUBT && tellsDeedOf(said, language) && !asksHer(said, language);
}

/** So much must sound like an answer where she has asked for one: what is not surely something else. */
const PERHAPS = 0.3;

/** "How many" is answered by a figure that is no year, and "when" by one that is. */
export function fits(said: string, question: string): boolean {
  const years = datesIn(said).filter(({ year }) => year !== undefined);
  return (asksHowMany(question) && numbersIn(said).length > years.length) || (asksWhen(question) && years.length > 0);
}

/** "Not sure it was a fifth. Just put the bill went down": as it should stand. */
const DICTATES =
  /(?:^|[.!?,;]\s*)(?:(?:just|please|then|only|bitte|dann|nur|einfach)\s+)*(?:(?:put|write|say|schreib(?:en sie)?|sagen sie)(?: (?:down|that|das|dass|hin))*[:,]?\s+|(?:เขียนว่า|ใส่ว่า|เอาแค่)\s*)(\S.*)$/isu;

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
}

/** What answers the question, as it will be saved; undefined when it is surely something else, or unclear. */
function answerIn(said: string, { question, isAsked }: Asked, setting: Setting): string | undefined {
  const { language } = setting;
  const told = toldIn(said, language);
  if (takesYesOrNo(question) && isAsked && replyIn(said, language).is) return told || tidied(said, language);
  if (fits(told, question)) return told;
  // "Three": of what?
  const isBareFigure = numbersIn(told).length > 0 && wordsIn(withoutNumbers(told)).every(isSmallWord);
  if (!told || isBareFigure) return undefined;
  const { tells } = meaningOf(told, language, { answer: 2 });
  if (!question && !isAsked)
    return tells >= SURE && tellsDeedOf(said, language) && !asksHer(said, language) ? told : undefined;
  // Asked how many, they hardly answer without a figure; and what wishes are mostly about is seldom an answer.
  const isLikely = !asksHowMany(question) && (!ideasIn(told).length || tellsDeedOf(told, language));
  return tells >= (isLikely ? PERHAPS : SURE) ? told : undefined;
}

/** What they have told beside a text that waits. */
interface Other {
  told: string;
}

/** A text as they have put it right, or what they have told beside it; null when it is not sure what they mean, undefined when it tells nothing. */
function retold(
  { key, text }: Waiting,
  said: string,
  isAnew: boolean,
  setting: Setting,
): string | Other | null | undefined {
  const { language } = setting;
  const right = withFigure(text, said, savedQuestionOf(setting, key));
  if (right) return right;
  if (contrastsFigures(said)) return namesFigureOf(text, said) ? null : undefined;
  const [, dictated] = DICTATES.exec(said) ?? [];
  const told = toldIn(dictated ?? withoutOpening(said), language);
  const { tells } = meaningOf(told, language, { answer: 2 });
  if (!told || tells < SURE || wordsIn(told).length < 2) return undefined;
  if (putsRight(plainly(dictated ?? withoutOpening(said), language))) return null;
  if (isAnew || dictated) return told;
  // "No, we cut the cost by half" is a sentence of its own, and "no, that was ages ago" is none.
  if (putsRight(said)) return tellsDeedOf(told, language) && sentencesIn(told).length === 1 ? told : null;
  if (saysAgain(told, text)) return told;
  // "Yes and no, …"; or a part of it said otherwise: nobody knows what becomes of the rest.
  const isUnclear =
    BUT.test(said) ||
    YES.test(told) ||
    saysNo(told) ||
    (!ADDS.test(said) && (saysAgain(text, told) || namesFigureOf(text, told)));
  return isUnclear ? null : { told };
}

/** "150, 250 was last year", where 250 is what waits. */
export const namesFigureOf = (text: string, told: string) =>
  numbersIn(told).some(({ value }) => numbersIn(text).some((one) => one.value === value));

const ALL_OF_IT = 0.75;
const FEWEST_WORDS = 2;
/** What says all of it again takes its place. */
function saysAgain(told: string, before: string): boolean {
  const old = stemsOf(withoutNumbers(before));
  return old.size >= FEWEST_WORDS && sharedStems(old, stemsOf(told)) >= old.size * ALL_OF_IT;
}

/** "I ran the bar with Tom and Ellie", where "I ran the bar with Tom" is noted. */
function toldBefore(key: string, told: string, setting: Setting): Omit<Waiting, "text"> {
  const question = questionOf(setting, key)?.question ?? "";
  // Its figure alone would make "I trained four porters" an answer to "How many orders?"
  const isBeside = asksHowMany(question) && !sharedStems(stemsOf(withoutNumbers(told)), stemsOf(question));
  const noted = key === NOTED || isBeside ? setting.saved.find(({ answer }) => saysAgain(told, answer)) : undefined;
  return noted ? { key: noted.key, saved: noted.answer } : { key };
}

const MOST_AT_A_LOSS = 8;
/** "I can't remember." */
const isAtALoss = (told: string) => told !== "" && saysNothing(told) && wordsIn(told).length <= MOST_AT_A_LOSS;

/** "Hard to say, a lot." */
const MOST_INSTEAD_OF_FIGURE = 5;
/** "About eighty on a good Saturday." */
const MOST_BESIDE_FIGURE = 4;
const CLAUSES = /[.,;!?]\s+/;
/** "Standstills went from 22 hours to 9": what became otherwise, and not how many there are. */
const BECAME = /(?<!\p{L})(?:from .*\d.* to|von .*\d.* auf)(?!\p{L}).*\d|จาก.*\d.*(?:เหลือ|เป็น).*\d/iu;

/** What is no answer to her question is told beside it, and leaves it open. */
function isBeside(said: string, question: string, setting: Setting): boolean {
  const field = asksContact(question);
  if (field) return !contactIn(said, field);
  const isLong = wordsIn(said).length > MOST_INSTEAD_OF_FIGURE;
  if (asksEmployer(question)) return isLong || tellsDeedOf(said, setting.language);
  const isFigure = fits(said, question);
  // "We won a prize in 2018", asked how many.
  const addsDeed = ADDS.test(said) && tellsDeedOf(said, setting.language);
  if ((asksHowMany(question) || asksWhen(question)) && !isFigure)
    return isLong || addsDeed || tellsPlainly(said, setting);
  // The employer's name in it says nothing of what it asks.
  const asked = question.replace(/\([^)]*\)/g, "");
  if (thoseNamed(withoutNumbers(said), [asked], (text) => text).length) return false;
  // "The stores are mine. About 800 parts."
  const tellsElse = () =>
    BECAME.test(said) ||
    said.split(CLAUSES).some((clause) => !numbersIn(clause).length && tellsDeedOf(clause, setting.language));
  if (isFigure)
    return asksHowMany(question) && (stemsOf(withoutNumbers(said)).size > MOST_BESIDE_FIGURE || tellsElse());
  // "35 a week", asked whether it was a job.
  const isReply = replyIn(said, setting.language).is !== null || saysNo(said) || YES.test(said);
  return takesYesOrNo(question) && !isReply && (isLong || numbersIn(said).length > 0);
}

/** "At Hollin's …", asked about another employer; or what they go on to tell of there. */
function isOfOtherJob(said: string, question: string, { employer }: State, setting: Setting): boolean {
  const asked = employerIn(question, setting);
  const isBrief = wordsIn(said).length <= MOST_INSTEAD_OF_FIGURE;
  const told = employerIn(said, setting) ?? (isBrief ? null : employer);
  return asked !== null && told !== null && told !== asked;
}

/** She has named what is saved, and they have told something else: that stays. */
function isOther({ key, text, saved }: Waiting, said: string, setting: Setting): boolean {
  const question = savedQuestionOf(setting, key);
  const isAboutIt = sharedStems(stemsOf(`${question} ${text}`), stemsOf(said)) > 0 || withFigure(text, said, question);
  return text === saved && !isAboutIt;
}

/** Reads back what was told. False when it tells nothing that could be saved. */
export function tell(turn: Turn, heard: string, expects: Expected | null, setting: Setting): boolean {
  const { state, say } = turn;
  const { language } = setting;
  const words = WORDS[language];
  const isApart = state.waiting && (takesOut(state.waiting) || isOther(state.waiting, heard, setting));
  const waiting = isApart ? null : state.waiting;
  const said = withoutRemarks(heard, language);
  const open = questionOf(setting, state.asked);
  const isAsked = expects === "answer" || (state.waiting !== null && !waiting && state.asked !== null);
  if (!waiting && isAtALoss(toldIn(said, language)) && !takesYesOrNo(open?.question ?? "")) {
    say.push(isAsked ? words.staysOpen : words.allRight);
    if (isAsked) goOn(turn, setting);
    return true;
  }
  const fitsOpen = fits(said, open?.question ?? "");
  // It has an answer that waits.
  const isAnswered = state.earlier.some((one) => one.key === open?.key);
  const isForOpen = !isAnswered && (isAsked || (!waiting && fitsOpen));
  // "That belongs to the question before."
  const isElsewhere =
    said !== heard ||
    isOfOtherJob(said, open?.question ?? "", state, setting) ||
    isBeside(said, open?.question ?? "", setting);
  const key = (isForOpen ? !isElsewhere && open?.key : waiting?.key) || NOTED;
  const before = waiting?.key === key ? waiting : undefined;
  const question = questionOf(setting, key)?.question ?? "";

  // Whatever came between, as a draft on the screen, the person tells more.
  const goesOn = (open || state.passed.length > 0) && wordsIn(said).length > MOST_INSTEAD_OF_FIGURE;
  const field = asksContact(question);
  const told = field
    ? contactIn(said, field)
    : asksWhen(question)
      ? timeIn(said, before?.text ?? "", language)
      : before
        ? retold(before, said, expects === "anew", setting)
        : answerIn(said, { question, isAsked: Boolean(isAsked || goesOn) }, setting);
  if (before && told === null) {
    askForItAnew(turn, setting);
    return true;
  }
  if (!told) return false;
  // "I ran the shop, no wait, the bakery."
  if (!before && (putsRight(withoutOpening(plainly(said, language))) || contrastsFigures(said))) {
    say.push(words.sayAnew);
    Object.assign(state, { expects } satisfies Partial<State>);
    return true;
  }
  if (typeof told !== "string") note(turn, told.told, setting);
  else if (before) retell(turn, { ...before, text: told });
  else readBack(turn, { ...toldBefore(key, told, setting), text: told }, setting);
  return true;
}

const note = (turn: Turn, told: string, setting: Setting) =>
  readBack(turn, { ...toldBefore(NOTED, told, setting), text: told }, setting);

const AND = /^(?:and|und)(?!\p{L})|^(?:แล้ว|และ)/iu;
/** What they add to a yes; undefined in "yes and no". */
export function addedToYes(said: string): string | undefined {
  const rest = said.replace(YES, "");
  return rest !== said && AND.test(rest) && !saysNo(rest.replace(AND, "")) ? rest : undefined;
}

/** "Yes, and I trained three new people too": the question that comes next was not asked yet. */
export function tellMore(turn: Turn, said: string, setting: Setting): boolean {
  const told = toldIn(said, setting.language);
  const { intent } = meaningOf(told, setting.language, { answer: 2 });
  const isBare = wordsIn(withoutNumbers(told)).filter((word) => !isSmallWord(word)).length < FEWEST_WORDS;
  const isAdded = AND.test(said) && !asksHer(told, setting.language);
  if (!told || (intent !== "answer" && !isAdded) || isBare || putsRight(told)) return false;
  note(turn, told, setting);
  return true;
}
