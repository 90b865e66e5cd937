// Jobs in rows of columns: "dates | title and employer | points", "job | tasks | results". What stands in a row belongs to
// its job, whichever column holds it: the names become one line, and each point a line below it.
import { isJobTitle } from "../../trades/titles";
import { datesIn } from "../dates";
import { DATES_LABEL } from "../entries/labels";
import { lookOf, withText } from "../lines/line";
import { BULLET } from "../lines/marks";
import { isEmployer } from "../words/organisations";
import type { Box } from "./boxes";
import {
  type TableCell as Cell,
  type Column,
  isPoint,
  itemsOf,
  LEADING,
  pageOf,
  sizeOf,
  spanOf,
  topOf,
  WIDEST_PADDING,
  wholeText,
  withBullet,
} from "./tables";

/** In points. */
const SAME_EDGE = 6;
const HANGING = 14;
/** In multiples of the type size. */
const WIDEST_STEP = 2.2;
const LONGEST_NAME = 70;
const PAGE_WIDTH = 595;
const WIDER = 1.08;
const MOST_COLUMNS = 6;

const cellOf = (lines: Box[]): Cell => ({ lines, ...spanOf(lines) });
const linesIn = (row: readonly Cell[]) => row.flatMap(({ lines }) => lines);

/** A bullet that was drawn by itself stands before its text again. */
function withBulletsBeside(drawn: readonly Box[]): Box[] {
  return drawn.flatMap((box, at) => {
    const [above, next] = [drawn[at - 1], drawn[at + 1]];
    const isBeside = (bullet: Box | undefined, text: Box | undefined) =>
      bullet?.text === BULLET &&
      text?.page === bullet.page &&
      Math.abs(text.y - bullet.y) < text.size / 3 &&
      text.x > bullet.x;
    if (isBeside(box, next)) return [];
    return above && isBeside(above, box) ? { ...withText(box, `${BULLET} ${box.text}`), x: above.x } : box;
  });
}

/** Lines that were drawn one below the other. */
function cellsOf(drawn: readonly Box[]): Cell[] {
  const cells: Cell[] = [];
  for (const box of drawn) {
    const cell = cells.at(-1);
    const last = cell?.lines.at(-1);
    const down = last ? last.y - box.y : 0;
    const isBelow = last?.page === box.page && last.cell === box.cell && down > 0 && down < WIDEST_STEP * box.size;
    if (cell && isBelow && box.x > cell.x - HANGING && box.x < cell.end) {
      cell.lines.push(box);
      cell.x = Math.min(cell.x, box.x);
      cell.end = Math.max(cell.end, box.end);
    } else cells.push(cellOf([box]));
  }
  return cells;
}

/** Cells that begin at one height, from left to right. What stands above them in the first, like a heading, is none of the row. */
function rowsOf(cells: readonly Cell[]): Cell[][] {
  const rows: Cell[][] = [];
  for (const cell of cells) {
    const row = rows.at(-1) ?? [];
    const [first, last] = [row[0], row.at(-1)];
    const reach = 0.6 * sizeOf(cell);
    const own = last?.lines.filter(({ y }) => row.length > 1 || y < topOf(cell) + reach) ?? [];
    const isBeside =
      first &&
      last &&
      own.length > 0 &&
      pageOf(last) === pageOf(cell) &&
      cell.x >= cellOf(own).end - 1 &&
      Math.abs((own[0]?.y ?? 0) - topOf(cell)) < reach;
    if (!isBeside) rows.push([cell]);
    else if (own.length < last.lines.length)
      rows.splice(-1, 1, [cellOf(last.lines.filter((line) => !own.includes(line)))], [cellOf(own), cell]);
    else row.push(cell);
  }
  return rows;
}

const isAligned = (one: Column, other: Column) => Math.abs(one.x - other.x) < SAME_EDGE;
const isDated = (text: string) => datesIn(text).some(({ isRange, period }) => isRange || period.end.present);
const areDates = (text: string) => datesIn(text).some(({ at, end }) => at === 0 && end === text.length);

