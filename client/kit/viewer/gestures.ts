/*
 * Turns pointer, wheel and mouse events on the view into zoom changes and steps. A press records
 * the pointer and its starting point, moves then pan or pinch, and the release decides whether it
 * was a swipe. With a zoom above 1 a single pointer pans; otherwise its travel can become a step.
 * The zoom itself stays with the target and is read afresh for each event, while only the pointers
 * and the state of the gesture are kept here.
 */
import { type Point, swipeStep, WHOLE, wheelFactor, type Zoom, zoomedAbout } from "./zoom";

/**
 * Up to this much travel, counted as horizontal plus vertical, a press still counts as a click: 3
 * and 3 do, 4 and 3 make a drag.
 */
const DRAG_FROM_PX = 6;
const DOUBLE_CLICK_SCALE = 2.5;

/** What the gestures need of the viewer. */
interface GestureTarget {
  /** The image on show has a zoom; nothing else does. */
  zoom(): Zoom | undefined;
  setZoom(zoom: Zoom, animated?: boolean): void;
  step(by: number): void;
  /** A workspace has its pointers to itself. */
  enabled(): boolean;
  panning(on: boolean): void;
}

const distance = (a: Point, b: Point) => Math.hypot(a.x - b.x, a.y - b.y);
const between = (a: Point, b: Point) => ({ x: (a.x + b.x) / 2, y: (a.y + b.y) / 2 });

/** Swipe, pan, pinch, wheel and double click on the view. */
export function followGestures(view: HTMLElement, target: GestureTarget): void {
  // Pointers that are down on the view, in the order they came; the first two make the pinch.
  const pointers = new Map<number, Point>();
  let start = { at: { x: 0, y: 0 }, shift: { x: 0, y: 0 }, time: 0 };
  let pinch: { spread: number; scale: number } | undefined;
  let dragged = false;
  let pinched = false;

  const fromCentre = ({ x, y }: Point): Point => {
    const box = view.getBoundingClientRect();
    // Zoom positions count from the middle of the view. With the left edge at 100 and a width of
    // 800, a pointer at 600 becomes 100.
    return { x: x - box.left - box.width / 2, y: y - box.top - box.height / 2 };
  };
  const pointOf = (event: MouseEvent): Point => ({ x: event.clientX, y: event.clientY });
  const startAt = (at: Point, time: number) => {
    const { x, y } = target.zoom() ?? WHOLE;
    start = { at, shift: { x, y }, time };
  };

  view.addEventListener("pointerdown", (event) => {
    const onControl = event.target instanceof Element && event.target.closest("button, a, iframe");
    // A press on a control is never recorded, so its moves and its release are ignored below and
    // the control works as usual.
    if (!target.enabled() || onControl) return;
    dragged = false;
    pointers.set(event.pointerId, pointOf(event));
    const zoom = target.zoom();
    const [first, second] = [...pointers.values()];
    // Stays true after the first finger of a pinch lifts, so that the last one to lift does not
    // count as a swipe.
    pinched = pointers.size > 1;
    if (pointers.size === 1) {
      startAt(pointOf(event), event.timeStamp);
    } else if (first && second && zoom) {
      pinch = { spread: distance(first, second), scale: zoom.scale };
    }
    if (zoom && zoom.scale > 1) {
      // Capture keeps the moves coming when the pointer leaves the view during a pan.
      view.setPointerCapture(event.pointerId);
      target.panning(true);
    }
  });

  view.addEventListener("pointermove", (event) => {
    if (!pointers.has(event.pointerId)) return;
    pointers.set(event.pointerId, pointOf(event));
    const zoom = target.zoom();
    const [first, second] = [...pointers.values()];
    if (pinch && zoom && first && second) {
      dragged = true;
      // The scale is measured from the start of the pinch, not from the last move: fingers going
      // from 100 to 150 apart turn a scale of 2 into 3.
      const scale = pinch.scale * (distance(first, second) / pinch.spread);
      target.setZoom(zoomedAbout(zoom, scale, fromCentre(between(first, second))));
      return;
    }
    if (pointers.size !== 1) return;
    const travel = { x: event.clientX - start.at.x, y: event.clientY - start.at.y };
    if (Math.abs(travel.x) + Math.abs(travel.y) > DRAG_FROM_PX) dragged = true;
    if (zoom && zoom.scale > 1) {
      // The whole travel is added to the shift at the start, so nothing accumulates: a shift of 30
      // and a travel of -12 give 18.
      target.setZoom({ scale: zoom.scale, x: start.shift.x + travel.x, y: start.shift.y + travel.y });
    }
  });

  const lift = (event: PointerEvent) => {
    // The window reports every release on the page; those that did not begin on the view end here.
    if (!pointers.delete(event.pointerId)) return;
    target.panning(false);
    if (pointers.size < 2) pinch = undefined;
    // The finger that stays after a pinch pans from where it is.
    const [staying] = pointers.values();
    if (staying) startAt(staying, event.timeStamp);
    // Above a scale of 1 the movement was a pan, and a cancelled pointer was taken over by the
    // browser; neither may turn the page.
    if (pinched || event.type === "pointercancel" || (target.zoom()?.scale ?? 1) > 1) return;
    const travel = { x: event.clientX - start.at.x, y: event.clientY - start.at.y };
    const step = swipeStep(travel, event.timeStamp - start.time);
    if (step) target.step(step);
  };
  // The mouse may be released beside the view.
  window.addEventListener("pointerup", lift);
  window.addEventListener("pointercancel", lift);

  // The click at the end of a drag must not reach the video under it.
  view.addEventListener(
    "click",
    (event) => {
      if (!dragged) return;
      // Used up by one click, so that the next one gets through.
      dragged = false;
      event.preventDefault();
      event.stopPropagation();
    },
    { capture: true },
  );

  // Not passive: the page behind must not scroll.
  view.addEventListener(
    "wheel",
    (event) => {
      const zoom = target.zoom();
      if (!zoom) return;
      event.preventDefault();
      // Zooming about the pointer rather than the centre lets the wheel aim at a detail.
      target.setZoom(zoomedAbout(zoom, zoom.scale * wheelFactor(event.deltaY), fromCentre(pointOf(event))));
    },
    { passive: false },
  );

  view.addEventListener("dblclick", (event) => {
    const zoom = target.zoom();
    if (!zoom) return;
    const scale = zoom.scale > 1 ? 1 : DOUBLE_CLICK_SCALE;
    target.setZoom(zoomedAbout(zoom, scale, fromCentre(pointOf(event))), true);
  });
}
