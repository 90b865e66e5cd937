import type { LanguageCode } from "./language";

export const LOCALES: Readonly<Record<LanguageCode, string>> = { en: "en-GB", de: "de-DE", th: "th-TH" };

const SHORT: Intl.DateTimeFormatOptions = { year: "numeric", month: "short", day: "numeric" };

/** For `dateIn`: "26 Dec 2026, 14:05". */
export const WITH_TIME: Intl.DateTimeFormatOptions = { dateStyle: "medium", timeStyle: "short" };

/** A date as a language writes it, "26 Dec 2026" in English. What is no date stays as it is. */
export function dateIn(language: LanguageCode, value: Date | number | string, options = SHORT): string {
  const date = new Date(value);
  return Number.isNaN(date.valueOf()) ? String(value) : date.toLocaleString(LOCALES[language], options);
}
