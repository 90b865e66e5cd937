import { createHash, randomUUID } from "node:crypto";
import type { UploadedFile } from "../../core/contract/account";
import type { Database } from "./engine/database";

/** Large enough to need few queries, small enough that other requests get their turn in between. */
const PART_BYTES = 512 * 1_024;

export interface FileRow extends Omit<UploadedFile, "kind"> {
  mime: string;
}

/** "capture" files belong to a saved job description and are not among the person's own. */
export type StoredKind = UploadedFile["kind"] | "capture";

export interface NewFile {
  ownerKey: string;
  filename: string;
  mime: string;
  kind: StoredKind;
  content: Uint8Array;
}

const COLUMNS = "id, filename, mime, kind, bytes, sha256";

/** Keeps a file. The same content twice is one file, under the name it had last. */
export async function saveFile(database: Database, file: NewFile, now: Date): Promise<FileRow & UploadedFile> {
  const sha256 = createHash("sha256").update(file.content).digest("hex");
  return database.transaction(async () => {
    const id = randomUUID();
    const [saved] = await database.query<FileRow & UploadedFile>(
      `insert into files (id, owner_key, filename, mime, kind, bytes, sha256, created_at)
       values ($1, $2, $3, $4, $5, $6, $7, $8)
       on conflict (owner_key, kind, sha256) do update set
         filename = excluded.filename, mime = excluded.mime, created_at = excluded.created_at
       returning ${COLUMNS}`,
      [id, file.ownerKey, file.filename, file.mime, file.kind, file.content.length, sha256, now],
    );
    if (!saved) throw new Error("The file was not stored.");
    if (saved.id === id)
      for (let part = 0; part * PART_BYTES < file.content.length; part++)
        await database.query("insert into file_parts (file_id, part, content) values ($1, $2, $3)", [
          id,
          part,
          file.content.subarray(part * PART_BYTES, (part + 1) * PART_BYTES),
        ]);
    return saved;
  });
}

export function filesOf(database: Database, ownerKey: string): Promise<UploadedFile[]> {
  return database.query(
    `select id, filename, bytes, kind, sha256 from files where owner_key = $1 and kind <> 'capture'
     order by created_at desc, id`,
    [ownerKey],
  );
}

export async function bytesOf(database: Database, ownerKey: string): Promise<number> {
  const [sum] = await database.query<{ bytes: number }>(
    "select coalesce(sum(bytes), 0)::int8 as bytes from files where owner_key = $1",
    [ownerKey],
  );
  return sum?.bytes ?? 0;
}

export async function findFile(database: Database, ownerKey: string, id: string): Promise<FileRow | undefined> {
  const [found] = await database.query<FileRow>(`select ${COLUMNS} from files where owner_key = $1 and id = $2`, [
    ownerKey,
    id,
  ]);
  return found;
}

/** The content, read piece by piece as the receiver takes it. */
export function contentOf(database: Database, id: string): ReadableStream<Uint8Array> {
  let part = 0;
  return new ReadableStream({
    async pull(stream) {
      const [row] = await database.query<{ content: Uint8Array }>(
        "select content from file_parts where file_id = $1 and part = $2",
        [id, part++],
      );
      if (row) stream.enqueue(row.content);
      else stream.close();
    },
  });
}

/** False when the owner has no such file. */
export async function deleteFile(database: Database, ownerKey: string, id: string): Promise<boolean> {
  const deleted = await database.query("delete from files where owner_key = $1 and id = $2 returning 1", [
    ownerKey,
    id,
  ]);
  return deleted.length > 0;
}
