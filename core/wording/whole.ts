// One question to every wording before it is offered: do its parts belong to one sentence?
import type { LanguageCode } from "../text/language";
import { hasOneForm } from "./english/verb-phrase";
import { hasLooseInfinitive } from "./german/infinitives";
import { sentencesOf } from "./rule";

function isWhole(text: string, language: LanguageCode): boolean {
  if (language === "th") return true;
  const isSound = language === "en" ? hasOneForm : (sentence: string) => !hasLooseInfinitive(sentence);
  return sentencesOf(text).every(isSound);
}

/** A slip that the text had before is no fault of its new wording. */
export const staysWhole = (before: string, after: string, language: LanguageCode) =>
  isWhole(after, language) || !isWhole(before, language);
