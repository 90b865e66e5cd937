// Whether a text goes on in the next line. Most files tell it: browsers and word processors tag each text as a whole, and
// some of the latter write the space at which they cut a line.
import type { LineEnd } from "../contract/print";
import type { Drawing } from "../reading/print/borders";
import type { PdfTextItem } from "../reading/print/pdf-lines";
import { drawnSpaces } from "./drawn-spaces";
import { isText, type PdfMark } from "./spoken-texts";

/** These end a paragraph without a space. */
const WRITES_SPACES = /LibreOffice|OpenOffice/;
/** Behind such a letter, and in an address that has no room, a line may be cut without one. */
const CUT_ANYWHERE = /[-–—/\u0e00-\u0e7f]$|^\S+[@/]\S*$/;

interface Written {
  item: PdfTextItem;
  /** Names the text that it is a part of. */
  id: string | undefined;
  isBeforeSpace: boolean;
}

/** The items of a page, the last one of each line with how it ends. */
export function withLineEnds(
  items: readonly (PdfTextItem | PdfMark)[],
  drawing: Drawing | undefined,
  program: string,
): (PdfTextItem | PdfMark)[] {
  const written = writtenIn(items, drawing);
  const endOf = WRITES_SPACES.test(program) && drawing ? endBySpace : endByTags;
  const isLast = ({ item }: Written, next: Written | undefined) => !next || !areBeside(item, next.item);
  // Word processors write a hyphen of their own like the owner's; browsers, which write no space there either, do not.
  const writesSpaces = written.some((one, at) => one.isBeforeSpace && isLast(one, written[at + 1]));
  const ends = new Map<unknown, LineEnd | undefined>();
  for (const [at, one] of written.entries()) {
    const next = written[at + 1];
    if (!isLast(one, next)) continue;
    const end = endOf(one, next);
    ends.set(one.item, end === "cut" && writesSpaces && one.item.str.endsWith("-") ? "tight" : end);
  }
  return items.map((item) => {
    const lineEnd = ends.get(item);
    return lineEnd ? { ...item, lineEnd } : item;
  });
}

function endBySpace({ item: { str }, isBeforeSpace }: Written): LineEnd {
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
  const isBeforeSpace = drawing ? spacesIn(drawing) : () => false;
  const open: (string | undefined)[] = [];
  return items.flatMap((item) => {
    if (isText(item)) return item.str.trim() ? { item, id: open.at(-1), isBeforeSpace: isBeforeSpace(item) } : [];
    if (item.type.startsWith("begin")) open.push(item.id ?? open.at(-1));
    else open.pop();
    return [];
  });
}

/** In letter heights, around the end of a text. */
const [BEFORE_END, BEHIND_END, BESIDE_LINE] = [0.15, 0.4, 0.1];

/** Tells whether the page writes a space behind a text. */
function spacesIn(drawing: Drawing): (item: PdfTextItem) => boolean {
  const spaces = drawnSpaces(drawing);
  return ({ transform: [, , , scale = 0, left = 0, bottom = 0], width = 0 }) => {
    const [size, end] = [Math.abs(scale), left + width];
    return spaces.some(
      ({ x, y }) =>
        Math.abs(y - bottom) < BESIDE_LINE * size && x > end - BEFORE_END * size && x < end + BEHIND_END * size,
    );
  };
}
