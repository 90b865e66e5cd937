/*
 * Flattens the text items of all pages into one list, keeping their order and page index, with
 * places rounded to tenths and fonts as small numbers. Blank items are dropped before anything is
 * counted.
 */
import type { Print } from "../../contract/print";
import { LONGEST_RUN, MOST_RUNS } from "../../contract/print-limits";
import type { PdfTextItem } from "./pdf-lines";

const SIZE_UNKNOWN = 10;

const tenths = (value: number) => Math.round(value * 10) / 10;

/** What the reader needs of a PDF's text layer, small enough to send; undefined where the file is no résumé by its size. */
export function printOf(pages: readonly (readonly PdfTextItem[])[], mostRuns = MOST_RUNS): Print | undefined {
  const fonts = new Map<string | undefined, number>();
  const runs = pages.flatMap((items, page) =>
    items
      .filter(({ str }) => str.trim())
      .map(
        ({ str, transform: [, , lean = 0, scale = 0, x = 0, y = 0], width = 0, height, fontName, cell, lineEnd }) => {
          // A new font takes the count of those before it, so numbering starts at 0.
          const font = fonts.get(fontName) ?? fonts.size;
          fonts.set(fontName, font);
          // Text turned by a quarter has a scale of 0; its lean then gives the size.
          const size = Math.abs(scale) || Math.abs(lean) || height || SIZE_UNKNOWN;
          const place = { page, x: tenths(x), y: tenths(y), width: tenths(width), size: tenths(size) };
          return { text: str, ...place, font, ...(cell !== undefined && { cell }), ...(lineEnd && { lineEnd }) };
        },
      ),
  );
  return runs.length > mostRuns || runs.some(({ text }) => text.length > LONGEST_RUN) ? undefined : runs;
}
