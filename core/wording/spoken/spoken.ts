// How people say what they did, as a résumé has it: "I've trained six starters" is "Trained six starters".
import type { LanguageCode } from "../../text/language";
import { capitalised } from "../rule";
import { languageOf } from "../tidy";
import { english } from "./english";
import { german } from "./german";
import type { Said, Speech } from "./speech";
import { thai } from "./thai";

const SPEECH: Record<LanguageCode, Speech> = { en: english, de: german, th: thai };

/** One sentence of speech, without fillers and the person. It keeps every fact and figure. */
export interface Written {
  text: string;
  /** Talk is left in it that only the person can put otherwise. */
  isTalk: boolean;
  /** It says something only behind its question or another line. */
  pointsBack: boolean;
  tellsWork: boolean;
}

export function asWritten(sentence: string, { language, year }: Said): Written {
  const { unspoken, talk, pointsBack, tellsWork } = SPEECH[languageOf(sentence, language)];
  const text = capitalised(
    unspoken(sentence.trim().replace(/[.!]+$/, ""), year)
      .replace(/\s+/g, " ")
      .trim(),
  );
  return { text, isTalk: talk.test(text), pointsBack: pointsBack.test(text), tellsWork: tellsWork(text) };
}

export const isLine = ({ isTalk, pointsBack, tellsWork }: Written) => tellsWork && !isTalk && !pointsBack;

/** For a sentence that is no line yet: that part of it which is one, else all of it. */
export function draftOf(sentence: string, said: Said): string {
  const parts = sentence.split(SPEECH[languageOf(sentence, said.language)].joint).map((part) => asWritten(part, said));
  return (parts.find(isLine) ?? asWritten(sentence, said)).text;
}
