/*
 * Turns the text of a résumé into a finished report. The input is read, measured and judged in
 * that order, since each step works on the result of the one before; the verdicts then give the
 * score, and the score the grade.
 */
import type { AtsCheck, AtsCheckItem } from "../contract/ats";
import { judge, measure } from "./checks";
import { CREDIT, gradeOf } from "./grades";
import { type Reading, type ResumeInput, readResume } from "./reading";

export interface CheckInput extends ResumeInput {
  fileName?: string | null;
}

/** A résumé whose text cannot be read is lost to a system, however good the rest is. */
const MOST_WITHOUT_TEXT = 20;
/**
 * Lines are limited first and characters second, so long lines can end the preview in the middle
 * of one.
 */
const PREVIEW_LINES = 60;
const PREVIEW_LENGTH = 2_400;

export function atsCheckResume(input: CheckInput): AtsCheck {
  return checkReading(readResume(input), input.fileName ?? null);
}

/**
 * Takes a reading that is already made, so the checks can run again without reading the text anew.
 */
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

/**
 * Dividing by the weights present lets plain text reach 100 too: there 65 points are the whole.
 * The cap only lowers, so a score of 12 stays 12.
 */
function scoreOf(checks: readonly AtsCheckItem[]): number {
  const total = checks.reduce((sum, { weight }) => sum + weight, 0);
  const points = checks.reduce((sum, { weight, status }) => sum + weight * CREDIT[status], 0);
  const score = total ? Math.round((points / total) * 100) : 0;
  const unreadable = checks.some(({ id, status }) => id === "text_layer" && status === "fail");
  return unreadable ? Math.min(score, MOST_WITHOUT_TEXT) : score;
}
