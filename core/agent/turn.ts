// What follows from a sentence, and how a conversation moves on by it.
import { sharedStems, stemsOf } from "../text/words";
import type { Clause } from "./clauses";
import type { Errand } from "./desk";
import type { Setting, State, Waiting } from "./state";
import { WORDS } from "./words";

/** Some minutes of talking. */
const LONGEST_ANSWER = 3_000;

export type Call =
  | { do: "save"; key: string; answer: string }
  | { do: "leave out"; key: string }
  | { do: "hang up" }
  | { do: "withdraw" }
  | ({ do: "errand" } & Errand);

/** What follows from a sentence: the state after it, what she says at once, and what is then to be done, in order. */
export interface Turn {
  state: State;
  say: string[];
  use: Call[];
}

export const openOnes = ({ questions }: Setting, { passed }: State) =>
  questions.filter(({ key, done }) => !done && !passed.includes(key));

/** What she comes back to after something else. */
export const comeBack = (state: State, withAnswer: State["owed"]): State["owed"] =>
  state.answer ? withAnswer : state.asked ? "question" : null;

/** Asks the next open question. The one before is settled, or stays open for another time. */
export function goOn(state: State, setting: Setting): void {
  if (state.asked) state.passed = [...state.passed, state.asked];
  state.previous = state.asked ?? state.previous;
  state.asked = openOnes(setting, state)[0]?.key ?? null;
  Object.assign(state, { answer: null, begun: "", owed: "question" } satisfies Partial<State>);
}

export function wait(state: State, text: string, more: Partial<Waiting> = {}): void {
  const sentence = text.charAt(0).toUpperCase() + text.slice(1, LONGEST_ANSWER);
  const { text: told = null, before: earlier = null, isNote = false } = state.answer ?? {};
  const before = [told, earlier].find((one) => one && one !== sentence && sentence.startsWith(one)) ?? null;
  state.answer = { text: sentence, before, isDoubtful: false, isNote, ...more };
  Object.assign(state, {
    begun: "",
    isInDraft: false,
    isAtJobs: false,
    isSaved: false,
    owed: "answer",
  } satisfies Partial<State>);
}

/** People put right what they said last; of what came before it only what they name. */
export function altered(
  { text, before }: Pick<Waiting, "text" | "before">,
  said: string,
  alter: (part: string) => string | undefined,
) {
  if (before === null) return alter(text);
  const last = text.slice(before.length).trimStart();
  const changed = alter(last);
  if (changed && changed !== last && !goesOnFrom(last, changed)) return `${before} ${changed}`;
  return sharesWords(before, said) ? alter(text) : undefined;
}
export const goesOnFrom = (text: string, longer: string) =>
  longer !== text && longer.startsWith(text.replace(/[.!?]$/, ""));

/** It is not certain what somebody changes: what was told last falls, and they tell it as it should stand. */
export function tellAnew({ state, say }: Turn, { before }: Waiting, said: string, { language }: Setting): void {
  say.push(WORDS[language].asItShould);
  const isOfLast = before !== null && !sharesWords(before, said);
  state.answer = isOfLast ? { text: before, before: null, isDoubtful: false, isContested: true } : null;
  state.owed = null;
}

/** The question before is the one that she asks again. */
export function returnTo(state: State): void {
  const { asked, previous, passed } = state;
  state.passed = passed.filter((key) => key !== previous && key !== asked);
  Object.assign(state, { asked: previous, previous: asked, answer: null } satisfies Partial<State>);
}

export const sharesWords = (question: string, told: string) => sharedStems(stemsOf(question), stemsOf(told)) > 0;

export type Step = (turn: Turn, clause: Clause, setting: Setting) => void;
