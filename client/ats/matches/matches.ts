import { gradeOf } from "../../../core/ats/grades";
import type { AtsGrade } from "../../../core/contract/ats";
import type { JobMatch } from "../../../core/contract/jobs";

const COLORS: Readonly<Record<AtsGrade, string>> = {
  ready: "var(--green)",
  good: "var(--teal)",
  needs_work: "var(--amber)",
  at_risk: "var(--ink-3)",
};

export const jmColor = (score: number): string => COLORS[gradeOf(score)];

/** What the details of a match list, each only when there is something to say. */
export function reasonsOf({ whyMatches = [], whyNotMatch = [], improvementTips = [] }: JobMatch) {
  return [
    { title: "What fits", lines: whyMatches },
    { title: "What doesn't yet", lines: whyNotMatch },
    { title: "What you can do", lines: improvementTips },
  ].filter(({ lines }) => lines.length > 0);
}
