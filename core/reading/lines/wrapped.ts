import { startsWithAction } from "../../ats/experience-lines";
import { datesIn } from "../dates";
import { type Cell, groupsOf, type Line, lookOf } from "./line";
import { CHARACTER_WIDTH } from "./plain";

/** Whether the page's width ended a cell: the first word of the next line would not have fitted behind it. */
export type IsFull = (above: Line, cell: Cell, next: Cell) => boolean;

const SAME_EDGE = 4;
const MOST_LINES_OF_A_POINT = 30;
/** Plain text was set in letters of unequal width, so its full lines differ in length. */
const FULL_IN_PLAIN_TEXT = 0.85;
const NARROWEST_PLAIN_COLUMN = 30 * CHARACTER_WIDTH;
const WIDEST_PLAIN_PAGE = 150 * CHARACTER_WIDTH;

/** Measures how far the texts of a document reach. */
export function fullLinesIn(lines: readonly Line[]): IsFull {
  const columns = groupsOf(lines, ({ column }) => column);
  const cellsOf = (some: readonly Line[]) => some.flatMap(({ cells }) => cells);
  const reach = (cells: readonly Cell[]) => Math.max(0, ...cells.map(({ end }) => end));
  const edges = new Map([...columns].map(([column, within]) => [column, reach(cellsOf(within))]));
  const alike = groupsOf(
    lines.flatMap(({ column, cells }) => cells.map((cell) => ({ column, cell }))),
    ({ column, cell }) => `${column}/${Math.round(cell.x / SAME_EDGE)}`,
  );
  const reaches = new Map([...alike].map(([key, group]) => [key, sharedEndOf(group.map(({ cell }) => cell))]));
  const plainWidth = plainWidthOf(lines);

  return ({ column }, cell, next) => {
    const word = (/^[\u0e00-\u0e7f]{1,8}|\S+/.exec(next.text)?.[0].length ?? 0) + 1;
    const wordWidth = ((next.end - next.x) * word) / Math.max(word, next.text.length);
    if (!cell.size) return cell.end - cell.x + wordWidth >= FULL_IN_PLAIN_TEXT * plainWidth;
    const edge = edges.get(column) ?? 0;
    // Beside a column of dates a text ends before the page does.
    const own = reaches.get(`${column}/${Math.round(cell.x / SAME_EDGE)}`) ?? edge;
    return cell.end + wordWidth + cell.size / 2 >= (own - cell.x > 0.7 * (edge - cell.x) ? own : edge);
  };
}

/** Where the longest texts end, if more than one shows it: a single one is merely the longest. */
function sharedEndOf(cells: readonly Cell[]): number | undefined {
  const [longest, second] = cells.toSorted((one, other) => other.end - one.end);
  return longest && second && second.end - second.x > 0.9 * (longest.end - longest.x) ? longest.end : undefined;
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
  return widths[Math.floor(widths.length * 0.75)] ?? Number.POSITIVE_INFINITY;
}

/** Joins the lines that a page's width cut: one line for each point that the person made. */
export function joinWrapped(lines: readonly Line[], isFull: IsFull): Line[] {
  const points: Line[][] = [];
  const leading = leadingOf(lines, isFull);
  const spacing = { leading, isTight: isTight(lines, isFull, leading) };
  for (const line of lines) {
    const point = points.at(-1);
    if (point && point.length < MOST_LINES_OF_A_POINT && goesOn(point, line, isFull, spacing)) point.push(line);
    else points.push([line]);
  }
  return points.map((point) => point.reduce(joined));
}

