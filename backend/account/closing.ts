/*
 * Empties or removes the account of the signed-in visitor. Both calls check the typed confirmation
 * before they touch anything, delete the files first, and add their count to that of the other
 * tables. A reset keeps the account and writes an audit line, while a deletion hands over to one
 * transaction and then ends the session.
 */
import { Hono } from "hono";
import { deleteAccountRequestSchema, type Removed, resetRequestSchema } from "../../core/contract/account";
import { deleteFilesFirst } from "../heavy/deleting-files";
import { bodyOf } from "../http/json-body";
import { Refusal } from "../http/refusal";
import { networkOf } from "../http/sender";
import { callOffMeetings } from "../mail/meetings";
import { leaveMailboxes } from "../mailboxes/actions";
import type { Services } from "../services";
import { endSession, signedInVisitor } from "../sign-in/sessions";
import { type AccountRow, deleteAccount } from "../store/accounts";
import { writeAudit } from "../store/audit";
import { deleteMailsTo } from "../store/mails";
import { closeKey } from "../store/owner-keys";
import { deleteWork } from "../store/work";

/** Starting fresh, and leaving for good. */
export function closingCalls(services: Services) {
  const { database } = services;
  return new Hono()
    .post("/account/reset", async (c) => {
      const visitor = await signedInVisitor(services, c);
      // Called only for its check: without the right word it throws, and nothing below has
      // happened yet.
      await bodyOf(c, resetRequestSchema);
      const files = await deleteFilesFirst(database, visitor.owner_key, networkOf(c));
      await callOffMeetings(services, visitor);
      const deleted = await deleteWork(database, visitor.owner_key);
      await writeAudit(database, services.now(), { action: "Own work reset", actor: visitor, target: visitor });
      return c.json({ deleted: { ...deleted, files } });
    })

    .post("/account/delete", async (c) => {
      const visitor = await signedInVisitor(services, c);
      const { email } = await bodyOf(c, deleteAccountRequestSchema);
      if (email.toLowerCase() !== visitor.email.toLowerCase())
        throw new Refusal(400, "Type the email address of this account to delete it.");
      // Outside the transaction below, so files that are gone stay gone even if removing the
      // account fails afterwards.
      const files = await deleteFilesFirst(database, visitor.owner_key, networkOf(c));
      await leaveMailboxes(services, visitor);
      const tables = await removeAccount(services, visitor);
      await endSession(services, c);
      return c.json({ removed: { tables: { ...tables, files } } });
    });
}

/** The account with its sessions, sign-in methods, mail and all work. Only its closed key and lines of the audit log stay. */
export function removeAccount(services: Services, account: AccountRow): Promise<Removed> {
  const { database, now } = services;
  return database.transaction(async () => {
    // Part of the same transaction, so if a later step fails the key is open again and the account
    // is still whole.
    await closeKey(database, account.owner_key, { answer: null }, now());
    await deleteMailsTo(database, account.email);
    // Only now: the account takes its waiting mail with it.
    await callOffMeetings(services, account);
    // Needs the owner key from the row passed in, and its counts are the answer, which the
    // deletion of the account itself does not change.
    const removed = await deleteWork(database, account.owner_key);
    await deleteAccount(database, account.id);
    return removed;
  });
}
