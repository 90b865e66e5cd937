// The borders that a page draws around the cells of a table: they tell for certain which texts are one cell, and which cells a row.
import type { PdfTextItem } from "./pdf-lines";
import { roomOf, spaceNear } from "./spaces";

/** What a page draws: the number of each act, and what it is given. */
export interface Drawing {
  fnArray: readonly number[];
  argsArray: readonly unknown[];
}

/** The acts of a PDF reader. */
const [SAVES, RESTORES, TRANSFORMS, BEGINS_FORM, ENDS_FORM, DRAWS_PATH] = [10, 11, 12, 74, 75, 91];
/** Of a path: how it is painted; anything else cuts off what is drawn beyond it. */
const STROKES = new Set([20, 21, 24, 25, 26, 27]);
const FILLS = new Set([22, 23]);
/** How many numbers follow each step of a path: to a place, a line, two kinds of curves, and back to its start. */
const NUMBERS = [2, 2, 6, 4, 0];

/** In points. */
const THICKEST = 3;
const SHORTEST = 5;
const NEAR = 2;
/** No résumé draws more, and each text looks through all of them. */
const MOST_EDGES = 5_000;

export type Matrix = readonly [number, number, number, number, number, number];

/** A border at some height, or some distance from the left, between two ends. */
interface Edge {
  at: number;
  from: number;
  to: number;
}

interface Borders {
  across: Edge[];
  down: Edge[];
}

const isNumbers = (given: unknown): given is ArrayLike<number> =>
  (Array.isArray(given) || ArrayBuffer.isView(given)) && typeof Reflect.get(given, 0) === "number";

export const matrixIn = (given: unknown): Matrix =>
  isNumbers(given) && given.length === 6 ? (Array.from(given) as unknown as Matrix) : [1, 0, 0, 1, 0, 0];

export const within = ([a, b, c, d, e, f]: Matrix, [g, h, i, j, k, l]: Matrix): Matrix => [
  a * g + c * h,
  b * g + d * h,
  a * i + c * j,
  b * i + d * j,
  a * k + c * l + e,
  b * k + d * l + f,
];

/** The corners of each part of a path. */
function partsOf(path: ArrayLike<number>): [x: number, y: number][][] {
  const parts: [number, number][][] = [];
  for (let at = 0; at < path.length; ) {
    const step = path[at] ?? 0;
    const numbers = NUMBERS[step];
    if (numbers === undefined) return [];
    if (step === 0) parts.push([]);
    for (let place = at + 1; place < at + numbers; place += 2)
      parts.at(-1)?.push([path[place] ?? 0, path[place + 1] ?? 0]);
    at += numbers + 1;
  }
  return parts;
}

interface Act {
  act: number;
  given: unknown;
  matrix: Matrix;
}

/** What a page draws, act by act, and where on the page that is. */
export function* actsOf({ fnArray, argsArray }: Drawing): Generator<Act> {
  const saved: Matrix[] = [];
  let matrix = matrixIn(undefined);
  for (const [at, act] of fnArray.entries()) {
    const given = argsArray[at];
    if (act === SAVES || act === BEGINS_FORM) saved.push(matrix);
    if (act === TRANSFORMS) matrix = within(matrix, matrixIn(given));
    if (act === BEGINS_FORM) matrix = within(matrix, matrixIn(Array.isArray(given) ? given[0] : undefined));
    if (act === RESTORES || act === ENDS_FORM) matrix = saved.pop() ?? matrix;
    yield { act, given, matrix };
  }
}

interface Part {
  left: number;
  right: number;
  bottom: number;
  top: number;
  corners: number;
  isLine: boolean;
}

/** What an act draws, part by part, and how much of the page each takes. */
export function partsDrawn({ act, given, matrix: [a, b, c, d, e, f] }: Act): Part[] {
  if (act !== DRAWS_PATH || !Array.isArray(given)) return [];
  const [paint, [path] = [undefined]] = given;
  if (!isNumbers(path) || !(STROKES.has(paint) || FILLS.has(paint))) return [];
  return partsOf(path).map((corners) => {
    const xs = corners.map(([x, y]) => a * x + c * y + e);
    const ys = corners.map(([x, y]) => b * x + d * y + f);
    const [left, right, bottom, top] = [Math.min(...xs), Math.max(...xs), Math.min(...ys), Math.max(...ys)];
    return { left, right, bottom, top, corners: corners.length, isLine: STROKES.has(paint) };
  });
}

function bordersOf(drawing: Drawing): Borders {
  const borders: Borders = { across: [], down: [] };
  for (const act of actsOf(drawing)) {
    for (const part of partsDrawn(act)) addEdges(borders, part);
    if (borders.across.length + borders.down.length > MOST_EDGES) return { across: [], down: [] };
  }
  return borders;
}

/** A thin part is a border itself, and one that is stroked has one on each side. */
function addEdges({ across, down }: Borders, { left, right, bottom, top, corners, isLine }: Part) {
  const [isThin, isFlat] = [right - left < THICKEST, top - bottom < THICKEST];
  if (isThin && isFlat) return;
  if (isThin && top - bottom > SHORTEST) down.push({ at: (left + right) / 2, from: bottom, to: top });
  else if (isFlat && right - left > SHORTEST) across.push({ at: (top + bottom) / 2, from: left, to: right });
  else if (isLine && corners > 2) {
    down.push(...[left, right].map((at) => ({ at, from: bottom, to: top })));
    across.push(...[bottom, top].map((at) => ({ at, from: left, to: right })));
  }
}

