// Whether the résumé says already what an answer tells.

import { tellingWordsOf } from "../jobs/match/tellers";
import { sentencesIn, stemsOf } from "../text/words";
import { entriesOf, type FactEntry, type Facts } from "./facts";

const holdsAll = (all: ReadonlySet<string>, part: ReadonlySet<string>) =>
  part.size > 0 && [...part].every((stem) => all.has(stem));

/** Whether one text has every telling word and every figure of another. */
export const saysAll = (text: string, other: string) => holdsAll(stemsOf(text), stemsOf(other));

const textOf = ({ title, organisation, place }: FactEntry) => `${title} ${organisation} ${place}`;

/** Whether a line of the entry says it, with the head that stands above. */
export const isToldIn = (entry: FactEntry, line: string) =>
  entry.statements.some(({ claim, answers }) =>
    saysAll([textOf(entry), claim, ...answers.map(({ answer }) => answer)].join(" "), line),
  );

/** Two lines that share so many of the telling words of one tell of the same. */
const SHARED = 0.5;
const FEWEST_SHARED = 2;
/** Figures, and names such as "EHCP" or "B1". */
const EXACT = /\d+(?:[.,]\d+)*|(?<!\p{L})\p{Lu}{2,}\p{L}*/gu;
/** Under a job that has its own years. */
const SINCE_WHEN = /(?<!\p{L})(?:since|from|seit|ab) (?:19|20)\d\d(?!\d)|ตั้งแต่(?:ปี)? ?(?:19|20|25)\d\d/giu;
/** Two years say as much. */
const HOW_LONG = /(?<!\d)\d\d? (?:years?|jahren?)(?!\p{L})|(?<!\d)\d\d? ?ปี/giu;
/** "Attended a portfolio of 180 companies" says of them only that they were there. */
const ONLY_HAD =
  /^(?:attended|handled|looked after|served|worked (?:with|on)|betreute[nr]?|betreuung von|ดูแล)(?!\p{L}) ?/iu;

/** Of any work: "round the site", "im Team", "helped bring in". */
const OF_ANY_WORK = new Set(
  tellingWordsOf(`round around site sit team work place job company department area staff hires employees colleagues new own small
    helped bring introduced introduction betrieb firma haus abteilung arbeit neu new mitarbeitende mitarbeiter kollegen eigene
    kleines kleine mithilfe einführung eingeführt พนักงาน ทีม แผนก บริษัท ช่วย`),
);
/** "eingearbeitet" and "Einarbeitung" */
const rootOf = (word: string) =>
  word.replace(/^(ein|auf|aus|an|ab|vor|zu|um|mit|nach|her|durch)?ge(?=\p{L}{5,}e?[tn]$)/u, "$1");
const SAME_BEGINNING = { letters: 4, share: 0.75 };

/** "Showing" and "shown", "Betreuung" and "betreut" */
function isSameRoot(one: string, other: string): boolean {
  const [short = "", long = ""] = [one, other].map(rootOf).toSorted((a, b) => a.length - b.length);
  if (short === long) return true;
  const least = Math.max(SAME_BEGINNING.letters, Math.ceil(SAME_BEGINNING.share * short.length));
  return short.length >= least && long.startsWith(short.slice(0, least));
}
const rootsIn = (words: readonly string[], others: readonly string[]) =>
  words.filter((word) => others.some((other) => isSameRoot(word, other)));

/**
 * Whether a text need not stand beside a line: that tells of the same, and what only the text says of it stands among the
 * `others`. So nothing gets lost.
 */
export function isRetold(text: string, line: string, others: readonly string[]): boolean {
  if (saysAll(line, text)) return true;
  const said = text
    .replace(SINCE_WHEN, "")
    .replace(/\d/.test(line) ? HOW_LONG : "", "")
    .replace(ONLY_HAD, "");
  // The 5 of "5 audits" is none in "ISO 17025".
  const exact = new Set(line.match(EXACT));
  if (!(said.match(EXACT) ?? []).every((name) => exact.has(name))) return false;
  // With everyday words, for "helpers" come down to "help".
  const words = [...stemsOf(said)];
  const shared = rootsIn(words, [...stemsOf(line)]);
  if (shared.length < Math.max(FEWEST_SHARED, SHARED * words.length)) return false;
  const telling = tellingWordsOf(said).filter((word) => !OF_ANY_WORK.has(word));
  return rootsIn(telling, tellingWordsOf([line, ...others].join("\n"))).length === telling.length;
}

