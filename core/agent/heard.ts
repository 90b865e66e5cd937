// Whether a person said what is about to be saved as their answer. A model tidies what it hears, and sometimes adds to it.
import type { LanguageCode } from "../contract/language";
import { denies } from "../evidence/topics";
import { sentencesIn, stemsOf, wordsIn } from "../evidence/words";
import { unsupportedBy } from "../writing/guard/guard";
import { shiftsIn } from "../writing/guard/shifts";
import { isFigure } from "./figures";

/** Of four telling words, one may be the model's own. */
const OWN_WORDS = 1 / 4;
/** A "not" stands shortly before what it denies, in German also behind it; a unit follows its figure. */
const WORDS_BEFORE = 3;
const WORDS_BEHIND: Record<LanguageCode, number> = { en: 1, de: 3, th: 1 };
const PASSAGES_TRIED = 12;
/** Speech in Thai comes without blanks, and no longer run is taken apart. */
const LONG_RUN = /\S{300}/g;

/** "Didn't" would be two words, and neither of them says no. */
const spoken = (text: string) =>
  text
    .replace(/n['’]t\b/gi, " not")
    .replace(/\bcannot\b/gi, "can not")
    .replace(LONG_RUN, "$& ");

interface Word {
  text: string;
  stems: ReadonlySet<string>;
}

/** The passages of what was heard that say the most of a sentence, the closest first. */
function passagesLike(sentence: string, heard: readonly Word[], language: LanguageCode): string[] {
  const told = [...stemsOf(sentence)];
  const length = wordsIn(sentence).length;
  const mayMiss = Math.floor(told.length * OWN_WORDS);
  const holding = heard.flatMap(({ stems }, at) => {
    if (!told.some((stem) => stems.has(stem))) return [];
    // People hesitate and repeat themselves, so what they said may be twice as long.
    return [length, length * 2].flatMap((longest) => {
      const there = heard.slice(at, at + longest).map((word) => word.stems);
      const last = there.findLastIndex((found) => told.some((stem) => found.has(stem)));
      const missing = told.filter((stem) => !there.some((found) => found.has(stem))).length;
      const to = at + last + 1 + WORDS_BEHIND[language];
      return missing <= mayMiss ? { from: Math.max(0, at - WORDS_BEFORE), to, missing } : [];
    });
  });
  return holding
    .sort((one, other) => one.missing - other.missing || one.to - one.from - (other.to - other.from))
    .slice(0, PASSAGES_TRIED)
    .map(({ from, to }) => textOf(heard.slice(from, to)));
}

const textOf = (words: readonly Word[]) => words.map(({ text }) => text).join(" ");

/** Said word for word, and not as the end of "I have not really …". */
function wasSaid(words: readonly string[], heard: readonly Word[], language: LanguageCode): boolean {
  if (!words.length) return false;
  return heard.some((_, at) => {
    if (!words.every((word, nth) => heard[at + nth]?.text === word)) return false;
    const behind = language === "de" ? heard.slice(at + words.length, at + words.length + WORDS_BEHIND.de) : [];
    const around = [...heard.slice(Math.max(0, at - 2), at), ...behind];
    return !around.some(({ text }) => denies(text)) || denies(words.join(" "));
  });
}

const SAYS_NO = /^(?:no|nope|not|nein|nicht|ไม่|ไม่ใช่)$/;
const CORRECTION_WORDS = 6;

/** "We were nine people. – No, ten": said word for word but for one figure, and that was put right. */
function wasPutRight(words: readonly string[], heard: readonly Word[]): boolean {
  return heard.some((_, at) => {
    const said = heard.slice(at, at + words.length).map(({ text }) => text);
    const [changed, ...others] = words.flatMap((word, nth) => (word === said[nth] ? [] : nth));
    const [figure = "", before = ""] = changed === undefined ? [] : [words[changed], said[changed]];
    if (others.length || !isFigure(figure) || !isFigure(before)) return false;
    const later = heard.slice(at + words.length).map(({ text }) => text);
    return later.some(
      (word, nth) =>
        word === figure && later.slice(Math.max(0, nth - CORRECTION_WORDS), nth).some((text) => SAYS_NO.test(text)),
    );
  });
}

/** True when each sentence of an answer was said: no figure, name or deed more, and no "not" less. */
export function wasHeard(answer: string, heard: string, language: LanguageCode): boolean {
  const words = wordsIn(spoken(heard)).map((text) => ({ text, stems: stemsOf(text) }));
  const languages = { from: language, to: language };
  return [...new Set(sentencesIn(spoken(answer)))].every((sentence) => {
    const own = wordsIn(sentence);
    if (wasSaid(own, words, language) || wasPutRight(own, words)) return true;
    return passagesLike(sentence, words, language).some(
      (passage) =>
        !unsupportedBy(sentence, [passage], languages).length && !shiftsIn(sentence, passage, languages).length,
    );
  });
}
