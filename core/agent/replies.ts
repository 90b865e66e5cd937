// What she says to remarks beside the matter. None of them is an answer.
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
  others: ({ takeYourTime }) => takeYourTime,
  hello: ({ hearsYou }) => hearsYou,
  pleasantry: ({ asksBack }) => asksBack,
  thanks: ({ welcome }) => welcome,
  feelings: ({ sympathy }) => sympathy,
  trouble: ({ sorry }) => sorry,
  offTopic: ({ notHere }) => notHere,
  begin: ({ gladly }) => gladly,
  doubt: ({ doubt }) => doubt,
  explain: ({ explain }, { question }) => question?.why ?? explain,
  howLong: ({ open, timeLeft }, { openQuestions, minutesLeft }) =>
    [...(openQuestions ? [open(openQuestions)] : []), timeLeft(minutesLeft)].join(" "),
  isSaved: ({ isSaved: yes, notYet }, { isSaved }) => (isSaved ? yes : notYet),
  who: ({ program }) => program,
  privacy: ({ privacy }) => privacy,
  abilities: ({ abilities }) => abilities,
  jobs: ({ jobs }) => jobs,
  letter: ({ letter }) => letter,
  private: ({ keptOut }) => keptOut,
};

export const replyTo = (remark: Remark, language: LanguageCode, words: Words, call: CallSoFar): string =>
  isAdvice(remark) ? ADVICE[language][remark] : REPLIES[remark](words, call);

/** Said beside something else they need no reply: "Thanks, I'm off now". */
export const IN_PASSING: readonly Intent[] = ["wait", "others", "feelings", "thanks", "pleasantry", "hello", "trouble"];

/** They need a moment: she listens, and does not ask again. */
export const NEEDS_TIME: readonly Intent[] = ["wait", "others", "feelings"];
