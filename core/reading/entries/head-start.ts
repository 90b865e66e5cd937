// How many of the rows above its dates belong to an entry. Each possible start is weighed against the first entry.
import { datesIn } from "../dates";
import { SAME_EDGE } from "../lines/full-lines";
import { type Line, leftOf, sizeOf } from "../lines/line";
import { DATES_LABEL } from "./labels";
import { hasEmployer, hasTitle, isBareDates, isKnown, isPlaceOnly, namesIn, type Row } from "./rows";

const MOST_ABOVE = 3;
const LONGEST_DESCRIPTION = 90;
/** In empty lines. */
const SAME_GAP = 0.15;

/** What speaks for and against a row as part of the head below it. */
const ROW = {
  placeAsInFirst: 0.5,
  placeUnlikeFirst: -3,
  neededAbove: -2.5,
  knownWords: 0.3,
  unknownWords: -0.3,
  asNearAsInFirst: 0.5,
  furtherThanInFirst: -0.8,
  typeAsInFirst: 2,
  runningTextAsInFirst: 0.3,
  largerType: 1,
  otherType: -1.5,
};
/** What speaks for a start as a whole. */
const START = { widestGap: 2, topOfPage: 0.5, asManyRowsAsFirst: 0.5, oneTitle: 0.5, completesNames: 2 };

/** The first row of each entry whose dates stand at one of the anchors. */
export function startsOf(rows: readonly Row[], anchors: readonly number[]): number[] {
  const isPoint = pointsAmong(rows);
  const firstField = anchors.find((anchor) => isDatesField(rows[anchor]));
  const hasFieldsAbove = firstField !== undefined && isField(rows[firstField - 1]);
  let firstHead: Row[] = [];
  return anchors.map((anchor, at) => {
    const previous = anchors[at - 1] ?? -1;
    const areFields = hasFieldsAbove && isDatesField(rows[anchor]);
    const lowest = areFields ? rows.slice(0, anchor).findLastIndex((row) => !isField(row)) + 1 : anchor;
    const starts = [lowest];
    for (let from = lowest - 1; from > previous && from >= lowest - MOST_ABOVE; from--) {
      const row = rows[from];
      if (!row || isPoint(row) || (at > 0 && isBesideDatesAbove(row, rows[anchor], rows[from + 1]))) break;
      const tells = describes(row, rows[anchor]) || tellsBetween(rows, from, firstHead);
      if (!couldName(row) && !(from === anchor - 1 && tells)) break;
      starts.push(from);
    }
    if (at === 0) {
      firstHead = rows.slice(starts.at(-1), anchor + 1);
      return starts.at(-1) ?? anchor;
    }
    const weightOf = weigher(rows, previous, anchor, firstHead);
    const start = starts.reduce((best, from) => (weightOf(from) > weightOf(best) ? from : best));
    // An employer's own dates opened the first: what stands above the title shows further down.
    if (firstHead.length === 1 && namesIn(firstHead) === 1 && start < anchor) firstHead = rows.slice(start, anchor + 1);
    return start;
  });
}

/** In a form each line has a label and its value. Some end with the dates, some begin with them. */
const isDatesField = (row?: Row) =>
  row !== undefined && row.line.cells.length > 1 && DATES_LABEL.test(row.line.cells[0]?.text ?? "");
const isField = (row?: Row) =>
  row !== undefined && row.line.cells.length > 1 && Boolean(row.pieces[0]?.label) && !row.period;

/** Where dates open the rows of a table, what stands below their texts goes on with the row above. */
function isBesideDatesAbove({ line }: Row, dated: Row | undefined, below: Row | undefined): boolean {
  const [dates, beside] = dated?.line.cells ?? [];
  const [text] = line.cells;
  if (!dates || !beside || !text?.size || datesIn(dates.text)[0]?.at !== 0) return false;
  // A wider space above it begins the next row: "Okapi Foods" above its dated posts.
  return Math.abs(text.x - beside.x) < SAME_EDGE && line.gap < (below?.line.gap ?? 0) + SAME_GAP;
}

const couldName = (row: Row) => !row.rest && (row.isNames || (row.isSetApart && row.pieces.length > 0));

