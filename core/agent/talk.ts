import type { z } from "zod";
import type { AgendaItem, SavedVoiceAnswer } from "../contract/voice";
import type { UnsavedAnswer } from "../contract/voice-channel";
import type { LanguageCode } from "../text/language";
import type { ToolArguments, ToolName } from "./tools";

/** What she can do while she answers. */
export interface Talk {
  say(...sentences: string[]): void;
  /** Puts on the screen what will be saved on a yes; null takes it away. */
  show(waiting: UnsavedAnswer | null): void;
  /** Asks the page; a refusal is thrown as a `ToolRefusal`. */
  use<Name extends ToolName>(tool: Name, args: ToolArguments<Name>): Promise<object>;
}

/** What somebody tells of their work beside her questions is saved under this key. */
export const NOTED = "noted";
const LONGEST_KEY = 1_000;
/** Under which it can be changed later. */
export const noteKey = (told: string) => `${NOTED}: ${told}`.slice(0, LONGEST_KEY);
export const keptUnder = (key: string, answer: string) => (key === NOTED ? noteKey(answer) : key);

/** What stands above it, with the job to which it belongs. */
export const titleOfNote = (aboutWork: string, employer: string | null = null) =>
  employer ? `${aboutWork}: ${employer}` : aboutWork;

/** The page could not do it. Its message is a sentence for the person. */
export class ToolRefusal extends Error {
  /** `needsAnswer`: the person has not said what was to be saved. */
  constructor(
    message: string,
    readonly needsAnswer = false,
  ) {
    super(message);
  }
}

/** Who talks about what. */
export interface Occasion {
  kind: "evidence" | "interview_prep" | "meeting" | "guide";
  agentName: string;
  language: LanguageCode;
  /** Of this conversation alone: it marks those that are settled. */
  questions: readonly AgendaItem[];
  /** What the person has told so far, in this conversation and before. It is kept up to date here. */
  saved: SavedVoiceAnswer[];
  /** Of their résumé, the latest first. */
  employers: readonly string[];
  /** Of the person. */
  timeZone: string;
  /** As long as the conversation may take. */
  mostSeconds: number;
  now(): Date;
}

/** Counts from now on the minutes that are left of a conversation. */
export function minutesLeftOf({ mostSeconds, now }: Occasion): () => number {
  const endsAt = now().getTime() + mostSeconds * 1_000;
  return () => Math.max(1, Math.round((endsAt - now().getTime()) / 60_000));
}

/** What the page of a call hands back when it is ready to hear her. */
export const GREETING_CUE = "Greet the person, say how many questions are open, and ask the first one.";

/** Somebody who can hold the conversation: the rules, or a language model. */
export interface Talker {
  greet(talk: Talk): void;
  /** With `goesOn` the person has said this before she began to answer what came before it. What is typed has none. */
  hear(text: string, talk: Talk, goesOn?: boolean): Promise<void>;
  /** The person has changed by hand what will be saved, and perhaps agreed to it. */
  write?(answer: string, isAgreed: boolean, talk: Talk): Promise<void>;
}

/** A page's reply is a stranger's word: what is not in the expected form counts as missing. */
export function readReply<Reply>(reply: object, schema: z.ZodType<Reply>): Reply {
  const read = schema.safeParse(reply);
  if (!read.success) throw new ToolRefusal("");
  return read.data;
}
