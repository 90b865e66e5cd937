import { clamp } from "../../../core/clamp";

/** One thing to choose: the value itself, or a value with a label of its own. */
export type TweakOption<Value> = Value | { value: Value; label: string };

export function labelled<Value>(option: TweakOption<Value>): { value: Value; label: string } {
  return typeof option === "object" && option !== null && "value" in option
    ? option
    : { value: option, label: String(option) };
}

/** Longest labels that still fit side by side, by number of segments; everything else becomes a list. */
const SEGMENT_LABEL_MAX: Record<number, number> = { 2: 16, 3: 10 };

export function fitsSegments(labels: readonly string[]): boolean {
  return Math.max(...labels.map((label) => label.length)) <= (SEGMENT_LABEL_MAX[labels.length] ?? 0);
}

/** Width of the track outside the segments, on each side. */
const TRACK_EDGE_PX = 2;

/** The segment under a pointer, by its distance from the track's left edge. */
export function segmentAt(distance: number, trackWidth: number, count: number): number {
  const segment = Math.floor(((distance - TRACK_EDGE_PX) / (trackWidth - 2 * TRACK_EDGE_PX)) * count);
  return Math.min(Math.max(segment, 0), count - 1);
}

export interface Bounds {
  min?: number | undefined;
  max?: number | undefined;
}

export function within(value: number, { min = -Infinity, max = Infinity }: Bounds): number {
  return clamp(value, min, max);
}

/** The number after dragging its label sideways: one step a pixel, without the dust of binary fractions. */
export function scrubbed(start: number, travelPx: number, step: number, bounds: Bounds): number {
  const decimals = String(step).split(".")[1]?.length ?? 0;
  const value = Math.round((start + travelPx * step) / step) * step;
  return within(Number(value.toFixed(decimals)), bounds);
}

/** Whether a dark tick is readable on a colour. What is not hexadecimal counts as light. */
export function isLight(colour: string): boolean {
  const given = colour.replace(/^#/, "");
  const digits = (given.length === 3 ? given.replace(/./g, "$&$&") : given.padEnd(6, "0")).slice(0, 6);
  if (!/^[\da-f]{6}$/i.test(digits)) return true;
  const [red = 0, green = 0, blue = 0] = [0, 2, 4].map((at) => Number.parseInt(digits.slice(at, at + 2), 16));
  return 299 * red + 587 * green + 114 * blue > 148_000;
}

export interface PanelPlace {
  right: number;
  bottom: number;
}

export const PANEL_MARGIN_PX = 16;

/** Keeps the panel inside the window, whatever was dragged or resized. */
export function insideWindow(place: PanelPlace, panel: DOMRectReadOnly, width: number, height: number): PanelPlace {
  const held = (distance: number, room: number) => clamp(distance, PANEL_MARGIN_PX, room - PANEL_MARGIN_PX);
  return { right: held(place.right, width - panel.width), bottom: held(place.bottom, height - panel.height) };
}
