import type { LanguageCode } from "../../core/text/language";
import labels from "../kit/career/phrases.json";
import sentences from "./report-words.json";

const WORDS = { ...labels, ...sentences };
const PLACE = { de: 0, th: 1 };

export type Say = (english: keyof typeof WORDS) => string;

/** A report's own headings and notes are in the language of the document, whatever the language of the page is. */
export function wordsIn(language: LanguageCode): Say {
  return (english) => (language === "en" ? english : (WORDS[english][PLACE[language]] ?? english));
}

/** The steps of an interview story in the order in which they are told. */
export const STORY_STEPS = [
  ["situation", "Situation"],
  ["task", "Task"],
  ["action", "Action"],
  ["result", "Result"],
  ["note", "Your note"],
] as const;
