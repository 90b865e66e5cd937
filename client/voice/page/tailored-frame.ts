import { documentIn, frameAround, isFrame, windowOf } from "./elements";
import { inputEvent } from "./input-events";

const TAILORED_FRAMES = ".tl-paper iframe";
export const LONGEST_REPLACEMENT = 1_200;
const LONGEST_INSERTION = 1_000;

/** Whether an element belongs to the page of a tailored résumé. */
export const zmvTailoredFrame = (element: Element) => frameAround(element)?.matches(TAILORED_FRAMES) ?? false;

/** The tailored résumés inside a surface, each in its frame. */
export const tailoredFramesIn = (surface: Element) => [...surface.querySelectorAll<HTMLIFrameElement>(TAILORED_FRAMES)];

/** The whole page of a tailored résumé while it can be typed in. */
export const isEditableResume = (element: Element) =>
  element.matches('body[contenteditable="true"]') && zmvTailoredFrame(element);

/** The focused element, also when it stands in a frame of the surface. */
export function zmvActiveElement(surface: Element): Element | null {
  let active = document.activeElement;
  while (active && isFrame(active) && surface.contains(active)) {
    const page = documentIn(active);
    // Its texts are fields of one page.
    const within = active.matches(TAILORED_FRAMES) ? page?.body : page?.activeElement;
    if (!within) break;
    active = within;
  }
  return active;
}

/** What is marked in an element's document, when all of it lies inside the element. */
function selectionIn(body: Element): { selection: Selection | null; range: Range | null; isInside: boolean } {
  const selection = body.ownerDocument.getSelection();
  const range = selection?.rangeCount ? selection.getRangeAt(0) : null;
  return { selection, range, isInside: range !== null && body.contains(range.commonAncestorContainer) };
}

/** Puts a text in place of a range, with the caret after it, as if it had been typed. */
function write(body: Element, range: Range, text: string, inputType: string): string {
  const page = body.ownerDocument;
  const written = page.createTextNode(text);
  range.deleteContents();
  range.insertNode(written);
  range.setStartAfter(written);
  range.collapse(true);
  const selection = page.getSelection();
  selection?.removeAllRanges();
  selection?.addRange(range);
  body.dispatchEvent(inputEvent(windowOf(body), inputType, text));
  return text;
}

function refuseReading(body: Element): void {
  if (!isEditableResume(body)) throw new Error("The tailored preview is not in edit mode.");
}

/** Replaces what is marked in the tailored résumé. */
export function zmvReplaceEditableSelection(body: Element, replacement = ""): string {
  refuseReading(body);
  const { range, isInside } = selectionIn(body);
  if (!range || range.collapsed) throw new Error("Select text in the tailored resume first, then inspect it again.");
  if (!isInside) throw new Error("Select only text inside the tailored resume preview.");
  return write(body, range, replacement.slice(0, LONGEST_REPLACEMENT), "insertReplacementText");
}

/** Types at the caret of the tailored résumé, or at its end while the caret is elsewhere. */
export function zmvInsertEditableText(body: Element, text: string): string {
  refuseReading(body);
  const { range, isInside } = selectionIn(body);
  const place = range && isInside ? range : endOf(body);
  return write(body, place, text.slice(0, LONGEST_INSERTION), "insertText");
}

/** Of its last text: what stands behind that would not be saved. */
function endOf(body: Element): Range {
  const range = body.ownerDocument.createRange();
  range.selectNodeContents([...body.querySelectorAll(".page [contenteditable]")].at(-1) ?? body);
  range.collapse(false);
  return range;
}

/** Marks the whole tailored résumé. */
export function selectEditable(body: Element): void {
  body.ownerDocument.getSelection()?.selectAllChildren(body);
}

/** As the delete key does: what is marked goes. */
export function deleteEditableSelection(body: Element): void {
  const { range, isInside } = selectionIn(body);
  if (!range || range.collapsed || !isInside) return;
  range.deleteContents();
  body.dispatchEvent(inputEvent(windowOf(body), "deleteContentBackward", null));
}
