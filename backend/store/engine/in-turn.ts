import type { Database } from "./database";

/**
 * A transaction that waits for all others on the same thing: for changes that build on what stands there. The embedded
 * database runs every transaction alone, a server runs them side by side. They queue in this process first, so
 * that however many wait for one thing, they hold one connection and leave the others to everybody else.
 */
export function inTurn<Result>(database: Database, thing: string, work: () => Promise<Result>): Promise<Result> {
  return database.transaction(async () => {
    await database.query("select pg_advisory_xact_lock(hashtextextended($1, 0))", [thing]);
    return work();
  }, thing);
}
