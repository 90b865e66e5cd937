// From a confirmed statement to the line of a résumé: tidied, with the person's answers worked in, and weighed.

import { measuresIn } from "../evidence/amounts";
import type { FactEntry, Facts, Statement } from "../evidence/facts";
import { isRunning } from "../evidence/printed-dates";
import { resultOf } from "../evidence/statement-parts";
import { KEYWORDS_LABEL } from "../reading/words/keywords";
import { GOES_ON, goesOn } from "../text/goes-on";
import type { LanguageCode } from "../text/language";
import { singleSpaced } from "../text/spacing";
import { termFinder } from "../text/terms";
import { isThai, thaiJoin } from "../text/thai";
import { isWholeSentence } from "../text/whole-sentence";
import { sentencesIn, sharedStems, stemsOf } from "../text/words";
import { skillOf, skillsNamedIn } from "../trades/skills/vocabulary";
import { endsWithDeed } from "../wording/additions";
import { asVerbPhrase, openingForm } from "../wording/english/verb-phrase";
import { type ChangeKind, capitalised, type Tense, uncapitalised } from "../wording/rule";
import { languageOf, tidyLine } from "../wording/tidy";
import { figuresIn } from "./guard/figures";
import { inDigits } from "./guard/number-words";
import { asParagraph, asSentence, withoutStop } from "./sentences";
import { toldOf } from "./told";

export interface Weighed {
  text: string;
  hasResult: boolean;
  hasFigure: boolean;
  /** How much a recruiter would make of it. */
  strength: number;
}

/** A line in the person's own language. */
export interface Line extends Weighed {
  statement: Statement;
  tidied: ChangeKind[];
  isAnswered: boolean;
  /** It is nothing but an answer, and stands behind the statement's own line. */
  isAnswer: boolean;
}

const STRENGTH = { result: 3, measure: 2, figure: 2 };
const LONGEST_ADDITION = 220;
const LONGEST_FRAGMENT_WORDS = 8;
/** Of the telling words of one text, so many stand in another that says the same. */
const SAME_WORDS = 0.75;
const BEFORE_AND_AFTER = /\b(?:down|up) from \S?\d|\bfrom \S{1,12}% to \d/;
const YEAR = /^(?:19|20|25)\d\d$/;
/** An answer that opens so is no sentence: "about 20%", "from 5 days to 2". */
const FRAGMENT =
  /^(?:[\d$€£฿~+-]|(?:about|around|roughly|approx\w*|over|up to|more than|from|by|a team of|team of|etwa|rund|ca|circa|über|von|um|bis zu)\b|ประมาณ|จาก|(?:วัน|สัปดาห์|เดือน|ปี|ครั้ง)ละ)/i;
const HAS_VERB =
  /\b(?:is|are|was|were|now|have|has|use[ds]?|\w{3,}ed|fell|rose|grew|sank|sanken|stieg(?:en)?|ist|sind|wurden?|haben|nutz\w+)\b|ใช้/;
/** "It saves two hours a week": what "it" is stands in the line before. */
const SPEAKS_OF_OTHER_LINE = new RegExp(`${GOES_ON.source}|\\b(?:it|its|them|dadurch|damit|dabei)\\b`);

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

const hasVerb = (text: string) => HAS_VERB.test(text);

const isFragment = (text: string) =>
  FRAGMENT.test(text) && !HAS_VERB.test(text) && text.split(" ").length <= LONGEST_FRAGMENT_WORDS;

/** "60 vans" says what it counts; a bare share or a before and after says it only behind a line that tells of a change. */
function isClearBehind(line: string, aside: string): boolean {
  const isCount = /\d[\d.,]*\+? (?!%|percent|prozent|to |auf |bis )\p{L}|\d ?[\u0e00-\u0e7f]/u.test(aside);
  return (isCount && !measuresIn(aside).length) || (!hasFigure(line) && statesResult(line));
}

/**
 * Puts an addition into the last of the lines where it surely fits there, else behind them as a line of its own.
 * What says nothing by itself, such as "about 20%", is left out.
 */
function withAddition(lines: readonly string[], addition: string, language: LanguageCode): string[] {
  const [line = "", before] = [lines.at(-1), lines.slice(0, -1)];
  if (lines.some((one) => covers(one, addition))) return [...lines];
  const [head, tail] = [withoutStop(line), withoutStop(tidyLine(addition, language).text)];
  const joined = (text: string) => [...before, text];
  if (isFragment(tail)) {
    const isNew = amountsIn(tail).some((amount) => !amountsIn(head).includes(amount));
    return isNew && isClearBehind(line, tail) ? joined(withAside(line, tail)) : [...lines];
  }
  if (covers(tail, line)) return joined(capitalised(tail));
  const canJoin = openingForm(head) === "past" && asVerbPhrase(head) && !/ and |\)$/.test(head);
  const phrase = canJoin && openingForm(tail) === "past" && asVerbPhrase(tail);
  if (phrase) return joined(`${head} and ${phrase}`);
  if (SPEAKS_OF_OTHER_LINE.test(tail)) return joined(isThai(head) ? `${head} ${tail}` : asParagraph([head, tail]));
  return hasVerb(tail) || hasFigure(tail) || openingForm(tail) || isThai(tail)
    ? [...lines, capitalised(tail)]
    : [...lines];
}

