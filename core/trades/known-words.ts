// The words of all titles, made ready to be looked up.
import { fold, stemsIn } from "./forms";
import { FAMILY_NAMES, GENERAL_TITLES, LINKS, NO_TITLES, RANK_WORDS } from "./general-words";
import { SUBJECTS } from "./subjects";
import type { TitleLanguage, Titles } from "./trade";
import { TRADES, type Trade } from "./trades";

/** What a word or a row of words can mean in a title. */
export interface Known {
  /** It names somebody who does this. */
  trade?: Trade;
  /** It names the work itself. */
  work?: Trade;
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
  /** By the stems of its words. */
  phrases: ReadonlyMap<string, Known>;
  /** By a first word: how many words its longest phrase has. */
  longest: ReadonlyMap<string, number>;
  /** What can end a German compound. */
  endings: ReadonlyMap<string, Known>;
  /** Thai parts no words, so its titles are found by their first two letters, the longest first. */
  thai: ReadonlyMap<string, readonly ThaiTitle[]>;
}

type ThaiTitle = readonly [text: string, known: Known];

export const THAI = /[\u0e00-\u0e7f]/;
export const SHORTEST_ENDING = 5;

let built: KnownWords | undefined;

/** Built when the first title is read: many pages read none. */
export function knownWords(): KnownWords {
  built ??= build();
  return built;
}

function build(): KnownWords {
  const phrases = new Map<string, Known>();
  const longest = new Map<string, number>();
  const endings = new Map<string, Known>();
  const thai = new Map<string, ThaiTitle[]>();

  function entryFor(title: string, language: TitleLanguage): Known {
    const words = stemsIn(title);
    const text = words.join(" ");
    const known = phrases.get(text) ?? {};
    const [first = ""] = words;
    phrases.set(text, known);
    longest.set(first, Math.max(words.length, longest.get(first) ?? 0));
    if (language === "de" && words.length === 1 && text.length >= SHORTEST_ENDING) endings.set(text, known);
    return known;
  }
  function thaiEntryFor(title: string): Known {
    const text = fold(title).replace(/\s/g, "");
    const bucket = thai.get(text.slice(0, 2)) ?? [];
    thai.set(text.slice(0, 2), bucket);
    const same = bucket.find(([other]) => other === text);
    if (same) return same[1];
    const known: Known = {};
    bucket.push([text, known]);
    return known;
  }
  /** What was learnt first holds: a title of a trade is not taken from it by another's. */
  function learn(titles: Partial<Titles>, meaning: Known): void {
    for (const [language, list] of Object.entries(titles) as [TitleLanguage, string][]) {
      for (const title of list.split(", ")) {
        const known = THAI.test(title) ? thaiEntryFor(title) : entryFor(title, language);
        Object.assign(known, { ...meaning, ...known });
      }
    }
  }

  for (const trade of TRADES) {
    const { en, de, th, fr = "", es = "" } = trade;
    learn({ en, de, th, fr, es }, { trade });
  }
  for (const trade of TRADES) learn(trade.work ?? {}, { work: trade });
  for (const subject of SUBJECTS) learn({ de: subject.join(", ") }, { subject: subject.map(fold) });
  learn(GENERAL_TITLES, { isGeneral: true });
  learn(RANK_WORDS, { isRank: true });
  learn(LINKS, { isLink: true });
  learn({ de: NO_TITLES }, { isNone: true });
  for (const name of FAMILY_NAMES.split(", "))
    Object.assign(phrases.get(stemsIn(name).join(" ")) ?? {}, { isFamilyName: true });
  phrases.delete("");
  for (const bucket of thai.values()) bucket.sort(([one], [other]) => other.length - one.length);
  return { phrases, longest, endings, thai };
}
