import type { AtsLayout } from "../contract/ats";
import { datesIn } from "../reading/dates";
import type { PdfLine } from "../reading/print/pdf-lines";

export interface PdfPageText {
  width: number;
  height: number;
  lines: PdfLine[];
  /** Family names by font name, where the reader knows them. */
  families: Record<string, string | undefined>;
}

const EMPTY_PAGE_CHARS = 40;
const ICON_FONT = /awesome|icon|material|symbol|wingding|dingbat/i;
const PRIVATE_GLYPH = /[\uE000-\uF8FF\uFFFD]/g;

/** Counts what makes simple text extraction go wrong. */
export function layoutOf(pages: readonly PdfPageText[]): AtsLayout {
  const lines = pages.flatMap((page) => page.lines.map((line) => ({ ...line, page })));
  const sum = (counts: number[]) => counts.reduce((total, count) => total + count, 0);
  return {
    pages: pages.length,
    emptyPages: pages.filter((page, at) => charsOf(page.lines) < EMPTY_PAGE_CHARS && !endsText(page, pages[at - 1]))
      .length,
    columnPages: pages.filter(hasColumns).length,
    tableLines: lines.filter(({ segs }) => segs.length >= 3).length,
    headerFooterLines: lines
      .filter(({ top, y, page }) => top < 0.055 * page.height || y < 0.045 * page.height)
      .map(({ text }) => text),
    privateGlyphs: sum(lines.map(({ text }) => text.match(PRIVATE_GLYPH)?.length ?? 0)),
    iconFonts: lines.filter(({ fonts, page }) => fonts.some((font) => ICON_FONT.test(page.families[font] ?? font)))
      .length,
    chars: charsOf(lines),
  };
}

/** The last words of a text that ran onto one more page. Below a picture stands a page number at most. */
function endsText({ lines }: PdfPageText, before: PdfPageText | undefined): boolean {
  const words =
    lines
      .map(({ text }) => text)
      .join(" ")
      .match(/[\p{L}\p{M}]{3,}/gu) ?? [];
  return words.length > 1 && charsOf(before?.lines ?? []) >= EMPTY_PAGE_CHARS;
}

function charsOf(lines: readonly { text: string }[]): number {
  return lines.reduce((total, { text }) => total + text.length, 0);
}

/** Two columns show as lines split near the middle, a sidebar as many lines that start far from the left edge. */
function hasColumns({ width, lines }: PdfPageText): boolean {
  // Dates at the left are read before the text beside them, which goes on below.
  const isDated = ({ segs: [first] }: PdfLine) => datesIn(first?.text ?? "")[0]?.at === 0;
  const besideDates = new Set(lines.filter(isDated).map(({ segs }) => Math.round(segs[1]?.x ?? -1)));
  const split = lines.filter(
    ({ segs: [first, ...later] }) =>
      first &&
      first.text.trim().length >= 12 &&
      later.some(
        ({ x, text }) =>
          x > 0.28 * width && x < 0.68 * width && text.trim().length >= 18 && !besideDates.has(Math.round(x)),
      ),
  );
  if (split.length >= 6 || hasColumnAtRight(width, lines)) return true;
  const startOf = ({ segs: [first] }: PdfLine) => first?.x ?? 0;
  const leftmost = Math.min(...lines.map(startOf));
  // Headings may stand in the middle of the page.
  const isCentred = (line: PdfLine) =>
    Math.abs(startOf(line) + (line.segs.at(-1)?.end ?? 0) - width) < OFF_CENTRE * width;
  const inset = lines.filter(
    (line) =>
      startOf(line) - leftmost > 0.25 * width && !isCentred(line) && !besideDates.has(Math.round(startOf(line))),
  );
  return lines.length >= 15 && inset.length > 0.3 * lines.length;
}

const OFF_CENTRE = 0.02;
const LEAST_LINES_OF_COLUMN = 8;
const LEAST_LINES_ALONE = 3;

/** A narrow column at the right has an edge of its own, where lines begin beside the text and between its lines. */
function hasColumnAtRight(width: number, lines: readonly PdfLine[]): boolean {
  const columns = new Map<number, { lines: number; alone: number }>();
  for (const { segs } of lines) {
    for (const [at, { x, text }] of segs.entries()) {
      if (x < 0.5 * width || datesIn(text).length) continue;
      const { lines, alone } = columns.get(Math.round(x)) ?? { lines: 0, alone: 0 };
      columns.set(Math.round(x), { lines: lines + 1, alone: alone + (at ? 0 : 1) });
    }
  }
  return [...columns.values()].some(({ lines, alone }) => lines >= LEAST_LINES_OF_COLUMN && alone >= LEAST_LINES_ALONE);
}
