/*
 * Stores the checks made for an owner's job as numbered revisions. `addRescue` writes a new one
 * together with its evaluation, and `rescuesOf` lists them for the client. `findRescue` gives back
 * what a check was made of, and `saveEvaluation` puts another evaluation in the same row, so
 * revision and creation time stay as they were.
 */
import { randomUUID } from "node:crypto";
import type { RescueCheck, RescueIntake } from "../../core/contract/rescue";
import type { Database } from "./engine/database";

export type Evaluation = NonNullable<RescueCheck["latestEvaluation"]>;

/** What a check is made of. */
export interface RescueSubject {
  application_id: string;
  document_id: string;
  job_id: string;
  intake: RescueIntake;
}

/**
 * `rescuesOf` does not select the three ids that come from `RescueSubject`, so don't read them
 * from its rows.
 */
interface Row extends RescueSubject {
  id: string;
  revision: number;
  evaluation: Evaluation | null;
  created_at: Date;
}

/** The newest first. */
export async function rescuesOf(database: Database, ownerKey: string, jobId: string): Promise<RescueCheck[]> {
  const rows = await database.query<Row>(
    `select id, revision, intake, evaluation, created_at from application_rescues
     where owner_key = $1 and job_id = $2 order by revision desc`,
    [ownerKey, jobId],
  );
  // Of the intake just the channel goes out. Without an evaluation the field is left out, not set
  // to null.
  return rows.map(({ id, revision, intake, evaluation, created_at }) => ({
    id,
    revision,
    created_at: created_at.toISOString(),
    intake: { channel: intake.channel },
    ...(evaluation && { latestEvaluation: evaluation }),
  }));
}

/**
 * Another owner's id gives undefined, the same as one that does not exist.
 */
export async function findRescue(database: Database, ownerKey: string, id: string): Promise<RescueSubject | undefined> {
  const [found] = await database.query<RescueSubject>(
    "select application_id, document_id, job_id, intake from application_rescues where owner_key = $1 and id = $2",
    [ownerKey, id],
  );
  return found;
}

/** Call it in the owner's turn. */
export async function addRescue(
  database: Database,
  ownerKey: string,
  { application_id, document_id, job_id, intake }: RescueSubject,
  evaluation: Evaluation,
  now: Date,
): Promise<void> {
  // The first check of a job gets revision 1, and after 1 and 2 comes 3. The number is read from
  // the rows already there, so two inserts at once could both arrive at 3; the owner's turn
  // prevents that.
  await database.query(
    `insert into application_rescues
       (id, owner_key, application_id, document_id, job_id, revision, intake, evaluation, created_at)
     values ($1, $2, $3, $4, $5, (
       select coalesce(max(revision), 0) + 1 from application_rescues where owner_key = $2 and job_id = $5
     ), $6, $7, $8)`,
    [
      randomUUID(),
      ownerKey,
      application_id,
      document_id,
      job_id,
      JSON.stringify(intake),
      JSON.stringify(evaluation),
      now,
    ],
  );
}

/**
 * Looks at the id alone, so make sure beforehand, as with `findRescue`, that it belongs to the
 * owner. An unknown id changes nothing and raises no error.
 */
export async function saveEvaluation(database: Database, id: string, evaluation: Evaluation): Promise<void> {
  await database.query("update application_rescues set evaluation = $2 where id = $1", [
    id,
    JSON.stringify(evaluation),
  ]);
}
