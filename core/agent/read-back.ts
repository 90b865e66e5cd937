// What was read back, or saved last, changed by what the person says to it.
import { sentencesIn, sharedStems, stemsOf, wordsIn } from "../text/words";
import { isHalfRepaired, tidied } from "./as-said";
import { withoutAsides } from "./asides";
import { asksHowMany, asksWhen } from "./asking";
import type { Clause } from "./clauses";
import { deniesWork, isOfBefore, isPrivate, mayTell, saysOnlyHowMany, tellsOfWork } from "./fact";
import { leavesOutAll, without } from "./left-out";
import { numbersIn } from "./numbers";
import { whenIn } from "./periods";
import { contradicts, corrects, goesOn, putRight } from "./put-right";
import { amended, type Manner } from "./spoken-answer";
import { questionOf, type Setting, type State, type Waiting } from "./state";
import { altered, goesOnFrom, goOn, returnTo, type Turn, tellAnew, wait } from "./turn";
import { WORDS } from "./words";

/** "No, not ten years, nine", when the answer that waits names neither. */
function isOfAnother(answer: string, said: string): boolean {
  const [present, told] = [answer, said].map((text) => numbersIn(text).map(({ value }) => value));
  return isOfBefore(said) && (told?.length ?? 0) > 1 && !told?.some((value) => present?.includes(value));
}

/**
 * What was read back, changed by what the person says to it: "No, thirteen", "Yes, and nobody was hurt". What speaks
 * against it is never added to it.
 */
export function change(turn: Turn, waiting: Waiting, news: Clause, manner: Manner, setting: Setting): void {
  const { state, say } = turn;
  const { language } = setting;
  const words = WORDS[language];
  const question = questionOf(setting, state.asked)?.question ?? "";
  const isCounted = asksHowMany(question);
  // "Served ten customers a day. – No, ten only on Saturdays."
  const losesItsThing = (other: string) => !isCounted && saysOnlyHowMany(other) && !saysOnlyHowMany(waiting.text);
  const isRefused = manner === "refusal" || manner === "order";
  const isAgainst = isRefused || contradicts(waiting.text, news.text);
  const alter = (part: string) =>
    news.intent === "remove"
      ? without(part, news.text, language)
      : amended(part, withoutAsides(news.text, language), language, isAgainst && !isRefused ? "repair" : manner);
  const text = isOfAnother(waiting.text, news.text)
    ? undefined
    : isAgainst
      ? altered(waiting, news.text, alter)
      : alter(waiting.text);
  const isMore = text !== undefined && goesOnFrom(waiting.text, text);
  const tells = () => mayTell(news.text, language) && tellsOfWork(news.text, question, language) !== "no";
  const isBeside = isMore && manner === "addition" && !goesOn(news.text) && !tells();
  if (isPrivate(news.text, language)) {
    say.push(words.keptOut);
    state.owed = "yes or no";
  } else if (!text || isOfBefore(text) || isHalfRepaired(text) || losesItsThing(text) || (isMore && isAgainst))
    tellAnew(turn, waiting, news.text, setting);
  else if (isBeside) {
    say.push(words.listens);
    state.owed = "yes or no";
  } else wait(state, text);
}

/** "No, I don't do the budget. I just do the ordering": what was read back falls, and what they do say stands in its place. */
export function deniesReadBack({ state, say }: Turn, told: string, setting: Setting): boolean {
  const { language } = setting;
  if (state.answer && leavesOutAll(told)) {
    say.push(WORDS[language].staysOut);
    if (state.asked) goOn(state, setting);
    else state.answer = null;
    return true;
  }
  if (!state.answer || !isOfBefore(told) || !deniesWork(told, language)) return false;
  const right = sentencesIn(told).filter((sentence) => !deniesWork(sentence, language) && wordsIn(sentence).length > 2);
  if (right.length) wait(state, tidied(right.join(" "), language));
  else {
    say.push(WORDS[language].tellAgain);
    Object.assign(state, { answer: null, owed: "question" } satisfies Partial<State>);
  }
  return true;
}

/** "Wait, did I say 2016? It's 2017": what waits for a yes, or what was saved last and is spoken of. */
export function putsRight(turn: Turn, told: string, setting: Setting): boolean {
  const { state } = turn;
  const { answer: waiting, previous } = state;
  const saved = questionOf(setting, previous)?.answer ?? "";
  const text = waiting ?? { text: saved, before: null };
  const right = altered(text, told, (part) => (part && corrects(part, told) ? putRight(part, told) : undefined));
  // Asked when, nobody says "a hundred".
  const isNoAnswer = asksWhen(questionOf(setting, state.asked)?.question ?? "") && !whenIn(told, setting.language);
  const isSpokenOf = waiting !== null || isNoAnswer || sharedStems(stemsOf(saved), stemsOf(told)) > 0;
  if (!right || !isSpokenOf || (waiting?.isDoubtful && !contradicts(waiting.text, told))) return false;
  if (!waiting) returnTo(state);
  wait(state, right);
  return true;
}
