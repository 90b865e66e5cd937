import type { FactEntry } from "../../evidence/facts";
import type { Line } from "../lines";

/** Who somebody is at work. A text that is not known, or that no sentence could hold, is "". */
export interface Standing {
  title: string;
  /** 0 when they are too few to name. */
  years: number;
  /** Where those years were spent, the latest first, each with its preposition. */
  employers: string[];
  /** Those of the years that were spent with the latest employer; 0 when they are too few to name. */
  lately: number;
  /** The year in which the role began, while it lasts. */
  since: number | null;
}

/** What came of the work in one role, with figures, the strongest line first and each cut to its core. */
export interface Achievement {
  lines: Pick<Line, "text">[];
  role: FactEntry;
  /** With its preposition; "" when the sentence need not or cannot name it. */
  employer: string;
  isLatest: boolean;
}

/** The sentences of a summary in one language. Each gives "" where it is not sure of its grammar. */
export interface Voice {
  opening(standing: Standing): string;
  /** Of somebody whose degree says more than their jobs. */
  graduate(degree: string, title: string, employer: string): string;
  /** Of the first line that makes a sentence. `personal`: the person's own sentences around it say "I". */
  achievement(achievement: Achievement, personal: boolean): string;
  earlier(title: string, employer: string): string;
  products(names: string[], personal: boolean): string;
  practices(names: string[], personal: boolean): string;
  aim(role: string, personal: boolean): string;
}

export const words = (...pieces: (string | false | null)[]) => pieces.filter(Boolean).join(" ");
