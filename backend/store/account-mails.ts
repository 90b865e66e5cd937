import type { AccountRow } from "./accounts";
import type { Database } from "./engine/database";

/** Remembers that a document was written for an account; anonymous work has nobody to write to. */
export async function noteDocumentReady(database: Database, ownerKey: string, now: Date): Promise<void> {
  await database.query("update accounts set documents_ready_at = $2 where owner_key = $1", [ownerKey, now]);
}

/** The accounts whose last new document was written before a time, once each; not those that have deleted it again. */
export async function takeReadyAccounts(database: Database, before: Date): Promise<AccountRow[]> {
  const accounts = await database.query<AccountRow & { has_documents: boolean }>(
    `update accounts set documents_ready_at = null where documents_ready_at < $1
     returning *, exists (select from documents where owner_key = accounts.owner_key) as has_documents`,
    [before],
  );
  return accounts.filter(({ has_documents }) => has_documents);
}

/** The accounts that want advice and have had none since a time. `advice_count` includes the piece they get now. */
export function takeAdvisedAccounts(
  database: Database,
  { most, since, now }: { most: number; since: Date; now: Date },
): Promise<(AccountRow & { advice_count: number })[]> {
  return database.query(
    `update accounts set advice_count = advice_count + 1, advised_at = $3
     where preferences ->> 'emailTips' = 'true' and email_confirmed_at is not null and not locked
       and advice_count < $1 and (advised_at is null or advised_at < $2)
     returning *`,
    [most, since, now],
  );
}
