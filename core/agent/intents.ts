// What somebody wants with a clause, by the example sentences that are the most like it.
import type { LanguageCode } from "../text/language";
import { wordsIn } from "../text/words";
import { german } from "./examples/de";
import { english } from "./examples/en";
import { thai } from "./examples/th";
import { numbersIn } from "./numbers";
import { learn, type Sorter } from "./sorter";

export type Intent = keyof typeof english;

const EXAMPLES: Readonly<Record<LanguageCode, Readonly<Record<Intent, string>>>> = {
  en: english,
  de: german,
  th: thai,
};

const INTENTS = Object.keys(english) as Intent[];

const sentencesOf = (intent: Intent, language: LanguageCode): string[] =>
  EXAMPLES[language][intent].split("|").map((sentence) => sentence.replace(/\s+/g, " ").trim());

export const lessonsIn = (language: LanguageCode): (readonly [Intent, string])[] =>
  INTENTS.flatMap((intent) =>
    sentencesOf(intent, language).map((sentence) => [intent, sentence.replace(/[[\]]/g, "")] as const),
  );

/** She replies to these in a sentence and comes back to what she had asked. */
export type Remark =
  | ("wait" | "others" | "hello" | "pleasantry" | "thanks" | "feelings" | "trouble" | "offTopic")
  | ("explain" | "howLong" | "isSaved" | "who" | "privacy" | "abilities" | "jobs" | "letter");
/** These are about her questions and their answers. */
type Talking =
  "answer" | "correction" | "yes" | "no" | "repeat" | "later" | "skip" | "before" | "goOn" | "goodbye";
/** These are done with the tools of the page. */
export type Order = Exclude<Intent, Remark | Talking>;

/** What is done alike: to mistake one for another of its kind does little harm. */
export type Kind = "answer" | "yes" | "no" | "leave" | "before" | "goodbye" | "remark" | "order";

const KINDS: Readonly<Record<Talking | Remark, Kind>> = {
  answer: "answer",
  correction: "answer",
  yes: "yes",
  no: "no",
  later: "leave",
  skip: "leave",
  before: "before",
  goodbye: "goodbye",
  goOn: "remark",
  repeat: "remark",
  wait: "remark",
  others: "remark",
  hello: "remark",
  pleasantry: "remark",
  thanks: "remark",
  feelings: "remark",
  trouble: "remark",
  offTopic: "remark",
  explain: "remark",
  howLong: "remark",
  isSaved: "remark",
  who: "remark",
  privacy: "remark",
  abilities: "remark",
  jobs: "remark",
  letter: "remark",
};

export const isOrder = (intent: Intent): intent is Order => !(intent in KINDS);
export const isRemark = (intent: Intent): intent is Remark =>
  !isOrder(intent) && KINDS[intent] === "remark" && intent !== "goOn" && intent !== "repeat";

/** What she asks about before she does it, when it is not clear or cannot be taken back. */
export type Askable = Order | "skip" | "goodbye";
export const isAskable = (intent: Intent): intent is Askable =>
  isOrder(intent) || intent === "skip" || intent === "goodbye";

const kindOf = (intent: Intent): Kind => (isOrder(intent) ? "order" : KINDS[intent]);

const sorters = new Map<LanguageCode, Sorter<Intent>>();
function sorterOf(language: LanguageCode): Sorter<Intent> {
  const sorter = sorters.get(language) ?? learn(lessonsIn(language));
  sorters.set(language, sorter);
  return sorter;
}

export interface Meaning {
  intent: Intent;
  kind: Kind;
  /** From 0 to 1, of the kind. */
  chance: number;
  /** The best of all other kinds. */
  rival: Intent;
}

/** The likeliest kind, and in it the likeliest intention. */
export function meaningOf(clause: string, language: LanguageCode): Meaning {
  const guesses = sorterOf(language)(clause);
  const kinds = new Map<Kind, number>();
  for (const { intent, chance } of guesses) kinds.set(kindOf(intent), (kinds.get(kindOf(intent)) ?? 0) + chance);
  const [[kind, chance] = ["remark", 0] as const] = [...kinds].sort(([, one], [, other]) => other - one);
  const best = (isOne: (of: Kind) => boolean) => guesses.find(({ intent }) => isOne(kindOf(intent)))?.intent ?? "offTopic";
  return { intent: best((of) => of === kind), kind, chance, rival: best((of) => of !== kind) };
}

const lists = new Map<string, ReadonlySet<string>>();
function remembered(name: string, make: () => string[]): ReadonlySet<string> {
  const list = lists.get(name) ?? new Set(make());
  lists.set(name, list);
  return list;
}

/** A yes saves, so it holds nothing but what people say when they agree. */
export function agreesPlainly(clause: string, language: LanguageCode): boolean {
  const known = remembered(`yes ${language}`, () => sentencesOf("yes", language).flatMap(wordsIn));
  return !numbersIn(clause).length && wordsIn(clause).every((word) => known.has(word));
}

/** Words of the orders themselves; what is in brackets is what they are about. */
const orderWords = (language: LanguageCode) =>
  remembered(`order ${language}`, () =>
    INTENTS.filter(isOrder).flatMap((order) =>
      sentencesOf(order, language).flatMap((sentence) => wordsIn(sentence.replace(/\[[^\]]*\]/g, " "))),
    ),
  );

/** "The busy desk" of "make the line about the busy desk shorter"; "" when an order names nothing. */
export function objectOf(clause: string, order: Intent, language: LanguageCode): string {
  const named = remembered(`${order} ${language}`, () =>
    sentencesOf(order, language).flatMap((sentence) =>
      [...sentence.matchAll(/\[([^\]]*)\]/g)].flatMap(([, about = ""]) => wordsIn(about)),
    ),
  );
  const known = orderWords(language);
  const isAbout = (word: string) => named.has(word) || !known.has(word);
  const words = piecesOf(clause);
  const [first, last] = [words.findIndex(({ word }) => isAbout(word)), words.findLastIndex(({ word }) => isAbout(word))];
  const [from, to] = [words[first], words[last]];
  return from && to ? clause.slice(from.index, to.index + to.word.length) : "";
}

/** The words with their places. */
function piecesOf(clause: string): { word: string; index: number }[] {
  const lower = clause.toLowerCase();
  let end = 0;
  return wordsIn(clause).flatMap((word) => {
    const index = lower.indexOf(word, end);
    if (index < 0) return [];
    end = index + word.length;
    return { word, index };
  });
}
