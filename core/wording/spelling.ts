// A résumé is full of right words that no dictionary has. So a word is mended only when one slip of the hand, of a
// kind that people make, leads from it to exactly one known word.
import { isPlace } from "../reading/place";
import { skillOf } from "../trades/skills/vocabulary";
import { verbOf } from "./english/verbs";
import { germanCorrection } from "./german/spelling";
import { capitalised, isCapitalised, type Swap, uncapitalised, WORD_END, WORD_START } from "./rule";
import { edited, mistyped, slipsOf, soundingLike } from "./slips";
import type { Dictionary, SpeltLanguage } from "./word-list";

export interface Spelling {
  corrections: Swap[];
  /** Not in the dictionary, and left. */
  unknown: string[];
  /** What an unknown word, in small letters, may have been meant to be. */
  perhaps: Map<string, readonly string[]>;
}

const WORD = new RegExp(`${WORD_START}\\p{L}\\p{Ll}{3,39}${WORD_END}`, "gu");
/** Products and foreign words end so, English ones hardly ever. */
const OUTLANDISH = /[aiou]$/;
/** English words end so, products hardly ever. */
const COMMON_ENDING = /(?:ion|[ae]nt|ing|[ae]nce|ity|ed|ly|[ai]ble|ate|ive|[ae]ry|al|[eo]r|[^s]s)$/;
const FRENCH_OR_SPANISH = /(?:^| )(?:de|la|las|les|los|el|et|y|à|aux?|une?|par|para|con) /;
/** A product's name is often one letter from a word, and stands where this one does: "tracked them in trimble". */
const AS_TOOL = /(?<=\b(?:in|with|using|via|on) )\p{Ll}{4,30}(?=$|[,.;)]| and )/gu;
const MOST_LOOKED_INTO = 30;

/** Among shorter words too many lie one letter apart. */
const SHORTEST_SLIP = 5;
const SHORTEST_GUESS = 7;
const SHORTEST_HURRIED = 8;
const SHORTEST_PART = 3;
/** The list knows only the noun. */
const NEW_VERBS = new Set(["posten"]);
/** Behind these a German text goes on in another language. */
const FOREIGN_PARTICLES = new Set(["ad", "de", "en", "ex", "la", "à"]);

const LETTERS = [..."abcdefghijklmnopqrstuvwxyz"];
const VOWELS = [..."aeiouy"];

/** "propertys" and "gearboxs" as they should end; any other word as it is. */
const pluralOf = (word: string) => word.replace(/(?<=[^aeiou])ys$/, "ies").replace(/(?<=x|z|ss|[cs]h)s$/, "es");

/** What is written in two ways and said in one: "hospise", "attension". */
const SAID_ALIKE = "s,c ci,ti k,c f,ph sion,tion ence,ance ent,ant ible,able ie,ei i,y";

/** One vowel is all that parts "streamlit" from a brook. */
const mayHaveWrongVowel = (word: string) => word.length > SHORTEST_GUESS && COMMON_ENDING.test(word);

/** A letter left out or slipped in, or the wrong vowel. The last letter stays: there words differ by their grammar. */
const guessesOf = (word: string) =>
  edited(word, (rest) => [
    ...(rest ? LETTERS.map((letter) => letter + rest) : []),
    ...(rest.length > 1 ? [rest.slice(1)] : []),
    ...(rest.length > 1 && mayHaveWrongVowel(word) && VOWELS.includes(rest.charAt(0))
      ? VOWELS.map((vowel) => vowel + rest.slice(1))
      : []),
  ]);

const SYLLABLES = [..."tnrslcmdv"].flatMap((consonant) =>
  [..."aeiou"].flatMap((vowel) => [consonant + vowel, vowel + consonant]),
);

/** A hand that hurries leaves out a syllable of a long word: "responsibities", "competions". */
const withSyllable = (word: string) =>
  edited(word, (rest) => (rest ? SYLLABLES.map((syllable) => syllable + rest) : []));

/** The ways in which a word may be made of known ones: "daypart", "queryable". */
function makingsOf(word: string): string[][] {
  const cuts = [...word].flatMap((_, at) =>
    at > SHORTEST_PART && word.length - at > SHORTEST_PART ? [[word.slice(0, at), word.slice(at)]] : [],
  );
  const stems = [word.replace(/^(?:re|un|de|co|pre|sub|non)/, ""), word.replace(/(?:able|less|ers?|ed|ing|s)$/, "")];
  return [...cuts, ...stems.map((stem) => [stem])];
}

