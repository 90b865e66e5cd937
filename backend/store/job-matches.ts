import type { JobMatch } from "../../core/contract/jobs";
import { LEAST_MATCH } from "../../core/jobs/match/weights";
import type { Database } from "./engine/database";

// A score says how a job fits one text of a résumé, so it is kept with that text: a person's other résumés have scores of
// their own, and one that is opened again has its own back.

/** Keeps what scoring gave an owner; a job's newer match replaces the older one for the same text. */
export async function saveMatches(
  database: Database,
  ownerKey: string,
  rawText: string,
  matches: Readonly<Record<string, JobMatch>>,
  now: Date,
): Promise<void> {
  const rows = Object.entries(matches).map(([jobId, match]) => ({ job_id: jobId, match }));
  await database.query(
    `insert into job_matches (owner_key, text_digest, job_id, match, scored_at)
     select $1, digest_of($2), job_id, match, $4
     from jsonb_to_recordset($3) as row (job_id text, match jsonb) order by job_id
     on conflict (owner_key, text_digest, job_id) do update set match = excluded.match, scored_at = excluded.scored_at`,
    [ownerKey, rawText, JSON.stringify(rows), now],
  );
}

interface MatchRow {
  job_id: string;
  match: JobMatch;
}

const OF_RESUME = "text_digest = (select digest_of(raw_text) from resume_checks where resume_id = $2)";

/** The owner's matches by job id, where there is a choice those of the résumé; jobs never scored for them are left out. */
export async function matchesOf(
  database: Database,
  ownerKey: string,
  jobIds: readonly string[],
  resumeId: string | null = null,
): Promise<Map<string, JobMatch>> {
  const rows = await database.query<MatchRow>(
    `select distinct on (job_id) job_id, match from job_matches where owner_key = $1 and job_id = any($3)
     order by job_id, ${OF_RESUME} desc nulls last, scored_at desc`,
    [ownerKey, resumeId, jobIds],
  );
  return new Map(rows.map(({ job_id, match }) => [job_id, match]));
}

/** The jobs that fit a résumé as it was checked last, the best ones first; and all of its owner's own postings. */
export function matchesOfResume(
  database: Database,
  ownerKey: string,
  resumeId: string,
  most: number,
): Promise<MatchRow[]> {
  return database.query(
    `select job_id, match from job_matches where owner_key = $1 and ${OF_RESUME} and (
       (match ->> 'score')::int >= ${LEAST_MATCH}
       or job_id in (select id from own_job_descriptions where owner_key = $1)
     ) order by (match ->> 'score')::int desc, job_id limit $3`,
    [ownerKey, resumeId, most],
  );
}

/** Scores of texts that none of the owner's résumés is checked by any more. */
export async function dropUnusedMatches(database: Database, ownerKey: string): Promise<void> {
  await database.query(
    `delete from job_matches where owner_key = $1 and text_digest not in (
       select digest_of(raw_text) from resume_checks join resumes on id = resume_id where owner_key = $1
     )`,
    [ownerKey],
  );
}
