import type { Database } from "./engine/database";

/**
 * "provider": a browser is at Google or Facebook. "app": an app waits for a browser to sign it in. "mailbox": somebody
 * who is signed in gives access to their mailbox. "login": a login at Google or Facebook waits until its address is proved.
 */
type PendingKind = "provider" | "app" | "mailbox" | "login";

export interface PendingSignIn {
  token_hash: string;
  kind: PendingKind;
  details: unknown;
  account_id: string | null;
  expires_at: Date;
}

export async function insertPending(database: Database, pending: PendingSignIn): Promise<void> {
  await database.query(
    "insert into pending_sign_ins (token_hash, kind, details, account_id, expires_at) values ($1, $2, $3, $4, $5)",
    [pending.token_hash, pending.kind, JSON.stringify(pending.details), pending.account_id, pending.expires_at],
  );
}

export async function findPending(
  database: Database,
  kind: PendingKind,
  tokenHash: string,
  now: Date,
): Promise<PendingSignIn | undefined> {
  const [found] = await database.query<PendingSignIn>(
    "select * from pending_sign_ins where token_hash = $1 and kind = $2 and expires_at > $3",
    [tokenHash, kind, now],
  );
  return found;
}

/** True for the one who ends it; a second one comes too late. */
export async function deletePending(database: Database, tokenHash: string): Promise<boolean> {
  const deleted = await database.query("delete from pending_sign_ins where token_hash = $1 returning 1", [tokenHash]);
  return deleted.length > 0;
}

export async function deletePendingOf(database: Database, accountId: string): Promise<void> {
  await database.query("delete from pending_sign_ins where account_id = $1", [accountId]);
}

export async function grantPending(database: Database, tokenHash: string, accountId: string): Promise<void> {
  await database.query("update pending_sign_ins set account_id = $2 where token_hash = $1", [tokenHash, accountId]);
}
