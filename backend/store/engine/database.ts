import { AsyncLocalStorage } from "node:async_hooks";

/** What a query may be given. JSON columns take `JSON.stringify(value)`: the two engines read objects differently. */
export type Parameter = string | number | boolean | Date | Uint8Array | null | readonly string[] | readonly number[];

/**
 * The one way to the data, whether PostgreSQL runs inside this process or elsewhere. Both give the same values:
 * `int8` is a number, `timestamptz` a Date, `date` and `numeric` text, JSON is parsed, `bytea` a Uint8Array.
 */
export interface Database {
  query<Row>(sql: string, parameters?: readonly Parameter[]): Promise<Row[]>;
  /**
   * All or nothing: every query made while `work` runs belongs to it, also through the functions it calls. One inside
   * another joins it.
   */
  transaction<Result>(work: () => Promise<Result>): Promise<Result>;
  /** Several statements without parameters: for the schema only. */
  script(sql: string): Promise<void>;
  close(): Promise<void>;
}

/** The engines' own errors carry the statement with all its values, which belong in no log. */
export class DatabaseFault extends Error {
  constructor(
    message: string,
    /** PostgreSQL's five characters for what went wrong. */
    readonly code: unknown,
  ) {
    super(message);
  }
}

function refuse(failure: unknown): never {
  throw failure instanceof Error && "code" in failure ? new DatabaseFault(failure.message, failure.code) : failure;
}

export type Connection = Pick<Database, "query" | "script">;

/** What PGlite and the server client each have to provide. */
export interface Engine extends Connection {
  transaction<Result>(work: (connection: Connection) => Promise<Result>): Promise<Result>;
  close(): Promise<void>;
}

export function databaseOver(engine: Engine): Database {
  const running = new AsyncLocalStorage<{ connection: Connection; open: boolean }>();
  const transaction = () => {
    const found = running.getStore();
    // Work that was started but not awaited may outlive its transaction.
    return found?.open ? found : undefined;
  };
  const connection = () => transaction()?.connection ?? engine;
  return {
    query: <Row>(sql: string, parameters?: readonly Parameter[]) =>
      connection().query<Row>(sql, parameters).catch(refuse),
    script: (sql) => connection().script(sql).catch(refuse),
    transaction: (work) =>
      transaction()
        ? work()
        : engine.transaction(async (own) => {
            const current = { connection: own, open: true };
            try {
              return await running.run(current, work);
            } finally {
              current.open = false;
            }
          }),
    close: () => engine.close(),
  };
}
