/*
 * Checks the summary, notes and verdicts that quick-check.ts derives from an ATS check, without a
 * page or a server. Small builders make the input: item makes one check, checkOf wraps checks into
 * a whole result, and the backend double supplies jobs, matches and states. Expected values are
 * mostly ids, because item uses the id as its label too, so order and omission can be read off a
 * list.
 */
import { expect, test } from "vitest";
import type { AtsCheck, AtsCheckItem } from "../../../core/contract/ats";
import type { JobPlace } from "../../../core/contract/jobs";
import { jobCalled, matchOf, stateOf } from "../testing/backend-double";
import { bestInReach, heroFindings, outlookOf, verdictOf, zmQuickCheck } from "./quick-check";

/**
 * The fixed detail and fix texts let a test see how the two are joined in an issue.
 */
const item = (
  id: string,
  status: AtsCheckItem["status"],
  weight: number,
  group: AtsCheckItem["group"] = "content",
) => ({
  id,
  status,
  weight,
  group,
  label: id,
  detail: "Seen.",
  fix: "Do this.",
});

/**
 * Sets neither version nor parseMap, so a summary made from it falls back to "v1" and null. The
 * score stays 70 whatever the checks say; no test here may expect it to follow them.
 */
function checkOf(checks: AtsCheckItem[], layoutChecked = true): AtsCheck {
  return {
    engine: "zm-ats-core/1",
    score: 70,
    grade: "good",
    checks,
    layoutChecked,
    sections: [],
    contact: { email: null, phone: null, linkedin: false },
    stats: { words: 400, pages: 2, quantified: 0, actionLines: 0, dateRanges: 3 },
    preview: "",
    fileName: "cv.pdf",
    checkedAt: "2026-01-01T00:00:00.000Z",
  };
}

// The full order is f5a, f5b, f1, w10. The warning weighs the most but ranks after every failure,
// so the cut at three drops it.
test("the three things that cost the most: failures first, then weight, then the check's own order", () => {
  const summary = zmQuickCheck(
    checkOf([
      item("w10", "warn", 10),
      item("f1", "fail", 1),
      item("f5a", "fail", 5),
      item("ok", "pass", 9),
      item("f5b", "fail", 5),
    ]),
  );
  expect(summary.issues.map(({ id }) => id)).toEqual(["f5a", "f5b", "f1"]);
  expect(summary.issues[0]?.fix).toBe("Seen. Do this.");
  expect(outlookOf(summary)).toBe("1 of 5 checks passed. Fixing 3 things below moves the score most.");
});

// The sections item points at columns through sameAs. It is left out while columns is not passed,
// and comes back as an issue of its own once columns passes.
test("a fault that fails two checks is told once", () => {
  const told = (columns: AtsCheckItem["status"]) =>
    zmQuickCheck(checkOf([item("columns", columns, 8), { ...item("sections", "warn", 10), sameAs: "columns" }]));
  expect(told("fail").issues.map(({ id }) => id)).toEqual(["columns"]);
  expect(told("pass").issues.map(({ id }) => id)).toEqual(["sections"]);
});

// The warning brings 3 of its 6 points and the pass brings 2 of 2, so 5 of 8 is 62.5 percent,
// rounded to 63. Groups without checks are missing from the list, which is why one row is
// expected.
test("a warning counts half of its weight, and a text file has words where a PDF has pages", () => {
  const summary = zmQuickCheck(checkOf([item("a", "warn", 6), item("b", "pass", 2)], false));
  expect(summary.groups.map(({ pct, pass, total }) => [pct, pass, total])).toEqual([[63, 1, 2]]);
  expect(summary.facts.at(-1)).toEqual({ label: "words", value: "400" });
  expect(outlookOf(zmQuickCheck(checkOf([item("a", "pass", 1)])))).toContain("Nothing important is missing.");
});

// With 80, 54 and 38 only the first two reach the least match score. With 38 alone there is no
// best job, so the note falls back to a title without a count.
test("only good matches are told as jobs that fit", () => {
  const notesFor = (...scores: number[]) => {
    const ids = scores.map((score, at) => [`${at}`, score] as const);
    const state = stateOf({
      jobsSnapshot: ids.map(([id]) => jobCalled(id)),
      matchesById: Object.fromEntries(ids.map(([id, score]) => [id, matchOf(score)])),
    });
    return heroFindings(zmQuickCheck(checkOf([])), state)[2]?.title;
  };
  expect(notesFor(80, 54, 38)).toBe("2 jobs fit");
  expect(notesFor(38)).toBe("Jobs matched");
});

// Best first the scores are 91, 74, 70; the 91 is abroad, so 74 wins. A lone 20 is under the least
// match score and gives no job, even nearby.
test("the best job is one that can be reached, unless all are abroad", () => {
  const best = (...matches: [score: number, place: JobPlace][]) =>
    bestInReach({
      jobsSnapshot: matches.map((_, id) => jobCalled(`${id}`)),
      matchesById: Object.fromEntries(matches.map(([score, place], id) => [id, { ...matchOf(score), place }])),
    })?.match.score;
  expect(best([91, "abroad"], [70, "nearby"], [74, "same country"])).toBe(74);
  expect(best([80, "abroad"], [91, "abroad"])).toBe(91);
  expect(best([20, "nearby"])).toBeUndefined();
});

// The score is 55 both times, so only the number of fields read can change the verdict: 12 of 12
// gives the milder sentence, 9 of 12 the one of the grade.
test("no verdict says that something was lost where every field was read", () => {
  const map = (readable: number) => ({
    engine: "zm-ats-core/2" as const,
    fields: [],
    readable,
    total: 12,
    words: 400,
    summary: "",
  });
  const verdicts = [12, 9].map((readable) => verdictOf({ score: 55, parseMap: map(readable) }));
  expect(verdicts).toEqual([expect.stringMatching(/^Readable/), expect.stringMatching(/part/)]);
});
