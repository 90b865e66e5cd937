/*
 * Checks when a remark stands alone and when the thing is put before it.
 */
import { expect, test } from "vitest";
import { lineWith } from "./line-of-yes";

// The Thai remark has no spaces at which to split words.
test.each([
  ["CSCS card", "green CSCS card", "green CSCS card"],
  ["CSCS card", "since 2021", "CSCS card: since 2021"],
  ["C", "since 2012", "C: since 2012"],
  ["ภาษาจีน", "พูดภาษาจีนได้", "พูดภาษาจีนได้"],
])("of %s somebody says “%s”, and the letter “%s”", (thing, remark, line) => {
  expect(lineWith(thing, remark)).toBe(line);
});
