// What a table calls its columns tells what its cells are, so that their words need not.
import { tellsDeed } from "../../text/deeds";
import { anyOf } from "../../text/plain";
import { isJobTitle } from "../../trades/titles";
import { datesIn, isPeriod } from "../dates";
import { SAME_EDGE } from "../lines/full-lines";
import { type Cell, type Field, type Line, lookOf, withText } from "../lines/line";
import { BULLET } from "../lines/marks";
import { wordsFor } from "../patterns/patterns";
import { isPlace } from "../place";
import { kindOfHeading, knownHeading } from "../sections/heading-words";
import { saysWhyItEnded } from "../words/leaving";
import type { Leaning } from "./evident";
import { DATES_LABEL, POINTS_LABEL } from "./labels";
import { labelNamed, namesInTurn, namesTitleAndPoints } from "./pieces";

interface Column extends Pick<Cell, "x" | "end"> {
  name: string;
  field: Field | undefined;
  /** What stands below its name. */
  texts: readonly string[];
  /** "No.": 1, 2, 3 */
  countsRows: boolean;
  /** "Position / duties": the title, and behind it what was done. */
  tellsBoth: boolean;
}

const FEWEST_COLUMNS = 3;
const MOST_COLUMNS = 20;
const LONGEST_NAME = 40;
const LEAST_LEANING = 0.3;
/** On average: a reason for leaving or a department takes fewer letters than what somebody did. */
const SHORTEST_POINT = 35;

/** Whether the first of the lines names the columns of a table below it. */
export const headsTable = ([first, ...below]: readonly Line[]): boolean =>
  first !== undefined && columnsUnder(first, below, () => 0) !== undefined;

/** "Degree   School   Year", set like the heading right above it. */
export function namesColumns(lines: readonly Line[], at: number): boolean {
  const line = lines[at];
  const [first] = line?.cells ?? [];
  if (!line || !couldNameColumns(line)) return false;
  const known = line.cells.filter(({ text }) => fieldNamed(text));
  const isHeaded = first !== undefined && !known.includes(first) && knownHeading(first.text) !== null;
  return known.length > 1 && !isHeaded && headsTable(lines.slice(at));
}

/** The two names of an entry, and which way words lean that are one. */
const NAMES = [
  ["title", 1],
  ["organisation", -1],
] as const;

const fieldNamed = (text: string): Field | undefined =>
  DATES_LABEL.test(text)
    ? "dates"
    : POINTS_LABEL.test(text)
      ? "points"
      : namesTitleAndPoints(text)
        ? "title"
        : (namesInTurn(text)?.[0] ?? labelNamed(text));

const BOTH = /^([^/]+?) ?\/ ?([^/]+)$/;

/** The two halves of a cell, side by side. */
function halvesOf(cell: Cell): Cell[] {
  const [, first = "", second = ""] = BOTH.exec(cell.text) ?? [];
  if (!first || !second) return [cell];
  const middle = cell.x + ((cell.end - cell.x) * first.length) / cell.text.length;
  return [
    { ...withText(cell, first), end: middle },
    { ...withText(cell, second), x: middle + 1 },
  ];
}

/** "Year / Grade" above "2015 / 2.87": two columns in one. */
function withDatesAndGradesApart(lines: readonly Line[]): readonly Line[] {
  const at = lines.findIndex((line) => couldNameColumns(line) && line.cells.some(namesDatesAndMore));
  const name = lines[at]?.cells.find(namesDatesAndMore);
  if (!name) return lines;
  const isUnder = (cell: Cell) => cell === name || (cell.size > 0 && Math.abs(cell.x - name.x) < SAME_EDGE);
  const hasDateFirst = (cell: Cell) => halvesOf(cell).length > 1 && halvesOf(cell).slice(0, 1).every(isDate);
  return lines.map((line, nth) => ({
    ...line,
    cells: line.cells.flatMap((cell) =>
      nth >= at && isUnder(cell) && (cell === name || hasDateFirst(cell)) ? halvesOf(cell) : cell,
    ),
  }));
}

const namesDatesAndMore = ({ text }: Cell) => {
  const [, first = "", second = ""] = BOTH.exec(text) ?? [];
  return DATES_LABEL.test(first) && second !== "" && !DATES_LABEL.test(second) && !DATES_LABEL.test(text);
};

