import type { Skills } from "../sayable";

/** Who writes. A text that is not known, or that no sentence could hold, is "". */
export interface Sender {
  title: string;
  /** With its preposition. */
  employer: string;
  /** The role lasts. */
  isCurrent: boolean;
  /** In this kind of work; 0 when they are too few to name. */
  years: number;
}

/** One line of the résumé, to be told in a sentence. */
export interface Deed {
  line: string;
  /** With its preposition; "" when the sentence cannot name it. */
  employer: string;
  /** The name of the project, when it was no job. */
  project: string;
  isCurrent: boolean;
  /** The sentence before told of the same place. */
  isSamePlace: boolean;
  /** All sentences of that place: they show how the person words them. */
  neighbours: readonly string[];
}

/** The sentences of a letter in one language. `turn` counts from 0, so that no two open alike. */
export interface LetterVoice {
  greeting(company: string): string;
  applies(title: string, company: string): string;
  introduces(sender: Sender): string;
  /** Names a task of the posting; "" where it is not sure of its grammar. */
  task(text: string, turn: number): string;
  asksFor(skills: Skills, turn: number): string;
  /** "" where the line does not fit into a sentence. */
  tells(deed: Deed, turn: number): string;
  /** Holds any line. */
  cites(deed: Deed, turn: number): string;
  /** Lines of a word or three, as one list. */
  lists(duties: string[], deed: Omit<Deed, "line">): string;
  brings(skills: Skills, isMore: boolean): string;
  educated(degree: string, school: string): string;
  /** Each with its level in brackets. */
  speaks(languages: string[]): string;
  closes: string;
  farewell: string;
}

export const inTurn = (turn: number, ...forms: string[]) => forms[turn % forms.length] ?? "";
