import { isPlace } from "../../reading/place";
import { byUse, likeliest, meantBy, type Reach } from "../likeliest";
import { capitalised, isCapitalised, uncapitalised } from "../rule";
import { doubledAnew, edited, mistyped, slipsOf, soundingLike } from "../slips";
import type { Dictionary, KnownWords } from "../word-list";
import { verbOf } from "./verbs";

const LETTERS = [..."abcdefghijklmnopqrstuvwxyz"];
const VOWELS = [..."aeiouy"];
const SYLLABLES = [..."tnrslcmdv"].flatMap((consonant) =>
  [..."aeiou"].flatMap((vowel) => [consonant + vowel, vowel + consonant]),
);

/** What is written in two ways and said in one: "hospise", "attension". */
const SAID_ALIKE =
  "s,c ci,ti k,c k,ck c,ch f,ph f,v sion,tion ence,ance ent,ant ible,able ie,ei i,y le,el er,or e,ea ual,ule ing,eing";

/** What is no English word may be somebody's own: the shorter it is, the more common must be what it was meant to be. */
const REACHES: [shortest: number, reach: Reach][] = [
  [8, { slip: 110_000, guess: 75_000 }],
  [7, { slip: 110_000, guess: 20_000 }],
  [5, { slip: 60_000, guess: 3_000 }],
  [4, { slip: 3_000, guess: 2_000 }],
];
const reachBeside = (rank: number, { slip, guess }: Reach): Reach => ({
  slip: Math.min(slip, rank / 10),
  guess: Math.min(guess, rank / 100),
});
/** Products and foreign words end so, English ones hardly ever. */
const OUTLANDISH = /^.{0,6}[aiou]$/;
const SHORTEST_HURRIED = 8;
const SHORTEST_PART = 3;
/** Longer English words are seldom new. */
const LONGEST_NEW = 8;
/** So long a word that is nearly one of the most common ones was meant to be it: "transportion". */
const LONG = 10;
const MOST_COMMON = 3_000;
/** "diffrent" is not made of "diff" and "rent". */
const MOST_USED = 500;
/** "invations" may be "invitations", though "invasions" are three times as common. */
const NEAR_RIVAL = 0.3;
const TIMES_AS_COMMON = 3;
/** So short a word is one letter from many: "thigs" may be "this" and "things". */
const LONGEST_OPEN = 5;
const COMMON_ABROAD = 2_000;
/** People join only common words to new ones. */
const RAREST_PART = 10_000;
const RAREST_NAME = 30_000;

/** "propertys" and "gearboxs" as they should end; any other word as it is. */
const pluralOf = (word: string) => word.replace(/(?<=[^aeiou])ys$/, "ies").replace(/(?<=x|z|ss|[cs]h)s$/, "es");

/** With another of these at their end, words differ by their grammar alone. */
const GRAMMAR_ENDS = /[dnrsy]$/;
/** So long a word is none that somebody made up by one letter at its end. */
const SHORTEST_CUT = 5;

/** The last letter left out, slipped in or mistaken: "privat", "descriptionm". */
const atEnd = (word: string) =>
  word.length < SHORTEST_CUT
    ? []
    : [
        ...LETTERS.map((letter) => word + letter),
        ...(GRAMMAR_ENDS.test(word) ? [] : [word.slice(0, -1), ...mistyped(word)]),
      ].filter((one) => !GRAMMAR_ENDS.test(one));

/** A letter left out, slipped in or mistaken. */
const guessesOf = (word: string) => [
  ...atEnd(word),
  ...edited(word, (rest) => [
    ...(rest ? LETTERS.map((letter) => letter + rest) : []),
    ...(rest.length > 1 ? [rest.slice(1)] : []),
    ...(rest.length > 1 && VOWELS.includes(rest.charAt(0)) ? VOWELS.map((vowel) => vowel + rest.slice(1)) : []),
  ]),
  ...mistyped(word).filter((one) => one.endsWith(word.slice(-1))),
];

/** "cleand". */
const withWholeEnding = (word: string) => word.replace(/(?<=[^aeiou])d$/, "ed");

