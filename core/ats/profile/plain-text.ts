import { ATS_MONTHS, ATS_PRESENT } from "../dates";
import { anyOf } from "../text";

// Older Thai fonts keep shifted forms of these signs under private codes from U+F700 on; files made with them carry
// those codes in their text.
const THAI_SHIFTED_FROM = 0xf700;
const THAI_SHIFTED = "ฐิีึื่้๊๋์่้๊๋์ญัํ็่้๊๋์ฺุู";
/** No Thai word begins with one of these; a space before them comes from the gap that a shifted sign left. */
const SPACE_INSIDE_THAI = /(?<=[\u0e01-\u0e4e]) (?=[\u0e30-\u0e3a\u0e45\u0e47-\u0e4e])/g;
/** Headings set with wide letters: "S K I L L S", words three spaces apart. */
const SPACED_LETTERS = /^\s*\p{L}(?: {1,2}\p{L}| {3,}\p{L}(?= \p{L}))+\s*$/gmu;
const PRIVATE_GLYPH = /[\uE000-\uF8FF\uFFFD]/g;

/** The text as a person sees it: Thai signs in their place, icons as the gaps they are. */
export function withoutFontCodes(text: string): string {
  return text
    .replace(/[\uF700-\uF71A]/g, (code) => THAI_SHIFTED[code.charCodeAt(0) - THAI_SHIFTED_FROM] ?? "")
    .replace(/\u0e4d\u0e32/g, "\u0e33")
    .replace(SPACE_INSIDE_THAI, "")
    .replace(PRIVATE_GLYPH, "   ")
    .replace(SPACED_LETTERS, (line) =>
      line
        .trim()
        .split(/ {3,}/)
        .map((word) => word.replace(/ /g, ""))
        .join(" "),
    )
    .normalize("NFC");
}

const SLASHED_DATE = /\b(\d{1,2})\/(\d{1,2})\/((?:19|20)\d\d)\b/g;

/** Dates like 01/09/2019 as 2019-09-01, where another date of the text shows which number is the day. */
export function withClearDates(text: string): string {
  const dates = [...text.matchAll(SLASHED_DATE)];
  const dayFirst = dates.some(([, first]) => Number(first) > 12);
  const monthFirst = dates.some(([, , second]) => Number(second) > 12);
  if (dayFirst === monthFirst) return text;
  return text.replace(SLASHED_DATE, (_, first: string, second: string, year: string) => {
    const [day, month] = dayFirst ? [first, second] : [second, first];
    return [year, month.padStart(2, "0"), day.padStart(2, "0")].join("-");
  });
}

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

function commonYear(year: string): string {
  const number = Number(year);
  return String(number > 2400 ? number - BUDDHIST_ERA : number);
}

function monthOf(first: number, mark: string, second: number, year: string): string {
  if (mark === "." || first > 12 || first === second) return `${second}/${year}`;
  return second > 12 ? `${first}/${year}` : year;
}

function century(year: string): string {
  return (Number(year) > 50 ? "19" : "20") + year;
}
