export type SpeltLanguage = "en" | "de";

export interface KnownWord {
  /**
   * A "joined" one only follows from others, as German joins them, and may never have been said. A "seen" one is in no
   * dictionary, but people write it; its capitals are not known.
   */
  kind: "listed" | "joined" | "seen";
  /** Its place among all words by how often they are written; infinite if it is rare or nobody has counted. */
  rank: number;
}

/** Those of some words that are known as they are written, capitals included. */
export type KnownWords = ReadonlyMap<string, KnownWord>;
export type Dictionary = (words: string[], language: SpeltLanguage) => Promise<KnownWords>;
