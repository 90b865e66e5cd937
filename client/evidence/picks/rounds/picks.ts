import { LEAST_SCORE } from "../../../../core/ats/grades";
import type { NewJobPicksRound } from "../../../../core/contract/account";
import type { JobMatch, JobPicksRound, JobRecord } from "../../../../core/contract/jobs";

/** The lowest score of a pick. */
export const WZ_PICK_MIN = LEAST_SCORE.good;
export const WZ_PICK_MAX = 8;
/** The most jobs that one round scores, over all its sources. */
export const WZ_PICK_BUDGET = 12;

export type JobPick = JobPicksRound["picks"][number];

/** What a round found. */
export interface Finds extends Pick<JobPicksRound, "picks" | "source" | "scored" | "best"> {
  /** Why the search ended early. */
  error?: string;
}

export const NO_FINDS = { picks: [], source: "special", scored: 0, best: null } satisfies Finds;

const byScore = (one: JobPick, other: JobPick) => other.match.score - one.match.score;

function fitting(jobs: readonly JobRecord[], matchOf: (job: JobRecord) => JobMatch | undefined): JobPick[] {
  return jobs.flatMap((job) => {
    const match = matchOf(job);
    return match && match.score >= WZ_PICK_MIN ? [{ job, match }] : [];
  });
}

/** The jobs that fit best; of two that fit equally, the newer one first. */
export function picksAmong(jobs: readonly JobRecord[], matches: Readonly<Record<string, JobMatch>>): JobPick[] {
  return fitting(jobs, ({ id }) => matches[id])
    .sort((one, other) => byScore(one, other) || one.job.posted - other.job.posted)
    .slice(0, WZ_PICK_MAX);
}

/** A round's picks together with those of the person's own job descriptions that fit as well. */
export function withOwnPicks(picks: readonly JobPick[], ownJobs: readonly JobRecord[]): JobPick[] {
  const others = ownJobs.filter(({ id }) => !picks.some(({ job }) => job.id === id));
  return [...picks, ...fitting(others, ({ match }) => match)].sort(byScore);
}

export const jobsOf = (picks: readonly { job: JobRecord }[]) => picks.map(({ job }) => job);

const SOURCE_LABELS: Partial<Record<string, string>> = {
  special: "Special jobs from the last 3 days",
  matches: "From your matches",
  remote: "Remote jobs, newest first",
} satisfies Partial<Record<NewJobPicksRound["source"], string>>;

export const sourceLabel = (source: string) => SOURCE_LABELS[source] ?? "From all job sources, newest first";

const HOURS_A_DAY = 24;

export function ageText(hours: number): string {
  if (hours < 1) return "just now";
  return hours < HOURS_A_DAY ? `${Math.round(hours)} h ago` : `${Math.round(hours / HOURS_A_DAY)} d ago`;
}
