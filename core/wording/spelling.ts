// A résumé is full of right words that no dictionary has. So a word is mended only when one slip of the hand, of a
// kind that people make, leads from it to exactly one known word.
import { isPlace } from "../reading/place";
import { skillOf } from "../trades/skills/vocabulary";
import { verbOf } from "./english/verbs";
import { capitalised, isCapitalised, type Swap, uncapitalised, WORD_END, WORD_START, wordsOf } from "./rule";

export type SpeltLanguage = "en" | "de";

/**
 * Those of the words that are right as they are written, capitals included. A "joined" one only follows from others,
 * as German joins them, and may never have been said.
 */
export type KnownWords = ReadonlyMap<string, "listed" | "joined">;
export type Dictionary = (words: string[], language: SpeltLanguage) => Promise<KnownWords>;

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
const SHORTEST_JOINED = 10;
/** The list knows only the noun. */
const NEW_VERBS = new Set(["posten"]);

const LETTERS = { en: "abcdefghijklmnopqrstuvwxyz", de: "abcdefghijklmnopqrstuvwxyzäöü" };
const VOWELS = { en: "aeiouy", de: "aeiouäöü" };

/** Every word that one edit makes of this one. The first letter is seldom the wrong one. */
const edited = (word: string, edit: (rest: string, before: string) => string[]) =>
  [...word].flatMap((_, at) => edit(word.slice(at + 1), word.charAt(at)).map((rest) => word.slice(0, at + 1) + rest));

const doublings = (word: string) => edited(word, (rest, before) => [before + rest]);
const undoublings = (word: string) => edited(word, (rest, before) => (rest.startsWith(before) ? [rest.slice(1)] : []));

/** "propertys" and "gearboxs" as they should end; any other word as it is. */
const pluralOf = (word: string) => word.replace(/(?<=[^aeiou])ys$/, "ies").replace(/(?<=x|z|ss|[cs]h)s$/, "es");

/** Two letters swapped, one doubled, a double one single, or the wrong one of two doubled: "begginer". */
const slipsOf = (word: string) => [
  ...edited(word, (rest) => [rest.charAt(1) + rest.charAt(0) + rest.slice(2)]),
  ...doublings(word),
  ...undoublings(word).flatMap((single) => [single, ...doublings(single)]),
];

/** What is written in two ways and said in one: "bedreut", "Gesprech", "hospise", "attension". */
const SAID_ALIKE = {
  en: "s,c ci,ti k,c f,ph sion,tion ence,ance ent,ant ible,able ie,ei i,y",
  de: "d,t b,p g,k c,k v,f ie,i ä,e äu,eu tz,z ck,k dt,t ss,ß ah,a eh,e oh,o uh,u äh,ä öh,ö üh,ü",
};

/** Every word that is said like this one and has one sound written otherwise. */
const soundingLike = (word: string, language: SpeltLanguage) =>
  wordsOf(SAID_ALIKE[language])
    .map((row) => row.split(","))
    .flatMap(([one = "", other = ""]) => [[one, other] as const, [other, one] as const])
    .flatMap(([letters, by]) =>
      [...word].flatMap((_, at) =>
        at > 0 && word.startsWith(letters, at) ? word.slice(0, at) + by + word.slice(at + letters.length) : [],
      ),
    );

const KEYBOARD = ["qwertzuiopü", "qwertyuiop", "asdfghjklöä", "yxcvbnm", "zxcvbnm"];

/** The letters that a finger hits beside the right one. */
const besideOnKeyboard = (letter: string) =>
  KEYBOARD.flatMap((row) => {
    const at = row.indexOf(letter);
    return at < 0 ? [] : [row.charAt(at - 1), row.charAt(at + 1)].filter(Boolean);
  });

/** Every word that has the letter of a neighbouring key somewhere. Where one is known, a guess is one between two words. */
const mistyped = (word: string) =>
  edited(word, (rest) => besideOnKeyboard(rest.charAt(0)).map((letter) => letter + rest.slice(1)));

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

const SYLLABLES = [..."tnrslcmdv"].flatMap((consonant) =>
  [..."aeiou"].flatMap((vowel) => [consonant + vowel, vowel + consonant]),
);

/** A hand that hurries leaves out a syllable of a long word: "responsibities", "competions". */
const withSyllable = (word: string) =>
  edited(word, (rest) => (rest ? SYLLABLES.map((syllable) => syllable + rest) : []));

