/** What floats behind the pages: sheets of paper and thin rings, and how they move. Distances are units of the scene. */

interface Triple {
  x: number;
  y: number;
  z: number;
}

export interface Floating {
  shape: "sheet" | "ring";
  /** Width of a sheet, inner radius of a ring. */
  size: number;
  colour: string;
  opacity: number;
  position: Triple;
  /** Radians. */
  rotation: Triple;
  /** Units a second. */
  drift: { x: number; y: number };
  /** Radians a second. */
  spin: Triple;
}

const CORAL = "#e8543f";
const SHEETS = ["#d8d4cd", "#c9c5bd", "#d8d4cd", CORAL, "#c9c5bd", "#d8d4cd", "#b9b5ad"];
const RINGS = ["#8b8983", CORAL, "#8b8983"];

const between = (from: number, to: number) => from + Math.random() * (to - from);

function floating(shape: Floating["shape"], size: number, colour: string, opacity: number): Floating {
  return {
    shape,
    size,
    colour,
    opacity,
    position: { x: between(-75, 75), y: between(-60, 60), z: between(DEEPEST, -60) },
    rotation: { x: between(0, Math.PI), y: between(0, Math.PI), z: between(0, Math.PI) },
    drift: { x: between(-0.45, 0.45), y: between(0.5, 1.4) },
    spin: { x: between(-0.0225, 0.0225), y: between(-0.025, 0.025), z: between(-0.015, 0.015) },
  };
}

export function floatingThings(): Floating[] {
  return [
    ...SHEETS.map((colour) => floating("sheet", between(15, 28), colour, colour === CORAL ? 0.13 : 0.2)),
    ...RINGS.map((colour) => floating("ring", between(9, 18), colour, 0.28)),
  ];
}

const DEEPEST = -150;
export const CAMERA = { viewDegrees: 46, near: 1, far: 400, distance: 90 };
const MARGIN = 20;

export interface Bounds {
  x: number;
  y: number;
}

/** Half the space in which things float: what the camera sees of the deepest of them, and a margin. */
export function boundsOf(width: number, height: number): Bounds {
  const halfHeight = Math.tan((CAMERA.viewDegrees * Math.PI) / 360) * (CAMERA.distance - DEEPEST);
  return { x: halfHeight * (width / height) + MARGIN, y: halfHeight + MARGIN };
}

const FIRST_STEP_MS = 16.7;
const LONGEST_STEP_MS = 50;

/** Time that a frame counts for: after a pause as little as any other, after a stall never so much that things jump. */
export function frameStep(now: number, last: number | undefined): number {
  return last === undefined ? FIRST_STEP_MS : Math.min(now - last, LONGEST_STEP_MS);
}

/** Moves a thing on; what leaves the space comes in again at the opposite side. */
export function float({ position, rotation, drift, spin }: Floating, seconds: number, bounds: Bounds): void {
  position.x += drift.x * seconds;
  position.y += drift.y * seconds;
  if (position.y > bounds.y) position.y = -bounds.y;
  if (Math.abs(position.x) > bounds.x) position.x = -Math.sign(position.x) * bounds.x;
  rotation.x += spin.x * seconds;
  rotation.y += spin.y * seconds;
  rotation.z += spin.z * seconds;
}

const SCROLL_EASE_MS = 180;

/** The followed scroll position, a little closer to the real one. */
export function easeScroll(followed: number, scroll: number, stepMs: number): number {
  return followed + (scroll - followed) * (1 - Math.exp(-stepMs / SCROLL_EASE_MS));
}
