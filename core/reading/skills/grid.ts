// "Laser alignment   Rigging   Lockout": skills side by side below a summary, without a heading of their own.
import { datesIn } from "../dates";
import { groupsOf, type Line, wordsOf } from "../lines/line";

const MOST_WORDS = 5;
const FEWEST_ITEMS = 4;

/**
 * A full stop or colon at the end, a sixth word or a date makes a text no item.
 */
const isItem = (text: string) =>
  /^[\p{L}\d]/u.test(text) && !/[.!?:;]$/.test(text) && text.split(" ").length <= MOST_WORDS && !datesIn(text).length;

export function gridBelow(lines: readonly Line[]): Line[] {
  const isShort = ({ mark, cells }: Line) => !mark && cells.every(({ text, size }) => size > 0 && isItem(text));
  const [first] = lines;
  // The column that opens with the first line is left out, as that is where the text above stands.
  const below = [...groupsOf(lines, ({ column }) => column).values()].filter((column) => column[0] !== first);
  const columns = below.filter((column) => column.length > 1 && column.every(isShort));
  const rows = lines.filter((line) => line !== first && line.cells.length > 1 && isShort(line));
  // Two columns of short lines go before rows, and a single row is no grid.
  const grid = columns.length > 1 ? columns.flat() : rows.length > 1 ? rows : [];
  const items = grid.flatMap(({ cells }) => cells).length;
  // Two rows of two just suffice, but only if a line with a space stays outside.
  return items >= FEWEST_ITEMS && lines.some((line) => !grid.includes(line) && wordsOf(line).includes(" ")) ? grid : [];
}
