/*
 * Connects accounts with the sign-ins of outside providers. The pair of provider and subject is
 * what finds an account; the email is stored for listing and plays no part in the lookup.
 */
import type { Identities } from "../../core/contract/account";
import type { Provider } from "../../core/contract/session";
import { type AccountRow, accountWithId } from "./accounts";
import type { Database } from "./engine/database";

export async function accountOfIdentity(
  database: Database,
  provider: Provider,
  subject: string,
): Promise<AccountRow | undefined> {
  const [found] = await database.query<{ account_id: string }>(
    "select account_id from identities where provider = $1 and subject = $2",
    [provider, subject],
  );
  // An unknown identity gives undefined without a second query.
  return found && accountWithId(database, found.account_id);
}

interface Identity {
  id: string;
  accountId: string;
  provider: Provider;
  subject: string;
  email: string;
}

export async function insertIdentity(database: Database, identity: Identity, now: Date): Promise<void> {
  const { id, accountId, provider, subject, email } = identity;
  // An identity that is linked already stays with its first account, and its email and date stay
  // as they were. Nothing tells the caller which of the two happened.
  await database.query(
    `insert into identities (id, account_id, provider, subject, email, linked_at) values ($1, $2, $3, $4, $5, $6)
     on conflict (provider, subject) do nothing`,
    [id, accountId, provider, subject, email, now],
  );
}

export async function identitiesOf(database: Database, accountId: string): Promise<Identities["identities"]> {
  const rows = await database.query<{ id: string; provider: Provider; email: string; linked_at: Date }>(
    "select id, provider, email, linked_at from identities where account_id = $1 order by linked_at, id",
    [accountId],
  );
  // Takes the database's name for the date out of the row, so that only linkedAt reaches the
  // reader.
  return rows.map(({ linked_at, ...identity }) => ({ ...identity, linkedAt: linked_at.toISOString() }));
}

export async function deleteIdentity(database: Database, accountId: string, id: string): Promise<void> {
  // Both must match: the id of another account's identity deletes nothing.
  await database.query("delete from identities where account_id = $1 and id = $2", [accountId, id]);
}
