// The employer's board, as far as we can look at it: the public boards that the settings name, each at its own address,
// and the sample feed, which plays the board of its own jobs. No address that came with a posting is ever fetched.
import { hash } from "node:crypto";
import { isOwnPosting } from "../../core/jobs/own-posting";
import { SOURCES } from "../../core/jobs/sources";
import type { Owner } from "../ats/resume-in-work";
import { isWithinLimit } from "../http/rate-limits";
import { boardOfJob, lookUpJob } from "../jobs/boards/look";
import type { Services } from "../services";
import type { Database } from "../store/engine/database";
import { jobsById } from "../store/job-feed";
import type { Sighting } from "../store/vacancy-checks";
import { LONGEST_POSTING } from "../tailoring/material";

const PLAYED_BOARD = "Sample feed";

async function jobNamed(database: Database, jobId: string) {
  const [job] = await jobsById(database, [jobId]);
  return job;
}
type Job = NonNullable<Awaited<ReturnType<typeof jobNamed>>>;

/** The name of the board on which a job can be looked for. */
export async function boardBehind(services: Services, jobId: string): Promise<string | undefined> {
  const job = await jobNamed(services.database, jobId);
  if (!job) return undefined;
  return job.sample ? PLAYED_BOARD : boardOfJob(services, jobId) && SOURCES[job.source]?.label;
}

/** Looks for a job's posting, and compares it with the copy that a case has saved. Not for inside a transaction. */
export async function lookAtBoard(owner: Owner, jobId: string, savedPosting: string): Promise<Sighting> {
  const { services } = owner;
  if (isOwnPosting(jobId))
    return {
      status: "UNKNOWN",
      reason: "You brought this posting yourself, so no board can be asked. See for yourself that it is still open.",
    };
  const job = await jobNamed(services.database, jobId);
  if (!job || !(await boardBehind(services, jobId)))
    return { status: "UNKNOWN", reason: "This posting comes from no employer board that Zelmora can read." };
  const found = job.sample ? playedBoard(job) : await realBoard(owner, jobId);
  const { text, ...sighting } = { ...found, sourceUrl: job.url || undefined };
  if (text === undefined) return sighting;
  const posting = text.slice(0, LONGEST_POSTING);
  return {
    ...sighting,
    contentHash: hash("sha256", posting),
    description: posting === savedPosting ? undefined : posting,
  };
}

type Found = Pick<Sighting, "status" | "reason"> & { text?: string | undefined };

function playedBoard({ postedAt, description }: Job): Found {
  return postedAt
    ? {
        status: "OPEN_OBSERVED",
        reason: "The board lists this posting. Like the job itself, the board is a sample.",
        text: description,
      }
    : {
        status: "CLOSED_OBSERVED",
        reason: "The board no longer lists this posting. Like the job itself, the board is a sample.",
      };
}

const NOT_TOLD = { state: "unknown" } as const;

async function realBoard({ services, ownerKey }: Owner, jobId: string): Promise<Found> {
  const mayAsk = await isWithinLimit(services, "boardLooks", ownerKey);
  const found = mayAsk ? await lookUpJob(services, jobId) : NOT_TOLD;
  if (found.state === "open")
    return { status: "OPEN_OBSERVED", reason: "The board lists this posting.", text: found.text };
  return found.state === "closed"
    ? { status: "CLOSED_OBSERVED", reason: "The board no longer lists this posting." }
    : { status: "UNKNOWN", reason: "The board did not say whether this posting is still open." };
}
