import { datesIn } from "../dates";
import { type Line, withText } from "./line";

/** "Nov 2019 –" and "Nov 2019 – March": a narrow column of dates went on below. */
const CUT = /\d{4} ?(?:[-–—]|to|bis)(?: ?[\p{L}\p{M}.]{2,12})?$/u;
const LINES_BELOW = 2;

/** Moves the end of a date range up to its start. */
export function withWholeRanges(given: readonly Line[]): Line[] {
  const lines = [...given];
  for (const [at, line] of lines.entries()) {
    const start = line.cells.find(({ text }) => CUT.test(text));
    if (!start || endsInRange(start.text)) continue;
    for (const [after, below] of lines.slice(at + 1, at + 1 + LINES_BELOW).entries()) {
      const end = below.cells.find(({ text }) => text.length < 20 && endsInRange(`${start.text} ${text}`, text.length));
      if (!end) continue;
      const cells = line.cells.map((cell) => (cell === start ? withText(cell, `${start.text} ${end.text}`) : cell));
      lines[at] = { ...line, cells, from: [...line.from, ...below.from] };
      lines[at + 1 + after] = { ...below, cells: below.cells.filter((cell) => cell !== end) };
      break;
    }
  }
  return lines.filter(({ cells }) => cells.length);
}

/** The text ends in a closed range that is longer than its last `length` characters. */
function endsInRange(written: string, length = 0): boolean {
  const text = written.replace(/\)$/, "");
  const last = datesIn(text).at(-1);
  return last?.isRange === true && last.end === text.length && last.end - last.at > length + 1 && !/[-–—]$/.test(text);
}
