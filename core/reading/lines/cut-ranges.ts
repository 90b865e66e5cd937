import { anyOf } from "../../text/plain";
import { datesIn, isSince, withMonths } from "../dates";
import { wordsFor } from "../patterns/patterns";
import { joinedTexts } from "./hyphens";
import { type Cell, type Line, withText } from "./line";

/** "Nov 2019 –" and "Nov 2019 – March": a narrow column of dates went on below. */
const CUT = new RegExp(`\\d{4} ?(?:[-–—]|${anyOf(wordsFor("until"))})(?: ?[\\p{L}\\p{M}.]{2,12})?$`, "u");
const LINES_BELOW = 2;

/** Moves the end of a date range up to its start, and months to their years. */
export function withWholeRanges(given: readonly Line[]): Line[] {
  const lines = withMonthsAtYears(given);
  for (const [at, line] of lines.entries()) {
    const start = line.cells.find(({ text }) => CUT.test(text));
    if (!start || endsInRange(start.text)) continue;
    for (const [after, below] of lines.slice(at + 1, at + 1 + LINES_BELOW).entries()) {
      const end = below.cells.find(({ text }) => text.length < 20 && endsInRange(`${start.text} ${text}`, text.length));
      if (!end) continue;
      const cells = line.cells.map((cell) =>
        cell === start ? withText(cell, joinedTexts(start.text, end.text)) : cell,
      );
      lines[at] = { ...line, cells, from: [...line.from, ...below.from] };
      lines[at + 1 + after] = { ...below, cells: below.cells.filter((cell) => cell !== end) };
      break;
    }
  }
  return lines.filter(({ cells }) => cells.length);
}

/** The months stand in the next cell, or alone on the next line. */
function withMonthsAtYears(lines: readonly Line[]): Line[] {
  const whole: Line[] = [];
  for (const line of lines) {
    const above = whole.at(-1);
    const [months, ...others] = line.cells;
    const [years] = above?.cells ?? [];
    const moved = above && years && months && !others.length ? withMonths(years.text, months.text) : undefined;
    if (above && years && moved) {
      const cells = [withText(years, moved), ...above.cells.slice(1)];
      whole[whole.length - 1] = { ...above, cells, from: [...above.from, ...line.from] };
    } else whole.push({ ...line, cells: withMonthsBeside(line.cells) });
  }
  return whole;
}

/** "seit" and "2012" in a column that parts its words. */
const withSince = (word: string, date: string): string | undefined =>
  !/\s|\d/.test(word) && isSince(`${word} ${date}`) && datesIn(date)[0]?.at === 0 ? `${word} ${date}` : undefined;

/** "Summer 2017 –" and "2020", one below the other in one cell of a table */
const withEnd = (start: Cell, end: Cell): string | undefined =>
  start.x === end.x && CUT.test(start.text) && endsInRange(`${start.text} ${end.text}`, end.text.length)
    ? joinedTexts(start.text, end.text)
    : undefined;

function withMonthsBeside(cells: readonly Cell[]): Cell[] {
  return cells.reduce<Cell[]>((whole, cell) => {
    const last = whole.at(-1);
    const dates = last && (withMonths(last.text, cell.text) ?? withSince(last.text, cell.text) ?? withEnd(last, cell));
    if (last && dates) whole[whole.length - 1] = withText(last, dates);
    else whole.push(cell);
    return whole;
  }, []);
}

/** The text ends in a closed range that is longer than its last `length` characters. */
function endsInRange(written: string, length = 0): boolean {
  const text = written.replace(/[)\]]$/, "");
  const last = datesIn(text).at(-1);
  return last?.isRange === true && last.end === text.length && last.end - last.at > length + 1 && !/[-–—]$/.test(text);
}
