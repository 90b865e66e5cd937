/*
 * Joins the advice in each language under its code; Record makes a language without advice a
 * compile error.
 */
import type { LanguageCode } from "../../../text/language";
import { type Advice, ENGLISH } from "./english";
import { GERMAN } from "./german";
import { THAI } from "./thai";

export const ADVICE: Record<LanguageCode, Advice> = { en: ENGLISH, de: GERMAN, th: THAI };
