/*
 * Records each build of a document for an owner and reads that history back, by recency or by
 * document. The insert gives no position, so the table supplies the number that the readers sort
 * by. Documents are joined in for their titles, and filing one under a résumé changes the
 * documents table only.
 */
import type { BuiltResume } from "../../core/contract/builder";
import type { Database } from "./engine/database";

const MOST_LISTED = 50;

export async function addBuild(database: Database, ownerKey: string, documentId: string, now: Date): Promise<void> {
  await database.query("insert into builds (owner_key, document_id, built_at) values ($1, $2, $3)", [
    ownerKey,
    documentId,
    now,
  ]);
}

/** When the build was made that has so many later ones. */
export async function earlierBuiltAt(database: Database, ownerKey: string, later: number): Promise<Date | undefined> {
  // The offset skips the `later` newest builds. With builds at positions 9, 7 and 4, a `later` of
  // 2 gives the time of the one at 4; a `later` of 3 finds no row and gives undefined.
  const [build] = await database.query<{ built_at: Date }>(
    "select built_at from builds where owner_key = $1 order by position desc offset $2 limit 1",
    [ownerKey, later],
  );
  return build?.built_at;
}

export async function isBuilt(database: Database, ownerKey: string, documentId: string): Promise<boolean> {
  const rows = await database.query("select 1 from builds where owner_key = $1 and document_id = $2", [
    ownerKey,
    documentId,
  ]);
  return rows.length > 0;
}

/** The newest first. */
export async function builtResumes(database: Database, ownerKey: string): Promise<BuiltResume[]> {
  // A document that was built twice is listed twice, each time with its own build time.
  const rows = await database.query<{ id: string; title: string; built_at: Date }>(
    `select id, title, built_at from builds join documents on id = document_id
     where builds.owner_key = $1 order by builds.position desc limit $2`,
    [ownerKey, MOST_LISTED],
  );
  return rows.map(({ id, title, built_at }) => ({ id, title, createdAt: built_at.toISOString() }));
}

/** The document becomes part of an evidence's package. */
export async function fileUnder(database: Database, ownerKey: string, id: string, resumeId: string): Promise<void> {
  await database.query("update documents set resume_id = $3 where owner_key = $1 and id = $2", [
    ownerKey,
    id,
    resumeId,
  ]);
}
