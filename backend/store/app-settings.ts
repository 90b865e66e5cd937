/*
 * Stores settings as one row a field: reading gives them as one object, without the fields never
 * written, and writing replaces one whole value.
 */
import type { Database } from "./engine/database";

export async function readAppSettings(database: Database): Promise<Record<string, unknown>> {
  const rows = await database.query<{ field: string; value: unknown }>("select field, value from app_settings");
  return Object.fromEntries(rows.map(({ field, value }) => [field, value]));
}

export async function writeAppSetting(database: Database, field: string, value: unknown): Promise<void> {
  // As JSON, the text on becomes "on", with its quotes.
  await database.query(
    "insert into app_settings (field, value) values ($1, $2) on conflict (field) do update set value = excluded.value",
    [field, JSON.stringify(value)],
  );
}
