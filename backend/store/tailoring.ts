/*
 * Stores the improvements suggested for a résumé and a job, and the runs that tailored a document
 * for a job. A run is added once its document has an id, and later calls update its measures,
 * letter, download type and completion. Reads of whole runs join the document, since the résumé,
 * the order and the superseded state are looked up through that join. Those reads ask for the
 * owner key, while the updates go by the run's id alone, so a caller should hold a run it has
 * found for that owner.
 */
import { randomUUID } from "node:crypto";
import type { ImprovementItem, TailoringRun, WordedSentence } from "../../core/contract/tailoring";
import type { ScoredJob } from "../../core/jobs/match/posting";
import type { Material } from "../../core/tailoring/material";
import type { Database } from "./engine/database";

export async function improvementsOf(database: Database, resumeId: string, jobId: string): Promise<ImprovementItem[]> {
  const [found] = await database.query<{ items: ImprovementItem[] }>(
    "select items from tailoring_answers where resume_id = $1 and job_id = $2",
    [resumeId, jobId],
  );
  return found?.items ?? [];
}

export async function saveImprovements(
  database: Database,
  ownerKey: string,
  { resumeId, jobId }: { resumeId: string; jobId: string },
  items: readonly ImprovementItem[],
): Promise<void> {
  // There is one row for a résumé and a job. Saving again replaces the whole list, and the owner
  // key of the first save stays.
  await database.query(
    `insert into tailoring_answers (owner_key, resume_id, job_id, items) values ($1, $2, $3, $4)
     on conflict (resume_id, job_id) do update set items = excluded.items`,
    [ownerKey, resumeId, jobId, JSON.stringify(items)],
  );
}

type Measures = Pick<TailoringRun, "report" | "validation">;

export interface RunRow extends Measures {
  id: string;
  document_id: string;
  job: ScoredJob;
  original: Material["original"];
  /**
   * The document revision that `report` and `validation` belong to; `saveMeasures` writes all
   * three together.
   */
  measured_revision: number;
  portrait: string | null;
  /** It started from an earlier copy that the person had edited. */
  has_own_edits: boolean;
  /** The person has changed the letter. */
  has_own_letter: boolean;
}

/**
 * Ends inside its `where` clause, with $1 taken by the owner key: callers append `and …` and
 * number their own parameters from $2. A column named without `run.` must exist in only one of the
 * two tables, or Postgres rejects it as ambiguous.
 */
const RUN = `select run.id, document_id, run.job, original, report, validation, measured_revision, portrait,
    has_own_edits, has_own_letter
  from tailoring_runs as run join documents on documents.id = document_id where run.owner_key = $1`;

export async function addRun(
  database: Database,
  ownerKey: string,
  run: Omit<RunRow, "id" | "measured_revision">,
): Promise<RunRow> {
  const id = randomUUID();
  // The order must match the last four columns of the insert, $7 to $10, because the records are
  // spread into the parameters.
  const records = [run.job, run.original, run.report, run.validation].map((record) => JSON.stringify(record));
  await database.query(
    `insert into tailoring_runs
       (id, owner_key, document_id, portrait, has_own_edits, has_own_letter, job, original, report, validation)
     values ($1, $2, $3, $4, $5, $6, $7, $8, $9, $10)`,
    [id, ownerKey, run.document_id, run.portrait, run.has_own_edits, run.has_own_letter, ...records],
  );
  // Built from the input and not read back. The insert leaves `measured_revision` to the column's
  // default, so that default and this 1 have to agree.
  return { ...run, id, measured_revision: 1 };
}

export async function findRun(database: Database, ownerKey: string, id: string): Promise<RunRow | undefined> {
  const [found] = await database.query<RunRow>(`${RUN} and run.id = $2`, [ownerKey, id]);
  return found;
}

/** The run that wrote a tailored document. */
export async function runOfDocument(database: Database, ownerKey: string, documentId: string): Promise<string | null> {
  const [found] = await database.query<{ id: string }>(
    "select id from tailoring_runs where owner_key = $1 and document_id = $2",
    [ownerKey, documentId],
  );
  return found?.id ?? null;
}

/** Of each job the latest run of a résumé, the newest first. */
export function latestRuns(database: Database, ownerKey: string, resumeId: string, jobId?: string): Promise<RunRow[]> {
  // A null $3 switches the job filter off, so one query serves both uses. The cast gives Postgres
  // a type for a parameter that is otherwise only tested for null.
  return database.query(
    `${RUN} and resume_id = $2 and superseded_at is null and ($3::text is null or subject = $3) order by position desc`,
    [ownerKey, resumeId, jobId ?? null],
  );
}

/** The job that a résumé was last tailored for. */
export async function latestJob(
  database: Database,
  ownerKey: string,
  resumeId: string,
): Promise<ScoredJob | undefined> {
  const [found] = await database.query<{ job: ScoredJob }>(
    `select run.job from tailoring_runs as run join documents on documents.id = document_id
     where run.owner_key = $1 and resume_id = $2 and superseded_at is null order by position desc limit 1`,
    [ownerKey, resumeId],
  );
  return found?.job;
}

export async function saveMeasures(database: Database, id: string, revision: number, measures: Measures) {
  // One statement, so no reader meets the measures of one revision under the number of another.
  await database.query("update tailoring_runs set measured_revision = $2, report = $3, validation = $4 where id = $1", [
    id,
    revision,
    JSON.stringify(measures.report),
    JSON.stringify(measures.validation),
  ]);
}

/** What is left out stays. The document carries the letter with the run's portrait. */
interface Letter {
  text: string;
  isOwn: boolean;
  /** Those of the letter before when left out. */
  worded?: WordedSentence[];
}

export function saveLetter(
  database: Database,
  id: string,
  { letter, portrait }: { letter?: Letter | undefined; portrait?: string | undefined },
): Promise<void> {
  // The run goes first: the second statement copies `run.portrait` into the document and must see
  // the new one.
  return database.transaction(async () => {
    // Null means "leave as it is". A false `isOwn` is still written, since `coalesce` passes over
    // null only. For the same reason a portrait can be replaced here but not set back to null.
    await database.query(
      "update tailoring_runs set portrait = coalesce($2, portrait), has_own_letter = coalesce($3, has_own_letter) where id = $1",
      [id, portrait ?? null, letter?.isOwn ?? null],
    );
    // Without a new text the stored one is used. An empty text fails the `case`, which has no
    // `else`, so `cover_letter` becomes null and the letter is gone. A change of portrait alone
    // creates no letter where there was none. An empty `worded` list turns into null and is
    // stripped with its key, as is a null portrait; the detour through text is needed because
    // `json` has no equality for `nullif` to use.
    await database.query(
      `update documents set cover_letter = case when coalesce($2, cover_letter ->> 'text', '') <> '' then
         json_strip_nulls(json_build_object('text', coalesce($2, cover_letter ->> 'text'), 'portrait', run.portrait,
           'worded', nullif(coalesce($3::json, cover_letter -> 'worded')::text, '[]')::json)) end
       from tailoring_runs as run where run.id = $1 and documents.id = run.document_id`,
      [id, letter?.text ?? null, letter?.worded ? JSON.stringify(letter.worded) : null],
    );
  });
}

export async function saveDownloadType(database: Database, id: string, type: string): Promise<void> {
  await database.query("update tailoring_runs set download_type = $2 where id = $1", [id, type]);
}

export async function markCompleted(database: Database, id: string, now: Date): Promise<void> {
  // A second call overwrites the earlier time.
  await database.query("update tailoring_runs set completed_at = $2 where id = $1", [id, now]);
}