/** No name stands behind an article or an adjective: "der sozialen Medein". */
const GERMAN_NOUN_PLACE =
  /(?<=(?<!\p{L})(?:d(?:er|ie|as|es|em|en)|eine?[mnrs]?|im|am|zum|zur|beim|vom|\p{Ll}{3,}(?:ig|lich|isch|al|ell|iv|neu|alt)e[mnrs]?|\d|zwei|drei|vier|fünf|sechs) )\p{Lu}\p{Ll}{5,}/gu;

/** A word with a capital may be a name, so it is only ever mended into a word that plainly is none. */
const isNoName = (word: string) =>
  Boolean(verbOf(word, "past") ?? verbOf(word, "gerund")) ||
  /(?:tion|ment|ible|[ea]nce|ware|ager|neer|[ae]nt|ator|oper|ful|ive|ous)s?$/.test(word);

/** In the middle of an English sentence a capital marks a name; in a title every word has one. */
function wordsToCheck(text: string, language: SpeltLanguage, isTitle: boolean): string[] {
  const found = [...text.matchAll(WORD)].filter(({ 0: word, index }) => {
    if (!isCapitalised(word) || isTitle) return true;
    const [before, after] = [
      text.slice(Math.max(0, index - 6), index),
      text.slice(index + word.length, index + word.length + 6),
    ];
    if (language === "de") return !/(?:Herrn?|Frau|Firma|Dr\.|bei) $/.test(before) && !/^ (?:GmbH|AG|KG)/.test(after);
    return /(?:^|[.!?] |\n)$/.test(before) && /^,? [\p{Ll}\d]/u.test(after);
  });
  return [...new Set(found.map(([word]) => word))].filter(
    (word) => !skillOf(word) && !(isCapitalised(word) && isPlace(word)),
  );
}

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
  // In Switzerland no word has an "ß". Who writes it somewhere has meant it everywhere.
  const isSwiss = !/ß/.test(text + elsewhere);

  const spelling: Spelling = { corrections: [], unknown: [], perhaps: new Map() };

  async function lookUp(words: string[]) {
    const known = await dictionary([...new Set(words.flatMap((word) => [word, uncapitalised(word)]))], language);
    const kindOf = (word: string) => {
      const kinds = [known.get(word)?.kind, known.get(uncapitalised(word))?.kind];
      return (["listed", "joined", "seen"] as const).find((kind) => kinds.includes(kind));
    };
    return { isKnown: (word: string) => kindOf(word) !== undefined, kindOf, known };
  }

  async function englishCorrection(word: string): Promise<string | null> {
    const slips = word.length >= SHORTEST_SLIP ? [...slipsOf(word), ...soundingLike(word, SAID_ALIKE)] : [];
    const guesses = word.length >= SHORTEST_GUESS && !tools.has(word) ? guessesOf(word) : [];
    // Where one of these is known, a guess is one between two words.
    const rivals = guesses.length ? mistyped(word) : [];
    const longer = word.length >= SHORTEST_HURRIED && guesses.length ? withSyllable(word) : [];
    const makings = makingsOf(word);
    const asked = [capitalised(word), pluralOf(word), ...slips, ...guesses, ...rivals, ...longer, ...makings.flat()];
    const { isKnown, kindOf } = await lookUp(asked);
    if (isKnown(pluralOf(word))) return pluralOf(word);
    if (isKnown(capitalised(word))) return word;
    const made = makings.filter((parts) => parts.every(isKnown));

    /** Those among them that it can be: words that are listed before joined ones. */
    function fitting(words: string[], mayBeName = true): string[] {
      const all = [...new Set(words)].filter(
        (one) => isKnown(one) && (!isCapitalised(one) || !mayBeName || isNoName(one)),
      );
      const listed = all.filter((one) => kindOf(one) === "listed");
      return listed.length ? listed : all;
    }
    const slipped = fitting(slips);
    // "prep" and "earing" would make "prepearing"; long English words are seldom new.
    const isByChance = made.every((parts) => parts.length > 1) && word.length > SHORTEST_HURRIED;
    if (made.length && !isByChance && !slipped.some((one) => kindOf(one) === "listed")) return word;
    const meant = slipped.length > 0 ? slipped : fitting([...guesses, ...rivals, ...longer]);
    const [only, other] = meant;
    if (!only || other || rivals.includes(only)) {
      spelling.perhaps.set(word.toLowerCase(), meant);
      return null;
    }
    const inOther = await dictionary([word, uncapitalised(word)], "de");
    return [...inOther.values()].some(({ kind }) => kind === "listed") ? null : only;
  }

  /** A noun that was typed small. In a foreign phrase it may be none: "ad interim". */
  async function asNoun(word: string): Promise<string | null> {
    const noun = capitalised(word);
    const [, before = ""] = new RegExp(`(\\p{L}+) ${word}(?!\\p{L})`, "u").exec(text) ?? [];
    const { known, kindOf } = await lookUp([noun, before]);
    const isForeign = FOREIGN_PARTICLES.has(before) || (before !== "" && (kindOf(before) ?? "seen") === "seen");
    const { kind = "seen", rank = 0 } = known.get(noun) ?? {};
    // The list has many a verb only as a noun: "angurten".
    const isVerb = NEW_VERBS.has(word) || (/(?:e|er|el)n$/.test(word) && !Number.isFinite(rank));
    return kind === "seen" || known.get(word)?.kind === "joined" || isForeign || isVerb ? null : noun;
  }

  async function correctionInGerman(word: string): Promise<string | null> {
    const isSurelyNoun = nouns.has(word);
    async function corrected(typed: string) {
      const { correction, perhaps } = await germanCorrection(typed, dictionary, { isSurelyNoun, isSwiss });
      if (perhaps.length) spelling.perhaps.set(word.toLowerCase(), perhaps);
      return correction;
    }
    if (!isCapitalised(word)) return (await asNoun(word)) ?? (await corrected(word));
    // A capital marks a noun, but for the first word.
    const isFirst = !isTitle && text.startsWith(word);
    const correction = (await corrected(word)) ?? (isFirst ? await corrected(uncapitalised(word)) : null);
    return correction && capitalised(correction);
  }

  /** A PDF breaks "engineer" at the end of a line, and gives "en gineer". */
  async function tornWord(word: string): Promise<Swap | null> {
    const [torn, before = ""] = new RegExp(`(?<!\\p{L})(\\p{L}{2,}) ${word}(?!\\p{L})`, "u").exec(text) ?? [];
    const whole = before + word;
    if (!torn || isCapitalised(word)) return null;
    // "Telefon anlage": two nouns may be joined, and the second was typed small for it.
    const kind = (await lookUp([whole])).kindOf(whole);
    const isJoined = kind && language === "de" && isCapitalised(before) && (await asNoun(word));
    return kind === "listed" || isJoined ? [torn, whole] : null;
  }

  const words = wordsToCheck(text, language, isTitle);
  const { kindOf } = await lookUp(words);
  const usedElsewhere = new Set(elsewhere.toLowerCase().match(WORD));
  // A German word that is only joined of others may be a slip: "Schwerpunk".
  const doubtful = words.filter((word) => (language === "de" ? kindOf(word) !== "listed" : !kindOf(word)));
  for (const word of doubtful.slice(0, MOST_LOOKED_INTO)) {
    const isJoined = kindOf(word) === "joined";
    const torn = isJoined ? null : await tornWord(word);
    if (torn) {
      spelling.corrections.push(torn);
      continue;
    }
    const isMeant = usedElsewhere.has(word.toLowerCase()) || (language === "en" && OUTLANDISH.test(word));
    const correct = language === "en" ? englishCorrection : correctionInGerman;
    const correction = isMeant ? null : await correct(word);
    if (correction !== null && correction !== word) spelling.corrections.push([word, correction]);
    else if (correction === null && !isJoined) spelling.unknown.push(word);
  }
  // So many strange words are another language, and what looks like a slip is one of them.
  const isForeign = FRENCH_OR_SPANISH.test(text) || spelling.unknown.length > Math.max(1, words.length / 4);
  return isForeign ? { corrections: [], unknown: spelling.unknown, perhaps: new Map() } : spelling;
}
