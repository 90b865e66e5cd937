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
   * another joins it. Nothing slow belongs inside, no model and no printing: the embedded database serves nobody else
   * meanwhile, and a server ends a transaction that is silent for seconds.
   *
   * Transactions of this process that name the same `queue` begin one after the other.
   */
  transaction<Result>(work: () => Promise<Result>, queue?: string): Promise<Result>;
  /** Awaits `observer` before every query made while `work` runs. What it throws, the query fails with. */
  observed<Result>(observer: Observer, work: () => Result): Result;
  /** Passes every query and every transaction that `work` makes through `wait`. A transaction passes as one. */
  awaited<Result>(wait: Wait, work: () => Result): Result;
  /** Several statements without parameters: for the schema only. */
  script(sql: string): Promise<void>;
  close(): Promise<void>;
}

export type Wait = <Answer>(answer: () => Promise<Answer>) => Promise<Answer>;

export type Observer = (sql: string, parameters: readonly Parameter[]) => Promise<void>;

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

const FOREIGN_KEY_VIOLATION = "23503";

/** True when a write failed because what it belongs to was deleted while the request was under way. */
export const metDeletedRow = (failure: unknown) =>
  failure instanceof DatabaseFault && failure.code === FOREIGN_KEY_VIOLATION;

function refuse(failure: unknown): never {
  throw failure instanceof Error && "code" in failure ? new DatabaseFault(failure.message, failure.code) : failure;
}

export type Connection = Pick<Database, "query" | "script">;

/** What PGlite and the server client each have to provide. */
interface Engine extends Connection {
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
  const begin = <Result>(work: () => Promise<Result>) =>
    engine.transaction(async (own) => {
      const current = { connection: own, open: true };
      try {
        return await running.run(current, work);
      } finally {
        current.open = false;
      }
    });
  const inQueue = queues();
  const observers = new AsyncLocalStorage<Observer>();
  const waits = new AsyncLocalStorage<Wait>();
  const waitFor: Wait = (answer) => {
    const wait = transaction() ? undefined : waits.getStore();
    return wait ? wait(answer) : answer();
  };
  return {
    async query<Row>(sql: string, parameters?: readonly Parameter[]) {
      const observer = observers.getStore();
      if (observer) await observer(sql, parameters ?? []);
      return waitFor(() => connection().query<Row>(sql, parameters).catch(refuse));
    },
    observed: (observer, work) => observers.run(observer, work),
    awaited: (wait, work) => waits.run(wait, work),
    script: (sql) => connection().script(sql).catch(refuse),
    transaction: (work, queue) => {
      if (transaction()) return work();
      return waitFor(() => (queue === undefined ? begin(work) : inQueue(queue, () => begin(work))));
    },
    close: () => engine.close(),
  };
}

function queues() {
  const lastOf = new Map<string, Promise<unknown>>();
  return <Result>(name: string, work: () => Promise<Result>): Promise<Result> => {
    const result = (lastOf.get(name) ?? Promise.resolve()).then(work, work);
    lastOf.set(name, result);
    return result.finally(() => lastOf.get(name) === result && lastOf.delete(name));
  };
}
