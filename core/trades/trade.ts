import type { LanguageCode } from "../text/language";
import type { SkillField, SkillName } from "./skills/skill-table";

/**
 * What a trade is called in each language, the commonest title first, as a list between commas. German and the Romance
 * languages name the man; the other forms follow from it. Postings are read in two languages more than the product speaks.
 */
export type Titles = Record<LanguageCode, string> & { fr?: string; es?: string };

export type TitleLanguage = keyof Titles;

/** In "Beton- und Stahlbetonbauer, Fliesen-, Platten- und Mosaikleger" only one comma parts two titles. */
export const titlesIn = (list = ""): string[] =>
  list
    ? list
        .trim()
        .replace(/\s+/g, " ")
        .split(/(?<!-), /)
    : [];

/** Work that no skill of the vocabulary belongs to alone has a field of its own. */
export type TradeField = SkillField | "sport" | "travel" | "arts" | "religion" | "personal";

export interface TradeRow extends Titles {
  /** What the work is called. Beside a general word it makes a title: "Head of Nursing", "Buchhaltungsleiter". */
  work?: Partial<Titles>;
  /** Where such people work. Whoever looks for "shop work" means them; it makes no title: a shop has accountants too. */
  workplace?: Partial<Titles>;
  /** What else makes this trade of the title of one near it: "Teacher (Primary)", "Waiter, Café". */
  beside?: Partial<Titles>;
  /** Trades whose people can do each other's work, with the same training and licence. */
  close?: readonly string[];
  /** Trades that people change into, and the other way round. */
  near?: readonly string[];
  /** Nobody may do this work without a licence or state examination. */
  licensed?: true;
  /** People begin in it as they are, and learn it at work. */
  untrained?: true;
  /** What everybody with such a title does, so that a résumé need not spell it out. */
  shows?: readonly SkillName[];
  /**
   * The same title is other work in another subject: who teaches English does not teach physics. Where it is "wholly" so, the
   * title alone says nothing: a trainer of dogs trains no staff.
   */
  bySubject?: true | "wholly";
  /** What stands beside the title makes it other work that is close: who tests milk has not cloned genes. */
  byArea?: true;
  /**
   * Kinds of this work that people look for by themselves, each in all words for it; in German and Thai the beginning or a part
   * of a longer word will do. Nobody needs other papers for them.
   */
  kinds?: readonly string[];
}
