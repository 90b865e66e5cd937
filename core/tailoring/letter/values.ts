// The sum, the date or the hours that an answer gives, as a letter writes them. Where it gives none for certain they are
// "": what was said around them is talk, and no letter prints it.
import { clausesOf } from "../../evidence/topics";
import { BUDDHIST_ERA, MONTH_NUMBERS, MONTHS } from "../../text/calendar";
import type { LanguageCode } from "../../text/language";
import { dateIn, LOCALES } from "../../text/local-dates";
import { uncapitalised } from "../../wording/rule";

export type Wish = "salary" | "pay" | "start" | "notice" | "hours";

/** Where and how the letter is read. */
export interface Reader {
  language: LanguageCode;
  /** In English; "" where the posting names none. */
  country: string;
  advert: string;
}

const MONTH_FIRST = /^(?:United States|USA|Canada|Philippines)$/;

/** "December 28, 2026" in the United States, "28 December 2026" elsewhere. */
export const dayIn = ({ language, country }: Pick<Reader, "language" | "country">, date: Date, parts: DateParts) =>
  language === "en" && MONTH_FIRST.test(country)
    ? date.toLocaleDateString("en-US", parts)
    : dateIn(language, date, parts);

type DateParts = Pick<Intl.DateTimeFormatOptions, "day" | "month" | "year" | "timeZone">;

