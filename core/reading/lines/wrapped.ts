import { startsWithAction } from "../../text/deeds";
import { datesIn } from "../dates";
import { DEED_AS_NOUN } from "../words/deeds";
import { type IsFull, SAME_EDGE } from "./full-lines";
import { joinedTexts } from "./hyphens";
import { type Cell, type Line, lookOf, wordsOf } from "./line";
import { CHARACTER_WIDTH } from "./plain";
import { SAME_GAP, type Spacing, spacingOf, startsSmall } from "./spacing";

const MOST_LINES_OF_A_POINT = 30;
const LONG_LINE = 70;

/** Joins the lines that a page's width cut: one line for each point that the person made. */
export function joinWrapped(lines: readonly Line[], isFull: IsFull): Line[] {
  const points: Line[][] = [];
  const spacing = spacingOf(lines, isFull);
  for (const line of lines) {
    const point = points.at(-1);
    if (point && point.length < MOST_LINES_OF_A_POINT && goesOn(point, line, isFull, spacing)) point.push(line);
    else points.push([line]);
  }
  return points.map((point) => point.reduce(joined));
}

const DEED = /^(?:\p{Lu}\p{Ll}{2,}ed|Brought|Cut|Ran|Wrote|Kept|Made|Took|Gave|Set|Taught|Sold|Oversaw) [\p{Ll}\d]/u;
/** Capital letters begin these at the head of a point only. */
const DUTY = /^(?:Responsible for|In charge of|Verantwortlich für|Zuständig für) /;
/** One sentence has no two nouns in a row: "… im Labor", "Senkung der …". */
const NOUN_AT_END = /(?:\p{Lu}\p{Ll}{1,40}|[\d%])$/u;
const SENTENCE_END = /[.!?:]["”’)]?$/;
const OPEN_END =
  /(?:[,&/(]|\p{L}-|\s(?:and|or|of|for|the|an?|to|in|with|by|at|on|from|und|oder|für|der|die|des|von|mit|bei|zur?|im))$/u;

/** The cell that a line would go on with: the one it stands under. */
function cellAbove({ cells }: Line, next: Cell): Cell | undefined {
  if (next.size || next.x > 0)
    return cells.findLast(({ x }) => x <= next.x + 3 * (next.size || CHARACTER_WIDTH)) ?? cells[0];
  return cells.toSorted((one, other) => other.text.length - one.text.length)[0];
}

/** The place between two lines, and what can be seen there. */
interface Break {
  point: readonly Line[];
  above: Line;
  line: Line;
  /** The text before the break and the text after it. */
  cell: Cell;
  next: Cell;
  isMarked: boolean;
  isSmall: boolean;
  isEnded: boolean;
  isOpen: boolean;
  isCut: boolean;
}

/** Wherever the next line stands, its words can show that a long one is not over: half a word, a list, a second sentence. */
function breaksOff(text: string, next: string): boolean {
  if (text.length < LONG_LINE || DEED.test(next) || startsWithAction(next) || datesIn(next).length) return false;
  if (/\p{Ll}-$/u.test(text.slice(-2))) return startsSmall(next);
  if (/^(?:Courses|Coursework|Kurse): /.test(text)) return !next.includes(":");
  return /\p{Ll}\. \p{Lu}/u.test(text) && /^[^.]{1,30}\.$/.test(next);
}

const hasDates = ({ text }: Cell) => datesIn(text).length > 0;

function goesOn(point: readonly Line[], line: Line, isFull: IsFull, spacing: Spacing): boolean {
  const [above, next] = [point.at(-1), line.cells[0]];
  const cell = above && next && cellAbove(above, next);
  if (!above || !next || !cell || line.mark || line.column !== above.column) return false;
  const isMarked = Boolean(point[0]?.mark);
  const isSmall = startsSmall(next.text);
  const isEnded = SENTENCE_END.test(cell.text);
  const isOpen = OPEN_END.test(cell.text);
  const isCut = isFull(above, cell, next) || (cell !== above.cells.at(-1) && isOpen);

  if (line.cells.length > 1 && (!isSmall || line.cells.some(hasDates))) return false;
  if (Math.abs(cell.size - next.size) > 0.5) return false;
  if (line.gap < 1 && !isEnded && breaksOff(point.map(wordsOf).join(" "), next.text)) return true;
  const isMidSentence = (isSmall || isOpen) && !isEnded && (isMarked || (next.size > 0 && cell.text.length >= 50));
  // Where points have bullets, a new one would have shown its own.
  const leading = spacing.leading + (isMarked ? 4 : 1) * SAME_GAP;
  if (line.gap > (isMidSentence ? 1.5 : next.size ? leading : 0)) return false;
  // "since 2019" begins small, but behind an empty line it dates the next entry.
  if (!isOpen && line.gap >= 1 && datesIn(next.text).some(({ at, isRange }) => at === 0 && isRange)) return false;
  if (!isSmall && !isOpen) {
    const [date] = datesIn(next.text);
    if (date && (next.size ? date.isRange && date.at === 0 : date.isRange || date.at === 0)) return false;
    const isDeed =
      startsWithAction(next.text) ||
      DEED.test(next.text) ||
      DUTY.test(next.text) ||
      (DEED_AS_NOUN.test(next.text) && NOUN_AT_END.test(cell.text));
    if (!isMarked && !isEnded && isDeed) return false;
  }
  const seen = { point, above, line, cell, next, isMarked, isSmall, isEnded, isOpen, isCut };
  return next.size ? goesOnInPrint(seen, spacing) : goesOnInText(seen);
}

/** A shorter line is an item of a list, which may fill a narrow column by chance. */
const SHORTEST_CUT = 32;

function goesOnInPrint(seen: Break, { isTight, isSpaced, hasFullStops }: Spacing): boolean {
  const { point, above, line, cell, next, isMarked, isSmall, isEnded, isOpen, isCut } = seen;
  // Under a bullet the text hangs; what begins further left is something else.
  if (next.x < cell.x - (isMarked ? 3 * next.size : SAME_EDGE) && !isSmall) return false;
  // A list may stand further in than the names above it.
  if (next.x > cell.x + 0.8 * next.size && !isMarked && !isSmall && !isOpen) return false;
  const hangs = isMarked && next.x >= cell.x - next.size / 2 && above.cells.length === 1;
  // Typesetters that stretch letters to fill a line make a font of each width.
  if (!cell.spans.some(({ font }) => font === next.spans[0]?.font))
    return isCut && (isSmall || isOpen || (hangs && !isEnded));
  if (isCut ? hangs || isSmall || isOpen : isOpen && (isSmall || hangs || cell.text.length >= SHORTEST_CUT))
    return true;
  if (cell.text.length < SHORTEST_CUT && point.length === 1) return false;
  if (hangs && !isEnded && (SENTENCE_END.test(next.text) || !/^\p{Lu}/u.test(next.text))) return true;
  if (isSmall && !isEnded) return !startsSmall(point[0]?.cells.at(-1)?.text ?? "");
  if (above.cells.length > 1 && above.cells.some((one) => one.text.length < 30 && hasDates(one))) return false;
  if (isEnded) return isCut && line.page === above.page && isSpaced(cell) && !isTight && !cell.text.endsWith(":");
  // Browsers end a line early so that no word stands alone on the last one.
  const isProse = /(?: \p{Ll}.*){3}|^[\u0e00-\u0e7f]{30}/u.test(cell.text.slice(0, 200));
  const isUnder = Math.abs(next.x - cell.x) < next.size && lookOf(cell) === lookOf(next);
  return isCut || (isProse && isUnder && (hasFullStops(cell) || (isSpaced(cell) && line.page === above.page)));
}

function goesOnInText({ above, cell, next, isMarked, isSmall, isEnded, isOpen, isCut }: Break): boolean {
  const { length } = cell.text;
  const hangs = isMarked && next.x > 0 && Math.abs(next.x - cell.x) <= CHARACTER_WIDTH && above.cells.length === 1;
  if (hangs) return true;
  if (isSmall) return isMarked ? !isEnded || isCut : !isEnded && !cell.text.endsWith(";") && (length >= 40 || isOpen);
  if (isOpen) return length >= 30;
  if (/^[^:]{2,30}:(?: |$)/.test(next.text)) return false;
  if (!isMarked) return isCut && !isEnded;
  const endsSentence = SENTENCE_END.test(next.text);
  return isEnded ? isCut && endsSentence : isCut || (length >= 70 && endsSentence);
}

function joined(point: Line, line: Line): Line {
  const [next] = line.cells;
  const cell = next && cellAbove(point, next);
  const from = [...point.from, ...line.from];
  if (!next || !cell) return { ...point, from };
  const below = line.cells.map(({ text }) => text).join(" ");
  const [last, [opening, ...later]] = [cell.spans.at(-1), next.spans];
  const spans =
    last && opening && (opening.font === last.font || /[,-]\s*$/.test(last.text))
      ? [...cell.spans.slice(0, -1), { ...last, text: joinedTexts(last.text.trimEnd(), opening.text) }, ...later]
      : [...cell.spans, ...next.spans];
  const whole = { ...cell, text: joinedTexts(cell.text, below), spans };
  return { ...point, from, cells: point.cells.map((one) => (one === cell ? whole : one)) };
}
