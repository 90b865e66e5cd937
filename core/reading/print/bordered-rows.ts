// Rows of a table whose cells have borders.
import { groupsOf } from "../lines/line";
import { opensSection } from "../sections/heading-words";
import { rowOfCell } from "./borders";
import { type Box, type Changes, withChanges } from "./boxes";

/** From left to right, and each cell from top to bottom. */
type BorderedRow = Box[][];

/** Whole columns of a page can have borders too: a heading stands within such a cell, or above further text. */
const isColumn = (cell: readonly Box[]) => cell.length > 1 && cell.some(({ text }, at) => opensSection(text, at === 0));

export function borderedRowsIn(boxes: readonly Box[]): BorderedRow[] {
  const inCells = boxes.filter(({ cell }) => cell !== undefined);
  return [...groupsOf(inCells, ({ cell = 0 }) => rowOfCell(cell)).values()].flatMap((row) => {
    const cells = [...groupsOf(row, ({ cell }) => cell).values()]
      .map((cell) => cell.toSorted((one, other) => other.y - one.y || one.x - other.x))
      .sort(([one], [other]) => (one?.x ?? 0) - (other?.x ?? 0));
    return cells.some(isColumn) ? [] : [cells];
  });
}

/** "Master's degree | – | – | –": nothing was filled in. */
const isEmpty = ([, ...answers]: BorderedRow) =>
  answers.length > 0 && answers.flat().every(({ text }) => /^[-–—]$/.test(text));

/** Centred cells stand on the first line of their row. */
export function withBorderedCellsOnTop(boxes: readonly Box[]): Box[] {
  const moved: Changes = new Map();
  for (const cells of borderedRowsIn(boxes)) {
    const top = Math.max(...cells.map(([first]) => first?.y ?? 0));
    for (const cell of cells)
      for (const box of cell) moved.set(box, isEmpty(cells) ? null : { ...box, y: box.y + top - (cell[0]?.y ?? 0) });
  }
  return withChanges(boxes, moved);
}
