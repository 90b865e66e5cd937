import type { Context } from "hono";
import { type LetterLanguage, letterLanguage } from "../mail/letters";
import phrases from "./phrases.json";

/** English sentences in the language that a browser asks for, on pages without the translation runtime. */
export interface Translation {
  language: LetterLanguage;
  say(english: keyof typeof phrases): string;
}

export function translationFor(c: Context): Translation {
  const language = letterLanguage(undefined, c.req.header("accept-language"));
  const column = { en: -1, de: 0, th: 1 }[language];
  return { language, say: (english) => phrases[english][column] ?? english };
}
