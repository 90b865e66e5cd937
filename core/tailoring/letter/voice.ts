/** Who writes. A text that is not known, or that no sentence could hold, is "". */
export interface Sender {
  title: string;
  /** With its preposition, or in brackets. */
  employer: string;
  /** Years of the role: 0 where it has none. */
  from: number;
  /** 0 while it lasts. */
  until: number;
}

/** One line of the résumé, to be told in a sentence. */
export interface Deed {
  line: string;
  /** With its preposition. */
  employer: string;
  isCurrent: boolean;
  /** The sentence before told of the same place. */
  isSamePlace: boolean;
  /** All lines of that place: they show how the person words them. */
  neighbours: readonly string[];
}

/** What a letter says in one language. */
export interface LetterVoice {
  /** All that stands above the salutation, a block each, and the salutation. */
  head(about: { title: string; company: string; contact: string; date: string }): string[];
  applies(title: string, company: string): string;
  introduces(sender: Sender): string;
  /** What the posting asks for and the résumé has. Both only list, so that any name fits. */
  answers(names: string[]): string;
  alsoBrings(name: string): string;
  /** "" where the line is not sure to make a sentence. `turn` counts from 0, so that no two open alike. */
  tells(deed: Deed, turn: number): string;
  /** Stands above lines that are left as they are. */
  examples: string;
  /** One of them; nobody speaks of themselves as "she". */
  inList(line: string): string;
  closes: string;
  farewell: string;
}

export const inTurn = (turn: number, ...forms: string[]) => forms[turn % forms.length] ?? "";