/** The ways in which a word may be made of known ones: "daypart", "queryable", "Stillstandsquote", "Befundung". */
function makingsOf(word: string, language: SpeltLanguage): string[][] {
  const cuts = [...word].flatMap((_, at) =>
    at > SHORTEST_PART && word.length - at > SHORTEST_PART ? [[word.slice(0, at), word.slice(at)] as const] : [],
  );
  if (language === "en") {
    const stems = [word.replace(/^(?:re|un|de|co|pre|sub|non)/, ""), word.replace(/(?:able|less|ers?|ed|ing|s)$/, "")];
    return [...cuts.map((cut) => [...cut]), ...stems.map((stem) => [stem])];
  }
  const others = [
    word.replace(/([aou])e/g, "$1\u0308").normalize(),
    capitalised(word).replace(/(?<=\p{L}{5})ung(?:en)?$/u, ""),
  ];
  return [
    ...cuts.flatMap(([first, second]) =>
      [first, first.replace(/s$/, "")].map((part) => [
        capitalised(part),
        isCapitalised(word) ? capitalised(second) : second,
      ]),
    ),
    ...others.map((other) => [other]),
  ];
}

const GERMAN_NOUN = new RegExp(
  `(?:${wordsOf(`ung keit heit schaft tion tät ment nis ant nahme arbeit arbeiter leiter kunde anlage gerät ware mittel
    material projekt prozess plan termin dienst betrieb abschluss`).join("|")})(?:en|se|e|n|s)?$`,
  "i",
);
/** No name stands behind an article or an adjective: "der sozialen Medein". */
const GERMAN_NOUN_PLACE =
  /(?<=(?<!\p{L})(?:d(?:er|ie|as|es|em|en)|eine?[mnrs]?|im|am|zum|zur|beim|vom|\p{Ll}{3,}(?:ig|lich|isch|al|ell|iv|neu|alt)e[mnrs]?|\d|zwei|drei|vier|fünf|sechs) )\p{Lu}\p{Ll}{5,}/gu;

