// Countries and continents are among everybody's common words, and still "containers" are not those "to Asia".
import { twoLetterCodes } from "../../reading/words/codes";
import type { LanguageCode } from "../../text/language";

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

/** Those that a wording names and no own text does. */
export function newCountries(text: string, own: readonly string[], language: LanguageCode): string[] {
  const found = text.match(names.get(language) ?? namesIn(language)) ?? [];
  return found.filter((name) => !own.some((one) => one.includes(name)));
}
