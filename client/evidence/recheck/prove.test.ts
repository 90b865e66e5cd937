/*
 * Drives wzProve through its paths with the document check and the API mocked. Each case scripts
 * the scores that successive checks return, then compares the outcome, the history and the order
 * of the API calls. The last test covers the limits in wzVerdict.
 */
import { expect, test, vi } from "vitest";
import { atsCheckResume } from "../../../core/ats/check";
import { ceApi } from "../../access/ce-api";
import { wzCheckDoc } from "./check";
import { type ProveChange, wzProve } from "./prove";
import { wzVerdict } from "./verdict";

vi.mock("../../access/ce-api");
vi.mock("./check");

/**
 * Takes a real check of an empty text for its shape and replaces only the score.
 */
const scoring = (score: number) => ({ ...atsCheckResume({ text: "" }), score });

/** From a score of 72. The checks give `scores` in turn and fail when there are no more. */
function prove(scores: number[], change: Partial<ProveChange> = {}, failing = "") {
  // Records each action before it can fail, so a failed call shows up in the list too.
  const sent: string[] = [];
  vi.mocked(wzCheckDoc).mockImplementation(async () => {
    // This empties the caller's array, one score for each check.
    const score = scores.shift();
    if (score === undefined) throw new Error("No PDF.");
    return scoring(score);
  });
  vi.mocked(ceApi).mockImplementation(async (action) => {
    sent.push(action.replace("ce_doc_", ""));
    if (action === failing) throw new Error("Offline.");
    // The rewrite reports "b" as still open, which wzProve joins to the "a" of the first change.
    // The other answer serves the open items; what a restore returns is not used.
    return action === "ce_doc_rewrite" ? { rewritten: true, withdrawn: [], still: ["b"] } : { items: [], lost: 9 };
  });
  const changed = async () => ({ label: "After the edits", withdrawn: [], still: ["a"], unchanged: false, ...change });
  return { sent, result: wzProve({ id: "d1", kind: "ats_resume" }, scoring(72), changed) };
}

test.each([
  ["an equal score stands", [72], {}, [], { after: 72, rewritten: false }],
  ["nothing changed, nothing checked", [], { unchanged: true }, [], { after: 72, unchanged: true }],
  ["a drop is written again", [70, 74], {}, ["rewrite"], { after: 74, rewritten: true, still: ["a", "b"] }],
  ["a second drop is put back", [70, 71, 72], {}, ["rewrite", "restore"], { after: 72, kept: 72 }],
  ["a rewrite that drops is put back at once", [70, 72], { isRewrite: true }, ["restore"], { kept: 72 }],
  [
    "a drop for the truth's sake stays",
    [60],
    { withdrawn: ["Cut costs"] },
    [],
    { after: 60, withdrawn: ["Cut costs"] },
  ],
])("%s", async (_, scores, change, actions, outcome) => {
  // A copy goes in, because the checks use it up and the history is compared with the full list
  // below.
  const { sent, result } = prove([...scores], change);
  expect(await result).toMatchObject({ before: 72, lost: 9, ...outcome });
  expect((await result).history.map(({ score }) => score)).toEqual([72, ...scores]);
  expect(sent).toEqual([...actions, "open_items"]);
});

// In the second row the scores 70 and 71 lead to a rewrite and a restore, and the check after that
// restore fails. The restore has already happened, so it is not sent again.
test.each([
  [[], "", ["restore"], "The previous version was restored because PDF verification failed: No PDF."],
  [[70, 71], "", ["rewrite", "restore"], "The previous version was restored because PDF verification failed: No PDF."],
  [[], "ce_doc_restore", ["restore"], "could not be restored: Offline. Check this document before downloading it."],
])(
  "a check that fails after %j ends in one restore and says how that went",
  async (scores, failing, actions, message) => {
    const { sent, result } = prove(scores, {}, failing);
    await expect(result).rejects.toThrow(message);
    expect(sent).toEqual(actions);
  },
);

test("a check that fails does not bring a withdrawn line back", async () => {
  // With no scores the first check throws. The withdrawn line then stops the restore, hence no
  // call at all.
  const { sent, result } = prove([], { withdrawn: ["Cut costs"] });
  await expect(result).rejects.toThrow("were taken out, but the new version could not be checked");
  expect(sent).toEqual([]);
});

test("the outcome stands without its open items", async () => {
  expect(await prove([80], {}, "ce_doc_open_items").result).toMatchObject({ after: 80, items: [], still: ["a"] });
});

test("a drop of exactly a fifth is still slight", () => {
  // From 80, a fall to 64 is 16/80, exactly 0.2 and still a dip; 63 is 17/80, about 0.21, and
  // counts as down.
  expect([81, 80, 64, 63].map((after) => wzVerdict(80, after).tone)).toEqual(["up", "flat", "dip", "down"]);
});
