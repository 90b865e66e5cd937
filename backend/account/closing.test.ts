// What is left of somebody, asked of every table that the schema has, also of those that are added later.
import { afterAll, expect, test } from "vitest";
import { kindsOfWork } from "../../core/access/kinds-of-work";
import type { Parameter } from "../store/engine/database";
import { testBackend } from "../testing/backend";
import { signedUp } from "../testing/browser";

/** Tables that speak of nobody. A new one stands here, or names its owner in a column that `isOwners` knows. */
// biome-ignore format: a list to read
const NOBODYS = [
  "app_settings", "clock_readings", "evidence_events", "migrations", "promo_file_parts", "promo_files",
  "screening_rules", "secrets",
  "board_hosts", "board_postings", "board_readings", "closed_jobs", "job_groups", "job_marking", "job_places", "job_words", "jobs", "open_jobs",
  // Its names are digests that only this installation can make, and they end within a day.
  "tries",
  // A random key and a time, for a day: so that no request which was under way brings anything back.
  "deleted_works",
];

/** They belong to the account: starting fresh keeps them. */
// biome-ignore format: a list to read
const OF_THE_ACCOUNT = [
  "accounts", "identities", "mailbox_access", "mailboxes", "mailed_links", "mails", "pending_sign_ins", "sessions", "voice_settings",
];

/** Random keys that name nobody any more: in the log, and so that nothing is ever stored for the account again. */
const LEFT_BEHIND = ["audit_log", "closed_owner_keys", "deleted_works"];

interface Column {
  table: string;
  name: string;
  type: string;
  /** The table that it refers to. */
  parent: string | null;
}

const EMAIL = "ada@example.com";
const backend = await testBackend();
const { database } = backend.services;
afterAll(() => database.close());

const columns = await database.query<Column>(
  `select relname as table, attname as name, format_type(atttypid, null) as type, (
     select confrelid::regclass::text from pg_constraint
     where conrelid = pg_class.oid and contype = 'f' and conkey = array[attnum]
   ) as parent
   from pg_class join pg_attribute on attrelid = pg_class.oid
   where relkind = 'r' and relnamespace = current_schema()::regnamespace
     and attnum > 0 and not attisdropped and attgenerated = ''
   order by pg_class.oid, attnum`,
);
// Parents are older, so they come first.
const tables = new Map<string, Column[]>();
for (const column of columns) tables.set(column.table, [...(tables.get(column.table) ?? []), column]);

const owned = new Set<string>();
const isOwners = ({ name, parent }: Column) => owned.has(parent ?? "") || /owner_key$|email$|^recipient$/.test(name);
for (const [table, itsColumns] of tables) if (itsColumns.some(isOwners)) owned.add(table);

const sorted = (names: Iterable<string>) => [...names].sort();

test("every table is either nobody's or somebody's", () => {
  expect(sorted(tables.keys()).filter((table) => !owned.has(table))).toEqual(sorted(NOBODYS));
});

test("starting fresh leaves the account alone, and closing it leaves no row of theirs in any table", async () => {
  const person = await signedUp(backend, EMAIL, "a short sentence I know");
  const { account } = await person.get("/auth/session");
  const { id, ownerKey } = account;

  function contentOf({ name, type, parent }: Column): Parameter {
    if (parent === "accounts") return id;
    if (/email$|^recipient$/.test(name)) return EMAIL;
    // Beyond what the tables have counted to, so that their own next rows find their place.
    if (/^(integer|bigint)$/.test(type)) return 1_000;
    if (type === "boolean") return true;
    if (type.startsWith("timestamp")) return backend.clock.now;
    if (type === "bytea") return Buffer.from("a");
    if (type.startsWith("json")) return JSON.stringify(ownerKey);
    // Also as the id, so that rows which only refer to theirs are found too.
    return type === "text[]" ? [ownerKey] : ownerKey;
  }
  async function fill(names: Iterable<string>) {
    for (const table of names) {
      const own = tables.get(table) ?? [];
      const places = own.map((_, at) => `$${at + 1}`);
      await database.query(
        `insert into ${table} (${own.map(({ name }) => name)}) overriding system value values (${places}) on conflict do nothing`,
        own.map(contentOf),
      );
    }
  }
  async function holding() {
    const found = [];
    for (const table of tables.keys()) {
      const sql = `select from ${table} where ${table}::text like any($1) limit 1`;
      if ((await database.query(sql, [[id, ownerKey, EMAIL].map((text) => `%${text}%`)])).length) found.push(table);
    }
    return sorted(found);
  }

  const filled = [...owned].filter((table) => table !== "accounts" && table !== "closed_owner_keys");
  await fill(filled);
  expect(await holding()).toEqual(sorted([...filled, "accounts"]));
  const reset = await person.post("/account/reset", { confirm: "RESET" });
  expect(reset).toMatchObject({ status: 200 });
  const unnamed = kindsOfWork(reset.deleted).filter(([kind]) => /^[a-z]/.test(kind));
  expect(unnamed, "nobody is shown the name of a table").toEqual([]);
  expect(await holding()).toEqual(sorted([...OF_THE_ACCOUNT, "audit_log", "deleted_works"]));

  await fill(filled);
  expect(await person.post("/account/delete", { confirm: "DELETE", email: EMAIL })).toMatchObject({ status: 200 });
  expect(await holding()).toEqual(LEFT_BEHIND);
});
