// Dates as people say them: "from June two thousand twelve until the October".
import { ATS_PRESENT, MONTH_NUMBERS } from "../text/calendar";
import type { LanguageCode } from "../text/language";
import { numbersIn, withDigits } from "./numbers";

/** A month, a year, or both. */
interface SpokenDate {
  /**
   * The stretch exactly as it stands in the source, so index plus its length is where the date
   * ends. whenIn cuts the text by that.
   */
  text: string;
  index: number;
  month?: string;
  year?: { text: string; value: number };
}

/** Also by the Thai calendar. */
export const isYear = (value: number) => (value >= 1940 && value < 2100) || (value >= 2483 && value < 2643);

/** People say "เมษา" for "เมษายน". */
const withShort = (name: string) => [name, name.replace(/(?:ยน|คม|พันธ์)$/, "")];

/**
 * A pattern takes the first alternative that fits, so longer names go first: with "เมษา" ahead of
 * "เมษายน" the match would end early and leave "ยน" behind.
 */
const names = (words: Iterable<string>) => [...words].sort((one, other) => other.length - one.length).join("|");
/** "You may": a month is said with what leads to it, or with its year. */
const MONTH = new RegExp(
  `(?<![\\p{L}\\p{M}])(?!may\\b(?<!(?:in|from|since|until|till|to|last|of|early|late) may)(?! (?:\\d|twenty|nineteen|two thousand)))(?:${names(
    [...MONTH_NUMBERS.keys()].filter((name) => name.length > 2),
  )})(?![\\p{L}\\p{M}])|${names([...MONTH_NUMBERS.keys()].filter((name) => name > "ก" && name.length > 4).flatMap(withShort))}`,
  "giu",
);
/**
 * Each blank counts as one of the five: " of the " uses them all. Nothing at all between month and
 * year fits too.
 */
const BETWEEN = /^(?:\s|,|of|\/|\.|the|ปี|พ\.ศ\.){0,5}$/i;

export function datesIn(text: string): SpokenDate[] {
  const years = numbersIn(text).filter(({ value }) => isYear(value));
  // The second pattern finds months in figures, but only before a four-digit year: "06" in
  // "12.06.2012", and nothing in "13/2012".
  const months = [...text.matchAll(MONTH), ...text.matchAll(/(?<!\d)(?:0?[1-9]|1[0-2])(?=[/.]\d{4}(?!\d))/g)].map(
    ({ 0: month, index }) => ({ month, index }),
  );
  // A month takes the first year behind it with only filler between. In "May 2018" the month ends
  // at 3, the year starts at 4, and the date's text becomes all eight characters. In "June and
  // July 2012" only July gets the year, as "and" is no filler.
  const withMonth = months.map(({ month, index }): SpokenDate => {
    const end = index + month.length;
    const year = years.find((one) => one.index >= end && BETWEEN.test(text.slice(end, one.index)));
    if (!year) return { text: month, index, month };
    return { text: text.slice(index, year.index + year.text.length), index, month, year };
  });
  // A year already joined to its month must not count again, or "May 2018" would look like two
  // dates and whenIn would make a period of it.
  const alone = years.filter((year) => !withMonth.some((date) => date.year?.text === year.text && covers(date, year)));
  // Named months, months in figures and lone years were gathered apart. whenIn needs them in the
  // order they were said.
  return [...withMonth, ...alone.map((year): SpokenDate => ({ text: year.text, index: year.index, year }))].sort(
    (one, other) => one.index - other.index,
  );
}

const covers = ({ index, text }: SpokenDate, at: { index: number }) =>
  at.index >= index && at.index < index + text.length;

const ENDS = /(?:until|till|to|left|bis|ถึง|จนถึง)[\s\p{L}]{0,8}$/iu;

const TO: Readonly<Record<LanguageCode, string>> = { en: "to", de: "bis", th: "ถึง" };

/**
 * Matches a whole run of such words right before a date, so "since early " is taken in one piece.
 */
const LEADS =
  /(?:(?<![\p{L}\p{M}])(?:from|since|between|in|until|till|to|around|about|roughly|early|late|mid|the|end|beginning|start|of|summer|spring|autumn|winter|von|vom|seit|ab|im|zwischen|bis|etwa|ungefähr|anfang|mitte|ende|sommer|herbst|frühjahr|ungefähr|ca\.?)\s+|(?:ตั้งแต่|ช่วง|ประมาณ|เดือน|ต้น|ปลาย|ปี)\s*)+$/iu;
const TO_DATE = new RegExp(
  `^\\s*(?:until|till|to|bis|-|–|and|und|ถึง|จนถึง)\\s*(?:${names(ATS_PRESENT)})(?![\\p{L}\\p{M}])`,
  "iu",
);

/** "Since ninety-six" is 1996. */
const SINCE = /(?<!\p{L})(?:since|from|seit|ab|von) $/iu;
/**
 * With these behind it the number is an amount: "from sixty people" is not 1960. One other word
 * may stand between.
 */
const COUNTS_TIME = /^ (?:\p{L}+ )?(?:years?|months?|weeks?|days?|jahre?n?|monate?n?|wochen|tagen?|uhr|people|leute)/iu;
/**
 * Changes only the first number from 50 to 99 that directly follows such a word: 96 gives 1,900 +
 * 96, so "since ninety-six" becomes "since 1996". "Since twelve" stays as it is.
 */
export function withCentury(text: string): string {
  const year = numbersIn(text).find(
    ({ value, index, text: number }) =>
      value >= 50 &&
      value < 100 &&
      SINCE.test(text.slice(0, index)) &&
      !COUNTS_TIME.test(text.slice(index + number.length)),
  );
  return year ? text.slice(0, year.index) + (1_900 + year.value) + text.slice(year.index + year.text.length) : text;
}

/** What is said of the time: "I began in May 2018 and left in July" is "May 2018 to July". Undefined without a date. */
export function whenIn(told: string, language: LanguageCode): string | undefined {
  // "Summer 2012? Yes, June."
  const answered = told.replace(/[^.!?]*\?/g, "");
  // Questions are dropped only if a date remains without them; "June 2012?" alone is still read.
  const text = datesIn(answered).length ? answered : told;
  const [first, ...more] = datesIn(text);
  if (!first) return undefined;
  const last = more.at(-1) ?? first;
  const end = last.index + last.text.length;
  // "It was the September, so 2016."
  const isOne = more.length === 1 && !first.year && !last.month && !ENDS.test(text.slice(0, last.index));
  if (isOne) return sentence(`${first.text} ${last.text}`, language);
  const toDate = TO_DATE.exec(text.slice(end))?.[0] ?? "";
  // Exactly two dates make a period and lose the words around them. With one date, three or more,
  // or an open end, the person's own wording is kept below.
  if (more.length === 1 && !toDate) return sentence(`${first.text} ${TO[language]} ${last.text}`, language);
  const begin = first.index - (LEADS.exec(text.slice(0, first.index))?.[0].length ?? 0);
  return sentence(text.slice(begin, end).replace(/^of /i, "") + toDate, language);
}

const capital = (text: string) => text.charAt(0).toUpperCase() + text.slice(1);

/** "june twenty fourteen" is "June 2014". */
const inFigures = (date: string) => withDigits(date).replace(MONTH, capital);

function sentence(text: string, language: LanguageCode): string {
  const said = capital(inFigures(text));
  return language === "th" ? said : `${said}.`;
}
