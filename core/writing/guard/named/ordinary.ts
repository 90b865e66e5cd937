// Which words of a text are ordinary ones of its language: they name neither a person nor a firm nor a place.
import { isCity } from "../../../reading/words/places";
import type { Dictionary, SpeltLanguage } from "../../../wording/word-list";
import { type IsOrdinary, wordsOf } from "./words";

/** A dictionary has "Siemens" beside "Jahr", but German joins only common nouns to others: "Hauptjahr". */
const JOINED_TO = "Haupt";
const SHORTEST_PART = 4;
const LINK = /(?:s|en?)$/;

/** "Tilgungsplänen" as "Tilgung" and "Plänen": no dictionary has all that people join. */
function cutsOf(word: string): [first: string, second: string][] {
  const many = Math.max(0, word.length - 2 * SHORTEST_PART + 1);
  return Array.from({ length: many }, (_, at) => at + SHORTEST_PART).flatMap((cut) => {
    const [first, second] = [word.slice(0, cut), word.slice(cut)];
    return [...new Set([first, first.replace(LINK, "")])].map((part): [string, string] => [part, second]);
  });
}

/** By a dictionary that is asked beforehand. */
export async function ordinaryWordsIn(
  texts: readonly string[],
  language: SpeltLanguage,
  dictionary: Dictionary,
): Promise<IsOrdinary> {
  const joined = (word: string) => JOINED_TO + word.toLowerCase();
  /** As it stands in others, and as a word that is joined itself. */
  const formsOfPart = (part: string) => [joined(part), part.charAt(0).toUpperCase() + part.slice(1)];
  const words = texts.flatMap(wordsOf).flatMap((word) => word.split("-"));
  const joinedFrom = (word: string) => (language === "de" ? cutsOf(word.toLowerCase()) : []);
  const forms = words.flatMap((word) => [
    word.toLowerCase(),
    ...(language === "de" ? [word, joined(word)] : []),
    ...joinedFrom(word).flat().flatMap(formsOfPart),
  ]);
  const known = await dictionary([...new Set(forms)], language);
  const isListed = (form: string) => (known.get(form)?.kind ?? "seen") !== "seen";
  const isPart = (part: string) => {
    const [within = "", alone = ""] = formsOfPart(part);
    return isListed(within) || known.get(alone)?.kind === "joined";
  };
  return (word) => {
    const isWord = isListed(word.toLowerCase());
    const isJoined =
      isListed(joined(word)) ||
      known.get(word)?.kind === "joined" ||
      joinedFrom(word).some((parts) => parts.every(isPart));
    // "Frank" is no noun, and "Neues" is one.
    const isNoun = language === "en" || !/^\p{Lu}/u.test(word) || isJoined || /(?:e[mnrs]?|[rl]n)$/.test(word);
    return isWord ? isNoun : isJoined && !isCity(word);
  };
}
