// All example sentences. Calls never need them: what was learned from them serves the conversations.
import type { LanguageCode } from "../../text/language";
import { german } from "./de";
import { english } from "./en";
import { thai } from "./th";

export type Intent = keyof typeof english;

const EXAMPLES: Readonly<Record<LanguageCode, Readonly<Record<Intent, string>>>> = {
  en: english,
  de: german,
  th: thai,
};

export const INTENTS = Object.keys(english) as Intent[];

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

export const lessonsIn = (language: LanguageCode): (readonly [Intent, string])[] =>
  INTENTS.flatMap((intent) =>
    EXAMPLES[language][intent]
      .split("|")
      .flatMap((sentence) => spelledOut(sentence.replace(/\s+/g, " ").trim()))
      .map((sentence) => [intent, sentence] as const),
  );
