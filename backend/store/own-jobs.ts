/*
 * Stores the job descriptions that an owner brought in, each with the captures it was taken from.
 * Inserting, updating and deleting each run in one transaction, because a job also has captures, a
 * match and picture files in other tables that must agree with it. The match is deleted whenever
 * the description changes or goes. Reads are limited to the owner's key.
 */
import type { JobCapture, JobRecord } from "../../core/contract/jobs";
import type { Database } from "./engine/database";

/**
 * Enough for a list; the description is left out because it can be long.
 */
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
    // The job's own id is also the row's id, so the id inside the JSON and the one in the column
    // must stay the same.
    await database.query(
      "insert into own_job_descriptions (id, owner_key, job, description, created_at) values ($1, $2, $3, $4, $5)",
      [job.id, ownerKey, JSON.stringify(job), description, created_at],
    );
    // The capture takes the job's created_at as its time, and capturesOf sorts by that.
    await database.query("insert into job_captures (id, job_id, capture, captured_at) values ($1, $2, $3, $4)", [
      capture.id,
      job.id,
      JSON.stringify(capture),
      created_at,
    ]);
  });
}

/** Replaces what a job description says. Its match was made with the old one. */
export async function updateOwnJob(
  database: Database,
  ownerKey: string,
  { job, description }: Omit<OwnJobRow, "created_at">,
  capture: JobCapture,
): Promise<void> {
  await database.transaction(async () => {
    // created_at is not touched, so a changed job keeps its place in the list.
    await database.query(
      "update own_job_descriptions set job = $3, description = $4 where owner_key = $1 and id = $2",
      [ownerKey, job.id, JSON.stringify(job), description],
    );
    // The capture must exist already and keep its id: an unknown id changes no row, and none is
    // added.
    await database.query("update job_captures set capture = $2 where id = $1", [capture.id, JSON.stringify(capture)]);
    await database.query("delete from job_matches where owner_key = $1 and job_id = $2", [ownerKey, job.id]);
  });
}

/** With its match and its pictures. Two captures of one page share these. */
export async function deleteOwnJob(database: Database, ownerKey: string, id: string): Promise<void> {
  await database.transaction(async () => {
    // Must come before the files are cleared: as long as the job is there, its own captures would
    // still count as using the pictures.
    await database.query("delete from own_job_descriptions where owner_key = $1 and id = $2", [ownerKey, id]);
    await database.query("delete from job_matches where owner_key = $1 and job_id = $2", [ownerKey, id]);
    // Goes through all the owner's capture files and deletes those whose id appears in no capture
    // of a remaining job. If two captures name the same picture, deleting the first job keeps it,
    // as strpos still finds the id in the other; deleting the second job removes it.
    await database.query(
      `delete from files where owner_key = $1 and kind = 'capture' and not exists (
         select from job_captures join own_job_descriptions as own on own.id = job_id
         where own.owner_key = $1 and strpos(capture::text, files.id) > 0
       )`,
      [ownerKey],
    );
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

/** Those of these jobs that are the owner's own. */
export function ownJobsById(database: Database, ownerKey: string, ids: readonly string[]): Promise<OwnJobRow[]> {
  // Ids that are unknown or somebody else's are simply missing, and no order is set, so match the
  // rows by job id and not by their place in the list.
  return database.query(
    "select job, description, created_at from own_job_descriptions where owner_key = $1 and id = any($2)",
    [ownerKey, ids],
  );
}

export async function capturesOf(database: Database, ownerKey: string, jobId: string): Promise<JobCapture[]> {
  // The owner is known only through the job, hence the join: a job of somebody else gives an empty
  // list.
  const rows = await database.query<{ capture: JobCapture }>(
    `select capture from job_captures join own_job_descriptions on own_job_descriptions.id = job_id
     where owner_key = $1 and job_id = $2 order by captured_at desc`,
    [ownerKey, jobId],
  );
  return rows.map(({ capture }) => capture);
}
