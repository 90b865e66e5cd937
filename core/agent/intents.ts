// What somebody wants with a clause, by the example sentences that are the most like it.
import type { LanguageCode } from "../text/language";
import { isSmallWord, wordsIn } from "../text/words";
import { type Advice, isAdvice } from "./advice";
import { INTENTS, type Intent, sentencesOf } from "./examples/lessons";
import { numbersIn } from "./numbers";
import { type Guess, guess, knownAs } from "./sorter";
import weights from "./weights.generated.json";

export type { Intent };

/** She replies to these in a sentence and comes back to what she had asked. */
export type Remark =
  | ("wait" | "others" | "hello" | "pleasantry" | "thanks" | "feelings" | "trouble" | "offTopic")
  | Advice
  | "private"
  | ("begin" | "doubt" | "explain" | "howLong" | "isSaved" | "who" | "privacy" | "abilities" | "jobs" | "letter");
/** These are about her questions and their answers. */
type Talking = "answer" | "correction" | "yes" | "no" | "repeat" | "later" | "skip" | "before" | "goOn" | "goodbye";
/** These are done with the tools of the page. */
export type Order = Exclude<Intent, Remark | Talking>;

/** What is done alike: to mistake one for another of its kind does little harm. */
export type Kind = "answer" | "yes" | "no" | "leave" | "before" | "goodbye" | "remark" | "order";

const KINDS: Readonly<Record<Exclude<Talking | Remark, Advice>, Kind>> = {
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
  begin: "remark",
  doubt: "remark",
  explain: "remark",
  howLong: "remark",
  isSaved: "remark",
  who: "remark",
  privacy: "remark",
  abilities: "remark",
  jobs: "remark",
  letter: "remark",
  private: "remark",
};

export const isOrder = (intent: Intent): intent is Order => !(intent in KINDS || isAdvice(intent));
export const isRemark = (intent: Intent): intent is Remark =>
  kindOf(intent) === "remark" && intent !== "goOn" && intent !== "repeat";

/** What she asks about before she does it, when it is not clear or cannot be taken back. */
export type Askable = Order | "skip" | "goodbye";
export const isAskable = (intent: Intent): intent is Askable =>
  isOrder(intent) || intent === "skip" || intent === "goodbye";

export const kindOf = (intent: Intent): Kind =>
  isAdvice(intent) ? "remark" : isOrder(intent) ? "order" : KINDS[intent];

export interface Meaning {
  intent: Intent;
  kind: Kind;
  /** From 0 to 1, of the kind. */
  chance: number;
  /** Of the intention alone. */
  own: number;
  /** The best of all other kinds. */
  rival: Intent;
}

/** Word by word one of the examples. */
export const isKnown = (clause: string, language: LanguageCode) => knownAs(weights[language], clause) !== undefined;

/** Of one sentence several things are asked, one after the other. */
const latest = new Map<string, readonly Guess<Intent>[]>();
const MOST_KEPT = 40;
function guessesOf(clause: string, language: LanguageCode): readonly Guess<Intent>[] {
  const key = `${language} ${clause}`;
  const guesses = latest.get(key) ?? guess<Intent>(weights[language], clause);
  if (latest.size >= MOST_KEPT) latest.clear();
  latest.set(key, guesses);
  return guesses;
}

/** The likeliest kind, and in it the likeliest intention. */
export const meaningOf = (clause: string, language: LanguageCode): Meaning => likeliest(guessesOf(clause, language));

/** How likely it is one of these, from 0 to 1. */
export const chanceOf = (clause: string, language: LanguageCode, wanted: readonly Intent[]): number =>
  guessesOf(clause, language)
    .filter(({ intent }) => wanted.includes(intent))
    .reduce((sum, { chance }) => sum + chance, 0);

export function likeliest(guesses: readonly Guess<Intent>[]): Meaning {
  const kinds = new Map<Kind, number>();
  for (const { intent, chance } of guesses) kinds.set(kindOf(intent), (kinds.get(kindOf(intent)) ?? 0) + chance);
  const [[kind, chance] = ["remark", 0] as const] = [...kinds].sort(([, one], [, other]) => other - one);
  const best = (isOne: (of: Kind) => boolean) =>
    guesses.find(({ intent }) => isOne(kindOf(intent)))?.intent ?? "offTopic";
  const intent = best((of) => of === kind);
  const own = guesses.find((one) => one.intent === intent)?.chance ?? 0;
  return { intent, kind, chance, own, rival: best((of) => of !== kind) };
}

const lists = new Map<string, ReadonlySet<string>>();
function remembered(name: string, make: () => string[]): ReadonlySet<string> {
  const list = lists.get(name) ?? new Set(make());
  lists.set(name, list);
  return list;
}

/** A yes saves, so it holds little but what people say when they agree. */
export function agreesPlainly(clause: string, language: LanguageCode): boolean {
  const known = remembered(`yes ${language}`, () =>
    [...sentencesOf("yes", language), ...sentencesOf("thanks", language)].flatMap(wordsIn),
  );
  const isFitting = (word: string) => known.has(word) || isSmallWord(word);
  if (DENIES.test(clause) && knownAs(weights[language], clause) !== "yes") return false;
  const words = wordsIn(clause);
  return words.length > 0 && !numbersIn(clause).length && words.every(isFitting);
}

/** "Why not" agrees, and "absolutely not" does not: such a yes has to be known word by word. */
const DENIES = /(?<!\p{L})(?:no|nope|nah|not|never|n['’]t|nein|nee|nicht|nie|kein\p{L}*)(?!\p{L})|n['’]t(?!\p{L})|ไม่/iu;

const MOSTLY = 2;
const IN_BRACKETS = /\[[^\]]*\]/g;

function countsOf(words: readonly string[]): ReadonlyMap<string, number> {
  const counts = new Map<string, number>();
  for (const word of words) counts.set(word, (counts.get(word) ?? 0) + 1);
  return counts;
}

/** The words of orders themselves. Those that mostly stand in brackets are what orders are about. */
function orderWords(language: LanguageCode): ReadonlySet<string> {
  return remembered(`order ${language}`, () => {
    const sentences = INTENTS.filter(isOrder).flatMap((order) => sentencesOf(order, language));
    const words = sentences.flatMap((sentence) => wordsIn(sentence.replace(IN_BRACKETS, " ")));
    const named = sentences.flatMap((sentence) => (sentence.match(IN_BRACKETS) ?? []).flatMap(wordsIn));
    const [said, ofThings] = [countsOf(words), countsOf(named)];
    const isOfOrders = (word: string) => (said.get(word) ?? 0) > MOSTLY * (ofThings.get(word) ?? 0);
    // Numbers are always what an order is about.
    return [...new Set(words)].filter((word) => isOfOrders(word) && !numbersIn(word).length);
  });
}

/** "The busy desk" of "make the line about the busy desk shorter"; "" when an order names nothing. */
export function objectOf(clause: string, language: LanguageCode): string {
  const known = orderWords(language);
  const words = piecesOf(clause);
  const isNamed = ({ word }: { word: string }) => !known.has(word) && !isSmallWord(word);
  const [first, last] = [words.find(isNamed), words.findLast(isNamed)];
  return first && last ? clause.slice(first.index, last.index + last.word.length) : "";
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
