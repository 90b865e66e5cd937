// A form prints every answer and ticks those that hold: "Driving licence   ☒ yes   ☐ no".
import { anyOf } from "../../text/plain";
import { isThai } from "../../text/thai";
import { datesIn } from "../dates";
import { wordsFor } from "../patterns/patterns";
import { isLabel, isUnit } from "../person/details";
import { type Cell, type Line, lookOf, withText, wordsOf } from "./line";

const EMPTY = "☐";
const TICKED = /[☑☒]/;
const BOX = /[☐☑☒]/;
const BOXES = /[☐☑☒]/g;
const OPENS_WITH_BOX = /^[☐☑☒]/;
const HAS_SEVERAL = /^[☐☑☒].*[☐☑☒]/;

/** Boxes that are all alike are bullets. */
export const hasTicks = (texts: readonly string[]): boolean =>
  texts.some((text) => text.includes(EMPTY)) && texts.some((text) => TICKED.test(text));

/** What somebody cannot do or never had is nothing that they tell of themselves. */
const DENIED = new RegExp(` (?:${anyOf(wordsFor("denials"))})$`, "i");

interface Answers {
  /** With the answers that hold behind their questions, and without the others. */
  lines: Line[];
  /** Questions of the form that say nothing of the person. */
  idle: Line[];
}

export function withTicksRead(given: readonly Line[]): Answers {
  if (!hasTicks(given.flatMap(({ cells }) => cells.map(({ text }) => text)))) return { lines: [...given], idle: [] };
  const lines: Line[] = [];
  const idle: Line[] = [];
  const ends = given.filter((line, at) => isEndOfOther(line, given[at - 1]));
  idle.push(...ends);
  for (const fields of given
    .filter((line) => !ends.includes(line))
    .map(withBoxesBefore)
    .map(fieldsApart))
    for (const [at, field] of fields.entries()) {
      const isTicked = field.cells.some(({ text }) => BOX.test(text));
      // "English   ☑ good ☐ fair   ☐ good ☑ fair": a column for speaking, and one for writing.
      const filled = field.cells.filter(({ text }) => text !== "-");
      const lists = filled.filter(({ text }) => HAS_SEVERAL.test(text));
      // "☑ gas ☑ arc   ☑ spot ☑ laser" is one list, however far apart its answers stand.
      const areColumns = new Set(lists.map(({ text }) => text.replace(BOXES, "☐"))).size < 2;
      const answers = lists.length + field.cells.length - filled.length;
      const read = answers > 1 && areColumns ? filled.map(tickedIn) : listsWhole(field.cells).reduce(answered, []);
      const line = isTicked ? { ...field, cells: read } : field;
      // The value of the last one may stand below it.
      const isEmpty = field.cells.length === 1 && at < fields.length - 1 && isLabel(wordsOf(field));
      const isIdle = isTicked ? DENIED.test(wordsOf(line)) : isEmpty;
      (isIdle ? idle : lines).push(line);
    }
  return { lines, idle };
}

/** "☐ not yet" at the end of a row, and "served" below it, where the page's width cut what does not hold. */
function isEndOfOther({ cells: [cell, ...beside] }: Line, above: Line | undefined): boolean {
  const last = above?.cells.at(-1);
  const isCut = last?.lineEnd !== undefined && last.lineEnd !== "over" && cell?.drawn === (last.drawn ?? 0) + 1;
  return isCut && !beside.length && /☐[^☐☑☒]+$/.test(last.text) && !BOX.test(cell?.text ?? "");
}

/** Behind the last answer stands the next question, where a value follows: Thai sets no space within "ไม่ได้". */
function withQuestionApart(cell: Cell, next: Cell | undefined): Cell[] {
  const [, answers, question] = /^(.*[☐☑☒] ?[^ ☐☑☒]+) ([^☐☑☒]+)$/.exec(cell.text) ?? [];
  if (!answers || !question || !isThai(question) || !next || lookOf(next) === lookOf(cell)) return [cell];
  return [withText(cell, answers), withText(cell, question)];
}

