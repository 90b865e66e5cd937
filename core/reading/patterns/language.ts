/** What the reader recognises in a language. */
export interface Patterns {
  /** Verbs that begin a point, in the form in which they stand there. */
  deeds: readonly string[];
  /** What may stand before the name of an organisation as a word of its own. */
  opensOrganisation: readonly string[];
  /** What is open until today, behind a dash or a word for "until". */
  untilToday: readonly string[];
}
