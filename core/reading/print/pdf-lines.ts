import type { LineEnd } from "../../contract/print";

/** A run of text on a page, as PDF readers give it. Heights grow upwards from the bottom edge. */
export interface PdfTextItem {
  str: string;
  /** Six numbers: the fourth is the vertical scale, the last two the position of the baseline. */
  transform: number[];
  width?: number;
  height?: number;
  fontName?: string;
  /** A bullet that the page shows and its text lacks. */
  isDrawn?: boolean;
  /** Of a table with borders. */
  cell?: number;
  lineEnd?: LineEnd;
}

interface Placed {
  str: string;
  x: number;
  y: number;
  w: number;
  h: number;
  font: string;
}

interface PdfSegment {
  x: number;
  end: number;
  text: string;
}

export interface PdfLine {
  y: number;
  h: number;
  /** Distance of the baseline from the top edge of the page. */
  top: number;
  /** Runs that stand clearly apart, left to right. */
  segs: PdfSegment[];
  text: string;
  fonts: string[];
}

const HEIGHT_UNKNOWN = 10;
const SEGMENT_GAP = 18;

/** Puts the runs of a page into lines, top to bottom and left to right. */
export function atsLinesOf(items: readonly PdfTextItem[], pageHeight: number): PdfLine[] {
  const placed = items
    .filter(({ str }) => str?.trim())
    .map(placedItem)
    .sort((a, b) => b.y - a.y || a.x - b.x);

  const rows: { y: number; h: number; items: Placed[] }[] = [];
  for (const item of placed) {
    const row = rows.find(({ y, h }) => Math.abs(y - item.y) <= Math.max(2, 0.45 * Math.min(h, item.h)));
    if (row) {
      row.items.push(item);
      row.h = Math.max(row.h, item.h);
    } else {
      rows.push({ y: item.y, h: item.h, items: [item] });
    }
  }

  return rows
    .sort((a, b) => b.y - a.y)
    .map(({ y, h, items }) => {
      const inOrder = items.sort((a, b) => a.x - b.x);
      const segs = segmentsOf(inOrder);
      const text = segs
        .map((seg) => seg.text.trim())
        .join("   ")
        .replace(/\s{4,}/g, "   ")
        .trim();
      return { y, h, top: pageHeight - y, segs, text, fonts: inOrder.map(({ font }) => font) };
    });
}

/** Readers give a zero character for a sign that the file maps to nothing. */
function placedItem({ str, transform, width, height, fontName }: PdfTextItem): Placed {
  const [, , , scale = 0, x = 0, y = 0] = transform;
  return {
    str: str.replaceAll("\0", ""),
    x,
    y,
    w: width ?? 0,
    h: Math.abs(scale) || height || HEIGHT_UNKNOWN,
    font: fontName ?? "",
  };
}

function segmentsOf(items: readonly Placed[]): PdfSegment[] {
  const segments: PdfSegment[] = [];
  for (const { str, x, w, h } of items) {
    const last = segments.at(-1);
    const gap = last ? x - last.end : Number.POSITIVE_INFINITY;
    if (last && gap < Math.max(SEGMENT_GAP, 1.6 * h)) {
      const space = gap > 0.15 * h && !/\s$/.test(last.text) ? " " : "";
      last.text += space + str;
      last.end = x + w;
    } else {
      segments.push({ x, end: x + w, text: str });
    }
  }
  return segments;
}