/** The lines with their columns' names at their cells. Start and end of a row become one period. */
export function withColumnsNamed(written: readonly Line[], leaning: Leaning): Line[] {
  const lines = withDatesAndGradesApart(written);
  const named: Line[] = [];
  let columns: readonly Column[] = [];
  /** The row of names counts as part of the row below it. */
  let names: number[] = [];
  lines.forEach((line, at) => {
    const found = columnsUnder(line, lines.slice(at + 1), leaning, at === 0);
    if (found || namesFields(line) || asksQuestions(line)) {
      columns = found ?? [];
      names = line.from;
      return;
    }
    const isRow = line.cells.length > 1;
    const whole = isRow ? { ...line, from: [...names, ...line.from] } : line;
    named.push(...(isRow && columns.length ? rowOf(whole, columns) : [withEndsBeside(whole)]));
    if (isRow) names = [];
  });
  return named;
}

/** Names have no dates, and stand above rows that do. Either their words are known, or their type sets them apart. */
function columnsUnder(
  names: Line,
  below: readonly Line[],
  leaning: Leaning,
  isFirst = false,
): readonly Column[] | undefined {
  if (!couldNameColumns(names)) return undefined;
  const end = below.findIndex(couldNameColumns);
  const rows = below
    .slice(0, end < 0 ? undefined : end)
    .filter(({ cells }) => cells.length > 1)
    .map((row) => ({ ...row, cells: row.cells.flatMap((cell) => datesApart(cell, names.cells)) }));
  const columns = names.cells.map((name): Column => {
    const cells = rows.flatMap((row) => row.cells.filter((cell) => columnOf(cell, row.cells, names.cells) === name));
    const areDates = cells.filter(isDate).length > rows.length / 2;
    const field = areDates ? "dates" : fieldNamed(name.text);
    return {
      name: name.text,
      x: name.x,
      end: name.end,
      field,
      texts: cells.map(({ text }) => text),
      countsRows: cells.every(({ text }, row) => text.replace(/\W$/, "") === String(row + 1)),
      tellsBoth: namesTitleAndPoints(name.text),
    };
  });
  const isSetApart = names.cells.every((cell) => lookOf(cell) !== lookOf(rows[0]?.cells[0]));
  const known = names.cells.filter(({ text }) => fieldNamed(text)).length;
  const areDated = columns.some(({ field, texts }) => field === "dates" && texts.length);
  // An entry without its dates would have a cell less than those below it.
  const isAsLong = ({ cells }: Line) => cells.length === names.cells.length && cells.some(isDate);
  const isFull = isFirst && rows.length > 1 && rows.filter(isAsLong).length > rows.length / 2;
  return areDated && (known > 1 || isFull || (isSetApart && known + rows.length > 1))
    ? withFieldsTold(columns, leaning)
    : undefined;
}

const mean = (values: readonly number[]) => values.reduce((sum, value) => sum + value, 0) / Math.max(1, values.length);

/** What the names of the columns do not say, the texts below them may. */
function withFieldsTold(columns: readonly Column[], leaning: Leaning): readonly Column[] {
  const lengthOf = ({ texts }: Column) => mean(texts.map(({ length }) => length));
  // "Employer / position" names both.
  const named = columns.flatMap(({ name, field }) => namesInTurn(name) ?? field);
  const isNamed = (field: Field) => named.includes(field);
  const unnamed = columns.filter(
    ({ field, name, texts }) => !field && !saysWhyItEnded(name) && texts.some((text) => /\p{L}{2}/u.test(text)),
  );
  const told = new Map<Column, Field>();
  for (const column of unnamed) {
    if (column.texts.filter(isPlace).length > column.texts.length / 2) told.set(column, "place");
  }
  const left = () => unnamed.filter((column) => !told.has(column));
  const missing = () => NAMES.filter(([name]) => !isNamed(name) && ![...told.values()].includes(name));
  for (const [name, sign] of missing()) {
    const leaningOf = ({ texts }: Column) => sign * mean(texts.map(leaning));
    const [likeliest] = left().toSorted((one, other) => leaningOf(other) - leaningOf(one));
    if (likeliest && leaningOf(likeliest) > LEAST_LEANING) told.set(likeliest, name);
  }
  const [longest, next] = left().toSorted((one, other) => lengthOf(other) - lengthOf(one));
  if (longest && lengthOf(longest) > SHORTEST_POINT && (missing().length < 1 || next)) told.set(longest, "points");
  const [[name] = [], ...others] = missing();
  const [last, ...further] = left();
  if (name && last && !others.length && !further.length) told.set(last, name);
  const fields = [...named, ...told.values()];
  const rest = fields.includes("title") && fields.includes("organisation") ? "other" : undefined;
  return columns.map((column) => ({ ...column, field: column.field ?? told.get(column) ?? rest }));
}

