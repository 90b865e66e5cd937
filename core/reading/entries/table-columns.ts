// What a table calls its columns tells what its cells are, so that their words need not.
import { datesIn } from "../dates";
import { type Cell, type Field, type Line, lookOf, withText } from "../lines/line";
import { BULLET } from "../lines/marks";
import { DATES_LABEL, POINTS_LABEL } from "./labels";
import type { Leaning } from "./names";
import { labelNamed } from "./pieces";

interface Column extends Pick<Cell, "x" | "end"> {
  field: Field | undefined;
}

const FEWEST_COLUMNS = 3;
const LONGEST_NAME = 40;
const LEAST_LEANING = 0.3;

const fieldNamed = (text: string): Field | undefined =>
  DATES_LABEL.test(text) ? "dates" : POINTS_LABEL.test(text) ? "points" : labelNamed(text);

/** The lines with their columns' names at their cells. Start and end of a row become one period. */
export function withColumnsNamed(lines: readonly Line[], leaning: Leaning): Line[] {
  const named: Line[] = [];
  let columns: readonly Column[] = [];
  /** The row of names counts as part of the row below it. */
  let names: number[] = [];
  lines.forEach((line, at) => {
    const found = columnsUnder(line, lines.slice(at + 1), leaning);
    if (found) {
      columns = found;
      names = line.from;
      return;
    }
    if (line.cells.length < 2 || !columns.length) named.push(line);
    else named.push(...rowOf({ ...line, from: [...names, ...line.from] }, columns));
    if (line.cells.length > 1) names = [];
  });
  return named;
}

/** Names have no dates, and stand above rows that do. Either their words are known, or their type sets them apart. */
function columnsUnder(names: Line, below: readonly Line[], leaning: Leaning): Column[] | undefined {
  if (!couldNameColumns(names)) return undefined;
  const end = below.findIndex(couldNameColumns);
  const rows = below.slice(0, end < 0 ? undefined : end).filter(({ cells }) => cells.length > 1);
  const columns = names.cells.map((name): Column & { texts: string[]; isOfDates: boolean } => {
    const cells = rows.flatMap((row) => row.cells.filter((cell) => nearest(cell, names.cells) === name));
    const isOfDates = cells.filter(isDate).length > rows.length / 2;
    const field = isOfDates ? "dates" : fieldNamed(name.text);
    return { x: name.x, end: name.end, field, texts: cells.map(({ text }) => text), isOfDates };
  });
  const isSetApart = names.cells.every((cell) => lookOf(cell) !== lookOf(rows[0]?.cells[0]));
  const areKnown = names.cells.filter(({ text }) => fieldNamed(text)).length > 1;
  if (!columns.some(({ isOfDates }) => isOfDates) || !(areKnown || (isSetApart && rows.length > 1))) return undefined;
  // Where only one of the two has a name that is known, the words below tell the other.
  const leaningOf = ({ texts }: { texts: string[] }) =>
    texts.reduce((sum, text) => sum + leaning(text), 0) / rows.length;
  const hasField = (field: Field) => columns.some((column) => column.field === field);
  for (const [field, other, sign] of [
    ["title", "organisation", 1],
    ["organisation", "title", -1],
  ] as const) {
    if (hasField(field) || !hasField(other)) continue;
    const unnamed = columns.filter((column) => !column.field && column.texts.some((text) => /\p{L}{2}/u.test(text)));
    const [likeliest] = unnamed.toSorted((one, another) => sign * (leaningOf(another) - leaningOf(one)));
    if (likeliest && (unnamed.length === 1 || sign * leaningOf(likeliest) > LEAST_LEANING)) likeliest.field = field;
  }
  const areNamed = hasField("title") && hasField("organisation");
  return columns.map(({ x, end, field }) => ({ x, end, field: field ?? (areNamed ? "other" : undefined) }));
}

/** Three or more short texts side by side, without a digit. */
export function couldNameColumns({ cells, mark }: Line): boolean {
  return (
    cells.length >= FEWEST_COLUMNS && !mark && cells.every(({ text }) => text.length < LONGEST_NAME && !/\d/.test(text))
  );
}

const isDate = ({ text }: Cell) => datesIn(text).some(({ at, end }) => at === 0 && end === text.length);

type Span = Pick<Cell, "x" | "end">;

/** How far apart they stand; less than nothing where they overlap. */
const distance = (one: Span, other: Span) => Math.max(one.x - other.end, other.x - one.end);

function nearest<Any extends Span>(cell: Span, columns: readonly Any[]): Any | undefined {
  return columns.toSorted((one, other) => distance(one, cell) - distance(other, cell))[0];
}

function rowOf(line: Line, columns: readonly Column[]): Line[] {
  const cells = line.cells.map((cell) => ({ ...cell, field: nearest(cell, columns)?.field }));
  const dates = cells.filter(({ field }) => field === "dates");
  const others = cells.filter(({ field }) => field !== "dates" && field !== "points");
  const points = cells.filter(({ field }) => field === "points");
  const [first, last] = dates;
  const hasEnds = columns.filter(({ field }) => field === "dates").length > 1;
  const written =
    hasEnds && first ? `${first.text} – ${last && /\p{L}|\d/u.test(last.text) ? last.text : ""}`.trim() : "";
  const isPeriod = datesIn(written).some(({ isRange, end }) => isRange && end === written.length);
  const period = first && isPeriod ? [withText(first, written)] : dates;
  return [
    { ...line, cells: [...others, ...period].sort((one, other) => one.x - other.x) },
    ...points.map((cell) => ({ ...line, mark: BULLET, cells: [cell], gap: 0 })),
  ];
}
