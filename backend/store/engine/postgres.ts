import pg from "pg";
import { StartFault } from "../../start-fault";
import { type Connection, type Database, databaseOver } from "./database";

const CONNECT_TIMEOUT_MS = 5_000;
/** Far more than any query takes: a server that vanished from the network never says that it is gone. */
const ANSWER_TIMEOUT_MS = 30_000;
/**
 * A process that is frozen in the middle of a transaction keeps its locks. The server ends that transaction after this
 * time, and whoever waited for it goes on.
 */
const SILENT_TRANSACTION_MS = 5_000;
/** For a holder that the server does not see as silent, such as one that froze in the middle of a statement. */
const LOCK_TIMEOUT_MS = 15_000;
const { INT8, DATE } = pg.types.builtins;

/** The client's types leave the time limit out. */
type Query = pg.QueryConfig & { query_timeout: number };

/** A PostgreSQL server, named by DATABASE_URL. */
export async function openPostgres(connectionString: string): Promise<Database> {
  const types = new pg.TypeOverrides();
  types.setTypeParser(INT8, Number);
  types.setTypeParser(DATE, (text) => text);
  const pool = new pg.Pool({
    connectionString,
    types,
    connectionTimeoutMillis: CONNECT_TIMEOUT_MS,
    idle_in_transaction_session_timeout: SILENT_TRANSACTION_MS,
    lock_timeout: LOCK_TIMEOUT_MS,
  });
  // A connection that breaks fails its next query and is replaced. Unheard, it would end the process.
  pool.on("error", () => {});
  pool.on("connect", (client) => client.on("error", () => {}));

  const over = (target: pg.Pool | pg.PoolClient): Connection => ({
    query: async <Row>(text: string, parameters: readonly unknown[] = []): Promise<Row[]> => {
      const query: Query = { text, values: [...parameters], query_timeout: ANSWER_TIMEOUT_MS };
      const result = await target.query(query);
      return result.rows;
    },
    script: async (sql) => void (await target.query(sql)),
  });

  await pool.query("select 1").catch((failure: NodeJS.ErrnoException) => {
    const { host } = new URL(connectionString);
    // A name with several addresses fails without a message.
    const reason = failure.message || failure.code;
    throw new StartFault(`The database at ${host} cannot be opened. Check DATABASE_URL (${reason}).`);
  });

  return databaseOver({
    ...over(pool),
    transaction: async (work) => {
      const client = await pool.connect();
      const connection = over(client);
      let broken = false;
      try {
        await connection.query("begin");
        const result = await work(connection);
        await connection.query("commit");
        return result;
      } catch (failure) {
        await connection.query("rollback").catch(() => {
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
