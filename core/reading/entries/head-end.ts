// Below the dates stand the names that are still missing, and the place.

import { tellsDeed } from "../../text/deeds";
import { anyOf } from "../../text/plain";
import { isThai } from "../../text/thai";
import { isJobTitle, TIME_OFF } from "../../trades/titles";
import { datesIn, isSince } from "../dates";
import { SAME_EDGE } from "../lines/full-lines";
import { leftOf, wordsOf } from "../lines/line";
import { wordsFor } from "../patterns/patterns";
import { splitPlace } from "../place";
import { DEED_AS_NOUN } from "../words/deeds";
import { isDegree, isEmployer } from "../words/organisations";
import { POINTS_LABEL } from "./labels";
import { IN_BRACKETS } from "./pieces";
import { type Head, hasEmployer, hasTitle, isBareDates, isKnown, namesIn, type Row } from "./rows";

export const MOST_BELOW = 4;
const LONGEST_NAME = 70;
const LABELLED = /^[^:]{2,30}: /;
const WEB_ADDRESS = /^(?:https?:\/\/|www\.)\S+$|^[\w-]+(?:\.[\w-]+)+(?:\/\S*)?$/;

/** "Joiner, Elpers, Vreden": a town stands behind the employer. */
export const endsInTown = ({ pieces }: Row) =>
  pieces.some(({ text, title, organisation }) => {
    const [names, town] = splitPlace(text);
    const [first = "", ...others] = names.split(", ");
    // "Season hand, Okapi Hotel, Leeds": what stands before an employer is the post, whatever its name.
    const isNamed = title || (organisation && !isEmployer(first) && others.slice(-1).some(isEmployer));
    return town !== "" && others.length > (isNamed ? 0 : 1);
  });

/** The last row of a head of which `from` to `to` are known. It ends before the row `next`. */
export function endOf(
  rows: readonly Row[],
  known: Omit<Head, "anchor">,
  next: number,
  areNamesBelow = true,
  isOfWork = false,
): number {
  const head = rows.slice(known.from, known.to + 1);
  for (const [at, row] of rows.slice(known.to + 1, Math.min(next, known.to + 1 + MOST_BELOW)).entries()) {
    const isAbovePoints = !row.line.mark && Boolean(rows[known.to + 2 + at]?.line.mark);
    // "ab 2018 Minijob im Blumenladen" tells what came later in the same time.
    if (isSince(wordsOf(row.line)) && head.some(({ period }) => period) && !bringsTitle(row, head)) break;
    if (isTitleInWords(row, head)) {
      head.push(row);
      break;
    }
    const isList = listsWork(row) && (head.some(hasTitle) || row.written.split(", ").length > MOST_PARTS);
    const isOneOfPoints = isPoint(row, head) || (isOfWork && isMarkedAlike(row, rows[known.to + 2 + at], head));
    // "ดูแลเด็กอายุ 2 – 4 ปี" below the title and the town
    const isDeed = isThai(row.written) && tellsDeed(row.written) && head.some(({ period }) => period);
    if (head.at(-1)?.rest || isOneOfPoints || isList || isDeed) break;
    const isAlone = known.to + 2 + at === Math.min(next, rows.length) || isAbovePoints;
    const below = rows[known.to + 2];
    const isBetween = below !== undefined && !below.isSetApart && isSetUnder(row, head);
    const isNamed = at === 0 && (isBetween || (isAlone && isSecondLine(row, head)));
    if (
      !isNamed &&
      !isAside(row) &&
      !isMissingTitle(row, head) &&
      !isMissingName(row, head, areNamesBelow, isAbovePoints)
    )
      break;
    head.push(row);
  }
  return known.from + head.length - 1;
}

/** "Sold bread.", "Result: good", "Part-time study while working": a name ends in a word that begins large. */
const TELLS = /(?:\p{Ll}{3}|\p{Lu}{3})\.(?: |$)|^[^:,]{2,30}: |(?<!\S)\p{Ll}\S*$/u;
const LONGEST_SECOND = 90;
/** "Okapi Foods, Kelowna, BC" */
const MOST_PARTS = 3;

/**
 * A name in a type of its own or beside its dates, and one line of running text below: it says where that was, whatever its
 * words.
 */
export function isSecondLine(row: Row, head: readonly Row[]): boolean {
  const { line, look, period, written, rest } = row;
  const [first, ...others] = head;
  const [dates, name] = first?.line.cells ?? [];
  if (!first?.period || !first.pieces.length || others.length || !look || line.mark || period || rest) return false;
  const isBesideDates = name !== undefined && datesIn(dates?.text ?? "")[0]?.at === 0;
  const isBelow = Math.abs(leftOf(line) - (isBesideDates ? name.x : leftOf(first.line))) < SAME_EDGE;
  const isOpen =
    (isBesideDates || first.isSetApart) && !hasEmployer(first) && !endsInTown(first) && !TIME_OFF.test(first.written);
  const isName = written.length < LONGEST_SECOND && !TELLS.test(wordsOf(line)) && /^[\p{Lu}\p{Lo}]/u.test(written);
  const parts = written.split(", ");
  // "Cycling, chess", "Cut flowers, pot plants, orders, trained two apprentices"
  const isTold =
    parts.length > MOST_PARTS ||
    (parts.length > 1 && !written.replaceAll(", ", "").includes(" ") && !splitPlace(written)[1]) ||
    [first.written, written].some(tellsDeed) ||
    DEED_AS_NOUN.test(written) ||
    listsWork(row);
  return isBelow && isOpen && isName && !isTold;
}

