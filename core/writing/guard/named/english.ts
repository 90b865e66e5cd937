/*
 * Picks out the words of an English text that look like names and that the person's own texts do
 * not hold. Short, small, known and own-country words drop out first, and the rest are judged by
 * their capital, their place in the sentence and, if one is given, the dictionary.
 */
import { isSmallWord } from "../../../text/words";
import { isOwnLand } from "../countries";
import { inFigures } from "../figures";
import { type IsOrdinary, knownFrom } from "./words";

const WORD = /[\p{L}\p{M}\d][\p{L}\p{M}\d'’]*/gu;
/** "Didn't", "I've" */
const CONTRACTED = /(?:n['’]t|['’]\p{L}{0,2})$/u;

const BEHIND_AT = /(?<!\p{L})at $/u;

const isWithinSentence = (before: string) => /[\p{L}\d,;)’'] $|\p{L}-$/u.test(before);

/** The names in a text: within a sentence nothing else has a capital, "Grace", "Mark", "Shell". */
export function namedInEnglish(text: string, own: readonly string[], isOrdinary?: IsOrdinary): string[] {
  const known = knownFrom(own);
  const said = inFigures(text);
  return [...said.matchAll(WORD)].flatMap(({ 0: word, index }) => {
    const small = word.toLowerCase().replace(CONTRACTED, "");
    if (/^(?:\d|.$)/u.test(word) || isSmallWord(small) || known.has(word) || isOwnLand(word, own, "en")) return [];
    const before = said.slice(0, index);
    const hasCapital = /^\p{Lu}/u.test(word) && !/^I(?!\p{L})/u.test(word);
    const isWithin = isWithinSentence(before);
    // "Amazon routes planned", "at amazon"
    const isUnheardOf = () => !known.hasKin(word) && isOrdinary?.(word) === false;
    // Without isOrdinary nothing is unheard of, so a sentence's first word is then no name, nor is
    // a small-letter one behind "at".
    const isName = hasCapital ? isWithin || isUnheardOf() : BEHIND_AT.test(before) && isUnheardOf();
    return isName ? word : [];
  });
}
