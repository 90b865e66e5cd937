import type { PromoType } from "../../core/contract/promo";
import type { Database } from "./engine/database";

export interface PromoFile {
  id: string;
  mime: PromoType;
  bytes: number;
}

/** All parts of a file but its last have this size, so that any stretch of it is found without the rest. */
export const PROMO_PART_BYTES = 512 * 1_024;

/** True for a file that visitors may be shown: the stored rotation names it. */
const IS_IN_USE = `exists (
  select from app_settings
  where field = 'ads' and value -> 'media' @> jsonb_build_array(jsonb_build_object('path', promo_files.id))
)`;

/** A file is there for others once `finishPromoFile` says so. */
export async function announcePromoFile(
  database: Database,
  { id, mime, bytes }: PromoFile,
  uploadHash: string,
  now: Date,
): Promise<void> {
  await database.query(
    "insert into promo_files (id, mime, bytes, upload_hash, created_at) values ($1, $2, $3, $4, $5)",
    [id, mime, bytes, uploadHash, now],
  );
}

/** The announced file whose upload begins now; its address is used up with that. */
export async function claimPromoUpload(
  database: Database,
  uploadHash: string,
  announcedAfter: Date,
): Promise<PromoFile | undefined> {
  const [claimed] = await database.query<PromoFile>(
    `update promo_files set upload_hash = null where upload_hash = $1 and created_at > $2 returning id, mime, bytes`,
    [uploadHash, announcedAfter],
  );
  return claimed;
}

export async function addPromoPart(database: Database, id: string, part: number, content: Uint8Array): Promise<void> {
  await database.query("insert into promo_file_parts (file_id, part, content) values ($1, $2, $3)", [
    id,
    part,
    content,
  ]);
}

export async function finishPromoFile(database: Database, id: string): Promise<void> {
  await database.query("update promo_files set is_whole = true where id = $1", [id]);
}

export async function findPromoFile(database: Database, id: string): Promise<PromoFile | undefined> {
  const [found] = await database.query<PromoFile>(
    "select id, mime, bytes from promo_files where id = $1 and is_whole",
    [id],
  );
  return found;
}

/** The bytes from `start` up to and with `end`, each part read when it is asked for. */
export async function* promoBytes(
  database: Database,
  id: string,
  { start, end }: { start: number; end: number },
): AsyncGenerator<Uint8Array> {
  for (let at = start; at <= end; ) {
    const part = Math.floor(at / PROMO_PART_BYTES);
    const [row] = await database.query<{ content: Uint8Array }>(
      "select content from promo_file_parts where file_id = $1 and part = $2",
      [id, part],
    );
    if (!row) throw new Error("A promo file was deleted while it was read.");
    const partStart = part * PROMO_PART_BYTES;
    yield row.content.subarray(at - partStart, end + 1 - partStart);
    at = partStart + PROMO_PART_BYTES;
  }
}

/** False when there is no such file, or visitors are still shown it. */
export async function deletePromoFile(database: Database, id: string): Promise<boolean> {
  const deleted = await database.query(`delete from promo_files where id = $1 and not ${IS_IN_USE} returning 1`, [id]);
  return deleted.length > 0;
}

/** Uploads that never ended, or that no administrator saved. */
export async function deleteUnusedPromoFiles(database: Database, before: Date): Promise<void> {
  await database.query(`delete from promo_files where created_at < $1 and not ${IS_IN_USE}`, [before]);
}
