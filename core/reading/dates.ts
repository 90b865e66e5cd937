/*
 * Finds dates and periods in free text and gives each a start and an end. One large pattern, built
 * from word lists, marks the places; endsOf sees from the named groups which form matched and has
 * dateOf read each end; then neighbours that belong together are joined. The order of day and
 * month is passed down to dateOf, since the same digits can mean different dates. Other helpers
 * build on the same pattern parts to combine years with months or to span several periods.
 */
import { ATS_PRESENT, BUDDHIST_ERA, MONTH_NUMBERS, SEASONS } from "../text/calendar";
import { type DateValue, monthsOf } from "../text/dates";
import { anyOf } from "../text/plain";
import { remembering } from "../text/remembering";
import { isThai } from "../text/thai";
import { wordsFor } from "./patterns/patterns";
import type { Period } from "./reading";
import { HOURS } from "./words/terms";

/** A period where it stands in a text. */
export interface FoundPeriod {
  period: Period;
  /**
   * Offsets into the searched text, with the end exclusive. They fit the text as it was given,
   * while the written form of the period has its runs of spaces shortened.
   */
  at: number;
  end: number;
  /**
   * False only for a single date without an open end. "2015/16" is therefore no range, though its
   * two ends differ.
   */
  isRange: boolean;
}

/** Which number of 01/09/2019 is the day. */
export type DayOrder = "day first" | "month first" | "unknown";

/**
 * Has no year to compare, so any check of the order has to ask for "present" first.
 */
const PRESENT: DateValue = { y: null, m: null, present: true };

/**
 * Seasons are names too, so "Summer 2017" is found as a date, though dateOf gets no month from it.
 */
const NAME = `(?:${anyOf([...MONTH_NUMBERS.keys(), ...SEASONS])})\\.?`;
const ERA = anyOf(wordsFor("era"));
/**
 * Years beginning with 25 are of the Buddhist era, such as 2562 for 2019; fullYear converts them.
 */
const YEAR = `(?:(?:${ERA}) ?)?(?:1[89]|20|25)\\d\\d`;
const MONTH = "(?:1[0-2]|0?[1-9])";
const DAY = "[0-3]?\\d(?:st|nd|rd|th|\\.)?";
const WHOLE_DATES = [
  // A season or a school year begins in one year and ends in the next: "Winter 2011/12", "2015/16".
  `(?:${anyOf(SEASONS)}) ${YEAR}/\\d\\d(?![\\d/])|${YEAR}/(?:1[3-9]|[2-9]\\d)(?![\\d/])`,
  `(?:${DAY}[ -]?)?${NAME}(?: ${DAY},)?(?: of |[ ,/-]{0,2})(?:${YEAR}|['’‘]\\d\\d)`,
  `\\d\\d?[./-] ?\\d\\d?[./-] ?${YEAR}`,
  `${MONTH} ?[./] ?${YEAR}|${MONTH}-${YEAR}`,
  `${YEAR}(?:-(?:1[0-2]|0[1-9])(?:-[0-3]\\d)?| ?/ ?${MONTH}(?:/[0-3]\\d)?|\\.${MONTH}(?:\\.[0-3]\\d)?)(?![\\d/]|\\.\\d)`,
  YEAR,
].join("|");
/** These are dates only as one end of a range: "Apr 18 - Jun 21", "Jun – Aug 2019", "2016–19". */
const SHORT_DATES = `${NAME} ?\\d\\d|${MONTH}[./]\\d\\d|['’‘]\\d\\d`;
const DASH = "[-–—−‒―~→]{1,3}";
const EXPECTED = `(?:${anyOf(wordsFor("expected"))}) `;
/** Only Thai sets no spaces between words. */
const UNTIL_WORDS = wordsFor("until").map((word) => (isThai(word) ? ` ?${word} ?` : ` ${word} `));
/**
 * Either a dash, which words for "until" and "expected" may follow as in "Aug. 2014 - Exp. Apr.
 * 2016", or such a word by itself between spaces.
 */
