// A table without borders is drawn row by row, and each row cell by cell. What was drawn between two dates of its margin
// stands beside the first, though the dates may be set in the middle of their row.
import { datesIn } from "../dates";
import { type Box, type Changes, withChanges } from "./boxes";

/** From baseline to baseline, in multiples of the type size. */
const WIDEST_LEADING = 2;
const HALF_A_LINE = 0.5;

/** A cell, and all that was drawn to its right before anything else. */
interface DrawnRow {
  cell: Box[];
  beside: Box[];
}

/** What was drawn next stands right below. */
export function isBelow(box: Box, next: Box): boolean {
  const down = box.y - next.y;
  return box.page === next.page && down > 0 && down < WIDEST_LEADING * box.size && next.x < box.end && next.end > box.x;
}

function drawnRowsIn(drawn: readonly Box[]): DrawnRow[] {
  const rows: DrawnRow[] = [];
  for (const [at, box] of drawn.entries()) {
    const [row, last] = [rows.at(-1), drawn[at - 1]];
    const isBeside = row?.cell.every(({ page, end }) => page === box.page && end < box.x);
    if (isBeside) row?.beside.push(box);
    else if (row && last && !row.beside.length && isBelow(last, box)) row.cell.push(box);
    else rows.push({ cell: [box], beside: [] });
  }
  return rows;
}

const YEAR = /^(?:19|20|25)\d\d$/;
/** "From 2013", and "To 2016" below it; "May", and "2019". But "2013" above "2010" are the years of two rows. */
export const areOnePeriod = ({ text }: Box, below: Box) =>
  !(YEAR.test(text) && YEAR.test(below.text)) &&
  datesIn(`${text} ${below.text}`).some(({ at, end }) => at < text.length && end > text.length + 1);

const spanOf = (boxes: readonly Box[]) => {
  const heights = boxes.map(({ y }) => y);
  return { top: Math.max(...heights), bottom: Math.min(...heights) };
};

/** Sets a cell that stands in the middle of its row on the first line, unless anything else stands there: then the order tells no rows. */
export function withCellsOnTop(boxes: readonly Box[]): Box[] {
  const moved: Changes = new Map();
  for (const { cell: drawn, beside } of drawnRowsIn(boxes.toSorted((one, other) => one.drawn - other.drawn))) {
    if (beside.length < 2) continue;
    const [row, size] = [spanOf(beside), Math.max(...beside.map((box) => box.size))];
    // Close above the first row stands a heading.
    const cell = drawn.filter(({ y }) => y < row.top);
    const { top, bottom } = spanOf(cell);
    const isCentred = Math.abs(row.top + row.bottom - top - bottom) < size && row.top - top > HALF_A_LINE * size;
    // A name in large letters stands beside an address, and is no cell of a table.
    const isCell = cell.every((box) => box.size <= size);
    const isWithin = ({ page, y }: Box) => page === cell[0]?.page && y < row.top + 1 && y > row.bottom - 1;
    const own = new Set([...cell, ...beside]);
    if (isCell && isCentred && boxes.every((box) => own.has(box) || !isWithin(box)))
      for (const box of cell) moved.set(box, { ...box, y: box.y + row.top - top });
  }
  return withChanges(boxes, moved);
}
