/*
 * Checks how the wish a person typed becomes one title and one place, and how that place becomes a
 * search filter.
 */
import { expect, test } from "vitest";
import { placeFilter, targetOf } from "./target";

// "York" and "Oregon" contain "or" without being split there, and "thailand" yields the country as
// the list spells it.
test.each([
  ["Berlin, Germany or Austria", "Berlin, Germany", { country: "Germany" }],
  ["thailand, or remote in the EU", "thailand", { country: "Thailand" }],
  ["Köln oder Bonn", "Köln", { location: "Köln" }],
  ["New York / Oregon", "New York", { location: "New York" }],
  ["Indianapolis", "Indianapolis", { location: "Indianapolis" }],
  ["Indianapolis, Indiana, United States", "Indianapolis, Indiana, United States", { country: "United States" }],
  ["Santa Fe, New Mexico", "Santa Fe, New Mexico", { location: "Santa Fe, New Mexico" }],
  ["", "", {}],
])("%j is searched as %j", (targetCountry, place, filter) => {
  expect(targetOf({ target: { roles: "Nurse; Midwife", targetCountry } })).toEqual({ title: "Nurse", place });
  expect(placeFilter(place)).toEqual(filter);
});
