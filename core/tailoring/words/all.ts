/*
 * Maps each language code to its texts; the Record type rejects a missing language.
 */
import type { LanguageCode } from "../../text/language";
import { ENGLISH } from "./english";
import { GERMAN } from "./german";
import { THAI } from "./thai";
import type { Words } from "./words";

export const WORDS: Record<LanguageCode, Words> = { en: ENGLISH, de: GERMAN, th: THAI };
