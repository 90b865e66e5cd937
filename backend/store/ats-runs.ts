/*
 * Stores the progress of runs, one row for each pair of owner and run key, and puts them together
 * with the model calls recorded under the same pair. Saving inserts or overwrites that row; the
 * list for display reads runs first, then their calls in one query, and shapes both into the
 * contract's form. The evidence snapshot stays out of the shared column list, so only the lookup
 * by id loads it.
 */
import { randomUUID } from "node:crypto";
import type { AtsRun, RunProgress } from "../../core/contract/ats-runs";
import type { Database } from "./engine/database";
import type { KeptTrace } from "./model-calls";

interface RunRow {
  id: string;
  owner_key: string;
  run_key: string;
  created_at: Date;
  updated_at: Date;
  progress: RunProgress;
}

const COLUMNS = "id, owner_key, run_key, created_at, updated_at, progress";

export async function findRun(database: Database, ownerKey: string, runKey: string): Promise<RunRow | undefined> {
  const [found] = await database.query<RunRow>(
    `select ${COLUMNS} from ats_runs where owner_key = $1 and run_key = $2`,
    [ownerKey, runKey],
  );
  return found;
}

/** The key of the run that a request belongs to: its own or, as tailoring sends none, that of the résumé in work. */
export async function runKeyFor(database: Database, ownerKey: string, sent: string): Promise<string> {
  if (sent) return sent;
  // Sorted by last change, so of several runs on résumés in work the one saved last gives its key.
  const [latest] = await database.query<{ run_key: string }>(
    `select run_key from ats_runs join resumes on resumes.id = resume_id
     where ats_runs.owner_key = $1 and in_work order by updated_at desc limit 1`,
    [ownerKey],
  );
  // Without such a run the key is the empty text, not undefined.
  return latest?.run_key ?? "";
}

interface RunState {
  ownerKey: string;
  runKey: string;
  resumeId: string;
  progress: RunProgress;
  /** The snapshot to keep from now on; without one the last stays. */
  evidence?: object | undefined;
}

export async function saveRun(database: Database, run: RunState, now: Date): Promise<void> {
  // When the run exists, its row keeps the first id and created_at; the new UUID is dropped.
  // Evidence sent as null leaves the stored snapshot, through coalesce.
  await database.query(
    `insert into ats_runs (id, owner_key, run_key, resume_id, progress, evidence, created_at, updated_at)
     values ($1, $2, $3, $4, $5, $6, $7, $7)
     on conflict (owner_key, run_key) do update set
       resume_id = excluded.resume_id, progress = excluded.progress, updated_at = excluded.updated_at,
       evidence = coalesce(excluded.evidence, ats_runs.evidence)`,
    [
      randomUUID(),
      run.ownerKey,
      run.runKey,
      run.resumeId,
      JSON.stringify(run.progress),
      run.evidence ? JSON.stringify(run.evidence) : null,
      now,
    ],
  );
}

/** A run's snapshot holds what somebody said of their work, so it goes when they start that evidence fresh. */
export async function deleteRuns(database: Database, resumeId: string): Promise<void> {
  await database.query("delete from ats_runs where resume_id = $1", [resumeId]);
}

/** A long run asks the model a few dozen times. */
const MOST_CALLS_SHOWN = 100;

type CallRow = { owner_key: string; run_id: string; created_at: Date; trace: KeptTrace };

/** Everybody's runs, the last changed first, each with its calls of the model in their order. */
export async function latestRuns(database: Database, most: number): Promise<AtsRun[]> {
  // The id settles the order of runs changed at the same moment.
  const runs = await database.query<RunRow>(`select ${COLUMNS} from ats_runs order by updated_at desc, id limit $1`, [
    most,
  ]);
  // The two arrays are unnested side by side, so an owner is matched only with the run key at the
  // same position. Age 1 is the newest call of a run: of 130 calls, those aged 101 to 130 drop
  // out, and the outer order puts the rest back oldest first.
  const calls = await database.query<CallRow>(
    `select owner_key, run_id, created_at, trace from (
       select model_calls.*, row_number() over (partition by owner_key, run_id order by id desc) as age from model_calls
       where (owner_key, run_id) in (select * from unnest($1::text[], $2::text[]))
     ) as aged where age <= $3 order by id`,
    [runs.map(({ owner_key }) => owner_key), runs.map(({ run_key }) => run_key), MOST_CALLS_SHOWN],
  );
  return runs.map((run) => shownRun(run, calls));
}

function shownRun({ id, owner_key, run_key, created_at, updated_at, progress }: RunRow, calls: CallRow[]): AtsRun {
  // These two parts of the progress are left out of what is shown.
  const { match_runs, packages, ...shown } = progress;
  // Run keys are unique only within an owner, so both must match.
  const own = calls
    .filter((call) => call.owner_key === owner_key && call.run_id === run_key)
    .map(({ created_at: at, trace }) => ({ ...trace, created_at: at.toISOString() }));
  // Calls come oldest first, so this is the latest one that carries rules; without one the
  // revision has an empty list and no hash.
  const ruled = own.findLast(({ rules }) => rules);
  // The progress is spread first, so the row's own values win over fields of the same name.
  return {
    ...shown,
    id,
    owner_key,
    created_at: created_at.toISOString(),
    updated_at: updated_at.toISOString(),
    idempotency_key: run_key,
    rule_revision: { rules: ruled?.rules ?? [], ...(ruled?.rules_hash && { promptHash: ruled.rules_hash }) },
    calls: own,
  };
}

export async function runWithEvidence(
  database: Database,
  id: string,
): Promise<(RunRow & { evidence: object | null }) | undefined> {
  const [found] = await database.query<RunRow & { evidence: object | null }>(
    `select ${COLUMNS}, evidence from ats_runs where id = $1`,
    [id],
  );
  return found;
}