/** The nearest border on either side of a place. */
function around(edges: readonly Edge[], place: number, beside: number): [before: number, behind: number] {
  const reaching = edges.filter(({ from, to }) => from - NEAR < beside && beside < to + NEAR).map(({ at }) => at);
  return [Math.max(...reaching.filter((at) => at <= place)), Math.min(...reaching.filter((at) => at > place))];
}

interface TableRow {
  top: number;
  lefts: number[];
}

interface BorderedCell {
  left: number;
  top: number;
}

function cellAround({ transform, width = 0 }: PdfTextItem, { across, down }: Borders): BorderedCell | undefined {
  const [, , , scale = 0, x = 0, y = 0] = transform;
  const size = Math.abs(scale);
  const [inside, middle] = [x + Math.min(width, size) / 2, y + size / 3];
  const [left, right] = around(down, inside, middle);
  const [bottom, top] = around(across, middle, inside);
  return [left, right, bottom, top].every(Number.isFinite) ? { left, top } : undefined;
}

/** "2561 - 2563 Kestrel Ltd": what stands close to a border the reader takes for one text with what stands behind it. */
function partedAtBorders<Item extends PdfTextItem>(item: Item, down: readonly Edge[]): Item[] {
  const { str, transform, width = 0 } = item;
  const [a = 0, b = 0, c = 0, scale = 0, x = 0, y = 0] = transform;
  const size = Math.abs(scale);
  const reached = x + (width * roomOf(str.trimEnd())) / roomOf(str) - size;
  const border = down.find(({ at, from, to }) => from < y && y < to && x + size < at && at < reached);
  if (!border) return [item];
  const space = spaceNear({ text: str, x, width }, border.at, WIDEST_MISS * size);
  if (space === undefined) return [item];
  const [start, end] = [border.at + 1, x + width];
  const behind = { ...item, str: str.slice(space + 1), transform: [a, b, c, scale, start, y], width: end - start };
  return [{ ...item, str: str.slice(0, space), width: border.at - 1 - x }, ...partedAtBorders(behind, down)];
}
/** In letter heights: letters are not of one width. */
const WIDEST_MISS = 1.5;

/** Lines that texts run across are drawn for their looks, as on squared paper. */
const crosses = ({ transform: [, , , scale = 0, x = 0, y = 0], width = 0 }: PdfTextItem, down: readonly Edge[]) =>
  down.some(({ at, from, to }) => from < y && y < to && x + Math.abs(scale) < at && at < x + width - Math.abs(scale));
const MOST_CROSSED = 0.15;

/** Of a row at most; a cell is numbered by its row and its place there. */
const MOST_CELLS = 100;
export const rowOfCell = (cell: number) => Math.floor(cell / MOST_CELLS);

/** The texts of each page, those in a table with their cell. What stands alone between borders is in no table. */
export function withBorderedCells<Item extends object>(
  pages: readonly { items: readonly Item[]; drawing: Drawing | undefined }[],
  isText: (item: Item) => item is Item & PdfTextItem,
): Item[][] {
  let rowsBefore = 0;
  return pages.map(({ items: written, drawing }) => {
    const borders = drawing && bordersOf(drawing);
    if (!borders || borders.across.length < 2 || borders.down.length < 2) return [...written];
    const texts = written.filter(isText).filter(({ str }) => str.trim());
    if (texts.filter((text) => crosses(text, borders.down)).length > MOST_CROSSED * texts.length) return [...written];
    const items = written.flatMap((item) => {
      const parts = isText(item) ? partedAtBorders(item, borders.down) : [];
      return parts.length > 1 && parts.every((part) => cellAround(part, borders)) ? parts : item;
    });
    const cells = new Map(
      items.flatMap((item) => {
        const cell = isText(item) && item.str.trim() ? cellAround(item, borders) : undefined;
        return cell ? [[item, cell] as const] : [];
      }),
    );
    const tops: TableRow[] = [];
    for (const { top, left } of cells.values()) {
      const row = tops.find((one) => Math.abs(one.top - top) < NEAR);
      if (!row) tops.push({ top, lefts: [left] });
      else if (row.lefts.every((one) => Math.abs(one - left) >= NEAR)) row.lefts.push(left);
    }
    tops.sort((one, other) => other.top - one.top);
    // Of a row that was cut by the end of a page one cell may go on alone.
    const isRest = ({ lefts: [left = 0] }: TableRow, at: number) =>
      at === 0 && tops[1]?.lefts.slice(1).some((one) => Math.abs(one - left) < NEAR) === true;
    const rows = tops.filter((row, at) => (row.lefts.length > 1 || isRest(row, at)) && row.lefts.length < MOST_CELLS);
    const numbered = items.map((item) => {
      const { top = 0, left = 0 } = cells.get(item) ?? {};
      const row = cells.has(item) ? rows.findIndex((one) => Math.abs(one.top - top) < NEAR) : -1;
      const place = rows[row]?.lefts.findIndex((one) => Math.abs(one - left) < NEAR) ?? -1;
      return row < 0 ? item : { ...item, cell: (rowsBefore + row) * MOST_CELLS + place };
    });
    rowsBefore += rows.length;
    return numbered;
  });
}
