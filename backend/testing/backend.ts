import { existsSync, readFileSync, renameSync, writeFileSync } from "node:fs";
import { fileURLToPath } from "node:url";
import { PGlite } from "@electric-sql/pglite";
import type { Role } from "../../core/access/roles";
import { createApp } from "../app";
import { startServices } from "../services";
import { readSettings } from "../settings";
import { makeAccessToken } from "../sign-in/access-token";
import { startSession } from "../sign-in/sessions";
import { newKey } from "../sign-in/tokens";
import { insertAccount } from "../store/accounts";
import type { Database } from "../store/engine/database";
import { openInMemory } from "../store/engine/embedded";
import { openPostgres } from "../store/engine/postgres";

const START = new Date("2026-03-02T09:00:00Z");
// Beside the engine that made it, so that installing another version starts over.
const EMPTY_DATABASE = fileURLToPath(
  new URL("../../node_modules/@electric-sql/pglite/.empty-database.tar", import.meta.url),
);

/**
 * The whole backend for a test: an empty database in memory, a clock that stands still until `clock.now` is set, and
 * the app, which answers `app.request(path, init)` without a socket. Close `services.database` when done.
 */
export async function testBackend(variables: Record<string, string> = {}) {
  const clock = { now: START };
  const database = await testDatabase();
  const services = await startServices(readSettings(variables), database, () => clock.now);
  const lines: string[] = [];
  return { services, clock, lines, app: createApp(services, (line) => lines.push(line)) };
}

export type TestBackend = Awaited<ReturnType<typeof testBackend>>;

/** Somebody signed in: their key and the headers that their requests to the functions carry. */
export async function signedInPerson(
  { services }: TestBackend,
  role: Role = "user",
  email = `${newKey("")}@example.com`,
) {
  const account = await insertAccount(services.database, {
    id: newKey("a_"),
    email,
    display_name: "Ada Example",
    role,
    owner_key: newKey("u_"),
    password_hash: null,
    preferences: {},
    email_confirmed_at: services.now(),
    created_at: services.now(),
  });
  if (!account) throw new Error(`${email} has an account already`);
  const session = await startSession(services, account.id);
  const token = makeAccessToken(services.tokenSecret, session.id, services.now());
  return {
    account,
    ownerKey: account.owner_key,
    sessionToken: session.token,
    headers: { "content-type": "application/json", "x-zm-auth": token },
  };
}

/** An empty database. TEST_DATABASE_URL names a PostgreSQL server on which the same tests run. */
export async function testDatabase(): Promise<Database> {
  const server = process.env.TEST_DATABASE_URL;
  return server ? emptyOnServer(server) : openInMemory(await emptyDatabase());
}

async function emptyOnServer(address: string): Promise<Database> {
  const name = newKey("zelmora_test_");
  const server = await openPostgres(address);
  await server.script(`create database ${name}`);
  const own = new URL(address);
  own.pathname = name;
  const database = await openPostgres(own.href);
  return {
    ...database,
    async close() {
      await database.close();
      await server.script(`drop database ${name}`);
      await server.close();
    },
  };
}

/** Making a database takes seconds, so the first test run keeps an empty one for all others. */
async function emptyDatabase(): Promise<Blob> {
  if (!existsSync(EMPTY_DATABASE)) {
    const fresh = await PGlite.create();
    const content = Buffer.from(await (await fresh.dumpDataDir("none")).arrayBuffer());
    await fresh.close();
    // Several test files start at once: each writes its own file, and the finished one takes the name.
    const own = `${EMPTY_DATABASE}.${process.pid}`;
    writeFileSync(own, content);
    renameSync(own, EMPTY_DATABASE);
  }
  return new Blob([readFileSync(EMPTY_DATABASE)]);
}
