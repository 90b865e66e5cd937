/*
 * Joins the languages' word lists kind by kind, in the order of the array and with duplicates
 * kept.
 */
import { de } from "./de";
import { en } from "./en";
import type { Patterns } from "./language";
import { romance } from "./romance";
import { th } from "./th";

export const PATTERNS: readonly Patterns[] = [en, de, th, romance];

/**
 * Leaves only kinds that hold plain lists: `labels` and `opensToday` are records, so asking for
 * them fails to compile.
 */
type Words = { [Kind in keyof Patterns]: Patterns[Kind] extends readonly string[] ? Kind : never }[keyof Patterns];

/** The words of one kind in all languages. */
export const wordsFor = (kind: Words): string[] => PATTERNS.flatMap((patterns) => patterns[kind]);
