// A form prints every answer and ticks those that hold: "Driving licence   ☒ yes   ☐ no".
import { type Cell, type Line, withText } from "./line";

const EMPTY = "☐";
const TICKED = /[☑☒]/;

/** Boxes that are all alike are bullets. */
export const hasTicks = (texts: readonly string[]): boolean =>
  texts.some((text) => text.includes(EMPTY)) && texts.some((text) => TICKED.test(text));

/** The lines with the answers that hold behind their questions, and without the others. */
export function withTicksRead(lines: readonly Line[]): Line[] {
  if (!hasTicks(lines.flatMap(({ cells }) => cells.map(({ text }) => text)))) return [...lines];
  return lines.map((line) => ({ ...line, cells: line.cells.reduce(answered, []) }));
}

function answered(before: Cell[], cell: Cell): Cell[] {
  const [question = "", ...answers] = cell.text.split(/(?=[☐☑☒])/);
  const parts = /^[☐☑☒]/.test(question) ? [question, ...answers] : answers;
  const own = parts === answers ? question.trim() : "";
  const ticked = parts.filter((part) => TICKED.test(part)).map((part) => part.replace(TICKED, "").trim());
  if (!parts.length) return [...before, cell];
  const last = own ? withText(cell, own) : before.at(-1);
  const others = own ? before : before.slice(0, -1);
  const text = [last?.text, ticked.join(", ")].filter(Boolean).join(" ");
  return text ? [...others, { ...withText(last ?? cell, text), end: cell.end }] : others;
}
