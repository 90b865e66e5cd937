import type { ClarificationAnswer } from "../contract/workspace";
import { lettersOf } from "../text/words";
import { saysNoMore } from "./denial";
import type { EntryMark } from "./entries";
import { ownLineIn, typedIn } from "./own-line";

export type HeadField = "title" | "organisation" | "period";

/** What a question or a finding is about, so that its answer can be put in its place. */
export type Topic =
  | { kind: "contact"; field: "name" | "email" | "phone" }
  /** Whether what stands in the header is their town. */
  | { kind: "contact"; field: "place"; town: string }
  /** No role was read. */
  | { kind: "roles" }
  | { kind: "missing"; entry: EntryMark; field: HeadField; onLinkedIn?: string }
  /** Only its dates were read. */
  | { kind: "nameless"; entry: EntryMark }
  /** Whether the entry was a job at all. */
  | { kind: "section"; entry: EntryMark }
  | { kind: "conflict"; entry: EntryMark; field: HeadField; inResume: string; onLinkedIn: string }
  /** What the person did in a role. */
  | { kind: "work"; entry: EntryMark }
  | { kind: "line"; cardId: string; asksFigure?: true }
  | { kind: "unplaced"; texts: string[] }
  | { kind: "skill"; name: string }
  /** What a posting asks for in its own words; `names` are the skills in them. A licence or a degree is held, not done. The
   * will to get one, a car and where somebody lives are for the letter alone. */
  | { kind: "demand"; asked: string; names: string[]; isHeld: boolean; isForLetter?: true }
  /** From which month to which an entry lasted. */
  | { kind: "months"; entry: EntryMark }
  /** What a written résumé has too little of. */
  | { kind: "skills" | "education" | "summary" | "deeds" }
  /** What nobody had asked for: each is a note of its own. */
  | { kind: "told"; about: string }
  /** What has no place of its own: a gap between two jobs, terms of a target role. */
  | { kind: "other"; about: string };

/** Names a topic in every language and however its question is worded, so that no new wording loses an answer. */
export function idOf(topic: Topic): string {
  const head = "entry" in topic ? topic.entry : undefined;
  return JSON.stringify([
    topic.kind,
    head && [head.section, lettersOf(`${head.title} ${head.organisation}`), head.period?.start.y],
    "field" in topic && topic.field,
    "cardId" in topic && topic.cardId,
    "name" in topic && topic.name,
    "about" in topic && topic.about,
    "asked" in topic && topic.asked,
    "texts" in topic && lettersOf(topic.texts[0] ?? ""),
  ]);
}

/** The topics of a diagnosis, by the key under which the page saves the answer. */
export type Topics = Record<string, Topic>;

/** An answer keeps its topic, for the question may not be asked again. */
export interface KeptAnswer extends ClarificationAnswer {
  topic?: Topic | undefined;
}

/** It settles the question, and nothing is written of it. "No accidents in six years" is a line, and no "no". */
export const isNo = (answer: string): boolean =>
  !ownLineIn(answer) && typedIn(answer.trim()).split("\n").every(saysNoMore);

/** A frame that was picked and not filled in still has its "[…]". */
export const hasBlank = (answer: string) => /\[[^[\]]{1,60}\]/.test(answer);
