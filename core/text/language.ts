/** The languages of the interface and of documents. */
export const LANGUAGE_CODES = ["en", "de", "th"] as const;

export type LanguageCode = (typeof LANGUAGE_CODES)[number];

export const ENGLISH_NAMES: Readonly<Record<LanguageCode, string>> = { en: "English", de: "German", th: "Thai" };
