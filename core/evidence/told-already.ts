// Whether the résumé says already what an answer tells.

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

/** They say of a paper that it is one, or when somebody got it. */
const OF_ANY_PAPER = stemsOf(
  `valid current degree cert certificate certification course training qualification licence license card ticket
  graduated graduation finished completed passed school since
  january february march april may june july august september october november december
  gültig gültiger gültiges zertifikat kurs lehrgang schulung nachweis schein ausweis booked enrolled angemeldet gebucht ab
  januar februar märz mai juni juli oktober dezember`,
);
const IN_BRACKETS = /\([^)]*\)?/g;
const FEWEST_OF_A_NAME = 2;

/** What tells one paper from others: neither its kind nor its years, but its level. */
const namesIn = (paper: string) =>
  new Set(
    [...stemsOf(paper.replace(IN_BRACKETS, "").replace(/['’]s(?!\p{L})|(?<=\p{L})-(?=\p{L})/gu, " "))].filter(
      (stem) => !OF_ANY_PAPER.has(stem) && !/^\d{4}$/.test(stem),
    ),
  );

/**
 * `one` is a paper as a résumé has it, `other` as it is asked for: the "Grower Pesticide Safety Course (exp. 2028)" is the
 * "Valid Ontario Grower Pesticide Safety certificate".
 */
export function isSamePaper(one: string, other: string): boolean {
  const [fewer, more] = [namesIn(one), namesIn(other)].toSorted((a, b) => a.size - b.size) as [
    Set<string>,
    Set<string>,
  ];
  const isSame = holdsAll(more, fewer) && (fewer.size === more.size || fewer.size >= FEWEST_OF_A_NAME);
  // "Driver license, clean record"
  const [name = "", remark] = one.split(", ");
  return isSame || (remark !== undefined && isSamePaper(name, other));
}

/** Whether a text has all that tells a paper from others. */
export const namesPaper = (text: string, paper: string) => holdsAll(stemsOf(text), namesIn(paper));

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
