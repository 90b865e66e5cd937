// How far a conversation has come, and what she waits for.
import type { AgendaItem } from "../contract/voice";
import type { Errand, Offer } from "./desk";
import type { Intent } from "./intents";
import type { Occasion } from "./talk";

/** What will be saved on a yes. */
export interface Waiting {
  /** Of its question, or `NOTED` for what was told beside them. */
  key: string;
  text: string;
}

/** "yes": to the text that she has read back. "choice": of what she has offered. "answer": to her question. */
export type Expected = "yes" | "choice" | "answer";

export interface State {
  /** Before that people greet. */
  hasSpoken: boolean;
  expects: Expected | null;
  /** The key of the question that is open now, and of the one before. */
  asked: string | null;
  previous: string | null;
  /** Settled or put off: these come no more in this call. */
  passed: readonly string[];
  /** It stays on the screen until it is saved or refused, whatever else is said. */
  waiting: Waiting | null;
  offer: Offer | null;
  /** What was spoken of last. */
  topic: Intent | null;
  /** A meeting waits on its card for the person's press. */
  hasCard: boolean;
  /** The latest answer. */
  isSaved: boolean;
  /** They have said goodbye while a card waits. */
  isLeaving: boolean;
}

export const BEGINNING: State = {
  hasSpoken: false,
  expects: null,
  asked: null,
  previous: null,
  passed: [],
  waiting: null,
  offer: null,
  topic: null,
  hasCard: false,
  isSaved: false,
  isLeaving: false,
};

export type Setting = Pick<Occasion, "language" | "questions" | "timeZone" | "kind"> & {
  now: Date;
  minutesLeft: number;
};

export const questionOf = ({ questions }: Setting, key: string | null): AgendaItem | undefined =>
  questions.find((one) => one.key === key);

export const openOnes = ({ questions }: Setting, { passed }: State) =>
  questions.filter(({ key, done }) => !done && !passed.includes(key));

export type Call =
  { do: "save"; key: string; answer: string } | { do: "hang up" } | { do: "withdraw" } | ({ do: "errand" } & Errand);

/** What follows from what was said: the state after it, what she says at once, and what is then to be done, in order. */
export interface Turn {
  state: State;
  say: string[];
  use: Call[];
  /** She ends by asking for what she expects. */
  asks: boolean;
}

/** Asks the question that is open, if there is one. */
export function askAgain(turn: Turn): void {
  turn.state.expects = turn.state.asked ? "answer" : null;
  turn.asks = turn.state.asked !== null;
}

const WRITES: Offer = { errand: { order: "write", said: "" }, options: [{ id: "", name: "" }] };

/** The next open question. The one before is settled, or stays open for another time. After the last one she offers to write. */
export function goOn(turn: Turn, setting: Setting): void {
  const { state } = turn;
  if (state.asked) state.passed = [...state.passed, state.asked];
  state.previous = state.asked ?? state.previous;
  state.asked = openOnes(setting, state)[0]?.key ?? null;
  turn.asks = true;
  state.expects = state.asked ? "answer" : "choice";
  state.offer = state.asked ? null : WRITES;
}
