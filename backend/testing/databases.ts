import { existsSync, readFileSync, renameSync, writeFileSync } from "node:fs";
import { fileURLToPath } from "node:url";
import { PGlite } from "@electric-sql/pglite";
import { newKey } from "../sign-in/tokens";
import type { Database } from "../store/engine/database";
import { openInMemory } from "../store/engine/embedded";
import { openPostgres } from "../store/engine/postgres";

// Beside the engine that made it, so that installing another version starts over.
const EMPTY_DATABASE = fileURLToPath(
  new URL("../../node_modules/@electric-sql/pglite/.empty-database.tar", import.meta.url),
);

/** TEST_DATABASE_URL names a PostgreSQL server for all tests; `npm test` starts one for those that need it. */
const SERVER = process.env.TEST_DATABASE_URL || process.env.THROWAWAY_DATABASE_URL;
export const hasServer = Boolean(SERVER);

/** For what must hold on both. */
export const ENGINES = [
  { engine: "the embedded database", open: emptyInMemory, skip: false },
  { engine: "a PostgreSQL server", open: emptyOnServer, skip: !hasServer },
];

/** An empty database, gone when it is closed. */
export const testDatabase = (): Promise<Database> =>
  process.env.TEST_DATABASE_URL ? emptyOnServer() : emptyInMemory();

export async function emptyOnServer(): Promise<Database & { address: string }> {
  if (!SERVER) throw new Error("There is no PostgreSQL server for this test.");
  const name = newKey("zelmora_test_");
  const server = await openPostgres(SERVER);
  await server.script(`create database ${name}`);
  const own = new URL(SERVER);
  own.pathname = name;
  const database = await openPostgres(own.href);
  return {
    ...database,
    address: own.href,
    async close() {
      await database.close();
      await server.script(`drop database ${name} with (force)`);
      await server.close();
    },
  };
}

/** Making a database takes seconds, so the first test run keeps an empty one for all others. */
async function emptyInMemory(): Promise<Database> {
  if (!existsSync(EMPTY_DATABASE)) {
    const fresh = await PGlite.create();
    const content = Buffer.from(await (await fresh.dumpDataDir("none")).arrayBuffer());
    await fresh.close();
    // Several test files start at once: each writes its own file, and the finished one takes the name.
    const own = `${EMPTY_DATABASE}.${process.pid}`;
    writeFileSync(own, content);
    renameSync(own, EMPTY_DATABASE);
  }
  return openInMemory(new Blob([readFileSync(EMPTY_DATABASE)]));
}

/** The tables in which something of an owner stands, found without the product's own list of them. */
export async function tablesWithRowsOf(database: Database, ownerKey: string): Promise<string[]> {
  const tables = await database.query<{ name: string }>(
    `select table_name as name from information_schema.columns
     where column_name = 'owner_key' and table_name <> 'closed_owner_keys' order by 1`,
  );
  const holding = [];
  for (const { name } of tables)
    if ((await database.query(`select from ${name} where owner_key = $1 limit 1`, [ownerKey])).length)
      holding.push(name);
  return holding;
}
