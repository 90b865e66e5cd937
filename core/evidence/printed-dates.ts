import type { Period } from "../reading/reading";
import { BUDDHIST_ERA } from "../text/calendar";
import { atsFormatDate, countsBuddhistYears, type DateValue, inBuddhistYears } from "../text/dates";
import type { LanguageCode } from "../text/language";

const MONTHS_A_YEAR = 12;
export const PRESENT: Record<LanguageCode, string> = { en: "Present", de: "heute", th: "ปัจจุบัน" };
const EXPECTED: Record<LanguageCode, string> = { en: "expected", de: "voraussichtlich", th: "คาดว่าจะสำเร็จ" };

const thisMonth = (today: Date) => today.getUTCFullYear() * MONTHS_A_YEAR + today.getUTCMonth() + 1;

/** A period in the one form in which documents print it: "03/2021 – Present", in Thai "2564 – ปัจจุบัน" where its owner counts so. */
export function datesOf(
  period: Period | null,
  language: LanguageCode,
  today: Date,
  isBuddhist = language === "th" && period !== null && countsBuddhistYears(period.written),
): string {
  if (!period) return "";
  const { start, end } = period;
  const format = isBuddhist ? inBuddhistYears : atsFormatDate;
  const dates = [start, end].map((date) => (date.present ? PRESENT[language] : format(date)));
  const range = [...new Set(dates)].join(" – ");
  const isAhead = !end.present && end.y * MONTHS_A_YEAR + (end.m ?? 1) > thisMonth(today);
  return isAhead || /expected|vorauss/i.test(period.written) ? `${range} (${EXPECTED[language]})` : range;
}

/** An end that has not come is none yet: who leaves in December is there until then. Without a date only "present" is sure. */
export function isRunning(period: Pick<Period, "end"> | null, today?: Date): boolean {
  if (!period || period.end.present) return period !== null;
  return today !== undefined && period.end.y * MONTHS_A_YEAR + (period.end.m ?? 0) >= thisMonth(today);
}

/** The year of a period's start or end, as a text in this language counts it. */
export const yearIn = ({ written }: Period, { y }: DateValue, language: LanguageCode): number | null =>
  y && (language === "th" && countsBuddhistYears(written) ? y + BUDDHIST_ERA : y);

/** For its owner's eyes: their own years, whatever language they read in. */
export const ownDatesOf = (period: Period | null, language: LanguageCode, today: Date): string =>
  datesOf(period, language, today, period !== null && countsBuddhistYears(period.written));

/** As its owner writes dates, months and calendar included; a document in another language has a form of its own. */
export function printedDates(
  period: Period | null,
  { own, language, today }: { own: LanguageCode; language: LanguageCode; today: Date },
): string {
  const form = datesOf(period, language, today);
  if (!period || own !== language) return form;
  const [, expected = ""] = / (\([^()]*\))$/.exec(form) ?? [];
  return /expected|vorauss/i.test(period.written)
    ? period.written
    : [period.written, expected].filter(Boolean).join(" ");
}
