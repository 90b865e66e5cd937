/*
 * Checks the pure arithmetic of the movement with fixed things in place of the random ones.
 */
import { expect, test } from "vitest";
import { boundsOf, type Floating, float, frameStep } from "./motion";

/**
 * Copied for `rotation`, which `float` changes in place; `spin` is only read and can share it.
 */
const still = { x: 0, y: 0, z: 0 };
const sheet = (x: number, y: number): Floating => ({
  shape: "sheet",
  size: 20,
  colour: "#fff",
  opacity: 0.2,
  position: { x, y, z: -100 },
  rotation: { ...still },
  drift: { x: 0.4, y: 1 },
  spin: still,
});

test("a pause or a stall never makes things jump", () => {
  expect(frameStep(90_000, undefined)).toBe(16.7);
  expect(frameStep(3_000, 1_000)).toBe(50);
  expect(frameStep(1_016, 1_000)).toBe(16);
});

test("what leaves the space comes in at the opposite side", () => {
  const bounds = boundsOf(1_200, 800);
  const risen = sheet(5, bounds.y);
  float(risen, 1, bounds);
  // One second adds 0.4 across; the rise passes the upper bound and restarts at the lower.
  expect(risen.position).toEqual({ x: 5.4, y: -bounds.y, z: -100 });

  const aside = sheet(bounds.x, 0);
  float(aside, 1, bounds);
  expect(aside.position).toEqual({ x: -bounds.x, y: 1, z: -100 });
});
