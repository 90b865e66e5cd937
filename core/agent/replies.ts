// What she says to remarks beside the matter, and to wishes that she cannot grant. None of them is an answer.
import type { AgendaItem } from "../contract/voice";
import type { LanguageCode } from "../text/language";
import { ADVICE, type Advice, isAdvice } from "./advice";
import type { Intent, Remark } from "./intents";
import type { Words } from "./words";

interface CallSoFar {
  /** What she has asked last. */
  question?: Pick<AgendaItem, "why"> | undefined;
  minutesLeft: number;
  openQuestions: number;
  /** The last answer; false also while it waits for a yes. */
  isSaved: boolean;
}

const REPLIES: Readonly<Record<Exclude<Remark, Advice>, (words: Words, call: CallSoFar) => string>> = {
  wait: ({ takeYourTime }) => takeYourTime,
  hello: ({ greets }) => greets,
  thanks: ({ welcome }) => welcome,
  feelings: ({ sympathy }) => sympathy,
  trouble: ({ sorry }) => sorry,
  doubt: ({ doubt }) => doubt,
  explain: ({ explain }, { question }) => question?.why ?? explain,
  howLong: ({ open, nothingOpen, timeLeft }, { openQuestions, minutesLeft }) =>
    `${openQuestions ? open(openQuestions) : nothingOpen} ${timeLeft(minutesLeft)}`,
  isSaved: ({ isSaved: yes, notYet }, { isSaved }) => (isSaved ? yes : notYet),
  who: ({ program }) => program,
  privacy: ({ privacy }) => privacy,
  abilities: ({ abilities }) => abilities,
  private: ({ keptOut }) => keptOut,

  letter: ({ letter }) => letter,
  elsewhere: ({ elsewhere }) => elsewhere,
  message: ({ message }) => message,
  law: ({ law }) => law,
  screen: ({ screen }) => screen,
  offTopic: ({ notHere }) => notHere,
};

export const replyTo = (remark: Remark, language: LanguageCode, words: Words, call: CallSoFar): string =>
  isAdvice(remark) ? ADVICE[language][remark] : REPLIES[remark](words, call);

/** They need a moment: she listens, and does not ask again. */
export const NEEDS_TIME: readonly Intent[] = ["wait", "feelings"];