/** "*Okapi hiking club*" below "**Trail Mapper**   2019", in a type that neither it nor running text has: a name, whatever its words. */
export function isSetUnder({ line, look, isSetApart, period, rest }: Row, [first, ...others]: readonly Row[]): boolean {
  const isHead = first?.period && first.isSetApart && first.pieces.length > 0 && !others.length && !hasEmployer(first);
  const isApart = isSetApart && look !== first?.look && !line.mark && !period && !rest;
  return Boolean(isHead && isApart) && wordsOf(line).length < LONGEST_NAME;
}

/** "**Temp accounts roles, through Okapi Staffing**" right below the dates: set like a name, it is one however it reads. */
const isTitleInWords = ({ line, isSetApart, rest }: Row, head: readonly Row[]) =>
  isSetApart && !line.mark && rest !== "" && !/[.:]$/.test(rest) && head.every(isBareDates);

/** "An- und Verkauf" */
const HALVES = new RegExp(`^\\p{Lu}\\p{Ll}*- (?:${anyOf(wordsFor("joinsHalves"))}) `, "u");

/** "Pflanzen gießen": German sets what was done behind what it was done to. */
const DEED_AT_END = /^\p{Lu}\p{Ll}+ (?:\p{Ll}+ )?\p{Ll}{3,}(?:en|ern|eln)$/u;

/** "4 Mitarbeiter, Inventur, Tourenplanung", "Urkunden, Vorbereitung von Hochzeiten": what is missing below a title is an employer. */
function listsWork(row: Row): boolean {
  const items = row.written.split(", ");
  const [first = ""] = items;
  if (items.length < 2 || items.some(isEmployer) || row.pieces.some(({ label }) => label)) return false;
  if (items.some((item) => DEED_AS_NOUN.test(item) || DEED_AT_END.test(item))) return true;
  const isName = isJobTitle(first) && !/^\d/.test(first);
  return !isName && (items.length > 2 || HALVES.test(first)) && !splitPlace(row.written.replace(IN_BRACKETS, ""))[1];
}

const bringsTitle = (row: Row, head: readonly Row[]) => row.isNames && hasTitle(row) && !head.some(hasTitle);
const isMissingTitle = (row: Row, head: readonly Row[]) => bringsTitle(row, head) && namesIn([row]) === 1;

/** A bullet begins the points, unless the head has no name yet or its title stands behind the bullet. */
function isPoint(row: Row, head: readonly Row[]): boolean {
  const names = namesIn(head);
  if (row.line.cells[0]?.field === "points") return true;
  if (!row.line.mark) return false;
  // What stands beside the dates names the entry, though no list has it.
  if (names === 0) return head.some(({ pieces }) => pieces.length) || !row.isNames;
  return !(names < 2 && bringsTitle(row, head));
}

/** Behind the same bullet as the next one a line below the names is a point, though it may read like a title. */
const isMarkedAlike = (row: Row, below: Row | undefined, head: readonly Row[]): boolean =>
  row.look !== "" &&
  row.line.mark !== "" &&
  row.line.mark === below?.line.mark &&
  Math.abs(leftOf(row.line) - leftOf(below.line)) < SAME_EDGE &&
  head.every((row) => !row.line.mark);

/** What belongs to a head however many names it has: a labelled field, a place, a web address. */
function isAside({ pieces, isNames, line }: Row): boolean {
  if (pieces[0]?.label && (isNames || line.cells.length > 1)) return true;
  return isNames && pieces.every(({ place, text }) => place || WEB_ADDRESS.test(text));
}

const hasDegree = ({ pieces }: Row) => pieces.some(({ text, organisation }) => isDegree(text) && !organisation);
const isDegreeOfAYear = (row: Row) => hasDegree(row) && row.period !== null && row.period.start.y === row.period.end.y;

function isMissingName(row: Row, head: readonly Row[], areNamesBelow: boolean, isAbovePoints: boolean): boolean {
  const names = namesIn(head);
  const [first] = row.pieces;
  // "Project: Retail stock system" is what an entry was about, however it is set.
  if (
    names >= 2 ||
    !first ||
    (isBareDates(head[0]) && head.slice(1).some(endsInTown)) ||
    (!row.isNames && !first.label && LABELLED.test(wordsOf(row.line)))
  )
    return false;
  // "GCSEs" below "NVQ Level 3, 2016" is the next degree.
  if (head.some(isDegreeOfAYear) && hasDegree(row)) return false;
  const isSetApart = row.isSetApart && !row.rest;
  const isShort = !POINTS_LABEL.test(first.text) && row.pieces.every(({ text }) => text.length < LONGEST_NAME);
  if (!row.isNames && names > 0 && !(isSetApart && isShort)) return false;
  // "Support, training rooms" in running text below "Technician, Okapi School, Leeds"
  if (isSetApart || (isKnown(row) && (areNamesBelow || !row.look))) return true;
  // "Buyer, Fresh Food" may be whole already; then it takes a place to show that an employer follows.
  return (
    areNamesBelow &&
    (names < 1.5 ||
      isAbovePoints ||
      row.pieces.some(({ place }) => place) ||
      // Where type tells nothing apart, "Main till, up to 30,000 a day" is as likely.
      (row.look !== "" && first.text.includes(", ")))
  );
}
