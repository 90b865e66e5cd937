/*
 * Pins down the month arithmetic of atsTimeline with careers written as start and end pairs. The
 * helper career turns the pairs into roles and keeps just the numbers, so each expectation reads
 * as months and years.
 */
import { expect, test } from "vitest";
import { atsTimeline } from "./timeline";

/**
 * Months count from 0, so this is 15 June 2024; a fixed day keeps "Present" from changing the
 * sums.
 */
const today = new Date(2024, 5, 15);

function career(...ranges: [start: string, end: string][]) {
  const roles = ranges.map(([start, end], i) => ({ title: `role ${i}`, start, end }));
  const { overlaps, gaps, years } = atsTimeline(roles, { today });
  return { overlaps: overlaps.map(({ months }) => months), gaps: gaps.map(({ months }) => months), years };
}

test("gaps and overlaps count only when they exist for every choice of missing months", () => {
  // December 2019 to June 2020 is 6 apart, leaving 5 open months; 24 + 49 months worked make 6.1
  // years.
  expect(career(["01/2018", "12/2019"], ["06/2020", "Present"])).toEqual({ overlaps: [], gaps: [5], years: 6.1 });
  expect(career(["01/2018", "06/2020"], ["03/2020", "Present"])).toMatchObject({ overlaps: [3], gaps: [] });
  expect(career(["2016", "2018"], ["2018", "2020"])).toMatchObject({ overlaps: [], gaps: [] });
  // May lies 4 after January, over the tolerated 3; April lies exactly 3 after and passes.
  expect(career(["01/2020", "01/2020"], ["05/2020", "06/2020"])).toMatchObject({ gaps: [3] });
  expect(career(["01/2020", "01/2020"], ["04/2020", "06/2020"])).toMatchObject({ gaps: [] });
});

test("a gap is measured from the role that lasted longest, not from the one before", () => {
  expect(career(["01/2015", "12/2020"], ["02/2016", "03/2016"], ["01/2021", "Present"])).toMatchObject({ gaps: [] });
});

test("roles without a start are left out; those without a month are named", () => {
  const timeline = atsTimeline(
    [
      { title: "No dates" },
      { title: " Buyer ", org: "Harbour Foods", start: "2019", end: "04/2020" },
      { title: "Intern", start: "02/2018", end: "2018" },
    ],
    { today, gapMonths: 0 },
  );
  // Sorted by start, yet i still gives the place in the input.
  expect(timeline.roles.map(({ i, title }) => [i, title])).toEqual([
    [2, "Intern"],
    [1, "Buyer"],
  ]);
  expect(timeline.missingMonths.map(({ missingMonths }) => missingMonths)).toEqual([["end"], ["start"]]);
});
