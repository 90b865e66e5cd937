/*
 * Prepares kept jobs and rounds of picks for the client: roundRecord sends each pick through aged,
 * with the round's creation as the time of keeping.
 */
import type { JobPicksRound, JobRecord } from "../../core/contract/jobs";
import { Refusal } from "../http/refusal";
import type { Services } from "../services";
import type { RoundRow } from "../store/job-picks";

const HOUR_MS = 3_600_000;

export const tooManyJobs = () => new Refusal(413, "You have saved as many jobs as an account can hold.");

export function roundRecord({ created_at, picks, ...round }: RoundRow, services: Services): JobPicksRound {
  return {
    ...round,
    createdAt: created_at.toISOString(),
    picks: picks.map(({ job, match }) => ({ job: aged(job, created_at, services), match })),
  };
}

/** A job grows older while it is kept. */
export function aged(job: JobRecord, keptAt: Date, { now }: Services): JobRecord {
  // A job stored at 5 hours and kept 90 minutes ago reads 6, since only whole hours are added.
  return { ...job, posted: job.posted + Math.floor((now().getTime() - keptAt.getTime()) / HOUR_MS) };
}
