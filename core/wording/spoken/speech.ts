import type { LanguageCode } from "../../text/language";

export interface Said {
  /** Of the whole answer; a sentence may have its own. */
  language: LanguageCode;
  /** In which it was said. By it "last year" is known. */
  year?: number | undefined;
}

/** What one language does to turn speech into the line of a résumé. */
export interface Speech {
  /** The sentence without fillers, and with the year in place of "last year". */
  plain(sentence: string, year: number | undefined): string;
  /** One thing that it says, without the person who did it. Whatever else it says stays. */
  withoutPerson(clause: string): string;
  /** What is left of talk: the person, a loose second sentence, "maybe". */
  talk: RegExp;
  /** What only the question explains, or the sentence before. */
  pointsBack: RegExp;
  /** A line tells of work, in the form that lines of a résumé have. */
  tellsWork(line: string): boolean;
  /** Between two things that one sentence says. */
  joint: RegExp;
}

export const swapped = (text: string, table: readonly (readonly [RegExp, string])[]) =>
  table.reduce((rest, [spoken, written]) => rest.replace(spoken, written), text);
