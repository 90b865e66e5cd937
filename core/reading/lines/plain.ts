import { textOf } from "../../text/plain";
import { knownHeading } from "../sections/heading-words";
import { NO_LETTER, withoutSpacing, withWholeLetters } from "./letters";
import { CELL_GAP, type Cell, type Line } from "./line";
import { BULLET } from "./marks";

/** Plain text is measured as if it were set in a font of this width. */
export const CHARACTER_WIDTH = 5;
/** A longer line is read in pieces, so that no rule meets an endless one. */
const PIECE = /.{1,1000}(?!\S)|.{1000}/gs;
const CELL = /\S+(?: {1,2}\S+)*/g;
/** The bullets of word processors, under the codes of their symbol fonts. Other such codes are icons. */
const SYMBOL_BULLET = /^(\s*)[\uF0B7\uF0A7\uF0D8\uF0FC\uF076\uF0A8\uF06E\uF06C\uFFFD\u0088]\s*/u;

/** The lines of a plain text. Empty lines, indents and wide gaps are all the style that it has. */
export function linesOfText(text: string): Line[] {
  const lines: Line[] = [];
  textOf(text)
    .split("\f")
    .forEach((pageText, page) => {
      let gap = 0;
      for (const written of pageText.split("\n")) {
        const rows = (written.match(PIECE) ?? []).map(cellsOf).filter((cells) => cells.length);
        for (const cells of rows) {
          lines.push({ mark: "", cells, gap, page, column: 0, from: [] });
          gap = 0;
        }
        if (!rows.length) gap += 1;
      }
    });
  return lines;
}

function cellsOf(written: string): Cell[] {
  const line = withWholeLetters(written.replaceAll("\t", CELL_GAP))
    .replace(SYMBOL_BULLET, `$1${BULLET} `)
    .replace(NO_LETTER, CELL_GAP)
    .replace(/\*\*/g, "");
  // "Education  A levels": two spaces part a heading from what stands beside it.
  const whole = withoutSpacing(line).replace(/^(\S+) {2}(?=\S)/, (found, word) =>
    knownHeading(word) ? word + CELL_GAP : found,
  );
  return [...whole.matchAll(CELL)].map(({ 0: found, index }) => {
    const text = withoutSpacing(found).replace(/ {2}/g, " ");
    const [x, end] = [index * CHARACTER_WIDTH, (index + found.length) * CHARACTER_WIDTH];
    return { text, x, end, size: 0, spans: [{ text, font: 0 }] };
  });
}
