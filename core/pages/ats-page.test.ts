/*
 * Holds the preview design to the section order a résumé already has, using the sample résumé as
 * input.
 */
import { expect, test } from "vitest";
import { DE_ATS_PAGE } from "./ats-page";
import { rtSampleDoc } from "./catalogue/sample-document";
import { columnsOf } from "./html/sections";

test("an ATS résumé shows its sections in their own order, as its PDF has them", () => {
  // Reversed, the order can no longer match a built-in one by luck. The call returns a fresh copy,
  // so turning it round in place touches no other test.
  const moved = rtSampleDoc().sections.reverse();
  // The main column must hold the very same list, so a section that is regrouped, dropped or moved
  // to a second column fails here.
  expect(columnsOf(moved, DE_ATS_PAGE).main.map(({ section }) => section)).toEqual(moved);
});
