// A résumé is full of right words that no dictionary has. So a word is mended only when one slip of the hand, of a
// kind that people make, leads from it to exactly one known word.
import { skillOf } from "../trades/skills/vocabulary";
import { verbOf } from "./english/verbs";
import { capitalised, isCapitalised, type Swap, uncapitalised, WORD_END, WORD_START } from "./rule";

export type SpeltLanguage = "en" | "de";

/** Gives those of the words that are right as they are written, capitals included. */
export type Dictionary = (words: string[], language: SpeltLanguage) => Promise<ReadonlySet<string>>;

export interface Spelling {
  corrections: Swap[];
  /** Not in the dictionary, and left. */
  unknown: string[];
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
const SHORTEST_PART = 3;

const LETTERS = { en: "abcdefghijklmnopqrstuvwxyz", de: "abcdefghijklmnopqrstuvwxyzäöü" };
const VOWELS = { en: "aeiou", de: "aeiouäöü" };

/** Every word that one edit makes of this one. The first letter is seldom the wrong one. */
const edited = (word: string, edit: (rest: string, before: string) => string[]) =>
  [...word].flatMap((_, at) => edit(word.slice(at + 1), word.charAt(at)).map((rest) => word.slice(0, at + 1) + rest));

/** Two letters swapped, one doubled, or a double one single. */
const slipsOf = (word: string) =>
  edited(word, (rest, before) => [
    rest.charAt(1) + rest.charAt(0) + rest.slice(2),
    before + rest,
    ...(rest.startsWith(before) ? [rest.slice(1)] : []),
  ]);

/** What German writes in two ways and says in one: "bedreut", "verkürtzt", "Gesprech". */
const SAID_ALIKE = [
  ["d", "t"],
  ["b", "p"],
  ["g", "k"],
  ["v", "f"],
  ["ie", "i"],
  ["ä", "e"],
  ["tz", "z"],
  ["ck", "k"],
  ["dt", "t"],
].flatMap(([one = "", other = ""]) => [[one, other] as const, [other, one] as const]);

/** Every word that is said like this one and has one sound written otherwise. */
const soundingLike = (word: string) =>
  SAID_ALIKE.flatMap(([letters, by]) =>
    [...word].flatMap((_, at) =>
      at > 0 && word.startsWith(letters, at) ? word.slice(0, at) + by + word.slice(at + letters.length) : [],
    ),
  );

/** Every word that has another letter somewhere. Where one is known, a guess would be one between two words. */
const withOtherLetter = (word: string, language: SpeltLanguage) =>
  edited(word, (rest) => (rest ? [...LETTERS[language]].map((letter) => letter + rest.slice(1)) : []));

/** One vowel is all that parts "streamlit" from a brook. */
const mayHaveWrongVowel = (word: string, language: SpeltLanguage) =>
  word.length > SHORTEST_GUESS && (language === "de" || COMMON_ENDING.test(word));

/** A letter left out or slipped in, or the wrong vowel. The last letter stays: there words differ by their grammar. */
const guessesOf = (word: string, language: SpeltLanguage) =>
  edited(word, (rest) => [
    ...(rest ? [...LETTERS[language]].map((letter) => letter + rest) : []),
    ...(rest.length > 1 ? [rest.slice(1)] : []),
    ...(rest.length > 1 && mayHaveWrongVowel(word, language) && VOWELS[language].includes(rest.charAt(0))
      ? [...VOWELS[language]].map((vowel) => vowel + rest.slice(1))
      : []),
  ]);

/** The ways in which a word may be made of known ones: "daypart", "queryable", "Stillstandsquote", Swiss "Grösse". */
function makingsOf(word: string, language: SpeltLanguage): string[][] {
  const cuts = [...word].flatMap((_, at) =>
    at >= SHORTEST_PART + 1 && word.length - at > SHORTEST_PART ? [[word.slice(0, at), word.slice(at)] as const] : [],
  );
  if (language === "en") {
    const stems = [word.replace(/^(?:re|un|de|co|pre|sub|non)/, ""), word.replace(/(?:able|less|ers?|ed|ing|s)$/, "")];
    return [...cuts.map((cut) => [...cut]), ...stems.map((stem) => [stem])];
  }
  const others = [
    word.replace(/ss(?!.*ss)/, "ß"),
    word.replace(/([aou])e/g, "$1\u0308").normalize(),
    word.replace(/ung(?:en)?$/, ""),
  ];
  return [
    ...cuts.flatMap(([first, second]) => [first, first.replace(/s$/, "")].map((part) => [part, capitalised(second)])),
    ...others.map((other) => [other]),
  ];
}

const GERMAN_NOUN =
  /(?:ung|keit|heit|schaft|tion|tät|ment|nis|arbeiter|kunde|projekt|prozess|abschluss)(?:en|se|e|n|s)?$/i;

/** A word with a capital may be a name, so it is only ever mended into a word that plainly is none. */
function isNoName(word: string, language: SpeltLanguage): boolean {
  if (language === "de") return GERMAN_NOUN.test(word) || /^(?:Verantwortlich|Zuständig)/.test(word);
  return (
    Boolean(verbOf(word, "past") ?? verbOf(word, "gerund")) ||
    /(?:tion|ment|ible|ence|ware|ager|neer|tant|ator|oper)s?$/.test(word)
  );
}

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
  return [...new Set(found.map(([word]) => word))].filter((word) => !skillOf(word));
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

