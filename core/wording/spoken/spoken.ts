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

const tidy = (text: string) => capitalised(text.replace(/\s+/g, " ").trim());
const withoutStop = (sentence: string) => sentence.trim().replace(/[.!]+$/, "");

/** "…, not hospital standard", and a second sentence that begins small. */
const ASIDE =
  /[,;.] (?:not|never|nicht|nie)(?!\p{L})(?! only| nur)|(?<!\p{L}(?:inkl|incl|bzw|ggf|approx|max|min|evtl|etc|ca))(?<=\p{L}{3})[.!?] (?=\p{Ll}{2})/iu;

export function asWritten(sentence: string, { language, year }: Said): Written {
  const { plain, withoutPerson, talk, pointsBack, tellsWork } = SPEECH[languageOf(sentence, language)];
  const text = tidy(withoutPerson(plain(withoutStop(sentence), year)));
  return {
    text,
    isTalk: talk.test(text) || ASIDE.test(text),
    pointsBack: pointsBack.test(text),
    tellsWork: tellsWork(text),
  };
}

export const isLine = ({ isTalk, pointsBack, tellsWork }: Written) => tellsWork && !isTalk && !pointsBack;

/** For a sentence that is no line yet: all that it says, without the person. What to leave out only they can tell. */
export function draftOf(sentence: string, { language, year }: Said): string {
  const { plain, withoutPerson, joint } = SPEECH[languageOf(sentence, language)];
  // Every second piece is what joins the two beside it.
  const pieces = plain(withoutStop(sentence), year).split(new RegExp(`(${joint.source})`, joint.flags));
  return tidy(pieces.map((piece, at) => (at % 2 ? piece : withoutPerson(piece))).join(""));
}