/** "privat", "fragil". */
const withSilentE = (word: string) => word.replace(/(?<=[aeiou][^aeiousdnry])$/, "e");

/** "permenant". */
const withVowelsSwapped = (word: string) =>
  [...word].map((_, at) => word.slice(0, at) + word.slice(at).replace(/^([aeiou])([^aeiou]+)([aeiou])/, "$3$2$1"));

/** A hand that hurries leaves out a syllable of a long word or writes it twice: "responsibities", "rotatated". */
const withSyllable = (word: string) => [
  ...edited(word, (rest) => (rest ? SYLLABLES.map((syllable) => syllable + rest) : [])),
  word.replace(/(.{2,3})\1/, "$1"),
];

/** Words that sound alike come out alike: "payrole" and "payroll", but not "parole". */
const soundOf = (word: string) =>
  word
    .replace(/ph/g, "f")
    .replace(/c(?=[eiy])/g, "s")
    .replace(/ck|c(?!h)|q(?=u)/g, "k")
    .replace(/(?<=[aeiou][^aeiou]+)e$/, "")
    .replace(/(.)\1+/g, "$1");

/** All that differ by one letter or by their doubles and sound the same. */
const soundingSame = (word: string) =>
  [...doubledAnew(word), ...edited(word, (rest) => LETTERS.map((letter) => letter + rest.slice(1)))].filter(
    (one) => one !== word && soundOf(one) === soundOf(word),
  );

/** The ways in which a word may be made of known ones: "daypart", "queryable". */
function makingsOf(word: string): string[][] {
  const cuts = [...word].flatMap((_, at) =>
    at > SHORTEST_PART && word.length - at > SHORTEST_PART ? [[word.slice(0, at), word.slice(at)]] : [],
  );
  const stems = [
    word.replace(/^(?:re|un|de|co|pre|sub|non)/, ""),
    word.replace(/(?:able|less|ers?|ed|ing|s)$/, ""),
    // "curtain siders"
    word.replace(/(?<=.{3}e)rs?$/, ""),
  ];
  return [...cuts, ...stems.filter((stem) => stem !== word).map((stem) => [stem])];
}

/** Days, months, languages and places: a "foley artist" and a "carte blanche" have nothing to do with a person. */
const isSurelyName = (name: string) => /(?:days?|ary|ber|ish|ese|ian|ican)$/.test(name) || isPlace(name);

/** A word with a capital may be a name, so it is only ever mended into a word that plainly is none. */
const isNoName = (word: string) =>
  Boolean(verbOf(word, "past") ?? verbOf(word, "gerund")) ||
  /(?:.{4}ed|.{4}ing|tion|ment|ible|[ea]nc[ey]|ware|ager|neer|[ae]nt|ator|oper|ful|ilit(?:y|ie)|ive|ous|[mt]ental|tional|ology)s?$/.test(
    word,
  );

interface Circumstances {
  isTitle: boolean;
  /** It stands where a product's name may stand. */
  isTool: boolean;
  /** The text is no other language's that was taken for English. */
  isSurelyEnglish: boolean;
}

interface Meaning {
  /** What the word was surely meant to be, or itself; null if nobody can tell. */
  correction: string | null;
  /** What it may have been meant to be. */
  perhaps: string[];
}

