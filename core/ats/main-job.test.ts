/*
 * Checks what knownCareer concludes when only the first job of a résumé was read, and which names
 * isNoEmployer turns away.
 */
import { expect, test } from "vitest";
import { datesIn } from "../reading/dates";
import type { Entry } from "../reading/reading";
import { isNoEmployer, knownCareer } from "./main-job";

const nothing = { title: "Courier", organisation: "", place: "", notes: [], lines: [], doubts: [] };

// The first flag says whether the lines tell of no further job, the second whether today's job is
// known. A driving licence of 2005 leaves the career whole, "Taxi driver 2010 – 2016" does not.
test.each([
  [["2011 – 2016", "Courier"], true, true, "has ended"],
  [["since 2011", "Courier", "Driving licence since 2005, car"], true, true, "lasts, and a line dates something else"],
  [["2011 – 2016", "Courier", "since 2017", "Cone picker"], false, false, "lacks the job of today"],
  [["2011 – 2016", "Courier", "Diver, Bay Works, since 2017. I weld"], false, false, "lacks a job told in a sentence"],
  [["since 2017", "Diver", "Taxi driver 2010 – 2016"], false, true, "lacks an earlier job"],
])(
  "the career in %j, of which the first job was read, is whole: %s, known today: %s (it %s)",
  (lines, isWhole, isToday) => {
    // The first line of each case holds the dates of the job that was read, so its period is taken
    // from there.
    const job: Entry = { ...nothing, from: [0, 1], period: datesIn(lines[0] ?? "")[0]?.period ?? null };
    const reading = { lines, roles: [job], education: [], certificates: [], sections: [] };
    expect(knownCareer(reading)).toEqual({ isWhole, isToday });
  },
);

test("what stands in an employer's place is told as one only where it can be one", () => {
  const names = [
    "Six months in a bakery",
    "lobster",
    "Carried",
    "Food Safety Level 4",
    "Berufserfahrung",
    "0171 3920013",
  ];
  // Keeps the names that were judged wrongly, so a failure lists them; the employers below are
  // filtered the other way round.
  expect(names.filter((name) => !isNoEmployer(name))).toEqual([]);
  const employers = ["Pennine High Works Ltd", "eBay", "United", "Werkstatt Knorr & Enkel", "โรงฆ้องลุงสี"];
  expect(employers.filter(isNoEmployer)).toEqual([]);
});
