import { ATS_DATE, ATS_END, ATS_MONTHS } from "../dates";
import { anyOf } from "../text";
import { segmentsOf } from "./columns";

const UNFINISHED_RANGE = new RegExp(`${ATS_DATE}\\s*[-–—]\\s*(?:${anyOf(ATS_MONTHS)})?\\.?$`, "i");
const RANGE_END = new RegExp(`^${ATS_END}$`, "i");

/** Puts the rows of a table together again whose cells were wrapped, known by a date range that goes on below. */
export function joinTableRows(lines: readonly string[]): string[] {
  const rows: string[] = [];
  for (const line of lines) {
    const above = segmentsOf(rows.at(-1) ?? "");
    const dates = above.findIndex((cell) => UNFINISHED_RANGE.test(cell));
    const below = segmentsOf(line);
    const end = below.findIndex((piece) => RANGE_END.test(piece));
    if (dates < 0 || end < 0) rows.push(line);
    else if (above.length > 2) rows.splice(-1, 1, joinCells(above, below, dates, end).join("   "));
    else {
      // Beside a narrow column of dates the lines are whole.
      const [range, ...rest] = [`${above[dates]} ${below[end]}`, ...below.filter((_, i) => i !== end)];
      rows.splice(-1, 1, above.with(dates, range).join("   "), ...rest);
    }
  }
  return rows;
}

function joinCells(above: readonly string[], below: readonly string[], dates: number, end: number): string[] {
  const cells = [...above];
  const add = (cell: number, piece: string) => {
    cells[cell] = [cells[cell], piece].filter(Boolean).join(" ");
  };
  add(dates, below[end] ?? "");
  // Names wrap in the narrow cells; small letters go on with the sentence in the last one.
  const names = above.map((_, cell) => cell).filter((cell) => cell !== dates);
  for (const piece of below.filter((_, i) => i !== end)) {
    const next = names.shift() ?? above.length - 1;
    add(/^\p{Ll}/u.test(piece) ? above.length - 1 : next, piece);
  }
  return cells;
}
