import { isThai } from "../../text/thai";
import { type Cell, groupsOf, type Line } from "./line";
import { CHARACTER_WIDTH } from "./plain";

/** Whether the page's width ended a cell: the first word of the next line would not have fitted behind it. */
export type IsFull = (above: Line, cell: Cell, next: Cell) => boolean;

export const SAME_EDGE = 4;
/** Its width, as a share of the type's size. */
const SPACE = 0.25;
/** Plain text was set in letters of unequal width, so its full lines differ in length. */
const FULL_IN_PLAIN_TEXT = 0.85;
const NARROWEST_PLAIN_COLUMN = 30 * CHARACTER_WIDTH;
const WIDEST_PLAIN_PAGE = 150 * CHARACTER_WIDTH;

/** Where lines reach so much further, the width did not end the shorter ones; it may end those, if they are several. */
const LONGER_THAN_WRAPPED = 1.3;
const FEWEST_FULL_LINES = 4;

/** Measures how far the texts of a document reach. */
export function fullLinesIn(lines: readonly Line[]): IsFull {
  const columns = groupsOf(lines, ({ column }) => column);
  const edges = new Map([...columns].map(([column, within]) => [column, edgeOf(within)]));
  const alike = groupsOf(
    lines.flatMap(({ column, cells }) => cells.map((cell) => ({ column, cell }))),
    ({ column, cell }) => settingOf(column, cell),
  );
  // A list's items end where they like, and the longest two may do so side by side.
  const wrapped = new Set(lines.flatMap(({ cells }, at) => (goesOnSmall(lines[at + 1]) ? cells : [])));
  const reaches = new Map(
    [...alike].map(([key, group]) => {
      const cells = group.map(({ cell }) => cell);
      return [key, cells.some((cell) => wrapped.has(cell)) ? sharedEndOf(cells) : undefined];
    }),
  );
  const plainWidth = plainWidthOf(lines);

  return ({ column }, cell, next) => {
    const wordWidth = firstWordWidth(next);
    if (!cell.size) return cell.end - cell.x + wordWidth >= FULL_IN_PLAIN_TEXT * plainWidth;
    const edge = edges.get(column) ?? Number.POSITIVE_INFINITY;
    // Beside a column of dates a text ends before the page does.
    const own = reaches.get(settingOf(column, cell)) ?? edge;
    return cell.end + wordWidth + cell.size / 2 >= (own - cell.x > 0.7 * (edge - cell.x) ? own : edge);
  };
}

/** A name in large letters above a narrow list says nothing of the list's width. */
const settingOf = (column: number, { x, size }: Cell) => `${column}/${Math.round(x / SAME_EDGE)}/${size}`;

const goesOnSmall = (line: Line | undefined) =>
  line !== undefined && !line.mark && /^(?:\p{Ll}|[\u0e00-\u0e7f])/u.test(line.cells[0]?.text ?? "");

/** Where the longest texts end, if more than one shows it: a single one is merely the longest. */
function sharedEndOf(cells: readonly Cell[]): number | undefined {
  const [longest, second] = cells.toSorted((one, other) => other.end - one.end);
  return longest && second && second.end - second.x > 0.9 * (longest.end - longest.x) ? longest.end : undefined;
}

/** With the space before it. */
export function firstWordWidth({ text, x, end, size }: Cell): number {
  // "คาบ/สัปดาห์" is cut nowhere.
  const word = /^[\u0e00-\u0e7f]{1,10}(?:[./][\u0e00-\u0e7f\d]+)?|\S+/.exec(text)?.[0].length ?? 0;
  return ((end - x) * word) / Math.max(1, text.length) + (size ? size * SPACE : CHARACTER_WIDTH);
}

/** Whether the first word of the next line would have fitted behind a text, so that its owner ended it there. */
export type HasRoom = (above: Line, cell: Cell, next: Cell) => boolean;

/** Letters differ in width: an estimate from their number can be short by as much. */
const SURELY = 1.15;

/** What was printed under one heading, as far as its widest lines reach: the column goes at least to there. */
export function roomIn(lines: readonly Line[]): HasRoom {
  const texts = lines.flatMap(({ column, cells }) => cells.map(({ x, end, size }) => ({ column, x, end, size })));
  return ({ column, cells }, cell, next) => {
    if (!cell.size) return false;
    const beside = cells[cells.indexOf(cell) + 1];
    const isAlike = (text: (typeof texts)[number]) =>
      text.column === column && Math.abs(text.x - cell.x) < 2 * cell.size && text.size <= 1.2 * cell.size;
    const reach = texts.reduce((most, text) => (isAlike(text) ? Math.max(most, text.end) : most), 0);
    const edge = beside ? Math.min(reach, beside.x - cell.size) : reach;
    return cell.end + SURELY * firstWordWidth(next) <= edge;
  };
}

/** Below so long a line nobody begins another for a single word, or a bit of Thai: it alone shows where its column ends. */
const LONG_ENOUGH = 70;
const LONGEST_BIT = 15;
const isOneWord = (next: Cell | undefined) =>
  next !== undefined && (!next.text.includes(" ") || (isThai(next.text) && next.text.length <= LONGEST_BIT));
/** An address that has no place to be cut reaches out of its column. */
const couldOverflow = ({ text }: Cell) => /^\S*[@/]\S*$/.test(text);

/** Where a column ends, if more than one text shows it: it reaches that far, or would with the next word. */
function edgeOf(lines: readonly Line[]): number | undefined {
  const ends = lines.flatMap(({ cells }, at) =>
    cells
      .filter((cell) => !couldOverflow(cell))
      .map((cell) => {
        const next = cell === cells.at(-1) ? lines[at + 1]?.cells[0] : undefined;
        const reach = next && next.x <= cell.end ? cell.end + firstWordWidth(next) : cell.end + cell.size;
        return { end: cell.end, reach, isSure: cell.text.length >= LONG_ENOUGH && isOneWord(next) };
      }),
  );
  const edge = Math.max(0, ...ends.map(({ end }) => end));
  const reaching = ends.filter(({ reach }) => reach >= edge);
  return reaching.length > 1 || reaching.some(({ isSure }) => isSure) ? edge : undefined;
}

/** The width at which a plain text was wrapped, known from the lines that go on in small letters; else none. */
function plainWidthOf(lines: readonly Line[]): number {
  const widths = lines
    .flatMap((line, at) => {
      const next = lines[at + 1];
      const cell = line.cells.at(-1);
      const isCut = next && !next.mark && /^(?:\p{Ll}+[ ,.]|[\u0e00-\u0e7f]{30})/u.test(next.cells[0]?.text ?? "");
      return cell && isCut ? cell.end - cell.x : [];
    })
    .filter((width) => width >= NARROWEST_PLAIN_COLUMN && width <= WIDEST_PLAIN_PAGE)
    .sort((a, b) => a - b);
  const width = widths[Math.floor(widths.length * 0.75)] ?? Number.POSITIVE_INFINITY;
  const reaches = lines.flatMap(({ cells }) => cells.map(({ x, end }) => end - x));
  const longest = reaches.reduce((most, reach) => Math.max(most, reach), 0);
  if (longest <= LONGER_THAN_WRAPPED * width) return width;
  const asLong = reaches.filter((reach) => reach >= 0.9 * longest);
  return asLong.length >= FEWEST_FULL_LINES ? longest : Number.POSITIVE_INFINITY;
}
