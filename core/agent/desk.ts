// What she carries out an order with.
import type { Order } from "./intents";
import type { JobSearch } from "./job-wish";
import { type Occasion, type Talk, ToolRefusal } from "./talk";
import type { Words } from "./words";

/** An order as it was heard. */
export interface Errand {
  order: Order | "jobs" | "advert" | "papers";
  said: string;
  /** What she says when nothing on the screen answers it. */
  otherwise?: string;
  /** One of the things that she had named. */
  chosen?: string;
  /** A free time that she had named before: what is said now may leave out its day. */
  near?: string;
}

/** What she has named and asks about: the next sentence may be one of them. Without options it is any words. */
export interface Offer {
  errand: Errand;
  options: readonly { id: string; name: string }[];
  /** To be done after it. */
  after?: Errand;
  /** It stands on a card: only a press confirms it, and a no takes the card away. */
  isOnCard?: true;
}

export interface Told {
  question: string;
  answer: string;
}

export interface Desk extends Talk {
  occasion: Occasion;
  words: Words;
  /** What was spoken of last: a line of the draft, or what she has read out of an advert. */
  line: { path?: string; told?: string | undefined };
  /** What they have said of the work that they look for. */
  sought: JobSearch;
  /** What was saved in this conversation. */
  told: readonly Told[];
  /** She has asked which one; null when that is settled. */
  offer(offer: Offer | null): void;
}

export interface Job extends Desk, Errand {
  /** "The busy desk" of "make the line about the busy desk shorter". */
  about: string;
}

export type Deed = (job: Job) => Promise<void>;

/** Of several things she names only so many. */
export const MOST_NAMED = 3;
export const list = (names: readonly string[]) => names.slice(0, MOST_NAMED).join(", ");

/** Undefined where the page could not do it. */
export const unlessRefused = <Reply>(reply: Promise<Reply>): Promise<Reply | undefined> =>
  reply.catch((failure: unknown) => {
    if (failure instanceof ToolRefusal) return undefined;
    throw failure;
  });
