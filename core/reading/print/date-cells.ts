// In a table the dates may be centred beside their role, so that they stand in the middle of what was done there.
import { datesIn } from "../dates";
import { groupsOf, withText } from "../lines/line";
import { knownHeading } from "../sections/heading-words";
import { type Box, rowsOf } from "./boxes";

/** Dates in one cell of a table, which may take two lines. */
interface DateCell {
  boxes: Box[];
  middle: number;
}

const LONGEST_DATES = 30;
const LONGEST_END = 12;
/** From baseline to baseline, in multiples of the type size. */
const LEADING = 1.8;
/** Cells have margins, so their middle is not exactly that of their text. */
const TOLERANCE = 1.7;
const EDGE = 3;

const isHeading = ({ text }: Box) => knownHeading(text) !== null;

/** Moves centred dates up to the first row of what they stand beside. */
export function withDatesOnTop(boxes: readonly Box[]): Box[] {
  const moved = new Map<Box, Box | null>();
  const columns = groupsOf(
    boxes.filter(({ text }) => text.length < LONGEST_DATES && datesIn(text).length),
    ({ x, page }) => `${page}/${Math.round(x / EDGE)}`,
  );
  for (const dates of columns.values()) {
    const [first] = dates;
    if (!first) continue;
    const end = Math.max(...dates.map((box) => box.end));
    const isBeside = (box: Box) => box.x > end || box.end < first.x;
    const near = boxes.filter(({ page }) => page === first.page);
    const cells = cellsOf(dates, near);
    const ofDates = new Set(cells.flatMap((cell) => cell.boxes));
    const others = near.filter((box) => !ofDates.has(box));
    const headings = others.filter(isHeading).map(({ y }) => y);
    const sections = groupsOf(cells, ({ middle }) => Math.min(...headings.filter((y) => y > middle)));
    for (const [top, inSection] of sections) {
      const bottom = Math.max(Number.NEGATIVE_INFINITY, ...headings.filter((y) => y < (inSection.at(-1)?.middle ?? 0)));
      const texts = others.filter(({ y }) => y < top && y > bottom);
      const starts = texts.every(isBeside) ? startsOf(inSection, rowsOf(texts)) : null;
      starts?.forEach((y, at) => {
        const [box, ...below] = inSection[at]?.boxes ?? [];
        const text = [box, ...below].map((part) => part?.text).join(" ");
        if (box) moved.set(box, { ...withText(box, text), y });
        for (const part of below) moved.set(part, null);
      });
    }
  }
  return boxes.flatMap((box) => (moved.has(box) ? (moved.get(box) ?? []) : box));
}

/** From top to bottom, each with the end of its range where that stands below. */
function cellsOf(dates: readonly Box[], near: readonly Box[]): DateCell[] {
  const cells: Box[][] = [];
  for (const box of dates.toSorted((one, other) => other.y - one.y)) {
    const last = cells.at(-1);
    if (last?.some((other) => other === box)) continue;
    const isOpen = /[-–—]$|\s(?:to|bis)$/.test(box.text);
    const below = near.find(
      ({ x, y, text }) =>
        Math.abs(x - box.x) < EDGE && y < box.y && box.y - y < LEADING * box.size && text.length < LONGEST_END,
    );
    cells.push(isOpen && below ? [box, below] : [box]);
  }
  return cells.map((boxes) => ({ boxes, middle: boxes.reduce((sum, { y }) => sum + y, 0) / boxes.length }));
}

/** Where the text beside each cell begins, if every cell stands in the middle of its text and one clearly so. */
function startsOf(cells: readonly DateCell[], rows: readonly Box[][]): number[] | null {
  const baselines = rows.map(([box]) => box?.y ?? 0);
  const starts: number[] = [];
  let at = 0;
  let isCentred = false;
  const [top] = cells;
  if (top && (baselines[0] ?? 0) - top.middle < (top.boxes[0]?.size ?? 0) / 2) return null;
  for (const { middle, boxes } of cells) {
    const start = baselines[at];
    const size = boxes[0]?.size ?? 0;
    if (start === undefined || middle > start + size) return null;
    const ends = baselines.flatMap((end, row) =>
      row >= at && Math.abs((start + end) / 2 - middle) < TOLERANCE * size ? row : [],
    );
    const gapBelow = (row: number) => (baselines[row] ?? 0) - (baselines[row + 1] ?? Number.NEGATIVE_INFINITY);
    const end = ends.toSorted((one, other) => gapBelow(other) - gapBelow(one))[0];
    if (end === undefined) return null;
    isCentred ||= start - middle > LEADING * size;
    starts.push(start);
    at = end + 1;
  }
  return isCentred && at === rows.length ? starts : null;
}