/** "Travelling", a line on where to, and the dates alone: the name is set like the first of the other entries. */
function tellsBetween(rows: readonly Row[], at: number, [opening]: readonly Row[]): boolean {
  const [name, dates] = [rows[at - 1], rows[at + 1]];
  return isBareDates(dates) === true && name?.isSetApart === true && name.isNames && name.look === opening?.look;
}

/** "Harbour Foods · a family firm that packs and sells fish", between title and dates. */
function describes({ pieces, rest }: Row, dates: Row | undefined): boolean {
  return rest !== "" && rest.length < LONGEST_DESCRIPTION && pieces.length > 0 && !dates?.pieces.length;
}

/** A bullet marks a point, but an employer may stand behind one where the points have another sign or stand further in. */
function pointsAmong(rows: readonly Row[]): (row: Row) => boolean {
  const marked = rows.filter(({ line }) => line.mark);
  const [first] = marked;
  const kindOf = ({ line }: Row) => line.mark.replace(/\d+/, "1");
  const isInside = (outer: Row, row: Row) => kindOf(row) !== kindOf(outer) || leftOf(row.line) > leftOf(outer.line) + 4;
  const isOutermost = (row: Row) =>
    first && !isInside(row, first) && (first === rows[0] || marked.some((other) => isInside(row, other)));
  return (row) => Boolean(row.line.mark) && !isOutermost(row);
}

const isAtTop = (line: Line, above: Line | undefined) => line.page !== above?.page || line.column !== above.column;

/** Weighs the rows between two anchors as starts of the later entry. */
function weigher(rows: readonly Row[], previous: number, anchor: number, firstHead: readonly Row[]) {
  const model = firstHead.slice(0, -1);
  const gaps = rows.slice(previous + 1, anchor + 1).map(({ line }) => line.gap);
  const wide = Math.max(...gaps) - SAME_GAP;
  const areWideGapsRare = gaps.filter((gap) => gap > wide).length < Math.max(2, gaps.length / 2);
  // The entry above needs the rows below its dates when the first one did.
  const lastNeeded = previous + Math.max(0, Math.ceil(1.5 - namesIn(firstHead)));

  function weightOfRow(row: Row, at: number, dated: Row): number {
    if (isPlaceOnly(row)) return model.some(isPlaceOnly) ? ROW.placeAsInFirst : ROW.placeUnlikeFirst;
    const needed = at <= lastNeeded ? ROW.neededAbove : 0;
    if (row.look) return needed + weightOfType(row, dated, model);
    const words = isKnown(row) ? ROW.knownWords : ROW.unknownWords;
    return needed + words + (anchor - at > model.length ? ROW.furtherThanInFirst : ROW.asNearAsInFirst);
  }

  return (from: number): number => {
    const [start, dated] = [rows[from], rows[anchor]];
    if (!start || !dated) return 0;
    const above = rows.slice(from, anchor);
    // Plain text from a PDF has an empty line before dates that stood apart.
    const isDatesAlone = !above.length && !dated.pieces.length && model.length > 0;
    const isApart = areWideGapsRare && start.line.gap > wide && !isDatesAlone;
    const signs: [number, boolean][] = [
      [START.widestGap, isApart],
      [START.topOfPage, !isApart && isAtTop(start.line, rows[from - 1]?.line)],
      [START.asManyRowsAsFirst, above.length === model.length],
      [START.oneTitle, [...above, dated].filter(hasTitle).length === 1 && firstHead.some(hasTitle)],
      [START.completesNames, above.length === 1 && completes(start, dated, rows[anchor + 1])],
    ];
    const ofRows = above.reduce((sum, row, at) => sum + weightOfRow(row, from + at, dated), 0);
    return signs.reduce((sum, [weight, holds]) => (holds ? sum + weight : sum), ofRows);
  };
}

function weightOfType(row: Row, dated: Row, model: readonly Row[]): number {
  if (model.some(({ look }) => look === row.look)) return row.isSetApart ? ROW.typeAsInFirst : ROW.runningTextAsInFirst;
  return row.isSetApart && sizeOf(row.line) > sizeOf(dated.line) ? ROW.largerType : ROW.otherType;
}

/** Whatever the other entries do: one name above, the other beside the dates, and none below. */
function completes(above: Row, dated: Row, below: Row | undefined): boolean {
  const isNamedBelow = below?.isNames && !below.line.mark;
  return hasEmployer(above) !== hasEmployer(dated) && namesIn([dated]) === 1 && !isNamedBelow;
}