const UNTIL = `(?: {0,3}${DASH} {0,3}(?:(?:${anyOf(wordsFor("until"))}) )?(?:${EXPECTED})?|${UNTIL_WORDS.join("|")})`;
const NOW = anyOf(ATS_PRESENT);
const SINCE = anyOf(wordsFor("since"));
const START = `${WHOLE_DATES}|${SHORT_DATES}`;

/** "Sommer 18", "Winter 2017/18": behind the name of a season a year may be short, and "20 hours" are none. */
const OF_SEASON = `(?:${YEAR}|\\d\\d)(?:/\\d\\d)?(?![\\d/]|\\.\\d|-0| ?%| (?:${HOURS}|${anyOf(wordsFor("timeUnits"))}|days|weeks|tage|wochen)(?!\\p{L}))`;
const AND = `(?:, ?| ?[+&] ?| (?:${anyOf(wordsFor("and"))}) ?)`;

/**
 * At each place the first form that matches wins, so the narrow ones stand before the general
 * ones. With the single date first, "2018 (Feb–Aug)" would be no more than 2018. The group names
 * tell endsOf which form it was.
 */
const FORMS = [
  // "Winter 17/18, 18/19, 19/20", "Sommer 18 und 19", "Saison 19/20"
  `(?:(?:${anyOf(wordsFor("howMany"))}) )?(?<season>${anyOf(SEASONS)}),? (?:of )?(?<seasonYears>${OF_SEASON}(?:(?:${AND}|${UNTIL})${OF_SEASON})+|\\d\\d/${OF_SEASON})`,
  // "10.11. – 21.11.2025"
  `(?<firstDay>${"\\d\\d?\\.\\d\\d?\\."})${UNTIL}(?<lastDay>${"\\d\\d?\\.\\d\\d?\\."}${YEAR})`,
  // "2018 (Feb–Aug)"
  `(?<yearOfMonths>${YEAR}) \\((?<firstMonth>${NAME}) ?${DASH} ?(?<lastMonth>${NAME})\\)`,
  // "January – April, 2018 to 2021": each year for some months.
  `${NAME} ?${DASH} ?${NAME},? (?<firstSeason>${YEAR})${UNTIL}(?<lastSeason>${YEAR}|${NOW})`,
  `(?<yearFirst>${YEAR} ${NAME})${UNTIL}(?<yearFirstEnd>${YEAR} ${NAME}|${NOW})`,
  `(?:(?:${anyOf(wordsFor("from"))}) ?)?(?<start>${START})${UNTIL}(?<end>${START}|${NOW}|(?<!\\d-\\d\\d-|\\d-(?=0\\d|1[0-2]))\\d\\d(?![.,/]\\d| ?%))`,
  `(?<month>${NAME}|${MONTH}\\.?)${UNTIL}(?<monthsEnd>${NAME},? ?${YEAR}|${MONTH}[./]${YEAR}|${NAME} \\d\\d(?![\\d.:]))`,
  // Some fonts lose their hyphen.
  `(?<first>${WHOLE_DATES}) {0,2}(?<second>${WHOLE_DATES}|${NOW})`,
  `(?:${SINCE}) ?(?<since>${WHOLE_DATES}|${MONTH}/\\d\\d)`,
  // "until 2001" says no start where it stands alone.
  `(?:${EXPECTED}|(?<!.)(?:${anyOf(wordsFor("until"))}) )?(?<single>${WHOLE_DATES})(?<open> ?(?:${anyOf(wordsFor("onwards"))})| ?${DASH}(?= {2}|$| ?\\)))?`,
];
/**
 * What stands around a match keeps out numbers that only look like years: "SAP2000" and "12019"
 * begin inside a word or number, "$2019" is money, and a percent sign or a further group of
 * thousands rules out the rest.
 */
const PERIOD = new RegExp(`(?<![a-zäöü\\d$€£]|\\d[.,])(?:${FORMS.join("|")})(?![a-zäöü\\d@%]|,\\d{3})`, "gi");

