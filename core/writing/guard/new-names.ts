// Whom and what a translation names. A name keeps its letters in every language, and only places, languages and peoples have
// others: so what stands in a translation like a name and not in its source is made up.
import { languageNamed, languagesIn } from "../../reading/words/languages";
import { isCity, isCountry, isNationality, isState, kmBetween } from "../../reading/words/places";
import type { LanguageCode } from "../../text/language";
import { isThai } from "../../text/thai";
import { languageIn } from "../terms";
import { isThaiWord, segmentsOf, unknownInThai } from "./named/thai";
import type { IsOrdinary } from "./named/words";
import { namesDegree } from "./standing";

const WORD = /[\p{L}\p{M}\d][\p{L}\p{M}\d'’&]*/gu;
const CAPITAL_WORD = "\\p{Lu}[\\p{L}\\p{M}'’&]*";
const NAME = new RegExp(`${CAPITAL_WORD}(?: ${CAPITAL_WORD})*|${WORD.source}`, "gu");
const SENTENCE_END = /[.:!?•–\n]\s*$/;
/** Everybody writes these with capitals. */
const SHORT_WORDS = /^(?:I|IT|EDV|WLAN|PC|Lkw|Pkw|Kfz)$/;
const CONTINENT = /^(?:Europ|Asi|Afri|Ameri)\p{L}+$/u;
/** What may hold a name that another script spells anew. */
const MAY_NAME = /คุณ|นาย|นาง|พี่|โรงเรียน|มหาวิทยาลัย/u;
const SAME_TOWN_KM = 30;
/** Whatever a dictionary says of the next word, it is a name. */
const BEFORE_NAME = /(?<!\p{L})(?:Frau|Herrn?|Dr|Firma|Familie|Marke|Hotel|Restaurant|Schloss|Burg)$/u;
/** "Haus" and "Bau" are towns, too, but not here: "ein neues Haus". */
const BEFORE_NOUN = /(?<!\p{L})(?:ein|d(?:as|er|ie|em|en|es)|\p{L}+(?:e|en|es|er)) $/u;
const BEFORE_TOWN = /(?<!\p{L})(?:in|nach|aus|um|von|zwischen|from|near|to) $/u;
const BEHIND_TOWN = /(\p{Lu}\p{L}+)(?:,| und| and) $/u;
const SAME_BEGINNING = 4;

const wordsIn = (text: string) => text.match(WORD) ?? [];
const beginningOf = (word: string) => word.toLowerCase().slice(0, SAME_BEGINNING);

const isLand = (name: string) => isCountry(name) || isState(name) || CONTINENT.test(name);

/** Whether a source has the place, the people or the language under its own name for it. */
function isToldAs(name: string, source: string): boolean {
  const language = languageNamed(name);
  if (language && (languagesIn(source).includes(language) || source.includes(languageIn(language, "th") ?? language)))
    return true;
  const words = wordsIn(source);
  if (isLand(name)) return words.some((word) => isLand(word) || isNationality(word)) || /ประเทศ|ชาว/.test(source);
  const towns = [...words, ...segmentsOf(source)].filter(isCity);
  return isCity(name) && towns.some((town) => (kmBetween(town, name) ?? 0) <= SAME_TOWN_KM);
}

interface Translation {
  to: LanguageCode;
  isOrdinary?: IsOrdinary | undefined;
}

/** The names in a translation that its sources lack. */
export function namesBeyond(text: string, sources: readonly string[], { to, isOrdinary }: Translation): string[] {
  const source = sources.join("\n");
  const own = new Set(wordsIn(source).flatMap((word) => [word.toLowerCase(), beginningOf(word)]));
  /** "Tonners" for "tonne" */
  const isOwn = (word: string) =>
    own.has(word.toLowerCase()) || (word.length > SAME_BEGINNING && own.has(beginningOf(word)));
  const isSpeltAnew = isThai(source) !== isThai(text) && MAY_NAME.test(source);
  if (to === "th" && isOrdinary) {
    const isKnown = (word: string) => word.length < 2 || isOwn(word) || (isOrdinary(word) && !isCity(word));
    return unknownInThai(text, isKnown).filter(
      (name) => (isCity(name) || !isThaiWord(name)) && !isToldAs(name, source),
    );
  }
  // The subject of a degree has capitals in English.
  const hasOwnCapitals = to === "en" && !namesDegree(source);
  const isNew = (word: string, before: string) => {
    if (!/^(?:\p{Lu}.|\p{Ll}\p{Lu})/u.test(word) || SHORT_WORDS.test(word) || isOwn(word)) return false;
    const isFirst = !before || SENTENCE_END.test(before);
    const [, town = ""] = BEHIND_TOWN.exec(before) ?? [];
    const isTown = isCity(word) && (BEFORE_TOWN.test(before) || isCity(town));
    const isPlace = isTown || BEFORE_NAME.test(before.trimEnd()) || isLand(word) || languageNamed(word) !== undefined;
    const isWord =
      (isFirst || !hasOwnCapitals) &&
      ((isCity(word) && BEFORE_NOUN.test(before)) || isOrdinary?.(isFirst ? word.toLowerCase() : word) !== false);
    return !isToldAs(word, source) && (isPlace || !(isWord || isSpeltAnew));
  };
  return [...text.matchAll(NAME)].flatMap(({ 0: name, index }) => {
    // "Chiang Rai" is one name.
    if (isToldAs(name, source)) return [];
    return wordsIn(name).filter((word, at, all) => isNew(word, at ? `${all[at - 1]} ` : text.slice(0, index)));
  });
}
