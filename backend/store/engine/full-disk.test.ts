/*
 * Runs the embedded database on a disk whose free space is only a counter. Spies on the file calls
 * lower it when a file grows, raise it when one is truncated, and refuse a write that does not
 * fit. The first test sets it to zero before a start, so that growth has to come out of the spare
 * room. The second gives plenty and looks at the log and at the room of deleted rows; it goes on
 * with the first one's data folder.
 */
import fs from "node:fs";
import { syncBuiltinESMExports } from "node:module";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { afterAll, beforeAll, expect, test, vi } from "vitest";
import { openEmbedded } from "./embedded";
import { roomOfDeleted, vacuum } from "./vacuum";

const MEGABYTE = 1_024 * 1_024;
const scratch = fs.mkdtempSync(join(tmpdir(), "zelmora-"));
const data = join(scratch, "data");
/** On a disk that nobody else fills. */
let freeBytes = 1_000 * MEGABYTE;

beforeAll(() => {
  // Taken before the spies are set, or each replacement would call itself.
  const { statfsSync, writeSync, truncateSync } = fs;
  vi.spyOn(fs, "statfsSync").mockImplementation(() =>
    Object.assign(statfsSync(scratch), { bavail: freeBytes, bsize: 1 }),
  );
  vi.spyOn(fs, "writeSync").mockImplementation((file: number, ...given: unknown[]) => {
    const [content, , length = Buffer.byteLength(String(content)), position = 0] = given;
    // Overwriting costs nothing: 8,192 bytes at position 4,096 of a file of 8,192 bytes count as
    // 4,096.
    const growth = Math.max(0, Number(position) + Number(length) - fs.fstatSync(file).size);
    if (growth > freeBytes) throw Object.assign(new Error("no space left on device"), { code: "ENOSPC" });
    freeBytes -= growth;
    return Reflect.apply(writeSync, fs, [file, ...given]);
  });
  vi.spyOn(fs, "truncateSync").mockImplementation((path, length = 0) => {
    freeBytes += fs.statSync(path).size - length;
    truncateSync(path, length);
  });
  // Modules that import these functions by name see the spies only after this.
  syncBuiltinESMExports();
});
afterAll(() => {
  vi.restoreAllMocks();
  syncBuiltinESMExports();
  fs.rmSync(scratch, { recursive: true });
});

test("it starts on a full disk, also after it was killed, and one reads and deletes", async () => {
  const database = await openEmbedded(data);
  await database.script("create table kept (number integer, text text)");
  await database.query("insert into kept select at, repeat('a', 2000) from generate_series(1, 9000) as at");
  const killed = join(scratch, "killed");
  // Copied while the database is open, so this folder has to recover from its log. The claims hold
  // a live socket, which is no file to copy.
  fs.cpSync(data, killed, { recursive: true, filter: (path) => !path.endsWith("claims") });
  await database.close();

  for (const folder of [data, killed]) {
    freeBytes = 0;
    const again = await openEmbedded(folder);
    expect(await again.query("delete from kept where number > 10 returning 1")).toHaveLength(8990);
    await again.script("checkpoint");
    await again.close();
  }
}, 120_000);

test("a transaction of many megabytes goes well, leaves no log of that size, and its room can be had again", async () => {
  freeBytes = 1_000 * MEGABYTE;
  const database = await openEmbedded(data);
  await database.script("create table files (content bytea); alter table files alter content set storage external");
  const store = async (files: number) => {
    for (let at = 0; at < files; at++)
      await database.query("insert into files values (convert_to(repeat('a', 10000000), 'UTF8'))");
  };
  await store(3);
  // There is something to clear up when the log grows in the middle of the transaction.
  await database.query("select pg_stat_force_next_flush()");
  // Some 110 MB in one transaction, more than the 64 MB of max_wal_size, so the log has to grow
  // before the commit.
  await database.transaction(() => store(11));
  await database.query("delete from files where ctid in (select ctid from files limit 10)");
  await vacuum(database);
  // Ten files of 10 MB were deleted. A precision of -1 accepts a difference below 5.
  expect((await roomOfDeleted(database)) / 1e6).toBeCloseTo(100, -1);
  await database.close();
  const log = join(data, "database", "pg_wal");
  const sizes = fs.readdirSync(log).map((name) => fs.statSync(join(log, name)).size);
  expect(sizes.reduce((sum, size) => sum + size)).toBeLessThan(100 * MEGABYTE);
}, 120_000);
