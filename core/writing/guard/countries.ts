// Countries and continents are among everybody's common words, and still "containers" are not those "to Asia".
import { twoLetterCodes } from "../../reading/words/codes";
import { languageNamed } from "../../reading/words/languages";
import { isCountry, isNationality, isState } from "../../reading/words/places";
import type { LanguageCode } from "../../text/language";
import { sharedStart } from "../../text/words";
import { wordsOf } from "./named/words";

/** Africa, the Americas, Asia, Europe, as the United Nations number them. */
const CONTINENTS = ["002", "019", "142", "150"];
const SHORTEST_NAME = 4;

const names = new Map<LanguageCode, RegExp>();

const lands = new Map<LanguageCode, string[]>();

/** Made on first use, since it takes a moment. */
function landsIn(language: LanguageCode): string[] {
  const known = lands.get(language);
  if (known) return known;
  const display = new Intl.DisplayNames([language], { type: "region", fallback: "none" });
  const all = [...twoLetterCodes(), ...CONTINENTS].flatMap((code) => display.of(code) ?? []);
  lands.set(language, all);
  return all;
}

function namesIn(language: LanguageCode): RegExp {
  const found = new RegExp(
    `(?<![\\p{Script=Latin}-])(?:${landsIn(language)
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
/** "Norwegian" is of Norway, for no other land begins so much like it; "Swedish" is not of Switzerland. */
function isPeopleOf(people: string, land: string, language: LanguageCode): boolean {
  const sharedWith = (name: string) => sharedStart(people.toLowerCase(), name.toLowerCase());
  const shared = sharedWith(land);
  return shared > 1 && landsIn(language).every((other) => other.includes(" ") || sharedWith(other) <= shared);
}

/** "Norwegian customers" are in Norway, and "Polish suppliers" in Poland. */
export const isOwnLand = (word: string, own: readonly string[], language: LanguageCode): boolean =>
  isOfLand(word) &&
  own
    .flatMap(wordsOf)
    .some(
      (one) =>
        isOfLand(one) &&
        isLand(one) !== isLand(word) &&
        (isLand(one) ? isPeopleOf(word, one, language) : isPeopleOf(one, word, language)),
    );

/** Those that a wording names and no own text does. */
export function newCountries(text: string, own: readonly string[], language: LanguageCode): string[] {
  const found = text.match(names.get(language) ?? namesIn(language)) ?? [];
  return found.filter((name) => !own.some((one) => one.includes(name)) && !isOwnLand(name, own, language));
}
