/*
 * Checks that a comma parts two places, unless a region or country follows, which stays with the
 * place before it.
 */
import { expect, test } from "vitest";
import { placesIn } from "./wanted-places";

test.each([
  ["Boston, Lincolnshire", ["Boston, Lincolnshire"]],
  ["Leeds, York", ["Leeds", "York"]],
  ["Hexham, Northumberland, United Kingdom, Carlisle", ["Hexham, Northumberland, United Kingdom", "Carlisle"]],
  ["Bavaria, Austria", ["Bavaria, Austria"]],
  ["", []],
])("%j names the places %j", (text, places) => {
  expect(placesIn(text)).toEqual(places);
});
