import { chmodSync, existsSync, mkdirSync, rmSync, writeFileSync } from "node:fs";
import { join } from "node:path";
import { PGlite, type PGliteOptions, type Transaction, types } from "@electric-sql/pglite";
import { StartFault } from "../../start-fault";
import { type Connection, type Database, databaseOver } from "./database";
import { lockFolder } from "./folder-lock.mjs";
import { vacuum } from "./vacuum";

const VACUUM_EVERY_MS = 10 * 60_000;
const THIS_USER_ONLY = 0o700;

const VALUES: PGliteOptions = {
  parsers: {
    [types.INT8]: Number,
    [types.DATE]: (text) => text,
    [types.BYTEA]: (text) => Buffer.from(text.slice(2), "hex"),
  },
  // PGlite's own conversion of bytes takes ten times as long.
  serializers: { [types.BYTEA]: (bytes: Uint8Array) => `\\x${Buffer.from(bytes).toString("hex")}` },
};

/** PostgreSQL inside this process, its files in the data folder. */
export async function openEmbedded(dataFolder: string): Promise<Database> {
  const unlock = await takeFolder(dataFolder);
  const engine = await openFiles(dataFolder).catch((failure: Partial<Error>) => {
    unlock();
    // A file that cannot be written fails without a message.
    const reason = failure.message ?? "the disk may be full";
    throw new StartFault(`The database in ${dataFolder} cannot be opened (${reason}).`);
  });
  const database = overPglite(engine, () => {
    clearInterval(vacuuming);
    unlock();
  });
  const vacuuming = setInterval(() => void vacuum(database).catch(console.error), VACUUM_EVERY_MS);
  return database;
}

/** Two processes on the same files would destroy them, so this comes before any of them is opened. */
async function takeFolder(dataFolder: string): Promise<() => void> {
  const unlock = await lockFolder(dataFolder).catch(() => {
    throw new StartFault(
      `The data folder ${dataFolder} cannot be written. Choose another one with DATA_DIR, or allow writing to it.`,
    );
  });
  if (unlock) return unlock;
  throw new StartFault(
    `Another Zelmora is running on the data folder ${dataFolder}. Stop it first, or choose another folder with DATA_DIR.`,
  );
}

async function openFiles(dataFolder: string): Promise<PGlite> {
  const dataDir = join(dataFolder, "database");
  const unfinished = join(dataFolder, "database-unfinished");
  // A process that is killed while it lays out a new database leaves half of one. It held nothing yet, so it goes.
  if (!existsSync(dataDir)) writeFileSync(unfinished, "");
  if (existsSync(unfinished)) rmSync(dataDir, { recursive: true, force: true });
  // The engine lets everybody read and write each file that it makes, so the folder around them keeps others out.
  mkdirSync(dataDir, { recursive: true });
  chmodSync(dataDir, THIS_USER_ONLY);
  const engine = await PGlite.create({ ...VALUES, dataDir, onStderr: endWithEngine });
  rmSync(unfinished, { force: true });
  return engine;
}

/**
 * After such a line the engine answers nothing, and on a full disk it keeps the process busy for ever. Time and number
 * come before it: a refused query's own text, which may say "PANIC:" too, never begins a line.
 */
const LAST_WORDS = /^[\d-]+ [\d:.]+ \w+ \[\d+\] (?:FATAL|PANIC): +(.+)/;

/** What was answered before is safe: the next start finds it. */
function endWithEngine(line: string): boolean {
  const [, reason] = LAST_WORDS.exec(line) ?? [];
  if (reason) {
    console.error(`The database had to stop (${reason}).`);
    process.exit(1);
  }
  return false;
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
      await engine.close();
      closed();
    },
  });
}
