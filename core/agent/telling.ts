// What somebody tells of their work: it is read back as it will be saved, and saved on a yes.
import { saysNothing } from "../evidence/topics";
import { sharedStems, stemsOf, wordsIn } from "../text/words";
import { BEGINS_ANEW, plainly, tidied } from "./as-said";
import { asksContact, asksHer, asksHowMany, asksWhen, takesYesOrNo } from "./asking";
import { tellsDeedOf } from "./deeds";
import { meaningOf } from "./intents";
import { numbersIn } from "./numbers";
import { SURE, toldIn } from "./parts";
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

/** False when it tells nothing that could be saved. */
export function tell(turn: Turn, said: string, expects: Expected | null, setting: Setting): boolean {
  const { state, say } = turn;
  const { language } = setting;
  const words = WORDS[language];
  const { waiting } = state;
  const open = questionOf(setting, state.asked);
  const isOpen = expects === "answer" || (!waiting && fits(said, open?.question ?? ""));
  // "We won a prize in 2018", asked how many: that is told beside it, and leaves the question open.
  const wantsFigure = asksHowMany(open?.question ?? "") || asksWhen(open?.question ?? "");
  const isBeside = wantsFigure && !fits(said, open?.question ?? "") && tellsPlainly(said, setting);
  const key = (isOpen ? (isBeside ? undefined : open?.key) : waiting?.key) ?? NOTED;
  const question = questionOf(setting, key)?.question ?? "";
  const isAnew = waiting?.key === key;

  const wait = (text: string): true => {
    if (waiting && !isAnew) say.push(words.leftUnsaved);
    state.waiting = { key, text: isAnew ? retold(waiting.text, text, said) : text };
    state.expects = "yes";
    turn.asks = true;
    return true;
  };
  const field = asksContact(question);
  if (field) {
    const contact = contactIn(said, field);
    return contact !== null && wait(contact);
  }
  if (asksWhen(question)) {
    const told = withCentury(tidied(plainly(said, language), language));
    const period = whenIn(told, language) ?? "";
    // "Fourteen years, come August", "to March 22": a period that lacks one of the figures is not what they said.
    const isWhole = numbersIn(told).every(({ value }) => numbersIn(period).some((one) => one.value === value));
    return datesIn(told).length > 0 && wait(isWhole ? period : told);
  }
  if (takesYesOrNo(question)) return wait(toldIn(said, language) || tidied(said, language));
  const heard = toldIn(said, language);
  const told = isAnew ? tidied(heard.replace(DICTATES, ""), language) : heard;
  if (!told) return false;
  if (saysNothing(told)) {
    if (expects !== "answer") return false;
    say.push(words.staysOpen);
    goOn(turn, setting);
    return true;
  }
  if (fits(told, question)) return wait(told);
  const { tells } = meaningOf(told, language, { answer: 2 });
  if (isAnew) return tells >= SURE && wordsIn(told).length > 1 && wait(told);
  // Asked how many, they hardly answer without a figure.
  if (isOpen) return tells >= (asksHowMany(question) ? SURE : PERHAPS) && wait(told);
  return tellsPlainly(said, setting) && wait(told);
}
