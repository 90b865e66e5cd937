// Whether two titles of one trade name the same job, or two that are only close: glaziers and glassblowers both work glass.
import { fold, stem, wordsIn } from "./forms";
import { readTitle, withoutOtherForms } from "./read-title";
import { partsOf } from "./title-parts";
import { type TitleLanguage, titlesIn } from "./trade";
import type { Trade } from "./trades";

const LANGUAGES = ["en", "de", "th", "fr", "es"] as const;
/** "Krankenpfleger" and "Krankenschwester" begin alike. */
const SHORTEST_SHARED = 5;
/** Of each language's titles these are plain names of the trade: "cook" and "chef". */
const PLAIN_NAMES = 2;

/** How a title names what somebody does. */
export interface Naming {
  /** Without those of rank. */
  words: readonly string[];
  language: TitleLanguage | undefined;
}

export function namingOf(title: string): Naming {
  const parts = partsOf(fold(withoutOtherForms(title))).filter(({ known }) => !known?.isRank && !known?.isLink);
  return {
    words: parts.flatMap(({ text }) => text.split(" ")),
    language: parts.find(({ known }) => known?.trade)?.known?.language,
  };
}

/** A "Shift Leader" in a warehouse is called as who leads its workers: the title names none of them. */
export const namingIn = (trade: Trade | undefined, title: string): Naming =>
  namingOf(trade && !readTitle(title).trade ? `${title} ${trade.name}` : title);

const plainNames = new Map<Trade, readonly string[]>();

function isPlainlyNamed(words: readonly string[], trade: Trade): boolean {
  const names =
    plainNames.get(trade) ??
    LANGUAGES.flatMap((language) => titlesIn(trade[language]).slice(0, PLAIN_NAMES)).map((name) =>
      wordsIn(fold(name)).map(stem).join(" "),
    );
  plainNames.set(trade, names);
  const title = words.join(" ");
  return names.some((name) => title.endsWith(name) || `${title} `.includes(`${name} `));
}

const isAlike = (one: string, other: string) =>
  one === other ||
  (Math.min(one.length, other.length) >= SHORTEST_SHARED &&
    (one.slice(0, SHORTEST_SHARED) === other.slice(0, SHORTEST_SHARED) || one.endsWith(other) || other.endsWith(one)));

const wordsOfTitles = new Map<Trade, ReadonlySet<string>>();

/** "Laboratory Technician, Microbiology" is of microbiology. */
function areaIn({ words }: Naming, trade: Trade): string[] {
  const ofTitles =
    wordsOfTitles.get(trade) ??
    new Set(
      LANGUAGES.flatMap((language) => titlesIn(trade[language])).flatMap((name) => wordsIn(fold(name)).map(stem)),
    );
  wordsOfTitles.set(trade, ofTitles);
  return words.filter((word) => !ofTitles.has(stem(word)));
}

function isOtherArea(one: Naming, other: Naming, trade: Trade): boolean {
  if (!trade.byArea) return false;
  const [own, asked] = [areaIn(one, trade), areaIn(other, trade)];
  return own.length > 0 && asked.length > 0 && !own.some((word) => asked.some((area) => isAlike(word, area)));
}

const isAnyAlike = (one: Naming, other: Naming) =>
  one.words.some((word) => other.words.some((asked) => isAlike(word, asked)));

/** Titles of two languages have no words to compare, and who has a licence may do all that it is for: there the trade has to do. */
export const isSameJob = (one: Naming, other: Naming, trade: Trade): boolean =>
  one.language !== other.language ||
  trade.licensed ||
  (!isOtherArea(one, other, trade) &&
    (isAnyAlike(one, other) || (isPlainlyNamed(one.words, trade) && isPlainlyNamed(other.words, trade))));
