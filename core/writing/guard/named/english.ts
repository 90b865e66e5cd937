import { isSmallWord } from "../../../text/words";
import { isJobTitle } from "../../../trades/titles";
import { verbOf } from "../../../wording/english/verbs";
import { clausesOf, type Known, wordsOf } from "./words";

const setOf = (table: string) => new Set(table.trim().split(/\s+/));

/** With digits and the small words they end what is named. */
const STOPS = setOf(
  `who which whose whom where while until after before since without through during between under against up down out off per
  because but so if though although plus including such like than rather`,
);
const ARTICLE = /^(?:an?|the|its|their|my|our|his|her|your|own)$/i;
/** Behind these stands who somebody is, */
const IS = /^(?:as|am|was|be|been|being|became|become|becoming|i['’]m)$/i;
/** and behind these for whom they work. */
const FOR = /^(?:for|at|by|of|with|from|under)$/i;
const PERSON = /(?:er|or|ist|ian|ant|ent|man|woman|ee|yst)$/;
/** "For customers", "at closing", "by recommendation" */
const NOBODY = /(?:ing|ed|[^s]s|[ts]ion|ment|[ae]nce|ness|ity|ship|ure|people|staff|(?:wo)?men|children)$/;
const EVERYDAY = setOf(
  `one two three four five six seven eight nine ten time day week month year night shift home work job task duty use need
  experience attempt start end plenty lot lots more most some many several all each every both about around nearly almost today now
  currently previously usually mostly often also always never daily weekly regular responsible able happy glad keen used well soon
  needed required late further help support care everyone everything them mine ease speed average least once same new first talk
  good early rate person even only just still yet again then here there together alone almost enough either neither instead`,
);

const isStop = (word: string) => isSmallWord(word) || STOPS.has(word.toLowerCase()) || /^\d/.test(word);
const isPlain = (word: string) => EVERYDAY.has(word.toLowerCase()) || NOBODY.test(word);
const isVerb = (word: string) => Boolean(verbOf(word, "base") ?? verbOf(word, "third"));

/** "Coach two teams" is one, "Coach of two teams" is none. */
function isDeed(word: string, next = ""): boolean {
  if (/^(?:of|to|in)$/.test(next) && isJobTitle(word)) return false;
  return isVerb(word) || verbOf(word, "past") !== undefined || /^[^-]+(?:ing|ed|ly|i[sz]es?|s)$/i.test(word);
}

/** The words from a place up to the next that ends them. */
function phraseFrom(words: readonly string[], from: number): readonly string[] {
  const end = words.findIndex((word, at) => at >= from && (isStop(word) || (at > from && verbOf(word, "past"))));
  return words.slice(from, end < 0 ? undefined : end);
}

/** Of "a retired teacher of French" the teacher, and of "the garage's number one" the number. */
const headOf = (phrase: readonly string[]) => phrase.findLast((word) => word !== "one") ?? "";

function namedAtHead(words: readonly string[]): string[] {
  const [first = "", next] = words;
  if (ARTICLE.test(first)) return [headOf(phraseFrom(words, 1))];
  if (isStop(first)) return [];
  const phrase = phraseFrom(words, 0);
  const head = headOf(phrase);
  // "Head waiter" is a title, "serve waiters" a deed.
  const isTitle = phrase.length > 1 && PERSON.test(head) && (!isVerb(first) || isJobTitle(phrase.join(" ")));
  return [isDeed(first, next) ? "" : first, isTitle ? (isVerb(first) ? first : head) : ""];
}

function namedBehind(words: readonly string[], at: number): string[] {
  const [word = "", next = ""] = words.slice(at);
  if (!IS.test(word) && !FOR.test(word)) return [];
  const hasArticle = ARTICLE.test(next);
  const head = headOf(phraseFrom(words, at + (hasArticle ? 2 : 1)));
  // "Was happy", "am second in command", but "as lead nurse"
  if (IS.test(word) && !hasArticle) return word.toLowerCase() === "as" ? [next, head] : [next];
  return [head];
}

/** Within a sentence nothing else has a capital, whatever a dictionary says: "Grace", "Mark", "Shell". */
const NAME = /(?<=[\p{L}\d,;)’'] |\b(?:Mrs?|Ms|Dr|Prof)\. )\p{Lu}[\p{L}\p{M}\d'’-]+/gu;

export function namedInEnglish(text: string, { has, hasKin, isOrdinary }: Known): string[] {
  const isNew = (word: string) =>
    word.length > 1 &&
    !isStop(word) &&
    !isPlain(word) &&
    !has(word) &&
    (isJobTitle(word) || !isOrdinary?.(word)) &&
    (PERSON.test(word) || !hasKin(word));
  const names = (text.match(NAME) ?? []).filter((name) => !isStop(name) && !has(name));
  const others = clausesOf(text).flatMap((clause) => {
    const words = wordsOf(clause);
    return words.flatMap((word, at) => {
      if (at > 0 && /^\p{Lu}./u.test(word)) return [];
      // No honest wording brings in a profession, whosoever it is.
      if (PERSON.test(word.replace(/s$/, "")) && isJobTitle(word.replace(/s$/, "")) && !hasKin(word)) return word;
      return [...(at === 0 ? namedAtHead(words) : []), ...namedBehind(words, at)].filter(isNew).slice(0, 1);
    });
  });
  return [...names, ...others];
}
