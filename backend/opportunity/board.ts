// The employer's board, as far as we can look at it: the sample feed plays it for its own jobs. No address that came
// with a posting is ever fetched.
import { hash } from "node:crypto";
import type { Database } from "../store/engine/database";
import { jobsById } from "../store/job-feed";
import type { Sighting } from "../store/vacancy-checks";
import { LONGEST_POSTING } from "../tailoring/material";

export const PLAYED_BOARD = "Sample feed";

const UNSUPPORTED: Sighting = {
  status: "UNKNOWN",
  reason: "This posting comes from no employer board that Zelmora can read.",
};

async function sampleNamed(database: Database, jobId: string) {
  const [job] = await jobsById(database, [jobId]);
  return job?.sample ? job : undefined;
}

export const isOnBoard = async (database: Database, jobId: string) =>
  (await sampleNamed(database, jobId)) !== undefined;

/** Looks for a job's posting, and compares it with the copy that a case has saved. */
export async function lookAtBoard(database: Database, jobId: string, savedPosting: string): Promise<Sighting> {
  const job = await sampleNamed(database, jobId);
  if (!job) return UNSUPPORTED;
  const source = { sourceUrl: job.url || undefined };
  if (!job.postedAt)
    return {
      ...source,
      status: "CLOSED_OBSERVED",
      reason: "The board no longer lists this posting. Like the job itself, the board is a sample.",
    };
  const posting = job.description.slice(0, LONGEST_POSTING);
  return {
    ...source,
    status: "OPEN_OBSERVED",
    reason: "The board lists this posting. Like the job itself, the board is a sample.",
    contentHash: hash("sha256", posting),
    description: posting === savedPosting ? undefined : posting,
  };
}
