/*
 * Turns the positioned text of a print into lines, column after column. Parts repeated on later
 * pages are set aside first, then rows are built across the full width to find the furniture. The
 * boxes left over go through the table, job and level steps before they are split into columns,
 * and each column is made into lines on its own.
 */
import type { Print } from "../../contract/print";
import { furnitureIn } from "../lines/furniture";
import type { Line } from "../lines/line";
import { BULLET } from "../lines/marks";
import { withBorderedCellsOnTop } from "./bordered-rows";
import { type Box, boxesOf, rowsOf } from "./boxes";
import { columnsOf } from "./columns";
import { withAddressesWhole } from "./cut-addresses";
import { withCellsOnTop } from "./drawn-rows";
import { withJobRows } from "./job-rows";
import { withLabelsWhole } from "./label-columns";
import { withLevelsBeside } from "./levels";
import { withPairsBelow } from "./pairs";
import { withoutRepeatedParts } from "./repeated-parts";
import { rowsWithWholeCells } from "./stacks";
import { withTableRows } from "./tables";
import { withTickTablesRead } from "./tick-tables";

/**
 * Line distance as a multiple of text size that counts as no gap: at size 10 a drop of 12 gives
 * gap 0, a drop of 24 gives 1.
 */
const USUAL_LEADING = 1.2;

/** The lines of a PDF in reading order. Its furniture is taken out first, since a footer reaches across all columns. */
export function linesOfPrint(print: Print): { lines: Line[]; furniture: Line[] } {
  const { own, again } = withoutRepeatedParts(print);
  const rows = rowsOf(withLabelsWhole(withAddressesWhole(boxesOf(own))));
  const across = linesOf(rows, 0);
  const furniture = furnitureIn(across);
  const boxes = rows.filter((_, at) => across[at] && !furniture.has(across[at])).flat();
  const jobs = withJobRows(withPairsBelow(withTickTablesRead(withBorderedCellsOnTop(boxes))));
  const lines = columnsOf(withLevelsBeside(withTableRows(jobs.boxes))).flatMap((column, at) =>
    linesOf(rowsWithWholeCells(withCellsOnTop(column)), at),
  );
  // Repeated parts and job labels are handed back with the furniture, all as column 0.
  return { lines, furniture: [...furniture, ...linesOf([...rowsOf(boxesOf(again)), ...rowsOf(jobs.labels)], 0)] };
}

/**
 * Gives one line per row in the same order, because the furniture filter pairs rows and lines by
 * index. The gap is 0 for the first row and after a page change, where heights can't be compared.
 */
function linesOf(rows: readonly Box[][], column: number): Line[] {
  return rows.map((row, at) => {
    const [box, above] = [row[0], rows[at - 1]?.[0]];
    const size = Math.min(...row.map((cell) => cell.size));
    const gap = box && above?.page === box.page ? (above.y - box.y) / (USUAL_LEADING * size) - 1 : 0;
    // Fresh cells, so that adding a sign to the text below leaves the boxes unchanged.
    const cells = row.map(({ text, x, end, size, spans, lineEnd, drawn }) => ({
      ...{ text: text.trim(), x, end, size, spans, lineEnd, drawn },
    }));
    // A lone bullet in first place stays; later ones are dropped.
    const isAlone = (text: string, at: number) => at > 0 && text === BULLET;
    // "Python   • Java   •" above "Go": the last sign parts two items of one list.
    const [last, sign] = cells.slice(-2);
    // Here "• Java" becomes "• Java •" before the filter drops the lone sign.
    if (last?.text.startsWith(`${BULLET} `) && sign?.text === BULLET) last.text += ` ${BULLET}`;
    return {
      mark: "",
      cells: cells.filter(({ text }, at) => !isAlone(text, at)),
      gap,
      page: box?.page ?? 0,
      column,
      from: [],
    };
  });
}
