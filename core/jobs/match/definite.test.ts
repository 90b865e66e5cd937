/*
 * Runs isDefinite over short English, German and Thai demands, each with the verdict it must get.
 */
import { expect, test } from "vitest";
import { isDefinite } from "./definite";

// The demand about packers has eleven words, above the limit of seven, and the two ISO norms are
// joined by “and”.
test.each([
  ["Forklift licence", true],
  ["Confident with Excel", true],
  ["Fluent German", true],
  ["Führerschein Klasse B", true],
  ["Gute SAP-Kenntnisse", true],
  ["ใช้ Excel ได้", true],
  ["Lead a team of twelve packers to meet the daily plan", false],
  ["Clear communicator who is visible on the floor", false],
  ["Experience of market stalls", false],
  ["ISO 45001 and ISO 14001", false],
  ["MS Office", false],
  ["on the nurses' register", false],
  ["Anleitung von Auszubildenden", false],
  ["Ruhe, wenn drei Telefone klingeln", false],
  ["Five years of work with Excel", false],
  ["ดูแลทีมงาน 6 คน", false],
])("%s can be said to be missing: %s", (demand, isSo) => {
  expect(isDefinite(demand)).toBe(isSo);
});
