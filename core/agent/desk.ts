// What she carries out an order with.
import type { Order } from "./intents";
import type { JobSearch } from "./job-wish";
import { type Occasion, type Talk, ToolRefusal } from "./talk";
import type { Words } from "./words";

/** An order as it was heard. */
export interface Errand {
  order: Order;
  said: string;
  /** One of the things that she had named. */
  chosen?: string;
  /** A free time that she had named before: what is said now may leave out its day. */
  near?: string;
}

/** What she has named and asks about: the next sentence may be one of them. A yes takes the only one. Of jobs any words will do. */
export interface Offer {
  errand: Errand;
  options: readonly { id: string; name: string }[];
  /** It stands on a card: only a press confirms it, and a no takes the card away. */
  isOnCard?: true;
}

export interface Desk extends Talk {
  occasion: Occasion;
  words: Words;
  /** What they have said of the work that they look for. */
  sought: JobSearch;
  /** Whether any answer was saved, changed or taken out since she has written a résumé. */
  news: { isSince: boolean };
  /** She has asked which one; null when that is settled. */
  offer(offer: Offer | null): void;
}

export type Job = Desk & Errand;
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
