import { datesIn } from "../dates";
import { firstWordWidth } from "../lines/full-lines";
import { joinedTexts } from "../lines/hyphens";
import { lookOf, withText } from "../lines/line";
import { isLabel } from "../person/details";
import { isPlace } from "../place";
import { isSchool } from "../words/organisations";
import { type Box, rowsOf } from "./boxes";
import { areOnePeriod, isBelow } from "./drawn-rows";

/** More lines than this are a text, not a cell. */
const MOST_LINES = 5;
const LARGER = 1.5;
/** Points between the texts of two cells of a table. */
const WIDEST_PADDING = 24;

/**
 * The rows of a column. A cell of several lines (a heading in the margin, dates above a town, the employer in a table)
 * is lifted whole into its first row, so that its further lines do not stand in the middle of its neighbour's text.
 */
export function rowsWithWholeCells(boxes: readonly Box[]): Box[][] {
  const rows = rowsOf(boxes);
  const rowOf = new Map(rows.flatMap((row) => row.map((box) => [box, row] as const)));
  const byDrawn = new Map(boxes.map((box) => [box.drawn, box]));
  const reach = boxes.reduce((furthest, { end }) => Math.max(furthest, end), 0);
  const lifted = new Set<Box>();
  /** "Nationality" begins a row of a form, however its columns were drawn. */
  const isFormRow = (box: Box) => (rowOf.get(box) ?? []).some(({ text }, _, row) => row.length > 1 && isLabel(text));

  const stackFrom = (top: Box): Box[] => {
    const stack = [top];
    for (let last = top; stack.length <= MOST_LINES; ) {
      const next = byDrawn.get(last.drawn + 1);
      // Each language and its level are a row of their own.
      if (!next || next.table !== last.table || !isBelow(last, next) || isFormRow(next)) break;
      // A name in far larger letters is no line of a cell.
      if (last.size > LARGER * next.size) break;
      stack.push(next);
      last = next;
    }
    return stack;
  };

  const rowsOfCells = rows.filter((row) => row.length > 1).map((row) => row.map(stackFrom));
  const edgeOf = ([top]: readonly Box[]) => Math.round(top?.x ?? 0);
  // Beside a text stand names with their dates; where another row has no text, they are still no text themselves.
  const edgesOfNames = new Set(
    rowsOfCells.flatMap((stacks) =>
      stacks.filter((stack) => stack !== mainOf(stacks) && stack.length > 1 && endsInDates(stack)).map(edgeOf),
    ),
  );
  const isAmongNames = (stack: readonly Box[]) => edgesOfNames.has(edgeOf(stack)) && endsInDates(stack);

  /** "2022" above "2025", and a course beside each: lines that are whole are rows, though they were drawn like a cell. */
  const areRows = (stacks: readonly Box[][]) => {
    const cells = stacks.filter(({ length }) => length > 1);
    const areItems = (stack: readonly Box[]) => {
      const next = stacks[stacks.indexOf(stack as Box[]) + 1]?.[0];
      const edge = next ? next.x - WIDEST_PADDING : reach;
      return pairsOf(stack).every(([box, next]) => !belongsTo(box, next) && hasRoom(box, next, edge));
    };
    const areYears = (stack: readonly Box[]) =>
      stack.every(areDates) && !pairsOf(stack).some(([box, next]) => areOnePeriod(box, next));
    return cells.length > 1 && (cells.some(areYears) || cells.every(areItems));
  };

  return rows
    .map((all) => {
      const row = all.filter((box) => !lifted.has(box));
      if (row.length < 2) return row;
      const stacks = row.map(stackFrom);
      if (areRows(stacks)) return row;
      const main = mainOf(stacks.filter((stack) => !isAmongNames(stack)));
      return stacks.flatMap((stack, at) => {
        const edge = row[at + 1]?.x ?? Number.POSITIVE_INFINITY;
        const start = row[at - 1]?.end ?? Number.NEGATIVE_INFINITY;
        const isCell = stack.length <= MOST_LINES && stack.every(({ x, end }) => x > start && end < edge);
        const whole = stack === main || !isCell ? stack.slice(0, 1) : stack;
        const cells = joined(whole, Math.min(edge - WIDEST_PADDING, reach));
        for (const box of whole) lifted.add(box);
        return cells;
      });
    })
    .filter((row) => row.length);
}

/** The text that the others stand beside is the longest, and never the dates. */
function weightOf(stack: readonly Box[]): number {
  const isDates = stack.slice(0, 1).some(({ text }) => text.length < 30 && datesIn(text).length);
  return isDates ? 0 : stack.reduce((sum, { text }) => sum + text.length, 0);
}

const mainOf = (stacks: readonly Box[][]) => stacks.toSorted((one, other) => weightOf(other) - weightOf(one))[0];

/** "2016 - 2019", "Sommer 2003 u. 2004" */
const areDates = ({ text }: Box) => datesIn(text).some(({ at, end }) => at === 0 && !/\p{L}{3}/u.test(text.slice(end)));
const endsInDates = (stack: readonly Box[]) => stack.slice(-1).some(areDates);

const pairsOf = (stack: readonly Box[]) => stack.slice(1).map((next, at) => [stack[at] as Box, next] as const);

/** A town or dates tell more of what stands above, and "(4 months)" of the dates. */
const belongsTo = (box: Box, next: Box) =>
  (isPlace(next.text) && !isSchool(box.text)) || areDates(next) !== areDates(box);

/** The next word would have fitted behind this line. */
const hasRoom = (box: Box, next: Box, edge: number) =>
  box.lineEnd === "over" || (box.lineEnd !== "cut" && box.end + firstWordWidth(next) < edge);

/** `edge` is as far as the cell could reach. */
function joined(stack: readonly Box[], edge: number): Box[] {
  const cells: Box[] = [];
  for (const box of stack) {
    const last = cells.at(-1);
    const isNew = last && (belongsTo(last, box) || (/^\p{Lu}/u.test(box.text) && hasRoom(last, box, edge)));
    if (last && lookOf(last) === lookOf(box) && (!isNew || areOnePeriod(last, box))) {
      const text = joinedTexts(last.text, box.text, last.lineEnd);
      cells[cells.length - 1] = { ...withText(last, text), lineEnd: box.lineEnd, drawn: box.drawn };
    } else cells.push({ ...box, y: stack[0]?.y ?? box.y });
  }
  return cells;
}
