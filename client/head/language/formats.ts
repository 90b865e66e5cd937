/*
 * Builds the formatters of the translation runtime around a function that tells the current
 * language. It is asked at each use, so one set of formatters follows a change of language.
 */
import { dateIn } from "../../../core/text/local-dates";
import type { LanguageCode, TranslationRuntime } from "../../common/window";
import { LANGS } from "./languages";

/** Numbers, money, dates and lists as the current language writes them. What cannot be formatted stays plain text. */
export function createFormats(language: () => LanguageCode): TranslationRuntime["fmt"] {
  // `format` runs inside the `try`, so a bad option costs only the formatting: `money(5, "?")`
  // makes `Intl` throw a RangeError and gives "5".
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
    date: (value, options) => otherwise(value, () => dateIn(language(), value, options)),
    // The fallback is joined beforehand, so a failure still gives "a, b".
    list: (items) => otherwise(items.join(", "), (locale) => new Intl.ListFormat(locale).format(items)),
  };
}
