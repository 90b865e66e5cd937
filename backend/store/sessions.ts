/*
 * Keeps the sessions of accounts: it stores them, finds the account behind one, moves their expiry
 * and deletes them. The clock is not read here; callers pass the times in, so whether a session
 * still runs depends on the now they give. A session past its time is passed over by openSession,
 * but its row stays until something deletes it.
 */
import type { AccountRow } from "./accounts";
import type { Database } from "./engine/database";

interface SessionRow {
  id: string;
  account_id: string;
  token_hash: string;
  created_at: Date;
  expires_at: Date;
}

export async function insertSession(database: Database, session: SessionRow): Promise<void> {
  await database.query(
    "insert into sessions (id, account_id, token_hash, created_at, expires_at) values ($1, $2, $3, $4, $5)",
    [session.id, session.account_id, session.token_hash, session.created_at, session.expires_at],
  );
}

/**
 * The account's columns keep their names, so id is the account's. The session's own id and expiry
 * come under longer names, or they would collide.
 */
export type OpenSession = AccountRow & { session_id: string; session_expires_at: Date };

/** The account behind a session that still runs, found by the session's id or by the hash of its token. */
export async function openSession(
  database: Database,
  by: "id" | "token_hash",
  value: string,
  now: Date,
): Promise<OpenSession | undefined> {
  // A column name cannot be a parameter, so by is written into the SQL and its type must stay
  // limited to these two names. An expiry equal to now counts as over. A locked account gives no
  // row, though its sessions remain and count again if it is unlocked in time.
  const [found] = await database.query<OpenSession>(
    `select accounts.*, sessions.id as session_id, sessions.expires_at as session_expires_at
     from sessions join accounts on accounts.id = sessions.account_id
     where sessions.${by} = $1 and sessions.expires_at > $2 and not accounts.locked`,
    [value, now],
  );
  return found;
}

/**
 * Writes until as it is given, whether earlier or later than the old expiry. An unknown id changes
 * nothing and raises no error.
 */
export async function prolongSession(database: Database, id: string, until: Date): Promise<void> {
  await database.query("update sessions set expires_at = $2 where id = $1", [id, until]);
}

export async function deleteSession(database: Database, tokenHash: string): Promise<void> {
  await database.query("delete from sessions where token_hash = $1", [tokenHash]);
}

/** Signs an account out everywhere, or everywhere but in one browser. */
export async function deleteSessionsOf(database: Database, accountId: string, exceptId = ""): Promise<void> {
  // exceptId is compared with the session's id, not with the hash of its token.
  await database.query("delete from sessions where account_id = $1 and id <> $2", [accountId, exceptId]);
}
