/*
 * Checks that filters, sorting and the chosen list can be written to an address and read back, and
 * that equal searches share one key. The second test uses the global location and history, so it
 * needs a browser-like environment.
 */
import { expect, test } from "vitest";
import { EMPTY_FILTERS, filterKey, filtersIn, initialOriginFromUrl, queryOf, writeFiltersToUrl } from "./address";

test("filters survive the way through the address", () => {
  const filters = { ...EMPTY_FILTERS, q: "nurse", sources: ["lever", "gem"], specialOnly: true, last24: true };
  const query = queryOf(filters, "salary");
  // Parameters follow the order in FLAGS, which puts last24 before special, whatever the order in
  // the object.
  expect(query.toString()).toBe("route=jobs&q=nurse&sources=lever%2Cgem&last24=1&special=1&sort=salary");
  expect(filtersIn(query)).toEqual(filters);
});

test("the list that somebody left is found again, and no other is made up", () => {
  writeFiltersToUrl({ ...EMPTY_FILTERS, q: "nurse" }, "recent", "own");
  expect([initialOriginFromUrl(), filtersIn(new URLSearchParams(location.search)).q]).toEqual(["own", "nurse"]);
  // "theirs" is not among the ORIGINS, so reading falls back to "all".
  history.replaceState(null, "", "?list=theirs");
  expect(initialOriginFromUrl()).toBe("all");
});

test("odd addresses are read carefully", () => {
  // Only "1" switches a flag on, so "true" does not; the empty entry between the commas is
  // dropped.
  const filters = filtersIn(new URLSearchParams("sources=a,,b&special=true&remote=1"));
  expect(filters).toMatchObject({ sources: ["a", "b"], specialOnly: false, remote: true });
  expect(queryOf({ ...EMPTY_FILTERS, q: "  " }, "recent").toString()).toBe("route=jobs");
});

test("blanks and the order of choices are no new search", () => {
  const one = filterKey({ ...EMPTY_FILTERS, q: "chef ", sources: ["b", "a"] }, "recent");
  expect(filterKey({ ...EMPTY_FILTERS, q: "chef", sources: ["a", "b"] }, "recent")).toBe(one);
  expect(filterKey({ ...EMPTY_FILTERS, q: "chef", sources: ["a", "b"] }, "salary")).not.toBe(one);
});
