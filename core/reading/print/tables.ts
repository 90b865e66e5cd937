// A table is drawn cell by cell and row by row. Where a page shows that by its geometry, each of its rows becomes one
// row of whole cells, however their lines stand beside each other.
import type { LineEnd } from "../../contract/print";
import { startsWithAction } from "../../text/deeds";
import { anyOf } from "../../text/plain";
import { isThai } from "../../text/thai";
import { isJobTitle } from "../../trades/titles";
import { datesIn } from "../dates";
import { POINTS_LABEL } from "../entries/labels";
import { namesInTurn, namesTitleAndPoints } from "../entries/pieces";
import { firstWordWidth } from "../lines/full-lines";
import { isBesideAbbreviation, joinedTexts } from "../lines/hyphens";
import { lookOf, withText } from "../lines/line";
import { BULLET } from "../lines/marks";
import { startsSmall } from "../lines/spacing";
import { OPEN_END } from "../lines/wrapped";
import { wordsFor } from "../patterns/patterns";
import { isPlace } from "../place";
import { knownHeading, opensSection } from "../sections/heading-words";
import { beginsDeed } from "../words/deeds";
import { isEmployer } from "../words/organisations";
import { isCountry } from "../words/places";
import { borderedRowsIn } from "./bordered-rows";
import type { Box } from "./boxes";
import { areOnePeriod } from "./drawn-rows";

/** The lines of one cell, from top to bottom. */
export interface TableCell {
  lines: Box[];
  x: number;
  end: number;
}

export type Column = Pick<TableCell, "x" | "end">;

interface Table {
  rows: TableCell[][];
  columns: readonly Column[];
}

/** Fewer are dates beside a text, or a label beside its value: these are no table's rows. */
const FEWEST_COLUMNS = 3;
const FEWEST_ROWS = 2;
const MOST_COLUMNS = 20;
/** From baseline to baseline, in multiples of the type size. */
const WIDEST_LEADING = 2;
const WIDEST_PARAGRAPH = 3;
export const LEADING = 1.3;
const WIDEST_ROW_GAP = 5;
const EDGE = 3;
/** Points between the texts of two cells. */
export const WIDEST_PADDING = 24;
/** "2562 – ปัจจุบัน" may fill its cell to the edge, or a hair beyond. */
const TOUCHING = 1;

/** Gives each row of a table one line, with the points that a cell tells below it. */
export function withTableRows(boxes: readonly Box[]): Box[] {
  const bordered = borderedRowsIn(boxes);
  const known = new Set(bordered.flat(2));
  const others = boxes.filter((box) => !known.has(box) && !box.table).sort((one, other) => one.drawn - other.drawn);
  const rows = [...bordered.map(cellsWithin), ...rowsOf(cellsOf(others))].sort(
    (one, other) => startOf(one) - startOf(other),
  );
  const tables = tablesOf(withRowsOverPages(rows)).filter(isTable);
  if (!tables.length) return [...boxes];
  const ofTables = new Set(
    tables.flatMap(({ rows }) => rows.flat().flatMap(({ lines }) => lines.map(({ drawn }) => drawn))),
  );
  return [...boxes.filter(({ drawn }) => !ofTables.has(drawn)), ...tables.flatMap(laidOut)];
}

/** A text may fill its cell to the border, or a hair beyond. */
const cellsWithin = (row: readonly Box[][]): TableCell[] =>
  row.map((lines, at) => {
    const [{ x, end }, next] = [spanOf(lines), row[at + 1]];
    return { lines, x, end: next ? Math.min(end, spanOf(next).x) : end };
  });

const startOf = (row: readonly TableCell[]) => Math.min(...row.flatMap(({ lines }) => lines.map(({ drawn }) => drawn)));

export const spanOf = (lines: readonly Column[]): Column => ({
  x: Math.min(...lines.map(({ x }) => x)),
  end: Math.max(...lines.map(({ end }) => end)),
});

