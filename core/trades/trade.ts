/**
 * What a trade is called in each language, the commonest title first, between commas. German and the Romance languages
 * name the man; the other forms follow from it.
 */
export interface Titles {
  en: string;
  de: string;
  th: string;
  fr?: string;
  es?: string;
}

export type TitleLanguage = keyof Titles;

// biome-ignore format: as in the table
export type TradeField =
  | "nursing" | "health" | "education" | "sport" | "crafts" | "construction" | "property" | "vehicles" | "manufacturing"
  | "engineering" | "logistics" | "nature" | "hospitality" | "service" | "retail" | "sales" | "administration" | "people"
  | "finance" | "legal" | "public" | "security" | "social" | "religion" | "software" | "data" | "product" | "design"
  | "marketing" | "media" | "arts" | "science" | "personal";

export interface TradeRow extends Titles {
  /** What the work is called. Beside a general word it makes a title: "Head of Nursing", "Buchhaltungsleiter". */
  work?: Partial<Titles>;
  /** Trades whose people can do each other's work, with the same training and licence. */
  close?: readonly string[];
  /** Trades that people change into, and the other way round. */
  near?: readonly string[];
  /** Nobody may do this work without a licence or state examination. */
  licensed?: true;
  /** What everybody with such a title does, so that a résumé need not spell it out: skills by their English names. */
  shows?: readonly string[];
  /** The same title is other work in another subject: who teaches English does not teach physics. */
  bySubject?: true;
}

export type TradesByField = Partial<Record<TradeField, Record<string, TradeRow>>>;
