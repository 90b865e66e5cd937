// not translated: what is said here is read in a terminal

import { z } from "zod";
import { inSteps } from "../../http/give-way";
import { parsedJson } from "../../http/json-body";
import { isReadable, type Posting } from "./posting";

/** A kind of public job board: where it is, and how its replies are read. */
export interface BoardKind {
  /** Its row in the catalogue of sources. */
  source: string;
  /** "employer": each has a board of its own, by the name that stands in the address of its careers page. */
  of: "everybody" | "employer";
  host(employer: string): string;
  /** The path of the list; `next` is what the page before named. */
  list(employer: string, next: string): string;
  read(reply: string, employer: string): Page;
  /** "all": a job that has left the list is closed. "newest": it may only have grown old. */
  lists: "all" | "newest";
  /** Pause between two readings of the list. */
  everyHours: number;
  /** Where one job is read. Without it the list is read for it. */
  job?: {
    path(id: string, employer: string): string;
    read(reply: Reply, employer: string): JobState;
  };
}

export interface Page {
  /** Read one by one, since a large employer has thousands. Nothing stands for one that is broken. */
  postings: Iterable<Posting | undefined>;
  /** What the next page is asked for by; empty on the last one. */
  next: string;
}

export interface Reply {
  status: number;
  body: string;
}

/** What a board says of one job now; with an open one its posting, where it gives that. */
export type JobState = { state: "open"; posting?: Posting | undefined } | { state: "closed" | "unknown" };

/** The reply is not what this board used to send. */
export class UnreadableReply extends Error {
  constructor(message = "It answered in a form that is not known.") {
    super(message);
  }
}

/** A reply in JSON of this form. */
export function jsonOf<Form extends z.ZodType>(form: Form, reply: string): z.output<Form> {
  const { success, data } = form.safeParse(parsedJson(reply));
  if (!success) throw new UnreadableReply();
  return data;
}

/** A page from its items. */
export function pageOf<Form extends z.ZodType>(
  items: readonly unknown[],
  form: Form,
  postingOf: (item: z.output<Form>) => Posting,
  next = "",
): Page {
  function* postings() {
    for (const item of items) {
      const { success, data } = form.safeParse(item);
      const posting = success ? postingOf(data) : undefined;
      yield posting && isReadable(posting) ? posting : undefined;
    }
  }
  return { postings: postings(), next };
}

/** What boards make us compute takes turns with everybody's requests, as if it were one more sender of them. */
export const TURN = "job boards";

/** The page's postings by their ids, and whether some of it could not be read. */
export function postingsOn({ postings }: Page): Promise<{ found: Map<string, Posting>; hasGaps: boolean }> {
  function* steps() {
    const found = new Map<string, Posting>();
    let hasGaps = false;
    for (const posting of postings) {
      if (posting) found.set(posting.id, posting);
      else hasGaps = true;
      yield;
    }
    return { found, hasGaps };
  }
  return inSteps(TURN, steps());
}

/** A job's own reply, for boards that answer 404 when it is closed. */
export function jobStateOf<Form extends z.ZodType>(
  { status, body }: Reply,
  form: Form,
  postingOf: (item: z.output<Form>) => Posting,
): JobState {
  if (status === 404) return { state: "closed" };
  const posting = postingOf(jsonOf(form, body));
  return isReadable(posting) ? { state: "open", posting } : { state: "unknown" };
}

/** The query of an address that a reply names. The host and the path stay ours. */
export const queryOf = (address: string | null | undefined): string =>
  address && URL.canParse(address) ? new URL(address).search : "";

/** "acme-foods" as "Acme Foods", for boards that leave the employer's name out. */
export const employerNamed = (name: string): string =>
  name.replace(/[-_]+/g, " ").replace(/(?<!\p{L})\p{Ll}/gu, (letter) => letter.toUpperCase());

/** Fields that a board may leave out. */
export const maybe = {
  text: z.string().nullish(),
  number: z.number().nullish(),
};

export const SECOND_MS = 1_000;
