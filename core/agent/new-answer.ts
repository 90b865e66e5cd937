// What somebody tells: whether it is the answer, a fact of its own, or neither.
import { saysNothing } from "../evidence/topics";
import type { LanguageCode } from "../text/language";
import { isHalfRepaired, tidied } from "./as-said";
import { deniesItself, withoutAsides } from "./asides";
import { asksContact, asksDeed, asksHer, asksHowMany, asksWhen, takesYesOrNo } from "./asking";
import { isList } from "./clauses";
import {
  countsFirst,
  hasNot,
  isBareFigure,
  isOfBefore,
  isPrivate,
  namesWork,
  standsAlone,
  tellsDeedOf,
  tellsOfWork,
  tellsOnlyWhen,
} from "./fact";
import { jobSearchIn, townsIn } from "./job-wish";
import { leavesOut } from "./left-out";
import { numbersIn } from "./numbers";
import { isUnfinished } from "./pauses";
import { datesIn, whenIn, withCentury } from "./periods";
import { continued, dictated } from "./spoken-answer";
import { questionOf, type State } from "./state";
import { comeBack, goOn, returnTo, type Step, sharesWords, wait } from "./turn";
import { contactIn } from "./wishes";
import { WORDS } from "./words";

/** "In Homs five years", asked how many: that is how long. */
const HOW_LONG = /(?<!\p{L})(?:how long|how old|wie lange|wie alt)(?!\p{L})|นานแค่ไหน|กี่ปี/iu;
const LASTS =
  /^\s*(?:(?:and a|ein)? ?(?:half|halb\p{L}*) )?(?:years?|months?|jahre?n?|monate?n?)(?!\p{L})|^\s*(?:ปี|เดือน)/iu;
function saysHowLong(told: string): boolean {
  const [first] = numbersIn(told);
  return first !== undefined && LASTS.test(told.slice(first.index + first.text.length));
}

/** "First for Pellegrino", "before that I was in Leeds": another job than the one that she has asked about. */
const OF_ANOTHER_JOB =
  /(?<!\p{L})(?:before that|after that|afterwards|first (?:for|at|with|in)|vorher|davor|danach|zuerst (?:bei|in|für))(?!\p{L})|ก่อนหน้า|หลังจากนั้น/iu;
const isOfAnother = (question: string, told: string) =>
  OF_ANOTHER_JOB.test(told) || townsIn(told).some((town) => !question.includes(town));

/** "How many?" is answered by a figure or in a few words: "only me". */
const fitsCount = (question: string, told: string) =>
  !asksHowMany(question) ||
  (countsFirst(told) && (HOW_LONG.test(question) || !saysHowLong(told))) ||
  (numbersIn(told).length > 0 && sharesWords(question, told)) ||
  NO_FIGURE.test(told);
const NO_FIGURE =
  /(?<!\p{L})(?:(?:only|just) (?:me|us)|alone|on my own|by myself|nobody|none|both|a few|many|dozens|allein\p{L}*|nur ich|niemand|keine\p{L}*|beide|viele)(?!\p{L})|คนเดียว|ไม่มี/iu;

const SINCE = /(?<!\p{L})(?:since|seit)(?!\p{L})|ตั้งแต่/giu;
/** "2009, it'll be eighteen years this June" is no time from 2009 to June. */
const ENDS_IN_NO_YEAR = /\d{4} (?:to|until|bis|ถึง) (?!today|now|the present|present|heute|jetzt|ปัจจุบัน)\P{N}+$/iu;
/** "A certificate of the state, the year I can't remember" says something. */
const LONGEST_NOTHING = 45;

/** "Part-time, three days", "Leeds, Hull": so they want to work. */
function saysWhichWork(told: string, language: LanguageCode): boolean {
  const { hours, place } = jobSearchIn(told, language);
  return isList(told, language) && (hours !== "" || (place !== "" && !numbersIn(told).length));
}

