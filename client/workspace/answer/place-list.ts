import { clamp } from "../../../core/clamp";

const WIDTH = { least: 220, most: 420 };
const HEIGHT = { least: 150, most: 320 };
/** Kept free at the window's edges. */
const EDGE = 12;
const GAP = 6;
const FOOT = 16;
/** With less room below its field the list opens upwards. */
const ROOM_NEEDED = 200;

type ListPlace = { left: number; width: number; maxHeight: number } & ({ top: number } | { bottom: number });

/** Where in the window the ready answers of a field stand, in pixels. */
export function placeList(
  field: Pick<DOMRect, "left" | "top" | "bottom" | "width">,
  { innerWidth, innerHeight }: Pick<Window, "innerWidth" | "innerHeight">,
): ListPlace {
  const width = clamp(Math.min(field.width, innerWidth - 2 * EDGE), WIDTH.least, WIDTH.most);
  const left = clamp(field.left, EDGE, innerWidth - width - EDGE);
  const below = innerHeight - field.bottom;
  if (below < ROOM_NEEDED && field.top > below) {
    const bottom = Math.max(EDGE, innerHeight - field.top + GAP);
    return { left, width, bottom, maxHeight: Math.min(HEIGHT.most, field.top - 2 * EDGE) };
  }
  return { left, width, top: field.bottom + GAP, maxHeight: clamp(below - FOOT, HEIGHT.least, HEIGHT.most) };
}
