import type { Removed } from "../../core/contract/account";
import { type Database, DatabaseFault } from "./database";

/**
 * People's work is what stands in tables with an `owner_key` column. They are read from the schema, so that no area is
 * forgotten when somebody starts fresh, closes their account or takes anonymous work into it.
 */
async function workTables(database: Database): Promise<string[]> {
  const rows = await database.query<{ name: string }>(
    `select quote_ident(relname) as name from pg_class join pg_attribute on attrelid = pg_class.oid
     where relkind = 'r' and attname = 'owner_key' and relnamespace = current_schema()::regnamespace
       and relname not in ('accounts', 'claimed_owner_keys')
     order by pg_class.oid desc`,
  );
  return rows.map((row) => row.name);
}

/** Deletes everything an owner made and tells how much that was. */
export async function deleteWork(database: Database, ownerKey: string): Promise<Removed> {
  return database.transaction(async () => {
    const removed: Removed = {};
    // Younger tables refer to older ones, so they come first and are counted before they would go along.
    for (const table of await workTables(database)) {
      const rows = await database.query(`delete from ${table} where owner_key = $1 returning 1`, [ownerKey]);
      removed[table] = rows.length;
    }
    return removed;
  });
}

/** Gives all work of one owner to another. Where both have the same thing, the new owner's stays. */
export async function moveWork(database: Database, from: string, to: string): Promise<void> {
  await database.transaction(async () => {
    for (const table of await workTables(database)) {
      const rows = await database.query<{ row: string }>(
        `select ctid::text as row from ${table} where owner_key = $1 for update`,
        [from],
      );
      for (const { row } of rows) await moveRow(database, table, row, to);
    }
  });
}

const UNIQUE_VIOLATION = "23505";

async function moveRow(database: Database, table: string, row: string, to: string): Promise<void> {
  await database.query("savepoint moving");
  try {
    await database.query(`update ${table} set owner_key = $1 where ctid = $2::tid`, [to, row]);
  } catch (failure) {
    if (!(failure instanceof DatabaseFault && failure.code === UNIQUE_VIOLATION)) throw failure;
    await database.query("rollback to savepoint moving");
    await database.query(`delete from ${table} where ctid = $1::tid`, [row]);
  }
  await database.query("release savepoint moving");
}