function cellsOf(drawn: readonly Box[]): TableCell[] {
  const cells: TableCell[] = [];
  for (const box of drawn) {
    const cell = cells.at(-1);
    if (cell && (goesOnBelow(cell, box) || isFurtherParagraph(cell, box, cells.at(-2)))) {
      cell.lines.push(box);
      cell.x = Math.min(cell.x, box.x);
      cell.end = Math.max(cell.end, box.end);
    } else cells.push({ lines: [box], x: box.x, end: box.end });
  }
  return cells;
}

/** A gap parts two paragraphs of one cell where the cell beside it stands halfway down. */
function isFurtherParagraph({ lines, x }: TableCell, box: Box, beside: TableCell | undefined): boolean {
  const [[first], last] = [lines, lines.at(-1)];
  if (!first || !last || !beside || beside.end > x || pageOf(beside) !== box.page || last.page !== box.page)
    return false;
  const down = last.y - box.y;
  const isHalfway = topOf(beside) < first.y && topOf(beside) > box.y - box.size;
  return (
    isHalfway && Math.abs(box.x - x) < EDGE && last.size === box.size && down > 0 && down < WIDEST_PARAGRAPH * box.size
  );
}

/** Its lines share the left edge, where a bullet may stand out, or their middle. */
function goesOnBelow({ lines, x, end }: TableCell, box: Box): boolean {
  const last = lines.at(-1);
  const down = last ? last.y - box.y : 0;
  const isUnder = box.x >= x - EDGE && box.x < end;
  const isCentred = Math.abs(box.x + box.end - x - end) < 2 * EDGE;
  const isClose = down > 0 && down < WIDEST_LEADING * (last?.size ?? 0);
  const isCell = last?.page === box.page && last.size === box.size && isClose && (isUnder || isCentred);
  return isCell && !opensSection(last.text, lines.length === 1);
}

/** Cells from left to right; the next row begins further left again. */
function rowsOf(cells: readonly TableCell[]): TableCell[][] {
  const rows: TableCell[][] = [];
  for (const cell of cells) {
    const row = rows.at(-1);
    const last = row?.at(-1);
    const isBeside = last && cell.x > last.end - TOUCHING && areNear(last, cell);
    if (isBeside) {
      last.end = Math.min(last.end, cell.x);
      row?.push(cell);
    } else rows.push([cell]);
  }
  return rows;
}

const OPEN_RANGE = /[-–—]$/;

/** "05/2016 –" at the end of a page and "02/2019" on the next: between them a row was cut, and all its cells with it. */
function withRowsOverPages(rows: readonly TableCell[][]): TableCell[][] {
  const whole: TableCell[][] = [];
  for (const row of rows) {
    const above = whole.at(-1);
    const [dates, end] = [above?.[0], row[0]];
    const isOnNext = above && dates && end && pageOf(end) === pageOf(dates) + 1;
    const isCut =
      OPEN_RANGE.test(dates?.lines.at(-1)?.text ?? "") &&
      datesIn(wholeText([...(dates?.lines ?? []), ...(end?.lines ?? [])]))[0]?.isRange;
    // Between borders the rest of what was done there can go on alone.
    const isRest = end?.lines[0]?.cell !== undefined && end.x > (dates?.end ?? 0) && row.length < (above?.length ?? 0);
    if (isOnNext && (isCut || isRest))
      whole.splice(
        -1,
        1,
        above.map((cell) => withRest(cell, row)),
      );
    else whole.push(row);
  }
  return whole;
}

/** The lines on the next page, as if they stood below the others. */
function withRest(cell: TableCell, row: readonly TableCell[]): TableCell {
  const rest = row.find(({ x, end }) => x < cell.end && end > cell.x)?.lines ?? [];
  const below = rest.map((line, at) => ({
    ...line,
    page: pageOf(cell),
    y: bottomOf(cell) - (at + 1) * LEADING * line.size,
  }));
  const lines = [...cell.lines, ...below];
  return { lines, ...spanOf(lines) };
}

export const topOf = ({ lines }: TableCell) => lines[0]?.y ?? 0;
const bottomOf = ({ lines }: TableCell) => lines.at(-1)?.y ?? 0;
export const pageOf = ({ lines }: TableCell) => lines[0]?.page ?? 0;
export const sizeOf = ({ lines }: TableCell) => lines[0]?.size ?? 0;

