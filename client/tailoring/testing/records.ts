/*
 * Sample records for tailoring tests: a plan, a status and a run that agree with each other on one
 * small bakery job. Tests spread their own changes over them.
 */
import type { ChangePlan, ChangePriority, TailoringRun, TailoringStatus } from "../../../core/contract/tailoring";
import { cvPage } from "../../../core/resume/cv-page";
import { resumeContent } from "../../documents/testing/documents";

export const changeOf = (title: string, owner: ChangePriority["owner"] = "we"): ChangePriority => ({
  level: "high",
  owner,
  title,
  change: `Do ${title}`,
  why: "",
  area: "",
});

/**
 * Two changes fall to "we" and one to "you", so tests can tell the owners apart. Only the first
 * question has an entry in fields.
 */
export const PLAN: ChangePlan = {
  summary: "",
  priorities: [changeOf("Summary"), changeOf("Order"), changeOf("Sourdough", "you")],
  questions: ["Sourdough?", "Night shifts?"],
  fields: { "Sourdough?": { example: "Baked 200 loaves a night", becomes: "deed", thing: "" } },
};

/**
 * One of two skills matched gives the 50. STATUS and every run share this object, so a test must
 * copy it before changing it.
 */
const coverage = { matched: ["Rye"], partial: [], missing: ["Sourdough"], total: 2, coverage: 50 };

export const STATUS: TailoringStatus = {
  base: { title: "Mara's resume", words: 300 },
  coverage,
  coverageHeld: coverage,
  chance: 20,
  chanceHeld: 20,
  atsScore: 80,
  settled: [],
};

/**
 * Revision 1 stands for an unedited copy; the tests of useOwnResume pass 2 for an edited one.
 */
export function runOf(generatedCvId: string): TailoringRun {
  const { doc, cv } = resumeContent();
  return {
    generatedCvId,
    doc,
    cv,
    job: { title: "Baker", company: "Korn und  Kruste" },
    html: cvPage(cv),
    tailoredDeliverableId: `document of ${generatedCvId}`,
    revision: 1,
    report: {
      coverageBefore: coverage,
      coverageAfter: coverage,
      chanceBefore: 20,
      chanceAfter: 24,
      improvementsMade: [],
      targetMet: true,
      suggestions: [],
      settled: [],
      aheadOfOriginal: { ats: true, match: true },
    },
    validation: { ok: true, issues: [] },
    waiting: [],
    doubtful: [],
    originalText: "Mara Ellison",
  };
}
