// All example sentences. Calls never need them: what was learned from them serves the conversations.
import type { LanguageCode } from "../../text/language";
import { german } from "./de";
import { germanLines } from "./de-lines";
import { germanMore } from "./de-more";
import { english } from "./en";
import { englishLines } from "./en-lines";
import { englishMore } from "./en-more";
import { thai } from "./th";
import { thaiLines } from "./th-lines";
import { thaiMore } from "./th-more";

export type Intent = keyof typeof english | keyof typeof englishLines;

const EXAMPLES: Readonly<Record<LanguageCode, readonly Partial<Record<Intent, string>>[]>> = {
  en: [english, englishLines, englishMore],
  de: [german, germanLines, germanMore],
  th: [thai, thaiLines, thaiMore],
};

export const INTENTS = [...new Set([...Object.keys(english), ...Object.keys(englishLines)])] as Intent[];

const CHOICE = /\{([^}]+)\}/g;

/** "I drive {a van/a bus}" is two sentences: each choice stands in one of them at least. */
function spelledOut(line: string): string[] {
  const choices = Array.from(line.matchAll(CHOICE), ([, names = ""]) => names.split("/"));
  const most = Math.max(1, ...choices.map(({ length }) => length));
  return Array.from({ length: most }, (_, nth) => {
    let slot = 0;
    return line.replace(CHOICE, () => {
      const names = choices[slot] ?? [];
      return names[(nth + slot++) % names.length] ?? "";
    });
  });
}

/** With their brackets. */
export const sentencesOf = (intent: Intent, language: LanguageCode): string[] =>
  EXAMPLES[language]
    .flatMap((sentences) => sentences[intent]?.split("|") ?? [])
    .flatMap((sentence) => spelledOut(sentence.replace(/\s+/g, " ").trim()));

export const lessonsIn = (language: LanguageCode): (readonly [Intent, string])[] =>
  INTENTS.flatMap((intent) =>
    sentencesOf(intent, language).map((sentence) => [intent, sentence.replace(/[[\]]/g, "")] as const),
  );
