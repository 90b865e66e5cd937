/*
 * Checks withLineEnds on pages made from plain strings. For each string endsOf builds a text item
 * and, through actsFor, the acts that draw it at the same place; marks are passed on as they are,
 * and the line ends of the texts are read back.
 */
import { expect, test } from "vitest";
import type { PdfTextItem } from "../reading/print/pdf-lines";
import { withLineEnds } from "./line-ends";
import { isText, type PdfMark } from "./spoken-texts";

const [SETS_PLACE, SETS_FONT, SHOWS_TEXT] = [42, 37, 44];

/** Thai fonts often lack the space: then the page draws those of a line first, in another font. */
function actsFor(line: string, y: number): [number, unknown][] {
  // 500 thousandths of a height of 10 make 5 a letter, the same width that endsOf gives its items.
  // If the two differed, a drawn space would not stand at the end of its text.
  const glyphs = [...line].map((unicode) => ({ unicode, width: 500 }));
  // Both passes start at the same place, and -500 stands for each glyph left to the other: a
  // negative number moves 5 to the right, as the glyph would.
  const parts = /[\u0e00-\u0e7f]/.test(line)
    ? [true, false].map((isSpace) => glyphs.map((glyph) => ((glyph.unicode === " ") === isSpace ? glyph : -500)))
    : [glyphs];
  return parts.flatMap((part): [number, unknown][] => [
    [SETS_FONT, ["Plain", 10]],
    [SETS_PLACE, [[1, 0, 0, 1, 40, y]]],
    [SHOWS_TEXT, [part]],
  ]);
}

/** A page with these lines, each as it is drawn. */
function endsOf(program: string, lines: readonly (string | PdfMark)[]) {
  // The text loses its closing space, as a reader of pages would drop it, so only the drawing
  // still tells of it.
  const items = lines.map((line, at): PdfTextItem | PdfMark =>
    typeof line === "string"
      ? { str: line.trimEnd(), width: 5 * line.trimEnd().length, transform: [10, 0, 0, 10, 40, 700 - 12 * at] }
      : line,
  );
  const acts = lines.flatMap((line, at) => (typeof line === "string" ? actsFor(line, 700 - 12 * at) : []));
  const drawing = { fnArray: acts.map(([act]) => act), argsArray: acts.map(([, given]) => given) };
  return withLineEnds(items, drawing, program)
    .filter(isText)
    .map(({ lineEnd }) => lineEnd);
}

test("the file tells which lines go on: by the space where one was cut, or by one tag around both", () => {
  const office = ["Choir, old ", "postcards", "Bern, 2013 (evenings)", "ดูแลสวน ", "ตัดหญ้า", "ซ่อม ปั๊ม"];
  expect(endsOf("LibreOffice 24.2", office)).toEqual(["space", "over", "over", "space", "tight", "tight"]);

  const tagged = (id: string, ...lines: string[]) => [
    { type: "beginMarkedContentProps", tag: "P", id },
    ...lines,
    { type: "endMarkedContent" },
  ];
  // "Choir, old" and "postcards" share an id, so the line was cut; "Bern" has another, so the text
  // before it is over. "Page 1" has none, which leaves the end of "Bern" open.
  const page = [...tagged("1", "Choir, old", "postcards"), ...tagged("2", "Bern"), "Page 1"];
  expect(endsOf("Skia/PDF", page)).toEqual(["cut", "over", undefined, undefined]);
  expect(endsOf("pdfTeX", ["Choir, old ", "postcards"])).toEqual([undefined, undefined]);
});
