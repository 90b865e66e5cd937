/*
 * Finds worn phrases and first-person words in English and German text. The two counting functions
 * compare in lower case and leave normalising to the caller, while the last one normalises for
 * itself and lets a single digit count as proof.
 */
import { atsNorm } from "../text/plain";

// biome-ignore format: a list to read
export const ATS_BUZZWORDS = [
  "team player", "hard-working", "hardworking", "detail-oriented", "detail oriented", "self-starter", "go-getter",
  "results-driven", "results driven", "dynamic", "motivated", "passionate", "synergy", "think outside the box",
  "proven track record", "go-to person",
  "teamfähig", "belastbar", "motiviert", "zielstrebig", "flexibel", "engagiert", "kommunikationsstark",
];

/**
 * \b knows only ASCII letters, so these lookarounds keep "ich" from matching beside an umlaut.
 */
const FIRST_PERSON = /(?<![\p{L}\p{N}])(?:i|my|me|ich|mein|meine|meinen|meiner|mich)(?![\p{L}\p{N}])/gu;

/** Both take normalised text. */
export function firstPersonWords(text: string): number {
  return text.match(FIRST_PERSON)?.length ?? 0;
}

export function genericPhrases(text: string): string[] {
  // Matches parts of words too: "dynamic" is found in "dynamically".
  return ATS_BUZZWORDS.filter((phrase) => text.includes(phrase));
}

/** "Motivated team player": anybody could write it. */
export const praisesWithoutProof = (text: string): boolean =>
  !/\d/.test(text) && genericPhrases(atsNorm(text)).length > 0;
