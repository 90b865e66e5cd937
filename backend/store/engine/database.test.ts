/*
 * Checks that the engines behind `Database` behave alike, and how they recover. The same group of
 * tests runs for each entry of `ENGINES` on one database, whose `counters` row carries over from
 * test to test: the total that the transactions leave is expected again by the test after them.
 * The tests after that group each open a database of their own for one case: a lost connection, a
 * vacuum, and a data folder left half made.
 */
import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { afterAll, beforeAll, describe, expect, onTestFinished, test } from "vitest";
import { ENGINES, emptyOnServer, hasServer, testDatabase } from "../../testing/databases";
import { migrate } from "../schema/migrations";
import type { Database } from "./database";
import { openEmbedded } from "./embedded";
import { vacuum } from "./vacuum";

for (const { engine, open, skip } of ENGINES)
  describe.skipIf(skip)(engine, () => {
    let database: Database;
    beforeAll(async () => {
      database = await open();
      await database.script("create table counters (id integer primary key, count integer not null)");
      await database.query("insert into counters values (1, 0)");
    });
    afterAll(() => database.close());

    const count = async () => (await database.query<{ count: number }>("select count from counters"))[0]?.count;

    test("both engines give and take the same values", async () => {
      // The milliseconds are there to show that neither engine rounds them away.
      const at = new Date("2026-03-02T09:00:00.123Z");
      const bytes = new Uint8Array([0, 128, 255]);
      // 2 ** 40 does not fit in 32 bits, and the texts hold a quote and a comma, the characters
      // that have a meaning of their own inside an array literal.
      const [row] = await database.query<Record<string, unknown>>(
        `select $1::int8 as number, $2::timestamptz as time, $3::jsonb as record, $4::bytea as bytes, $5::text[] as texts,
       $6::boolean as yes, date '2026-03-02' as day, 1.50::numeric as amount, null as nothing`,
        [2 ** 40, at, JSON.stringify([{ a: 1 }]), bytes, ['a"b', "c,d"], true],
      );
      // An engine may return a subclass such as Buffer, so the bytes are copied into a plain
      // Uint8Array before the comparison.
      expect({ ...row, bytes: Uint8Array.from(row?.bytes as Uint8Array) }).toEqual({
        number: 2 ** 40,
        time: at,
        record: [{ a: 1 }],
        bytes,
        texts: ['a"b', "c,d"],
        yes: true,
        day: "2026-03-02",
        amount: "1.50",
        nothing: null,
      });
    });

    test("transactions at the same time lose nothing, and a failed one leaves nothing", async () => {
      const add = (fails: boolean) =>
        database.transaction(async () => {
          // `for update` holds the row until the transaction ends. Without it two of them could
          // read the same count, and one addition would be lost.
          const [row] = await database.query<{ count: number }>("select count from counters for update");
          // Another function's transaction joins this one.
          await database.transaction(() => database.query("update counters set count = $1", [(row?.count ?? 0) + 1]));
          // Thrown after the inner transaction has finished. If that one had committed by itself,
          // the addition would survive the failure and the total would exceed 30.
          if (fails) throw new Error("undo");
        });
      // `at % 4 === 0` holds for 0, 4, 8 and so on up to 36, so 10 of the 40 fail and 30 add one
      // each.
      const results = await Promise.allSettled(Array.from({ length: 40 }, (_, at) => add(at % 4 === 0)));
      expect(results.filter(({ status }) => status === "rejected")).toHaveLength(10);
      expect(await count()).toBe(30);
    });

    test("a query that outlives its transaction still works, and errors do not repeat what was asked", async () => {
      let late: Promise<unknown> = Promise.resolve();
      await database.transaction(async () => {
        // The promise is made inside the transaction and so inherits its async context, but it
        // asks for the count 20 ms later, when the transaction is over. The query then has to go
        // to the engine itself.
        late = new Promise((resolve) => setTimeout(resolve, 20)).then(count);
      });
      expect(await late).toBe(30);
      // Dividing by zero makes the query fail, and the alias `secret` marks the statement's text.
      // It must not turn up in the fields that the error would bring into a log.
      const failure = await database.query("select 1 / $1::int as secret", [0]).catch((error: Error) => error);
      expect(JSON.stringify(failure)).not.toContain("secret");
    });

    test("the schema is brought up once, however many begin at the same time", async () => {
      // Two runs at once test the race, and the third one finds a schema that is already up to
      // date.
      await Promise.all([migrate(database), migrate(database)]);
      await migrate(database);
      const steps = await database.query<{ id: string }>("select id from migrations");
      // Equal numbers mean that no step was recorded twice.
      expect(new Set(steps.map(({ id }) => id)).size).toBe(steps.length);
    });
  });

test.runIf(hasServer)("a connection lost in the middle fails that work only", async () => {
  const database = await emptyOnServer();
  onTestFinished(() => database.close());
  // The backend ends its own connection, so the failure comes in the middle of an open
  // transaction.
  const lost = database.transaction(() => database.query("select pg_terminate_backend(pg_backend_pid())"));
  await expect(lost).rejects.toThrow("terminating connection");
  expect(await database.query("select 1 as one")).toEqual([{ one: 1 }]);
});

test("a vacuum clears what was deleted", async () => {
  const database = await testDatabase();
  onTestFinished(() => database.close());
  await database.script("create table counters (id integer)");
  // Of the 3000 rows 2999 are deleted next, and they stay in the table as dead rows until a
  // vacuum.
  await database.query("insert into counters select generate_series(1, 3000)");
  await database.query("delete from counters where id > 1");
  const deadRows = async () => {
    const [table] = await database.query<{ dead: number }>(
      "select n_dead_tup as dead from pg_stat_user_tables where relname = 'counters'",
    );
    return table?.dead;
  };
  // PostgreSQL reports these statistics with a delay, so the number is polled. Seeing it high
  // first proves that the later 0 comes from the vacuum.
  await expect.poll(deadRows, { timeout: 10_000 }).toBeGreaterThan(2_000);
  await vacuum(database);
  await expect.poll(deadRows, { timeout: 10_000 }).toBe(0);
});

test("a new database that a killed process left half laid out is begun again", async () => {
  const folder = mkdtempSync(join(tmpdir(), "zelmora-"));
  // This folder with only a version file in it imitates what an interrupted first start leaves
  // behind.
  mkdirSync(join(folder, "database-unfinished"));
  writeFileSync(join(folder, "database-unfinished", "PG_VERSION"), "18");
  const made = await openEmbedded(folder);
  await made.script("create table kept (number integer)");
  // The folder is locked while the database is open, so it has to be closed before the second
  // opening.
  await made.close();
  const opened = await openEmbedded(folder);
  // An empty result, and no error about a missing table, shows that the table outlived the
  // closing.
  expect(await opened.query("select * from kept")).toEqual([]);
  // The engine's log tells when it breaks down; what people write there must not look like that.
  await expect(opened.query("select $1::int", ["PANIC:  at work"])).rejects.toThrow("at work");
  await opened.close();
  rmSync(folder, { recursive: true });
});
