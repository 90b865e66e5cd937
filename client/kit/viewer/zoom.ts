import { clamp } from "../../../core/clamp";

/** How an image is shown: its scale, and the shift of its centre in screen pixels. */
export interface Zoom {
  scale: number;
  x: number;
  y: number;
}

interface Size {
  width: number;
  height: number;
}

export interface Point {
  x: number;
  y: number;
}

export const WHOLE: Zoom = { scale: 1, x: 0, y: 0 };
export const ZOOM_STEP = 1.5;
const SCALE_MAX = 8;
const WHEEL_SPEED = 0.0022;

/** Keeps the scale in its range and the image's edges at the edges of the view. */
export function held({ scale, x, y }: Zoom, image: Size, view: Size): Zoom {
  const kept = clamp(scale, 1, SCALE_MAX);
  if (kept === 1) return WHOLE;
  const reachX = Math.max(0, image.width * kept - view.width) / 2;
  const reachY = Math.max(0, image.height * kept - view.height) / 2;
  return { scale: kept, x: clamp(x, -reachX, reachX), y: clamp(y, -reachY, reachY) };
}

/** Another scale, with the point under the pointer staying where it is. Points count from the centre of the view. */
export function zoomedAbout(zoom: Zoom, scale: number, point: Point): Zoom {
  const kept = clamp(scale, 1, SCALE_MAX);
  const growth = kept / zoom.scale;
  return {
    scale: kept,
    x: point.x - (point.x - zoom.x) * growth,
    y: point.y - (point.y - zoom.y) * growth,
  };
}

export const wheelFactor = (delta: number): number => Math.exp(-WHEEL_SPEED * delta);

const SWIPE_MIN_PX = 60;
const SWIPE_SLANT_PX = 70;
const SWIPE_MS = 700;

/** The step that a finished movement asks for: a quick level one turns the page. */
export function swipeStep(travel: Point, ms: number): -1 | 0 | 1 {
  const level = Math.abs(travel.x) > SWIPE_MIN_PX && Math.abs(travel.y) < SWIPE_SLANT_PX;
  if (!level || ms >= SWIPE_MS) return 0;
  return travel.x < 0 ? 1 : -1;
}
