/*
 * Keeps generated template designs for each owner as JSON. Each row gets a random id, which
 * travels with the design as `rowId` and is what `deleteDesign` expects back.
 */
import { randomUUID } from "node:crypto";
import type { SavedDesign } from "../../core/contract/actions/templates";
import type { TemplateSpec } from "../../core/contract/design";
import type { Database } from "./engine/database";

/** The designs that were generated for an owner, newest first. */
export async function designsOf(database: Database, ownerKey: string): Promise<SavedDesign[]> {
  const rows = await database.query<{ id: string; design: TemplateSpec }>(
    "select id, design from designs where owner_key = $1 order by place desc",
    [ownerKey],
  );
  // `rowId` is set after the spread, so the row's id wins over a property of that name inside the
  // stored JSON.
  return rows.map(({ id, design }) => ({ ...design, rowId: id }));
}

export async function saveDesign(
  database: Database,
  ownerKey: string,
  design: TemplateSpec,
  now: Date,
): Promise<SavedDesign> {
  const rowId = randomUUID();
  await database.query("insert into designs (id, owner_key, design, created_at) values ($1, $2, $3, $4)", [
    rowId,
    ownerKey,
    JSON.stringify(design),
    now,
  ]);
  return { ...design, rowId };
}

export async function deleteDesign(database: Database, ownerKey: string, id: string): Promise<void> {
  // An id that is unknown or belongs to another owner matches no row, and the call still succeeds.
  await database.query("delete from designs where owner_key = $1 and id = $2", [ownerKey, id]);
}
