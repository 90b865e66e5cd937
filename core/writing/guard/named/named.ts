// What a wording names beyond the person's own words: people, firms, places and papers. Whether other words say the same is the
// second question's.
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
  isOrdinary?: IsOrdinary,
): string[] {
  if (language === "th") return namedInThai(text, knownFrom(own));
  return (language === "de" ? namedInGerman : namedInEnglish)(text, own, isOrdinary);
}
