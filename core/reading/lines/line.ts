import type { LineEnd } from "../../contract/print";
import { isThai } from "../../text/thai";
import type { Passage } from "../reading";

/** Words in one font. Fonts are only told apart: most files do not say which is the bold one. */
export interface Span {
  text: string;
  font: number;
  /** Of its last words, where only a comma parts them from the first: "**Leave**, then bookkeeping". */
  lastFont?: number;
}

/** What a table says that a column of it holds; "other" is what no entry has a field for. */
export type Field = "title" | "organisation" | "place" | "dates" | "points" | "other";

/** Words of a line that stand together, apart from the others. Positions are points from the left edge. */
export interface Cell {
  text: string;
  x: number;
  end: number;
  /** 0 in plain text. */
  size: number;
  spans: Span[];
  field?: Field | undefined;
  lineEnd?: LineEnd | undefined;
  /** Its place in the order in which the file draws: mostly the order in which somebody wrote. */
  drawn?: number | undefined;
}

/** A line of a PDF or of plain text; later also the lines that a page's width cut, joined again. */
export interface Line {
  /** The bullet or number before it. */
  mark: string;
  cells: Cell[];
  /** The space above it, counted in empty lines. */
  gap: number;
  page: number;
  /** Counts up where another column begins. */
  column: number;
  from: number[];
  /** The head of an entry, with dates or without, wherever those of the others stand. */
  opensEntry?: boolean | undefined;
  /** Joined from lines that may be two points. */
  isUnsure?: boolean | undefined;
}

/** How cells stand apart in a text. */
export const CELL_GAP = "   ";

export function textOf({ cells }: Pick<Line, "cells">): string {
  return cells.map(({ text }) => text).join(CELL_GAP);
}

export function wordsOf({ cells }: Pick<Line, "cells">): string {
  return cells.map(({ text }) => text).join(" ");
}

export function passageOf(line: Line): Passage {
  return { text: wordsOf(line), from: line.from };
}

export const leftOf = ({ cells }: Line): number => cells[0]?.x ?? 0;
/** In points, from the left edge of the page. */
export const middleOf = ({ cells }: Line): number => ((cells[0]?.x ?? 0) + (cells.at(-1)?.end ?? 0)) / 2;
export const sizeOf = ({ cells }: Line): number => Math.max(0, ...cells.map(({ size }) => size));

/** Size and font of a cell's first words; "" in plain text. */
export function lookOf(cell: Cell | undefined): string {
  return cell?.size ? `${cell.size}/${cell.spans[0]?.font}` : "";
}

/** Its owner ended it there, and no page's width. */
export const endsItself = ({ cells }: Line): boolean => cells.at(-1)?.lineEnd === "over";

/** Beside its values a label has a type of its own; among tags side by side that may only be another script's. */
export function isSetLikeLabel([label, value, ...others]: readonly Cell[]): boolean {
  const isOtherScript = isThai(label?.text ?? "") !== isThai(value?.text ?? "");
  return lookOf(label) !== lookOf(value) && !(others.length && isOtherScript);
}

/** How its line ends is known of the text as it was printed only. */
export function withText<Any extends Cell>({ lineEnd, ...cell }: Any, text: string): Any {
  return { ...cell, text, spans: [{ text, font: cell.spans[0]?.font ?? 0 }] } as Any;
}

/** In points. */
const SAME_WIDTH = 3;

/** How wide the columns of a row are, if all have one width. */
export function widthOfColumns(row: readonly Pick<Cell, "x">[]): number {
  const widths = row.slice(1).map(({ x }, at) => x - (row[at]?.x ?? 0));
  const isOne = widths.length > 1 && Math.max(...widths) - Math.min(...widths) < SAME_WIDTH;
  return isOne ? Math.min(...widths) : 0;
}

/** The value that weighs most among the items. */
export function commonest<Item, Value>(
  items: readonly Item[],
  read: (item: Item) => Value,
  weigh: (item: Item) => number = () => 1,
): Value | undefined {
  const weights = new Map<Value, number>();
  for (const item of items) weights.set(read(item), (weights.get(read(item)) ?? 0) + weigh(item));
  return [...weights].sort(([, one], [, other]) => other - one)[0]?.[0];
}

export function groupsOf<Item, Key>(items: readonly Item[], keyOf: (item: Item) => Key): Map<Key, Item[]> {
  const groups = new Map<Key, Item[]>();
  for (const item of items) {
    const group = groups.get(keyOf(item));
    if (group) group.push(item);
    else groups.set(keyOf(item), [item]);
  }
  return groups;
}

/** The look of running text: that of the long cells. */
export function bodyLookOf(lines: readonly Line[]): string {
  const cells = lines.flatMap((line) => line.cells);
  return commonest(cells, lookOf, ({ text }) => text.length ** 2) ?? "";
}
