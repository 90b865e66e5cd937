import { AsyncResource } from "node:async_hooks";
import { chmodSync, existsSync, mkdirSync, readdirSync, renameSync, rmSync } from "node:fs";
import { join } from "node:path";
import { setTimeout as pause } from "node:timers/promises";
import { PGlite, type PGliteOptions, type Transaction, types } from "@electric-sql/pglite";
import { StartFault } from "../../start-fault";
import { type Connection, type Database, databaseOver } from "./database";
import { lockFolder } from "./folder-lock.mjs";
import { type SpareRoom, spareRoom } from "./spare-room";
import { bringToDisk, SyncedFolder } from "./synced-folder";
import { vacuum } from "./vacuum";

const VACUUM_EVERY_MS = 10 * 60_000;
/** One that was told to stop a moment ago may still be closing its files. */
const ASK_AGAIN_MS = 300;
const TIMES_ASKED = 10;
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

const START = [
  ...PGlite.defaultStartParams.filter((option) => option !== "-F"),
  ...["-c", "wal_sync_method=fsync"],
  // The system keeps files in memory too. With a server's usual 128 MB most of them would be there twice.
  ...["-c", "shared_buffers=32MB"],
  // Its usual way to make a file longer takes no room here, so a full disk would show only when it is too late.
  ...["-c", "file_extend_method=write_zeros"],
  // How much of the log stays for the next changes.
  ...["-c", "min_wal_size=32MB", "-c", "max_wal_size=64MB"],
];

/** PostgreSQL inside this process, its files in the data folder. */
export async function openEmbedded(dataFolder: string): Promise<Database> {
  const unlock = await takeFolder(dataFolder);
  const spare = spareRoom(dataFolder);
  const { engine, files } = await openFiles(dataFolder, spare).catch((failure: Partial<Error>) => {
    unlock();
    // A file that cannot be written fails without a message.
    const reason = failure.message ?? "the disk may be full";
    throw new StartFault(`The database in ${dataFolder} cannot be opened (${reason}).`);
  });
  const database = overPglite(engine);

  let tidying: Promise<void> | undefined;
  const tidy = () => {
    tidying ??= vacuum(database)
      .then(spare.fill)
      .catch(console.error)
      .finally(() => {
        tidying = undefined;
      });
  };
  const vacuuming = setInterval(tidy, VACUUM_EVERY_MS);
  // It is called in the middle of somebody's transaction, which the upkeep must not join.
  files.logGrew = AsyncResource.bind(tidy);
  spare.fill();
  return {
    ...database,
    async close() {
      clearInterval(vacuuming);
      await tidying;
      await database.close();
      unlock();
    },
  };
}

/** Two processes on the same files would destroy them, so this comes before any of them is opened. */
async function takeFolder(dataFolder: string): Promise<() => void> {
  for (let asked = 0; asked < TIMES_ASKED; asked++) {
    if (asked) await pause(ASK_AGAIN_MS);
    const unlock = await lockFolder(dataFolder).catch(() => {
      throw new StartFault(
        `The data folder ${dataFolder} cannot be written. Choose another one with DATA_DIR, or allow writing to it.`,
      );
    });
    if (unlock) return unlock;
  }
  throw new StartFault(
    `Another Zelmora is running on the data folder ${dataFolder}. Stop it first, or choose another folder with DATA_DIR.`,
  );
}

async function openFiles(dataFolder: string, spare: SpareRoom) {
  const dataDir = join(dataFolder, "database");
  if (!existsSync(join(dataDir, "PG_VERSION"))) await layOut(dataFolder, dataDir);
  chmodSync(dataDir, THIS_USER_ONLY);
  const files = new SyncedFolder(dataDir, spare);
  const engine = await PGlite.create({ ...VALUES, fs: files, startParams: START, onStderr: endWithEngine });
  return { engine, files };
}

/** Under another name until it is whole, so that a killed process or a power cut leaves no half database. */
async function layOut(dataFolder: string, dataDir: string): Promise<void> {
  const unfinished = join(dataFolder, "database-unfinished");
  rmSync(unfinished, { recursive: true, force: true });
  // The engine lets everybody read and write each file that it makes, so the folder around them keeps others out.
  mkdirSync(unfinished, { mode: THIS_USER_ONLY });
  // Opened anew, it needs half the memory of one that has laid out its files.
  await (await PGlite.create(unfinished)).close();
  const names = readdirSync(unfinished, { recursive: true, encoding: "utf8" });
  await bringToDisk([unfinished, ...names.map((name) => join(unfinished, name))]);
  renameSync(unfinished, dataDir);
  await bringToDisk([dataFolder]);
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
  return overPglite(await PGlite.create({ ...VALUES, loadDataDir: prepared }));
}

function overPglite(engine: PGlite): Database {
  const over = (target: PGlite | Transaction): Connection => ({
    query: async <Row>(sql: string, parameters: readonly unknown[] = []) =>
      (await target.query<Row>(sql, [...parameters])).rows,
    script: async (sql) => void (await target.exec(sql)),
  });
  return databaseOver({
    ...over(engine),
    transaction: (work) => engine.transaction((transaction) => work(over(transaction))),
    close: () => engine.close(),
  });
}
