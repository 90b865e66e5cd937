// What a wording names beyond the person's own words: names, larger deeds, and whatever stands in no word's place. So no list of
// all that could be made up is needed, and who is refused keeps their own line.
import type { LanguageCode } from "../../../text/language";
import { namedInEnglish } from "./english";
import { namedInGerman } from "./german";
import { namedInThai } from "./thai";
import { type IsOrdinary, knownFrom } from "./words";

/** What a text names beyond the person's own texts, which are in its language. */
export function newlyNamed(
  text: string,
  own: readonly string[],
  language: LanguageCode,
  options: { isOrdinary?: IsOrdinary | undefined; isPart?: boolean | undefined } = {},
): string[] {
  if (language === "th") return namedInThai(text, knownFrom(own));
  return language === "de" ? namedInGerman(text, own, options) : namedInEnglish(text, own, options.isPart);
}
