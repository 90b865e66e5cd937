/*
 * Checks the text helpers of the job views with plain inputs and expected strings or numbers,
 * without rendering anything.
 */
import { expect, test } from "vitest";
import { applicantCount } from "./applicants";
import { jobPreview } from "./preview";
import { salaryText } from "./Salary";
import { ScoreLabel } from "./score";

// A count of 0 wins over the text "9", so zero is not taken for a missing count. Text without
// digits gives null, not 0.
test.each([
  [{ count: 0, raw: "9" }, 0],
  [{ raw: "1,234 applicants" }, 1234],
  [{ raw: "Over 1 500 people" }, 1500],
  [{ raw: "many" }, null],
])("applicants of %o: %s", (applicants, count) => expect(applicantCount(applicants)).toBe(count));

test.each([
  [{ salaryMin: 9000, salaryMax: 13000, cur: "SGD" }, "SGD 9,000–13,000"],
  [{ salaryMin: 9000, salaryMax: 9000, cur: "SGD" }, "SGD 9,000+"],
  [{ salaryMin: 0, salaryMax: 13000, cur: "SGD" }, ""],
  [{}, ""],
])("the salary of %o reads %j", (job, text) => expect(salaryText(job)).toBe(text));

// 84 and 54 each lie one point under a limit, which pins the limits as inclusive.
test.each([
  [85, "Strong Match"],
  [84, "Good Match"],
  [69, "Stretch"],
  [54, "Weak"],
])("a score of %s is called %s", (score, word) => expect(ScoreLabel(score)).toBe(word));

test("a posting with a heading and bullets becomes one line", () => {
  expect(jobPreview("About the job\nWe bake.\n• Early start\n* Warm  team")).toBe("We bake. · Early start · Warm team");
});