/** On the next page stands what is left of a row: beneath its further columns, and without dates of its own. */
const isRest = (row: readonly Cell[], above: readonly Cell[]): boolean => {
  const [first, [start]] = [row[0], above];
  const isOnNext = first && pageOf(first) === Math.max(...above.map(pageOf)) + 1;
  return Boolean(isOnNext && start && first.x > start.x + SAME_EDGE) && !linesIn(row).some(({ text }) => isDated(text));
};

const withRest = (row: readonly Cell[], rest: readonly Cell[]): Cell[] =>
  row.map((cell) => cellOf([...cell.lines, ...linesIn(rest.filter((one) => isAligned(one, cell)))]));

/** Rows below one another that share their columns. */
function tablesOf(rows: readonly Cell[][]): Cell[][][] {
  const tables: Cell[][][] = [];
  let columns: Cell[] = [];
  for (const row of rows) {
    const table = tables.at(-1) ?? [];
    const above = table.at(-1);
    const isShared = (cell: Cell) => columns.some((one) => isAligned(one, cell));
    const areFew = above !== undefined && above.length > 1 && Math.max(row.length, above.length) <= MOST_COLUMNS;
    const areShared = areFew && row.every(isShared);
    if (areShared && isRest(row, above)) table[table.length - 1] = withRest(above, row);
    else if (areShared && row.length > 1) table.push(row);
    else {
      tables.push([row]);
      columns = row;
    }
  }
  return tables;
}

interface Columns {
  /** The first edge of each that names something. */
  names: readonly Cell[];
  dates: Cell | undefined;
  points: readonly Cell[];
}

/** What the columns hold, if each row is a job. */
function columnsOf(rows: readonly Cell[][]): Columns | undefined {
  const dated = rows.filter((row) => row.some(({ lines }) => isDated(wholeText(lines))));
  if (dated.length < 2) return undefined;
  const edges = dated
    .flat()
    .filter((cell, at, all) => all.findIndex((one) => isAligned(one, cell)) === at)
    .sort((one, other) => one.x - other.x);
  const inColumn = (edge: Cell) => dated.flatMap((row) => row.filter((cell) => isAligned(cell, edge)));
  const areMost = (edge: Cell, is: (cell: Cell) => boolean) =>
    2 * inColumn(edge).filter(is).length > inColumn(edge).length;
  const dates = edges.find((edge) => areMost(edge, ({ lines }) => areDates(wholeText(lines))));
  const [first, second, ...others] = edges.filter((edge) => edge !== dates);
  if (!first || !second) return undefined;
  const isName = ({ lines }: Cell) => {
    const text = wholeText(lines);
    return text.length < LONGEST_NAME && !lines.some(isPoint) && (isJobTitle(text) || isEmployer(text));
  };
  const isAlone = (edge: Cell) =>
    areMost(
      edge,
      ({ lines }) => !lines.some(({ text }, at) => at > 0 && lookOf(lines[at]) !== lookOf(lines[0]) && text),
    );
  const areApart = dates !== undefined && others.length > 0 && isAlone(first) && areMost(second, isName);
  const havePoints = (edge: Cell) => inColumn(edge).some(({ lines }) => lines.some(isPoint));
  // "Driver" and what that was like in one cell, the employer in the next
  const areBelowTitles = dates !== undefined && !others.length && havePoints(first) && !havePoints(second);
  const names = areApart || areBelowTitles ? [first, second] : [first];
  const points = areApart ? others : areBelowTitles ? [first] : [second, ...others];
  const areJobs =
    2 *
      dated.filter((row) =>
        row.some(
          (cell) => names.some((edge) => isAligned(edge, cell)) && cell.lines.some(({ text }) => isJobTitle(text)),
        ),
      ).length >=
    dated.length;
  const haveDates = dates !== undefined || areMost(first, ({ lines }) => isDated(wholeText(lines)));
  return areJobs && haveDates && edges.length > 2 ? { names, dates, points } : undefined;
}

/** "What I did" in a type of its own above the points. */
const labelIn = ({ lines: [first, next] }: Cell): Box[] =>
  first && next && !isPoint(first) && lookOf(first) !== lookOf(next) ? [first] : [];

/** What stands above the points of a cell. */
function titleOf(cell: Cell): Cell {
  const point = cell.lines.findIndex(isPoint);
  return point < 0 ? cell : { ...cell, lines: cell.lines.slice(0, point) };
}

