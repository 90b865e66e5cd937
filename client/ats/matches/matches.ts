import type { JobMatch } from "../../../core/contract/jobs";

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
