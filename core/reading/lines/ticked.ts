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
  for (const fields of given.map(fieldsApart))
    for (const [at, field] of fields.entries()) {
      const isTicked = field.cells.some(({ text }) => BOX.test(text));
      // "English   ☑ good ☐ fair   ☐ good ☑ fair": a column for speaking, and one for writing.
      const filled = field.cells.filter(({ text }) => text !== "-");
      const answers = filled.filter(({ text }) => HAS_SEVERAL.test(text)).length + field.cells.length - filled.length;
      const read = answers > 1 ? filled.map(tickedIn) : field.cells.reduce(answered, []);
      const line = isTicked ? { ...field, cells: read } : field;
      // The value of the last one may stand below it.
      const isEmpty = field.cells.length === 1 && at < fields.length - 1 && isLabel(wordsOf(field));
      const isIdle = isTicked ? DENIED.test(wordsOf(line)) : isEmpty;
      (isIdle ? idle : lines).push(line);
    }
  return { lines, idle };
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
  const text = [last?.text, tickedAmong(parts)].filter(Boolean).join(" ");
  return text ? [...others, { ...withText(last ?? cell, text), end: cell.end }] : others;
}
