import { randomUUID } from "node:crypto";
import type { UploadedFile } from "../../core/contract/account";
import type { Database } from "./engine/database";

export interface FileRow extends Omit<UploadedFile, "kind" | "keptSince"> {
  mime: string;
  /** Null for one that no day ends. */
  kept_since: Date | null;
}

/** "capture" files belong to a saved job description and are not among the person's own. */
type StoredKind = UploadedFile["kind"] | "capture";

export interface NewFile {
  ownerKey: string;
  filename: string;
  mime: string;
  kind: StoredKind;
  bytes: number;
}

/** Uploaded résumés and kept packages go with the documents after a year; other files stay until they are deleted. */
const GOES_AFTER_A_YEAR = "(kind = 'resume' or mime = 'application/zip')";

const COLUMNS = `id, filename, mime, kind, bytes, sha256, case when ${GOES_AFTER_A_YEAR} then created_at end as kept_since`;

/** A file is stored part by part. Until it is finished it takes its room, but nobody sees it. */
export async function beginFile(database: Database, file: NewFile, now: Date): Promise<string> {
  const id = randomUUID();
  await database.query(
    `insert into files (id, owner_key, filename, mime, kind, bytes, sha256, created_at)
     values ($1, $2, $3, $4, 'unfinished', $5, $1, $6)`,
    [id, file.ownerKey, file.filename, file.mime, file.bytes, now],
  );
  return id;
}

/** Adds nothing to a file that was deleted meanwhile. */
export async function addPart(database: Database, id: string, part: number, content: Uint8Array): Promise<void> {
  await database.query(
    "insert into file_parts (file_id, part, content) select id, $2, $3 from files where id = $1 for key share",
    [id, part, content],
  );
}

/** The same content twice is one file, under the name it had last. Nothing when the begun one is gone. */
export async function finishFile(
  database: Database,
  id: string,
  { ownerKey, filename, mime, kind, sha256 }: NewFile & { sha256: string },
  now: Date,
): Promise<FileRow | undefined> {
  const [finished] = await database.query<FileRow>(
    `update files set filename = $3, mime = $4, kind = $5, sha256 = $6, created_at = $7
     where id = coalesce((select id from files where owner_key = $2 and kind = $5 and sha256 = $6), $1)
     returning ${COLUMNS}`,
    [id, ownerKey, filename, mime, kind, sha256, now],
  );
  return finished;
}

export async function dropUnfinished(database: Database, ids: readonly string[]): Promise<void> {
  await database.query("delete from files where id = any($1) and kind = 'unfinished'", [ids]);
}

export function filesOf(database: Database, ownerKey: string): Promise<(FileRow & { kind: UploadedFile["kind"] })[]> {
  return database.query(
    `select ${COLUMNS} from files where owner_key = $1 and kind in ('resume', 'document') order by created_at desc, id`,
    [ownerKey],
  );
}

export async function deleteFilesBefore(database: Database, day: Date): Promise<void> {
  await database.query(`delete from files where created_at < $1 and ${GOES_AFTER_A_YEAR}`, [day]);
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

/** Each is read when it is asked for. */
export async function* partsOf(database: Database, id: string): AsyncGenerator<Uint8Array> {
  for (let part = 0; ; part++) {
    const [row] = await database.query<{ content: Uint8Array }>(
      "select content from file_parts where file_id = $1 and part = $2",
      [id, part],
    );
    if (!row) return;
    yield row.content;
  }
}

export async function contentOf(database: Database, id: string): Promise<Uint8Array> {
  const parts: Uint8Array[] = [];
  for await (const part of partsOf(database, id)) parts.push(part);
  return Buffer.concat(parts);
}

/** Deletes any one of an owner's files; false when there was none. */
export async function deleteAnyFile(database: Database, ownerKey: string): Promise<boolean> {
  const deleted = await database.query(
    "delete from files where id = (select id from files where owner_key = $1 limit 1) returning 1",
    [ownerKey],
  );
  return deleted.length > 0;
}

/** False when the owner has no such file. */
export async function deleteFile(database: Database, ownerKey: string, id: string): Promise<boolean> {
  const deleted = await database.query("delete from files where owner_key = $1 and id = $2 returning 1", [
    ownerKey,
    id,
  ]);
  return deleted.length > 0;
}
