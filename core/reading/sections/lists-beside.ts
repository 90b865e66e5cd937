// "Forklift   Excavator" above "White card   First aid": two columns of things of one kind are one list, whose items nobody paired.
import { datesIn } from "../dates";
import { SAME_EDGE } from "../lines/full-lines";
import { isSetLikeLabel, type Line } from "../lines/line";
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

const isUnder = ({ cells: [, one] }: Line, { cells: [, other] }: Line) =>
  Math.abs((one?.x ?? 0) - (other?.x ?? 0)) < SAME_EDGE;

/** Each item on a line of its own, where nothing says that the left column names the right one. */
export function withListsBeside(lines: readonly Line[]): Line[] {
  const rows = lines.filter(({ cells }) => cells.length === 2 && cells.every(({ size }) => size > 0));
  const isColumn = rows.some((row) => rows.some((other) => other !== row && isUnder(row, other)));
  // "Driving licence" is a label elsewhere, and may stand in a list.
  const arePairs = !isColumn || rows.filter(isPair).length >= rows.length / 3 || areNamed(rows);
  if (arePairs) return [...lines];
  return lines.flatMap((line) => (rows.includes(line) ? line.cells.map((cell) => ({ ...line, cells: [cell] })) : line));
}
