import { de } from "./de";
import { en } from "./en";
import type { AdvertWords } from "./language";
import { th } from "./th";

const LANGUAGES: readonly AdvertWords[] = [en, de, th];

type Lists = {
  [Kind in keyof AdvertWords]: AdvertWords[Kind] extends readonly string[] ? Kind : never;
}[keyof AdvertWords];

const longestFirst = (patterns: readonly string[]) =>
  patterns.toSorted((one, other) => other.length - one.length).join("|");

/** A pattern of any of the words of one kind, in all languages: people paste what they find. */
export const oneOf = (kind: Lists): string => `(?:${longestFirst(LANGUAGES.flatMap((words) => words[kind]))})`;

export const labelsOf = (kind: keyof AdvertWords["labels"]): string =>
  `(?:${longestFirst(LANGUAGES.flatMap(({ labels }) => labels[kind]))})`;

export const listOf = (kind: Lists): readonly string[] => LANGUAGES.flatMap((words) => words[kind]);