/** The form has one type and what was filled in another: each field of a row is a line of its own. */
function fieldsApart(line: Line): Line[] {
  const look = lookOf(line.cells[0]);
  // "**Buyer**   **Okapi Ltd**   2019 – 2022" is a job, and no row of fields.
  const isJob = datesIn(wordsOf(line)).some(({ isRange }) => isRange);
  if (isJob || line.cells.every((cell) => lookOf(cell) === look)) return [line];
  const fields: Cell[][] = [];
  for (const cell of line.cells.flatMap((cell, at) => withQuestionApart(cell, line.cells[at + 1]))) {
    const field = fields.at(-1);
    const value = field?.[1] && field.at(-1);
    if (!field || (lookOf(cell) === look && !isUnit(cell.text))) fields.push([cell]);
    else if (value && (isUnit(cell.text) || cell.x - value.end < cell.size))
      field.splice(-1, 1, { ...withText(value, `${value.text} ${cell.text}`), end: cell.end });
    else field.push(cell);
  }
  return fields.map((cells) => ({ ...line, cells }));
}

/** "English   good ☐   fair ☑": the boxes stand behind their answers where one ends the row and none begins an answer. */
function withBoxesBefore(line: Line): Line {
  const answers = line.cells.filter(({ text }) => BOX.test(text));
  const areBehind = answers.length > 0 && answers.every(({ text }) => /^[^☐☑☒].*[☐☑☒]$/.test(text));
  if (!areBehind || answers.at(-1) !== line.cells.at(-1)) return line;
  const turned = (cell: Cell) => {
    // "English good ☐ fair ☑": one cell has the question too.
    const [, question = "", rest = cell.text] =
      cell === line.cells[0] ? (/^([^☐☑☒]+[ :])([^ ☐☑☒]+ ?[☐☑☒].*)$/.exec(cell.text) ?? []) : [];
    return withText(cell, question + rest.replace(/([^☐☑☒]*[^☐☑☒ ]) ?([☐☑☒]) ?/g, "$2 $1 ").trim());
  };
  return { ...line, cells: line.cells.map((cell) => (answers.includes(cell) ? turned(cell) : cell)) };
}

const listsWhole = (cells: readonly Cell[]): Cell[] =>
  cells.reduce<Cell[]>((whole, cell) => {
    const last = whole.at(-1);
    if (last && [last, cell].every(({ text }) => OPENS_WITH_BOX.test(text)))
      whole.splice(-1, 1, { ...withText(last, `${last.text} ${cell.text}`), end: cell.end });
    else whole.push(cell);
    return whole;
  }, []);

const tickedAmong = (parts: readonly string[]) =>
  parts
    .filter((part) => TICKED.test(part))
    .map((part) => part.replace(TICKED, "").trim())
    .join(", ");

const tickedIn = (cell: Cell): Cell =>
  OPENS_WITH_BOX.test(cell.text) ? withText(cell, tickedAmong(cell.text.split(/(?=[☐☑☒])/)) || "-") : cell;

function answered(before: Cell[], cell: Cell): Cell[] {
  const [question = "", ...answers] = cell.text.split(/(?=[☐☑☒])/);
  const parts = OPENS_WITH_BOX.test(question) ? [question, ...answers] : answers;
  const own = parts === answers ? question.trim() : "";
  if (!parts.length) return [...before, cell];
  const last = own ? withText(cell, own) : before.at(-1);
  const others = own ? before : before.slice(0, -1);
  const ticked = tickedAmong(parts);
  // Where questions have a type of their own, the answer stands beside its question like any other value.
  if (!own && ticked && last?.size && lookOf(last) !== lookOf(cell)) return [...before, withText(cell, ticked)];
  // "Welding: gas, arc"
  const text = [last?.text, ticked]
    .filter(Boolean)
    .join(ticked.includes(", ") && !last?.text.endsWith(":") ? ": " : " ");
  return text ? [...others, { ...withText(last ?? cell, text), end: cell.end }] : others;
}