const BEGINS_SINCE = new RegExp(`^(?:${SINCE}) ?(?:(?:${ERA}) ?)?\\d`, "i");
/** "since 2016", which says no end. */
export const isSince = (text: string) => BEGINS_SINCE.test(text);
/**
 * After a space, any word of three to nine letters may stand for the month, so a name missing from
 * the lists still counts.
 */
const BEGINS_SINCE_MONTH = new RegExp(`^(?:${SINCE}) ?(?:${NAME}|(?<= )\\p{L}{3,9}\\.?) \\d`, "iu");
/** "seit März 2024", "ตั้งแต่ ม.ค. 2564" */
export const isSinceMonth = (text: string) => BEGINS_SINCE_MONTH.test(text);

/** "Nursing course (2100 hours)" */
const IN_HOURS = new RegExp(`^ (?:${HOURS})(?!\\p{L})`, "iu");

/** The dates and ranges of a text, in whatever form people write them. */
export function datesIn(text: string, order: DayOrder = "unknown"): readonly FoundPeriod[] {
  // Every form needs two digits in a row, so this cheap test spares most plain text the large
  // pattern.
  return /\d\d/.test(text) ? DATES[order](text) : [];
}

/**
 * One reader for each order: with a shared memory, 01/09/2019 could come back as it was read under
 * another order.
 */
const readDates = (order: DayOrder) => remembering((text: string) => readDatesIn(text, order));
const DATES = {
  unknown: readDates("unknown"),
  "day first": readDates("day first"),
  "month first": readDates("month first"),
};

function readDatesIn(text: string, order: DayOrder): FoundPeriod[] {
  const found = [...text.matchAll(PERIOD)].flatMap(({ 0: written, index, groups = {} }) => {
    const ends = endsOf(groups, (date) => dateOf(date, order));
    // Only a lone number can be a count of hours; a range such as "2010 – 2012" is kept whatever
    // follows it.
    if (!ends || (groups.single && IN_HOURS.test(text.slice(index + written.length, index + written.length + 10))))
      return [];
    const isRange = !groups.single || groups.open !== undefined;
    return {
      period: { written: written.replace(/ +/g, " "), ...ends },
      at: index,
      end: index + written.length,
      isRange,
    };
  });
  // A joined period takes the place of the last one, so a chain keeps growing: "Feb – May, 2015,
  // 2016 and 2017" is found as three and ends up as February 2015 to 2017.
  return found.reduce<FoundPeriod[]>((whole, next) => {
    const last = whole.at(-1);
    if (last && BETWEEN_PERIODS.test(text.slice(last.end, next.at)))
      whole[whole.length - 1] = withNext(last, next, text);
    else whole.push(next);
    return whole;
  }, []);
}

const YEARS_ONLY = new RegExp(`^(${YEAR})(?:${UNTIL}(${YEAR}|${NOW}))?$`, "i");
const MONTHS_ONLY = new RegExp(`^\\(?(${NAME})(?:${UNTIL}(${NAME})?)?\\)?$`, "i");

/** "2015 – 2019" and "March – May", which stand below one another, as one range. */
export function withMonths(years: string, months: string): string | undefined {
  // A single year is both first and last, which lets "2014" above "März – Oktober" give both
  // months the same year.
  const [, firstYear, lastYear = firstYear] = YEARS_ONLY.exec(years) ?? [];
  const [, firstMonth, lastMonth] = MONTHS_ONLY.exec(months) ?? [];
  if (!firstYear || !firstMonth) return undefined;
  // The last month needs a year to stand with. Above it may be a word such as "heute", and then
  // the month is left out.
  if (lastMonth && /\d/.test(lastYear ?? "")) return `${firstMonth} ${firstYear} – ${lastMonth} ${lastYear}`;
  return lastYear === firstYear ? `${firstMonth} ${firstYear}` : `${firstMonth} ${firstYear} – ${lastYear}`;
}

const FIRST_DATE = new RegExp(START, "i");

