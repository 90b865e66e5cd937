// Where entries begin. People write all entries of a section in one way, so the first one shows how to find the others.
import { isJobTitle } from "../../trades/titles";
import { SAME_EDGE } from "../lines/full-lines";
import { endsItself, leftOf } from "../lines/line";
import { alignedHeads } from "./aligned";
import { anchorsIn } from "./anchors";
import { endOf, endsInTown } from "./head-end";
import { startsOf } from "./head-start";
import { openingsIn } from "./openings";
import { recurringIn } from "./recurring";
import { type Head, hasEmployer, hasTitle, isBareDates, isKnown, namesIn, type Row } from "./rows";
import { headsOfOneShape } from "./same-shape";
import { withLinesSetAlike } from "./set-alike";
import { undatedIn } from "./undated";

/** How many titles and employers the heads hold, less those that they leave among the points or above the first of them. */
function fitOf(rows: readonly Row[], heads: readonly Head[]): number {
  const taken = heads.map(({ from, anchor, to }) => [...rows.slice(from, to + 1), ...rows.slice(anchor, anchor + 1)]);
  const left = rows.filter((row) => !row.line.mark && row.isNames && !taken.some((head) => head.includes(row)));
  const isWhole = (head: readonly Row[]) => Number(head.some(hasTitle)) + Number(head.some(hasEmployer));
  return taken.reduce((sum, head) => sum + isWhole(head), 0) - left.filter(isKnown).length;
}

/** In empty lines: so much more stands between two entries than between the lines of one. */
const APART = 0.3;

/** Dates alone on their lines stand nearer to what they date: whether that is above or below them holds for a whole section. */
function areDatesAbove(rows: readonly Row[], anchors: readonly number[]): boolean {
  const isNearBelow = (anchor: number) => {
    const [dates, below] = [rows[anchor], rows[anchor + 1]];
    return isBareDates(dates) && below && (dates?.line.gap ?? 0) > below.line.gap + APART;
  };
  return anchors.length > 1 && isBareDates(rows[anchors[0] ?? 0]) === true && anchors.slice(1).every(isNearBelow);
}

/** One employer may stand above all of them. */
function startsAtDates(rows: readonly Row[], anchors: readonly number[]): number[] {
  const employer = rows.slice(0, anchors[0]).findIndex((row) => hasEmployer(row) && !hasTitle(row));
  return anchors.map((anchor, at) => (at === 0 && employer >= 0 ? employer : anchor));
}

const FEWEST_LISTED = 4;
/** In empty lines. */
const SAME_GAP = 0.15;

/** A list of papers, one a line: all are set alike, as far from each other, and two with dates stand one below the other. */
function areListed(rows: readonly Row[], anchors: readonly number[]): boolean {
  const [first, second] = rows;
  const isAlike = ({ line, look, isSetApart }: Row, at: number) =>
    look !== "" &&
    look === first?.look &&
    !isSetApart &&
    !line.mark &&
    line.cells.length === 1 &&
    Math.abs(leftOf(line) - leftOf(first.line)) < SAME_EDGE &&
    (at === 0 || (endsItself(line) && Math.abs(line.gap - (second?.line.gap ?? 0)) < SAME_GAP));
  const areBelowEachOther = anchors.some((anchor, at) => anchors[at + 1] === anchor + 1);
  return rows.length >= FEWEST_LISTED && areBelowEachOther && rows.every(isAlike);
}

/** "• Pruned trees" between the names and their dates is a point, however much it looks like a name. Where there is none: 0. */
function firstPointAbove(rows: readonly Row[], from: number, anchor: number): number {
  const point = from + rows.slice(from, anchor).findIndex(({ line }) => line.mark);
  const areAllMarked = point > from && rows.slice(point, anchor).every(({ line }) => line.mark);
  return areAllMarked && !rows[anchor]?.line.mark ? point : 0;
}

/** `haveEmployers`: entries that lack one beside their dates have it below. A course may have no school. */
export function headsIn(rows: readonly Row[], haveEmployers: boolean): Head[] {
  const anchors = anchorsIn(rows, haveEmployers);
  if (!haveEmployers && areListed(rows, anchors)) return rows.map((_, at) => ({ from: at, anchor: at, to: at }));
  const openings = openingsIn(rows, anchors);
  const shaped = haveEmployers && !openings.length ? headsOfOneShape(rows, anchors) : undefined;
  if (shaped) return shaped;
  const starts = openings.length
    ? anchors.map((anchor) => openings.findLast((at) => at <= anchor) ?? anchor)
    : areDatesAbove(rows, anchors)
      ? startsAtDates(rows, anchors)
      : startsOf(rows, anchors);
  const [first = 0] = anchors;
  // "Joiner, Elpers Workshop, Vreden": where most have title and employer beside their dates, none has one below.
  const isWhole = (row: Row) =>
    row.pieces.some(({ text, title }) => text.includes(", ") && (title || isJobTitle(text.split(", ")[0] ?? "")));
  const whole = new Set(anchors.flatMap((anchor) => rows[anchor] ?? []).filter(isWhole));
  const isPaired = (row: Row) => row.pieces.some(({ text }) => text.includes(", "));
  // "1996 – 2001   Fitter, Okapi Steel" right above the next one has nothing below it to name.
  const isAloneIn = (row: Row) => anchors.includes(rows.indexOf(row) + 1);
  const areWhole =
    whole.size > anchors.length / 2 &&
    [...whole].some((row) => hasEmployer(row) || endsInTown(row) || (haveEmployers && isAloneIn(row)));
  const read = anchors.map((anchor, at) => {
    const from = starts[at] ?? anchor;
    const names = haveEmployers ? rows.slice(from, anchor + 1) : rows.slice(starts[0], first + 1);
    const isComplete = names.some((row) => endsInTown(row) || (areWhole && isPaired(row)));
    const areNamesBelow = namesIn(names) < 2 && !(haveEmployers && isComplete);
    const next = openings.find((opening) => opening > anchor) ?? starts[at + 1] ?? rows.length;
    const point = firstPointAbove(rows, from, anchor);
    const to = point ? point - 1 : endOf(rows, { from, to: anchor }, next, areNamesBelow, haveEmployers);
    return { from, anchor, to };
  });
  const dated = withLinesSetAlike(rows, alignedHeads(rows, read));
  // Names above the first entry show that the dates may stand last.
  if (first > 1 && (starts[0] ?? 0) > 0 && rows[0]?.isNames) {
    const datedLast = anchors.map((anchor, at) => {
      const from = (anchors[at - 1] ?? -1) + 1;
      return { from, anchor, to: endOf(rows, { from, to: from }, anchor) };
    });
    // Points belong to the names above them.
    const isBelowPoints = ({ from, anchor }: Head) => Boolean(rows[from]?.line.mark && !rows[anchor]?.line.mark);
    if (!datedLast.some(isBelowPoints) && fitOf(rows, datedLast) > fitOf(rows, dated)) return datedLast;
  }
  const bodies = dated.map(({ to }, at) => rows.slice(to + 1, dated[at + 1]?.from));
  return [...dated, ...undatedIn(rows, dated, recurringIn(bodies))].sort((one, other) => one.from - other.from);
}
