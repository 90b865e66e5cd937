import type { Role } from "../../core/access/roles";
import { createApp } from "../app";
import { startServices } from "../services";
import { readSettings } from "../settings";
import { makeAccessToken } from "../sign-in/access-token";
import { startSession } from "../sign-in/sessions";
import { newKey } from "../sign-in/tokens";
import { insertAccount } from "../store/accounts";
import type { Database } from "../store/engine/database";
import { testDatabase } from "./databases";

const START = new Date("2026-03-02T09:00:00Z");

/**
 * The whole backend for a test: an empty database in memory, a clock that stands still until `clock.now` is set, and
 * the app, which answers `app.request(path, init)` without a socket. Close `services.database` when done.
 */
export async function testBackend(variables: Record<string, string> = {}, given?: Database) {
  const clock = { now: START };
  const database = given ?? (await testDatabase());
  const services = await startServices(readSettings(variables), database, () => clock.now);
  const lines: string[] = [];
  return { services, clock, lines, app: createApp(services, (line) => lines.push(line)) };
}

export type TestBackend = Awaited<ReturnType<typeof testBackend>>;

/** Somebody signed in: their key and the headers that their requests to the functions carry. */
export async function signedInPerson(
  { services }: Pick<TestBackend, "services">,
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
  /** A new one each time: they end after minutes, and tests move the clock. */
  const accessToken = () => makeAccessToken(services.tokenSecret, session.id, services.now());
  return {
    account,
    ownerKey: account.owner_key,
    sessionToken: session.token,
    accessToken,
    headers: { "content-type": "application/json", "x-zm-auth": accessToken() },
  };
}

/** Asks the workspace function as one owner. An answer is the reply's fields beside its status. */
export function askingAs({ app }: Pick<TestBackend, "app">, ownerKey: string, headers: Record<string, string> = {}) {
  return async (action: string, fields: object = {}) => {
    const reply = await app.request("/functions/v1/merkavo-cv", {
      method: "POST",
      headers: { "content-type": "application/json", ...headers },
      body: JSON.stringify({ action, ownerKey, ...fields }),
    });
    return { status: reply.status, ...JSON.parse(await reply.text()) };
  };
}