const startsSmall = (text: string) => /^(?:\p{Ll}(?![\p{L}\d]*(?:\p{Lu}|[.@]\w))|&)/u.test(text);
const DEED = /^(?:\p{Lu}\p{Ll}{3,}ed|Brought|Cut|Ran|Wrote|Kept|Made|Took|Gave|Set|Taught|Sold|Oversaw) [\p{Ll}\d]/u;
const SENTENCE_END = /[.!?:]["”’)]?$/;
const OPEN_END =
  /(?:[,&/(]|\p{L}-|\s(?:and|or|of|for|the|an?|to|in|with|by|at|on|from|und|oder|für|der|die|des|von|mit|zur?|im))$/u;

/** The space between the lines of one paragraph, where the section shows it. Points stand further apart. */
function leadingOf(lines: readonly Line[], isFull: IsFull): number {
  const gaps = lines.flatMap((line, at) => {
    const [above, next] = [lines[at - 1], line.cells[0]];
    const cell = above && next && cellAbove(above, next);
    const isCut = cell && next && !line.mark && lookOf(cell) === lookOf(next) && above.page === line.page;
    return isCut && startsSmall(next.text) && isFull(above, cell, next) ? line.gap : [];
  });
  return gaps.length ? Math.min(...gaps) : 0.45;
}

interface Spacing {
  leading: number;
  /** Points without bullets follow each other as closely as the lines of one. */
  isTight: boolean;
}

function isTight(lines: readonly Line[], isFull: IsFull, leading: number): boolean {
  return lines.some(({ cells: [next], mark, gap }, at) => {
    const above = lines[at - 1];
    const cell = above?.cells[0];
    if (!above || !cell || !next || mark || gap > leading + 0.06 || lookOf(cell) !== lookOf(next)) return false;
    return Math.abs(cell.x - next.x) < SAME_EDGE && cell.text.endsWith(".") && !isFull(above, cell, next);
  });
}

/** The cell that a line would go on with: the one it stands under. */
function cellAbove({ cells }: Line, next: Cell): Cell | undefined {
  if (next.size || next.x > 0)
    return cells.findLast(({ x }) => x <= next.x + 3 * (next.size || CHARACTER_WIDTH)) ?? cells[0];
  return cells.toSorted((one, other) => other.text.length - one.text.length)[0];
}

function goesOn(point: readonly Line[], line: Line, isFull: IsFull, { leading, isTight }: Spacing): boolean {
  const [first, above, next] = [point[0], point.at(-1), line.cells[0]];
  const cell = above && next && cellAbove(above, next);
  if (!first || !above || !next || !cell || line.mark || line.column !== above.column) return false;
  if (line.cells.length > 1 && !(startsSmall(next.text) && line.cells.every(({ text }) => !datesIn(text).length)))
    return false;
  if (Math.abs(cell.size - next.size) > 0.5) return false;
  const isSmall = startsSmall(next.text);
  const opensPoint = !isSmall && !first.mark && (startsWithAction(next.text) || DEED.test(next.text));
  const isEnded = SENTENCE_END.test(cell.text);
  if (
    line.gap > (next.size ? leading + 0.06 : 0) &&
    !(isSmall && !isEnded && line.gap <= 1.5 && (first.mark || (next.size && cell.text.length >= 60)))
  )
    return false;
  const [date] = datesIn(next.text);
  const isOpen = OPEN_END.test(cell.text);
  if (date && !isSmall && !isOpen && (date.isRange || date.at === 0) && !cell.size) return false;
  if (date?.isRange && date.at === 0 && !isSmall && !isOpen) return false;
  if (opensPoint && !isOpen && !isEnded) return false;
  const isCut = isFull(above, cell, next) || (cell !== above.cells.at(-1) && isOpen);

  if (next.size) {
    // Under a bullet the text hangs; what begins further left is something else.
    if (next.x < cell.x - (first.mark ? 3 * next.size : SAME_EDGE) && !isSmall) return false;
    const hangs = first.mark !== "" && next.x >= cell.x - next.size / 2 && above.cells.length === 1;
    if (!cell.spans.some(({ font }) => font === next.spans[0]?.font) && !(isCut && (isSmall || isOpen))) return false;
    const isMidSentence = isSmall && !isEnded && cell.text.length >= 40 && !startsSmall(first.cells.at(-1)?.text ?? "");
    if (!isCut) return isMidSentence || (isOpen && (isSmall || hangs));
    if (hangs || isSmall || isOpen) return true;
 // In a narrow list some items fill their line by chance.
 if (cell.text.length < 32 && point.length === 1) return false;
    if (above.cells.length > 1 && above.cells.some(({ text }) => text.length < 30 && datesIn(text).length))
      return false;
    return !isEnded || (line.page === above.page && leading < 0.45 && !isTight && !cell.text.endsWith(":"));
  }
  const length = cell.text.length;
  if (first.mark && next.x > 0 && Math.abs(next.x - cell.x) <= CHARACTER_WIDTH && above.cells.length === 1) return true;
  if (isSmall) return first.mark ? !isEnded || isCut : !isEnded && !cell.text.endsWith(";") && (length >= 40 || isOpen);
  if (isOpen) return length >= 30;
  if (/^[^:]{2,30}:(?: |$)/.test(next.text)) return false;
  if (first.mark)
    return isEnded ? isCut && SENTENCE_END.test(next.text) : isCut || (length >= 70 && SENTENCE_END.test(next.text));
  return isCut && !isEnded;
}

/** "light- and soundproof" keeps its hyphen and its space. */
const HANGING_HYPHEN = /^(?:and|or|to|und|oder|bis|sowie)\s/;
/** Before or after these a hyphen is part of the word; any other was put there by the typesetter. */
const FIRST_HALF =
  /(?:^|[^\p{L}])(?:\p{L}|\p{L}+-\p{L}+|self|cross|well|high|low|long|short|full|real|non|end|one|two|three|four|five|six|ten|first|third|large|small|open|day|year|month|user|data|on|front|back)-$/iu;
const SECOND_HALF =
  /^(?:\p{L}+-|(?:based|driven|facing|oriented|related|level|time|term|scale|wide|free|friendly|up|off|house|site|making|owned|led)\b)/u;

function joinedTexts(above: string, below: string): string {
  if (/[\u0e00-\u0e7f]$/.test(above) && /^[\u0e00-\u0e7f]/.test(below)) {
    // Thai sets spaces between the items of a list and hardly any in a sentence.
    return above.split(" ").length > Math.max(3, above.length / 16) && !/\d/.test(above)
      ? `${above} ${below}`
      : above + below;
  }
  if (!/[\p{L}\d]-$/u.test(above) || HANGING_HYPHEN.test(below)) return `${above} ${below}`;
  const end = above.slice(-30);
  const isCut = /\p{Ll}-$/u.test(end) && /^\p{Ll}/u.test(below) && !FIRST_HALF.test(end) && !SECOND_HALF.test(below);
  return (isCut ? above.slice(0, -1) : above) + below;
}

function joined(point: Line, line: Line): Line {
  const [next] = line.cells;
  const cell = next && cellAbove(point, next);
  const from = [...point.from, ...line.from];
  if (!next || !cell) return { ...point, from };
  const below = line.cells.map(({ text }) => text).join(" ");
  const [last, [opening, ...later]] = [cell.spans.at(-1), next.spans];
  const spans =
    last && opening?.font === last.font
      ? [...cell.spans.slice(0, -1), { ...last, text: joinedTexts(last.text.trimEnd(), opening.text) }, ...later]
      : [...cell.spans, ...next.spans];
  const whole = { ...cell, text: joinedTexts(cell.text, below), spans };
  return { ...point, from, cells: point.cells.map((one) => (one === cell ? whole : one)) };
}
