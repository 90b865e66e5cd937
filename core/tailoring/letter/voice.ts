export interface Addressee {
  /** Of the post, as the advert has it. */
  title: string;
  company: string;
  /** The advert writes its name without an article. */
  isBare: boolean;
  /** Whom the address names: the company, but for one that has an agency look for it. */
  house: string;
  /** In full, as an address has it; "" where the posting names nobody. */
  name: string;
  /** "The Secretary, Board of Management", where the advert names no more of whoever gets the letter. */
  office: string;
  /** The same as the letter greets them. */
  contact: string;
  /** With its number; "" where the posting names none. */
  street: string;
  /** Behind a street with its postcode; "" where it is not surely known. */
  town: string;
  /** By which the employer knows the post; "" where it has none. */
  reference: string;
  /** In English; "" where the posting names none. */
  country: string;
}

/** What a letter says in one language. */
export interface LetterVoice {
  /** All that stands above the salutation, a block each, and the salutation. */
  head(to: Addressee, today: Date): string[];
  applies(to: Addressee): string;
  /** Stands above lines of the résumé, which are left as they are. */
  brings: string;
  /** For a thing that they lack; "" where it makes no sentence. `clause`: what the advert goes on to say of it, "or
   * willingness to complete it". */
  isWilling(thing: string, clause: string): string;
  /** A word in reply to what the advert asks. */
  answers(asked: string, word: string): string;
  /** Why they want the job, where what was typed is no sentence yet. */
  wants?(reason: string): string;
  /** `asksFor`: the advert's own word for what is enclosed. */
  closes(asksFor: string): string;
  farewell(country: string): string;
}

export const inFull = { day: "numeric", month: "long", year: "numeric" } as const;
