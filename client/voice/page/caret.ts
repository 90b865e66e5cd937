import { clamp } from "../../../core/clamp";
import { element } from "../../common/element";
import { type TextField, windowOf } from "./elements";
import { type Point, zmvLocalPoint } from "./geometry";

/** What decides where the letters of a field stand. */
// biome-ignore format: a list to read
const COPIED_STYLES = [
  "box-sizing", "padding", "border", "font", "letter-spacing", "line-height", "text-align",
  "text-indent", "text-transform", "word-spacing", "word-break",
];

interface Caret {
  node: Node;
  offset: number;
}

/** The place between two letters at a point of a document. Browsers have two names for it. */
function caretAt(page: Document, { x, y }: Point): Caret | null {
  const position = page.caretPositionFromPoint?.(x, y);
  if (position) return { node: position.offsetNode, offset: position.offset };
  const range = page.caretRangeFromPoint?.(x, y);
  return range ? { node: range.startContainer, offset: range.startOffset } : null;
}

/**
 * The place between two letters of a field at a point of the page. A browser does not tell it for fields, so it is
 * read from the same text laid over the field for a moment.
 */
export function zmvCaretIndexAt(field: TextField, point: Point): number {
  const page = field.ownerDocument;
  const { left, top, width, height } = field.getBoundingClientRect();
  const style = windowOf(field).getComputedStyle(field);
  const mirror = element("div", { "aria-hidden": "true" }, field.value);
  for (const name of COPIED_STYLES) mirror.style.setProperty(name, style.getPropertyValue(name));
  Object.assign(mirror.style, {
    position: "fixed",
    left: `${left}px`,
    top: `${top}px`,
    width: `${width}px`,
    height: `${height}px`,
    margin: "0",
    whiteSpace: field.matches("textarea") ? "pre-wrap" : "pre",
    overflowWrap: "break-word",
    overflow: "hidden",
    opacity: "0.01",
    pointerEvents: "auto",
    zIndex: "2147483647",
  });
  page.body.append(mirror);
  mirror.scrollTo(field.scrollLeft, field.scrollTop);
  const caret = caretAt(page, zmvLocalPoint(field, point));
  mirror.remove();
  return caret && caret.node === mirror.firstChild ? clamp(caret.offset, 0, field.value.length) : 0;
}

/** The same in the text of a document, as an empty range. */
export function zmvRangeAtPoint(page: Document, point: Point): Range | null {
  const caret = caretAt(page, zmvLocalPoint(page.documentElement, point));
  if (!caret) return null;
  const range = page.createRange();
  range.setStart(caret.node, caret.offset);
  return range;
}