const WANTS =
  /(?<!\p{L})(?:want|like|expect\p{L}*|hop(?:e|ing)|less than|under|at least|would|möchte|würde|hätte|wünsch\p{L}*|stelle|unter|mindestens|lieber|höchstens)(?!\p{L})|['’]d(?!\p{L})|อยาก|ต้องการ|ขอ/iu;
/** "I'm on 44 now. I'd want 47": what somebody has is not what they ask for. */
const HAS =
  /(?<!\p{L})(?:now|currently|at the moment|today|(?:I am|I['’]m) on|(?:make|earn)(?:ed)?|jetzt|derzeit|zurzeit|aktuell|verdien\p{L}*|bekomme|krieg\p{L}*)(?!\p{L})|ตอนนี้|ปัจจุบัน/iu;

const wished = (clauses: readonly string[]) => {
  const wanted = clauses.filter((clause) => WANTS.test(clause));
  return wanted.length ? wanted : clauses.filter((clause) => !HAS.test(clause));
};
const standing = (clauses: readonly string[]) => {
  const had = clauses.filter((clause) => HAS.test(clause));
  return had.length ? had : clauses.filter((clause) => !WANTS.test(clause));
};

/** The one thing that they give; "" where they give none or several. The longer of two says both. */
function onlyOne(clauses: readonly string[], found: (clause: string) => string[]): string {
  const values = [...new Set(clauses.flatMap(found))];
  const whole = values.filter((one) => !values.some((other) => other !== one && other.includes(one)));
  return whole.length === 1 ? (whole[0] ?? "") : "";
}

const matches = (pattern: RegExp) => (clause: string) => (clause.match(pattern) ?? []).map((one) => one.trim());

const CODE = "CHF|EUR|GBP|USD|KES|Rs\\.?";
const NUMBER = "\\d[\\d.,’']*(?<=\\d)";
const MONEY = new RegExp(
  `(?:\\p{Sc} ?|(?:${CODE}) ?)?${NUMBER}(?: ?(?:-|–|to|bis|ถึง) ?\\p{Sc}?${NUMBER})?(?: ?(?:k|lakhs?|LPA|\\p{Sc}|${CODE}|Euro|Franken|บาท)(?!\\p{L}))?(?: (?:an?|per|pro|die|im) (?:hour|week|month|year|Stunde|Monat|Jahr))?`,
  "giu",
);
const HAS_UNIT = new RegExp(`\\p{Sc}|${CODE}|lakh|LPA|Euro|Franken|บาท|\\dk`, "iu");

/** Who says "3.500" means the money of the place. */
const MONEY_OF: [country: RegExp, currency: string][] = [
  [/^(?:United States|Canada|Australia|New Zealand|Singapore)$/, "$"],
  [/^United Kingdom$/, "£"],
  [/^(?:Germany|Austria|Ireland|Italy|Luxembourg|France|Spain|Netherlands|Belgium|Portugal)$/, "€"],
  [/^Switzerland$/, "CHF"],
  [/^Thailand$/, "บาท"],
  [/^India$/, "₹"],
  [/^Kenya$/, "KES"],
  [/^South Africa$/, "R"],
];
const IN_ADVERT = /\p{Sc}|\b(?:CHF|EUR|GBP|USD|KES|Euro)\b|บาท/u;
const IN_FRONT = /^\p{Sc}$|^R$/u;

const amountOf = (written: string) => Number(written.replace(/\D/g, ""));
const THOUSAND = 1000;
const LEAST_IN_FULL = 10_000;
/** From half of what the advert offers to twice that. */
const NEAR = 2;

/** Where the advert offers 55,000, "56" is 56,000. */
function inFull(sum: string, { advert, language }: Reader): string {
  const full = Number(sum) * THOUSAND;
  const offered = (advert.match(/\d{1,3}[.,’' ]?\d{3}(?!\d)/g) ?? [])
    .map(amountOf)
    .filter((one) => one >= LEAST_IN_FULL);
  const isMeant = offered.some((one) => full * NEAR >= one && full <= one * NEAR);
  return /^\d{2,3}$/.test(sum) && isMeant ? full.toLocaleString(LOCALES[language]) : sum;
}

function withCurrency(sum: string, reader: Reader): string {
  if (!sum || HAS_UNIT.test(sum)) return sum;
  const { advert, country, language } = reader;
  const [named] = IN_ADVERT.exec(advert) ?? [];
  const currency = named ?? MONEY_OF.find(([place]) => place.test(country))?.[1] ?? "";
  const full = sum.replace(/^\d+(?![\d.,’'])/, (number) => inFull(number, reader));
  if (!currency) return full;
  if (language === "en" || currency === "CHF") return `${currency}${IN_FRONT.test(currency) ? "" : " "}${full}`;
  return full.replace(/^[\d.,’' –-]*\d/, (number) => `${number} ${currency}`);
}

const NAME_OF_MONTH = MONTHS.flat()
  .toSorted((one, other) => other.length - one.length)
  .flatMap((name) => (name.length > 2 ? name.replaceAll(".", "\\.") : []))
  .join("|");
const DAY = "(\\d{1,2}|first)(?:st|nd|rd|th|\\.)?\\s?";
const DATES = [
  new RegExp(`(?<!\\d)${DAY}(?:of )?(${NAME_OF_MONTH})(?!\\p{Ll}|\\p{Lu})(?:,? ((?:20|25)\\d\\d))?`, "giu"),
  new RegExp(`(?<!\\p{L})()(${NAME_OF_MONTH})(?!\\p{Ll}|\\p{Lu})(?:,? ((?:20|25)\\d\\d))?`, "giu"),
] as const;
const MONTH_THEN_DAY = new RegExp(`(?<!\\p{L})(${NAME_OF_MONTH})\\.? (\\d{1,2})(?:st|nd|rd|th)?(?!\\d)`, "giu");
const IN_NUMBERS = /(?<!\d)(\d{1,2})\.(\d{1,2})\.(20\d\d)?/g;
const AT_ONCE = /(?<!\p{L})(?:immediately|straight away|right away|tomorrow|sofort|morgen)(?!\p{L})|ทันที|พรุ่งนี้/iu;
const IMMEDIATELY: Record<LanguageCode, string> = { en: "immediately", de: "sofort", th: "ทันที" };

function datesIn(reader: Reader) {
  const written = (day: string, month: number, year = "") => {
    const inYear = Number(year) || 2000;
    const date = new Date(Date.UTC(inYear > 2500 ? inYear - BUDDHIST_ERA : inYear, month - 1, Number(day) || 1));
    return dayIn(reader, date, {
      ...(day && { day: "numeric" }),
      month: "long",
      ...(year && { year: "numeric" }),
      timeZone: "UTC",
    });
  };
  const monthOf = (name: string) => MONTH_NUMBERS.get(name.toLowerCase()) ?? 0;
  return (clause: string): string[] => {
    // "may" and "march" are words of other kinds too.
    const text = clause
      .replace(IN_NUMBERS, (_, day, month, year = "") => `${day} ${MONTHS[month - 1]?.[0] ?? ""} ${year}`)
      .replace(MONTH_THEN_DAY, "$2 $1");
    const [withDay, bare] = DATES.map((pattern) => [...text.matchAll(pattern)]);
    const found = withDay?.length
      ? withDay
      : (bare ?? []).filter(([, , name = ""]) => !/^\p{Ll}/u.test(name) || /\p{Lo}/u.test(name));
    return found.map(([, day = "", name = "", year]) => written(/^first$/i.test(day) ? "1" : day, monthOf(name), year));
  };
}

const LASTING =
  /(?:\d+|an?|one|two|three|four|six|eine?n?|zwei|drei|vier|sechs) (?:calendar )?(?:weeks?|months?|days?|Wochen?|Monate?n?|Tagen?)(?: (?:to|zum) (?:the )?(?:end of (?:the )?(?:month|quarter)|Monatsende|Quartalsende))?|\d+ (?:วัน|สัปดาห์|เดือน)/giu;
const HOURS =
  /(?:(?:höchstens|maximal|mindestens|etwa|rund|up to|at most|at least|around|about) )?(?<![\d.:,])\d{2}(?: ?(?:-|–|to|bis) ?\d{2})?(?: ?(?:%|Prozent|percent|hours?|Stunden)(?: (?:a|per|pro|die|in der) (?:week|Woche))?)?(?![\d:]| ?Uhr| Jahre)/giu;
/** "80 Prozent wären mir lieber als 100" wishes for 80. */
const PREFERRED_TO = / (?:lieber|eher|besser|rather|better|instead) (?:als|than|of) .*$/iu;

/** "Zum 1. September" ends no sentence at its dot; Thai sets no more than a space between what is and what is wished. */
const clausesIn = (answer: string) =>
  clausesOf(answer.replace(/(?<=\d\.) (?=\p{Lu})/gu, "\u00a0")).flatMap((clause) =>
    clause.replace(PREFERRED_TO, "").split(/ (?=อยาก|ต้องการ|ขอ|ตอนนี้|ปัจจุบัน)/),
  );

export function valueIn(answer: string, wish: Wish, reader: Reader): string {
  const clauses = clausesIn(answer);
  switch (wish) {
    case "salary":
      return withCurrency(onlyOne(wished(clauses), matches(MONEY)), reader);
    case "pay":
      return withCurrency(onlyOne(standing(clauses), matches(MONEY)), reader);
    case "hours":
      return onlyOne(wished(clauses), matches(HOURS));
    case "start":
      return onlyOne(clauses, datesIn(reader)) || (AT_ONCE.test(answer) ? IMMEDIATELY[reader.language] : "");
    case "notice": {
      // "Two months, they may agree on 45 days"
      const first = clauses.find((clause) => clause.search(LASTING) >= 0) ?? "";
      return uncapitalised(onlyOne([first], matches(LASTING)));
    }
  }
}