/** Title, employer and dates of a cell: each has a type of its own, or its line. */
function namesIn(cell: Cell, column: Column, next: Column | undefined): Box[] {
  const groups: Box[][] = [];
  for (const line of cell.lines) {
    const group = groups.at(-1);
    if (group?.[0] && lookOf(group[0]) === lookOf(line)) group.push(line);
    else groups.push([line]);
  }
  return groups.flatMap((group) => itemsOf(group, column, next));
}

/** Points without bullets stand further apart than their lines, where some of a column's do. */
function pointsIn(lines: readonly Box[], steps: readonly number[], column: Column, next: Column | undefined): Box[] {
  const [least, most] = [Math.min(...steps), Math.max(...steps)];
  if (lines.some(isPoint) || most < least * WIDER) return itemsOf(lines, column, next);
  const items: Box[][] = [];
  for (const [at, line] of lines.entries()) {
    const isSame = at > 0 && (lines[at - 1]?.y ?? 0) - line.y < least * WIDER;
    if (isSame) items.at(-1)?.push(line);
    else items.push([line]);
  }
  return items.flatMap((item) => itemsOf(item, column, next));
}

const stepsIn = (lines: readonly Box[]) =>
  lines.slice(1).flatMap((line, at) => (line.page === lines[at]?.page ? (lines[at]?.y ?? 0) - line.y : []));

/** The row as one line of names with its points below. */
function laidOut(
  row: readonly Cell[],
  rows: readonly Cell[][],
  { names, dates, points }: Columns,
  edges: readonly Column[],
  span: Column,
): Box[] {
  const columnOf = (cell: Cell) => edges.findLastIndex(({ x }) => x < cell.x + WIDEST_PADDING + SAME_EDGE);
  const isOf = (cell: Cell, columns: readonly (Cell | undefined)[]) =>
    columns.some((edge) => edge && isAligned(edge, cell));
  const head = row.flatMap((cell) => {
    const [column, next = span] = [edges[columnOf(cell)] ?? cell, edges[columnOf(cell) + 1]];
    if (isOf(cell, [dates])) return cell.lines.slice(0, 1).map((line) => withText(line, wholeText(cell.lines)));
    const items = isOf(cell, names) ? namesIn(isOf(cell, points) ? titleOf(cell) : cell, column, next) : [];
    // Those of one cell stand side by side within its column.
    const width = (next.x - WIDEST_PADDING / 2 - cell.x) / items.length;
    return items.length < 2
      ? items
      : items.map((box, at) => ({ ...box, x: cell.x + at * width, end: cell.x + (at + 0.9) * width }));
  });
  const below = row
    .filter((cell) => isOf(cell, points))
    .flatMap((cell) => {
      const [column = cell, next] = [edges[columnOf(cell)], edges[columnOf(cell) + 1]];
      const steps = rows
        .flat()
        .filter((one) => isAligned(one, cell))
        .flatMap(({ lines }) => stepsIn(lines.slice(labelIn({ ...cell, lines }).length)));
      const title = isOf(cell, names) ? titleOf(cell) : { lines: labelIn(cell) };
      return pointsIn(cell.lines.slice(title.lines.length), steps, column, next).map(withBullet);
    });
  const page = row.map(pageOf)[0] ?? 0;
  const top = Math.max(...row.filter((cell) => pageOf(cell) === page).map(topOf));
  const size = Math.max(...linesIn(row).map((line) => line.size));
  return [
    ...head.map((box) => ({ ...box, page, y: top })),
    ...below.map((box, at) => ({
      ...box,
      page,
      y: top - (at + 1) * LEADING * size,
      x: span.x,
      end: Math.min(span.end, span.x + box.end - box.x),
    })),
  ].map((box) => ({ ...box, cell: undefined, table: span }));
}

interface Rows {
  boxes: Box[];
  /** What the columns are called. */
  labels: Box[];
}

