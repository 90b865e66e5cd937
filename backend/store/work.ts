import type { Removed } from "../../core/contract/account";
import type { Database } from "./engine/database";
import { inTurn } from "./engine/in-turn";
import { noteDeletion } from "./owner-keys";

interface WorkTable {
  name: string;
  /** When a row of `mine` and one of `theirs` are the same thing of two owners; null where nothing is kept only once. */
  same: string | null;
  is_guarded: boolean;
}

/**
 * People's work is what stands in tables with an `owner_key` column. They are read from the schema, so that no area is
 * forgotten when somebody starts fresh, closes their account or takes anonymous work into it. Younger tables refer to
 * older ones, so they come first.
 */
function workTables(database: Database): Promise<WorkTable[]> {
  return database.query(
    `select quote_ident(relname) as name, (
       select string_agg(format('(%s)', of_index), ' or ') from (
         select coalesce(string_agg(format('mine.%1$I = theirs.%1$I', key.attname), ' and ')
           filter (where key.attname <> 'owner_key'), 'true') as of_index
         from pg_index join pg_attribute as key on key.attrelid = indrelid and key.attnum = any(indkey)
         where indrelid = pg_class.oid and indisunique and indpred is null and owner.attnum = any(indkey)
         group by indexrelid
       ) as unique_indexes
     ) as same,
     exists (select from pg_trigger where tgrelid = pg_class.oid and tgname = 'refuse_closed_key') as is_guarded
     from pg_class join pg_attribute as owner on owner.attrelid = pg_class.oid
     where relkind = 'r' and owner.attname = 'owner_key' and relnamespace = current_schema()::regnamespace
       and relname not in ('accounts', 'closed_owner_keys')
     order by pg_class.oid desc`,
  );
}

/**
 * Makes every table of work refuse rows for a closed key, so that no request has to hold anything while it reads,
 * prints or waits for a model. A transaction holds a lock for each owner that it adds rows for: a schema step that
 * copies everybody's rows switches the trigger off meanwhile.
 */
export async function guardWorkTables(database: Database): Promise<void> {
  for (const { name, is_guarded } of await workTables(database)) {
    if (is_guarded) continue;
    await database.script(
      `create trigger refuse_closed_key before insert or update of owner_key on ${name}
       for each row execute function refuse_closed_key()`,
    );
  }
}

/** Deletes everything an owner made and tells how much that was. */
export async function deleteWork(database: Database, ownerKey: string): Promise<Removed> {
  return inTurn(database, ownerKey, async () => {
    const removed: Removed = {};
    for (const { name } of await workTables(database)) {
      const rows = await database.query(`delete from ${name} where owner_key = $1 returning 1`, [ownerKey]);
      removed[name] = rows.length;
    }
    await noteDeletion(database, ownerKey);
    return removed;
  });
}

/** What opens a door is no part of anybody's work: the owner key itself is all that an anonymous device shows. */
const SECRET_COLUMNS = "owner_key|token|secret|password|credential";

/** A row may hold megabytes. */
const ROWS_AT_ONCE = 3;

/**
 * All rows of an owner, a few at a time, also of the tables that only hang on one of theirs, as a check does on its résumé.
 * Secrets and the bytes of files stay out.
 */
export async function* exportWork(
  database: Database,
  ownerKey: string,
): AsyncGenerator<{ table: string; rows: object[] }> {
  const owned = (await workTables(database)).map(({ name }) => name);
  const tables = await database.query<{ name: string; columns: string; key: string; rows_of_owner: string | null }>(
    `select quote_ident(relname) as name,
       (select string_agg(quote_ident(attname), ', ' order by attnum) from pg_attribute
        where attrelid = pg_class.oid and attnum > 0 and not attisdropped
          and atttypid <> 'bytea'::regtype and attname !~ $2) as columns,
       coalesce((select string_agg(quote_ident(attname), ', ') from pg_index join pg_attribute
         on attrelid = indrelid and attnum = any(indkey) where indrelid = pg_class.oid and indisprimary), 'ctid') as key,
       case when quote_ident(relname) = any($1) then 'owner_key = $1' else (
         select format('%I in (select %I from %s where owner_key = $1)', own.attname, theirs.attname, confrelid::regclass)
         from pg_constraint
           join pg_attribute as own on own.attrelid = conrelid and own.attnum = conkey[1]
           join pg_attribute as theirs on theirs.attrelid = confrelid and theirs.attnum = confkey[1]
         where conrelid = pg_class.oid and contype = 'f' and confrelid::regclass::text = any($1) limit 1
       ) end as rows_of_owner
     from pg_class where relkind = 'r' and relnamespace = current_schema()::regnamespace order by pg_class.oid`,
    [owned, SECRET_COLUMNS],
  );
  for (const { name, columns, key, rows_of_owner } of tables) {
    if (!rows_of_owner) continue;
    const sql = `select ${columns} from ${name} where ${rows_of_owner} order by ${key} offset $2 limit $3`;
    let rows: object[];
    let read = 0;
    do {
      rows = await database.query(sql, [ownerKey, read, ROWS_AT_ONCE]);
      read += rows.length;
      yield { table: name, rows };
    } while (rows.length === ROWS_AT_ONCE);
  }
}

/** Gives all work of one owner to another. Where both have the same thing, the new owner's stays. */
export async function moveWork(database: Database, from: string, to: string): Promise<void> {
  await database.transaction(async () => {
    for (const { name, same } of await workTables(database)) {
      if (same)
        await database.query(
          `delete from ${name} as mine using ${name} as theirs
           where mine.owner_key = $1 and theirs.owner_key = $2 and (${same})`,
          [from, to],
        );
      await database.query(`update ${name} set owner_key = $2 where owner_key = $1`, [from, to]);
    }
  });
}
