/*
 * Builds a small table out of painted paths and placed texts, and checks the lines it is read as.
 * The texts get their cells first, then become print, then lines, so the test covers the whole way
 * and not the borders alone.
 */
import { expect, test } from "vitest";
import { type Drawing, withBorderedCells } from "./borders";
import type { PdfTextItem } from "./pdf-lines";
import { linesOfPrint } from "./print-lines";
import { printOf } from "./runs";

const [TRANSFORMS, DRAWS_PATH, STROKES, FILLS] = [12, 91, 20, 22];

/** Lines from one place to another, some drawn as thin boxes, at half their size. */
function drawn(borders: readonly [x: number, y: number, toX: number, toY: number][]): Drawing {
  // Places are doubled because the matrix below halves them: 50 is written as 100. A box 1 thick
  // comes out at 0.5, thin enough for a single border.
  const paths = borders.map(([x, y, toX, toY], at) =>
    at % 2
      ? [STROKES, [Float32Array.of(0, 2 * x, 2 * y, 1, 2 * toX, 2 * toY)]]
      : [FILLS, [Float32Array.of(0, 2 * x, 2 * y, 1, 2 * toX + 1, 2 * y, 1, 2 * toX + 1, 2 * toY + 1, 4)]],
  );
  return {
    fnArray: [TRANSFORMS, ...paths.map(() => DRAWS_PATH)],
    argsArray: [[0.5, 0, 0, 0.5, 0, 0], ...paths],
  };
}

const item = (x: number, y: number, str: string): PdfTextItem => ({
  str,
  transform: [10, 0, 0, 10, x, y],
  width: str.length * 5,
  fontName: "plain",
});

test("between borders a date in the middle of its row belongs to all that was done there", () => {
  const heights = [700, 660, 600, 580];
  const drawing = drawn([
    ...heights.map((y): [number, number, number, number] => [50, y, 450, y]),
    ...[50, 150, 450].map((x): [number, number, number, number] => [x, 580, x, 700]),
  ]);
  // The last text runs across the border at 150. That is 1 of 8, or 0.125, under MOST_CROSSED;
  // with fewer than seven texts the borders would be ignored.
  const items = [
    item(55, 676, "2002–2009"),
    item(155, 683, "Dairyman, Alder Farm"),
    item(155, 669, "In winter ski lift"),
    item(55, 626, "2009 to now"),
    item(155, 640, "Farmer, Kestrel Farm"),
    item(155, 626, "Milked 58 cows"),
    item(155, 612, "Trained apprentices"),
    // What stands close to the border comes as one text.
    item(55, 586, "since early summer Grows hops"),
  ];
  const [page = []] = withBorderedCells([{ items, drawing }], (text): text is PdfTextItem => "str" in text);
  const rows = linesOfPrint(printOf([page]) ?? []).lines.map(({ cells }) => cells.map(({ text }) => text));
  // By height "2009 to now" at 626 is level with "Milked 58 cows", yet it belongs beside the first
  // line of its row, at 640.
  expect(rows).toEqual([
    ["2002–2009", "Dairyman, Alder Farm"],
    ["In winter ski lift"],
    ["2009 to now", "Farmer, Kestrel Farm"],
    ["Milked 58 cows"],
    ["Trained apprentices"],
    ["since early summer", "Grows hops"],
  ]);
});
