import { MATCH_WEIGHTS } from "../../../core/ats/match-weights";
import type {
  AtsCheck,
  AtsHistoryEntry,
  AtsKeptCheck,
  AtsProfile,
  AtsQuality,
  AtsSectionKey,
  AtsSource,
  AtsState,
  MatchRound,
} from "../../../core/contract/ats";
import type { JobMatch, JobRecord } from "../../../core/contract/jobs";

const HISTORY_KEEP = 20;
export const MATCH_PAGE_SIZE = 10;
const SECTIONS_THAT_COUNT: readonly AtsSectionKey[] = ["experience", "education", "skills"];

/** What one check found out, before any job is scored. */
export interface CheckOutcome {
  check: AtsCheck;
  profile: AtsProfile;
  rawText: string;
  source: AtsSource;
  sourceLabel: string | null;
  fileName: string | null;
  sourceKey: string | null;
  runId: string;
}

export const latest = (history: readonly AtsHistoryEntry[]) => history.slice(-HISTORY_KEEP);

/** The few things of a check that other screens ask for. */
export function qualityOf(check: AtsCheck, profile: AtsProfile | null): AtsQuality {
  const failed = check.checks.filter(({ status }) => status === "fail");
  const warned = check.checks.filter(({ status }) => status === "warn");
  const open = [...failed, ...warned];
  return {
    readinessScore: check.score,
    completenessScore: profile?.completeness ?? null,
    detectedRoleFocus: profile?.headline || profile?.jobTitles[0] || null,
    topSkills: profile?.skills.slice(0, 12) ?? [],
    issues: open.map(({ id, label, detail, fix, status }) => ({
      id,
      title: label,
      detail,
      fix,
      status: status === "fail" ? "fail" : "warn",
    })),
    strengths: check.checks.filter(({ status }) => status === "pass").map(({ label }) => label),
    weakSections: SECTIONS_THAT_COUNT.filter((section) => !check.sections.includes(section)),
    suggestions: open.map(({ fix }) => fix),
  };
}

/** The state after a new check: its history goes on, its matches start anew. */
export function freshState(outcome: CheckOutcome, history: readonly AtsHistoryEntry[], now: Date): AtsState {
  const { check, source, fileName } = outcome;
  return {
    version: 4,
    ...outcome,
    history: latest([...history, { at: check.checkedAt, score: check.score, source, fileName }]),
    quality: qualityOf(check, outcome.profile),
    matchesById: {},
    jobsSnapshot: [],
    matchCandidatePool: [],
    matchPaging: { pageSize: MATCH_PAGE_SIZE, nextIndex: 0, hasMore: true, total: null, source: "candidate_pool" },
    matchError: "",
    weights: MATCH_WEIGHTS,
    updatedAt: now.toISOString(),
  };
}

function isSameCheck(one: AtsCheck, other: AtsCheck): boolean {
  return one.checkedAt === other.checkedAt || (one.fileName === other.fileName && one.score === other.score);
}

interface Adoption {
  check: AtsKeptCheck | null | undefined;
  history: readonly AtsHistoryEntry[];
  /** Rounds of scored jobs kept with the account. */
  rounds: readonly MatchRound[];
  current: AtsState | null;
  runId: string;
  now: Date;
}

/** The device's state made from a check that the account kept; nothing when that check was never read into a profile. */
export function adoptedState({ check, history, rounds, current, runId, now }: Adoption): AtsState | null {
  if (!check?.profile) return null;
  const whole = { ...check, checks: check.checks ?? [], sections: check.sections ?? [] };
  const same = current && isSameCheck(current.check, whole) ? current : null;

  const picks = rounds.flatMap((round) => round.picks ?? []).filter((pick) => pick.job?.id);
  const savedMatches: Record<string, JobMatch> = {};
  for (const { job, match } of picks) if (match) savedMatches[job.id] = match;
  // A later record of a job replaces the earlier one and keeps its place.
  const jobs = new Map<string, JobRecord>((same?.jobsSnapshot ?? []).map((job) => [job.id, job]));
  const savedIds = new Set(picks.map(({ job }) => job.id));
  for (const { job } of picks) jobs.set(job.id, job);

  const state = freshState(
    {
      check: whole,
      profile: check.profile,
      rawText: check.rawText ?? "",
      source: check.source,
      sourceLabel: check.sourceLabel,
      fileName: check.fileName,
      sourceKey: null,
      runId,
    },
    [],
    now,
  );
  return {
    ...state,
    history: latest(history),
    matchesById: { ...same?.matchesById, ...savedMatches },
    jobsSnapshot: [...jobs.values()],
    matchPaging: same?.matchPaging ?? { ...state.matchPaging, nextIndex: savedIds.size, source: "saved_rounds" },
  };
}
