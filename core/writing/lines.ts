// From a confirmed statement to the line of a résumé: tidied, with the person's answers worked in, and weighed.

import { measuresIn } from "../evidence/amounts";
import type { FactEntry, Statement } from "../evidence/facts";
import { resultOf } from "../evidence/statement-parts";
import { KEYWORDS_LABEL } from "../reading/words/keywords";
import type { LanguageCode } from "../text/language";
import { singleSpaced } from "../text/spacing";
import { termFinder } from "../text/terms";
import { isThai, thaiJoin } from "../text/thai";
import { sentencesIn, sharedStems, stemsOf } from "../text/words";
import { skillOf, skillsNamedIn } from "../trades/skills/vocabulary";
import { asVerbPhrase, openingForm } from "../wording/english/verb-phrase";
import { type ChangeKind, capitalised, type Tense, uncapitalised } from "../wording/rule";
import { languageOf, tidyLine } from "../wording/tidy";
import { figuresIn } from "./guard/figures";
import { inDigits } from "./guard/number-words";
import { asSentence, withoutStop } from "./sentences";
import { toldOf } from "./told";

/** A line in the person's own language. */
export interface Line {
  statement: Statement;
  text: string;
  tidied: ChangeKind[];
  isAnswered: boolean;
  hasResult: boolean;
  hasFigure: boolean;
  /** How much a recruiter would make of it. */
  strength: number;
}

const STRENGTH = { result: 3, measure: 2, figure: 2, term: 1.5 };
const MOST_COUNTED_TERMS = 3;
const LONGEST_ADDITION = 220;
const LONGEST_FRAGMENT_WORDS = 8;
/** Of the telling words of one text, so many stand in another that says the same. */
const SAME_WORDS = 0.75;
const BEFORE_AND_AFTER = /\b(?:down|up) from \S?\d|\bfrom \S{1,12}% to \d/;
const YEAR = /^(?:19|20|25)\d\d$/;
/** An answer that opens so is no sentence: "about 20%", "from 5 days to 2". */
const FRAGMENT =
  /^(?:[\d$€£฿~+-]|(?:about|around|roughly|approx\w*|over|up to|more than|from|by|a team of|team of|etwa|rund|ca|circa|über|von|um|bis zu)\b|ประมาณ|จาก)/i;
const HAS_VERB =
  /\b(?:is|are|was|were|now|have|has|use[ds]?|\w{3,}ed|fell|rose|grew|sank|sanken|stieg(?:en)?|ist|sind|wurden?|haben|nutz\w+)\b|ใช้/;
/** Such a line goes on from the one before it. */
const FOLLOWS_ON =
  /^(?:This|These|That|It|They|As a result|Dadurch|Dabei|Damit|Dies\w{0,2}|Außerdem|Zudem)\b|^(?:ซึ่ง|ส่งผลให้)/;

const amountsIn = (text: string) => figuresIn(text).flatMap(({ amount }) => (YEAR.test(amount) ? [] : amount));
export const hasFigure = (text: string) => amountsIn(text).length > 0;

export const statesResult = (text: string) => resultOf(text) !== "" || BEFORE_AND_AFTER.test(text);

/** Makes a text ready to be asked whether it says all that another does. */
export function coverageOf(text: string): (other: string) => boolean {
  const [amounts, stems] = [new Set(amountsIn(text)), stemsOf(text)];
  return (other) => {
    const words = stemsOf(other);
    return amountsIn(other).every((one) => amounts.has(one)) && sharedStems(stems, words) >= SAME_WORDS * words.size;
  };
}

export const covers = (text: string, other: string) => coverageOf(text)(other);

/** Those of the terms that a text shows, under whichever name. */
export function termsIn(text: string, terms: readonly string[]): string[] {
  if (!terms.length) return [];
  const [presenceIn, skills] = [termFinder(text), skillsNamedIn(text)];
  return terms.filter((term) => presenceIn(term) === "matched" || skills.some((skill) => skill === skillOf(term)));
}

export const hasVerb = (text: string) => HAS_VERB.test(text);

export const isFragment = (text: string) =>
  FRAGMENT.test(text) && !HAS_VERB.test(text) && text.split(" ").length <= LONGEST_FRAGMENT_WORDS;

