// All example sentences. The page never needs them: what was learned from them serves the conversations.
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

/** With their brackets. */
export const sentencesOf = (intent: Intent, language: LanguageCode): string[] =>
  EXAMPLES[language][intent].split("|").map((sentence) => sentence.replace(/\s+/g, " ").trim());

export const lessonsIn = (language: LanguageCode): (readonly [Intent, string])[] =>
  INTENTS.flatMap((intent) =>
    sentencesOf(intent, language).map((sentence) => [intent, sentence.replace(/[[\]]/g, "")] as const),
  );
