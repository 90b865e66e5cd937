import { randomBytes } from "node:crypto";
import type { Database } from "./engine/database";

const SECRET_BYTES = 32;

/** A random value of this installation, made on first use and kept. */
export async function secretNamed(database: Database, name: string): Promise<string> {
  const fresh = randomBytes(SECRET_BYTES).toString("base64url");
  await database.query("insert into secrets (name, value) values ($1, $2) on conflict do nothing", [name, fresh]);
  const [kept] = await database.query<{ value: string }>("select value from secrets where name = $1", [name]);
  return kept?.value ?? fresh;
}
