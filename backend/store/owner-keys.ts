import { AsyncLocalStorage } from "node:async_hooks";
import type { ResumeAnswer } from "../../core/contract/session";
import { type Database, DatabaseFault } from "./engine/database";
import { inTurn } from "./engine/in-turn";

/** What `hold_key_open` of the schema fails with. */
const CLOSED_KEY_CODE = "ZK001";
const DELETED_WORK_CODE = "ZK002";

interface Closing {
  /** What the person chose for anonymous work; null when there was nothing to ask, and for an account's key. */
  answer: ResumeAnswer | null;
}

/**
 * From now on the key opens nothing, and the database takes no row for it. Waits for writes that have begun, so call
 * it first in the transaction that deletes or moves the work: then there is none that comes too late to be seen.
 */
export function closeKey(database: Database, ownerKey: string, { answer }: Closing, now: Date): Promise<void> {
  return database.transaction(async () => {
    await database.query("select pg_advisory_xact_lock(lock_of_key($1))", [ownerKey]);
    await database.query(
      "insert into closed_owner_keys (owner_key, answer, closed_at) values ($1, $2, $3) on conflict do nothing",
      [ownerKey, answer, now],
    );
  });
}

export async function closingOf(database: Database, ownerKey: string): Promise<Closing | undefined> {
  const [closing] = await database.query<Closing>("select answer from closed_owner_keys where owner_key = $1", [
    ownerKey,
  ]);
  return closing;
}

/** True when a write failed because its owner's key was closed while the request was under way. */
export const metClosedKey = (failure: unknown) => failure instanceof DatabaseFault && failure.code === CLOSED_KEY_CODE;

/** A request, with what it began on. */
interface Begun {
  ownerKey: string;
  deletedAt: number | undefined;
  /** Connections that were opened in it live on, and must not bind later requests to it. */
  isUnderWay: boolean;
}

const requests = new AsyncLocalStorage<Begun>();

async function lastDeletion(database: Database, ownerKey: string): Promise<number | undefined> {
  const [last] = await database.query<{ deleted_at: Date }>("select deleted_at from deleted_works where key = $1", [
    ownerKey,
  ]);
  return last?.deleted_at.getTime();
}

/** To be called in the transaction that deletes everything. */
export async function noteDeletion(database: Database, ownerKey: string): Promise<void> {
  await database.query(
    `insert into deleted_works (key, deleted_at) values ($1, clock_timestamp())
     on conflict (key) do update set deleted_at = excluded.deleted_at`,
    [ownerKey],
  );
}

/** True when the owner deleted everything while the request that wanted to store something was under way. */
export const metDeletedWork = (failure: unknown) =>
  failure instanceof DatabaseFault && failure.code === DELETED_WORK_CODE;

/** Runs a request's work. What it makes of things that its owner deletes meanwhile is refused by `inOwnersTurn`. */
export async function onWorkAsItIs<Result>(
  database: Database,
  ownerKey: string,
  work: () => Promise<Result> | Result,
): Promise<Result> {
  const request: Begun = { ownerKey, deletedAt: await lastDeletion(database, ownerKey), isUnderWay: true };
  try {
    return await requests.run(request, work);
  } finally {
    request.isUnderWay = false;
  }
}

/** For changes that build on what an owner has: one after the other, and never on work that has left meanwhile. */
export function inOwnersTurn<Result>(
  database: Database,
  ownerKey: string,
  work: () => Promise<Result>,
): Promise<Result> {
  return inTurn(database, ownerKey, async () => {
    await database.query("select hold_key_open($1)", [ownerKey]);
    const request = requests.getStore();
    if (request?.isUnderWay && request.ownerKey === ownerKey) {
      const deletedAt = await lastDeletion(database, ownerKey);
      if (deletedAt !== undefined && deletedAt !== request.deletedAt)
        throw new DatabaseFault("This owner's work was deleted.", DELETED_WORK_CODE);
    }
    return work();
  });
}

export async function isAccountKey(database: Database, ownerKey: string): Promise<boolean> {
  return (await database.query("select 1 from accounts where owner_key = $1", [ownerKey])).length > 0;
}

/** True for the key of an account, and for a closed one. */
export async function keyNeedsSignIn(database: Database, ownerKey: string): Promise<boolean> {
  const found = await database.query(
    "select from accounts where owner_key = $1 union all select from closed_owner_keys where owner_key = $1",
    [ownerKey],
  );
  return found.length > 0;
}
