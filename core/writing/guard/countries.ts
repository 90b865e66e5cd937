// Countries and continents are among everybody's common words, and still "containers" are not those "to Asia".
import { twoLetterCodes } from "../../reading/words/codes";
import { languageNamed } from "../../reading/words/languages";
import { isCountry, isNationality, isState } from "../../reading/words/places";
import type { LanguageCode } from "../../text/language";
import { wordsOf } from "./named/words";

/** Africa, the Americas, Asia, Europe, as the United Nations number them. */
const CONTINENTS = ["002", "019", "142", "150"];
const SHORTEST_NAME = 4;

const names = new Map<LanguageCode, RegExp>();

function namesIn(language: LanguageCode): RegExp {
  const display = new Intl.DisplayNames([language], { type: "region", fallback: "none" });
  const all = [...twoLetterCodes(), ...CONTINENTS].flatMap((code) => display.of(code) ?? []);
  const found = new RegExp(
    `(?<![\\p{Script=Latin}-])(?:${all
      .filter((name) => name.length >= SHORTEST_NAME && /^[\p{L}\p{M} ]+$/u.test(name))
      .join("|")})(?![\\p{Script=Latin}-])`,
    "gu",
  );
  names.set(language, found);
  return found;
}

const ENDING = /(?<=sch)e[mnrs]?$/;
const isLand = (word: string) => isCountry(word) || isState(word);
const isOfLand = (word: string) =>
  isLand(word) || isNationality(word) || languageNamed(word.replace(ENDING, "")) !== undefined;
const beginningOf = (word: string) => word.toLowerCase().slice(0, 2);

/** "Norwegian customers" are in Norway, and "Polish suppliers" in Poland; Sweden is not Switzerland. */
export const isOwnLand = (word: string, own: readonly string[]): boolean =>
  isOfLand(word) &&
  own
    .flatMap(wordsOf)
    .some((one) => isOfLand(one) && isLand(one) !== isLand(word) && beginningOf(one) === beginningOf(word));

/** Those that a wording names and no own text does. */
export function newCountries(text: string, own: readonly string[], language: LanguageCode): string[] {
  const found = text.match(names.get(language) ?? namesIn(language)) ?? [];
  return found.filter((name) => !own.some((one) => one.includes(name)) && !isOwnLand(name, own));
}
