// Whether a text goes on in the next line. Most files tell it: browsers and word processors tag each text as a whole, and
// some of the latter write the space at which they cut a line.
import type { LineEnd } from "../contract/print";
import type { Drawing } from "../reading/print/borders";
import type { PdfTextItem } from "../reading/print/pdf-lines";
import { drawnTexts } from "../reading/print/spaced-letters";
import { isText, type PdfMark } from "./spoken-texts";

/** These end a paragraph without a space. */
const WRITES_SPACES = /LibreOffice|OpenOffice/;
/** Behind such a letter a line may be cut without one. */
const CUT_ANYWHERE = /[-–—/\u0e00-\u0e7f]$/;

interface Written {
  item: PdfTextItem;
  /** Names the text that it is a part of. */
  id: string | undefined;
  /** Unknown where its letters are drawn as others than they are written. */
  isBeforeSpace: boolean | undefined;
}

/** The items of a page, the last one of each line with how it ends. */
export function withLineEnds(
  items: readonly (PdfTextItem | PdfMark)[],
  drawing: Drawing | undefined,
  program: string,
): (PdfTextItem | PdfMark)[] {
  const written = writtenIn(items, drawing);
  const endOf = WRITES_SPACES.test(program) && drawing ? endBySpace : endByTags;
  const ends = new Map<unknown, LineEnd | undefined>();
  for (const [at, one] of written.entries()) {
    const next = written[at + 1];
    if (!next || !areBeside(one.item, next.item)) ends.set(one.item, endOf(one, next));
  }
  return items.map((item) => {
    const lineEnd = ends.get(item);
    return lineEnd ? { ...item, lineEnd } : item;
  });
}

function endBySpace({ item: { str }, isBeforeSpace }: Written): LineEnd | undefined {
  if (isBeforeSpace === undefined) return undefined;
  if (isBeforeSpace) return "space";
  return CUT_ANYWHERE.test(str) ? "tight" : "over";
}

function endByTags({ item, id, isBeforeSpace }: Written, next: Written | undefined): LineEnd | undefined {
  if (!next || id === undefined || next.id === undefined) return undefined;
  if (id === next.id) return isBeforeSpace ? "space" : "cut";
  // "**Driver**, Okapi Ltd" are two texts on one line, and may be cut between them.
  return item.fontName === next.item.fontName ? "over" : undefined;
}

function areBeside({ transform: [, , , size = 0, , y = 0] }: PdfTextItem, next: PdfTextItem): boolean {
  return Math.abs(y - (next.transform[5] ?? 0)) < Math.abs(size) / 2;
}

function writtenIn(items: readonly (PdfTextItem | PdfMark)[], drawing: Drawing | undefined): Written[] {
  const isBeforeSpace = drawing ? spacesIn(drawing) : () => undefined;
  const open: (string | undefined)[] = [];
  return items.flatMap((item) => {
    if (isText(item)) return item.str.trim() ? { item, id: open.at(-1), isBeforeSpace: isBeforeSpace(item.str) } : [];
    if (item.type.startsWith("begin")) open.push(item.id ?? open.at(-1));
    else open.pop();
    return [];
  });
}

/** So many letters a text may stand behind the one before it: some are drawn and never written. */
const FURTHEST = 200;
/** A page that is drawn so differently from its text tells nothing. */
const MOST_MISSED = 1_000;

const lettersIn = (text: string) => text.normalize("NFKC").replace(/\s/g, "");

/** Tells of one text after the other whether the page writes a space behind it. */
function spacesIn(drawing: Drawing): (text: string) => boolean | undefined {
  let letters = "";
  const spaces = new Set<number>();
  for (const text of drawnTexts(drawing)) {
    letters += lettersIn(text);
    if (/\s$/.test(text)) spaces.add(letters.length);
  }
  let end = 0;
  /** Letters of the texts since then that were not found. */
  let missed = 0;
  return (text) => {
    const own = lettersIn(text);
    const start = missed < MOST_MISSED ? letters.slice(end, end + missed + own.length + FURTHEST).indexOf(own) : -1;
    if (start < 0) {
      missed += own.length;
      return undefined;
    }
    end += start + own.length;
    missed = 0;
    return spaces.has(end);
  };
}
