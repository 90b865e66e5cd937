/*
 * Stores the rounds of job picks made for an owner's role and place, and the jobs that the owner
 * keeps as favorites. Inserting a round numbers it within its search, and the same condition later
 * finds the latest round and the jobs already scored, so numbering and lookup agree. Other reads
 * go by résumé or by id. Each query is bound to one owner's key.
 */
import type { JobFavorite, NewJobPicksRound } from "../../core/contract/account";
import type { JobPicksRound } from "../../core/contract/jobs";
import type { Database } from "./engine/database";
import { inTurn } from "./engine/in-turn";

export type RoundRow = Pick<JobPicksRound, "title" | "place" | "round" | "source" | "scored" | "best" | "picks"> & {
  id: string;
  created_at: Date;
};

/** Eight hundred rounds for one role and place: the jobs of earlier ones have long left the feed. */
const MOST_SEEN = 10_000;

const COLUMNS = "id, title, place, round, source, scored, best, picks, created_at";
/** Another résumé has other scores, so its rounds are no part of this one's search. */
const SAME_SEARCH = `owner_key = $1 and lower(title) = lower($2) and lower(place) = lower($3)
  and (resume_id is null or resume_id = $4)`;

interface Round extends Pick<NewJobPicksRound, "title" | "place" | "source" | "scored" | "best"> {
  id: string;
  ownerKey: string;
  resumeId: string | null;
  scoredIds: string[];
  picks: JobPicksRound["picks"];
}

/** Adds a round; it gets the next number for its résumé, role and place. */
export async function insertRound(database: Database, round: Round, now: Date): Promise<RoundRow> {
  // A round gets the highest number of its search plus 1, or 1 when it is the first; overlapping
  // inserts could read the same highest number, hence the turn per owner. `SAME_SEARCH` fixes the
  // meaning of $1 to $4, so owner, title, place and résumé must lead the values. A résumé id that
  // is not among the owner's is stored as null.
  const [saved] = await inTurn(database, round.ownerKey, () =>
    database.query<RoundRow>(
      `insert into job_pick_rounds
         (owner_key, title, place, id, resume_id, source, scored, best, scored_ids, picks, created_at, round)
       values ($1, $2, $3, $5, (select id from resumes where id = $4 and owner_key = $1), $6, $7, $8, $9, $10, $11,
         (select coalesce(max(round), 0) + 1 from job_pick_rounds where ${SAME_SEARCH}))
       returning ${COLUMNS}`,
      [
        round.ownerKey,
        round.title,
        round.place,
        round.resumeId,
        round.id,
        round.source,
        round.scored,
        round.best,
        round.scoredIds,
        JSON.stringify(round.picks),
        now,
      ],
    ),
  );
  if (!saved) throw new Error("The round was not stored.");
  return saved;
}

/** Title and place are compared without regard to letter case. */
type Search = Pick<Round, "title" | "place" | "resumeId">;

export async function latestRound(
  database: Database,
  ownerKey: string,
  { title, place, resumeId }: Search,
): Promise<RoundRow | undefined> {
  // Rounds stored without a résumé count for every résumé's search. With a null `resumeId` the SQL
  // comparison is never true, so only those rounds are found.
  const [latest] = await database.query<RoundRow>(
    `select ${COLUMNS} from job_pick_rounds where ${SAME_SEARCH} order by round desc limit 1`,
    [ownerKey, title, place, resumeId],
  );
  return latest;
}

/** The ids of the jobs that were scored for one role and place, those of the newest round first. */
export async function seenJobs(
  database: Database,
  ownerKey: string,
  { title, place, resumeId }: Search,
): Promise<string[]> {
  const rows = await database.query<{ id: string }>(
    `select unnest(scored_ids) as id from job_pick_rounds where ${SAME_SEARCH} order by round desc limit ${MOST_SEEN}`,
    [ownerKey, title, place, resumeId],
  );
  // The limit counts ids before repeats are dropped. The set keeps the first place of each: b, c
  // from round 2 and a, b from round 1 give b, c, a.
  return [...new Set(rows.map(({ id }) => id))];
}

/** Newest first. */
export async function roundIdsOf(database: Database, ownerKey: string): Promise<string[]> {
  const rows = await database.query<{ id: string }>(
    "select id from job_pick_rounds where owner_key = $1 order by created_at desc, id",
    [ownerKey],
  );
  return rows.map(({ id }) => id);
}

/** The latest `most` rounds that were picked for one résumé, the first one first. */
export async function hasFoundJobs(database: Database, ownerKey: string, resumeId: string): Promise<boolean> {
  // A round whose list of picks is empty does not count.
  const found = await database.query(
    "select 1 from job_pick_rounds where owner_key = $1 and resume_id = $2 and picks <> '[]'::jsonb limit 1",
    [ownerKey, resumeId],
  );
  return found.length > 0;
}

export async function roundsOfResume(
  database: Database,
  ownerKey: string,
  resumeId: string,
  most: number,
): Promise<RoundRow[]> {
  // Sorting newest first makes the limit cut off the oldest rounds; reversing then puts the rest
  // in order of time. Of rounds 1 to 3 with `most` at 2, the query yields 3, 2 and the caller gets
  // 2, 3.
  const latest = await database.query<RoundRow>(
    `select ${COLUMNS} from job_pick_rounds where owner_key = $1 and resume_id = $2
     order by created_at desc, round desc limit $3`,
    [ownerKey, resumeId, most],
  );
  return latest.reverse();
}

/**
 * Ids that are unknown or another owner's are left out, and the rows come newest first, not in the
 * order of `ids`.
 */
export function roundsWithIds(database: Database, ownerKey: string, ids: readonly string[]): Promise<RoundRow[]> {
  return database.query(
    `select ${COLUMNS} from job_pick_rounds where owner_key = $1 and id = any($2) order by created_at desc, id`,
    [ownerKey, ids],
  );
}

export async function saveFavorite(
  database: Database,
  ownerKey: string,
  { jobId, job, score }: JobFavorite,
  now: Date,
): Promise<void> {
  // Saving a favorite again renews its job and score but keeps `created_at`, so it holds its place
  // in the list from `favoritesOf`.
  await database.query(
    `insert into job_favorites (owner_key, job_id, job, score, created_at) values ($1, $2, $3, $4, $5)
     on conflict (owner_key, job_id) do update set job = excluded.job, score = excluded.score`,
    [ownerKey, jobId, JSON.stringify(job), score, now],
  );
}

export async function deleteFavorite(database: Database, ownerKey: string, jobId: string): Promise<void> {
  await database.query("delete from job_favorites where owner_key = $1 and job_id = $2", [ownerKey, jobId]);
}

type FavoriteRow = Omit<JobFavorite, "jobId"> & { job_id: string; created_at: Date };

export function favoritesOf(database: Database, ownerKey: string): Promise<FavoriteRow[]> {
  return database.query(
    "select job_id, job, score, created_at from job_favorites where owner_key = $1 order by created_at desc, job_id",
    [ownerKey],
  );
}
