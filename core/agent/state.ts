// How far a conversation has come, and what she waits for.
import type { AgendaItem, SavedVoiceAnswer } from "../contract/voice";
import type { Errand, Offer } from "./desk";
import type { Intent } from "./intents";
import type { Occasion } from "./talk";
import { WORDS } from "./words";

/** What will be saved on a yes. */
export interface Waiting {
  /** Of its question or of the saved answer, or `NOTED` for what was told beside them. */
  key: string;
  /** "" takes out what is saved. */
  text: string;
  /** As it is saved already. */
  saved?: string;
  /** Under whose name it will stand in a résumé; null where that is not sure. */
  employer?: string | null;
  /** They have said that it is otherwise, and not clearly how: no yes saves it so. */
  isWrong?: true;
}

/** "yes": to the text that she has read back. "choice": of what she has offered. "answer": to her question. "anew": the text that waits. */
export type Expected = "yes" | "choice" | "answer" | "anew";

export interface State {
  /** Before that people greet. */
  hasSpoken: boolean;
  expects: Expected | null;
  /** The key of the question that is open now, and of the one before. */
  asked: string | null;
  previous: string | null;
  timesAsked: number;
  /** Of whom they have spoken last, until the next question is about another. */
  employer: string | null;
  /** What they have told last names it. */
  isNamed: boolean;
  /** Settled or put off: these come no more in this call. */
  passed: readonly string[];
  /** It stays on the screen until it is saved or refused, whatever else is said. */
  waiting: Waiting | null;
  /** Told before that and not settled: each is read back when its turn comes, the latest first. */
  earlier: readonly Waiting[];
  /** She has asked which of these is to be taken out. */
  listed: readonly SavedVoiceAnswer[];
  offer: Offer | null;
  /** After the last question she has offered to write: whoever tells more need not hear it again. */
  hasOffered: boolean;
  /** What was spoken of last. */
  topic: Intent | null;
  /** A meeting waits on its card for the person's press. */
  hasCard: boolean;
  /** The latest answer. */
  isSaved: boolean;
  /** The saved answer that was spoken of last. */
  latest: string | null;
  /** They have said goodbye, and she has asked whether they mean it. */
  isLeaving: boolean;
}

export const BEGINNING: State = {
  hasSpoken: false,
  expects: null,
  asked: null,
  previous: null,
  timesAsked: 0,
  employer: null,
  isNamed: false,
  passed: [],
  waiting: null,
  earlier: [],
  listed: [],
  offer: null,
  hasOffered: false,
  topic: null,
  hasCard: false,
  isSaved: false,
  latest: null,
  isLeaving: false,
};

export type Setting = Pick<Occasion, "language" | "questions" | "saved" | "employers" | "timeZone" | "kind"> & {
  now: Date;
  minutesLeft: number;
};

export const questionOf = ({ questions }: Setting, key: string | null): AgendaItem | undefined =>
  questions.find((one) => one.key === key);

/** Also of what is asked no more. */
export const savedQuestionOf = (setting: Setting, key: string): string =>
  (questionOf(setting, key) ?? setting.saved.find((one) => one.key === key))?.question ?? "";

export const openOnes = ({ questions }: Setting, { passed }: State) =>
  questions.filter(({ key, done }) => !done && !passed.includes(key));

export type Call =
  | { do: "save"; key: string; answer: string; employer?: string | null | undefined }
  | { do: "take out"; key: string }
  | { do: "say"; text: string }
  | { do: "hang up" }
  | { do: "withdraw" }
  | ({ do: "errand" } & Errand);

/** What follows from what was said: the state after it, what she says at once, and what is then to be done, in order. */
export interface Turn {
  state: State;
  say: string[];
  use: Call[];
  /** She ends by asking for what she expects. */
  asks: boolean;
}

/** The text that waits is not what they mean, and it is not sure what they do. */
export function askForItAnew(turn: Turn, { language }: Setting): void {
  turn.say.push(WORDS[language].canSay.anew);
  if (turn.state.waiting) turn.state.waiting = { ...turn.state.waiting, isWrong: true };
  turn.state.expects = "anew";
  turn.asks = false;
}

export const takesOut = ({ text }: Waiting) => text === "";

export const isUnsaved = ({ text, saved }: Waiting) => text !== saved;

/** What they have told stands for itself: whatever else waits is asked about after it. */
export function readBack(turn: Turn, waiting: Waiting, setting: Setting): void {
  const { state, say } = turn;
  const before = state.waiting && isUnsaved(state.waiting) ? state.waiting : null;
  if (before?.isWrong) say.push(WORDS[setting.language].leftUnsaved);
  // Whoever passes it over does not mean it; and what is saved may be another by then.
  else if (before && takesOut(before)) say.push(WORDS[setting.language].staysSaved);
  else if (before) {
    say.push(WORDS[setting.language].comesBack);
    state.earlier = [before, ...state.earlier];
  }
  retell(turn, waiting);
}

/** In place of what waited. */
export function retell(turn: Turn, { isWrong: _, ...waiting }: Waiting): void {
  Object.assign(turn.state, { waiting, expects: "yes" } satisfies Partial<State>);
  turn.asks = true;
}

/** What waited is settled. False when nothing else waits. */
export function readEarlier(turn: Turn): boolean {
  const [waiting = null, ...earlier] = turn.state.earlier;
  Object.assign(turn.state, { waiting, earlier } satisfies Partial<State>);
  if (!waiting) return false;
  turn.state.expects = "yes";
  turn.asks = true;
  return true;
}

/** Asks the question that is open, if there is one. */
export function askAgain(turn: Turn): void {
  turn.state.expects = turn.state.asked ? "answer" : null;
  turn.asks = turn.state.asked !== null;
}

export const WRITES: Offer = { errand: { order: "write", said: "" }, options: [{ id: "", name: "" }] };

/** The next open question. The one before is settled, or stays open for another time. After the last one she offers to write. */
export function goOn(turn: Turn, setting: Setting): void {
  const { state } = turn;
  if (state.asked) state.passed = [...state.passed, state.asked];
  state.previous = state.asked ?? state.previous;
  state.asked = openOnes(setting, state)[0]?.key ?? null;
  state.timesAsked = 0;
  turn.asks = true;
  state.expects = state.asked ? "answer" : "choice";
  state.offer = state.asked ? null : WRITES;
}

const MOST_TIMES_ASKED = 2;
/** Whoever has told something else instead leaves the question to the guided steps; all others have heard it. */
export function askNoThirdTime(turn: Turn, before: State, setting: Setting): void {
  const isAsked = () => turn.asks && turn.state.expects === "answer";
  if (isAsked() && turn.state.timesAsked >= MOST_TIMES_ASKED) {
    if (before.waiting) goOn(turn, setting);
    else turn.asks = false;
  }
  if (isAsked()) turn.state.timesAsked++;
}
