/*
 * Turns a stored account row into the plain object that goes out as JSON: the confirmation time
 * shrinks to a yes or no, and the password hash is left out.
 */
import { zmPrefs } from "../../core/access/preferences";
import { ZM_ROLES } from "../../core/access/roles";
import type { Account } from "../../core/contract/session";
import type { AccountRow } from "../store/accounts";

/** An account as its owner's browser sees it. */
export function accountRecord(row: AccountRow): Account {
  return {
    id: row.id,
    email: row.email,
    displayName: row.display_name,
    role: row.role,
    roleLabel: ZM_ROLES[row.role].label,
    ownerKey: row.owner_key,
    preferences: zmPrefs(row.preferences),
    emailConfirmed: row.email_confirmed_at !== null,
    createdAt: row.created_at.toISOString(),
  };
}
