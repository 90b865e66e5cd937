import type { AtsCheck, AtsHistoryEntry, AtsProfile, AtsSource } from "../../core/contract/ats";
import type { Database } from "./engine/database";

/** The latest check of a résumé, with what it was made from. */
interface CheckRow {
  result: AtsCheck;
  profile: AtsProfile | null;
  raw_text: string;
  source: AtsSource;
  source_label: string | null;
  source_key: string | null;
  /** Made on the device alone: the full check of the same text is still to come. */
  is_quick: boolean;
  /** Oldest first; the last entry is this check. */
  history: AtsHistoryEntry[];
}

export async function checkOf(database: Database, resumeId: string): Promise<CheckRow | undefined> {
  const [found] = await database.query<CheckRow>(
    `select result, profile, raw_text, source, source_label, source_key, is_quick, history from resume_checks where resume_id = $1`,
    [resumeId],
  );
  return found;
}

export async function saveCheck(database: Database, resumeId: string, check: CheckRow): Promise<void> {
  await database.query(
    `insert into resume_checks (resume_id, result, profile, raw_text, source, source_label, source_key, is_quick, history)
     values ($1, $2, $3, $4, $5, $6, $7, $8, $9)
     on conflict (resume_id) do update set
       result = excluded.result, profile = excluded.profile, raw_text = excluded.raw_text, source = excluded.source,
       source_label = excluded.source_label, source_key = excluded.source_key,
       is_quick = excluded.is_quick, history = excluded.history`,
    [
      resumeId,
      JSON.stringify(check.result),
      check.profile && JSON.stringify(check.profile),
      check.raw_text,
      check.source,
      check.source_label,
      check.source_key,
      check.is_quick,
      JSON.stringify(check.history),
    ],
  );
}

/** Of a check of that text, when there is one. Jobs were scored by the earlier profile, so they are scored anew. */
export async function saveProfile(
  database: Database,
  resumeId: string,
  rawText: string,
  profile: AtsProfile,
): Promise<void> {
  await database.query(
    `with renewed as (
       update resume_checks set profile = $3 where resume_id = $1 and raw_text = $2 and profile is distinct from $3::jsonb
       returning resume_id
     )
     delete from job_matches using resumes join renewed on id = resume_id
     where job_matches.owner_key = resumes.owner_key and job_matches.text_digest = digest_of($2)`,
    [resumeId, rawText, JSON.stringify(profile)],
  );
}

export async function deleteCheck(database: Database, resumeId: string): Promise<void> {
  await database.query("delete from resume_checks where resume_id = $1", [resumeId]);
}
