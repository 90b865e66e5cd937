/*
 * Runs `atsReadPdf` on pages built by hand, with a plain object in place of the PDF library. Runs
 * of text with a position are stacked into pages, `reader` wraps those in the shape that
 * `getDocument` returns, and `read` passes them through the whole path. The row test and the Thai
 * test go past it and call `atsLinesOf` and `withSpokenTexts` directly. Heights count upwards from
 * the foot of an 800 high page, so a larger y is read earlier.
 */
import { expect, test } from "vitest";
import { atsLinesOf, type PdfTextItem } from "../reading/print/pdf-lines";
import { atsReadPdf, type PdfReader } from "./pdf-text";
import { type PdfMark, withSpokenTexts } from "./spoken-texts";

const WIDTH = 600;
const HEIGHT = 800;

/**
 * Without a width of its own, a run gets 5 units per character: the 25 characters of the default
 * line in `column` make it 125 wide. Gaps in the tests follow from that, so a longer text also
 * narrows the space after it.
 */
function item(str: string, x: number, y: number, { h = 10, w = str.length * 5, fontName = "f1" } = {}): PdfTextItem {
  return { str, transform: [h, 0, 0, h, x, y], width: w, height: h, fontName };
}

/** Lines from the top of the body downwards, one text each. */
function column(count: number, x: number, text = "One line of ordinary text"): PdfTextItem[] {
  return Array.from({ length: count }, (_, i) => item(text, x, 700 - 20 * i));
}

function reader(pages: (PdfTextItem | PdfMark)[][], info: unknown = {}): PdfReader {
  // Neither `destroy` nor `getOperatorList` is offered. Both are optional to `atsReadPdf`, so no
  // page has a drawing here and spaced letters are left alone.
  return {
    getDocument: () => ({
      promise: Promise.resolve({
        numPages: pages.length,
        // Pages are numbered from 1, the array from 0.
        getPage: async (number) => ({
          getViewport: () => ({ width: WIDTH, height: HEIGHT }),
          getTextContent: async () => ({
            items: pages[number - 1] ?? [],
            styles: { icons: { fontFamily: "FontAwesome" }, f1: { fontFamily: "sans-serif" } },
          }),
        }),
        getMetadata: async () => {
          // An `Error` given as info stands for metadata that cannot be read.
          if (info instanceof Error) throw info;
          return { info };
        },
        getData: async () => new Uint8Array(),
      }),
    }),
  };
}

const read = (pages: (PdfTextItem | PdfMark)[][], info?: unknown) => atsReadPdf(new Uint8Array(), reader(pages, info));

test("runs join into rows by height and into segments by distance", () => {
  const textOf = (...items: PdfTextItem[]) => atsLinesOf(items, HEIGHT).map(({ text }) => text);
  // The heights differ by 1.5 although one run is far smaller; they still share a row.
  expect(textOf(item("small", 0, 100, { h: 3 }), item("beside", 30, 101.5))).toEqual(["small beside"]);
  // At letter height 10, runs 4 apart are one row and runs 5 apart are two.
  expect(textOf(item("a", 0, 100), item("b", 10, 96))).toEqual(["a b"]);
  expect(textOf(item("a", 0, 100), item("b", 10, 95))).toEqual(["a", "b"]);
  // The first run ends at 20. A gap of 17 gives one space, a gap of 18 gives three, and three
  // spaces are where `segmentsOf` later splits a line.
  expect(textOf(item("near", 0, 100, { w: 20 }), item("run", 37, 100))).toEqual(["near run"]);
  expect(textOf(item("far", 0, 100, { w: 20 }), item("run", 38, 100))).toEqual(["far   run"]);
  // Touching runs join without a space, and the blank at the end is dropped.
  expect(textOf(item("spl", 0, 100, { w: 15 }), item("it", 15, 100), item(" ", 30, 100))).toEqual(["split"]);
});

test("pages are read from top to bottom, and empty ones counted", async () => {
  const { text, lines, pages, layout } = await read([[item("second", 0, 300), item("first", 0, 600)], []]);
  expect({ text, lines, pages }).toEqual({ text: "first\nsecond", lines: ["first", "second"], pages: 2 });
  // The 11 characters are 5 + 6 without the line break. So little text leaves the first page
  // counted as empty too.
  expect(layout).toMatchObject({ pages: 2, emptyPages: 2, chars: 11 });
  // Both second pages hold one short line after a full page; only the one with nothing but a page
  // number at its foot counts as empty.
  const runsOver = await read([column(9, 40), [item("Leipzig, den 3. Mai", 40, 700)]]);
  const isScanned = await read([column(9, 40), [item("Page 2", 40, 20)]]);
  expect([runsOver, isScanned].map((pdf) => pdf.layout.emptyPages)).toEqual([0, 1]);
});

