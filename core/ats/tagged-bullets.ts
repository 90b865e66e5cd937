// Browsers draw the bullets of a list instead of writing them. What stands there is tagged as an item's label all the
// same, so that its text can be given the bullet that people see.
import type { PdfTextItem } from "../reading/print/pdf-lines";
import { isText, type PdfMark } from "./spoken-texts";

const BULLET = "•";
/** In letter heights: how far before its text a bullet stands. */
const BEFORE_TEXT = 0.8;

const isWritten = (item: PdfTextItem | PdfMark): item is PdfTextItem => isText(item) && item.str.trim() !== "";

/** The items of a page with a bullet behind each label that holds no text. */
export function withTaggedBullets(items: readonly (PdfTextItem | PdfMark)[]): (PdfTextItem | PdfMark)[] {
  let isEmptyLabel = false;
  return items.flatMap((item, at) => {
    if (isWritten(item)) isEmptyLabel = false;
    if (isText(item)) return [item];
    const isDrawn = isEmptyLabel && item.type === "endMarkedContent";
    isEmptyLabel = item.tag === "Lbl";
    const text = isDrawn && items.slice(at, at + NEAR).find(isWritten);
    return text ? [item, bulletBefore(text)] : [item];
  });
}

/** Between a label and its text stand the marks that open the text, and blanks. */
const NEAR = 12;

/** The bullet that people see before a text. */
export function bulletBefore({ lineEnd, ...text }: PdfTextItem): PdfTextItem {
  const [a = 0, b = 0, c = 0, size = 0, x = 0, y = 0] = text.transform;
  const transform = [a, b, c, size, x - BEFORE_TEXT * Math.abs(size), y];
  return { ...text, str: BULLET, transform, width: Math.abs(size) / 2, isDrawn: true };
}
