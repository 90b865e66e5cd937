/*
 * Stores the mailboxes of an account and their connection status. Connecting inserts a row or
 * revives the one for the same address, and later changes go through a partial update. Reads hide
 * WITHDRAWN rows, yet such a row remains and can be connected again under its old id.
 */
import type { MailProviderId } from "../../core/contract/mailboxes";
import type { Database } from "./engine/database";

export interface MailboxRow {
  id: string;
  account_id: string;
  provider: MailProviderId;
  email: string;
  /** DISCONNECTED: the provider has not confirmed yet that access ended. WITHDRAWN: it has. */
  status: "CONNECTED" | "REAUTH_REQUIRED" | "DISCONNECTED" | "WITHDRAWN";
  granted_scopes: string[];
  is_monitored: boolean;
}

/** Gives its id. A mailbox that is connected again keeps it, and with it its threads. */
export async function connectMailbox(
  database: Database,
  mailbox: Omit<MailboxRow, "status">,
  now: Date,
): Promise<string> {
  // Addresses are compared in lower case, so "Ann@…" and "ann@…" are one mailbox at the same
  // account and provider. On a conflict the row keeps its id and first spelling, and the id given
  // back is the stored one, not the one passed in.
  const [connected] = await database.query<{ id: string }>(
    `insert into mailboxes (id, account_id, provider, email, status, granted_scopes, is_monitored, connected_at)
     values ($1, $2, $3, $4, 'CONNECTED', $5, $6, $7)
     on conflict (account_id, provider, lower(email)) do update set status = excluded.status,
       granted_scopes = excluded.granted_scopes, is_monitored = excluded.is_monitored,
       connected_at = excluded.connected_at
     returning id`,
    [
      mailbox.id,
      mailbox.account_id,
      mailbox.provider,
      mailbox.email,
      mailbox.granted_scopes,
      mailbox.is_monitored,
      now,
    ],
  );
  return connected?.id ?? mailbox.id;
}

export function mailboxesOf(database: Database, accountId: string): Promise<MailboxRow[]> {
  return database.query(
    "select * from mailboxes where account_id = $1 and status <> 'WITHDRAWN' order by connected_at, id",
    [accountId],
  );
}

export async function findMailbox(database: Database, accountId: string, id: string): Promise<MailboxRow | undefined> {
  const [found] = await database.query<MailboxRow>(
    "select * from mailboxes where account_id = $1 and id = $2 and status <> 'WITHDRAWN'",
    [accountId, id],
  );
  return found;
}

/**
 * A field left out becomes null, and coalesce then keeps the stored value; false is not null, so
 * it does switch monitoring off. The account is not checked here, so look the mailbox up by
 * account first.
 */
export async function updateMailbox(
  database: Database,
  id: string,
  { status, is_monitored }: Partial<Pick<MailboxRow, "status" | "is_monitored">>,
): Promise<void> {
  await database.query(
    "update mailboxes set status = coalesce($2, status), is_monitored = coalesce($3, is_monitored) where id = $1",
    [id, status ?? null, is_monitored ?? null],
  );
}
