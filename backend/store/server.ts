/*
 * Opens a pool of PostgreSQL connections and wraps it as a Database. One small adapter serves both
 * the pool and a single client, so the queries of a transaction stay on the connection that began
 * it. A first query shows that the server answers before the Database is handed out.
 */
import pg from "pg";
import { StartFault } from "../start-fault";
import { type Connection, type Database, databaseOver } from "./database";

const CONNECT_TIMEOUT_MS = 5_000;
const { INT8, DATE } = pg.types.builtins;

/** A PostgreSQL server, named by DATABASE_URL. */
export async function openServer(connectionString: string): Promise<Database> {
  const types = new pg.TypeOverrides();
  // pg gives bigint as text. As numbers, ids and counts are exact up to 2^53 - 1.
  types.setTypeParser(INT8, Number);
  // Keeps a day as its text. pg would make it a Date at local midnight, which can fall on another
  // day in UTC.
  types.setTypeParser(DATE, (text) => text);
  const pool = new pg.Pool({ connectionString, types, connectionTimeoutMillis: CONNECT_TIMEOUT_MS });
  // An idle connection that breaks is replaced by the next query.
  pool.on("error", () => {});

  const over = (target: pg.Pool | pg.PoolClient): Connection => ({
    query: async <Row>(sql: string, parameters: readonly unknown[] = []): Promise<Row[]> => {
      const result = await target.query(sql, [...parameters]);
      return result.rows;
    },
    // Without parameters pg sends the text as a simple query, which may hold several statements,
    // as the schema's steps do.
    script: async (sql) => void (await target.query(sql)),
  });

  await pool.query("select 1").catch((failure: Error) => {
    // The message names just the host, because the whole connection string may hold a password.
    const { host } = new URL(connectionString);
    throw new StartFault(`The database at ${host} does not answer. Check DATABASE_URL (${failure.message}).`);
  });

  return databaseOver({
    ...over(pool),
    transaction: async (work) => {
      const client = await pool.connect();
      let broken = false;
      try {
        await client.query("begin");
        const result = await work(over(client));
        await client.query("commit");
        return result;
      } catch (failure) {
        // A connection that cannot roll back is in an unknown state. With broken set, release
        // closes it and does not lend it out again, and the caller still gets the first failure.
        await client.query("rollback").catch(() => {
          broken = true;
        });
        throw failure;
      } finally {
        client.release(broken);
      }
    },
    close: () => pool.end(),
  });
}
