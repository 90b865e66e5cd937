import { atsHeadingOf } from "../headings";
import type { PdfLine, PdfTextItem } from "../pdf-lines";
import { sectionOf } from "../profile/section-headings";
import { areBeside, linesOf, type Run, runsOf, textOf } from "./runs";

/** Two texts beside each other, each read from top to bottom. */
interface Columns {
  /** Where the right one begins. */
  at: number;
  left: PdfLine[];
  right: PdfLine[];
}

interface Part {
  runs: Run[];
  /** Set where the part has two columns. */
  at?: number;
}

/**
 * The text of a PDF as a person reads it: one column after the other, each through all pages. The checks judge the
 * mixed lines that a simple extractor gets; a profile is read from this.
 */
export function textInReadingOrder(pages: readonly (readonly PdfTextItem[])[]): string {
  const blocks: (PdfLine[] | Columns)[] = [];
  let open: Columns | undefined;
  for (const page of pages.map(runsOf)) {
    for (const { runs, at } of open && goesOn(open, page) ? [{ runs: page }] : partsOf(page)) {
      if (open && goesOn(open, runs, at)) {
        const { left, right } = columnsOf(runs, open.at);
        open.left.push(...left);
        open.right.push(...right);
      } else if (at === undefined) {
        open = undefined;
        blocks.push(linesOf(runs));
      } else {
        open = columnsOf(runs, at);
        blocks.push(open);
      }
    }
  }
  return withWholeName(blocks.flatMap((block) => (Array.isArray(block) ? block : inOrder(block)))).join("\n");
}

function columnsOf(runs: readonly Run[], at: number): Columns {
  return { at, left: linesOf(runs.filter(({ x }) => x < at)), right: linesOf(runs.filter(({ x }) => x >= at)) };
}

/** The same column on the next page, where its first letters may lean a little. */
const SAME_COLUMN = 10;

/** Whether a part belongs to the columns above it: its own are the same, or nothing in it reaches across theirs. */
function goesOn(open: Columns, runs: readonly Run[], at = open.at): boolean {
  return Math.abs(at - open.at) < SAME_COLUMN && !runs.some((run) => crosses(run, open.at));
}

/** The name comes first, which has the largest letters; a column that begins with a heading has it above or beside it. */
function inOrder({ left, right }: Columns): PdfLine[] {
  const [first, second] = largestOf(left) < largestOf(right) ? [right, left] : [left, right];
  return atsHeadingOf(first[0]?.text ?? "") ? [...second, ...first] : [...first, ...second];
}

function largestOf(lines: readonly PdfLine[]): number {
  return Math.max(0, ...lines.map(({ h }) => h));
}

const MOST_NAME_LINES = 4;

/** A long name stands on several lines, which are the only ones of their size. */
function withWholeName(lines: readonly PdfLine[]): string[] {
  const largest = largestOf(lines);
  const texts = lines.map(({ text }) => text);
  const first = lines.findIndex(({ h }) => h === largest);
  const after = lines.findIndex(({ h }, at) => at > first && h !== largest);
  const isName = after - first <= MOST_NAME_LINES && !lines.slice(after).some(({ h }) => h === largest);
  if (first < 0 || !isName) return texts;
  return [...texts.slice(0, first), texts.slice(first, after).join(" ").replace(/- /g, "-"), ...texts.slice(after)];
}

/** A page from top to bottom, cut where columns begin and end. */
function partsOf(runs: Run[]): Part[] {
  const band = tallestBand(runs);
  if (!band) return runs.length ? [{ runs }] : [];
  const { at, top, bottom } = band;
  return [
    ...partsOf(runs.filter(({ y }) => y > top)),
    { runs: runs.filter(({ y }) => y <= top && y >= bottom), at },
    ...partsOf(runs.filter(({ y }) => y < bottom)),
  ];
}

/** Fewer lines on one side are a remark, not a column; beside a name they are how to reach somebody. */
const FEWEST_LINES = 6;
const FEWEST_AT_TOP = 4;
/** By so much the last lines of two columns may stand apart. What follows below belongs to one of them alone. */
const HALF_LINE = 6;

function tallestBand(runs: readonly Run[]): { at: number; top: number; bottom: number } | undefined {
  let tallest = 0;
  let best: ReturnType<typeof tallestBand>;
  for (const at of columnStarts(runs)) {
    for (const part of uncrossed(runs, at)) {
      const left = part.filter(({ x }) => x < at);
      const right = part.filter(({ x }) => x >= at);
      const lines = Math.min(left.length, right.length);
      const fewest = part[0] === runs[0] ? FEWEST_AT_TOP : FEWEST_LINES;
      if (lines < fewest || lines <= tallest || isTable(left, right)) continue;
      tallest = lines;
      const lowest = [left, right].map((side) => Math.min(...side.map(({ y }) => y)));
      best = { at, top: Math.max(...part.map(({ y }) => y)), bottom: Math.max(...lowest) - HALF_LINE };
    }
  }
  return best;
}

/** As few headings may begin at a column's edge; what has a frame or an icon is set in. */
const FEWEST_AT_EDGE = 3;
const DEEPEST_INDENT = 12;

function columnStarts(runs: readonly Run[]): number[] {
  const count = new Map<number, number>();
  for (const { x } of runs) count.set(Math.floor(x), (count.get(Math.floor(x)) ?? 0) + 1);
  return [...count].filter(([, runs]) => runs >= FEWEST_AT_EDGE).map(([start]) => start - DEEPEST_INDENT);
}

function crosses({ x, end }: Run, at: number): boolean {
  return x < at && end > at;
}

/** The stretches of lines in which nothing reaches from one side to the other. */
function uncrossed(runs: readonly Run[], at: number): Run[][] {
  const parts: Run[][] = [[]];
  for (const run of runs) {
    if (crosses(run, at)) parts.push([]);
    else parts.at(-1)?.push(run);
  }
  return parts;
}

/** A year, here or in Thailand, or a page number. */
const NUMBERS = /(?<!\d)(?:19|2[045])\d\d(?!\d)|^\P{L}{1,9}$/u;

const SHARE_IN_ROWS = 0.6;

/** Dates beside their jobs and the rows of a table belong together. Lines of two columns meet by chance. */
function isTable(left: readonly Run[], right: readonly Run[]): boolean {
  // Set in one size, they meet on every line; but no table has sections on both sides.
  if ([left, right].every((side) => side.some((run) => sectionOf(textOf(run))))) return false;
  const [narrow, wide] = left.length < right.length ? [left, right] : [right, left];
  const headings = narrow.filter((run) => atsHeadingOf(textOf(run)));
  const numbers = narrow.filter((run) => NUMBERS.test(textOf(run)));
  const furtherCells = right.filter((run) => right.some((other) => other.x < run.x && areBeside(run, other)));
  const texts = narrow.filter((run) => !headings.includes(run));
  const inRows = texts.filter((run) => wide.some((other) => areBeside(run, other)));
  return (
    headings.length + numbers.length >= narrow.length / 2 ||
    furtherCells.length >= right.length / 2 ||
    inRows.length >= texts.length * SHARE_IN_ROWS
  );
}
