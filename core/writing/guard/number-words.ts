// Figures that are written out. "One" and "ein" are left out: they are mostly no count.

import type { LanguageCode } from "../../text/language";
import { anyOf } from "../../text/plain";

// biome-ignore format: a list to read
const ENGLISH = [
  "two", "three", "four", "five", "six", "seven", "eight", "nine", "ten", "eleven", "twelve", "thirteen", "fourteen",
  "fifteen", "sixteen", "seventeen", "eighteen", "nineteen",
];
// biome-ignore format: a list to read
const GERMAN = [
  "zwei", "drei", "vier", "fünf", "sechs", "sieben", "acht", "neun", "zehn", "elf", "zwölf", "dreizehn", "vierzehn",
  "fünfzehn", "sechzehn", "siebzehn", "achtzehn", "neunzehn",
];
const THAI = ["สอง", "สาม", "สี่", "ห้า", "หก", "เจ็ด", "แปด", "เก้า"];
const TENS = {
  en: ["twenty", "thirty", "forty", "fifty", "sixty", "seventy", "eighty", "ninety"],
  de: ["zwanzig", "dreißig", "vierzig", "fünfzig", "sechzig", "siebzig", "achtzig", "neunzig"],
  th: ["สิบ", "ยี่สิบ", ...THAI.slice(1).map((digit) => `${digit}สิบ`)],
};

// biome-ignore format: one row a figure
const OTHERS: [value: number, words: string][] = [
  [2, "twice"],
  [12, "dozen dozens dutzend dutzende"],
  [100, "hundred hundreds hundert hunderte"],
  [1_000, "thousand thousands tausend tausende"],
  [1_000_000, "million millions millionen"],
];

// biome-ignore format: one row a figure
const FACTORS: typeof OTHERS = [
  [2, "doubled doubling verdoppelt verdoppelte verdopplung verdoppelung"],
  [3, "tripled tripling verdreifacht verdreifachte verdreifachung"],
  [0.5, "halved halving halbiert halbierte halbierung"],
];

/** "Tripled" is three times, and not the three of "three sites". */
export const FACTOR_WORDS: ReadonlySet<string> = new Set(FACTORS.flatMap(([, words]) => words.split(" ")));

type Row = [word: string, value: number];

const counted = (words: readonly string[], first: number, step = 1) =>
  words.map((word, at): Row => [word, first + at * step]);

/** The tens, each alone and joined with one to nine. */
const withUnits = (tens: Row[], units: string[], join: (ten: string, unit: string) => string) =>
  tens.flatMap(([ten, value]): Row[] => [
    [ten, value],
    ...counted(units, value + 1).map(([unit, sum]): Row => [join(ten, unit), sum]),
  ]);

const LATIN_ROWS: Row[] = [
  ...counted(ENGLISH, 2),
  ...counted(GERMAN, 2),
  ...withUnits(counted(TENS.en, 20, 10), ["one", ...ENGLISH.slice(0, 8)], (ten, unit) => `${ten}-${unit}`),
  ...withUnits(counted(TENS.de, 20, 10), ["ein", ...GERMAN.slice(0, 8)], (ten, unit) => `${unit}und${ten}`),
  ...[...OTHERS, ...FACTORS].flatMap(([value, words]) => counted(words.split(" "), value, 0)),
];
const THAI_ROWS = [...counted(THAI, 2), ...withUnits(counted(TENS.th, 10, 10), ["เอ็ด", ...THAI], (a, b) => a + b)];

const NUMBER_WORDS: ReadonlyMap<string, number> = new Map([...LATIN_ROWS, ...THAI_ROWS]);

