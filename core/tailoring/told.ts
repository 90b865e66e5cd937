// What a line tells without naming it: "Checked in 90 guests a day" is check-in, "Lead a shift of 22" is leading a team.

import { guidesOthers } from "../evidence/guides-others";
import { stemsOf } from "../text/words";
import { fold } from "../trades/forms";

/** What is done with a thing whenever a line speaks of it. */
const GENERIC = new Set("erstellung bearbeitung durchfuhrung abwicklung erfassung handling processing".split(" "));
/** "Auftragsbearbeitung" is work on orders. */
const GENERIC_ENDING = /(?<=\p{L}{4})s?(?:bearbeitung|erstellung|abwicklung|erfassung)$/u;
const MOST_LINES = 300;
const SHORTEST = 5;
/** So long a common beginning makes one word: "Hydraulik" and "hydraulisch", "Angebote" and "Angeboten". */
const SAME_LETTERS = 7;
const SAME_SHARE = 0.75;

const wordsOf = (text: string) =>
  [...stemsOf(fold(text))].filter((word) => !GENERIC.has(word)).map((word) => word.replace(GENERIC_ENDING, ""));

function isSameWord(one: string, other: string): boolean {
  if (one === other) return true;
  let same = 0;
  while (same < one.length && one[same] === other[same]) same++;
  return same >= SHORTEST && (same >= SAME_LETTERS || same >= SAME_SHARE * Math.max(one.length, other.length));
}

/** "Dokumentation in Vivendi" tells of "Pflegedokumentation". */
const isEndOf = (own: string, word: string) => own.length >= SHORTEST && word.endsWith(own);

/**
 * Those of the terms that some line tells of. It is reason enough not to ask, and none to write the term. For the `close`
 * ones, of which the résumé names a kin, the end of a compound will do.
 */
export function toldIn(text: string, terms: readonly string[], close: readonly string[] = []): string[] {
  if (!terms.length) return [];
  const lines = text
    .split("\n")
    .slice(0, MOST_LINES)
    .map((line) => ({ words: wordsOf(line), isGuiding: guidesOthers(line) }));
  return terms.filter((term) => {
    const isGuiding = guidesOthers(term);
    const isSame = (own: string, word: string) => isSameWord(own, word) || (close.includes(term) && isEndOf(own, word));
    // Of "loading and unloading" one is enough.
    const parts = fold(term)
      .split(/ (?:and|und|or|oder|sowie) |[,/]/)
      .map(wordsOf)
      .filter((words) => words.join("").length >= SHORTEST);
    return lines.some(
      (line) =>
        (isGuiding && line.isGuiding) ||
        parts.some((words) => words.every((word) => line.words.some((own) => isSame(own, word)))),
    );
  });
}
