/*
 * Reverses the sample's sections first, so that a page which sorted them by role would fail here.
 */
import { expect, test } from "vitest";
import { rtSampleDoc } from "../pages/catalogue/sample-document";
import { columnsOf } from "../pages/html/sections";
import { DE_ATS_PAGE } from "./ats-page";

test("an ATS résumé shows its sections in their own order, as its PDF has them", () => {
  const moved = rtSampleDoc().sections.reverse();
  expect(columnsOf(moved, DE_ATS_PAGE).main.map(({ section }) => section)).toEqual(moved);
});
