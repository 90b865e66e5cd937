// Where a conversation stands when something is said, and how sure she has to be of it.
import type { LanguageCode } from "../text/language";
import { wordsIn } from "../text/words";
import type { Kind } from "./intents";
import { numbersIn } from "./numbers";

/** Below it she asks what was meant: the more often, the more harm a mistake would do. */
export const SURE: Readonly<Record<Kind, number>> = {
  answer: 0.5,
  yes: 0.6,
  no: 0.4,
  leave: 0.4,
  before: 0.5,
  goodbye: 0.5,
  remark: 0.45,
  order: 0.5,
};
/** Of what joins an answer that was read back. */
export const SURE_ADDITION = 0.65;
/** "The line about the audit" sounds like several orders. */
export const SURE_ORDER = 0.85;
export const HARDLY_ELSE = 0.9;

export interface Place {
  /** An answer waits for a yes, and no draft is what they are busy with. */
  isAboutAnswer: boolean;
  isInDraft: boolean;
  isWaiting: boolean;
  /** "" when she has asked none. */
  question: string;
  language: LanguageCode;
  /** Nothing else was said with it. */
  isAlone: boolean;
  /** The jobs are on the screen. */
  isAtJobs: boolean;
  /** Of a word in the answer that waits. */
  isSpelling(text: string): boolean;
  namesDay(text: string): boolean;
  namesTime(text: string): boolean;
}

export const AN_ANSWER = { intent: "answer", kind: "answer" } as const;
export const A_YES = { intent: "yes", kind: "yes", chance: 1, own: 1 } as const;

/** A single word that she does not know is more likely misheard than an answer. */
export const tellsSomething = (text: string) => wordsIn(text).length > 1 || numbersIn(text).length > 0;