/** A new answer. */
export const answer: Step = ({ state, say, use }, { text: heard, chance }, setting) => {
  const { language } = setting;
  const text = withoutAsides(heard, language);
  const words = WORDS[language];
  const question = questionOf(setting, state.asked)?.question ?? "";
  const field = asksContact(question);
  const contact = field && contactIn(text, field);
  if (contact) return wait(state, contact);
  if (isPrivate(text, language)) {
    say.push(words.keptOut);
    state.owed = null;
    return;
  }
  // "Hull would do too", "no, that's too far": with the jobs on the screen it is said of them.
  const isOfJobs = state.isAtJobs && chance < 1 && (!question || isOfBefore(text)) && !namesWork(text, language);
  if (isOfJobs) {
    say.push(words.listens);
    state.owed = comeBack(state, "yes or no");
    return;
  }
  const saved = state.isUnheard && questionOf(setting, state.previous)?.answer;
  if (saved) {
    returnTo(state);
    return wait(state, continued(saved, text, language));
  }
  const said = state.begun ? continued(state.begun, text, language) : tidied(dictated(text), language);
  const whole = asksWhen(question) ? withCentury(said) : said;
  // "Fourteen years, come August" is more than a month.
  const isLong = numbersIn(whole).length > 0 && datesIn(whole).every(({ year }) => !year);
  // "Foreman since 2018, with the firm since 2011": one time says nothing without the other.
  const isOfTwo = whole.search(SINCE) > 0 && [...whole.matchAll(SINCE)].length > 1;
  const period = asksWhen(question) ? whenIn(whole, language) : undefined;
  const isUnclear = isLong || isOfTwo || ENDS_IN_NO_YEAR.test(period ?? "");
  const dates = asksWhen(question) && isUnclear ? whole : period;
  const told = dates ?? whole;
  // She takes what people tell her of their work, whether she has asked for it or not.
  const fits = field
    ? undefined
    : asksWhen(question)
      ? dates
      : fitsCount(question, whole) && (takesYesOrNo(question) || !tellsOnlyWhen(whole));
  const isOfJob = asksDeed(question) || asksHowMany(question);
  const isNote =
    !question ||
    !fits ||
    (asksDeed(question) && !tellsDeedOf(whole, language)) ||
    (isOfJob && isOfAnother(question, whole));
  if (isUnfinished(text, language)) {
    Object.assign(state, { begun: told, owed: null } satisfies Partial<State>);
    say.push(words.goOn);
  } else if (isHalfRepaired(told)) {
    say.push(words.tellAgain);
    state.owed = "question";
  } else if (!told) {
    say.push(words.notCaught);
    state.owed = "question";
  } else if (!takesYesOrNo(question) && hasNot(told, language)) {
    say.push(state.isAtJobs ? words.doubt : words.staysOut);
    state.owed = comeBack(state, "yes or no");
  } else if (isBareFigure(told) && !asksHowMany(question) && !asksWhen(question) && !takesYesOrNo(question)) {
    say.push(words.ofWhat);
    state.owed = null;
  } else if (saysNothing(told) && !takesYesOrNo(question) && told.length <= LONGEST_NOTHING) {
    say.push(question ? words.staysOpen : words.allRight);
    if (question) goOn(state, setting);
  } else if (!takesYesOrNo(question) && isOfBefore(text)) {
    say.push(words.asItShould);
    state.owed = null;
  } else {
    const telling = takesYesOrNo(question) || chance === 1 ? "yes" : tellsOfWork(whole, question, language);
    const isOpen = chance < 1 && (isNote || asksDeed(question)) && !standsAlone(told, language);
    if (telling !== "no" && !isOpen)
      return wait(state, told, { isNote, isDoubtful: telling === "perhaps" || deniesItself(told, language) });
    // It stays in the conversation.
    Object.assign(state, { begun: "", owed: comeBack(state, "answer") } satisfies Partial<State>);
    if (asksHer(text, language)) say.push(words.notKnown);
    else if (leavesOut(text) && !state.isAtJobs) say.push(words.staysOut);
    else if (isNote && saysWhichWork(told, language)) {
      use.push({ do: "errand", order: "jobs", said: told });
      state.isAtJobs = true;
    } else if (telling !== "no" && numbersIn(told).length) {
      say.push(words.ofWhat);
      state.owed = null;
    } else say.push(question ? words.notCaught : words.listens);
  }
};
