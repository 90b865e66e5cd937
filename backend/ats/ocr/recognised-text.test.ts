/*
 * Checks how recognised text is tidied, when it is too doubtful to use and when its lines are too
 * crooked.
 */
import { expect, test } from "vitest";
import { cleaned, isCrooked, isLegible, slantOf } from "./recognised-text";

test.each([
  ["e Led the night shift\n« Cut waiting times", "• Led the night shift\n• Cut waiting times"],
  ["e\nพิมพ์ชนก\n๑ จัดท\u0e4d\u0e32เนื้อหา", "พิมพ์ชนก\n• จัดทำเนื้อหา"],
  ["วางแผนและ\n\nวัดผล", "วางแผนและวัดผล"],
  ["+ 44 20 7946 0000\n\nemail me", "+ 44 20 7946 0000\n\nemail me"],
])("recognised %j reads %j", (printed, text) => {
  expect(cleaned(printed)).toBe(text);
});

test("a few doubtful words are borne, a page of them is not", () => {
  const page = (...confidences: number[]) => ({ text: "", confidences, slant: 0 });
  expect(isLegible([page(95, 92, 30), page(96)])).toBe(true);
  // Three of these four words are doubtful, against one of four above; the pages are judged
  // together.
  expect(isLegible([page(95, 20, 30), page(41)])).toBe(false);
});

test.each([
  [0, false],
  [2, false],
  [-4, true],
  [11, true],
])("lines that fall by %i degrees are crooked: %s", (degrees, isSo) => {
  const fall = Math.tan((degrees * Math.PI) / 180);
  const line = (name: string, top: number, length: number) =>
    [0, length / 2, length].map((x) => ({ line: name, x, y: top + x * fall }));
  // Two points falling at 45 degrees over a short stretch, which must not sway the slant of the
  // long lines.
  const specks = [0, 100].map((x) => ({ line: "specks", x, y: x }));
  const slant = slantOf([...line("one", 0, 900), ...line("two", 60, 700), ...specks]);
  // The slant has no direction: -4 degrees gives 4.
  expect(slant).toBeCloseTo(Math.abs(degrees));
  expect(isCrooked([{ text: "", confidences: [], slant }])).toBe(isSo);
});
