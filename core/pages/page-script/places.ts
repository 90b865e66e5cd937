import { type DocPath, type PagePart, pathOfPart } from "../../resume/doc-path";
import type { PageRect } from "../page-data";
import { DIVIDED } from "./piece";

/** Written text that can be pointed at. */
const MARKED = "[data-rt-l],[data-rt-k],[data-rt-i],[data-rt-f]";

function elementOf(node: unknown): Element | null {
  if (node instanceof Element) return node;
  return node instanceof Node ? node.parentElement : null;
}

export function markedElement(node: unknown): Element | null {
  return elementOf(node)?.closest(MARKED) ?? null;
}

/** The place in the document that a node belongs to, or nothing outside every section and the name. */
export function partOf(node: unknown): PagePart | null {
  const element = elementOf(node);
  const section = element?.closest("[data-rt-s]") ?? null;
  const f = element?.closest("[data-rt-f]")?.getAttribute("data-rt-f") ?? null;
  if (!section && !f) return null;
  const inSection = (mark: string) => {
    const carrier = element?.closest(`[${mark}]`);
    return carrier && section?.contains(carrier) ? carrier.getAttribute(mark) : null;
  };
  return {
    f,
    s: section && Number(section.getAttribute("data-rt-s")),
    i: inSection("data-rt-i"),
    l: inSection("data-rt-l"),
    k: inSection("data-rt-k"),
  };
}

export function pathOf(element: Element): DocPath | null {
  const part = partOf(element);
  return part && pathOfPart(part, Boolean(element.closest(".rt-type-table")));
}

const isShown = (element: Element) => element.getClientRects().length > 0;

function elementsAt(path: string | null, among: string): Element[] {
  return [...document.querySelectorAll(among)].filter(
    (element) => element.matches(MARKED) && pathOf(element) === path && isShown(element),
  );
}

/** A text that goes on on the next page has an element on each. */
export function withOtherParts(element: Element): Element[] {
  return element.matches(DIVIDED) && element.matches(MARKED) ? elementsAt(pathOf(element), DIVIDED) : [element];
}

/** The first marked element with a path. The app may also call the name and the headline by their short names. */
export function elementAt(path: string): Element | undefined {
  const wanted = path === "name" || path === "headline" ? `identity.${path}` : path;
  return elementsAt(wanted, MARKED)[0];
}

export function flash(element: Element): void {
  for (const part of withOtherParts(element)) {
    part.classList.remove("rt-hit");
    // Reading the layout lets the removal take effect, which starts the animation again.
    part.getBoundingClientRect();
    part.classList.add("rt-hit");
  }
}

const TOLD_LETTERS = 400;

export function textOf(element: Element): string {
  const parts = withOtherParts(element);
  if (parts.length > 1)
    return parts
      .map(({ textContent }) => textContent)
      .join("")
      .slice(0, TOLD_LETTERS);
  // biome-ignore lint/performance/useDomNodeTextContent: what is hidden, as the second copy of a date, is not read
  return element instanceof HTMLElement ? element.innerText.slice(0, TOLD_LETTERS) : "";
}

export function rectOf(place: Element | Range): PageRect {
  const { x, y, width, height } = place.getBoundingClientRect();
  return { x: Math.round(x), y: Math.round(y), w: Math.round(width), h: Math.round(height) };
}
