// Which words of a text are ordinary ones of its language: they name neither a person nor a firm nor a place.
import { isCity } from "../../../reading/words/places";
import type { LanguageCode } from "../../../text/language";
import type { Dictionary } from "../../../wording/word-list";
import { wordsOf } from "./words";

export type IsOrdinary = (word: string) => boolean;

/** A dictionary has "Siemens" beside "Jahr", but German joins only common nouns to others: "Hauptjahr". */
const JOINED_TO = "Haupt";

/** By a dictionary that is asked beforehand. There is none for Thai. */
export async function ordinaryWordsIn(
  texts: readonly string[],
  language: LanguageCode,
  dictionary: Dictionary,
): Promise<IsOrdinary | undefined> {
  if (language === "th") return undefined;
  const formsOf = (word: string) => {
    const small = word.toLowerCase();
    return language === "de" ? [small, JOINED_TO + small] : [small];
  };
  const words = texts.flatMap(wordsOf).flatMap((word) => word.split("-"));
  const known = await dictionary([...new Set(words.flatMap(formsOf))], language);
  const isListed = (form: string) => (known.get(form)?.kind ?? "seen") !== "seen";
  return (word) => formsOf(word).some(isListed) && !(language === "de" && isCity(word));
}