  async function lookUp(words: string[]) {
    const known = await dictionary([...new Set(words.flatMap((word) => [word, uncapitalised(word)]))], language);
    return (word: string) => known.has(word) || known.has(uncapitalised(word));
  }

  async function correctionOf(word: string): Promise<string | null> {
    const slips =
      word.length >= SHORTEST_SLIP ? [...slipsOf(word), ...(language === "de" ? soundingLike(word) : [])] : [];
    const guesses = word.length >= SHORTEST_GUESS && !tools.has(word) ? guessesOf(word, language) : [];
    const rivals = guesses.length ? withOtherLetter(word, language) : [];
    const makings = makingsOf(word, language);
    // "kolegen" is a noun, whatever verbs lie near it.
    const nouns = language === "de" && !isCapitalised(word) ? slips.map(capitalised) : [];
    const isKnown = await lookUp([capitalised(word), ...slips, ...nouns, ...guesses, ...rivals, ...makings.flat()]);
    if (isKnown(capitalised(word))) return language === "de" && GERMAN_NOUN.test(word) ? capitalised(word) : word;
    if (nouns.some((noun) => isKnown(noun) && !isKnown(uncapitalised(noun)))) return null;
    const known = (words: string[]) =>
      [...new Set(words)].filter((one) => isKnown(one) && (!isCapitalised(one) || isNoName(one, language)));
    const slipped = known(slips);
    if (slipped.length === 0 && makings.some((parts) => parts.every(isKnown))) return word;
    const [only, other] = slipped.length > 0 ? slipped : known([...guesses, ...rivals]);
    if (!only || other || !(slipped.length > 0 ? slips : guesses).includes(only)) return null;
    const isOfOtherLanguage = (await dictionary([word], language === "en" ? "de" : "en")).has(word);
    return isOfOtherLanguage ? null : only;
  }

  /** A PDF breaks "engineer" at the end of a line, and gives "en gineer". */
  async function tornWord(word: string): Promise<Swap | null> {
    const [torn, before = ""] = new RegExp(`(?<!\\p{L})(\\p{L}{2,}) ${word}(?!\\p{L})`, "u").exec(text) ?? [];
    const whole = before + word;
    return torn && !isCapitalised(word) && (await lookUp([whole]))(whole) ? [torn, whole] : null;
  }

  const words = wordsToCheck(text, language, isTitle);
  const isKnown = await lookUp(words);
  const meant = new Set(elsewhere.toLowerCase().match(WORD));
  const strange = words.filter((word) => !isKnown(word)).slice(0, MOST_LOOKED_INTO);
  const spelling: Spelling = { corrections: [], unknown: [] };
  for (const word of strange) {
    const torn = await tornWord(word);
    if (torn) {
      spelling.corrections.push(torn);
      continue;
    }
    // A German capital marks a noun, but for the first word.
    const isFirst = language === "de" && !isTitle && text.startsWith(word);
    const typed = isFirst ? uncapitalised(word) : word;
    const isMeant = meant.has(word.toLowerCase()) || (language === "en" && OUTLANDISH.test(word));
    const correction = isMeant ? null : ((await correctionOf(typed)) ?? (isFirst ? await correctionOf(word) : null));
    if (correction === null) spelling.unknown.push(word);
    else if (uncapitalised(correction) !== uncapitalised(word)) spelling.corrections.push([typed, correction]);
    else if (!isFirst && correction !== word) spelling.corrections.push([word, correction]);
  }
  // So many strange words are another language, and what looks like a slip is one of them.
  const isForeign = FRENCH_OR_SPANISH.test(text) || spelling.unknown.length > Math.max(1, words.length / 4);
  return isForeign ? { corrections: [], unknown: strange } : spelling;
}
