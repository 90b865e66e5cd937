// "Accountent" and "Buchalter": the word of a title that somebody meant and mistyped.
import { isThai } from "../text/thai";
import { fold, stem, wordsIn } from "./forms";
import { partsOf } from "./title-parts";
import { titlesIn } from "./trade";
import { TRADES } from "./trades";

/** In a shorter word one other letter makes another word. */
const SHORTEST_WITH_SLIP = 5;
const SHORTEST_WITH_TWO = 8;
const LONGEST_WITH_SLIP = 40;

let titleWords: ReadonlySet<string> | undefined;

/** Every word of every title; a Thai title is one. */
function wordsOfTitles(): ReadonlySet<string> {
  titleWords ??= new Set(
    TRADES.flatMap(({ en, de, th, fr, es, work }) => [en, de, th, fr, es, work?.en, work?.de, work?.th])
      .flatMap(titlesIn)
      .flatMap((title) => wordsIn(fold(title))),
  );
  return titleWords;
}

/** Whether some title has one of these words just so: "Nunn" only looks like a nun. */
export const hasTitleWord = (text: string): boolean => wordsIn(fold(text)).some((word) => wordsOfTitles().has(word));

/** "Zoologische" is as it should be, and no zoologist. */
const GERMAN_ADJECTIVE = /isch(?:e[mnrs]?)?$/;

/** The nearest word of a title; nothing for a word that means something as it stands, or is like none. */
export function meantTitleWord(typed: string): string | undefined {
  const word = fold(typed);
  if (word.length > LONGEST_WITH_SLIP || GERMAN_ADJECTIVE.test(word)) return undefined;
  const parts = partsOf(word);
  const unknown = parts.filter(({ known }) => !known);
  // Most Thai titles begin with a word for "staff": the slip is in the rest.
  if (isThai(word) && unknown.length) {
    const length = unknown.reduce((sum, { text }) => sum + text.length, 0);
    return nearestTo(word, Math.max(length, Math.min(word.length, SHORTEST_WITH_SLIP)));
  }
  return unknown.length < parts.length ? undefined : (nearestTo(word) ?? nearestTo(stem(word)));
}

/** `uncertain` letters of the word may hold a slip. */
function nearestTo(word: string, uncertain = word.length): string | undefined {
  if (uncertain < SHORTEST_WITH_SLIP) return undefined;
  const most = uncertain < SHORTEST_WITH_TWO ? 1 : 2;
  let nearest: { title: string; slips: number } | undefined;
  for (const title of wordsOfTitles()) {
    // The first letter is seldom wrong, and whoever reads on is soon through the list.
    if (title.charAt(0) !== word.charAt(0) || Math.abs(title.length - word.length) > most) continue;
    const slips = slipsBetween(word, title);
    if (slips <= most && slips < (nearest?.slips ?? Number.POSITIVE_INFINITY)) nearest = { title, slips };
  }
  return nearest?.title;
}

/** How many letters are wrong, missing, too many or changed places with the next one. */
export function slipsBetween(one: string, other: string): number {
  let beforeLast: number[] = [];
  let last = Array.from({ length: other.length + 1 }, (_, at) => at);
  for (let i = 1; i <= one.length; i++) {
    const row = [i];
    for (let j = 1; j <= other.length; j++) {
      const isSame = one[i - 1] === other[j - 1];
      const changed = (last[j - 1] ?? 0) + Number(!isSame);
      const isSwapped = one[i - 1] === other[j - 2] && one[i - 2] === other[j - 1];
      const swapped = isSwapped ? (beforeLast[j - 2] ?? 0) + 1 : changed;
      row.push(Math.min(changed, swapped, (last[j] ?? 0) + 1, (row[j - 1] ?? 0) + 1));
    }
    [beforeLast, last] = [last, row];
  }
  return last[other.length] ?? 0;
}
