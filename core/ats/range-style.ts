import { ATS_DATE, ATS_END, ATS_MONTHS, ATS_RANGE } from "./dates";
import { anyOf } from "./text";

export interface RangeStyle {
  count: number;
  yearOnly: number;
  /** How many of the three ways of writing (month name, month number, year alone) are in use. */
  formats: number;
}

const STARTS_WITH_MONTH = new RegExp(`^(?:${anyOf(ATS_MONTHS)})`, "i");

/** How the date ranges of a text are written. */
export function rangeStyle(text: string): RangeStyle {
  const formats = [...text.matchAll(ATS_RANGE)].map(([, start = ""]) => {
    if (STARTS_WITH_MONTH.test(start)) return "month-name";
    return /^\d{4}$/.test(start) ? "year" : "numeric";
  });
  return {
    count: formats.length,
    yearOnly: formats.filter((format) => format === "year").length,
    formats: new Set(formats).size,
  };
}

/** Joins the ranges that a line break cut behind their dash. */
export function joinBrokenRanges(text: string): string {
  return text.replace(/([-–—]|\b(?:to|bis)\b)[^\S\n]*\n\s*/gi, "$1 ");
}

/** A dash, the next column's text, then the end date on the following line. A range that is whole already stays. */
const END_ON_NEXT_LINE = new RegExp(
  `(${ATS_DATE})\\s*([-–—])[^\\S\\n]{2,}(?!\\s|${ATS_END})([^\\n]*)\\n\\s*(${ATS_END})(?![\\p{L}\\p{N}])`,
  "giu",
);

/** Puts the end date back beside its start where a narrow date column had wrapped. */
export function joinWrappedColumns(text: string): string {
  return text.replace(END_ON_NEXT_LINE, "$1 $2 $4   $3");
}
