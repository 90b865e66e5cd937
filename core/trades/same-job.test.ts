/*
 * Compares pairs of titles with isSameJob, within the trade that the second title alone is read
 * as.
 */
import { expect, test } from "vitest";
import { occupationOf } from "./occupations";
import { isSameJob, namingOf } from "./same-job";

test.each([
  ["Laboratory technician (dairy)", "Laboratory Technician, Molecular Biology", false],
  ["Laboratory Technician (Microbiology)", "Laboratory Assistant - Microbiology", true],
  ["Laboratory Assistant", "Laboratory Technician, Molecular Biology", true],
  ["Glassblower", "Glazier", false],
])("whoever was %j has done the work of %j: %s", (own, asked, isSame) => {
  const trade = occupationOf(asked);
  // Without a trade for the asked title this is no boolean, so even a pair expected to differ
  // fails.
  expect(trade && isSameJob(namingOf(own), namingOf(asked), trade)).toBe(isSame);
});