/** They reach past one another in height. */
function areNear(one: TableCell, other: TableCell): boolean {
  const reach = Math.max(sizeOf(one), sizeOf(other)) / 2;
  return pageOf(one) === pageOf(other) && topOf(one) + reach > bottomOf(other) && topOf(other) + reach > bottomOf(one);
}

/** Rows below one another whose cells share their columns. */
function tablesOf(rows: readonly TableCell[][]): Table[] {
  const tables: Table[] = [];
  for (const row of rows) {
    const above = tables.at(-1);
    if (!above || !isRightBelow(above, row) || !takesRow(above, row)) tables.push({ rows: [row], columns: row });
  }
  return tables;
}

function takesRow(table: Table, row: TableCell[]): boolean {
  const columns = columnsWith(table.columns, row);
  if (!columns) return false;
  table.rows.push(row);
  table.columns = columns;
  return true;
}

/** An employer that stands once for two positions reaches down beside the second, which has no cell of its own there. */
function isRightBelow({ rows }: Table, row: readonly TableCell[]): boolean {
  const above = rows.at(-1) ?? [];
  const [first] = row;
  const [last] = above;
  const couldBeRow = ({ length }: readonly TableCell[]) => length > 1 && length <= MOST_COLUMNS;
  if (!first || !last || !couldBeRow(row) || !couldBeRow(above)) return false;
  if (pageOf(first) !== pageOf(last)) return pageOf(first) === pageOf(last) + 1;
  const top = Math.max(...row.map(topOf));
  const beside = above.filter((cell) => row.some(({ x, end }) => x < cell.end && end > cell.x));
  const bottom = Math.min(...beside.map(bottomOf));
  return top < bottom && bottom - top < WIDEST_ROW_GAP * sizeOf(first);
}

/** The columns, as wide as they are with another row; none where one of its cells reaches across two. */
function columnsWith(columns: readonly Column[], row: readonly TableCell[]): Column[] | undefined {
  const wider = [...columns];
  const taken = new Set<Column>();
  for (const { x, end } of row) {
    const [column, ...others] = wider.filter((one) => x < one.end && end > one.x);
    if (others.length || (column && taken.has(column))) return undefined;
    const whole = column ? spanOf([column, { x, end }]) : { x, end };
    taken.add(whole);
    if (column) wider[wider.indexOf(column)] = whole;
    else wider.push(whole);
  }
  return wider.sort((one, other) => one.x - other.x);
}

/** The employer, the town and the dates below each other, and beside them what was done. */
const isDatedBelow = ([first, beside]: readonly TableCell[]) =>
  first !== undefined &&
  beside !== undefined &&
  first.lines.length > beside.lines.length &&
  datesIn(first.lines.at(-1)?.text ?? "")[0]?.at === 0;

/** Gives such a row the form of any other: what the first cell names stands apart, and further text below. */
function datedRow([first, ...others]: readonly TableCell[], columns: readonly Column[]): Box[] {
  const names = first ? itemsOf(first.lines, columns[0], columns[1]) : [];
  const [title, ...text] = others.flatMap(({ lines }, at) => itemsOf(lines, columns[at + 1], columns[at + 2]));
  const top = names[0]?.y ?? 0;
  const row = [...names, ...(title ? [title] : [])];
  const { x, end } = spanOf(columns);
  const width = (end - x) / row.length;
  return [
    ...row.map((box, at) => ({ ...box, y: top, x: x + at * width, end: x + (at + 0.9) * width })),
    ...text.map((box, at) => ({ ...box, y: top - (at + 1) * box.size, x })),
  ].map((box) => ({ ...box, table: { x, end } }));
}

/** "education" beside its years and schools, "languages" beside theirs: each row is a section. */
const headsSections = ({ rows }: Table) =>
  rows.filter(([first]) => first?.lines.length === 1 && knownHeading(wholeText(first.lines)) !== null).length > 1;

function isTable(table: Table): boolean {
  const { rows, columns } = table;
  if (headsSections(table)) return false;
  if (columns.length === 2) return rows.filter(isDatedBelow).length >= FEWEST_ROWS;
  return columns.length >= FEWEST_COLUMNS && rows.filter((row) => row.length >= FEWEST_COLUMNS).length >= FEWEST_ROWS;
}