/** A word with a capital may be a name, so it is only ever mended into a word that plainly is none. */
function isNoName(word: string, language: SpeltLanguage): boolean {
  if (language === "de") return GERMAN_NOUN.test(word) || /^(?:Verantwortlich|Zuständig)/.test(word);
  return (
    Boolean(verbOf(word, "past") ?? verbOf(word, "gerund")) ||
    /(?:tion|ment|ible|[ea]nce|ware|ager|neer|[ae]nt|ator|oper|ful|ive|ous)s?$/.test(word)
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
  const nouns = new Set(language === "de" && !isTitle ? text.match(GERMAN_NOUN_PLACE) : []);

  // In Switzerland no word has an "ß". Who writes it somewhere has meant it everywhere.
  const isSwiss = language === "de" && !/ß/.test(text + elsewhere);

  const spelling: Spelling = { corrections: [], unknown: [], perhaps: new Map() };

  async function lookUp(words: string[]) {
    const known = await dictionary([...new Set(words.flatMap((word) => [word, uncapitalised(word)]))], language);
    const kindOf = (word: string) => known.get(word) ?? known.get(uncapitalised(word));
    return { isKnown: (word: string) => kindOf(word) !== undefined, kindOf, known };
  }

  async function correctionOf(word: string): Promise<string | null> {
    const slips = word.length >= SHORTEST_SLIP ? [...slipsOf(word), ...soundingLike(word, language)] : [];
    const guesses = word.length >= SHORTEST_GUESS && !tools.has(word) ? guessesOf(word, language) : [];
    const rivals = guesses.length ? mistyped(word) : [];
    const longer = language === "en" && word.length >= SHORTEST_HURRIED && guesses.length ? withSyllable(word) : [];
    const makings = makingsOf(word, language);
    // "kolegen" is a noun, whatever verbs lie near it.
    const asNouns = language === "de" && !isCapitalised(word) ? slips.map(capitalised) : [];
    const asked = [
      capitalised(word),
      pluralOf(word),
      ...slips,
      ...asNouns,
      ...guesses,
      ...rivals,
      ...longer,
      ...makings.flat(),
    ];
    const { isKnown, kindOf, known } = await lookUp(asked);
    if (language === "en" && isKnown(pluralOf(word))) return pluralOf(word);
    if (isKnown(capitalised(word))) return language === "de" && !NEW_VERBS.has(word) ? capitalised(word) : word;
    if (asNouns.some((noun) => isKnown(noun) && !isKnown(uncapitalised(noun)))) return null;
    if (isSwiss && slips.some((slip) => slip.includes("ß") && isKnown(slip))) return word;
    const made = makings.filter((parts) => parts.every(language === "en" ? isKnown : (part) => known.has(part)));
    // "anlangen" is a verb, so "Heizungsanlangen" is hardly meant.
    const isSurelyMade = made.some((parts) => language === "en" || !known.has(uncapitalised(parts.at(-1) ?? "")));

    /** Those among them that it can be: words that are listed before joined ones. */
    function fitting(words: string[], mayBeName = true): string[] {
      const all = [...new Set(words)].filter(
        (one) => isKnown(one) && (!isCapitalised(one) || !mayBeName || nouns.has(word) || isNoName(one, language)),
      );
      const listed = all.filter((one) => kindOf(one) === "listed");
      return listed.length
        ? listed
        : all.filter((one) => GERMAN_NOUN.test(one) || nouns.has(word) || one.length >= SHORTEST_JOINED);
    }
    const slipped = fitting(slips, language !== "de" || word.length < SHORTEST_GUESS);
    const isPlainer = (one: string) => kindOf(one) === "listed" || (!isSurelyMade && GERMAN_NOUN.test(one));
    // "prep" and "earing" would make "prepearing"; long English words are seldom new.
    const isByChance = language === "en" && made.every((parts) => parts.length > 1) && word.length > SHORTEST_HURRIED;
    if (made.length && !isByChance && !slipped.some(isPlainer)) return word;
    const meant = slipped.length > 0 ? slipped : fitting([...guesses, ...rivals, ...longer]);
    const [only, other] = meant;
    if (!only || other || rivals.includes(only)) {
      spelling.perhaps.set(word.toLowerCase(), meant);
      return null;
    }
    const inOther = await dictionary([word, uncapitalised(word)], language === "en" ? "de" : "en");
    return [...inOther.values()].includes("listed") ? null : only;
  }

  /** A PDF breaks "engineer" at the end of a line, and gives "en gineer". */
  async function tornWord(word: string): Promise<Swap | null> {
    const [torn, before = ""] = new RegExp(`(?<!\\p{L})(\\p{L}{2,}) ${word}(?!\\p{L})`, "u").exec(text) ?? [];
    const whole = before + word;
    if (!torn || isCapitalised(word)) return null;
    // "Telefon anlage": two nouns may be joined, and the second was typed small for it.
    const kind = (await lookUp([whole])).kindOf(whole);
    return kind === "listed" || (kind && language === "de" && isCapitalised(before)) ? [torn, whole] : null;
  }

  const words = wordsToCheck(text, language, isTitle);
  const { isKnown } = await lookUp(words);
  const usedElsewhere = new Set(elsewhere.toLowerCase().match(WORD));
  const strange = words.filter((word) => !isKnown(word)).slice(0, MOST_LOOKED_INTO);
  for (const word of strange) {
    const torn = await tornWord(word);
    if (torn) {
      spelling.corrections.push(torn);
      continue;
    }
    // A German capital marks a noun, but for the first word.
    const isFirst = language === "de" && !isTitle && text.startsWith(word);
    const typed = isFirst ? uncapitalised(word) : word;
    const isMeant = usedElsewhere.has(word.toLowerCase()) || (language === "en" && OUTLANDISH.test(word));
    const correction = isMeant ? null : ((await correctionOf(typed)) ?? (isFirst ? await correctionOf(word) : null));
    if (correction === null) spelling.unknown.push(word);
    else if (uncapitalised(correction) !== uncapitalised(word)) spelling.corrections.push([typed, correction]);
    else if (!isFirst && correction !== word) spelling.corrections.push([word, correction]);
  }
  // So many strange words are another language, and what looks like a slip is one of them.
  const isForeign = FRENCH_OR_SPANISH.test(text) || spelling.unknown.length > Math.max(1, words.length / 4);
  return isForeign ? { corrections: [], unknown: strange, perhaps: new Map() } : spelling;
}
