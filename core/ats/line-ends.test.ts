import { expect, test } from "vitest";
import type { PdfTextItem } from "../reading/print/pdf-lines";
import { withLineEnds } from "./line-ends";
import { isText, type PdfMark } from "./spoken-texts";

const SHOWS_TEXT = 44;

/** A page with these lines, each as it is drawn. */
function endsOf(program: string, lines: readonly (string | PdfMark)[]) {
  const items = lines.map((line, at): PdfTextItem | PdfMark =>
    typeof line === "string" ? { str: line.trimEnd(), transform: [10, 0, 0, 10, 40, 700 - 12 * at] } : line,
  );
  const drawn = lines.filter((line) => typeof line === "string");
  const drawing = {
    fnArray: drawn.map(() => SHOWS_TEXT),
    argsArray: drawn.map((line) => [[...line].map((unicode) => ({ unicode }))]),
  };
  return withLineEnds(items, drawing, program)
    .filter(isText)
    .map(({ lineEnd }) => lineEnd);
}

test("the file tells which lines go on: by the space where one was cut, or by one tag around both", () => {
  const office = ["Choir, old ", "postcards", "Bern, 2013 (evenings)", "ดูแลสวน ", "ตัดหญ้า", "ซ่อมปั๊ม"];
  expect(endsOf("LibreOffice 24.2", office)).toEqual(["space", "over", "over", "space", "tight", "tight"]);

  const tagged = (id: string, ...lines: string[]) => [
    { type: "beginMarkedContentProps", tag: "P", id },
    ...lines,
    { type: "endMarkedContent" },
  ];
  const page = [...tagged("1", "Choir, old", "postcards"), ...tagged("2", "Bern"), "Page 1"];
  expect(endsOf("Skia/PDF", page)).toEqual(["cut", "over", undefined, undefined]);
  expect(endsOf("pdfTeX", ["Choir, old ", "postcards"])).toEqual([undefined, undefined]);
});
