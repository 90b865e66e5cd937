// Which words of a text are ordinary ones of its language: they name neither a person nor a firm nor a place.
import { isCity } from "../../../reading/words/places";
import type { LanguageCode } from "../../../text/language";
import type { Dictionary } from "../../../wording/word-list";
import { type IsOrdinary, wordsOf } from "./words";

/** A dictionary has "Siemens" beside "Jahr", but German joins only common nouns to others: "Hauptjahr". */
const JOINED_TO = "Haupt";

/** By a dictionary that is asked beforehand. There is none for Thai. */
export async function ordinaryWordsIn(
  texts: readonly string[],
  language: LanguageCode,
  dictionary: Dictionary,
): Promise<IsOrdinary | undefined> {
  if (language === "th") return undefined;
  const joined = (word: string) => JOINED_TO + word.toLowerCase();
  const words = texts.flatMap(wordsOf).flatMap((word) => word.split("-"));
  const forms = words.flatMap((word) => [word.toLowerCase(), ...(language === "de" ? [joined(word)] : [])]);
  const known = await dictionary([...new Set(forms)], language);
  const isListed = (form: string) => (known.get(form)?.kind ?? "seen") !== "seen";
  return (word) => isListed(word.toLowerCase()) || (isListed(joined(word)) && !isCity(word));
}
