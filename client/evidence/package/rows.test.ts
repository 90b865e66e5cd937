/*
 * Pins down which rows the package page shows, how they nest and when a résumé points back to an
 * edited one. The nesting tests send documents through rowsOf, wzOrderRows and wzGroupRows, as one
 * chain, and compare the keys.
 */
import { expect, test } from "vitest";
import type { DeliverableSummary } from "../../../core/contract/deliverable";
import { briefTask, type GenerationRun, taskOfListed, tasksOfChoice } from "../run/tasks";
import { listed } from "../testing/documents";
import { editedBefore, rowsOf, wzGroupRows, wzOrderRows } from "./rows";

const ats = listed("ats");
const recruiter = listed("recruiter", { kind: "recruiter_resume" });
const stories = listed("stories", { kind: "interview_stories" });
const tailored = (id: string, from: string) => listed(id, { kind: "tailored_resume", basedOn: { id: from } });

/**
 * Each group becomes one string, such as "ats > t1 > t3", with the tailored ones behind their
 * home.
 */
const outline = (dels: DeliverableSummary[], run: GenerationRun | null = null) =>
  wzGroupRows(wzOrderRows(rowsOf(run, dels))).map(({ row, children }) =>
    [row, ...children].map(({ key }) => key).join(" > "),
  );

test("a tailored résumé hangs under the one it was made from, else under the first, else stands last", () => {
  const dels = [tailored("t1", "ats"), stories, tailored("t2", "gone"), ats, tailored("t3", "ats"), recruiter];
  // The base of t2 is gone, so it goes to the recruiter résumé, which is first by kind though last
  // in the input.
  expect(outline(dels)).toEqual(["recruiter > t2", "ats > t1 > t3", "stories"]);
  expect(outline([tailored("t1", "gone"), stories])).toEqual(["stories", "t1"]);
});

test("a run hides no other document, and nothing stands twice", () => {
  const old = listed("old", { kind: "recruiter_resume", superseded_at: "2026-03-06T10:00:00Z" });
  const writing = tasksOfChoice({ sel: ["ats_resume"], langs: ["en"], caseCard: "" });
  const run = { startedAt: "", session: "", tasks: [briefTask(), taskOfListed(old), ...writing] };
  const dels = [tailored("t1", "recruiter"), recruiter, stories, listed("german", { language: "de" }), ats, old];
  // The English ATS résumé being written takes the place of the listed one, while the German one
  // keeps its row. The superseded document gets none, although the run names it.
  expect(outline(dels, run)).toEqual(["recruiter > t1", "ats_resume:en", "german", "stories"]);
});

test("a new résumé points to the one before it only when that one had been edited", () => {
  const old = listed("old", { revision: 3, superseded_at: "2026-03-05T11:00:00Z" });
  const edited = { ...old, id: "edited", hasOwnText: true } as const;
  expect(editedBefore(ats, [ats, edited, old])?.id).toBe("edited");
  // Only the nearest earlier version counts: old comes first here and has no text of its own, so
  // the search does not go on to edited.
  expect(editedBefore(ats, [ats, old, edited])).toBeUndefined();
  expect(editedBefore(recruiter, [recruiter, edited])).toBeUndefined();
});