/** Points have bullets, or stand in a column that is named after them. */
const POINT = new RegExp(`^${BULLET}|^[-–*▪●○◦■➢] ?\\S`, "u");

function laidOut({ rows, columns }: Table): Box[] {
  const columnOf = ({ x, end }: TableCell) => columns.findIndex((column) => x < column.end && end > column.x);
  const ofPoints = new Set(rows.flat().filter(tellsPoints).map(columnOf));
  if (columns.length === 2) return rows.flatMap((row) => datedRow(row, columns));
  const span = spanOf(columns);
  const ofNames = new Map(
    (rows[0] ?? []).flatMap((cell) => {
      const names = namesInTurn(wholeText(cell.lines));
      return names ? [[columnOf(cell), names] as const] : [];
    }),
  );
  const columnsIn = (cells: readonly TableCell[]) => new Set(cells.map(columnOf));
  const namedBoth = columnsIn((rows[0] ?? []).filter(({ lines }) => namesTitleAndPoints(wholeText(lines))));
  const ofTitles = [...ofPoints].filter((column) => {
    const cells = rows.flat().filter((cell) => columnOf(cell) === column);
    return 2 * cells.filter(opensWithTitle).length > cells.filter(({ lines }) => lines.some(isPoint)).length;
  });
  const ofBoth = new Set([...namedBoth, ...ofTitles]);
  const withTowns = new Set(
    columns.flatMap((_, column) =>
      endsInTowns(rows.flat().filter((cell) => columnOf(cell) === column)) ? column : [],
    ),
  );
  return rows.flatMap((row, at) => {
    const [top, bottom] = [Math.max(...row.map(topOf)), Math.min(...row.map(bottomOf))];
    const next = rows[at + 1];
    const isLast = !next || next.some((cell) => pageOf(cell) !== row.map(pageOf)[0]);
    const size = Math.max(...row.map(sizeOf));
    const end = isLast ? bottom - LEADING * size : Math.max(...next.map(topOf));
    const parts = named(row).map((cell) => {
      const column = columnOf(cell);
      const [, second = ""] = (at > 0 && ofNames.get(column)) || [];
      const itemsIn = (lines: readonly Box[]) => itemsOf(lines, columns[column], columns[column + 1], second);
      const items = (lines: readonly Box[]) =>
        withTowns.has(column) && lines.length > 1
          ? [...itemsIn(lines.slice(0, -1)), ...lines.slice(-1)]
          : itemsIn(lines);
      if (ofBoth.has(column)) return titlesWithPoints(cell.lines, items);
      if (at > 0 && ofPoints.has(column) && !POINTS_LABEL.test(wholeText(cell.lines)))
        return { beside: [], below: items(cell.lines).map(withBullet) };
      // "Buyer" in bold, and below it what was done.
      const change = cell.lines.findIndex((box) => isSetUnlike(box, cell.lines[0]));
      if (change < 0 && second) return { beside: namesOf(cell.lines, second), below: [] };
      const [names, text] = change < 0 ? [cell.lines, []] : [cell.lines.slice(0, change), cell.lines.slice(change)];
      return { beside: items(names), below: items(text) };
    });
    const below = parts.flatMap((part) => part.below);
    const step = Math.min(LEADING * size, (top - end) / (below.length + 1));
    return [
      ...parts.flatMap(({ beside }) => beside.map((box) => ({ ...box, y: top }))),
      ...below.map((box, place) => ({ ...box, y: top - (place + 1) * step })),
    ].map((box) => ({ ...box, table: span }));
  });
}

/** "Okapi Ltd" above "Leeds", cell by cell: a town on each last line is no part of the name, however full the line above is. */
function endsInTowns(cells: readonly TableCell[]): boolean {
  const ends = cells.flatMap(({ lines }) => lines.slice(1).slice(-1));
  const towns = ends.filter(({ text }) => !isThai(text) && isPlace(text));
  // The first cell may name the column.
  return towns.length > 1 && 2 * towns.length > ends.length && ends.length >= cells.length - 1;
}

