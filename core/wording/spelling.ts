// A résumé is full of right words that no dictionary has. So a word is mended only when one slip of the hand, of a
// kind that people make, leads from it to a word that is far more common than any other.
import { isPlace } from "../reading/place";
import { skillOf } from "../trades/skills/vocabulary";
import { englishCorrection } from "./english/spelling";
import { germanCorrection } from "./german/spelling";
import { capitalised, isCapitalised, QUOTED, type Swap, uncapitalised, WORD_END, WORD_START } from "./rule";
import { isOneSlipOff } from "./slips";
import { languageOf } from "./tidy";
import type { Dictionary, SpeltLanguage } from "./word-list";

export interface Spelling {
  corrections: Swap[];
  /** Not in the dictionary, and left. */
  unknown: string[];
  /** What an unknown word, in small letters, may have been meant to be. */
  perhaps: Map<string, readonly string[]>;
}

const WORD = new RegExp(`${WORD_START}\\p{L}\\p{Ll}{3,39}${WORD_END}`, "gu");
const FRENCH_OR_SPANISH = /(?:^| )(?:de|la|las|les|los(?! g)|el|et|y|à|aux?|une?|par|para|con) /;
/** A product's name is often one letter from a word, and stands where this one does: "tracked them in trimble". */
const AS_TOOL = /(?<=\b(?:in|with|using|via|on) )\p{Ll}{4,30}(?=$|[,.;)]| and )/gu;
const MOST_LOOKED_INTO = 30;

/** Shorter first words with a capital may be nouns that no list has: "Schank und Service". */
const SHORTEST_OPENING = 8;
/** "in der Schank" is no slip for "Schrank", however common that is: only letters that changed places are surely one. */
const SHORTEST_NOUN = 7;
const lettersIn = (word: string) => [...word.toLowerCase()].sort().join("");
/** The list knows only the noun. */
const NEW_VERBS = new Set(["posten"]);
/** Behind these a German text goes on in another language. */
const FOREIGN_PARTICLES = new Set(["ad", "de", "en", "ex", "la", "à"]);

/** No name stands behind an article or an adjective: "der sozialen Medein". */
const GERMAN_NOUN_PLACE =
  /(?<=(?<!\p{L})(?:d(?:er|ie|as|es|em|en)|eine?[mnrs]?|im|am|zum|zur|beim|vom|(?:neu|alt|groß|gut|klein|eigen)e[mnrs]?|\p{Ll}{3,}(?:ig|lich|isch|al|ell|iv|neu|alt)e[mnrs]?|\d|zwei|drei|vier|fünf|sechs) )\p{Lu}\p{Ll}{5,}/gu;

/** Behind these only a noun stands that no list has small: "14 gastspiele", "aus alten monitoren". */
const SMALL_NOUN_PLACE =
  /(?<=(?<!\p{L})(?:\d+|zwei|drei|vier|fünf|sechs|im|am|zum|zur|beim|vom|jede[mnrs]?|(?:neu|alt|groß|klein|eigen|ander)e[mnrs]?) )\p{Ll}{3,}(?!\p{L})/gu;

/** No name ends so: "a degree in Enviromental Science". */
const SURELY_ENGLISH = /^\p{L}{5,}(?:mental|tional|ment|tion|ology)$/u;

/** So long a word may be one that was cut. */
const LONGEST_CUT = 7;

const SHORTEST_MONTH = 5;
const monthNames = (language: SpeltLanguage) =>
  Array.from({ length: 12 }, (_, month) =>
    new Date(2000, month, 1).toLocaleDateString(language, { month: "long" }),
  ).filter(({ length }) => length >= SHORTEST_MONTH);
const MONTH_NAMES: Record<SpeltLanguage, string[]> = { en: monthNames("en"), de: monthNames("de") };

/** "Oktobr 2017", "Febuary 2019": before a year stands a month, whatever names there are. */
function monthMeantBy(word: string, after: string, language: SpeltLanguage): string | null {
  if (!/^ (?:19|20)\d\d(?!\d)/.test(after) || Object.values(MONTH_NAMES).flat().includes(word)) return null;
  return MONTH_NAMES[language].find((month) => isOneSlipOff(word.toLowerCase(), month.toLowerCase())) ?? null;
}

