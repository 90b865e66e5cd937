/** What lies over a screen and closes before the screen is left: a dialog, a drawer, an editor, an open menu. */
interface Layer {
  element: Element;
  /** What its own close button does. It may ask first, and stay. */
  close: () => void;
  /** It has an entry of the history to itself, so Back and Forward lead away from it and to it again. */
  isPlace: boolean;
}

const layers = new Set<Layer>();
const listeners = new Set<() => void>();

/** Gives back the removal, for when it has closed. */
export function addLayer(element: Element, close: () => void, isPlace = false): () => void {
  const layer = { element, close, isPlace };
  layers.add(layer);
  if (!isPlace) for (const opened of listeners) opened();
  return () => void layers.delete(layer);
}

/** Calls the listener whenever a layer opens that is no place; gives back its removal. */
export function followLayers(opened: () => void): () => void {
  listeners.add(opened);
  return () => void listeners.delete(opened);
}

/** One that is only kept for later does not count. */
function isShowing({ element }: Layer): boolean {
  for (let at: Element | null = element; at; at = at.parentElement) {
    if (getComputedStyle(at).display === "none") return false;
  }
  return getComputedStyle(element).visibility !== "hidden";
}

/** The stacking levels around an element, the outermost first. */
function levels(element: Element): number[] {
  const around = element.parentElement ? levels(element.parentElement) : [];
  const own = Number.parseInt(getComputedStyle(element).zIndex, 10);
  return own ? [...around, own] : around;
}

/** Whether `a` lies over `b`; of two on the same level the later one in the page does. */
function isAbove({ element: a }: Layer, { element: b }: Layer): boolean {
  const [over, under] = [levels(a), levels(b)];
  for (let i = 0; i < Math.max(over.length, under.length); i++) {
    const difference = (over[i] ?? 0) - (under[i] ?? 0);
    if (difference) return difference > 0;
  }
  return Boolean(b.compareDocumentPosition(a) & Node.DOCUMENT_POSITION_FOLLOWING);
}

const topLayer = () =>
  [...layers]
    .filter(isShowing)
    .reduce<Layer | undefined>((best, one) => (best && isAbove(best, one) ? best : one), undefined);

/** Closes the layer on top, as its close button would. Says whether there was one. */
export function closeTopLayer(): boolean {
  const top = topLayer();
  top?.close();
  return top !== undefined;
}

/** The same for what lies above the place that the person is at. */
export const closeAbovePlace = (): boolean => !topLayer()?.isPlace && closeTopLayer();

/** Closes all that are no places, the latest first. One that asks may stay. */
export function closeLayers(): void {
  for (const { close, isPlace } of [...layers].reverse()) if (!isPlace) close();
}