/** From the first of some periods to the last, in their own words: "since 2021" and "2018 – 2021" are "since 2018". */
export function wholeTimeOf(periods: readonly Period[]): Period | undefined {
  // Sorting makes copies, so the list that was passed in keeps its order.
  const [first] = periods.toSorted((one, other) => monthsOf(one.start, 1) - monthsOf(other.start, 1));
  const last = periods.toSorted((one, other) => monthsOf(one.end, 12) - monthsOf(other.end, 12)).at(-1);
  const start = FIRST_DATE.exec(first?.written ?? "")?.[0];
  if (!first || !last || !start) return undefined;
  // The wording comes from the period that ends last, and only its first date is exchanged. That
  // keeps words such as "since" in place.
  return { written: last.written.replace(FIRST_DATE, start), start: first.start, end: last.end };
}

/** "Summers 2008, 2009", "2003 – 2004 und 2006 – 2012", "since 2022, also 2019 – 2020": somebody came back. */
const BETWEEN_PERIODS = new RegExp(`^(?:,| ?[+&]|,? (?:${anyOf(wordsFor("and"))})|, (?:also|auch)) ?$`);

/**
 * The ends follow time, the offsets follow the text. In "since 2022, also 2019 – 2020" the later
 * text starts earlier, so the result runs from 2019 to the present.
 */
function withNext(one: FoundPeriod, next: FoundPeriod, text: string): FoundPeriod {
  const [first, last] = [one, next].toSorted((a, b) => monthsOf(a.period.start, 0) - monthsOf(b.period.start, 0));
  const written = text.slice(one.at, next.end).replace(/ +/g, " ");
  const period = { written, start: (first ?? one).period.start, end: (last ?? next).period.end };
  return { period, at: one.at, end: next.end, isRange: one.isRange || next.isRange };
}

function endsOf(
  found: Partial<Record<string, string>>,
  read: (date: string) => DateValue,
): Omit<Period, "written"> | null {
  if (found.since) return { start: read(found.since), end: PRESENT };
  // "2018/19" starts in 2018, and inLastYear rewrites it to 2019 for the end.
  if (found.single) return { start: read(found.single), end: found.open ? PRESENT : read(inLastYear(found.single)) };
  if (found.season && found.seasonYears) {
    // Only the first and last numbers count: "Winter 17/18, 18/19, 19/20" gives 17 and 20, each
    // read with the season before it. Years that run backwards are no period.
    const years = found.seasonYears.match(/\d+/g) ?? [];
    const [start, end] = [years[0], years.at(-1)].map((year) => read(`${found.season} ${year}`));
    return start && end && (end.y ?? 0) >= (start.y ?? 0) ? { start, end } : null;
  }
  if (found.firstDay && found.lastDay) {
    const end = read(found.lastDay);
    // The first day borrows the year of the last: "10.11." and 2025 become "10.11.2025".
    return { start: read(found.firstDay + end.y), end };
  }
  if (found.yearOfMonths)
    return {
      start: read(`${found.firstMonth} ${found.yearOfMonths}`),
      end: read(`${found.lastMonth} ${found.yearOfMonths}`),
    };
  if (found.month && found.monthsEnd) {
    const end = read(found.monthsEnd);
    // The year is already a full one here, so dateOf cannot take it for a short or Buddhist one
    // again. For "Jun – Aug 2019" it reads "Jun/2019".
    return { start: read(`${found.month.replace(/\.$/, "")}/${end.y}`), end };
  }
  // The other forms each fill one pair of these groups, so the first that is set is the right one.
  const [first = "", last = ""] = [
    found.start ?? found.first ?? found.yearFirst ?? found.firstSeason,
    found.end ?? found.second ?? found.yearFirstEnd ?? found.lastSeason,
  ];
  const start = read(first);
  const end = read(last);
  const isInOrder = end.present || end.y >= (start.y ?? 0);
  // Two whole dates are a range even when a slip put them the wrong way round; "May 3 - 12" is none.
  if (/^\d\d$/.test(last)) return isInOrder && /\d{4}/.test(first) ? { start, end } : null;
  // "Apr 21 - Jun 18" runs backwards and has no four-digit year to prove that it is a date, so it
  // is dropped.
  return isInOrder || /\d{4}/.test(first) ? { start, end } : null;
}