test("Thai signs that were only drawn come from what the file says beside them", async () => {
  // Two spans, but only the first carries an `ActualText`. So the first drawn "(" is replaced and
  // "(2)" stays. In the last case the page has one span against the file's two, and nothing is
  // replaced.
  const file = "1 0 obj <<>> stream\n/Span<</ActualText<feff0e32>>>\nBDC /Span /MC0 BDC\nendstream";
  const begin = { type: "beginMarkedContentProps", tag: "Span" };
  const end = { type: "endMarkedContent" };
  const marked = [item("ป", 0, 0), begin, item("(", 5, 0), end, item("ง", 10, 0), begin, item("(2)", 15, 0), end];
  const textOf = async (marks: typeof marked) => {
    const [items] = await withSpokenTexts([marks], async () => new TextEncoder().encode(file));
    return items?.map(({ str }) => str).join("");
  };
  expect(await textOf(marked)).toBe("ปาง(2)");
  // Where the glyph reads as a blank, that comes after the mark, and together with a space that follows.
  const blank = (x: number, width: number) => ({ ...item(" ", x, 0), width });
  const asBlank = [
    item("ม", 0, 0),
    begin,
    end,
    blank(5, 8),
    item("3", 13, 0),
    begin,
    item("(", 20, 0),
    end,
    blank(25, 3),
  ];
  expect(await textOf(asBlank)).toBe("มา 3( ");
  // Which note belongs to which text can no longer be told.
  expect(await textOf(marked.slice(0, 5))).toBe("ป(ง");
});

test("a bullet that is drawn and tagged stands before its text, and not in what a simple extractor gets", async () => {
  const mark = (tag: string) => ({ type: "beginMarkedContentProps", tag });
  const end = { type: "endMarkedContent" };
  // The label closes with no text inside, which is what brings in the bullet. The label around
  // "2." has its text and gets none.
  const label = [mark("Lbl"), end, mark("Span")];
  const { text, pageItems } = await read([
    [...label, item("Cut waste", 40, 90), end, mark("Lbl"), item("2.", 25, 70), end, item("Led ten", 40, 70)],
  ]);
  // Runs marked `isDrawn` are filtered out before lines are made, so the bullet shows in
  // `pageItems` alone.
  expect(text).toBe("Cut waste\n2. Led ten");
  expect(pageItems[0]?.map(({ str }) => str)).toEqual(["•", "Cut waste", "2.", "Led ten"]);
});

test("columns show as split lines or as many lines far from the left edge", async () => {
  const columnPages = async (...items: PdfTextItem[]) => (await read([items])).layout.columnPages;
  expect(await columnPages(...column(6, 40), ...column(6, 300))).toBe(1);
  expect(await columnPages(...column(5, 40), ...column(5, 300))).toBe(0);
  // The lines moved to 200 take the heights of those left out at 40, so no row is split and the
  // total stays 20. Seven of 20 make a column, six do not.
  const sidebar = (inset: number) => [...column(20, 40).slice(inset), ...column(inset, 200)];
  expect(await columnPages(...sidebar(7))).toBe(1);
  expect(await columnPages(...sidebar(6))).toBe(0);
  // What stands beside dates goes on below, at its own edge.
  const dated = [40, 200].flatMap((x) => item(x === 40 ? "09/2004 – heute" : "Schlosser, Metallbau Thurner", x, 500));
  expect(await columnPages(...dated, ...sidebar(7))).toBe(0);
  // Headings in the middle of the page are no column.
  const centred = column(7, 200).map((line) => ({ ...line, width: WIDTH - 2 * 200 }));
  // These lines run from 200 to 400 on a page 600 wide, with equal margins on both sides.
  expect(await columnPages(...column(20, 40).slice(7), ...centred)).toBe(0);
});

test("edge bands, table rows and icons are counted by line", async () => {
  // Glyphs are counted singly, but fonts by name: two icons in one font give 2 and 1. The three
  // cells share a height and make one table line.
  const { layout } = await read([
    [
      item("mara@example.org", 40, 770),
      item("Page 1", 40, 20),
      item("\uE0B0", 40, 700, { fontName: "icons" }),
      item("\uE0B1", 60, 700, { fontName: "icons" }),
      ...[40, 200, 400].map((x) => item("cell", x, 600)),
    ],
  ]);
  expect(layout).toMatchObject({
    headerFooterLines: ["mara@example.org", "Page 1"],
    privateGlyphs: 2,
    iconFonts: 1,
    tableLines: 1,
  });
});

test("the résumé's id is read back when it is one", async () => {
  const uid = "0B5E7A4C-90D1-4E0B-8F57-1C2D3E4F5A6B";
  const stored = async (info: unknown) => (await read([[]], info)).resumeUid;
  // Blanks are trimmed and letters lowered before the pattern is tried, which knows lower case
  // only.
  expect(await stored({ Custom: { ZelmoraResumeId: ` ${uid} ` } })).toBe(uid.toLowerCase());
  expect(await stored({ Custom: { ZelmoraResumeId: "draft" } })).toBeNull();
  expect(await stored({ Custom: { ZelmoraResumeId: 7 } })).toBeNull();
  expect(await stored({})).toBeNull();
  expect(await stored(new Error("broken"))).toBeNull();
});

test("a file that does not open fails with the reader's own error", async () => {
  // The rejection passes through the `finally` block unchanged, and `whyUnopened` looks for
  // "password" in just such a message.
  const locked: PdfReader = { getDocument: () => ({ promise: Promise.reject(new Error("No password given")) }) };
  await expect(atsReadPdf(new ArrayBuffer(8), locked)).rejects.toThrow("No password given");
});

test("a book is told by its true length, though not read to its end", async () => {
  // Reading stops after 300 pages of one line each, while `layout.pages` is set from `numPages`
  // afterwards.
  const { layout, lines } = await read(Array.from({ length: 1_000 }, () => column(1, 50)));
  expect(layout.pages).toBe(1_000);
  expect(lines.length).toBeLessThan(1_000);
});
