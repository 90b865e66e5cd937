import { CHECKS_KEPT } from "../../../core/ats/limits";
import type {
  AtsCheck,
  AtsHistoryEntry,
  AtsProfile,
  AtsQuality,
  AtsSectionKey,
  AtsSource,
  AtsState,
  CandidateJob,
} from "../../../core/contract/ats";
import { LEAST_MATCH, MATCH_WEIGHTS } from "../../../core/jobs/match/weights";

export const MATCH_PAGE_SIZE = 10;
export const NO_JOB_FITS = "No open jobs fit this resume's role right now.";
const SECTIONS_THAT_COUNT: readonly AtsSectionKey[] = ["experience", "education", "skills"];

/** What one check found out, before any job is scored. */
interface CheckOutcome {
  check: AtsCheck;
  profile: AtsProfile;
  rawText: string;
  source: AtsSource;
  sourceLabel: string | null;
  fileName: string | null;
  sourceKey: string | null;
  runId: string;
}

/** Whether a job of the pool fits, as far as its ranking tells. */
export const fits = ({ semantic }: CandidateJob): boolean =>
  typeof semantic !== "number" || Math.round(100 * semantic) >= LEAST_MATCH;

/** How many jobs of a pool fit. The others are weak matches in the person's own trade. */
export const fittingIn = (pool: readonly CandidateJob[], matches: AtsState["matchesById"]): number =>
  pool.filter((job) => {
    const match = matches[job.id];
    return match ? match.score >= LEAST_MATCH : fits(job);
  }).length;

/** How many open jobs fit a résumé: those with a score, and those of the pool that still wait for theirs. */
export function jobsThatFit({ matchesById, matchPaging }: Pick<AtsState, "matchesById" | "matchPaging">): number {
  const scored = Object.values(matchesById).filter(({ score }) => score >= LEAST_MATCH).length;
  return Math.max(scored, Object.keys(matchesById).length ? (matchPaging.total ?? 0) : 0);
}

export const latest = (history: readonly AtsHistoryEntry[]) => history.slice(-CHECKS_KEPT);

/** The few things of a check that other screens ask for. */
export function qualityOf(check: AtsCheck, profile: AtsProfile | null): AtsQuality {
  const failed = check.checks.filter(({ status }) => status === "fail");
  const warned = check.checks.filter(({ status }) => status === "warn");
  const open = [...failed, ...warned];
  return {
    readinessScore: check.score,
    completenessScore: profile?.completeness ?? null,
    detectedRoleFocus: profile?.headline || null,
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

/** A state before any job is scored against it. */
export const NO_MATCHES = {
  matchesById: {},
  jobsSnapshot: [],
  matchCandidatePool: [],
  matchPaging: { pageSize: MATCH_PAGE_SIZE, nextIndex: 0, hasMore: true, total: null, source: "candidate_pool" },
  matchError: "",
} satisfies Partial<AtsState>;

/** The state after a new check: its history goes on, its matches start anew. */
export function freshState(outcome: CheckOutcome, history: readonly AtsHistoryEntry[], now: Date): AtsState {
  const { check, source, fileName } = outcome;
  return {
    version: 4,
    ...outcome,
    history: latest([...history, { at: check.checkedAt, score: check.score, source, fileName }]),
    quality: qualityOf(check, outcome.profile),
    ...NO_MATCHES,
    weights: MATCH_WEIGHTS,
    updatedAt: now.toISOString(),
  };
}
