import { expect, test } from "vitest";
import { datesIn } from "../reading/dates";
import { knowsNewestJob } from "./main-job";

test.each([
  [["2011 – 2016", "Courier"], ["2011 – 2016"], true, "a career that has ended"],
  [
    ["since autumn 2017", "Cone picker", "2011 – 2016", "Courier"],
    ["2011 – 2016"],
    false,
    "a job of today that was missed",
  ],
  [["since autumn 2017", "Cone picker", "Courier since 2011"], ["since 2011"], true, "a job that lasts"],
  [["2011 – 2016", "Courier", "Driving licence since 2005"], ["2011 – 2016"], true, "what is no job"],
])("in %j with a job of %j the newest one is known: %s (%s)", (lines, dates, isKnown) => {
  const roles = dates.map((written) => ({ period: datesIn(written)[0]?.period ?? null }));
  expect(knowsNewestJob({ lines, roles, education: [], certificates: [] })).toBe(isKnown);
});
