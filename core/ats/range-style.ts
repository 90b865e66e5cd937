import type { Period } from "../reading/reading";
import { ATS_DATE, ATS_END, ATS_MONTHS, ATS_RANGE, type DateValue } from "../text/dates";
import { anyOf } from "../text/plain";

export interface RangeStyle {
  count: number;
  yearOnly: number;
  /** How many of the three ways of writing (month name, month number, year alone) are in use. */
  formats: number;
}

const YEAR_ALONE = /^(?:พ\.ศ\.\s*)?\d{4}$/;
const HAS_MONTH_NAME = new RegExp(`^(?:${anyOf(ATS_MONTHS)})|[\\u0e00-\\u0e7f]`, "i");

/** How the date ranges of a text are written. The periods that were read from it may stand in columns, cut into two lines. */
export function rangeStyle(text: string, read: readonly Period[] = []): RangeStyle {
  const whole = joinWrappedColumns(joinBrokenRanges(text));
  const formats = [...withPresent(whole).matchAll(ATS_RANGE)].map(([, start = ""]) => {
    if (YEAR_ALONE.test(start)) return "year";
    return HAS_MONTH_NAME.test(start) ? "month-name" : "numeric";
  });
  const monthOf = ({ y, m }: DateValue) => (y ?? 0) * 12 + (m ?? 0);
  const ranges = read.filter(({ start, end }) => end.present || monthOf(start) < monthOf(end));
  const isCut = ranges.length > formats.length;
  return {
    count: isCut ? ranges.length : formats.length,
    yearOnly: isCut
      ? ranges.filter(({ start }) => !start.m).length
      : formats.filter((format) => format === "year").length,
    formats: new Set(formats).size,
  };
}

const YEAR = /(?<!\d)(?:19|20|25)\d\d(?!\d)/g;
const YEARS_OF_A_CAREER = 3;

/** Dates in a narrow column, "2004 –" above "2012", are there, but no ranges on a line. */
export const tellsYears = (text: string): boolean => new Set(text.match(YEAR)).size >= YEARS_OF_A_CAREER;

const OPEN_RANGE = new RegExp(
  `^([^\\S\\n]*)(?:seit|ab|ตั้งแต่)\\s+(${ATS_DATE})(?!\\s*(?:[-–—~\\d]|bis|(?:จน)?ถึง))`,
  "gim",
);

/** "seit 03/2020" at the head of a line is how German says "03/2020 – present". */
export function withPresent(text: string): string {
  return text.replace(OPEN_RANGE, "$1$2 – heute");
}

/** Joins the ranges that a line break cut behind their dash. */
function joinBrokenRanges(text: string): string {
  return text.replace(/([-–—]|\b(?:to|bis)\b)[^\S\n]*\n\s*/gi, "$1 ");
}

/** A dash, the next column's text, then the end date on the following line. A range that is whole already stays. */
const END_ON_NEXT_LINE = new RegExp(
  `(${ATS_DATE})\\s*([-–—])[^\\S\\n]{2,}(?!\\s|${ATS_END})([^\\n]*)\\n\\s*(${ATS_END})(?![\\p{L}\\p{N}])`,
  "giu",
);

/** Puts the end date back beside its start where a narrow date column had wrapped. */
function joinWrappedColumns(text: string): string {
  return text.replace(END_ON_NEXT_LINE, "$1 $2 $4   $3");
}
