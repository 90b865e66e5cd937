/*
 * Checks the zoom steps on either side of a fitted page.
 */
import { expect, test } from "vitest";
import { zoomAbove, zoomBelow } from "../../templates/dialog/stage-geometry";
import { fittedZoom } from "./zoom";

// 300 px would fit at 0.32 and is held at 0.4, below which no step exists; 2000 px is held at 1.6.
test.each([
  [828, 0.9, 1.1],
  [900, 1, 1.25],
  [300, undefined, 0.5],
  [2000, 1.5, 1.75],
])("from the fit of a view %i px wide the steps are %s and %s", (width, smaller, larger) => {
  expect([zoomBelow(fittedZoom(width)), zoomAbove(fittedZoom(width))]).toEqual([smaller, larger]);
});
