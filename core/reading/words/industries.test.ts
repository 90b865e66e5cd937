/*
 * Checks that lookalike or repeated words name no industry, and that two different ones do.
 */
import { expect, test } from "vitest";
import { industriesIn } from "./industries";

test.each([
  ["Baumpflege, Baumpfleger, Kronenpflege", []],
  ["Health and safety officer, patient with horses, plant nursery", []],
  ["Hundeschule, Hundeschule am See", []],
  ["Krankenhaus Linden, Pflegefachkraft", ["Healthcare"]],
  ["Primary school, taught 28 pupils", ["Education"]],
  ["โรงแรมริมน้ำ, ร้านอาหาร", ["Hospitality"]],
])("“%s” tells of %j", (text, industries) => {
  // Sorted by name, so the order by mentions is not tested.
  expect(industriesIn(text).toSorted()).toEqual(industries);
});
