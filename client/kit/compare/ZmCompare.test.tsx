/*
 * Works the comparison by pointer and by keys and reads the outcome from the slider's ARIA
 * attributes. Layout is stubbed before each test, so pointer positions turn into known
 * percentages.
 */
import { cleanup, fireEvent, render, screen } from "@testing-library/react";
import { afterEach, beforeEach, expect, test } from "vitest";
import { pageSize } from "./compare-geometry";
import { ZmCompare } from "./ZmCompare";

// jsdom has neither a layout nor pointer capture.
beforeEach(() => {
  Element.prototype.setPointerCapture = () => {};
  Element.prototype.hasPointerCapture = () => false;
  // Every element reaches from 100 to 500 across, so clientX 300 is (300 - 100) / 400, or 50
  // percent.
  Element.prototype.getBoundingClientRect = () => new DOMRect(100, 0, 400, 600);
});
afterEach(cleanup);

const knob = () => screen.getByRole("slider");
const place = () => knob().getAttribute("aria-valuenow");
const open = () => render(<ZmCompare width={396.85} pages={["one.png"]} />);

test("earlier pages have the size of the new ones", () => {
  const { height, gap } = pageSize(396.85);
  expect(height).toBeCloseTo(561.25);
  expect(gap).toBeCloseTo(9);
});

test("a press anywhere moves the divider there, inside the page", () => {
  open();
  const track = screen.getByTitle("Click or drag to compare");
  fireEvent.pointerDown(track, { clientX: 300, button: 0 });
  expect(place()).toBe("50");
  // 20 lies left of the box and would be -20 percent; 900 below would be 200. Both stop at the
  // ends.
  fireEvent.pointerMove(track, { clientX: 20 });
  expect(place()).toBe("0");
  fireEvent.pointerMove(track, { clientX: 900 });
  expect(place()).toBe("100");
  fireEvent.pointerUp(track);
  // Were the drag still running, this move would set 50.
  fireEvent.pointerMove(track, { clientX: 300 });
  expect(place()).toBe("100");
  fireEvent.doubleClick(knob());
  expect(place()).toBe("0");
});

test("the secondary button does not drag", () => {
  open();
  // A drag from here would give 50, so 0 shows that the press was ignored.
  fireEvent.pointerDown(knob(), { clientX: 300, button: 2 });
  expect(place()).toBe("0");
});

test("keys move the divider and stop at the ends", () => {
  open();
  // Each row starts where the one before ended: 100, less 2 is 98, less 10 is 88, and Shift makes
  // the arrow add 10 for 98. PageUp would then reach 108 and stops at 100.
  const steps: [key: string, shiftKey: boolean, expected: string][] = [
    ["End", false, "100"],
    ["ArrowLeft", false, "98"],
    ["PageDown", false, "88"],
    ["ArrowRight", true, "98"],
    ["PageUp", false, "100"],
    ["Home", false, "0"],
    ["ArrowDown", true, "0"],
  ];
  for (const [key, shiftKey, expected] of steps) {
    // `fireEvent` returns false when a handler prevented the default. That holds even for the last
    // row, where the divider is already at 0; Enter below is left to the browser.
    expect(fireEvent.keyDown(knob(), { key, shiftKey })).toBe(false);
    expect(place()).toBe(expected);
  }
  expect(fireEvent.keyDown(knob(), { key: "Enter" })).toBe(true);
});

test("the new version stays usable until the earlier one is revealed", () => {
  open();
  // Found by its alt text, since a query by role skips what is hidden from assistive technology.
  const earlier = screen.getByAltText("Original page 1").parentElement;
  expect(earlier?.className).toBe("zmc-before");
  expect(earlier?.getAttribute("aria-hidden")).toBe("true");
  // One arrow step is 2 percent, enough to switch the earlier pages on.
  fireEvent.keyDown(knob(), { key: "ArrowRight" });
  expect(earlier?.className).toBe("zmc-before on");
  expect(knob().getAttribute("aria-valuetext")).toBe("2 percent of the original shown");
});
