// Which words of a text are ordinary ones of its language: they name neither a person nor a firm nor a place.
import { isCity } from "../../../reading/words/places";
import type { Dictionary, SpeltLanguage } from "../../../wording/word-list";
import { type IsOrdinary, wordsOf } from "./words";

/** A dictionary has "Siemens" beside "Jahr", but German joins only common nouns to others: "Hauptjahr". */
const JOINED_TO = "Haupt";

/** By a dictionary that is asked beforehand. */
export async function ordinaryWordsIn(
  texts: readonly string[],
  language: SpeltLanguage,
  dictionary: Dictionary,
): Promise<IsOrdinary> {
  const joined = (word: string) => JOINED_TO + word.toLowerCase();
  const words = texts.flatMap(wordsOf).flatMap((word) => word.split("-"));
  const forms = words.flatMap((word) => [word.toLowerCase(), ...(language === "de" ? [word, joined(word)] : [])]);
  const known = await dictionary([...new Set(forms)], language);
  const isListed = (form: string) => (known.get(form)?.kind ?? "seen") !== "seen";
  return (word) => {
    const isWord = isListed(word.toLowerCase());
    const isJoined = isListed(joined(word)) || known.get(word)?.kind === "joined";
    // "Frank" is no noun, and "Neues" is one.
    const isNoun = language === "en" || !/^\p{Lu}/u.test(word) || isJoined || /(?:e[mnrs]?|[rl]n)$/.test(word);
    return isWord ? isNoun : isJoined && !isCity(word);
  };
}
