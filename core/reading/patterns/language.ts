/** What the reader recognises in a language. */
export interface Patterns {
  /** Before a date: what lasts from then on, and the start and the end of a range. */
  since: readonly string[];
  from: readonly string[];
  until: readonly string[];
  /** Before a date that lies ahead. */
  expected: readonly string[];
  /** Behind a date: what lasts from then on. */
  onwards: readonly string[];
  /** What tells before a year how it is counted. */
  era: readonly string[];
  /** Verbs that begin a point, in the form in which they stand there. */
  deeds: readonly string[];
  /** What may stand before the name of an organisation as a word of its own. */
  opensOrganisation: readonly string[];
  /** Towns that people write without their country. Where there is room for it, a longer list knows many more. */
  towns: readonly string[];
  /** States, counties and provinces: whatever stands before one is a town. */
  regions: readonly string[];
  /** What stands right before the name of a district or a province. */
  partsOfAddress: readonly string[];
}
