import type { LanguageCode, TranslationRuntime } from "../../common/window";
import { LANGS } from "./languages";

const SHORT_DATE: Intl.DateTimeFormatOptions = { year: "numeric", month: "short", day: "numeric" };

/** Numbers, money, dates and lists as the current language writes them. What cannot be formatted stays plain text. */
export function createFormats(language: () => LanguageCode): TranslationRuntime["fmt"] {
  const otherwise = (value: unknown, format: (locale: string) => string) => {
    try {
      return format(LANGS[language()].locale);
    } catch {
      return String(value);
    }
  };
  const number = (value: number, options?: Intl.NumberFormatOptions) =>
    otherwise(value, (locale) => new Intl.NumberFormat(locale, options).format(value));
  return {
    get locale() {
      return LANGS[language()].locale;
    },
    number,
    money: (value, currency = "EUR") => number(value, { style: "currency", currency }),
    date: (value, options = SHORT_DATE) =>
      otherwise(value, (locale) => new Intl.DateTimeFormat(locale, options).format(new Date(value))),
    list: (items) => otherwise(items.join(", "), (locale) => new Intl.ListFormat(locale).format(items)),
  };
}
