import type { Role } from "../../core/access/roles";
import type { Database } from "./engine/database";

/** An account as stored; what the person's browser gets to see is `Account` of the contract. */
export interface AccountRow {
  id: string;
  email: string;
  display_name: string;
  role: Role;
  owner_key: string;
  password_hash: string | null;
  /** A hash of the key of the device on which the first password was typed. */
  sign_up_device: string | null;
  preferences: Record<string, unknown>;
  email_confirmed_at: Date | null;
  locked: boolean;
  /** Null follows the default. */
  execution_version: "v2" | "v3" | null;
  created_at: Date;
}

/** Stores an account, or gives nothing when its address has one already. */
export async function insertAccount(
  database: Database,
  account: Omit<AccountRow, "locked" | "execution_version" | "sign_up_device"> &
    Partial<Pick<AccountRow, "sign_up_device">>,
): Promise<AccountRow | undefined> {
  const [stored] = await database.query<AccountRow>(
    `insert into accounts
       (id, email, display_name, role, owner_key, password_hash, preferences, email_confirmed_at, created_at,
        sign_up_device)
     values ($1, $2, $3, $4, $5, $6, $7, $8, $9, $10) on conflict do nothing returning *`,
    [
      account.id,
      account.email,
      account.display_name,
      account.role,
      account.owner_key,
      account.password_hash,
      JSON.stringify(account.preferences),
      account.email_confirmed_at,
      account.created_at,
      account.sign_up_device ?? null,
    ],
  );
  return stored;
}

export async function accountWithId(database: Database, id: string): Promise<AccountRow | undefined> {
  const [found] = await database.query<AccountRow>("select * from accounts where id = $1", [id]);
  return found;
}

export function accountsWithIds(database: Database, ids: readonly string[]): Promise<AccountRow[]> {
  return database.query<AccountRow>("select * from accounts where id = any($1)", [ids]);
}

export async function accountWithEmail(database: Database, email: string): Promise<AccountRow | undefined> {
  const [found] = await database.query<AccountRow>("select * from accounts where lower(email) = lower($1)", [email]);
  return found;
}

type Changeable = "display_name" | "role" | "password_hash" | "email_confirmed_at" | "execution_version";
type Changes = Partial<Pick<AccountRow, Changeable>>;

/** Changes the named fields and gives the account as it is now. */
export async function updateAccount(database: Database, id: string, changes: Changes): Promise<AccountRow> {
  // The field names are those of the type above, never a caller's text.
  const fields = Object.keys(changes).map((field, at) => `${field} = $${at + 2}`);
  const [changed] = await database.query<AccountRow>(
    `update accounts set ${fields.join(", ")} where id = $1 returning *`,
    [id, ...Object.values(changes)],
  );
  if (!changed) throw new Error("The account is gone.");
  return changed;
}

export async function deleteAccount(database: Database, id: string): Promise<void> {
  await database.query("delete from accounts where id = $1", [id]);
}

/** Lays the changed preferences over the stored ones, also when two changes come at once. */
export async function mergePreferences(
  database: Database,
  id: string,
  changed: Record<string, unknown>,
): Promise<AccountRow["preferences"]> {
  const [account] = await database.query<Pick<AccountRow, "preferences">>(
    "update accounts set preferences = preferences || $2::jsonb where id = $1 returning preferences",
    [id, JSON.stringify(changed)],
  );
  return account?.preferences ?? {};
}

/** Finds by name, address or key, newest first. */
export function searchAccounts(database: Database, text: string, most: number): Promise<AccountRow[]> {
  return database.query<AccountRow>(
    `select * from accounts
     where strpos(lower(display_name), lower($1)) > 0 or strpos(lower(email), lower($1)) > 0 or owner_key = $1
     order by created_at desc, id limit $2`,
    [text, most],
  );
}
