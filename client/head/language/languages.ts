import { LOCALES } from "../../../core/text/local-dates";
import type { Language, LanguageCode } from "../../common/window";

/** The interface languages. Their names are the same whatever the page speaks. */
export const LANGS: Readonly<Record<LanguageCode, Language>> = {
  en: { code: "en", label: "English", native: "English", locale: LOCALES.en, dir: "ltr" },
  de: { code: "de", label: "German", native: "Deutsch", locale: LOCALES.de, dir: "ltr" },
  th: { code: "th", label: "Thai", native: "ไทย", locale: LOCALES.th, dir: "ltr" },
};

/** As pickers offer them. */
export const ORDER: readonly LanguageCode[] = ["en", "de", "th"];

/** The supported language of a code such as "de-AT" or "th_TH". */
export function normalize(value: unknown): LanguageCode | undefined {
  const code = String(value ?? "")
    .toLowerCase()
    .replace("_", "-");
  return ORDER.find((known) => known === code.split("-")[0]);
}

/** Pages below this path are written in German, not translated from English. */
export function isGermanPage(path: string): boolean {
  return /\/de\/?$/.test(path);
}

export function languageFromQuery(search: string): LanguageCode | undefined {
  return normalize(/[?&]lang=([a-z-]+)/i.exec(search)?.[1]);
}

interface LanguageSources {
  search: string;
  stored: string | null;
  path: string;
  /** What the browser asks for, the most wanted first. */
  preferred: readonly string[];
}

/** The first source that names a supported language decides. */
export function chooseLanguage({ search, stored, path, preferred }: LanguageSources): LanguageCode {
  return (
    languageFromQuery(search) ??
    normalize(stored) ??
    (isGermanPage(path) ? "de" : undefined) ??
    preferred.map(normalize).find((code) => code !== undefined) ??
    "en"
  );
}
