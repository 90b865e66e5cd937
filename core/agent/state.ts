// How far a conversation has come.
import type { AgendaItem } from "../contract/voice";
import type { Clause } from "./clauses";
import type { Offer } from "./desk";
import type { Occasion } from "./talk";

/** An answer that waits for a yes. */
export interface Waiting {
  text: string;
  /** Without what was added to it last. */
  before: string | null;
  /** It may be none, and she asks so. */
  isDoubtful: boolean;
  /** Told beside her questions. */
  isNote?: boolean;
  /** Something in it is wrong, and she has not understood what: a yes is not yet one to the answer. */
  isContested?: boolean;
}

/** How far a conversation has come. */
export interface State {
  /** The key of what she has asked last, and of what came before it. */
  asked: string | null;
  previous: string | null;
  answer: Waiting | null;
  /** Said of an answer before the person paused in the middle of it. */
  begun: string;
  /** She has asked whether this was meant. */
  doubt: Clause | null;
  offer: Offer | null;
  /** A meeting waits on its card for the person's press, whatever else is said meanwhile. */
  isUnconfirmed: boolean;
  /** Settled or put off: these come no more in this call. */
  passed: readonly string[];
  /** The draft is what they are busy with: "save it" means the draft. */
  isInDraft: boolean;
  /** The jobs that fit are on the screen: "the second one" is one of them. */
  isAtJobs: boolean;
  /** The latest answer. */
  isSaved: boolean;
  /** They have said goodbye while an answer waits. */
  isLeaving: boolean;
  /** The person spoke on before they heard the question. */
  isUnheard: boolean;
  /** How she is to end her turn. */
  owed: "question" | "answer" | "yes or no" | "more" | null;
}

export const BEGINNING: State = {
  asked: null,
  previous: null,
  answer: null,
  begun: "",
  doubt: null,
  offer: null,
  isUnconfirmed: false,
  passed: [],
  isInDraft: false,
  isAtJobs: false,
  isSaved: false,
  isLeaving: false,
  isUnheard: false,
  owed: null,
};

export type Setting = Pick<Occasion, "language" | "questions" | "timeZone" | "kind"> & {
  now: Date;
  minutesLeft: number;
};

export const questionOf = ({ questions }: Setting, key: string | null): AgendaItem | undefined =>
  questions.find((one) => one.key === key);