export const isPoint = ({ text }: Box) => POINT.test(text);

/** "Achievements:", "Results:" */
const labelsPoints = (text: string) => POINTS_LABEL.test(text) || /^\p{Lu}[\p{L} ]{2,24}:$/u.test(text);

/** "Buyer", and below it what was done, each point with its bullet. */
function opensWithTitle({ lines }: TableCell): boolean {
  const point = lines.find(isPoint);
  const above = point ? lines.slice(0, lines.indexOf(point)).filter(({ text }) => !labelsPoints(text)) : [];
  return point !== undefined && above.length > 0 && (isJobTitle(wholeText(above)) || isSetUnlike(point, above[0]));
}

/** "**Buyer**" above what was done; or several titles at one employer, each with its dates and its points below it. */
function titlesWithPoints(lines: readonly Box[], items: (lines: readonly Box[]) => Box[]) {
  const isLatin = !isThai(lines[0]?.text ?? "");
  // "Guest Service Agent" above what was done, in Thai
  const tells = (box: Box) =>
    isSetUnlike(box, lines[0]) || isPoint(box) || labelsPoints(box.text) || (isLatin && isThai(box.text));
  const starts = lines.flatMap((box, at) => (!tells(box) && datesIn(box.text)[0]?.isRange ? at : []));
  const parts = (starts[0] === 0 ? starts : [0]).map((start, at) => {
    const part = lines.slice(start, starts[at + 1]);
    const change = part.findIndex(tells);
    const end = change < 0 ? part.length : change;
    return { title: items(part.slice(0, end)), points: items(part.slice(end)).map(withBullet) };
  });
  const [first, ...others] = parts;
  return first && !others.length
    ? { beside: first.title, below: first.points }
    : { beside: [], below: parts.flatMap(({ title, points }) => [...title, ...points]) };
}

/** "04/2020 – 09/2020   –   between jobs": what was done is all that there is to name. */
function named(row: readonly TableCell[]): readonly TableCell[] {
  const [dates, name, done, ...others] = row;
  const isUnnamed = dates && name && done && !others.length && /^[-–—]$/.test(wholeText(name.lines));
  if (!isUnnamed || datesIn(wholeText(dates.lines))[0]?.at !== 0) return row;
  const { x, end } = name;
  return [dates, { ...name, lines: done.lines.map((line) => ({ ...line, x, end })) }];
}

/** Digits and other scripts often come from a font of their own. */
const isSetUnlike = (box: Box, first: Box | undefined) =>
  first !== undefined &&
  lookOf(box) !== lookOf(first) &&
  isThai(box.text) === isThai(first.text) &&
  [box, first].every(({ text }) => /\p{L}/u.test(text));

