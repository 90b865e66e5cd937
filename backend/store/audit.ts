/*
 * Writes an entry for each action reported to it and lists the newest with the email addresses
 * that the accounts have now.
 */
import type { AuditEntry } from "../../core/contract/account";
import type { Database } from "./engine/database";

interface Entry {
  /** What happened. "reset" and "failed" in it stand out in the administrators' list. */
  action: string;
  actor: { id: string } | null;
  /**
   * Kept by owner key, which the list still shows when no account has it any more.
   */
  target: { owner_key: string } | null;
}

export async function writeAudit(database: Database, now: Date, { action, actor, target }: Entry): Promise<void> {
  await database.query(
    "insert into audit_log (created_at, action, actor_id, target_owner_key) values ($1, $2, $3, $4)",
    [now, action, actor?.id ?? null, target?.owner_key ?? null],
  );
}

export async function latestAudit(database: Database, most: number): Promise<AuditEntry[]> {
  // Left joins keep entries without an actor or target. The order names audit_log.id because a
  // bare id would mean the text column, where "9" sorts above "10".
  const rows = await database.query<Omit<AuditEntry, "created_at"> & { created_at: Date }>(
    `select audit_log.id::text as id, audit_log.created_at, action, actor.email as actor_email,
       target.email as target_email, target_owner_key
     from audit_log left join accounts as actor on actor.id = actor_id left join accounts as target on target.owner_key = target_owner_key
     order by audit_log.id desc limit $1`,
    [most],
  );
  return rows.map((row) => ({ ...row, created_at: row.created_at.toISOString() }));
}