/** Joins two texts only where grammar is sure to allow it; two sentences are always right. */
function workedIn(line: string, addition: string, language: LanguageCode): string {
  if (covers(line, addition)) return line;
  const [head, tail] = [withoutStop(line), withoutStop(tidyLine(addition, language).text)];
  if (isFragment(tail)) {
    const isNew = amountsIn(tail).some((amount) => !amountsIn(head).includes(amount));
    const aside = uncapitalised(tail);
    if (!isNew) return line;
    return head.endsWith(")") ? `${head.slice(0, -1)}; ${aside})` : `${head} (${aside})`;
  }
  if (covers(tail, line)) return capitalised(tail);
  if (isThai(head)) return `${head} ${tail}`;
  const canJoin = openingForm(head) === "past" && asVerbPhrase(head) && !/ and |\)$/.test(head);
  const phrase = canJoin && openingForm(tail) === "past" && asVerbPhrase(tail);
  return phrase ? `${head} and ${phrase}` : `${asSentence(head)} ${asSentence(tail)}`;
}

/** Of a longer answer, the sentences with figures, or else the first. */
function gistOf(answer: string): string[] {
  const sentences = sentencesIn(answer);
  const counted = sentences.filter(hasFigure);
  return counted.length ? counted : sentences.slice(0, 1).filter(({ length }) => length <= LONGEST_ADDITION);
}

const DETERMINER = /^(?:All|The|Our|My|Every\w*|Both|Most|Some|Other|Several|Many)\b/;

const USED_BY: Record<LanguageCode, (users: string) => string> = {
  // Any other capital may be that of a name.
  en: (users) => `Used by ${FRAGMENT.test(users) || DETERMINER.test(users) ? uncapitalised(users) : users}`,
  de: (users) => `Nutzerkreis: ${users}`,
  th: (users) => thaiJoin("มีผู้ใช้งานคือ", users),
};

/** The answer to "Who used it?" says nothing without its question, unless it is a sentence. */
export const usedBy = (users: string, language: LanguageCode) =>
  users && !hasVerb(users) ? USED_BY[language](users) : users;

export function lineOf(statement: Statement, own: LanguageCode, emphasis: readonly string[], tense?: Tense): Line {
  const language = languageOf(statement.claim, own);
  const tidied = tidyLine(singleSpaced(statement.claim), language, tense);
  const tidy = inDigits(tidied.text, language);
  const changes: ChangeKind[] = tidy === tidied.text ? tidied.changes : [...tidied.changes, "digits"];
  const told = toldOf(statement);
  const sizes = [told.metric, told.scale, usedBy(told.usedBy, language)].filter(hasFigure);
  const text = [told.result, ...told.answers, ...sizes]
    .flatMap(gistOf)
    .reduce((line, addition) => workedIn(line, addition, language), tidy);
  const hasResult = Boolean(told.result) || statesResult(text);
  const strength =
    (hasResult ? STRENGTH.result : 0) +
    (hasFigure(text) ? STRENGTH.figure : 0) +
    (measuresIn(text).length ? STRENGTH.measure : 0) +
    STRENGTH.term * Math.min(MOST_COUNTED_TERMS, termsIn(text, emphasis).length);
  const isAnswered = text !== tidy;
  return { statement, text, tidied: changes, isAnswered, hasResult, hasFigure: hasFigure(text), strength };
}

/** Those answers about a line that have gone into it. */
export const answersIn = ({ text, isAnswered, statement }: Line) =>
  statement.answers.filter(({ answer }) => isAnswered && gistOf(answer).some(coverageOf(text)));

export const standsAlone = ({ text }: Pick<Line, "text">) => !FOLLOWS_ON.test(text);

/** The terms of a statement that only lists some: they belong among the skills, and are no line of work. */
export function keywordsIn({ claim }: Statement): string[] {
  if (claim.search(KEYWORDS_LABEL) !== 0) return [];
  return withoutStop(claim.replace(KEYWORDS_LABEL, "")).split(/[,;] /).filter(Boolean);
}

/** Whether somebody tells of a running role in the present tense. */
export const isToldInPresent = ({ statements, period }: Pick<FactEntry, "statements" | "period">) =>
  Boolean(period?.end.present) && statements.some(({ claim }) => openingForm(claim) === "base");

/** The lines of an entry, the strongest first. Equals keep the person's order. */
export function linesOf(
  { statements, period }: Pick<FactEntry, "statements" | "period">,
  own: LanguageCode,
  emphasis: readonly string[],
): Line[] {
  const isInPresent = isToldInPresent({ statements, period });
  const runs: Line[][] = [];
  for (const statement of statements.filter((one) => !keywordsIn(one).length)) {
    const line = lineOf(statement, own, emphasis, isInPresent ? "present" : "past");
    const run = standsAlone(line) ? undefined : runs.at(-1);
    if (run) run.push(line);
    else runs.push([line]);
  }
  const strengthOf = (run: Line[]) => Math.max(...run.map(({ strength }) => strength));
  return runs.sort((one, other) => strengthOf(other) - strengthOf(one)).flat();
}