/** The sentences of a line that another tells, and what is left without them. Of a sentence no part is taken out. */
export function retoldIn(line: string, by: string, others: readonly string[]): { retold: string[]; left: string } {
  const retold = sentencesIn(line).filter((one) => isRetold(one, by, [line.replace(one, ""), ...others]));
  const left = retold.reduce((text, one) => text.replace(one, "").replace(/ {2,}/g, " ").trim(), line);
  return { retold, left };
}

/** They say of a paper that it is one, or when somebody got it. */
const OF_ANY_PAPER = stemsOf(
  `valid current degree cert certificate certification course training qualification licence license card ticket
  graduated graduation finished completed passed school since
  january february march april may june july august september october november december
  gültig gültiger gültiges zertifikat kurs lehrgang schulung nachweis schein ausweis booked enrolled angemeldet gebucht ab
  januar februar märz mai juni juli oktober dezember ใบรับรอง ใบ ประกาศนียบัตร หลักสูตร การอบรม อบรม ผ่าน ปี`,
);
const IN_BRACKETS = /\([^)]*\)?/g;
const FEWEST_OF_A_NAME = 2;
/** The "Berufsbildnerkurs" ends with the "Berufsbildnerausweis". */
const KIND_IN_COMPOUND = /(?<=\p{L}{5})(?:kurs|ausweis|schein|lehrgang|schulung|nachweis|zertifikat)(?!\p{L})/giu;

/** What tells one paper from others: neither its kind nor its years, but its level. */
export const namesOfPaper = (paper: string) =>
  new Set(
    [
      ...stemsOf(
        paper
          .replace(IN_BRACKETS, "")
          .replace(KIND_IN_COMPOUND, "")
          .replace(/['’]s(?!\p{L})|(?<=\p{L})-(?=\p{L})/gu, " "),
      ),
    ].filter((stem) => !OF_ANY_PAPER.has(stem) && !/^\d{4}$/.test(stem)),
  );

/**
 * `one` is a paper as a résumé has it, `other` as it is asked for: the "Grower Pesticide Safety Course (exp. 2028)" is the
 * "Valid Ontario Grower Pesticide Safety certificate".
 */
export function isSamePaper(one: string, other: string): boolean {
  const [fewer, more] = [namesOfPaper(one), namesOfPaper(other)].toSorted((a, b) => a.size - b.size) as [
    Set<string>,
    Set<string>,
  ];
  const isSame = holdsAll(more, fewer) && (fewer.size === more.size || fewer.size >= FEWEST_OF_A_NAME);
  // "Food hygiene (food handler)" has two names.
  const [, alias = ""] = /\S \(([^()]*\p{L}{3}[^()]*)\)/u.exec(one) ?? [];
  if (alias && isSamePaper(alias, other)) return true;
  // "Driver license, clean record"
  const [name = "", remark] = one.split(", ");
  return isSame || (remark !== undefined && isSamePaper(name, other));
}

/** Whether a text has all that tells a paper from others. */
export const namesPaper = (text: string, paper: string) => holdsAll(stemsOf(text), namesOfPaper(paper));

/** "First aid 2019, I use it every week" */
const OF_ONESELF = /(?<!\p{L})(?:I|we|ich|wir)(?!\p{L})|ผม|ดิฉัน|ฉัน/u;

/** "Leaving Cert 2005 and QQI Level 6" says nothing new where both stand already. */
export function eachOf(papers: string, isTold: (paper: string) => boolean): boolean {
  const [first = "", ...others] = papers.split(/ (?:and|und|sowie) |[;,] | ?และ ?/);
  return (
    isTold(papers) ||
    [first, ...others.filter((one) => !OF_ONESELF.test(one))].every((one) => one.trim() !== "" && isTold(one))
  );
}

/** Among the certificates, in somebody's own lists and personal details, or at a school. */
export function hasPaper({ certificates, layout, sections, person, education }: Facts, paper: string): boolean {
  const listed = [...layout.flatMap(({ items }) => items), ...person.details].map(({ text }) => text);
  const lines = sections.flatMap((section) => section.lines);
  return (
    [...certificates, ...listed, ...lines].some((known) => isSamePaper(known, paper)) ||
    education.some((entry) =>
      namesPaper([textOf(entry), ...entry.statements.map(({ claim }) => claim)].join(" "), paper),
    )
  );
}

export const isToldAnywhere = (facts: Facts, line: string) =>
  entriesOf(facts).some((entry) => isToldIn(entry, line)) || hasPaper(facts, line);
