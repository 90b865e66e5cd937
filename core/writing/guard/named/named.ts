// No list has all titles, employers and names, and none is needed. An honest wording says the same work anew: it brings in
// no profession, no word with a name's capital and none that no dictionary has. Who is refused can say it otherwise.
import type { LanguageCode } from "../../../text/language";
import { namedInEnglish } from "./english";
import { namedInGerman } from "./german";
import { namedInThai } from "./thai";
import { knownFrom, type OwnWords } from "./words";

const NAMED = { en: namedInEnglish, de: namedInGerman, th: namedInThai };

/** What a text names beyond the person's own words, which are in its language. */
export const newlyNamed = (text: string, own: OwnWords, language: LanguageCode): string[] =>
  NAMED[language](text, knownFrom(own));
