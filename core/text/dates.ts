import { ATS_PRESENT, BUDDHIST_ERA, MONTH_NUMBERS, MONTHS } from "./calendar";
import { anyOf } from "./plain";
import { isThai } from "./thai";

/** A month is null when only the year is known; a present value has neither. */
export type DateValue = { y: number; m: number | null; present: false } | { y: null; m: null; present: true };

/** To compare dates by: what lasts to date ends last. `unknown` stands for a month that was not named. */
export const monthsOf = ({ y, m, present }: DateValue, unknown: number) =>
  present ? Number.POSITIVE_INFINITY : 12 * y + (m ?? unknown);

const MONTH_NAMES = [...MONTH_NUMBERS.keys()];
const THAI_MONTHS = anyOf(MONTH_NAMES.filter(isThai));
export const ATS_MONTHS = MONTH_NAMES.filter((name) => !isThai(name));

const YEAR = "(?:19|20)\\d\\d";
const MONTH = "(?:1[0-2]|0?[1-9])";
const DAY = "(?:[0-2]?\\d|3[01])";
/** A year as Thailand counts. Alone it could be an amount, which has its unit behind it, or part of a phone number. */
const THAI_YEAR = "(?:พ\\.ศ\\.\\s*)?25[0-8]\\d(?!\\d|,\\d|\\s*[a-zäöü%])";
const THAI_MONTH_AND_YEAR = `(?:${DAY}\\s+)?(?:${THAI_MONTHS})\\.?\\s*(?:${THAI_YEAR}|${YEAR}|\\d\\d(?!\\d))`;
const THAI_YEAR_ALONE = `(?<!\\d|(?:^|\\D)\\d{1,3}[ -])${THAI_YEAR}`;

/** A date inside text. It sets no word boundaries, so it is also found inside a longer word or number. */
export const ATS_DATE = `(?:${[
  `(?:${anyOf(ATS_MONTHS)})\\.?\\s+${YEAR}`,
  `${DAY}\\.${MONTH}\\.${YEAR}`,
  `${MONTH}[./-]${YEAR}`,
  `${YEAR}[./-]${MONTH}`,
  YEAR,
  THAI_MONTH_AND_YEAR,
  `${MONTH}/${THAI_YEAR}`,
  THAI_YEAR_ALONE,
].join("|")})`;
/** "2018 – Datenanalyst" does not last to date. */
export const ATS_END = `(?:${ATS_DATE}|(?:${anyOf(ATS_PRESENT)})(?![a-zà-ÿ]))`;
const TO = "(?:[-–—~]|to|bis|until|(?:จน)?ถึง)";
const RANGE = `(${ATS_DATE})\\s*${TO}\\s*(${ATS_END})`;
/** Every date range of a text: start text and end text are captured. */
export const ATS_RANGE = new RegExp(RANGE, "gi");

const MONTH_FIRST = new RegExp(`^(?:${DAY}\\.(?=\\d+\\.))?(${MONTH})[./-](${YEAR})$`);
const YEAR_FIRST = new RegExp(`^(${YEAR})[./-](${MONTH})$`);
const NAMED_MONTH = new RegExp(`^([a-zà-ÿ]+)\\.?\\s+(${YEAR})$`);
const YEAR_ALONE = new RegExp(`^${YEAR}$`);
const THAI_DATE = new RegExp(`^(?:${THAI_MONTH_AND_YEAR}|(?:${MONTH}/)?${THAI_YEAR})$`);

export function atsParseDate(value: unknown): DateValue | null {
  const text = String(value ?? "")
    .trim()
    .toLowerCase();
  if (ATS_PRESENT.includes(text)) return { y: null, m: null, present: true };

  const monthFirst = MONTH_FIRST.exec(text);
  if (monthFirst) return dateOf(monthFirst[2], monthFirst[1]);
  const yearFirst = YEAR_FIRST.exec(text);
  if (yearFirst) return dateOf(yearFirst[1], yearFirst[2]);
  const named = NAMED_MONTH.exec(text);
  const month = named && monthNumber(named[1] ?? "");
  if (named && month) return dateOf(named[2], month);
  if (YEAR_ALONE.test(text)) return dateOf(text, null);
  return THAI_DATE.test(text) ? thaiDateOf(text) : null;
}

function dateOf(year: string | undefined, month: string | number | null | undefined): DateValue {
  return { y: Number(year), m: month ? Number(month) : null, present: false };
}

/** "มีนาคม 2563", "06/2559"; "ม.ค. 62" is short for 2562. */
function thaiDateOf(text: string): DateValue {
  const written = Number(/\d+$/.exec(text)?.[0]);
  const year = written < 100 ? written + 2500 : written;
  const named = MONTHS.findIndex((names) => names.some((name) => text.includes(name))) + 1;
  return dateOf(String(year > 2400 ? year - BUDDHIST_ERA : year), named || /^(\d+)\//.exec(text)?.[1]);
}

function monthNumber(word: string): number | undefined {
  return MONTH_NUMBERS.get(word) ?? MONTH_NUMBERS.get(word.slice(0, 4)) ?? MONTH_NUMBERS.get(word.slice(0, 3));
}

/** Hyphens inside dates, which must not cut a range in two. */
const HYPHENATED_DATE = new RegExp(`(${YEAR})-(${MONTH})(?!\\d)|(?<!\\d)(${MONTH})-(${YEAR})`, "g");

export function atsParseRange(value: unknown): { start: DateValue; end: DateValue | null } | null {
  const parts = String(value ?? "")
    .replace(HYPHENATED_DATE, (_, y1, m1, m2, y2) => `${m1 ?? m2}/${y1 ?? y2}`)
    .split(/[-–—~]|\b(?:to|bis|until)\b|(?:จน)?ถึง/i)
    .map((part) => part.trim())
    .filter(Boolean);
  const start = atsParseDate(parts[0]);
  if (!start || start.present) return null;
  return { start, end: parts.length > 1 ? atsParseDate(parts.at(-1)) : null };
}

/** "2564", "ม.ค. 62": whether a text counts its years as Thailand does. */
export const countsBuddhistYears = (text: string): boolean =>
  /(?<!\d)2[45]\d\d(?!\d)|[\u0e00-\u0e7f]\.? ?\d\d(?!\d)/.test(text);

/** The one form in which the app prints dates: "03/2021", "2018", "Present". */
export function atsFormatDate(date: DateValue | null | undefined): string {
  if (!date) return "";
  if (date.present) return "Present";
  return date.m ? `${String(date.m).padStart(2, "0")}/${date.y}` : String(date.y);
}

/** The same in the years of somebody who counts as Thailand does: "03/2564". */
export const inBuddhistYears = (date: DateValue | null): string =>
  atsFormatDate(date?.present === false ? { ...date, y: date.y + BUDDHIST_ERA } : date);
