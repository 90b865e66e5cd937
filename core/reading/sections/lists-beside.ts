// "Forklift   Excavator" above "White card   First aid": two columns of things of one kind are one list, whose items nobody paired.
import { datesIn } from "../dates";
import { SAME_EDGE } from "../lines/full-lines";
import { type Cell, isSetLikeLabel, type Line, leftOf, sizeOf, withText } from "../lines/line";
import { isLabel } from "../person/details";
import { isLevel } from "../skills/listed";
import { languagesIn } from "../words/languages";
import { isEmployer } from "../words/organisations";
import { knownHeading } from "./heading-words";

/** What lists things, or has its own code or year, names nothing beside it. */
const IS_ITSELF = /, |\([^()]*\d[^()]*\)|\S \d/;
const RATING = /^[^\p{L}\d]+$/u;

/** Something says that the first of two texts names the other, or that the other tells of the first. */
function isPair({ cells }: Line): boolean {
  const [label = "", value = ""] = cells.map(({ text }) => text);
  const tellsOfFirst = /^[(:\p{Ll}]/u.test(value) || isLevel(value) || RATING.test(value) || isEmployer(value);
  return (
    tellsOfFirst ||
    label.endsWith(":") ||
    isSetLikeLabel(cells) ||
    knownHeading(label) !== null ||
    isLabel(label) ||
    [label, value].some((text) => datesIn(text)[0]?.at === 0) ||
    (languagesIn(label).length > 0 && !languagesIn(value).length)
  );
}

const LISTS_THINGS = /, |[\u0e00-\u0e7f] [\u0e00-\u0e7f]/;

/** "Cheese   Gruyère, Brie": one thing beside several names them. */
const areNamed = (rows: readonly Line[]) =>
  rows.filter(({ cells: [label, value] }) => !IS_ITSELF.test(label?.text ?? "") && LISTS_THINGS.test(value?.text ?? ""))
    .length >=
  rows.length / 2;

const isUnder = ({ cells: [, one] }: Line, { cells: [, other] }: Line, most = SAME_EDGE) =>
  Math.abs((one?.x ?? 0) - (other?.x ?? 0)) < most;

/** In points. */
const SAME_SPACE = 1.5;
/** Tags may end nearly alike by chance. */
const SAME_COLUMN = 1;

/** How far the texts of a row stand from each other, if all do alike. */
function spaceWithin({ cells, mark }: Line): number {
  const spaces = cells.slice(1).map(({ x }, at) => x - (cells[at]?.end ?? 0));
  const isOne = !mark && cells.every(({ size }) => size > 0) && Math.max(...spaces) - Math.min(...spaces) < SAME_SPACE;
  return spaces.length && isOne ? Math.min(...spaces) : 0;
}

const SIGN_FIRST = /^[•·|] /;

/** "Welding   Fencing   Dogs" above "Quad bike   Chainsaw": tags follow each other like words, in as many rows as they need. */
function withTagsJoined(lines: readonly Line[]): Line[] {
  const runs: Line[][] = [];
  for (const line of lines) {
    const [first] = runs.at(-1) ?? [];
    const [space, own] = [first ? spaceWithin(first) : 0, spaceWithin(line)];
    const isRow = own ? Math.abs(own - space) < SAME_SPACE : line.cells.length === 1 && (first?.cells.length ?? 0) > 2;
    const isBelow = first && sizeOf(line) === sizeOf(first) && Math.abs(leftOf(line) - leftOf(first)) < SAME_EDGE;
    // Signs part the items of a row, which was made whole already: what stands below it is another text.
    const hasSigns = first?.cells.some(({ text }) => SIGN_FIRST.test(text));
    if (space && isRow && isBelow && !line.mark && !hasSigns) runs.at(-1)?.push(line);
    else runs.push([line]);
  }
  return runs.flatMap((rows) => {
    const [first, ...others] = rows;
    const cells = rows.flatMap((line) => line.cells);
    const [cell] = cells;
    const isText = cells.some(({ text }) => text.includes(",")) || rows.some(({ cells }) => goesOnBelow(cells.at(-1)));
    const areColumns = others.every((line) => first && isUnder(line, first, SAME_COLUMN));
    const arePairs = first?.cells.length === 2 && rows.some(isPair);
    if (!first || !cell || isText || areColumns || arePairs) return rows;
    // "First aid • ITIL" above "4 Foundation": its own signs part such a row.
    const sign = cells.some((tag) => SIGN_FIRST.test(tag.text)) ? " " : ", ";
    const text = cells.map((tag) => tag.text).join(sign);
    return { ...first, cells: [withText(cell, text)], from: rows.flatMap(({ from }) => from) };
  });
}
const goesOnBelow = (cell: Cell | undefined) => cell?.lineEnd !== undefined && cell.lineEnd !== "over";

/** Each item on a line of its own, where nothing says that the left column names the right one. */
export function withListsBeside(written: readonly Line[]): Line[] {
  const lines = withTagsJoined(written);
  const rows = lines.filter(({ cells }) => cells.length === 2 && cells.every(({ size }) => size > 0));
  const isColumn = rows.some((row) => rows.some((other) => other !== row && isUnder(row, other)));
  // "Driving licence" is a label elsewhere, and may stand in a list.
  const arePairs = !isColumn || rows.filter(isPair).length >= rows.length / 3 || areNamed(rows);
  if (arePairs) return [...lines];
  return lines.flatMap((line) => (rows.includes(line) ? line.cells.map((cell) => ({ ...line, cells: [cell] })) : line));
}
