// Tables of skills and languages. A list has no columns, so each row says what those of the table mean.
import { SAME_EDGE } from "../lines/full-lines";
import { type Cell, type Line, lookOf, withText, wordsOf } from "../lines/line";
import { knownHeading } from "../sections/heading-words";
import { isLevelOfLanguage } from "../sections/languages";
import { headingWithoutCapitals } from "../words/capitals";
import { languageNamed } from "../words/languages";
import { isLevel } from "./listed";

const MOST_HEADS = 3;
const CODE = /^(?:[ABC][12]\b|[-–]$)/;
/** "A1 and A2: basic user; B1 and B2: …" stands below the table of a form, and tells nothing of the person. */
const EXPLAINS_CODES = /\bA1\b.{1,9}\bA2\b.*\bB1\b.*\bC2\b/;
const CROSS = /^[xX✓✔☑☒●■+]$/;

interface Table {
  heads: readonly Line[];
  rows: readonly Line[];
  told: (heads: readonly Line[], rows: readonly Line[]) => Line[];
}

const middleOf = ({ x, end }: Cell) => (x + end) / 2;
const isUnder = (head: Cell, { x, end }: Cell) => x < head.end && end > head.x;

/** The lowest name above a value, or the nearest one beside it. */
function headOf(heads: readonly Line[], value: Cell): string {
  const cells = heads.flatMap((line) => line.cells);
  const above = cells.findLast((head) => isUnder(head, value));
  const distance = (cell: Cell) => Math.abs(middleOf(cell) - middleOf(value));
  const nearest = cells.reduce((best, cell) => (distance(cell) < distance(best) ? cell : best), cells[0] ?? value);
  return headingWithoutCapitals((above ?? nearest).text);
}

const rowWith = (line: Line, text: string): Line => ({
  ...line,
  cells: line.cells.slice(0, 1).map((cell) => withText(cell, text)),
});

/** "Danish      native", across all columns of a table of languages. */
const isForAll = ({ cells: [name, level, ...others] }: Line) =>
  level !== undefined &&
  !others.length &&
  languageNamed(name?.text ?? "") !== undefined &&
  isLevelOfLanguage(level.text) &&
  !CODE.test(level.text);

/** "Listening   Reading" above "English   B1   A2", "good   some" above "Excel         x" */
function toldByHeads(heads: readonly Line[], rows: readonly Line[]): Line[] {
  return rows.map((row) => {
    const [name, ...values] = row.cells;
    if (isForAll(row)) return rowWith(row, `${name?.text}: ${values[0]?.text}`);
    const told = values.map((value) => headOf(heads, value) + (CROSS.test(value.text) ? "" : ` ${value.text}`));
    return rowWith(row, `${name?.text}: ${told.join(", ")}`);
  });
}

/** "Field   Products   Level" says nothing itself; where it comes again, two tables stand side by side. */
function toldInTurn([head]: readonly Line[], rows: readonly Line[]): Line[] {
  const names = head?.cells.map(({ text }) => text) ?? [];
  const again = names.indexOf(names[0] ?? "", 1);
  const width = again > 0 ? again : names.length;
  return names
    .flatMap((_, at) => (at % width ? [] : at))
    .flatMap((from) =>
      rows.map((row) => {
        const [name, ...values] = row.cells.slice(from, from + width).map(({ text }) => text);
        return rowWith(row, `${name}: ${values.join(" – ")}`);
      }),
    );
}

/** "Polish   fluent   good" */
const gradesLanguage = ({ cells: [name, ...grades], mark }: Line) =>
  !mark && languageNamed(name?.text ?? "") !== undefined && grades.every(({ text }) => isLevelOfLanguage(text));

