import type { LanguageCode } from "./language";

/** Small words that hardly ever stand in another language. */
// biome-ignore format: one row a language
const SMALL_WORDS: [language: string, words: RegExp][] = [
  ["English", /(?<!\p{L})(?:the|and|of|you|your|with|for|our|to|is|are|at|as)(?!\p{L})/giu],
  ["Thai", /[\u0e00-\u0e7f]{3,}/g],
  ["German", /(?<!\p{L})(?:und|der|die|das|mit|für|von|bei|wir|sie|ihre?|eine?|zur|im|auf|seit|als|ist|unsere?)(?!\p{L})/giu],
  ["French", /(?<!\p{L})(?:et|les|des|vous|nous|dans|pour|une|avec|votre|sur|du|au)(?!\p{L})/giu],
  ["Spanish", /(?<!\p{L})(?:y|los|las|con|para|una|del|por|tu|el|en|que)(?!\p{L})/giu],
];

/** The English name of the language that a text is written in; English when its words do not tell. */
export function writtenLanguage(text: string): string {
  const counted = SMALL_WORDS.map(([language, words]) => ({ language, count: text.match(words)?.length ?? 0 }));
  return counted.reduce((most, next) => (next.count > most.count ? next : most)).language;
}

const DOCUMENT_LANGUAGES: Partial<Record<string, LanguageCode>> = { German: "de", Thai: "th" };

/** The one of our languages that a text is written in. */
export const languageOfText = (text: string): LanguageCode => DOCUMENT_LANGUAGES[writtenLanguage(text)] ?? "en";