/**
 * "Period   Position / Employer / Duties", "Exam   School / Board, Year, Result": names of fields, some of them in one
 * cell, of which one may be unknown among several; or two alone, "Project   Details".
 */
function namesFields({ cells, mark }: Line): boolean {
  const names = cells.flatMap(({ text }) => text.split(/\s*[/,]\s*/));
  if (mark || cells.length < 2) return false;
  const known = names.filter(fieldNamed).length;
  if (names.length < FEWEST_COLUMNS)
    return POINTS_LABEL.test(names[1] ?? "") && (known > 1 || Boolean(kindOfHeading(names[0] ?? "")));
  return known >= FEWEST_COLUMNS && known >= names.length - 1;
}

const QUESTION = new RegExp(`^(?:${anyOf(wordsFor("columnQuestions"))})\\??$`, "i");
const asksQuestions = ({ cells, mark }: Line) =>
  !mark && cells.length > 1 && cells.every(({ text }) => QUESTION.test(text));

/** Three or more short texts side by side, without a digit. */
function couldNameColumns({ cells, mark }: Line): boolean {
  return (
    cells.length >= FEWEST_COLUMNS &&
    cells.length <= MOST_COLUMNS &&
    !mark &&
    cells.every(({ text }) => text.length < LONGEST_NAME && !/[\d@]/.test(text))
  );
}

const isDate = ({ text }: Cell) => datesIn(text).some(({ at, end }) => at === 0 && end === text.length);

type Span = Pick<Cell, "x" | "end">;

/** How far apart they stand; less than nothing where they overlap. */
const distance = (one: Span, other: Span) => Math.max(one.x - other.end, other.x - one.end);

function nearest<Any extends Span>(cell: Span, columns: readonly Any[]): Any | undefined {
  return columns.toSorted((one, other) => distance(one, cell) - distance(other, cell))[0];
}

/** Plain text seldom keeps its columns below one another; a row that fills them all has them in their order. */
function columnOf<Any extends Span>(cell: Cell, row: readonly Cell[], columns: readonly Any[]): Any | undefined {
  return !cell.size && row.length === columns.length ? columns[row.indexOf(cell)] : nearest(cell, columns);
}

const TWO_DATES = /^(\S+\d{4}) (\S+\d{4})(?: (.+))?$/;

/** Narrow columns leave but a space between "12.02.2026", "30.10.2026" and what stands behind them. */
function datesApart(cell: Cell, columns: readonly Span[]): Cell[] {
  const [, ...parts] = TWO_DATES.exec(cell.text) ?? [];
  const reachesOver = columns.some(({ x }) => x > cell.x + cell.size && x < cell.end);
  if (!parts.length || !reachesOver || !isPeriod(parts.slice(0, 2).join(" – "))) return [cell];
  const width = (cell.end - cell.x) / cell.text.length;
  let end = cell.x;
  return parts.filter(Boolean).map((text) => {
    const x = end;
    end += width * (text.length + 1);
    return { ...withText(cell, text), x, end: end - width };
  });
}

/** "2015 | 2019": start and end in cells of their own. */
function withEndsBeside(line: Line): Line {
  if (line.cells.length < 2) return line;
  const rangeFrom = (at: number) => `${line.cells[at]?.text} – ${line.cells[at + 1]?.text}`;
  const couldStart = (cell: Cell) =>
    !datesIn(cell.text)[0]?.isRange && (isDate(cell) || /^\d\d?\/\d\d$/.test(cell.text));
  const at = line.cells.findIndex((cell, at) => couldStart(cell) && isPeriod(rangeFrom(at)));
  const [start, end] = line.cells.slice(at);
  const written = rangeFrom(at);
  if (at < 0 || !start || !end) return line;
  return { ...line, cells: line.cells.toSpliced(at, 2, { ...withText(start, written), end: end.end }) };
}

