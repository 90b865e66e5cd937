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

export interface Addressee {
  /** Of the post. */
  title: string;
  company: string;
  /** "" where the posting names nobody. */
  contact: string;
  /** In English; "" where the posting names none. */
  country: string;
}

/** What a letter says in one language. */
export interface LetterVoice {
  /** All that stands above the salutation, a block each, and the salutation. */
  head(to: Addressee, today: Date): string[];
  applies(to: Addressee): string;
  introduces(sender: Sender): string;
  /** Stands above lines of the résumé, which are left as they are: work, papers and languages. */
  brings: string;
  closes: string;
  farewell(country: string): string;
}

export const inFull = { day: "numeric", month: "long", year: "numeric" } as const;
