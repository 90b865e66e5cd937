import type { AccountRow } from "./accounts";
import type { Database } from "./database";

/** The account of a session that still runs. */
export async function accountOfSession(
  database: Database,
  sessionId: string,
  now: Date,
): Promise<AccountRow | undefined> {
  const [account] = await database.query<AccountRow>(
    `select accounts.* from sessions join accounts on accounts.id = sessions.account_id
     where sessions.id = $1 and sessions.expires_at > $2 and not accounts.locked`,
    [sessionId, now],
  );
  return account;
}

export interface SessionRow {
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
