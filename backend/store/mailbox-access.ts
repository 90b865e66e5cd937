import type { Database } from "./engine/database";

/** What opens a mailbox at its provider, encrypted. It stands apart, so that no list of mailboxes ever carries it. */
export async function findAccess(database: Database, mailboxId: string): Promise<Uint8Array | undefined> {
  const [found] = await database.query<{ content: Uint8Array }>(
    "select content from mailbox_access where mailbox_id = $1",
    [mailboxId],
  );
  return found?.content;
}

export async function keepAccess(database: Database, mailboxId: string, content: Uint8Array): Promise<void> {
  await database.query(
    `insert into mailbox_access (mailbox_id, content) values ($1, $2)
     on conflict (mailbox_id) do update set content = excluded.content`,
    [mailboxId, content],
  );
}

/** False when another one stands there by now, or none. */
export async function renewAccess(
  database: Database,
  mailboxId: string,
  old: Uint8Array,
  content: Uint8Array,
): Promise<boolean> {
  const renewed = await database.query(
    "update mailbox_access set content = $3 where mailbox_id = $1 and content = $2 returning 1",
    [mailboxId, old, content],
  );
  return renewed.length > 0;
}

export async function forgetAccess(database: Database, mailboxId: string): Promise<void> {
  await database.query("delete from mailbox_access where mailbox_id = $1", [mailboxId]);
}

/** The provider takes this one no more: the person has to sign in again, unless they have done so meanwhile. */
export async function accessEnded(database: Database, mailboxId: string, ended: Uint8Array): Promise<void> {
  await database.query(
    `with gone as (delete from mailbox_access where mailbox_id = $1 and content = $2 returning mailbox_id)
     update mailboxes set status = 'REAUTH_REQUIRED' from gone where id = mailbox_id and status = 'CONNECTED'`,
    [mailboxId, ended],
  );
}

/**
 * A mailbox that was connected to what stands in for its provider opens nothing at the provider itself, nor the other way
 * round. So whoever has such a one signs in again once the settings have changed.
 */
export async function matchAccess(database: Database, realProviders: readonly string[]): Promise<void> {
  await database.query(
    `update mailboxes set status = 'REAUTH_REQUIRED' where status = 'CONNECTED'
       and (provider = any($1)) <> exists (select from mailbox_access where mailbox_id = mailboxes.id)`,
    [realProviders],
  );
}
