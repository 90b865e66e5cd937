/*
 * Rewrites one text's dates in the style of another's. The values come from `written`, while `own`
 * settles the month names or numbers, the separator, the calendar and whether months are told at
 * all. If either text has no readable date, `written` comes back unchanged.
 */
import { datesIn } from "../../reading/dates";
import { atsFormatDate, countsBuddhistYears, type DateValue, inBuddhistYears } from "../../text/dates";
import type { LanguageCode } from "../../text/language";
import { isThai } from "../../text/thai";
import { PRESENT } from "../printed-dates";

const MONTHS = Array.from({ length: 12 }, (_, at) => new Date(Date.UTC(2000, at)));

const monthNames = (language: LanguageCode, month: "long" | "short"): string[] => {
  // Both the zone and the dates are UTC; in a zone west of it the first of January would be named
  // December.
  const { format } = new Intl.DateTimeFormat(language, { month, timeZone: "UTC" });
  return MONTHS.map(format);
};

/** "มีนาคม", "Dez."; undefined where months are numbers, or none is told. */
function monthsLike(own: string, language: LanguageCode): string[] | undefined {
  const [whole, short] = [monthNames(language, "long"), monthNames(language, "short")];
  const words = own.split(/[\s\d–-]+/);
  const isIn = (name: string) => words.includes(name) || words.includes(`${name}.`);
  // “Mai” is long and short at once, so it proves no shortening; “Dez.” does.
  const cut = short.find((name, at) => name !== whole[at] && isIn(name));
  if (!cut) return whole.some(isIn) ? whole : undefined;
  const stop = words.includes(`${cut}.`) ? "." : "";
  return short.map((name, at) => (name === whole[at] ? name : name + stop));
}

/** The dates of another text as somebody writes theirs: beside "มีนาคม 2563 – ปัจจุบัน" no "Oct 2022 – Present". */
export function datesLike(own: string, written: string, ofResume: LanguageCode): string {
  const period = datesIn(written)[0]?.period;
  const known = datesIn(own);
  if (!period || !known.length) return written;
  const hasMonths = known.some((date) => date.period.start.m || date.period.end.m);
  const language = isThai(own) ? "th" : ofResume;
  const names = monthsLike(own, language);
  // Only a month before its year tells a separator: “08.2014” gives a dot, “2019-03” gives nothing
  // and so a slash.
  const [, separator = ""] = /(?<!\d)\d\d?([./-])\d{4}(?!\d)/.exec(own) ?? [];
  const inYears = countsBuddhistYears(own) ? inBuddhistYears : atsFormatDate;
  const dateLike = (date: DateValue) => {
    if (date.present) return PRESENT[language];
    const year = inYears({ ...date, m: null });
    if (!date.m || !hasMonths) return year;
    return names ? `${names[date.m - 1]} ${year}` : inYears(date).replace("/", separator || "/");
  };
  // Equal ends are printed once: March to October 2022 without months is “2022”.
  return [...new Set([period.start, period.end].map(dateLike))].join(" – ");
}
