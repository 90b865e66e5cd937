import type { Wording } from "../../core/writing/with-model/wording";
import type { Database } from "./engine/database";

type Answer = Exclude<Wording, null>;

/** What a model has made of somebody's texts, so that no document asks for the same again. `keys` tell texts and tasks apart. */
export async function keptWordings(
  database: Database,
  ownerKey: string,
  keys: readonly string[],
): Promise<Map<string, Answer>> {
  const rows = await database.query<{ key: string; wording: Answer }>(
    "select key, wording from model_wordings where owner_key = $1 and key = any($2) and wording is not null",
    [ownerKey, keys],
  );
  return new Map(rows.map(({ key, wording }) => [key, wording]));
}

/**
 * Written before the model is asked. So whoever deletes their work meanwhile deletes these rows too, and no answer brings
 * them back.
 */
export async function beginWordings(database: Database, ownerKey: string, keys: readonly string[], now: Date) {
  await database.query(
    `insert into model_wordings (owner_key, key, created_at) select $1, key, $3 from unnest($2::text[]) as key
     on conflict (owner_key, key) do update set wording = null, created_at = excluded.created_at`,
    [ownerKey, keys, now],
  );
}

export async function keepWording(database: Database, ownerKey: string, key: string, wording: Answer): Promise<void> {
  await database.query("update model_wordings set wording = $3 where owner_key = $1 and key = $2", [
    ownerKey,
    key,
    JSON.stringify(wording),
  ]);
}

/** How many texts of the work begun last are worded. */
export async function wordingProgress(database: Database, ownerKey: string): Promise<{ done: number; all: number }> {
  const [row] = await database.query<{ done: number; all: number }>(
    `select count(wording)::int as done, count(*)::int as all from model_wordings where owner_key = $1
       and created_at = (select max(created_at) from model_wordings where owner_key = $1)`,
    [ownerKey],
  );
  return row ?? { done: 0, all: 0 };
}
