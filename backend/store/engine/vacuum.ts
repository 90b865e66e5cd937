import { setImmediate as nextRound } from "node:timers/promises";
import type { Database } from "./database";

/**
 * What a PostgreSQL server does by itself in the background, and the embedded one does not: give back the room of
 * deleted rows, learn how the data is spread, and let go of the log of finished changes. Tables come one by one, so
 * that requests get their turn in between.
 */
export async function vacuum(database: Database): Promise<void> {
  await database.query("select pg_stat_force_next_flush()");
  // The server's own measure of "enough has changed". Large contents lie beside their table, in pieces of 2 KB: clearing
  // up after more than some 20 MB of them at once would write as much to the log again.
  const tables = await database.query<{ name: string }>(
    `select format('%I.%I', own.schemaname, own.relname) as name
     from pg_stat_user_tables as own join pg_class on oid = own.relid
       left join pg_stat_all_tables as contents on contents.relid = reltoastrelid
     where own.n_dead_tup > 50 + 0.2 * own.n_live_tup or own.n_mod_since_analyze > 50 + 0.1 * own.n_live_tup
       or contents.n_dead_tup + contents.n_ins_since_vacuum > 10000`,
  );
  for (const { name } of tables) {
    await database.script(`vacuum (analyze) ${name}`);
    // The engine answers before anything else happens here: without a pause it would all be one stretch.
    await nextRound();
  }
  await database.script("checkpoint");
}

/** What deleted contents have left free beside their tables, as the last vacuum found it. New ones take it first. */
export async function roomOfDeleted(database: Database): Promise<number> {
  // A page of 8 KB holds four pieces.
  const [room] = await database.query<{ bytes: number }>(
    `select coalesce(sum(greatest(relpages - reltuples / 4, 0)) * 8192, 0)::int8 as bytes
     from pg_class where relkind = 't' and reltuples >= 0`,
  );
  return room?.bytes ?? 0;
}
