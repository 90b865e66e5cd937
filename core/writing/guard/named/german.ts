import { isCity } from "../../../reading/words/places";
import { isSmallWord } from "../../../text/words";
import { inFigures } from "../figures";
import common from "./common-words.generated.json";
import { type IsOrdinary, type Known, knownFrom, wordsOf } from "./words";

const WORD = /[\p{L}\p{M}\d][\p{L}\p{M}\d'’]*/gu;

/** "Meisterbrief" names a paper that "Meister" does not. */
const PAPER = /(?:brief|schein|titel|diplom|(?:schul|lehr|berufs|studien|bachelor|master)abschluss)$/;

/** "Köln" and "Berlin" are among the common words. */
const BEFORE_TOWN = /(?<!\p{L})(?:in|nach|aus|bei|von|zu|um) $/u;
const BEHIND_NOUN = /(?<!^|[.:] )\p{Lu}\p{L}+ $/u;
const BEHIND_PREPOSITION = /(?<!\p{L})(?:an|aus|bei|für|in|mit|nach|von|wie) $/u;
const ENDING_OF_NOUNS = /(?:ung|heit|keit|schaft|ion|tät|ik|ment|nis|e[nrls]?|ern)s?$/;
const COMMON = new Set(common.split(" "));

const SHORTEST_HELD = 5;
/** "Fremdfirmen" speaks of "Firmen", and "OP" of an "Operation". */
const holdsOwn = (word: string, { text }: Known) =>
  wordsOf(text).some(
    (own) =>
      (own.length >= SHORTEST_HELD && word.toLowerCase().includes(own)) ||
      (/^\p{Lu}+$/u.test(word) && own.startsWith(word.toLowerCase())),
  );

/** Every noun has a capital here, so a name is known by its place, or by the dictionary that lacks it. */
function isName(word: string, before: string, isOrdinary?: IsOrdinary): boolean {
  if (!/^\p{Lu}/u.test(word) || !before) return false;
  if (isCity(word) && BEFORE_TOWN.test(before)) return true;
  if (isOrdinary) return !isOrdinary(word);
  return (
    !COMMON.has(word.toLowerCase()) &&
    (BEHIND_NOUN.test(before) || (BEHIND_PREPOSITION.test(before) && !ENDING_OF_NOUNS.test(word)))
  );
}

/** The names and papers in a text. */
export function namedInGerman(text: string, own: readonly string[], isOrdinary?: IsOrdinary): string[] {
  const known = knownFrom(own);
  const said = inFigures(text);
  return [...said.matchAll(WORD)].flatMap(({ 0: word, index }) => {
    if (/^(?:\d|.$)/u.test(word) || isSmallWord(word) || known.has(word)) return [];
    if (PAPER.test(word)) return word;
    const isOwn = known.hasKin(word) || holdsOwn(word, known);
    return !isOwn && isName(word, said.slice(0, index), isOrdinary) ? word : [];
  });
}
