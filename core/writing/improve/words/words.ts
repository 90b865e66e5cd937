import type { LanguageCode } from "../../../text/language";
import { ENGLISH } from "./english";
import { GERMAN } from "./german";
import { THAI } from "./thai";

/** What an answer lacks to be of use. */
export type Lack = keyof typeof ENGLISH.unused;

export const WORDS: Record<LanguageCode, typeof ENGLISH> = { en: ENGLISH, de: GERMAN, th: THAI };