const GERMAN_DIGIT = anyOf(["ein", ...GERMAN]);
const GERMAN_TENS = anyOf(LATIN_ROWS.flatMap(([word, value]) => (value < 100 && /[zß]ig$/.test(word) ? word : [])));
/** "Hundertzwanzig", "fünftausend": German writes them as one word. */
const GERMAN_LARGE = `(?=\\p{L}*(?:hundert|tausend))(?:(${GERMAN_TENS}|${GERMAN_DIGIT})?(tausend))?(?:und)?(?:(${GERMAN_DIGIT})?(hundert))?(?:und)?(${GERMAN_TENS}|${GERMAN_DIGIT})?`;
const WHOLE_GERMAN_LARGE = new RegExp(`^${GERMAN_LARGE}$`, "u");

/** "A hundred and fifty", "two hundred forty" */
const ENGLISH_LARGE = `(?:(?:an?|one|${anyOf(ENGLISH)}) )?hundred (?:and )?(?:${anyOf(TENS.en)})(?:[- ](?:one|${anyOf(ENGLISH.slice(0, 8))}))?`;

/** What a number that is written out amounts to. */
export function numberSaid(word: string): number | undefined {
  const [, many = "", more = ""] = /^(?:(\w+) )?hundred (?:and )?(.+)$/.exec(word) ?? [];
  if (more) return 100 * (NUMBER_WORDS.get(many) ?? 1) + (NUMBER_WORDS.get(more.replace(" ", "-")) ?? 0);
  const value = NUMBER_WORDS.get(word);
  const [, thousands, thousand, hundreds, hundred, rest] = (value === undefined && WHOLE_GERMAN_LARGE.exec(word)) || [];
  if (!thousand && !hundred) return value;
  const of = (said = "ein") => NUMBER_WORDS.get(said) ?? 1;
  return (thousand ? 1_000 * of(thousands) : 0) + (hundred ? 100 * of(hundreds) : 0) + (rest ? of(rest) : 0);
}

/** As in "Dreischichtbetrieb" and "zwölfköpfig". */
const GERMAN_JOINS =
  "schicht|köpfig|jährig|stufig|fach|mal|sprachig|monatig|wöchig|tägig|stündig|minütig|seitig|teilig|stunden|tage|wochen|monats|jahres|minuten|personen|mann|bett|zimmer|ergruppe|erteam";
/** Thai has no spaces, and these words begin like a number: สามารถ, สามัญ, ห้าง, ห้าม, เก้าอี้. */
const THAI_LOOKALIKES = "สามา|สามั|สามี|ห้าง|ห้าม|เก้าอี้";

const wordsOf = (rows: Row[]) => anyOf(rows.map(([word]) => word));

export const NUMBER_WORD = `(?<![a-zäöüß])(?:${ENGLISH_LARGE}|${wordsOf(LATIN_ROWS)}|${GERMAN_LARGE.replace(/\((?!\?)/g, "(?:").replace("\\p{L}", "[a-zäöüß]")})(?=${GERMAN_JOINS}|[^a-zäöüß]|$)|(?<!หนึ่งใน)(?!${THAI_LOOKALIKES})(?:${wordsOf(THAI_ROWS)})`;

const LARGE = "hundred|thousand|million|billion|hundert|tausend|Million|Milliarde";
/** "Eight to ten" stays in words as a whole. */
const COUNT = new RegExp(
  `(?<=[\\p{L},] )(?<!\\b(?:to|or|bis|oder|(?:${LARGE})(?: and| und)?) )[a-zäöüß-]{3,20}(?= (?!${LARGE}|one\\b)(\\p{L}+))`,
  "gu",
);
const TWO_DIGITS = { en: /(?:ten|teen|eleven|twelve|ty(?:-\w+)?)$/, de: /(?:zehn|elf|zwölf|[zß]ig)$/ };

/** "Trained sixty colleagues" as "Trained 60 colleagues": the eye and hiring software both look for digits. */
export function inDigits(text: string, language: LanguageCode): string {
  if (language === "th") return text;
  return text.replace(COUNT, (word, next: string) => {
    const count = TWO_DIGITS[language].test(word) && !NUMBER_WORDS.has(next) && NUMBER_WORDS.get(word);
    return count ? String(count) : word;
  });
}
