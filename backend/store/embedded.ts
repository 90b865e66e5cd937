/*
 * Runs PostgreSQL through PGlite and presents it as a `Database`, either in a data folder or in
 * memory. For a folder, the lock is taken before the engine opens and given back when opening
 * fails or the database is closed, and a timer calls `keepUp` in between. Both ways use the same
 * conversions.
 */
import { mkdirSync } from "node:fs";
import { join } from "node:path";
import { PGlite, type PGliteOptions, type Transaction, types } from "@electric-sql/pglite";
import { StartFault } from "../start-fault";
import { type Connection, type Database, databaseOver } from "./database";
import { lockFolder } from "./folder-lock";
import { keepUp } from "./upkeep";

const UPKEEP_MS = 10 * 60_000;

const VALUES: PGliteOptions = {
  parsers: {
    [types.INT8]: Number,
    // Kept as text, since a Date would add a time and a time zone to a plain day.
    [types.DATE]: (text) => text,
    // The text form is `\x` followed by hex digits, so the bytes 0, 128 and 255 arrive as
    // `\x0080ff` and the first two characters are cut off.
    [types.BYTEA]: (text) => Buffer.from(text.slice(2), "hex"),
  },
  // PGlite's own conversion of bytes takes ten times as long.
  serializers: { [types.BYTEA]: (bytes: Uint8Array) => `\\x${Buffer.from(bytes).toString("hex")}` },
};

/** PostgreSQL inside this process, its files in the data folder. */
export async function openEmbedded(dataFolder: string): Promise<Database> {
  let unlock: () => void;
  try {
    mkdirSync(dataFolder, { recursive: true });
    unlock = await lockFolder(dataFolder);
  } catch (failure) {
    // A `StartFault` already says what is wrong, so it passes unchanged.
    if (failure instanceof StartFault) throw failure;
    throw new StartFault(
      `The data folder ${dataFolder} cannot be written. Choose another one with DATA_DIR, or allow writing to it.`,
    );
  }
  const engine = await PGlite.create({ ...VALUES, dataDir: join(dataFolder, "database") }).catch((failure: Error) => {
    // Without this the folder would stay locked although no database is open.
    unlock();
    throw new StartFault(`The database in ${dataFolder} cannot be opened (${failure.message}).`);
  });
  const database = overPglite(engine, () => {
    clearInterval(upkeep);
    unlock();
  });
  const upkeep = setInterval(() => void keepUp(database).catch(console.error), UPKEEP_MS);
  return database;
}

/** An empty database that is gone when the process ends. `prepared` is a data folder to begin with. */
export async function openInMemory(prepared?: Blob): Promise<Database> {
  return overPglite(await PGlite.create({ ...VALUES, loadDataDir: prepared }), () => {});
}

function overPglite(engine: PGlite, closed: () => void): Database {
  const over = (target: PGlite | Transaction): Connection => ({
    query: async <Row>(sql: string, parameters: readonly unknown[] = []) =>
      (await target.query<Row>(sql, [...parameters])).rows,
    script: async (sql) => void (await target.exec(sql)),
  });
  return databaseOver({
    ...over(engine),
    transaction: (work) => engine.transaction((transaction) => work(over(transaction))),
    close: async () => {
      // The engine closes before the lock is released, so nobody else can open the files while it
      // is still using them.
      await engine.close();
      closed();
    },
  });
}
