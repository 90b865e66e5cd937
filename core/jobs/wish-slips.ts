// "No experiance", "am Wochende": a wish that somebody mistyped.
import { hasTitleWord, slipsBetween } from "../trades/slips";
import { conditionsIn, WISHES } from "./conditions";

/** In a shorter word one other letter makes another word. */
const SHORTEST_WITH_SLIP = 7;
const SHORTEST_WITH_TWO = 9;
const LONGEST_READ = 200;

const LONG_WORDS = /[a-zäöüß]+/g;

let wishWords: readonly string[] | undefined;

function wordsOfWishes(): readonly string[] {
  wishWords ??= [
    ...new Set(
      WISHES.flatMap(({ words, typed = [], opposite = [] }) => [...words, ...typed, ...opposite])
        .flatMap((form) => form.replace(/\\p\{L\}\S?/g, " ").match(LONG_WORDS) ?? [])
        .filter((word) => word.length >= SHORTEST_WITH_SLIP),
    ),
  ];
  return wishWords;
}

function meantWishWord(word: string): string {
  if (word.length < SHORTEST_WITH_SLIP || hasTitleWord(word)) return word;
  const most = word.length < SHORTEST_WITH_TWO ? 1 : 2;
  return (
    wordsOfWishes().find(
      (wish) =>
        wish.charAt(0) === word.charAt(0) &&
        Math.abs(wish.length - word.length) <= most &&
        slipsBetween(word, wish) <= most,
    ) ?? word
  );
}

/** "Nurse days", but not "cook 4 days" */
const ON_DAYS = /(?<!\d|\b(?:two|three|four|few)) days$/i;

/** A search with its wishes as they are spelt, if that makes more of them known. */
export function withWishesSpelt(text: string): string {
  if (text.length > LONGEST_READ) return text;
  const typed = text.trimEnd().replace(ON_DAYS, " days only");
  const spelt = typed.toLowerCase().replace(LONG_WORDS, meantWishWord);
  if (spelt === typed.toLowerCase()) return typed;
  return conditionsIn(spelt).conditions.length > conditionsIn(typed).conditions.length ? spelt : typed;
}
