import { MATCH_WEIGHTS } from "../../../core/ats/match-weights";
import type { JobMatch, MatchPart } from "../../../core/contract/jobs";

/** The parts of a score in the order in which people care about them. */
export const JM_PARTS: readonly { key: MatchPart; label: string; most: number }[] = (
  [
    ["hardSkills", "Required skills"],
    ["roleTitle", "Job title"],
    ["yearsSeniority", "Years and level"],
    ["industryDomain", "Field"],
    ["locationWorkMode", "Location and work mode"],
    ["language", "Languages"],
    ["educationCerts", "Education"],
    ["recency", "Recent experience"],
  ] as const
).map(([key, label]) => ({ key, label, most: MATCH_WEIGHTS[key] }));

const SCORE_COLORS = [
  { from: 85, color: "var(--green)" },
  { from: 70, color: "var(--teal)" },
  { from: 50, color: "var(--amber)" },
];

export function jmColor(score: number): string {
  return SCORE_COLORS.find(({ from }) => score >= from)?.color ?? "var(--ink-3)";
}

/** What the details of a match list, each only when there is something to say. */
export function reasonsOf({ whyMatches = [], whyNotMatch = [], improvementTips = [] }: JobMatch) {
  return [
    { title: "What fits", lines: whyMatches },
    { title: "What doesn't yet", lines: whyNotMatch },
    { title: "What you can do", lines: improvementTips },
  ].filter(({ lines }) => lines.length > 0);
}
