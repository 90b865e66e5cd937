import type { ConsentPhrases } from "../../../core/contract/voice-settings";

/** The sentence to read aloud in a language, else the first there is. */
export function consentPhraseOf(phrases: ConsentPhrases | undefined, language: string): string | undefined {
  const all = Array.isArray(phrases)
    ? phrases.map((entry) => ({ language: entry.language ?? entry.lang, phrase: entry.phrase ?? entry.text }))
    : Object.entries(phrases ?? {}).map(([code, phrase]) => ({ language: code, phrase }));
  return (all.find((entry) => entry.language === language) ?? all[0])?.phrase;
}
