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
