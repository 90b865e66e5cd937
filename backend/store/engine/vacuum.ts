import type { Database } from "./database";

/**
 * What a PostgreSQL server does by itself in the background, and the embedded one does not: give back the room of
 * deleted rows, learn how the data is spread, and let go of the log of finished changes. Tables come one by one, so
 * that requests get their turn in between.
 */
export async function vacuum(database: Database): Promise<void> {
  // The server's own measure of "enough has changed".
  const tables = await database.query<{ name: string }>(
    `select format('%I.%I', schemaname, relname) as name from pg_stat_user_tables
     where n_dead_tup > 50 + 0.2 * n_live_tup or n_mod_since_analyze > 50 + 0.1 * n_live_tup`,
  );
  for (const { name } of tables) await database.script(`vacuum (analyze) ${name}`);
  await database.script("checkpoint");
}
