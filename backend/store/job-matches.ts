import type { JobMatch } from "../../core/contract/jobs";
import type { Database } from "./engine/database";

/** Keeps what scoring gave an owner; a job's newer match replaces its older one. */
export async function saveMatches(
  database: Database,
  ownerKey: string,
  matches: Readonly<Record<string, JobMatch>>,
  now: Date,
): Promise<void> {
  const rows = Object.entries(matches).map(([jobId, match]) => ({ job_id: jobId, match }));
  await database.query(
    `insert into job_matches (owner_key, job_id, match, scored_at)
     select $1, job_id, match, $3 from jsonb_to_recordset($2) as row (job_id text, match jsonb) order by job_id
     on conflict (owner_key, job_id) do update set match = excluded.match, scored_at = excluded.scored_at`,
    [ownerKey, JSON.stringify(rows), now],
  );
}

/** The owner's matches by job id; jobs never scored for them are left out. */
export async function matchesOf(
  database: Database,
  ownerKey: string,
  jobIds: readonly string[],
): Promise<Map<string, JobMatch>> {
  const rows = await database.query<{ job_id: string; match: JobMatch }>(
    "select job_id, match from job_matches where owner_key = $1 and job_id = any($2)",
    [ownerKey, jobIds],
  );
  return new Map(rows.map(({ job_id, match }) => [job_id, match]));
}
