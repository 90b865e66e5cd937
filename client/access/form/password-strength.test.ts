/*
 * Pins the edges of the scale: five characters light nothing, eleven stay at one bar, and
 * twenty-four letters stop at three.
 */
import { expect, test } from "vitest";
import { strengthOf } from "./password-strength";

test.each([
  ["", 0, ""],
  ["short", 0, ""],
  ["elevenchar!", 1, "Too short"],
  ["twelveletter", 2, "Workable"],
  ["twelve chars", 3, "Good"],
  ["twentyfourlettersofatext", 3, "Good"],
  ["a sentence of many words", 4, "Strong"],
])("%j lights %i bars: %s", (password, n, label) => {
  expect(strengthOf(password)).toEqual({ n, label });
});