function tableAt(lines: readonly Line[], at: number): Table | undefined {
  const [first] = lines.slice(at);
  if (!first || first.mark || first.cells.length < 2 || !first.cells[0]?.size) return undefined;
  const rowsFrom = (start: number, isRow: (line: Line) => boolean) => {
    const end = lines.findIndex((line, nth) => nth >= start && !isRow(line));
    return lines.slice(start, end < 0 ? lines.length : end);
  };
  const holds = (sign: RegExp) => (line: Line) =>
    !line.mark && line.cells.length > 1 && line.cells.slice(1).every(({ text }) => sign.test(text));
  for (let height = 1; height <= MOST_HEADS; height++) {
    const heads = lines.slice(at, at + height);
    if (heads.some((line) => line.cells.slice(1).some(({ text }) => CODE.test(text) || CROSS.test(text)))) break;
    // "Mother tongue   Danish" above the table tells something itself.
    if (heads.some(({ cells }) => cells.some(({ text }) => languageNamed(text)))) break;
    const graded = rowsFrom(
      at + height,
      (line) =>
        (line.cells.length > 2 && (holds(CODE)(line) || gradesLanguage(line))) || (!line.mark && isForAll(line)),
    );
    const crossed = rowsFrom(at + height, holds(CROSS));
    const rows = graded.some(({ cells }) => cells.length > 2) ? graded : crossed.length > 1 ? crossed : [];
    if (rows.length) return { heads, rows, told: toldByHeads };
  }
  const isUnderHeads = ({ cells, mark }: Line) =>
    !mark &&
    cells.length === first.cells.length &&
    cells.every((cell, nth) => Math.abs(cell.x - (first.cells[nth]?.x ?? 0)) < SAME_EDGE) &&
    lookOf(cells.at(-1)) !== lookOf(first.cells.at(-1));
  const rows = rowsFrom(at + 1, isUnderHeads);
  const isNamed = rows.length > 1 && !first.cells.some(({ text }) => isLevel(text) || /[\d:]/.test(text));
  // "Language   Spoken   Written"
  const [name = "", ...others] = first.cells.map(({ text }) => text);
  const isOfLanguages = others.length > 1 && !others.includes(name) && knownHeading(name) === "languages";
  return isNamed ? { heads: [first], rows, told: isOfLanguages ? toldByHeads : toldInTurn } : undefined;
}

/** "Welding   good   Excel   some": each thing and how well somebody can do it, two of them in a row. */
function pairsBeside(lines: readonly Line[], at: number): Table | undefined {
  const isRow = ({ cells, mark }: Line) => !mark && cells.length > 2 && cells.length % 2 === 0;
  const end = lines.findIndex((line, nth) => nth >= at && !isRow(line));
  const rows = lines.slice(at, end < 0 ? undefined : end);
  const values = rows.flatMap(({ cells }) => cells.filter((_, nth) => nth % 2));
  const isTold = rows.length > 1 && values.filter(({ text }) => isLevel(text)).length >= values.length / 2;
  return isTold ? { heads: [], rows, told: (_, own) => own.flatMap(pairsOf) } : undefined;
}

const pairsOf = (row: Line): Line[] =>
  row.cells.flatMap((name, nth) =>
    nth % 2 ? [] : { ...row, cells: [withText(name, `${name.text}: ${row.cells[nth + 1]?.text}`)] },
  );

/** In letters' heights: a label stands close to what it names, and far from what is before it. */
const [WIDEST_IN_PAIR, NARROWEST_BETWEEN] = [1.5, 3];

function arePairs({ cells, mark }: Line): boolean {
  const isSpaced = cells.slice(1).every(({ x, size }, at) => {
    const apart = x - (cells[at]?.end ?? 0);
    return size > 0 && (at % 2 ? apart > NARROWEST_BETWEEN * size : apart < WIDEST_IN_PAIR * size);
  });
  const areLabels = cells.every(({ text }, at) => at % 2 || !/[,\d]/.test(text));
  const haveLists = cells.some(({ text }, at) => at % 2 && text.includes(", "));
  return !mark && cells.length > 2 && cells.length % 2 === 0 && isSpaced && areLabels && haveLists;
}

/** "Lab Empower, LIMS        Office Excel, Word": two labels on one line, each with its list. */
export const withPairsApart = (lines: readonly Line[]): Line[] =>
  lines.flatMap((line) => (arePairs(line) ? pairsOf(line) : line));

export function withTablesTold(lines: readonly Line[]): Line[] {
  const whole: Line[] = [];
  for (let at = 0; at < lines.length; at++) {
    const table = tableAt(lines, at) ?? pairsBeside(lines, at);
    if (table) {
      const { heads, rows, told } = table;
      const [first, ...others] = told(heads, rows);
      if (first) whole.push({ ...first, from: [...heads.flatMap(({ from }) => from), ...first.from] }, ...others);
      at += heads.length + rows.length - 1;
      const [last, below] = [whole.at(-1), lines[at + 1]];
      if (last && below && EXPLAINS_CODES.test(wordsOf(below))) {
        whole[whole.length - 1] = { ...last, from: [...last.from, ...below.from] };
        at++;
      }
    } else whole.push(...lines.slice(at, at + 1));
  }
  return whole;
}
