import type { Severity } from "../../contract/findings";
import type { PriorityIssue } from "../../contract/workspace";
import type { Entry, Reading } from "../../reading/reading";
import type { LanguageCode } from "../../text/language";
import type { KeptCard } from "../cards";
import type { Demand } from "../demand";
import type { MarkedEntry, Outline } from "../entries";
import type { Topic } from "../topics";

/** What every rule of the diagnosis looks at. */
export interface Subject {
  reading: Reading;
  outline: Outline;
  /** The newest first, without time off. */
  jobs: MarkedEntry[];
  /** Those that were not removed. */
  cards: KeptCard[];
  /** What the résumé says of it, and what its owner has added; a profile is another text. */
  linesOf(entry: MarkedEntry): KeptCard[];
  /** The same role as the LinkedIn profile tells it. */
  twinOf(role: MarkedEntry): Entry | undefined;
  demand: Demand;
  language: LanguageCode;
  today: Date;
  quote(text: string): string;
}

/** The kinds of questions by how much their answers add to a document, the most first. */
export const QUESTION_ORDER = ["frame", "work", "doubt", "unplaced", "result", "skill", "gap", "detail"] as const;

export interface Question {
  kind: (typeof QUESTION_ORDER)[number];
  text: string;
  topic: Topic;
}

export interface Finding {
  severity: Severity;
  /** Decisions are kept under it, so it names no count that the next version changes. */
  title: string;
  detail: string;
  fix: string;
  mendedBy?: PriorityIssue["mendedBy"];
  topic: Topic;
  questions?: Question[];
}
