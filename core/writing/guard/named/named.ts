// A title, an employer or a name is known by where it stands: behind "as a", "at" and "for", at the head of a line, in German
// by its capital. No list has them all, and none is needed: what stands there in a new wording stands in the person's own
// words too, or is an everyday word that names nobody. An honest writer who is refused can say it otherwise.
import type { LanguageCode } from "../../../text/language";
import { namedInEnglish } from "./english";
import { namedInGerman } from "./german";
import { namedInThai } from "./thai";
import { knownFrom, type OwnWords } from "./words";

const NAMED = { en: namedInEnglish, de: namedInGerman, th: namedInThai };

/** What a text names beyond the person's own words, which are in its language. */
export const newlyNamed = (text: string, own: OwnWords, language: LanguageCode): string[] =>
  NAMED[language](text, knownFrom(own));