/** Gives each job that fills a row of columns its lines below one another. */
export function withJobRows(boxes: readonly Box[]): Rows {
  const drawn = withBulletsBeside(boxes.toSorted((one, other) => one.drawn - other.drawn));
  const right = Math.max(PAGE_WIDTH - Math.min(...boxes.map(({ x }) => x)), ...boxes.map(({ end }) => end));
  const all = rowsOf(cellsOf(drawn));
  const labels: Box[] = [];
  let result = drawn;
  for (const table of tablesOf(all).filter(({ length }) => length > 1)) {
    const isJob = (row: readonly Cell[]) => row.some(({ lines }) => isDated(wholeText(lines)));
    const rows = table.slice(Math.max(0, table.findIndex(isJob)), table.findLastIndex(isJob) + 1);
    const columns = rows.length > 1 ? columnsOf(rows) : undefined;
    const above = rowAbove(all, rows);
    // "Dates | Employer and job | Duties": such a table says itself what its cells hold.
    const isNamed = above.some(({ lines }) => DATES_LABEL.test(wholeText(lines)));
    if (!columns || isNamed) continue;
    const edges = edgesOf(rows, columns);
    const span = spanOf(edges);
    const closest = Math.min(WIDEST_PADDING, ...edges.slice(1).map(({ x }, at) => x - (edges[at]?.end ?? 0)));
    // As if all columns left the widest gap between them.
    const toEdge = [
      ...edges.map((edge) => ({ ...edge, x: edge.x + WIDEST_PADDING - closest })),
      { x: right + WIDEST_PADDING, end: right },
    ];
    const ofPoints = rows.flat().filter((cell) => columns.points.some((edge) => isAligned(edge, cell)));
    labels.push(...(columns.names.length < 2 ? headerOf(above, rows, columns) : []), ...ofPoints.flatMap(labelIn));
    for (const row of rows) result = withRow(result, row, laidOut(row, rows, columns, toEdge, span));
  }
  const isLabel = new Set(labels.map((label) => label.drawn));
  return labels.length || result !== drawn
    ? { boxes: result.filter((box) => !isLabel.has(box.drawn) || box.table), labels }
    : { boxes: [...boxes], labels };
}

const edgesOf = (rows: readonly Cell[][], { names, dates, points }: Columns): Cell[] =>
  [...names, ...(dates ? [dates] : []), ...points]
    .map((edge) => cellOf(linesIn(rows.flat().filter((cell) => isAligned(cell, edge)))))
    .sort((one, other) => one.x - other.x);

const rowAbove = (all: readonly Cell[][], [first]: readonly Cell[][]): readonly Cell[] => {
  const start = first?.[0]?.lines[0];
  return all[all.findIndex((row) => linesIn(row).some(({ drawn }) => drawn === start?.drawn)) - 1] ?? [];
};

/** "Tasks | Results" right above the first row. */
function headerOf(above: readonly Cell[], rows: readonly Cell[][], { names, points }: Columns): Box[] {
  const [first] = rows[0] ?? [];
  const couldHead = (cell: Cell) =>
    cell.lines.length === 1 &&
    /^[^\d@]{2,45}$/.test(wholeText(cell.lines)) &&
    first !== undefined &&
    pageOf(cell) === pageOf(first) &&
    topOf(cell) - topOf(first) < 2 * WIDEST_STEP * sizeOf(first) &&
    [...names, ...points].some((edge) => isAligned(edge, cell));
  const isHeader = above.every(couldHead) && above.some((cell) => points.some((edge) => isAligned(edge, cell)));
  return isHeader ? linesIn(above) : [];
}

/** Puts the new lines where the row stood, and moves what is below as far down as they need. */
function withRow(boxes: readonly Box[], row: readonly Cell[], lines: readonly Box[]): Box[] {
  const own = new Set(linesIn(row).map(({ drawn }) => drawn));
  const page = lines[0]?.page ?? 0;
  const bottom = Math.min(
    ...linesIn(row)
      .filter((line) => line.page === page)
      .map(({ y }) => y),
  );
  const moved = boxes.find(({ drawn }) => own.has(drawn));
  const [first] = linesIn(row);
  const down = (first?.y ?? 0) - (moved?.y ?? 0);
  const extra = Math.max(0, bottom - Math.min(...lines.map(({ y }) => y)));
  return [
    ...boxes
      .filter(({ drawn }) => !own.has(drawn))
      .map((box) => (box.page === page && box.y < bottom - down ? { ...box, y: box.y - extra } : box)),
    ...lines.map((line) => ({ ...line, y: line.y - down })),
  ];
}
