import { randomUUID } from "node:crypto";
import type { TemplateSpec } from "../../core/contract/design";
import type { Database } from "./engine/database";

interface OriginalRow {
  id: string;
  sha256: string;
  filename: string;
  has_photo: boolean;
}

interface NewOriginal {
  fileSha256: string;
  filename: string;
  transcript: string;
  resumeId: string | null;
  design: TemplateSpec;
  pages: readonly Uint8Array[];
}

const COLUMNS = "id, sha256, filename, photo is not null as has_photo";

/** Keeps what an uploaded résumé looks like. The same file again is the same original, for the résumé it came with last. */
export async function saveOriginal(
  database: Database,
  ownerKey: string,
  original: NewOriginal,
  now: Date,
): Promise<OriginalRow> {
  const { resumeId, fileSha256, filename, transcript, design, pages } = original;
  return database.transaction(async () => {
    const [saved] = await database.query<OriginalRow>(
      `insert into originals (id, owner_key, resume_id, sha256, filename, transcript, design, created_at)
       values ($1, $2, $3, $4, $5, $6, $7, $8)
       on conflict (owner_key, sha256) do update set
         resume_id = excluded.resume_id, filename = excluded.filename, design = excluded.design,
         transcript = coalesce(nullif(excluded.transcript, ''), originals.transcript), created_at = excluded.created_at
       returning ${COLUMNS}`,
      [randomUUID(), ownerKey, resumeId, fileSha256, filename, transcript, JSON.stringify(design), now],
    );
    if (!saved) throw new Error("The original was not stored.");
    await database.query("delete from original_pages where original_id = $1", [saved.id]);
    for (const [page, jpeg] of pages.entries())
      await database.query("insert into original_pages (original_id, page, jpeg) values ($1, $2, $3)", [
        saved.id,
        page,
        jpeg,
      ]);
    return saved;
  });
}

/** The originals of a résumé, the latest first. */
export function originalsOf(database: Database, ownerKey: string, resumeId: string | null): Promise<OriginalRow[]> {
  return database.query(
    `select ${COLUMNS} from originals where owner_key = $1 and resume_id is not distinct from $2
     order by created_at desc, id`,
    [ownerKey, resumeId],
  );
}

/** What an owner's originals take, but for that of one file. */
export async function bytesOfOtherOriginals(database: Database, ownerKey: string, sha256: string): Promise<number> {
  const [sum] = await database.query<{ bytes: number }>(
    `select coalesce(sum(
       octet_length(transcript) + coalesce(octet_length(photo), 0)
       + (select sum(octet_length(jpeg)) from original_pages where original_id = originals.id)
     ), 0)::int8 as bytes
     from originals where owner_key = $1 and sha256 <> $2`,
    [ownerKey, sha256],
  );
  return sum?.bytes ?? 0;
}

export async function findOriginal(database: Database, ownerKey: string, id: string): Promise<OriginalRow | undefined> {
  const [found] = await database.query<OriginalRow>(
    `select ${COLUMNS} from originals where owner_key = $1 and id = $2`,
    [ownerKey, id],
  );
  return found;
}

/** Each is read when it is asked for. */
export async function* pagesOf(database: Database, originalId: string): AsyncGenerator<Uint8Array> {
  for (let page = 0; ; page++) {
    const [row] = await database.query<{ jpeg: Uint8Array }>(
      "select jpeg from original_pages where original_id = $1 and page = $2",
      [originalId, page],
    );
    if (!row) return;
    yield row.jpeg;
  }
}

export async function savePhoto(database: Database, originalId: string, photo: string): Promise<void> {
  await database.query("update originals set photo = $2 where id = $1", [originalId, photo]);
}

/** What a résumé that is written for an upload takes over from it. */
interface OriginalLook {
  sourceId: string;
  design: TemplateSpec;
  photo: string | null;
}

/** The look of the file that was last uploaded for a résumé; none for a résumé that was pasted or typed. */
export async function originalLookOf(
  database: Database,
  ownerKey: string,
  resumeId: string,
): Promise<OriginalLook | undefined> {
  const [latest] = await database.query<OriginalLook>(
    `select id as "sourceId", design, photo from originals where owner_key = $1 and resume_id = $2
     order by created_at desc, id limit 1`,
    [ownerKey, resumeId],
  );
  return latest;
}