/** "ช่างซ่อมบำรุง ดูแลปั๊มลม": the first words that are a job are the title; "ครูอนุบาล 2 ดูแลเด็ก" tells a deed behind it. */
function titleApart(text: string): [title: string, duties: string] {
  const breaks = [
    ...text.matchAll(/[,:;]\s+|\s[–-]\s|(?<=[\u0e00-\u0e7f)])\s+(?=[\u0e00-\u0e7f])|(?<=\w)\s+(?=[\u0e00-\u0e7f])/g),
  ];
  const first = breaks.find(
    ({ index }) =>
      isJobTitle(text.slice(0, index)) && (!/\w/.test(text.charAt(index - 1)) || tellsDeed(text.slice(index).trim())),
  );
  return first ? [text.slice(0, first.index), text.slice(first.index + first[0].length)] : [text, ""];
}

/** A mere figure says nothing without the name of its column: "Grade 3.12". */
function rowOf(line: Line, columns: readonly Column[]): Line[] {
  const whole = line.cells.flatMap((cell) => datesApart(cell, columns));
  const cells = whole.flatMap((cell, at) => {
    const column = columnOf(cell, whole, columns);
    const both = namesInTurn(column?.name ?? "");
    if (both)
      return { ...cell, field: both[columnOf(whole[at - 1] ?? cell, whole, columns) === column && at > 0 ? 1 : 0] };
    if (column?.countsRows) return [];
    const [title, duties] = column?.tellsBoth ? titleApart(cell.text) : [cell.text, ""];
    const isBare = column && (column.field ?? "other") === "other" && /\d/.test(title) && !/\p{L}/u.test(title);
    // Why somebody left is told as such, so that no document takes it for a place.
    const isReason = column?.field === "other" && /\p{L}/u.test(title) && saysWhyItEnded(`${column.name}: ${title}`);
    const told = isReason ? `${column.name}: ${title}` : isBare ? `${column.name} ${title}` : title;
    const named = { ...(told === cell.text ? cell : withText(cell, told)), field: column?.field };
    return duties ? [named, { ...withText(cell, duties), field: "points" as const }] : named;
  });
  const dates = cells.filter(({ field }) => field === "dates");
  const others = cells.filter(({ field }) => field !== "dates" && field !== "points");
  const points = cells.filter(({ field }) => field === "points");
  const [first, last] = dates;
  const hasEnds = columns.filter(({ field }) => field === "dates").length > 1;
  const written =
    hasEnds && first ? `${first.text} – ${last && /\p{L}|\d/u.test(last.text) ? last.text : ""}`.trim() : "";
  const period = first && isPeriod(written) ? [withText(first, written)] : dates;
  const head = [...others, ...period].sort((one, other) => one.x - other.x);
  return [
    ...(head.length ? [{ ...line, cells: head }] : []),
    ...points.map((cell) => ({ ...line, mark: BULLET, cells: [cell], gap: 0 })),
  ];
}

const isFigure = (text: string) => /^\d[\d.,'’]*$/.test(text);

/**
 * "Station   District   Stands" above "Yarrabundi   Nyngan   8": a table without dates, in the middle of a job, lists what it
 * was about. Each row is a point of that job.
 */
export function withListsTold(lines: readonly Line[]): Line[] {
  const told: Line[] = [];
  for (let at = 0; at < lines.length; at++) {
    const names = lines[at];
    if (!names) break;
    const isRow = ({ cells, mark }: Line) =>
      !mark &&
      cells.length === names.cells.length &&
      cells.every(
        ({ x, size, text }, nth) =>
          size > 0 && !datesIn(text).some(({ at }) => at === 0) && areInLine(x, names.cells[nth]?.x),
      );
    const end = lines.findIndex((line, nth) => nth > at && !isRow(line));
    const rows = couldNameColumns(names) ? lines.slice(at + 1, end < 0 ? undefined : end) : [];
    const hasFigures = names.cells.some((_, nth) => rows.every(({ cells }) => /\d/.test(cells[nth]?.text ?? "")));
    if (at > 0 && rows.length > 1 && hasFigures) {
      rows.forEach((row, nth) => {
        const texts = row.cells.map(({ text }, place) =>
          isFigure(text) ? `${names.cells[place]?.text}: ${text}` : text,
        );
        const cells = row.cells.slice(0, 1).map((cell) => withText(cell, texts.join(", ")));
        told.push({ ...row, mark: BULLET, cells, from: nth ? row.from : [...names.from, ...row.from] });
      });
      at += rows.length;
    } else told.push(names);
  }
  return told;
}

const areInLine = (x: number, edge = 0) => Math.abs(x - edge) < SAME_EDGE;