/** "ช่างซ่อมบำรุง (2564 -", whose dates end on the next line, is a title. */
const isNameOf = (kind: string, text: string) =>
  kind !== "" && (kind === "title" ? isJobTitle : isEmployer)(text.replace(/ ?\([^()]*$/, ""));

/**
 * Below "Employer / position" each of the two has its lines: the second begins where the words are its own, or on the second
 * line. "Clerk (post" goes on before, and so does "(part-time)" below it.
 */
function namesOf(lines: readonly Box[], second: string): Box[] {
  const isOpen = (at: number) => /\([^()]*$/.test(wholeText(lines.slice(0, at)));
  const known = lines.findIndex(({ text }, at) => at > 0 && isNameOf(second, text));
  const next = lines.findIndex(({ text }, at) => at > 0 && !isOpen(at) && !text.startsWith("("));
  const start = Math.max(1, known < 0 ? next : known);
  return [lines.slice(0, start), lines.slice(start)].flatMap((name) =>
    name[0] ? { ...withText(name[0], wholeText(name)), ...spanOf(name) } : [],
  );
}

/** "Bus Driver" and "(PCV)" */
const IN_BRACKETS = /^\([^()]+\)$/;
const NUMBERED = /^\d{1,2}[.)] \p{L}/u;

const tellsPoints = ({ lines }: TableCell) => lines.some(isPoint) || POINTS_LABEL.test(wholeText(lines));

export const withBullet = (box: Box) =>
  isPoint(box) || [NUMBERED, IN_BRACKETS].some((form) => form.test(box.text)) || labelsPoints(box.text)
    ? box
    : withText(box, `${BULLET} ${box.text}`);

/** "วิทยาลัยเทคนิค" is called after its town. */
const NEEDS_TOWN = new RegExp(`(?:^|\\s)(?:${anyOf(wordsFor("calledAfterTown"))})$`);
/** "เขาหลัก จ.พังงา" */
const ENDS_IN_PROVINCE = new RegExp(`\\s(?:${anyOf(wordsFor("partsOfAddress").filter(isThai))})\\S+$`);
/** "ครัว" above "ไทย" is a Thai kitchen, and "อบต.ม่วง" above "หวาน อ.น้ำพอง" one name. */
const isThaiPlace = (text: string) =>
  isThai(text) && !isCountry(text) && (isPlace(text) || isPlace(text.replace(ENDS_IN_PROVINCE, "")));

/** "อู่นกฮูก" above "ขอนแก่น": Thai parts a name from its town by a space, which the end of a cell's line may take away. */
const joinedInCell = (above: string, below: string, lineEnd?: LineEnd) => {
  if (lineEnd === "space") return `${above} ${below}`;
  if (/\([^()]*$/.test(above) && isThai(above) && isThai(below))
    return isBesideAbbreviation(above, below) ? `${above} ${below}` : above + below;
  if (!isThaiPlace(below)) return joinedTexts(above, below);
  return NEEDS_TOWN.test(above) ? above + below : `${above} ${below}`;
};

export const wholeText = ([first, ...below]: readonly Box[]) =>
  below.reduce(({ text, lineEnd }, box) => ({ text: joinedInCell(text, box.text, lineEnd), lineEnd: box.lineEnd }), {
    text: first?.text ?? "",
    lineEnd: first?.lineEnd,
  }).text;

/** "… without an accident" above "Trained new drivers": in mid-sentence the deed would begin small. */
const isNextDeed = (last: Box | undefined, { text }: Box): boolean =>
  /(?:^|\s)\p{Ll}+$/u.test(last?.text ?? "") &&
  /^\p{Lu}\p{Ll}+ \p{Ll}/u.test(text) &&
  (startsWithAction(text) || beginsDeed(text));

/**
 * What a cell says, each text whole: a line goes on below where the next word would not have fitted behind it. What the column
 * is named after second begins anew.
 */
export function itemsOf(
  lines: readonly Box[],
  column: Column | undefined,
  next: Column | undefined,
  second = "",
): Box[] {
  const reached = column?.end ?? 0;
  const widest = next ? next.x - WIDEST_PADDING : reached;
  const hasPoints = lines.filter(isPoint).length > 1;
  const items: Box[][] = [];
  for (const box of lines) {
    const item = items.at(-1);
    const last = item?.at(-1);
    const reach = last ? last.end + firstWordWidth(box) : 0;
    const isWhole =
      last?.lineEnd !== "cut" &&
      reach < (/^\p{Lu}/u.test(box.text) ? widest : reached) &&
      !OPEN_END.test(last?.text ?? "");
    const isNumbered = [lines[0], box].every((one) => NUMBERED.test(one?.text ?? ""));
    // "05/2018", "–" and "09/2019" on three lines; an open bracket
    const isBound =
      [last?.text ?? "", box.text].some((text) => /^[-–—]$/.test(text)) || /\([^()]*$/.test(last?.text ?? "");
    const isNew =
      !isBound &&
      (isPoint(box) ||
        isNumbered ||
        labelsPoints(box.text) ||
        labelsPoints(last?.text ?? "") ||
        isNameOf(second, box.text) ||
        isNextDeed(last, box) ||
        (isWhole && !hasPoints && !startsSmall(box.text) && !IN_BRACKETS.test(box.text) && !isThaiPlace(box.text)));
    if (item && last && (!isNew || areOnePeriod(last, box))) item.push(box);
    else items.push([box]);
  }
  return items.flatMap((item) => {
    const [first] = item;
    return first ? { ...(item.length > 1 ? withText(first, wholeText(item)) : first), ...spanOf(item) } : [];
  });
}
