import type { Role } from "../../core/access/roles";
import type { Database } from "./database";

/** An account as stored; what the person's browser gets to see is `Account` of the contract. */
export interface AccountRow {
  id: string;
  email: string;
  display_name: string;
  role: Role;
  owner_key: string;
  password_hash: string | null;
  preferences: Record<string, unknown>;
  email_confirmed_at: Date | null;
  locked: boolean;
  created_at: Date;
}

/** True for the key of an account, and for an anonymous key whose work went into one. */
export async function keyNeedsSignIn(database: Database, ownerKey: string): Promise<boolean> {
  const found = await database.query(
    "select 1 from accounts where owner_key = $1 union all select 1 from claimed_owner_keys where owner_key = $1",
    [ownerKey],
  );
  return found.length > 0;
}

/** Stores an account, or gives nothing when its address has one already. */
export async function insertAccount(
  database: Database,
  account: Omit<AccountRow, "locked" | "preferences">,
): Promise<AccountRow | undefined> {
  const [stored] = await database.query<AccountRow>(
    `insert into accounts (id, email, display_name, role, owner_key, password_hash, email_confirmed_at, created_at)
     values ($1, $2, $3, $4, $5, $6, $7, $8) on conflict do nothing returning *`,
    [
      account.id,
      account.email,
      account.display_name,
      account.role,
      account.owner_key,
      account.password_hash,
      account.email_confirmed_at,
      account.created_at,
    ],
  );
  return stored;
}
