/*
 * Rewrites the dates of a résumé into a few plain forms, such as 2019-09 or 9/2019. The work has
 * two levels: one function needs the whole text, because the proof that days come first may stand
 * on another line, and the other takes a single line. The year-month-day form that the first
 * produces is one that the second cuts down to year and month. The second is a chain of
 * replacements in which each step works on the result of the one before, so their order matters.
 */
import { ATS_MONTHS, ATS_PRESENT } from "../dates";
import { anyOf } from "../text";

const SLASHED_DATE = /\b(\d{1,2})\/(\d{1,2})\/((?:19|20)\d\d)\b/g;

/** Dates like 01/09/2019 as 2019-09-01, where another date of the text shows which number is the day. */
export function withClearDates(text: string): string {
  const dates = [...text.matchAll(SLASHED_DATE)];
  const dayFirst = dates.some(([, first]) => Number(first) > 12);
  const monthFirst = dates.some(([, , second]) => Number(second) > 12);
  // Equal flags mean no proof (both false) or contradicting proof (both true), and the text stays
  // as it is. With 13/09/2019 elsewhere, 01/09/2019 becomes 2019-09-01.
  if (dayFirst === monthFirst) return text;
  return text.replace(SLASHED_DATE, (_, first: string, second: string, year: string) => {
    const [day, month] = dayFirst ? [first, second] : [second, first];
    return [year, month.padStart(2, "0"), day.padStart(2, "0")].join("-");
  });
}

/**
 * The order is the calendar's: thaiMonth takes the position in this list as the number of the
 * month.
 */
const THAI_MONTHS = [
  ["มกราคม", "ม.ค."],
  ["กุมภาพันธ์", "ก.พ."],
  ["มีนาคม", "มี.ค."],
  ["เมษายน", "เม.ย."],
  ["พฤษภาคม", "พ.ค."],
  ["มิถุนายน", "มิ.ย."],
  ["กรกฎาคม", "ก.ค."],
  ["สิงหาคม", "ส.ค."],
  ["กันยายน", "ก.ย."],
  ["ตุลาคม", "ต.ค."],
  ["พฤศจิกายน", "พ.ย."],
  ["ธันวาคม", "ธ.ค."],
];
const BUDDHIST_ERA = 543;
const THAI_DATE = new RegExp(`(${anyOf(THAI_MONTHS.flat())})\\s*(?:พ\\.ศ\\.\\s*)?(\\d{4})`, "g");
/** Only beside a dash or after the era's name; elsewhere such a number counts something. */
const BUDDHIST_YEAR = /(?:พ\.ศ\.\s*|(?<=[-–—]\s*))(2[45]\d\d)(?!\d)|(?<!\d)(2[45]\d\d)(?=\s*[-–—])/g;

const YEAR = "(?:19|20)\\d\\d";
const MONTH_WORD = anyOf([...ATS_MONTHS, "mär"]);
const DAY_BEFORE_MONTH = new RegExp(`\\b\\d{1,2}(?:st|nd|rd|th|\\.)?\\s+(?=(?:${MONTH_WORD})\\.?\\s+${YEAR})`, "gi");
const DAY_AFTER_MONTH = new RegExp(`\\b(${MONTH_WORD})\\.?\\s+\\d{1,2}(?:st|nd|rd|th)?,\\s*(?=${YEAR})`, "gi");
const FULL_DATE = new RegExp(`\\b(\\d{1,2})([./])(\\d{1,2})\\2(${YEAR})`, "g");
const ISO_DATE = new RegExp(`\\b(${YEAR}-\\d\\d)-\\d\\d\\b`, "g");
/**
 * "03/15 - 04/18" becomes "03/2015 - 04/2018". A word for the present is only looked at, not
 * consumed, so it stays in the line.
 */
const SHORT_YEARS = new RegExp(
  `(?<![\\d./])(\\d{1,2})/(\\d\\d)(\\s*[-–—]\\s*)(?:(\\d{1,2})/(\\d\\d)(?![\\d/])|(?=${anyOf(ATS_PRESENT)}))`,
  "gi",
);
const SINCE = new RegExp(
  `\\b(?:since|seit|ab)\\s+((?:(?:${MONTH_WORD})\\.?\\s+|\\d{1,2}[./])?${YEAR})|ตั้งแต่\\s*(\\S*${YEAR})`,
  "gi",
);

/** The dates of a line in forms that the date patterns know. What a form leaves open (day or month first) stays open. */
export function withPlainDates(line: string): string {
  // SINCE comes last because it knows only years from 1900 to 2099: "ตั้งแต่ ก.พ. 2558" must first
  // become "ตั้งแต่ 2/2015" before it can turn into "2/2015 – present".
  return line
    .replace(THAI_DATE, (_, month, year) => `${thaiMonth(month)}/${commonYear(year)}`)
    .replace(BUDDHIST_YEAR, (_, last, first) => commonYear(last ?? first))
    .replace(ISO_DATE, "$1")
    .replace(FULL_DATE, (_, first, mark, second, year) => monthOf(Number(first), mark, Number(second), year))
    .replace(DAY_BEFORE_MONTH, "")
    .replace(DAY_AFTER_MONTH, "$1 ")
    .replace(/\bmär\b\.?(?=\s)/gi, "März")
    .replace(SHORT_YEARS, (_, m1, y1, dash, m2, y2) => `${m1}/${century(y1)}${dash}${m2 ? `${m2}/${century(y2)}` : ""}`)
    .replace(SINCE, (_, date, thaiDate) => `${date ?? thaiDate} – present`);
}

function thaiMonth(name: string): number {
  return THAI_MONTHS.findIndex((names) => names.includes(name)) + 1;
}

/**
 * 2562 becomes 2019, while a year up to 2400 is taken as already common.
 */
function commonYear(year: string): string {
  const number = Number(year);
  return String(number > 2400 ? number - BUDDHIST_ERA : number);
}

/**
 * "5.4.2019" gives 4/2019, as dots put the day first. "05/04/2019" could be either month, so only
 * 2019 is kept.
 */
function monthOf(first: number, mark: string, second: number, year: string): string {
  if (mark === "." || first > 12 || first === second) return `${second}/${year}`;
  return second > 12 ? `${first}/${year}` : year;
}

/**
 * 51 to 99 fall in the 1900s, 00 to 50 in the 2000s.
 */
function century(year: string): string {
  return (Number(year) > 50 ? "19" : "20") + year;
}