/** In the middle of an English sentence a capital marks a name; in a title every word has one. */
function wordsToCheck(text: string, language: SpeltLanguage, isTitle: boolean): string[] {
  // What is quoted is somebody else's.
  const own = text.replace(QUOTED, (quote) => " ".repeat(quote.length));
  const found = [...own.matchAll(WORD)].filter(({ 0: word, index }) => {
    if (/["„“”»«]/.test(own.charAt(index - 1))) return false;
    // "versch. Einsätze"
    if (word.length <= LONGEST_CUT && /^\. ?\S/.test(text.slice(index + word.length))) return false;
    if (!isCapitalised(word) || isTitle) return true;
    const [before, after] = [
      text.slice(Math.max(0, index - 6), index),
      text.slice(index + word.length, index + word.length + 6),
    ];
    if (language === "de")
      return (
        !/(?:Herrn?|Frau|Firma|Dr\.|bei|\p{Lu}\.) $/u.test(before) && !/^ (?:GmbH|AG|KG|[IVX]+(?!\p{L}))/u.test(after)
      );
    if (SURELY_ENGLISH.test(word) || monthMeantBy(word, after, language)) return true;
    return /(?:^|[.!?] |\n)$/.test(before) && /^[,:]? [\p{Ll}\d]/u.test(after);
  });
  return [...new Set(found.map(([word]) => word))].filter(
    (word) => !skillOf(word) && !(isCapitalised(word) && isPlace(word)),
  );
}

/** An "ß", or an address that is not Swiss. */
const WRITES_SHARP_S = /ß|\+4[39]|\b(?:Deutschland|Österreich)\b|(?<![\d.])\d{5} \p{Lu}\p{Ll}{2}/u;

interface Options {
  isTitle: boolean;
  /** What else the résumé says: a word that stands there too is meant. */
  elsewhere: string;
}

export async function checkSpelling(
  text: string,
  language: SpeltLanguage,
  dictionary: Dictionary,
  { isTitle, elsewhere }: Options,
): Promise<Spelling> {
  const tools = new Set(text.match(AS_TOOL));
  const nouns = new Set(isTitle ? [] : text.match(GERMAN_NOUN_PLACE));
  const smallNouns = new Set(text.match(SMALL_NOUN_PLACE));
  // In Switzerland no word has an "ß". Who writes it somewhere has meant it everywhere.
  const isSwiss = !WRITES_SHARP_S.test(`${text}\n${elsewhere}`);

  const isSurelyEnglish = languageOf(text, "de") === "en";

  const spelling: Spelling = { corrections: [], unknown: [], perhaps: new Map() };

  async function lookUp(words: string[]) {
    const known = await dictionary([...new Set(words.flatMap((word) => [word, uncapitalised(word)]))], language);
    const kindOf = (word: string) => {
      const kinds = [known.get(word)?.kind, known.get(uncapitalised(word))?.kind];
      return (["listed", "joined", "seen"] as const).find((kind) => kinds.includes(kind));
    };
    return { isKnown: (word: string) => kindOf(word) !== undefined, kindOf, known };
  }

  async function correctionInEnglish(word: string): Promise<string | null> {
    const { correction, perhaps } = await englishCorrection(word, dictionary, {
      isTitle,
      isTool: tools.has(word),
      isSurelyEnglish,
    });
    if (perhaps.length) spelling.perhaps.set(word.toLowerCase(), perhaps);
    return correction;
  }

  /** A noun that was typed small. In a foreign phrase it may be none: "ad interim". */
  async function asNoun(word: string): Promise<string | null> {
    const noun = capitalised(word);
    const [, before = ""] = new RegExp(`(\\p{L}+) ${word}(?!\\p{L})`, "u").exec(text) ?? [];
    const { known, kindOf } = await lookUp([noun, before, `${word}d`]);
    const isThere = smallNouns.has(word);
    const isForeign = FOREIGN_PARTICLES.has(before) || (before !== "" && (kindOf(before) ?? "seen") === "seen");
    const { kind = "seen", rank = 0 } = known.get(noun) ?? {};
    // The list has many a verb only as a noun: "angurten".
    const isVerb =
      NEW_VERBS.has(word) ||
      /eln$/.test(word) ||
      (/(?:e|er)n$/.test(word) && (!Number.isFinite(rank) || known.has(`${word}d`)));
    const isDoubtful = !isThere && (known.get(word)?.kind === "joined" || isVerb);
    return kind === "seen" || isForeign || isDoubtful ? null : noun;
  }

  async function isEnglishTerm(word: string): Promise<boolean> {
    if (!(await dictionary([uncapitalised(word)], "en")).size) return false;
    const [, before, after] = new RegExp(`(?:(\\p{Lu}\\p{Ll}+) )?${word}(?: (\\p{Lu}\\p{Ll}+))?`, "u").exec(text) ?? [];
    const beside = [before, after].filter((one) => one !== undefined);
    const { kindOf } = await lookUp(beside);
    return beside.some((one) => (kindOf(one) ?? "seen") === "seen");
  }

  async function correctionInGerman(word: string): Promise<string | null> {
    const isSurelyNoun = nouns.has(word);
    // "GNU Free Documentation License"
    if (isCapitalised(word) && (await isEnglishTerm(word))) return word;
    async function corrected(typed: string) {
      const { correction, perhaps } = await germanCorrection(typed, dictionary, { isSurelyNoun, isSwiss });
      if (perhaps.length) spelling.perhaps.set(word.toLowerCase(), perhaps);
      return correction;
    }
    if (!isCapitalised(word)) return (await asNoun(word)) ?? (await corrected(word));
    // A capital marks a noun, but for the first word.
    const isFirst = !isTitle && text.startsWith(word) && word.length >= SHORTEST_OPENING;
    const correction = (await corrected(word)) ?? (isFirst ? await corrected(uncapitalised(word)) : null);
    const isTurnedOnly = correction !== null && lettersIn(correction) === lettersIn(word);
    return correction && (word.length >= SHORTEST_NOUN || isTurnedOnly) ? capitalised(correction) : null;
  }

  /** A PDF breaks "engineer" at the end of a line, and gives "en gineer". */
  async function tornWord(word: string): Promise<Swap | null> {
    // "stone waller" is nothing torn: people write both.
    if (language === "en" && kindOf(word)) return null;
    const [torn, before = ""] = new RegExp(`(?<!\\p{L})(\\p{L}{2,}) ${word}(?!\\p{L})`, "u").exec(text) ?? [];
    const whole = before + word;
    if (!torn || isCapitalised(word)) return null;
    const parts = await lookUp([whole, before]);
    const kind = parts.kindOf(whole);
    // "Telefon anlage": two nouns may be joined, and the second was typed small for it. "Neue kollegen" has one noun.
    const isNoun = isCapitalised(before) && parts.known.get(uncapitalised(before))?.kind !== "listed";
    const isJoined = kind && language === "de" && isNoun && (await asNoun(word));
    return kind === "listed" || isJoined ? [torn, whole] : null;
  }

  const words = wordsToCheck(text, language, isTitle);
  const { kindOf } = await lookUp(words);
  const usedElsewhere = new Set(elsewhere.toLowerCase().match(WORD));
  // A German word that is only joined of others may be a slip: "Schwerpunk".
  const certain = language === "de" ? ["listed"] : ["listed", "joined"];
  const doubtful = words.filter((word) => !certain.includes(kindOf(word) ?? ""));
  for (const word of doubtful.slice(0, MOST_LOOKED_INTO)) {
    const isJoined = kindOf(word) === "joined";
    const torn = isJoined ? null : await tornWord(word);
    if (torn) {
      spelling.corrections.push(torn);
      continue;
    }
    const isMeant = usedElsewhere.has(word.toLowerCase());
    const correct = language === "en" ? correctionInEnglish : correctionInGerman;
    const correction =
      monthMeantBy(word, text.slice(text.indexOf(word) + word.length), language) ??
      (isMeant ? null : await correct(word));
    if (correction !== null && correction !== word) spelling.corrections.push([word, correction]);
    else if (correction === null && !isJoined) spelling.unknown.push(word);
  }
  // So many strange words are another language, and what looks like a slip is one of them.
  const isForeign = FRENCH_OR_SPANISH.test(text) || spelling.unknown.length > Math.max(1, words.length / 4);
  return isForeign ? { corrections: [], unknown: spelling.unknown, perhaps: new Map() } : spelling;
}