function withAside(line: string, text: string): string {
  const [head, aside] = [withoutStop(line), uncapitalised(withoutStop(text))];
  return head.endsWith(")") ? `${head.slice(0, -1)}; ${aside})` : `${head} (${aside})`;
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

/** "Last year it was 9%": what "it" is has been told as the trouble. */
export const SPEAKS_OF_TROUBLE =
  /(?<!\p{L})(?:it|its|they|them|this|that|him|her|es|sie|ihn|ihm|ihr|das|davon|dadurch|damit)(?!\p{L})/u;

/** "Wrote the tests", but not "Write tests" or "Planung der Touren": what is to be done every day is no story. */
export const tellsWhatWasDone = (claim: string, language: LanguageCode): boolean =>
  language === "th" ||
  /^(?:I|We|Ich|Wir) /.test(claim) ||
  isWholeSentence(claim) ||
  (language === "de" ? endsWithDeed(withoutStop(claim)) : openingForm(claim) === "past");

/** "I am the head brewer" is no deed. */
const SAYS_WHO = /^(?:I am|I'm|I was|Ich bin|Ich war) /;

/** What came of a line. Behind a duty its owner's deed comes first: a daily round has halved no breakdowns. */
function storyOf({ context, role, actions, result }: ReturnType<typeof toldOf>, line: string, language: LanguageCode) {
  const isNews = (text: string) => isWholeSentence(text) && !covers(line, text);
  const deeds = actions.filter(isNews);
  if (!deeds.length && !tellsWhatWasDone(line, language) && isNews(role) && !SAYS_WHO.test(role)) deeds.push(role);
  const told = deeds.map((text) => tidyLine(text, language).text);
  const trouble = SPEAKS_OF_TROUBLE.test([...deeds, result].join(" ")) ? context : "";
  if (!result || !(deeds.length || trouble)) return gistOf(result).join(" ");
  return asParagraph([trouble, ...told, result]);
}

/** What is told of a statement, as lines of a résumé: the first is its own. */
function textsOf(statement: Statement, own: LanguageCode, tense: Tense | undefined) {
  const language = languageOf(statement.claim, own);
  const tidied = tidyLine(singleSpaced(statement.claim), language, tense);
  const tidy = inDigits(tidied.text, language);
  const told = toldOf(statement);
  const users = usedBy(told.usedBy, language);
  const isAside = hasFigure(users) && users !== told.usedBy && !covers(tidy, users);
  const sizes = [told.metric, told.scale, isAside ? "" : users].filter(hasFigure);
  // "Found her by the wall": whoever answers in place of a note has just told who she is.
  const isReply = statement.source === "Notes" && told.context !== "" && SPEAKS_OF_TROUBLE.test(tidy);
  const opening = isReply ? asParagraph([told.context, tidy]) : tidy;
  const texts = [
    storyOf(isReply ? { ...told, context: "" } : told, tidy, language),
    ...[...told.answers, ...sizes].flatMap(gistOf),
  ]
    .filter(Boolean)
    .reduce(
      (lines, addition) => withAddition(lines, addition, language),
      [isAside ? withAside(opening, users) : opening],
    );
  const changes: ChangeKind[] = tidy === tidied.text ? tidied.changes : [...tidied.changes, "digits"];
  return { tidy, changes, texts };
}

export function weighed(text: string): Weighed {
  const hasResult = statesResult(text);
  const strength =
    (hasResult ? STRENGTH.result : 0) +
    (hasFigure(text) ? STRENGTH.figure : 0) +
    (measuresIn(text).length ? STRENGTH.measure : 0);
  // "About 200 pallets a shift" needs the lines before it.
  return { text, hasResult, hasFigure: hasFigure(text), strength: isFragment(text) ? 0 : strength };
}

/** All that is told of a statement in one text. */
export function lineOf(statement: Statement, own: LanguageCode, tense?: Tense): Line {
  const { tidy, changes, texts } = textsOf(statement, own, tense);
  const text = texts.length > 1 ? texts.map(asSentence).join(" ") : (texts[0] ?? "");
  return { statement, tidied: changes, isAnswered: text !== tidy, isAnswer: false, ...weighed(text) };
}

/** Those answers about a line that have gone into it. */
export const answersIn = ({ text, isAnswered, statement }: Line) =>
  statement.answers.filter(({ answer }) => isAnswered && gistOf(answer).some(coverageOf(text)));

export const standsAlone = ({ text }: Pick<Line, "text">) => !goesOn(text);

/** The terms of a statement that only lists some: they belong among the skills, and are no line of work. */
export function keywordsIn({ claim, isTyped }: Statement): string[] {
  if (isTyped || claim.search(KEYWORDS_LABEL) !== 0) return [];
  return withoutStop(claim.replace(KEYWORDS_LABEL, "")).split(/[,;] /).filter(Boolean);
}

/** Whether somebody tells of a running role in the present tense. */
export const isToldInPresent = ({ statements, period }: Pick<FactEntry, "statements" | "period">, today?: Date) =>
  isRunning(period, today) && statements.some(({ claim }) => openingForm(claim) === "base");

export const isTyped = ({ source, isTyped }: Statement) => source === "User answer" || isTyped === true;

interface Telling {
  /** Nothing is reworded. */
  asWritten?: boolean;
  /** Lines that somebody has typed lose their "I", too, where they can. */
  typedWithoutI?: boolean;
  /** By it a year, or a job, is known to be over. */
  today?: Date;
}

/** The lines of an entry in the person's own order. */
export function linesOf(
  { statements, period }: Pick<FactEntry, "statements" | "period">,
  own: LanguageCode,
  { asWritten = false, typedWithoutI = false, today }: Telling = {},
): Line[] {
  const lasts = !period || isRunning(period, today);
  const isInPresent = isToldInPresent({ statements, period }, today);
  const isOver = (claim: string) =>
    today !== undefined && Number(/\b(?:in|during) ((?:19|20)\d\d)\b/.exec(claim)?.[1]) <= today.getUTCFullYear();
  const tenseOf = ({ claim }: Statement): Tense =>
    !lasts || isOver(claim) ? "past" : isInPresent ? "present" : "unsure";

  return statements
    .filter((one) => !keywordsIn(one).length)
    .flatMap((statement) => {
      const { tidy, changes, texts } = textsOf(statement, own, tenseOf(statement));
      const [first = "", ...answers] = texts;
      // Who was asked for a line has written it as it shall stand.
      const losesI = typedWithoutI && changes.every((kind) => kind === "first-person");
      const isAsWritten = (isTyped(statement) ? !losesI : asWritten) && first === tidy;
      const line: Line = {
        statement,
        tidied: isAsWritten ? [] : changes,
        isAnswered: first !== tidy,
        isAnswer: false,
        ...weighed(isAsWritten ? statement.claim : first),
      };
      const more = answers.map(
        (text): Line => ({ statement, tidied: [], isAnswered: true, isAnswer: true, ...weighed(text) }),
      );
      return [line, ...more];
    });
}

const SPEAKS_OF_SELF = /(?<![\p{L}\d])(?:I(?:['’]\w{1,2})?|[Ii]ch) \p{Ll}/u;

/**
 * A person tells of their work either with "I" or without. Where one line cannot lose it, or it stood in running
 * sentences, "Help the teacher" beside them would read like an order: then they all stay as they were written.
 */
export function inOneVoice(
  roles: ReadonlyMap<FactEntry, readonly Line[]>,
  own: LanguageCode,
): ReadonlyMap<FactEntry, readonly Line[]> {
  const lines = [...roles.values()].flat();
  const lostIt = ({ tidied, statement }: Line) => tidied.includes("first-person") && !isTyped(statement);
  const isTold = ({ statement: { claim } }: Line) => sentencesIn(claim).length > 1;
  if (!lines.some(lostIt) || !lines.some((line) => SPEAKS_OF_SELF.test(line.text) || (lostIt(line) && isTold(line))))
    return roles;
  const asWritten = (line: Line): Line =>
    lostIt(line) && !line.isAnswered
      ? (linesOf({ statements: [line.statement], period: null }, own, { asWritten: true })[0] ?? line)
      : line;
  return new Map([...roles].map(([role, told]) => [role, told.map(asWritten)]));
}

/** More than a line can say for itself. */
const LEAD = 8;

/** Where a document chooses what to tell first, it begins with what the person's positioning leads with. */
export const weightOf = ({ strength }: Weighed, cardId: string | null | undefined, { leading }: Facts): number =>
  strength + LEAD * (1 + leading.toReversed().indexOf(cardId ?? ""));

/** Those that say most to a recruiter, of the lines that need none beside them. */
export const strongestFirst = <One extends Weighed>(lines: readonly One[]): One[] =>
  lines.filter(standsAlone).sort((one, other) => other.strength - one.strength);
