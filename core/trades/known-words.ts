// The words of all titles, made ready to be looked up.
import { isThai } from "../text/thai";
import { fold, stem, wordsIn } from "./forms";
import { FAMILY_NAMES, GENERAL_TITLES, LINKS, NO_TITLES, RANK_WORDS } from "./general-words";
import { SUBJECTS } from "./subjects";
import { type TitleLanguage, type Titles, titlesIn } from "./trade";
import { TRADES, type Trade } from "./trades";

/** What a word or a row of words can mean in a title. */
export interface Known {
  /** It names somebody who does this. */
  trade?: Trade;
  /** It names the work itself. */
  work?: Trade;
  /** In which it was learnt first. */
  language?: TitleLanguage;
  /** It names a job, but not which. */
  isGeneral?: true;
  isRank?: true;
  isLink?: true;
  isFamilyName?: true;
  /** It only looks like a title. */
  isNone?: true;
  /** A subject of teaching and research, in all words that name it. */
  subject?: readonly string[];
}

interface KnownWords {
  /** By the stems of its words; Thai, which parts no words, without spaces. */
  phrases: ReadonlyMap<string, Known>;
  /** By a first word: how many words its longest phrase has. */
  longest: ReadonlyMap<string, number>;
  /** By the first two letters of Thai titles: how long they are, the longest first. */
  thaiLengths: ReadonlyMap<string, readonly number[]>;
  /** What can end a German compound. */
  endings: ReadonlyMap<string, Known>;
}

/** In English a word means what it says before it means something in German. */
const LANGUAGES = ["en", "de", "th", "fr", "es"] as const satisfies readonly TitleLanguage[];

export const SHORTEST_ENDING = 5;
export const THAI_START = 2;

let built: KnownWords | undefined;

/** Built when the first title is read: many pages read none. */
export function knownWords(): KnownWords {
  built ??= build();
  return built;
}

function build(): KnownWords {
  const phrases = new Map<string, Known>();
  const longest = new Map<string, number>();
  const thaiLengths = new Map<string, number[]>();
  const endings = new Map<string, Known>();

  /** What was learnt first holds: a title of a trade is not taken from it by another's. */
  function learnTitle(title: string, language: TitleLanguage, meaning: Known): void {
    const words = wordsIn(fold(title));
    const text = isThai(title) ? words.join("") : words.map(stem).join(" ");
    const before = phrases.get(text);
    const isEnglishToo = language === "en" && before?.language === "de";
    const known = before ? { ...meaning, ...before, ...(isEnglishToo && { language }) } : meaning;
    phrases.set(text, known);
    if (isThai(title)) {
      const start = text.slice(0, THAI_START);
      const lengths = thaiLengths.get(start) ?? [];
      if (!lengths.includes(text.length)) thaiLengths.set(start, [...lengths, text.length]);
      return;
    }
    const first = words.length > 1 ? text.slice(0, text.indexOf(" ")) : text;
    longest.set(first, Math.max(words.length, longest.get(first) ?? 0));
    if (language === "de" && words.length === 1 && text.length >= SHORTEST_ENDING) endings.set(text, known);
  }
  function learn(titles: Partial<Titles>, meaning: Known): void {
    for (const language of LANGUAGES) {
      for (const title of titlesIn(titles[language])) learnTitle(title, language, { ...meaning, language });
    }
  }

  for (const trade of TRADES) learn(trade, { trade });
  for (const trade of TRADES) learn(trade.work ?? {}, { work: trade });
  for (const subject of SUBJECTS) learn({ de: subject.join(", ") }, { subject: subject.map(fold) });
  learn(GENERAL_TITLES, { isGeneral: true });
  learn(RANK_WORDS, { isRank: true });
  learn(LINKS, { isLink: true });
  learn({ de: NO_TITLES }, { isNone: true });
  for (const name of titlesIn(FAMILY_NAMES)) {
    const text = stem(fold(name));
    const known = phrases.get(text);
    if (known) phrases.set(text, { ...known, isFamilyName: true });
  }
  for (const lengths of thaiLengths.values()) lengths.sort((one, other) => other - one);
  return { phrases, longest, thaiLengths, endings };
}
