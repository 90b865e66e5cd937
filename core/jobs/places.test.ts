/*
 * Checks that a written place leads to the right country, and that distance and sameness of towns
 * follow from where they lie and not from their names alone.
 */
import { expect, test } from "vitest";
import { placeIn } from "../reading/place";
import { areNear, countryOf, sameTown } from "./places";

// Many rows come in pairs that share a town or a wider part, such as Boston or Canterbury, and
// differ in the country. A rule that simply preferred one country would pass one row and fail its
// partner.
test.each([
  ["Boston, Lincolnshire", "United Kingdom"],
  ["Boston, MA", "United States"],
  ["14 Marsh Lane, Boston, Lincs, PE21 8QR", "United Kingdom"],
  ["Perth WA 6000", "Australia"],
  ["41 Mill Court, Perth, PH1 5HB", "United Kingdom"],
  ["Limerick V94 T2K1", "Ireland"],
  ["Flat 2, Smithfield, Dublin 7", "Ireland"],
  ["204 Marsh Road, Nelson 7010 NZ", "New Zealand"],
  ["Vancouver, WA", "United States"],
  ["Newcastle NSW 2300", "Australia"],
  ["Athens, Georgia", "United States"],
  ["Tbilisi, Georgia", "Georgia"],
  ["Berlin, DE", "Germany"],
  ["Dover, DE", "United States"],
  ["Whitstable, Canterbury", "United Kingdom"],
  ["Timaru, Canterbury", "New Zealand"],
  ["Naas, Kildare", "Ireland"],
  ["Halifax, Nova Scotia", "Canada"],
  ["Landkreis Rosenheim", "Germany"],
  ["Wil (SG)", "Switzerland"],
  ["Kraków, Polska", "Poland"],
  ["บ้านบึง ชลบุรี", "Thailand"],
])("the country of %s is that of the town and what stands behind it", (address, country) => {
  // The address goes through `placeIn` first, so a failing row can have its cause there as well as
  // in `countryOf`.
  expect(countryOf(placeIn(address))).toBe(country);
});

test("a word with a capital is a town where only places stand, and else a word", () => {
  // The first two differ only in the capital, by which `countryNamed` chooses between two lookups.
  // An empty string means that no country was found.
  expect(["Reading", "reading", "Sales", "Remote"].map(countryOf)).toEqual(["United Kingdom", "", "", ""]);
});

// A town without a known site is infinitely far away, so a row with true also proves that both
// towns were located.
test.each([
  ["Cambridge, MA", "Boston, Massachusetts", true],
  ["Cambridge, Cambridgeshire", "Boston, Massachusetts", false],
  ["Boston, Lincolnshire", "Spalding, Lincolnshire", true],
  ["Richmond, Surrey", "Camden, London", true],
  ["Richmond, North Yorkshire", "Camden, London", false],
  ["Erlangen, Bavaria", "Nuremberg, Germany", true],
])("%s and %s are near each other: %s", (one, other, isNear) => {
  expect(areNear(one, other)).toBe(isNear);
});

test("towns of one name are two", () => {
  // Both lie in the United States, so only the distance between their sites can part them; without
  // a site for each, equal countries would make them the same town.
  expect(sameTown("Portland, Maine", "Portland, OR")).toBe(false);
  // Only the first parts have to be equal; "Co. Cork" and "Ireland" merely help to locate them.
  expect(sameTown("Cork, Co. Cork", "Cork, Ireland")).toBe(true);
});
