// Kinds of elements. `instanceof` fails for those in a frame, because another window made them.

export type TextField = HTMLInputElement | HTMLTextAreaElement;

export const isTextField = (element: Element): element is TextField => element.matches("input, textarea");
export const isDropDown = (element: Element): element is HTMLSelectElement => element.matches("select");
export const isLink = (element: Element): element is HTMLAnchorElement => element.matches("a");
export const isFrame = (element: Element): element is HTMLIFrameElement => element.matches("iframe");

export const isDisabled = (element: Element) => element.matches(':disabled, [aria-disabled="true"]');

export const windowOf = (element: Element) => element.ownerDocument.defaultView ?? window;

/** The frame that holds an element's document; null in the app's own page, whatever may frame that. */
export function frameAround(element: Element): Element | null {
  const view = windowOf(element);
  return view === window ? null : view.frameElement;
}

/** The document of a frame, unless it is none of ours to read. */
export const documentIn = (frame: Element): Document | null => (isFrame(frame) ? frame.contentDocument : null);

/** A drawing has no `click` of its own. */
export function press(element: Element): void {
  if ("click" in element && typeof element.click === "function") element.click();
  else element.dispatchEvent(new MouseEvent("click", { bubbles: true, cancelable: true }));
}

export function focusOn(element: Element): void {
  if ("focus" in element && typeof element.focus === "function") element.focus({ preventScroll: true });
}
