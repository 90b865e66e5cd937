// An honest wording says the same work anew: it names no thing, no quality and no name that its original lacks. Deeds, joints
// and what any work has are free. So no list of all that could be made up is needed, and who is refused keeps their own line.
import type { LanguageCode } from "../../../text/language";
import { namedInEnglish } from "./english";
import { namedInGerman } from "./german";
import { namedInThai } from "./thai";
import { knownFrom } from "./words";

const NAMED = { en: namedInEnglish, de: namedInGerman, th: namedInThai };

/** What a text names beyond the person's own texts, which are in its language. */
export const newlyNamed = (text: string, own: readonly string[], language: LanguageCode): string[] =>
  NAMED[language](text, knownFrom(own));
