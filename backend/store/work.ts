import type { Removed } from "../../core/contract/account";
import type { Database } from "./engine/database";

interface WorkTable {
  name: string;
  /** When a row of `mine` and one of `theirs` are the same thing of two owners; null where nothing is kept only once. */
  same: string | null;
}

/**
 * People's work is what stands in tables with an `owner_key` column. They are read from the schema, so that no area is
 * forgotten when somebody starts fresh, closes their account or takes anonymous work into it. Younger tables refer to
 * older ones, so they come first.
 */
function workTables(database: Database): Promise<WorkTable[]> {
  return database.query(
    `select quote_ident(relname) as name, (
       select coalesce(string_agg(format('mine.%1$I = theirs.%1$I', key.attname), ' and ')
         filter (where key.attname <> 'owner_key'), 'true')
       from pg_index join pg_attribute as key on key.attrelid = indrelid and key.attnum = any(indkey)
       where indrelid = pg_class.oid and indisunique and indpred is null and owner.attnum = any(indkey)
       group by indexrelid
     ) as same
     from pg_class join pg_attribute as owner on owner.attrelid = pg_class.oid
     where relkind = 'r' and owner.attname = 'owner_key' and relnamespace = current_schema()::regnamespace
       and relname not in ('accounts', 'claimed_owner_keys')
     order by pg_class.oid desc`,
  );
}

/** Deletes everything an owner made and tells how much that was. */
export async function deleteWork(database: Database, ownerKey: string): Promise<Removed> {
  return database.transaction(async () => {
    const removed: Removed = {};
    for (const { name } of await workTables(database)) {
      const rows = await database.query(`delete from ${name} where owner_key = $1 returning 1`, [ownerKey]);
      removed[name] = rows.length;
    }
    return removed;
  });
}

/** Gives all work of one owner to another. Where both have the same thing, the new owner's stays. */
export async function moveWork(database: Database, from: string, to: string): Promise<void> {
  await database.transaction(async () => {
    for (const { name, same } of await workTables(database)) {
      if (same)
        await database.query(
          `delete from ${name} as mine using ${name} as theirs
           where mine.owner_key = $1 and theirs.owner_key = $2 and ${same}`,
          [from, to],
        );
      await database.query(`update ${name} set owner_key = $2 where owner_key = $1`, [from, to]);
    }
  });
}
