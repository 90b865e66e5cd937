import type { Database } from "./database";

/**
 * A transaction that waits for all others on the same thing: for changes that build on what stands there. The embedded
 * database runs every transaction alone, a server runs them side by side.
 */
export function inTurn<Result>(database: Database, thing: string, work: () => Promise<Result>): Promise<Result> {
  return database.transaction(async () => {
    await database.query("select pg_advisory_xact_lock(hashtextextended($1, 0))", [thing]);
    return work();
  });
}
