import type { Deliverable, DeliverableSummary, DocsTrace } from "../../../core/contract/deliverable";
import { CE_QUALITY_LABELS } from "../../kit/career/vocabulary";
import { summaryOf } from "../kinds";

/** One quality check over all documents of a run. */
export interface CheckSummary {
  label: string;
  note: string;
  /** The titles of the documents that did not pass it. */
  flaggedBy: string[];
}

const labelOf = (key: string) => CE_QUALITY_LABELS[key] ?? key.replace(/[A-Z]/g, " $&").toLowerCase();

const sum = (counts: readonly number[]) => counts.reduce((total, count) => total + count, 0);

export function summarise(dels: readonly (Deliverable | DeliverableSummary)[]) {
  const checks = new Map<string, CheckSummary>();
  for (const { title, quality } of dels) {
    for (const [key, { status, note }] of Object.entries(quality)) {
      if (!note) continue;
      const check = checks.get(key) ?? { label: labelOf(key), note, flaggedBy: [] };
      checks.set(key, check);
      if (status === "pass") continue;
      if (!check.flaggedBy.length) check.note = note;
      check.flaggedBy.push(title);
    }
  }
  const listed = dels.map((deliverable) => ("change_log" in deliverable ? summaryOf(deliverable) : deliverable));
  return {
    rewritten: sum(listed.map(({ changes }) => changes)),
    toCheck: sum(listed.map(({ changesNeedingYou }) => changesNeedingYou)),
    serious: [...checks.values()].filter(({ flaggedBy }) => flaggedBy.length),
    handled: [...checks.values()].filter(({ flaggedBy }) => !flaggedBy.length),
  };
}

export function factsCounted(groups: DocsTrace["groups"]) {
  const counted = groups.filter(({ passedOnly }) => !passedOnly);
  return { found: sum(counted.map(({ found }) => found)), total: sum(counted.map(({ total }) => total)) };
}

const FIRST_GROUP_MS = 700;
const GROUP_MS = 900;
const POINT_MS = 60;

/** When a group of the trace is shown, from the reply on: one with more points takes longer, up to twice as long. */
export const revealedAtMs = (at: number, points: number) =>
  FIRST_GROUP_MS + at * (GROUP_MS + Math.min(GROUP_MS, POINT_MS * points));
