/*
 * Keeps recognised texts per owner and file digest, as a cache with a bound for each owner. Saving
 * first deletes down to one below the limit and then inserts, so 20 kept texts become 19 and then
 * 20 again.
 */
import type { Database } from "./engine/database";

export async function ocrText(database: Database, ownerKey: string, sha256: string): Promise<string | undefined> {
  // Gives undefined for a text that was never kept or has since made room, so a caller must be
  // ready to recognise the file again.
  const [found] = await database.query<{ text: string }>(
    "select text from recognised_texts where owner_key = $1 and sha256 = $2",
    [ownerKey, sha256],
  );
  return found?.text;
}

/** These texts only save time, so any of them may make room. */
const MOST_KEPT = 20;

export async function saveOcrText(database: Database, ownerKey: string, sha256: string, text: string): Promise<void> {
  // With 20 rows the offset of 19 leaves one to delete; with 19 or fewer it leaves none. The
  // subquery has no order, so which ones go is left to the database.
  await database.query(
    `delete from recognised_texts where owner_key = $1
     and sha256 in (select sha256 from recognised_texts where owner_key = $1 offset $2)`,
    [ownerKey, MOST_KEPT - 1],
  );
  // A text that is already there for this owner and digest stays as it is; the new one is dropped
  // without an error.
  await database.query(
    "insert into recognised_texts (owner_key, sha256, text) values ($1, $2, $3) on conflict do nothing",
    [ownerKey, sha256, text],
  );
}
