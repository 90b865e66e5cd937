import type { AtsCheck, AtsCheckItem, AtsGrade } from "../contract/ats";
import { judge, measure } from "./checks";
import { type Reading, type ResumeInput, readResume } from "./reading";

export interface CheckInput extends ResumeInput {
  fileName?: string | null;
}

export const CREDIT = { pass: 1, warn: 0.5, fail: 0 };
/** A résumé whose text cannot be read is lost to a system, however good the rest is. */
const MOST_WITHOUT_TEXT = 20;
const PREVIEW_LINES = 60;
const PREVIEW_LENGTH = 2_400;

export function atsCheckResume(input: CheckInput): AtsCheck {
  return checkReading(readResume(input), input.fileName ?? null);
}

export function checkReading(reading: Reading, fileName: string | null): AtsCheck {
  const resume = measure(reading);
  const checks = judge(resume);
  const score = scoreOf(checks);
  return {
    engine: "zm-ats-core/1",
    score,
    grade: gradeOf(score),
    checks,
    layoutChecked: resume.layout !== null,
    sections: resume.found,
    contact: { email: resume.email, phone: resume.phone, linkedin: /linkedin\.com\/in\//i.test(resume.raw) },
    stats: {
      words: resume.words,
      pages: resume.pages,
      quantified: resume.quantified,
      actionLines: resume.actionLines,
      dateRanges: resume.ranges.count,
    },
    preview: resume.lines.slice(0, PREVIEW_LINES).join("\n").slice(0, PREVIEW_LENGTH),
    fileName,
    checkedAt: new Date().toISOString(),
  };
}

function scoreOf(checks: readonly AtsCheckItem[]): number {
  const total = checks.reduce((sum, { weight }) => sum + weight, 0);
  const points = checks.reduce((sum, { weight, status }) => sum + weight * CREDIT[status], 0);
  const score = total ? Math.round((points / total) * 100) : 0;
  const unreadable = checks.some(({ id, status }) => id === "text_layer" && status === "fail");
  return unreadable ? Math.min(score, MOST_WITHOUT_TEXT) : score;
}

export function gradeOf(score: number): AtsGrade {
  if (score >= 85) return "ready";
  if (score >= 70) return "good";
  return score >= 50 ? "needs_work" : "at_risk";
}
