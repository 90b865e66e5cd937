import { frameAround, windowOf } from "./elements";

export interface Point {
  x: number;
  y: number;
}

/** Content may exceed its box by rounding alone. */
const ROUNDING_PX = 2;

/** Whether an element can be seen at all, scrolled out of sight or not. */
export function zmvVisible(element: Element): boolean {
  if (!element.isConnected) return false;
  const { display, visibility, opacity } = windowOf(element).getComputedStyle(element);
  if (display === "none" || visibility === "hidden" || opacity === "0") return false;
  const { width, height } = element.getBoundingClientRect();
  return width > 0 && height > 0;
}

/** Inside a part of the page, or inside a frame that stands there. */
export function zmvInsideSurface(surface: Element, element: Element): boolean {
  const frame = frameAround(element);
  return surface.contains(element) || (frame !== null && surface.contains(frame));
}

/** An element's box as the app's page sees it, also when a frame holds the element. */
export function zmvTopRect(element: Element): Omit<DOMRect, "x" | "y" | "toJSON"> {
  const { left, top, width, height } = element.getBoundingClientRect();
  const frame = frameAround(element);
  const origin = frame ? zmvTopRect(frame) : { left: 0, top: 0 };
  const box = { left: left + origin.left, top: top + origin.top, width, height };
  return { ...box, right: box.left + width, bottom: box.top + height };
}

/** A point of the app's page as the element's own document counts it. */
export function zmvLocalPoint(element: Element, { x, y }: Point): Point {
  const frame = frameAround(element)?.getBoundingClientRect();
  return frame ? { x: x - frame.left, y: y - frame.top } : { x, y };
}

/** The directions in which an element's content is larger than its box. */
export function overflowOf(element: Element) {
  return {
    vertical: element.scrollHeight > element.clientHeight + ROUNDING_PX,
    horizontal: element.scrollWidth > element.clientWidth + ROUNDING_PX,
  };
}

/** Overlays scroll by themselves; what stands in the page's flow scrolls with the page. */
export const scrollsWithPage = (surface: Element) => surface.closest(".app-shell") !== null;

export const pageScroller = () => document.scrollingElement ?? document.documentElement;

const SCROLLS = /^(?:auto|scroll|overlay)$/;

/** The root of a frame's document scrolls by itself unless its style forbids it. */
const letsScroll = (element: Element, overflow: string) =>
  element.matches(":root") ? overflow !== "hidden" : SCROLLS.test(overflow);

/** The element that moves the content around an element when it is scrolled. */
export function zmvScrollContainer(surface: Element, element: Element): Element {
  let node: Element | null = element;
  while (node && zmvInsideSurface(surface, node)) {
    const { overflowX, overflowY } = windowOf(node).getComputedStyle(node);
    const { vertical, horizontal } = overflowOf(node);
    if ((vertical && letsScroll(node, overflowY)) || (horizontal && letsScroll(node, overflowX))) return node;
    if (node === surface) break;
    node = node.parentElement ?? frameAround(node)?.parentElement ?? null;
  }
  return scrollsWithPage(surface) ? pageScroller() : surface;
}
