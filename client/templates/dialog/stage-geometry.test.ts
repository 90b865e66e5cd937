/*
 * Checks that the zoom steps and the scroll arithmetic of the stage agree with each other at every
 * step, although widths are rounded.
 */
import { expect, test } from "vitest";
import { RT_PAGE_W } from "../../../core/pages/paper";
import { pageAt, pageWidth, RT_ZOOMS, scrollTopOf, zoomAbove, zoomBelow } from "./stage-geometry";

test("zooming leads from any scale to the next step, although widths are rounded", () => {
  expect([zoomBelow(0.8), zoomAbove(0.8)]).toEqual([0.75, 0.9]);
  for (const [at, zoom] of RT_ZOOMS.entries()) {
    // At 0.5 a page of 793.7 pixels becomes 397 wide, a scale of about 0.5002 that still has to
    // count as 0.5.
    const scale = pageWidth(zoom, 0) / RT_PAGE_W;
    expect([zoomBelow(scale), zoomAbove(scale)]).toEqual([RT_ZOOMS[at - 1], RT_ZOOMS[at + 1]]);
  }
});

test("the page that was scrolled to is the page in view, at every zoom", () => {
  for (const scale of RT_ZOOMS) {
    const stack = { scale, top: 12 };
    const inView = [1, 2, 7].map((page) => pageAt({ scrollTop: scrollTopOf(page, stack), clientHeight: 700 }, stack));
    expect(inView).toEqual([1, 2, 7]);
  }
});
