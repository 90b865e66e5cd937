/*
 * Keeps the jobs that somebody saved, as pairs of owner and job whose saved_at carries the order.
 */
import type { Database } from "./engine/database";

/** Ids of the jobs that somebody saved, in the order in which they did. */
export async function bookmarksOf(database: Database, ownerKey: string): Promise<string[]> {
  const rows = await database.query<{ job_id: string }>(
    "select job_id from job_bookmarks where owner_key = $1 order by saved_at, job_id",
    [ownerKey],
  );
  return rows.map(({ job_id }) => job_id);
}

export async function saveBookmarks(
  database: Database,
  ownerKey: string,
  jobIds: readonly string[],
  now: Date,
): Promise<void> {
  // Places count from 1, so the third id of a list is saved 3 ms after now. Without these steps a
  // list saved at once would share one time and come back sorted by id. A job saved before keeps
  // its old time and place.
  await database.query(
    `insert into job_bookmarks (owner_key, job_id, saved_at)
     select $1, id, $3::timestamptz + place * interval '1 ms' from unnest($2::text[]) with ordinality as row (id, place)
     on conflict do nothing`,
    [ownerKey, jobIds, now],
  );
}

export async function deleteBookmarks(database: Database, ownerKey: string, jobIds: readonly string[]): Promise<void> {
  // Ids that were not saved are passed over.
  await database.query("delete from job_bookmarks where owner_key = $1 and job_id = any($2)", [ownerKey, jobIds]);
}
