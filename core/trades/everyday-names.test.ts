/*
 * Checks the everyday names against the trades they are listed at: each goes through inPlainTitles
 * and then occupationOf, and a few sample searches show what is replaced and what stays.
 */
import { expect, test } from "vitest";
import { EVERYDAY_NAMES, inPlainTitles } from "./everyday-names";
import { occupationOf } from "./occupations";
import { titlesIn } from "./trade";
import { WORK_NAMES } from "./work-names";

test("every everyday name stands for the trade it is listed at", () => {
  // Failures are gathered as sentences, so that one run shows all the names that went astray, each
  // with the trade it led to.
  const lost = [...Object.entries(EVERYDAY_NAMES), ...Object.entries(WORK_NAMES)].flatMap(([trade, names]) =>
    Object.values(names)
      .flatMap((list) => titlesIn(list))
      .filter((name) => occupationOf(inPlainTitles(name))?.name !== trade)
      .map((name) => `${name}: ${occupationOf(inPlainTitles(name))?.name} instead of ${trade}`),
  );
  expect(lost).toEqual([]);
});

test.each([
  ["Brummifahrerin Graz", "Berufskraftfahrer graz", "a form of the name"],
  ["คนงานโกดัง ระยอง", " พนักงานคลังสินค้า  ระยอง", "Thai, with a word for who it is"],
  ["investment banker", "investment banker", "a longer title that holds one"],
  ["tiling leeds", "tiler leeds", "the work"],
  ["tiling shop manager", "tiling shop manager", "the work beside a title"],
  ["Putz", "Putz", "plaster, and nobody who cleans"],
])("%j is read as %j: %s", (typed, plain) => {
  expect(inPlainTitles(typed)).toBe(plain);
});