/** "Winter 2018/19" ends in 2019. */
const inLastYear = (date: string) =>
  date.replace(/(\d\d)(\d\d)\/(\d\d)$/, (all, century: string, first: string, last: string) =>
    Number(last) === Number(first) + 1 && (Number(last) > 12 || /^\p{L}/u.test(date)) ? `${century}${last}` : all,
  );

/**
 * Letters that would be taken for the name of a month: the ending of "3rd" and the words for an
 * era.
 */
const NO_MONTH = new RegExp(`\\d(?:st|nd|rd|th)|${ERA}`, "g");

function dateOf(written: string, order: DayOrder): DateValue {
  // The digit of a leading quarter, as in "Q3 2016", is no day or month.
  const numbers: string[] = written.replace(/^q\d/i, "").match(/\d+/g) ?? [];
  // Without a four-digit number the last one is the year: 18 in "Apr 18".
  const year = numbers.find((number) => number.length === 4) ?? numbers.at(-1);
  // Words for "today" hold no number and end here, which is how an open end becomes the present.
  if (!year) return PRESENT;
  const word = /[\p{L}\p{M}][\p{L}\p{M}.]+/u.exec(written.replace(NO_MONTH, " "))?.[0];
  const others = numbers.toSpliced(numbers.lastIndexOf(year), 1).map(Number);
  const named = MONTH_NUMBERS.get(word?.toLowerCase().replace(/\.$/, "") ?? "");
  // A word settles the month, even when it names none. Otherwise the form decides: 2022-04-15
  // leads with the year, so 4 is the month; 15.04.2020 has dots, so the day comes first; with
  // slashes the given order counts.
  const month = word
    ? named
    : monthOf(others, numbers[0] === year ? "month first" : written.includes(".") ? "day first" : order);
  return {
    y: fullYear(Number(year), /^[\u0e00-\u0e7f]/.test(word ?? "")),
    m: month && month <= 12 ? month : null,
    present: false,
  };
}

/** What a date leaves open (day or month first) stays open. */
function monthOf([first, second]: readonly number[], order: DayOrder): number | undefined {
  // The first number is the month when it stands alone, when the second is above 12, or when both
  // are equal and the order makes no difference.
  if (first === undefined || second === undefined || second > 12 || first === second) return first;
  if (first > 12 || order === "day first") return second;
  return order === "month first" ? first : undefined;
}

function fullYear(year: number, isThai: boolean): number {
  // "ม.ค. 62" is short for 2562.
  if (year < 100 && isThai) return year + 2500 - BUDDHIST_ERA;
  // 51 to 99 belong to the last century, 0 to 50 to this one: 98 is 1998 and 17 is 2017.
  if (year < 100) return year + (year > 50 ? 1900 : 2000);
  return year > 2400 ? year - BUDDHIST_ERA : year;
}

/** One date of a text, such as 15/04/2015, tells how all the others are written. */
export function dayOrderIn(text: string): DayOrder {
  const dates = [...text.matchAll(/\b(\d\d?)[/-](\d\d?)[/-](?:19|20)\d\d\b/g)];
  const dayFirst = dates.some(([, first]) => Number(first) > 12);
  const monthFirst = dates.some(([, , second]) => Number(second) > 12);
  // No proof, or proof for both orders in one text, leaves the question open.
  if (dayFirst === monthFirst) return "unknown";
  return dayFirst ? "day first" : "month first";
}

/** The text is from when to when, and nothing else. */
export const isPeriod = (text: string): boolean =>
  datesIn(text).some(({ isRange, at, end }) => isRange && at === 0 && end === text.length);

/**
 * Compares year, month and "present" in one go, which relies on both dates having their keys in
 * the same order. "2016" does not last; "2015/16" does.
 */
export const lasts = ({ start, end }: Period) => JSON.stringify(start) !== JSON.stringify(end);
