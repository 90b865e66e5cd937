import type { Context } from "hono";
import { type LetterLanguage, letterLanguage } from "../mail/letters";
import phrases from "./phrases.json";

/** English sentences in the language that a browser asks for, on pages without the translation runtime. */
export interface Translation<Sentence extends string = keyof typeof phrases> {
  language: LetterLanguage;
  say(english: Sentence): string;
}

export const translationFor = (c: Context): Translation => translationBy(phrases, c);

/** The same with the phrases of another area. */
export function translationBy<Sentence extends string>(
  table: Record<Sentence, readonly string[]>,
  c: Context,
): Translation<Sentence> {
  const language = letterLanguage(undefined, c.req.header("accept-language"));
  const column = { en: -1, de: 0, th: 1 }[language];
  return { language, say: (english) => table[english]?.[column] ?? english };
}
