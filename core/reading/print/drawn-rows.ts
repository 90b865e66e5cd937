// A table without borders is drawn row by row, and each row cell by cell: what was drawn between two dates of its margin stands
// beside the first, though the dates may be set in the middle of their row or at its foot.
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
const middleOf = (boxes: readonly Box[]) => (spanOf(boxes).top + spanOf(boxes).bottom) / 2;

/** Which cell of a row is to stand on its first line, and the text that fills the row. */
function partsOf({ cell, beside }: DrawnRow): { text: Box[]; aside: Box[] } {
  // At the right edge dates are drawn last, and what was drawn before them may begin above their row.
  const start = beside.every(({ text }) => datesIn(text)[0]?.at === 0)
    ? cell.findIndex(({ size }, at) => Math.abs(middleOf(cell.slice(at)) - middleOf(beside)) < size / 4)
    : -1;
  if (start >= 0) return { text: cell.slice(start), aside: beside };
  // Close above the first row stands a heading.
  const { top } = spanOf(beside);
  return { text: beside, aside: cell.filter(({ y }) => y < top) };
}

/** Sets cells that stand further down in their row on its first line, unless anything else stands there: then the order tells no rows. */
export function withCellsOnTop(boxes: readonly Box[]): Box[] {
  const moved: Changes = new Map();
  for (const row of drawnRowsIn(boxes.toSorted((one, other) => one.drawn - other.drawn))) {
    if (!row.beside.length) continue;
    const { text, aside } = partsOf(row);
    if (text.length < 2 || !aside.length) continue;
    const [{ top, bottom }, { top: first, bottom: last }] = [spanOf(text), spanOf(aside)];
    const size = Math.max(...text.map((box) => box.size));
    const isFurtherDown = top - first > HALF_A_LINE * size && last > bottom - HALF_A_LINE * size;
    // A name in large letters stands beside an address, and several dates are a column that was drawn alone.
    const isCell = aside.every((box) => box.size <= size) && datesIn(aside.map((box) => box.text).join(" ")).length < 2;
    const isWithin = ({ page, y }: Box) => page === text[0]?.page && y < top + 1 && y > bottom - 1;
    const own = new Set([...text, ...aside]);
    if (isCell && isFurtherDown && boxes.every((box) => own.has(box) || !isWithin(box)))
      for (const box of aside) moved.set(box, { ...box, y: box.y + top - first });
  }
  return withChanges(boxes, moved);
}
