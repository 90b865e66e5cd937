// In a table the cells of a row may be centred, so that dates and employer stand in the middle of what was done there.
import { anyOf } from "../../text/plain";
import { datesIn } from "../dates";
import { groupsOf, withText } from "../lines/line";
import { wordsFor } from "../patterns/patterns";
import { knownHeading } from "../sections/heading-words";
import { type Box, type Changes, rowsOf, withChanges } from "./boxes";

/** Dates in one cell of a table, which may take two lines. */
interface DateCell {
  boxes: Box[];
  middle: number;
}

/** The heights between which the text of one row of the table stands. */
interface TableRow {
  top: number;
  bottom: number;
}

const LONGEST_DATES = 30;
const LONGEST_END = 12;
/** No table has its dates in more places; a file that does is none. */
const MOST_COLUMNS = 20;
/** From baseline to baseline, in multiples of the type size. */
const LEADING = 1.8;
/** Cells have margins, so their middle is not exactly that of their text. */
const TOLERANCE = 1.7;
const EDGE = 3;
const SAME_LINE = 1;

const GOES_ON = new RegExp(`[-–—]$|\\s(?:${anyOf(wordsFor("until"))})$`);

const isHeading = ({ text }: Box) => knownHeading(text) !== null;

/** Moves the centred cells of tables up to the first line of what they stand beside. */
export function withCellsOnTop(boxes: readonly Box[]): Box[] {
  const dated = boxes.filter(({ text }) => text.length < LONGEST_DATES && datesIn(text).length);
  const atEdge = (read: (box: Box) => number) => [
    ...groupsOf(dated, (box) => `${box.page}/${Math.round(read(box) / EDGE)}`).values(),
  ];
  const columns = [...atEdge(({ x }) => x), ...atEdge(({ end }) => end)].filter((alike) => alike.length > 1);
  if (columns.length > MOST_COLUMNS) return [...boxes];
  const moved: Changes = new Map();
  for (const dates of columns) {
    if (dates.some((box) => moved.has(box))) continue;
    const near = boxes.filter(({ page }) => page === dates[0]?.page);
    const cells = cellsOf(dates, near);
    const ofDates = new Set(cells.flatMap((cell) => cell.boxes));
    const others = near.filter((box) => !ofDates.has(box));
    // "Key achievements:" under every role heads no section.
    const isOnce = ({ text }: Box) => others.filter((box) => box.text === text).length === 1;
    const headings = others.filter((box) => isHeading(box) && isOnce(box)).map(({ y }) => y);
    for (const [top, inSection] of groupsOf(cells, ({ middle }) => Math.min(...headings.filter((y) => y > middle)))) {
      const lowest = inSection.at(-1)?.middle ?? 0;
      const bottom = Math.max(Number.NEGATIVE_INFINITY, ...headings.filter((y) => y < lowest));
      const texts = others.filter(({ y }) => y < top && y > bottom);
      tableRowsOf(inSection, texts).forEach((row, at) => {
        const [box, ...below] = inSection[at]?.boxes ?? [];
        if (!box) return;
        const text = [box, ...below].map((part) => part.text).join(" ");
        moved.set(box, { ...withText(box, text), y: row.top });
        for (const part of below) moved.set(part, null);
        for (const cell of cellsBeside(row, texts)) {
          const lift = row.top - Math.max(...cell.map(({ y }) => y));
          for (const part of cell) moved.set(part, { ...part, y: part.y + lift });
        }
      });
    }
  }
  return withChanges(boxes, moved);
}

/** From top to bottom, each with the end of its range where that stands below. */
function cellsOf(dates: readonly Box[], near: readonly Box[]): DateCell[] {
  const cells: Box[][] = [];
  for (const box of dates.toSorted((one, other) => other.y - one.y)) {
    if (cells.at(-1)?.includes(box)) continue;
    const isOpen = GOES_ON.test(box.text);
    const below = near.find(
      ({ x, y, text }) =>
        Math.abs(x - box.x) < EDGE && y < box.y && box.y - y < LEADING * box.size && text.length < LONGEST_END,
    );
    cells.push(isOpen && below ? [box, below] : [box]);
  }
  return cells.map((boxes) => ({ boxes, middle: boxes.reduce((sum, { y }) => sum + y, 0) / boxes.length }));
}

/** The rows of a table whose dates each stand in the middle of their row, one clearly so; none for any other text. */
function tableRowsOf(cells: readonly DateCell[], texts: readonly Box[]): TableRow[] {
  if (cells.length < 2) return [];
  const dates = cells.flatMap(({ boxes }) => boxes);
  const [start, end] = [Math.min(...dates.map(({ x }) => x)), Math.max(...dates.map((box) => box.end))];
  if (!texts.every((box) => box.x > end || box.end < start)) return [];
  const baselines = rowsOf(texts).map(([box]) => box?.y ?? 0);
  const rows: TableRow[] = [];
  const gapBelow = (row: number) => (baselines[row] ?? 0) - (baselines[row + 1] ?? Number.NEGATIVE_INFINITY);
  const lasts = new Set<number>();
  let at = 0;
  let isCentred = false;
  for (const { middle, boxes } of cells) {
    const top = baselines[at];
    const size = boxes[0]?.size ?? 0;
    if (top === undefined || middle > top + size || (at === 0 && top - middle < size / 2)) return [];
    const couldEnd = baselines.flatMap((bottom, row) =>
      row >= at && Math.abs((top + bottom) / 2 - middle) < TOLERANCE * size ? row : [],
    );
    const last = couldEnd.toSorted((one, other) => gapBelow(other) - gapBelow(one))[0];
    if (last === undefined) return [];
    isCentred ||= top - middle > LEADING * size;
    rows.push({ top, bottom: baselines[last] ?? top });
    lasts.add(last);
    at = last + 1;
  }
  if (!isCentred || at !== baselines.length) return [];
  // Dates that each share a line with some text were set on it, unless wider gaps part the rows of the table.
  const sharesLine = ({ y }: Box) => baselines.some((baseline) => Math.abs(baseline - y) < SAME_LINE);
  const widestWithin = Math.max(...baselines.map((_, row) => (lasts.has(row) ? 0 : gapBelow(row))));
  const areParted = [...lasts].every((row) => gapBelow(row) > widestWithin + SAME_LINE);
  return areParted || !cells.every(({ boxes }) => boxes.slice(0, 1).every(sharesLine)) ? rows : [];
}

/** The cells before the text that fills the row. */
function cellsBeside({ top, bottom }: TableRow, texts: readonly Box[]): Box[][] {
  const within = texts.filter(({ y, size }) => y < top + size / 2 && y > bottom - size / 2);
  const [main] = within.filter(({ y, size }) => Math.abs(y - top) < size / 2).sort((one, other) => other.x - one.x);
  const before = within.filter(({ end }) => main && end < main.x);
  return [...groupsOf(before, ({ x }) => Math.round(x / EDGE)).values()];
}
