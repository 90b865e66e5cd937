/**
 * Languages a sample posting can be written in; the codes serve as keys into role texts, area
 * texts and wording.
 */
export type SampleLanguage = "en" | "de" | "th" | "fr" | "es";
