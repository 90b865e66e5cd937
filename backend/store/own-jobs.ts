import type { JobCapture, JobRecord } from "../../core/contract/jobs";
import type { Database } from "./engine/database";

export interface ListedOwnJob {
  job: JobRecord;
  created_at: Date;
}

interface OwnJobRow extends ListedOwnJob {
  description: string;
}

/** Saves a job description with the capture it came from. */
export async function insertOwnJob(
  database: Database,
  ownerKey: string,
  { job, description, created_at }: OwnJobRow,
  capture: JobCapture,
): Promise<void> {
  await database.transaction(async () => {
    await database.query(
      "insert into own_job_descriptions (id, owner_key, job, description, created_at) values ($1, $2, $3, $4, $5)",
      [job.id, ownerKey, JSON.stringify(job), description, created_at],
    );
    await database.query("insert into job_captures (id, job_id, capture, captured_at) values ($1, $2, $3, $4)", [
      capture.id,
      job.id,
      JSON.stringify(capture),
      created_at,
    ]);
  });
}

export function ownJobsOf(database: Database, ownerKey: string): Promise<ListedOwnJob[]> {
  return database.query(
    `select job, created_at from own_job_descriptions where owner_key = $1 order by created_at desc, id`,
    [ownerKey],
  );
}

export async function findOwnJob(database: Database, ownerKey: string, id: string): Promise<OwnJobRow | undefined> {
  const [found] = await database.query<OwnJobRow>(
    "select job, description, created_at from own_job_descriptions where owner_key = $1 and id = $2",
    [ownerKey, id],
  );
  return found;
}

export async function capturesOf(database: Database, ownerKey: string, jobId: string): Promise<JobCapture[]> {
  const rows = await database.query<{ capture: JobCapture }>(
    `select capture from job_captures join own_job_descriptions on own_job_descriptions.id = job_id
     where owner_key = $1 and job_id = $2 order by captured_at desc`,
    [ownerKey, jobId],
  );
  return rows.map(({ capture }) => capture);
}
