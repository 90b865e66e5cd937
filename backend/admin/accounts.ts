/*
 * Serves the administrators' calls on other people's accounts: search, role change, reset of work,
 * deletion and the audit list. Every call first checks the session for the capability it needs,
 * and those that name an account then fetch its row. Changes of role also pass through one shared
 * turn, in which the actor's right is checked again. Files and mailboxes are dealt with outside
 * the database transaction, while the audit entry is written in the same step as the change it
 * tells of.
 */
import { type Context, Hono } from "hono";
import { type Capability, ZM_ROLES, zmAssignableRoles, zmCan } from "../../core/access/roles";
import {
  type AdminAccount,
  adminDeleteRequestSchema,
  adminResetRequestSchema,
  adminRoleRequestSchema,
} from "../../core/contract/account";
import { removeAccount } from "../account/closing";
import { deleteFilesFirst } from "../heavy/deleting-files";
import { bodyOf } from "../http/json-body";
import { Refusal } from "../http/refusal";
import { networkOf } from "../http/sender";
import { callOffMeetings } from "../mail/meetings";
import { leaveMailboxes } from "../mailboxes/actions";
import type { Services } from "../services";
import { mailLetter } from "../sign-in/mailed-links";
import { signedInVisitor } from "../sign-in/sessions";
import { type AccountRow, accountWithId, searchAccounts, updateAccount } from "../store/accounts";
import { latestAudit, writeAudit } from "../store/audit";
import type { Database } from "../store/engine/database";
import { inTurn } from "../store/engine/in-turn";
import type { OpenSession } from "../store/sessions";
import { deleteWork } from "../store/work";

const MOST_ACCOUNTS = 100;
const MOST_AUDIT_ENTRIES = 120;

/** What administrators do with other people's accounts. Each act that changes something is written down with it. */
export function adminCalls(services: Services) {
  const { database, now } = services;

  // Gives the session back, so that the calls which change something can use it as the actor of
  // their audit entry. Each call names its own capability, because reading accounts, reading the
  // audit and handing out roles are separate rights.
  async function administrator(c: Context, capability: Capability): Promise<OpenSession> {
    const visitor = await signedInVisitor(services, c);
    if (!zmCan(visitor.role, capability)) throw administratorsOnly();
    return visitor;
  }

  /** One after the other: of two administrators who take each other's rights at once, one keeps them. */
  const inAdministratorsTurn = <Result>(actor: OpenSession, work: () => Promise<Result>) =>
    inTurn(database, "administrators", async () => {
      // The session was read before the wait for the turn, so its role may be out of date. If A
      // and B both make the other a user, and A comes first, then B's fresh row has lost
      // `admin.roles` when B's turn comes: B is refused with 403 and A stays an administrator.
      const current = await accountWithId(database, actor.id);
      if (!current || !zmCan(current.role, "admin.roles")) throw administratorsOnly();
      return work();
    });

  return new Hono()
    .get("/admin/accounts", async (c) => {
      await administrator(c, "admin.accounts");
      const found = await searchAccounts(database, (c.req.query("q") ?? "").trim(), MOST_ACCOUNTS);
      return c.json({ accounts: found.map(adminRecord) });
    })

    .post("/admin/role", async (c) => {
      const actor = await administrator(c, "admin.roles");
      const { accountId, role } = await bodyOf(c, adminRoleRequestSchema);
      const target = await accountNamed(database, accountId);
      // Together with the turn below, this keeps the last administrator in office: nobody can step
      // down here, and whoever takes the right from another must still hold it.
      if (target.id === actor.id) throw new Refusal(400, "Your own role cannot be changed here.");
      if (!zmAssignableRoles(actor.role).includes(role)) throw new Refusal(403, "You cannot hand out this role.");
      await inAdministratorsTurn(actor, async () => {
        await updateAccount(database, target.id, { role });
        const [from, to] = [ZM_ROLES[target.role].label, ZM_ROLES[role].label];
        await writeAudit(database, now(), { action: `Role changed from ${from} to ${to}`, actor, target });
      });
      return c.json({});
    })

    .post("/admin/reset", async (c) => {
      const actor = await administrator(c, "admin.reset_any");
      const target = await accountNamed(database, (await bodyOf(c, adminResetRequestSchema)).accountId);
      // Administrators may reset their own work here, whereas changing one's own role or deleting
      // one's own account is refused.
      if (target.role === "admin" && target.id !== actor.id)
        throw new Refusal(403, "Another administrator's work cannot be reset.");
      const files = await deleteFilesFirst(services.database, target.owner_key, networkOf(c));
      // The audit entry, the meetings and the deletion share one transaction, so a failure in one
      // of them leaves no entry about a reset that did not happen. The files went before it, and
      // their count joins those of the tables in the reply.
      const deleted = await database.transaction(async () => {
        await writeAudit(database, now(), { action: "Work reset", actor, target });
        await callOffMeetings(services, target);
        return deleteWork(database, target.owner_key);
      });
      return c.json({ deleted: { ...deleted, files } });
    })

    .post("/admin/delete-account", async (c) => {
      const actor = await administrator(c, "admin.roles");
      const target = await accountNamed(database, (await bodyOf(c, adminDeleteRequestSchema)).accountId);
      if (target.id === actor.id) throw new Refusal(400, "Close your own account from your account page.");
      // Files and mailboxes take their time. An administrator loses the right to do the same to this one before that.
      await inAdministratorsTurn(actor, () => updateAccount(database, target.id, { role: "user" }));
      // From here on the account is an ordinary user's. If the files or the mailboxes fail, its
      // row is still there under the same id, so the deletion can be asked for again.
      const files = await deleteFilesFirst(services.database, target.owner_key, networkOf(c));
      await leaveMailboxes(services, target);
      const tables = await database.transaction(async () => {
        // Written before the removal, while the account still exists, and in the same transaction:
        // entry, removal and letter are kept together or not at all.
        await writeAudit(database, now(), { action: "Account deleted", actor, target });
        const removed = await removeAccount(services, target);
        // Only now: the account takes its waiting mail with it.
        await mailLetter(services, target, "accountDeleted");
        return removed;
      });
      // Tables that lost nothing are left out. Counts of 2 and 0 from two tables, with 3 files,
      // are answered as the first table with 2 and `files` with 3.
      const removed = Object.entries({ ...tables, files }).filter(([, count]) => count > 0);
      return c.json({ removed: { tables: Object.fromEntries(removed) } });
    })

    .get("/admin/audit", async (c) => {
      await administrator(c, "admin.audit");
      return c.json({ entries: await latestAudit(database, MOST_AUDIT_ENTRIES) });
    });
}

const administratorsOnly = () => new Refusal(403, "Only administrators can do that.");

/** The account that an administrator chose from a list, which may be older than its deletion. */
export async function accountNamed(database: Database, id: string): Promise<AccountRow> {
  // Turns an empty result into a 404, so callers get a row without checking for null themselves.
  const account = await accountWithId(database, id);
  if (!account) throw new Refusal(404, "This account does not exist any more.");
  return account;
}

/**
 * Copied field by field, so that a column added to the row does not reach the page by itself. Of
 * the password hash, the page learns only whether there is none.
 */
function adminRecord(row: AccountRow): AdminAccount {
  return {
    id: row.id,
    email: row.email,
    displayName: row.display_name,
    ownerKey: row.owner_key,
    role: row.role,
    emailConfirmed: row.email_confirmed_at !== null,
    locked: row.locked,
    mustSetPassword: row.password_hash === null,
  };
}
