import { collapse, fillGaps, indexPatterns, type Pattern, type PatternIndex, wordsOf } from "./patterns";

/** One language's phrases, from the exact English text to its translation; an empty one leaves the text as it is. */
export interface PhraseTable {
  readonly phrases: Map<string, string>;
  /** Built at the first text that needs it; whoever adds phrases removes it. */
  patterns?: PatternIndex;
}

const NUMBER = /\d+(?:[.,\u00a0\u202f]\d+)*(?:\s*%)?/g;
const SEPARATOR = /( · | — | – | \| |: )/;
/** Inside a value only: a sentence may name several known texts. */
const ENUMERATION = /(, |; )/;
const NUMERIC = /^[\d\s.,%€$+-]*$/;
/** Up to four capitalised words or numbers: "Nordwind GmbH", "(2 of 3) Berlin". Written so that it never backtracks far. */
const NAME_OR_NUMBER =
  /^[\d\s.,%€$+#()'’&-]*[A-Z\d][\w.'’&+-]*(?:[\s,%()][\s.,%()-]*[A-Z\d][\w.'’&+-]*){0,3}(?:[\s,%()][\s.,%()-]*)?$/;
const LONGEST_COMPOSED_TEXT = 1_500;
const LONGEST_READ_VALUE = 300;

const upperFirst = (text: string) => text.charAt(0).toUpperCase() + text.slice(1);
const lowerFirst = (text: string) => text.charAt(0).toLowerCase() + text.slice(1);

/** Puts a reading in place of the trimmed text, so that the space around it survives. */
const inPlace = (text: string, reading: string) => text.replace(text.trim(), () => reading);

/** "Action 3 of 12" through "Action {n} of {n}"; the numbers come back exactly as `written`. */
function byNumbers({ phrases }: PhraseTable, text: string, written = text): string | undefined {
  const key = text.replace(NUMBER, "{n}");
  const translation = key === text ? undefined : phrases.get(key);
  const numbers = written.match(NUMBER) ?? [];
  return translation?.replaceAll("{n}", (gap) => numbers.shift() ?? gap);
}

/** A short text by itself: a value inside a sentence, or one of several texts in a row. */
function basic(table: PhraseTable, text: string): string | undefined {
  const reading = table.phrases.get(text) ?? byNumbers(table, text);
  if (reading !== undefined || !/^[a-z]/.test(text)) return reading || undefined;
  const capitalised = basic(table, upperFirst(text));
  return capitalised && lowerFirst(capitalised);
}

interface PatternUse {
  isLabel: boolean;
  /** The text is itself part of a text that was taken apart; its values are not taken apart again. */
  inner?: boolean;
  /** What this separates is never taken together into one "{n}", as "German · 3" would be in "German · 3 days ago". */
  apart?: RegExp;
}

/** How well a value suits a gap: numbers and known texts speak for a pattern, other words against it. */
function suits(table: PhraseTable, value: string): number {
  const text = value.trim();
  if (NUMERIC.test(text) || basic(table, text)) return text.length;
  return -(text.match(/[a-z]/g)?.length ?? 0) / 2;
}

function byPattern(table: PhraseTable, text: string, use: PatternUse): string | undefined {
  if (text.length > LONGEST_COMPOSED_TEXT || !/[A-Za-z]{3}/.test(text)) return undefined;
  table.patterns ??= indexPatterns(table.phrases.keys());
  const { patterns } = table;

  const joins = (gap: string | undefined, value: string) =>
    gap === "{n}" && use.apart?.test(value) && !basic(table, value.trim());
  const fits = ({ gaps, labelsOnly }: Pattern, values: readonly string[]) =>
    (use.isLabel || !labelsOnly) && !values.some((value, at) => joins(gaps[at], value));

  const words = wordsOf(text.toLowerCase());
  const metAt = (pattern: Pattern) => words.findIndex((word) => pattern.words.includes(word));
  let best = { translation: "", values: [""], score: Number.NEGATIVE_INFINITY, at: 0 };
  for (const pattern of new Set(words.flatMap((word) => patterns.get(word) ?? []))) {
    const values = pattern.valuesIn(text);
    const translation = table.phrases.get(pattern.key);
    if (!values || !translation || !fits(pattern, values)) continue;
    const score = values.reduce((sum, value) => sum + suits(table, value), pattern.fixedLength);
    const at = metAt(pattern);
    if (score > best.score || (score === best.score && at < best.at)) best = { translation, values, score, at };
  }

  const valueAt = (gap: string, at: number) => {
    const value = best.values[at] ?? gap;
    const reading = value.length > LONGEST_READ_VALUE ? undefined : readValue(table, value.trim(), use);
    return reading ? inPlace(value, reading) : value;
  };
  return fillGaps(best.translation, valueAt) || undefined;
}

function readValue(table: PhraseTable, value: string, { isLabel, inner }: PatternUse): string | undefined {
  const reading = basic(table, value);
  if (reading || inner) return reading;
  return bySegments(table, value, isLabel, ENUMERATION) ?? part(table, value, isLabel);
}

function part(table: PhraseTable, text: string, isLabel: boolean, apart = SEPARATOR): string | undefined {
  return basic(table, text) ?? byPattern(table, text, { isLabel, inner: true, apart });
}

/** Texts in a row, "German · 3 days ago": the longest known stretches are read, names and numbers stay. */
function bySegments(table: PhraseTable, text: string, isLabel: boolean, separator = SEPARATOR): string | undefined {
  if (text.length > LONGEST_COMPOSED_TEXT || !separator.test(text)) return undefined;
  // Segments stand at even places, the separators after them at odd ones.
  const pieces = text.split(separator);

  const longestRun = (from: number) => {
    for (let end = pieces.length; end > from; end -= 2) {
      const run = pieces.slice(from, end).join("");
      const reading = part(table, run.trim(), isLabel, separator);
      if (reading) return { text: inPlace(run, reading), end };
    }
    return undefined;
  };

  let joined = "";
  let somethingRead = false;
  for (let at = 0; at < pieces.length; ) {
    const run = longestRun(at);
    const segment = pieces[at] ?? "";
    if (!run && segment.trim() && !NAME_OR_NUMBER.test(segment.trim())) return undefined;
    somethingRead ||= run !== undefined;
    const end = run?.end ?? at + 1;
    joined += (run?.text ?? segment) + (pieces[end] ?? "");
    at = end + 1;
  }
  return somethingRead ? joined : undefined;
}

/** A screen may show a stored lower-case phrase with a capital first letter. */
function byLowerCase({ phrases }: PhraseTable, text: string): string | undefined {
  const translation = /^[A-Z][a-z]/.test(text) ? phrases.get(lowerFirst(text)) : undefined;
  return translation && upperFirst(translation);
}

/**
 * The translation of a painted text, or nothing when it stays as it is. The cheapest reading that knows the text wins;
 * a known text with an empty translation ends the search.
 */
export function lookup(table: PhraseTable, text: string, isLabel = false): string | undefined {
  const trimmed = text.trim();
  if (!trimmed || !table.phrases.size) return undefined;
  const collapsed = collapse(trimmed);
  const reading =
    table.phrases.get(trimmed) ??
    table.phrases.get(collapsed) ??
    byNumbers(table, collapsed, trimmed) ??
    byPattern(table, collapsed, { isLabel, apart: SEPARATOR }) ??
    bySegments(table, collapsed, isLabel) ??
    byPattern(table, collapsed, { isLabel }) ??
    byLowerCase(table, trimmed);
  return reading ? inPlace(text, reading) : undefined;
}