/** For a word that is not in the list. */
export async function englishCorrection(
  word: string,
  dictionary: Dictionary,
  { isTitle, isTool, isSurelyEnglish }: Circumstances,
): Promise<Meaning> {
  const surely = (correction: string | null): Meaning => ({ correction, perhaps: [] });
  if (OUTLANDISH.test(word)) return surely(null);
  const small = uncapitalised(word);
  const asTyped = isCapitalised(word) ? capitalised : (one: string) => one;
  const slips = [
    ...slipsOf(small),
    ...soundingLike(small, SAID_ALIKE),
    withWholeEnding(small),
    withSilentE(small),
    ...withVowelsSwapped(small),
  ];
  const guesses =
    isTool && small.length < SHORTEST_HURRIED
      ? []
      : [...guessesOf(small), ...(small.length >= SHORTEST_HURRIED ? withSyllable(small) : [])];
  const makings = makingsOf(small);
  const alike = [...soundingSame(small), ...[...slips, ...guesses].filter((one) => soundOf(one) === soundOf(small))];
  const asked = [small, capitalised(word), pluralOf(small), ...slips, ...guesses, ...alike, ...makings.flat()];
  const known: KnownWords = await dictionary([...new Set(asked)], "en");
  if (pluralOf(small) !== small && known.get(pluralOf(small))?.kind === "listed")
    return surely(asTyped(pluralOf(small)));

  const name = known.get(capitalised(word));
  const inGerman = await dictionary(isTitle || isCapitalised(word) ? [word, small] : [small], "de");
  const isForeign = [...inGerman.values()].some(({ kind }) => kind === "listed");
  // "privat" in an English sentence is a slip; "durch" is from another language.
  const isBorrowed = !isSurelyEnglish || [...inGerman.values()].some(({ rank }) => rank <= COMMON_ABROAD);
  const [nearest] = byUse([...slips, ...guesses], known);
  // "from start to finnish"
  if (name?.kind === "listed" && nearest && nearest.rank < name.rank && isSurelyName(capitalised(word)))
    return surely(null);
  if (name?.kind === "listed" && name.rank <= RAREST_NAME)
    return surely(isForeign || !isSurelyName(capitalised(word)) ? word : capitalised(word));
  const canBe = (one: string) => !isCapitalised(word) || isNoName(one);
  const candidates = { slips: slips.filter(canBe), guesses: guesses.filter(canBe) };
  const [, reachOfNew] = REACHES.find(([shortest]) => small.length >= shortest) ?? [];
  // A rare name or a word of the street: the more often it is written, the more common must be what is meant.
  const seen = known.get(small) ?? name;
  const reach = reachOfNew && seen ? reachBeside(seen.rank, reachOfNew) : reachOfNew;
  const areKnown = (parts: string[], rarest = Number.POSITIVE_INFINITY) =>
    parts.every((part) => known.get(part)?.kind === "listed" && (known.get(part)?.rank ?? 0) <= rarest);
  const isMade = makings.some((parts) => areKnown(parts));
  // "nightfill"; but "passangers" has nothing of "angers".
  const isJoined = makings.some((parts) => parts.length > 1 && areKnown(parts, RAREST_PART));
  const isNew = isJoined || (isMade && small.length <= LONGEST_NEW);
  const heard = reach ? likeliest(alike.filter(canBe), known, reach.slip) : null;
  const rival = byUse([...candidates.slips, ...candidates.guesses], known).find((one) => one.word !== heard?.word);
  // What sounds the same was meant, unless a far more common word is as near.
  const isHeard = heard && !(rival && rival.rank * TIMES_AS_COMMON < heard.rank);
  const byLetters = reach
    ? meantBy(
        candidates,
        known,
        isNew
          ? { ...reach, guess: small.length >= LONG ? MOST_COMMON : small.length >= SHORTEST_HURRIED ? MOST_USED : 0 }
          : reach,
        NEAR_RIVAL,
      )
    : null;
  const isOpen =
    (heard && byLetters?.word !== heard.word) ||
    (small.length <= LONGEST_OPEN &&
      byUse([...candidates.slips, ...candidates.guesses], known).some(
        (one) => one.word !== byLetters?.word && one.rank <= MOST_COMMON,
      ));
  const meant = isHeard ? heard : isOpen ? null : byLetters;
  // "analized" is British or American: nobody can tell.
  if (meant && /yz/.test(meant.word) && !/yz/.test(small)) return surely(null);
  if (meant && (!isForeign || (!isBorrowed && !isTitle && !isCapitalised(word)))) return surely(asTyped(meant.word));
  if (isMade || seen) return surely(word);
  const near = byUse([...candidates.slips, ...candidates.guesses], known);
  return { correction: null, perhaps: near.map((one) => asTyped(one.word)) };
}
