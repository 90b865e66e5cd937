import { expect, test } from "vitest";
import type { PictureOnPage } from "../contract/original";
import { portraitAmong } from "./original-portrait";

const A4 = { width: 1240, height: 1754 };

/** A picture on an A4 page, by its place and size in millimetres. */
const picture = (
  [left, top, width, height]: [number, number, number, number],
  changes: Partial<PictureOnPage> = {},
): PictureOnPage => ({
  box: [left / 210, top / 297, (left + width) / 210, (top + height) / 297],
  evenness: 0.1,
  colours: 600,
  edge: "filled",
  ...changes,
});

const passport = picture([160, 12, 35, 45]);
const code = picture([15, 20, 28, 28], { evenness: 0.7, colours: 16 });
const logo = picture([15, 20, 28, 28], { edge: "free" });

test.each([
  ["a passport photo", [passport], "square"],
  ["a round one", [picture([88, 15, 28, 28], { edge: "round" })], "circle"],
  ["one in black and white", [picture([160, 12, 30, 40], { colours: 16 })], "square"],
  ["one before a plain wall", [picture([160, 12, 30, 40], { evenness: 0.5 })], "square"],
  ["a drawn one", [picture([160, 12, 35, 45], { evenness: 0.8, colours: 20, edge: "round" })], "square"],
  ["an empty field for one", [picture([160, 12, 35, 45], { evenness: 1, colours: 1 })], undefined],
  ["the portrait of a cover page", [picture([65, 70, 80, 100])], "square"],
  ["a photo beside a code, a logo and icons", [code, logo, picture([15, 60, 5, 5]), passport], "square"],
  ["a code", [code], undefined],
  ["a logo", [logo], undefined],
  ["a banner", [picture([0, 0, 210, 40])], undefined],
  ["a scanned page", [picture([0, 0, 210, 297])], undefined],
  ["a picture at the foot of the page", [picture([15, 230, 35, 45])], undefined],
  ["two pictures that could both be it", [passport, picture([15, 60, 35, 45])], undefined],
  ["no picture", [], undefined],
])("on a page with %s", (_what, pictures, shape) => {
  expect(portraitAmong(pictures, A4)?.shape).toBe(shape);
});
