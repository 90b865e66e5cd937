/*
 * Checks `refusalOf` at its edges: a fitting ending or type is enough, and 8,388,608 bytes still
 * pass.
 */
import { expect, test } from "vitest";
import { refusalOf } from "./resume-files";

test.each([
  ["CV.PDF", "application/octet-stream", 8_388_608, /^$/],
  ["scan", "image/webp", 1, /^$/],
  ["cv.pdf", "application/pdf", 8_388_609, /over 8 MB/],
  ["cv.pdf.exe", "", 1, /can't be read/],
])("%s (%s, %i bytes)", (name, type, size, refusal) => {
  expect(refusalOf({ name, type, size })).toMatch(refusal);
});
