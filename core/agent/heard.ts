// Whether a person said what is about to be saved as their answer. A model tidies what it hears, and sometimes adds to it.

import { denies } from "../evidence/denial";
import type { LanguageCode } from "../text/language";
import { sentencesIn, sharedStems, stemsOf, wordsIn } from "../text/words";
import { figuresIn } from "../writing/guard/figures";
import { unsupportedBy } from "../writing/guard/guard";
import { newlyNamed } from "../writing/guard/named/named";
import { shiftsIn } from "../writing/guard/shifts";
import { repaired } from "./as-said";
import { inStandard } from "./dialect";
import { numbersIn, withoutNumbers } from "./numbers";
import { besideDates, datesIn } from "./periods";

/** Of four telling words, one may be the model's own. */
const OWN_WORDS = 1 / 4;
/** A "not" stands shortly before what it denies, in German also behind it; a unit follows its figure. */
const WORDS_BEFORE = 3;
const WORDS_BEHIND: Record<LanguageCode, number> = { en: 1, de: 3, th: 1 };
const PASSAGES_TRIED = 12;
/** For a whole answer; mostly the first passage tells. */
const MOST_TRIES = 40;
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
  // Whether its figures were said is seen by their amounts: "12" may have been "twelve".
  const told = stemsOf(withoutNumbers(sentence));
  const length = wordsIn(sentence).length;
  const shared = heard.map(({ stems }) => [...stems].filter((stem) => told.has(stem)));
  // People hesitate and repeat themselves, so what they said may be twice as long.
  return [length, length * 2]
    .flatMap((longest) => windowsOf(shared, longest))
    .map(({ from, last, held }) => ({
      from: Math.max(0, from - WORDS_BEFORE),
      to: last + 1 + WORDS_BEHIND[language],
      missing: told.size - held,
    }))
    .filter(({ missing }) => missing <= Math.floor(told.size * OWN_WORDS))
    .sort((one, other) => one.missing - other.missing || one.to - one.from - (other.to - other.from))
    .slice(0, PASSAGES_TRIED)
    .map(({ from, to }) => textOf(heard.slice(from, to)));
}

/** From each word that shares something: how many different stems so many words hold, and where the last one stands. */
function windowsOf(shared: readonly string[][], longest: number) {
  const counts = new Map<string, number>();
  const windows: { from: number; last: number; held: number }[] = [];
  let end = 0;
  let last = 0;
  for (const [from, stems] of shared.entries()) {
    for (; end < Math.min(shared.length, from + longest); end++) {
      for (const stem of shared[end] ?? []) counts.set(stem, (counts.get(stem) ?? 0) + 1);
      if (shared[end]?.length) last = end;
    }
    if (stems.length) windows.push({ from, last, held: counts.size });
    for (const stem of stems) {
      const left = (counts.get(stem) ?? 0) - 1;
      if (left) counts.set(stem, left);
      else counts.delete(stem);
    }
  }
  return windows;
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

const PUTS_RIGHT =
  /^(?:no|nope|not|scratch|hold|hang|mean|meant|actually|wait|sorry|nein|nicht|halt|moment|meine|meinte|doch|entschuldigung|ไม่|ไม่ใช่|เดี๋ยว|หมาย|หมายถึง)$/;
const CORRECTION_WORDS = 10;
const isNumber = (word: string) => numbersIn(word)[0]?.text === word;

/** "We were nine people. – No, ten": said word for word but for one figure, and that was put right. */
function wasPutRight(words: readonly string[], heard: readonly Word[]): boolean {
  return heard.some((_, at) => {
    const said = heard.slice(at, at + words.length).map(({ text }) => text);
    const [changed, ...others] = words.flatMap((word, nth) => (word === said[nth] ? [] : nth));
    const [figure = "", before = ""] = changed === undefined ? [] : [words[changed], said[changed]];
    if (others.length || !isNumber(figure) || !isNumber(before)) return false;
    const later = heard.slice(at + words.length).map(({ text }) => text);
    return later.some(
      (word, nth) =>
        word === figure && later.slice(Math.max(0, nth - CORRECTION_WORDS), nth).some((text) => PUTS_RIGHT.test(text)),
    );
  });
}

const COUNTED_WORDS = 2;

/** The figures of a text, each with the words behind it: "twelve people". */
function countsIn(text: string) {
  let end = 0;
  return figuresIn(text).map(({ written, amount }) => {
    end = text.indexOf(written, end) + written.length;
    return { amount, counted: stemsOf(wordsIn(text.slice(end)).slice(0, COUNTED_WORDS).join(" ")) };
  });
}

/** "Twelve people, for three years": nobody has said "three people". */
function countsTheSame(sentence: string, passage: string): boolean {
  const told = countsIn(passage);
  return countsIn(sentence).every(({ amount, counted }) => {
    const same = told.filter((one) => one.amount === amount);
    return (
      !counted.size || !same.length || same.some((one) => !one.counted.size || sharedStems(one.counted, counted) > 0)
    );
  });
}

/** True when each sentence of an answer was said: no figure, name or deed more, and no "not" less. */
export const wasHeard = (answer: string, heard: string, language: LanguageCode): boolean =>
  // Also without what somebody took back in the same breath.
  [...new Set([heard, repaired(heard), inStandard(heard, language)])].some((told) => wasTold(answer, told, language));

/** "April 2018 to June 2019" is put together from what was said and what was put right. */
function wasDated(sentence: string, heard: string, words: readonly Word[]): boolean {
  const [told, said] = [datesIn(sentence), datesIn(heard)];
  return (
    told.length > 0 &&
    besideDates(sentence).every((word) => words.some(({ text }) => text === word)) &&
    told.every(
      ({ month, year }) =>
        (!month || said.some((one) => one.month?.toLowerCase() === month.toLowerCase())) &&
        (!year || said.some((one) => one.year?.value === year.value)),
    )
  );
}

function wasTold(answer: string, heard: string, language: LanguageCode): boolean {
  const said = wordsIn(spoken(heard));
  // People repeat most of their words, and each takes a moment.
  const stems = new Map([...new Set(said)].map((text) => [text, stemsOf(text)]));
  const words = said.map((text) => ({ text, stems: stems.get(text) ?? new Set<string>() }));
  const languages = { from: language, to: language };
  let tries = MOST_TRIES;
  return [...new Set(sentencesIn(spoken(answer)))].every((sentence) => {
    const own = wordsIn(sentence);
    // Thai has no full stops: what was said in several turns stands in one sentence.
    const parts = language === "th" ? sentence.split(" ").map(wordsIn) : [own];
    if (parts.every((part) => wasSaid(part, words, language)) || wasPutRight(own, words)) return true;
    if (wasDated(sentence, heard, words)) return true;
    return passagesLike(sentence, words, language).some(
      (passage) =>
        tries-- > 0 &&
        countsTheSame(sentence, passage) &&
        !unsupportedBy(sentence, [passage], languages).length &&
        !newlyNamed(sentence, [passage], language).length &&
        !shiftsIn(sentence, passage).length,
    );
  });
}
