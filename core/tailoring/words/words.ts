import type { ChangePriority } from "../../contract/tailoring";
import type { Deed } from "../examples";

export const LONGEST_ASKED = 180;
/** A sentence on how to apply names the letter, the address and the date before it says what to tell. */
export const LONGEST_TALE = 300;

/** What adverts often want to be told in a word or two. */
export type Wish = "salary" | "pay" | "start" | "notice" | "hours";

export type StepName = "words" | "order" | "skills";

/** What one step does to this résumé for this job. */
export interface Particulars {
  /** The job's skills that it concerns. */
  terms: string[];
  /** The person's words that it concerns. */
  quotes: string[];
  /** The posting's sentence that it answers. */
  demand?: string | undefined;
}

/** A program is used, and a licence is held. Of some things the will to get them is enough. */
export type QuestionForm = "used" | "held" | "willing";

type Sentence = (particulars: Particulars) => string;

/** What plan and report say, in one language. A list of skills comes as one text. */
export interface Words {
  /** A title never changes: saved choices are kept under it. */
  steps: Record<StepName, { title: string; area: string; change: Sentence; why: Sentence; done: Sentence }>;
  /** A question is the key of its answer, and known again by what it quotes. */
  question(asked: string, form?: QuestionForm): string;
  /** The answers to such a question: first a yes, last a no. */
  choices: Record<QuestionForm, readonly string[]>;
  /** What stands before and behind the demands that it names. It is known again by what stands behind. */
  ownChoice: Record<"before" | "behind", string>;
  /** A line for work of that kind, as it stands in a résumé. */
  example: Record<Deed, string>;
  /** What only the letter says: its sentence, with a gap for the person. */
  letter: Record<Wish, string>;
  /** What comes with the letter, and above its names there. */
  enclosed: Record<"references" | "documents", { question: string; heading: string }>;
  /** `asked` is what the posting wants the letter to tell. */
  tale(asked: string): string;
  /** Where the advert asks for nothing of the kind. */
  why: string;
  /** Which lines of the résumé the letter says. */
  points: string;
  /** How it is confirmed: by a line of their own, or by a yes. */
  toConfirm: Record<"line" | "choice", string>;
  /** `closeTo`: what the résumé has instead, or "". */
  confirm(skill: string, demand: string | undefined, closeTo: string): Pick<ChangePriority, "title" | "why">;
  asks(title: string, skills: string): string;
  shown(skills: string, isAll: boolean): string;
  noFooting: string;
  onlyIfConfirmed: string;
  youConfirmed: string;
  added(skills: string): string;
  /** Former lines that newer ones tell more fully. */
  replaced(lines: string): string;
  tidied(lines: number): string;
  nothingChanged: string;
  editsKept: string;
  notInOriginal(text: string): string;
  suggest: Record<"confirm" | "task" | "figure", (about: string) => string>;
}
