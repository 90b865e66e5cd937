// Whether the résumé says already what an answer tells.

import { sharedWords, tellingWordsOf } from "../jobs/match/tellers";
import { stemsOf } from "../text/words";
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

/** Of a line's telling words, so many stand in another that tells of the same. */
const SAME_WORDS = 0.75;
const FEWEST_SAME = 2;
/** Each thing of such a line counts, and none may get lost. */
const SEVERAL_THINGS = /[,;/&]|(?<!\p{L})(?:and|or|und|oder|sowie)(?!\p{L})|และ|หรือ/iu;
/** Figures, and names such as "EHCP" or "B1". */
const EXACT = /\d+(?:[.,]\d+)*|(?<!\p{L})\p{Lu}{2,}\p{L}*/gu;

/** Under a job that has its own years. */
const SINCE_WHEN = /(?<!\p{L})(?:since|from|seit|ab) (?:19|20)\d\d(?!\d)|ตั้งแต่(?:ปี)? ?(?:19|20|25)\d\d/giu;
/** "Attended a portfolio of 180 companies" says of them only that they were there. */
const ONLY_HAD =
  /^(?:attended|handled|looked after|served|worked (?:with|on)|betreute[nr]?|betreuung von|ดูแล)(?!\p{L}) ?/iu;

/** Whether a line tells of the same thing as a former one, only more of it, so that it can take its place. */
export function tellsMoreOf(line: string, former: string): boolean {
  if (saysAll(line, former)) return true;
  const exact = former.replace(SINCE_WHEN, "").match(EXACT) ?? [];
  if (!exact.every((name) => line.includes(name))) return false;
  const [words, told] = [exact.length ? former.replace(ONLY_HAD, "") : former, line].map(tellingWordsOf) as [
    string[],
    string[],
  ];
  const same = sharedWords(words, told).length;
  const least = SEVERAL_THINGS.test(former) ? words.length : SAME_WORDS * words.length;
  const isMore = told.length > same || (/\d/.test(line) && !/\d/.test(former));
  return isMore && same >= Math.max(FEWEST_SAME, least);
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

/** "Leaving Cert 2005 and QQI Level 6" says nothing new where both stand already. */
export const eachOf = (papers: string, isTold: (paper: string) => boolean): boolean =>
  isTold(papers) || papers.split(/ (?:and|und|sowie) |[;,] | ?และ ?/).every((one) => one.trim() !== "" && isTold(one));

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
