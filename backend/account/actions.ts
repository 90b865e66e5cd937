/*
 * Copies the mailbox actions into a list for the account.
 */
import { mailboxActions } from "../mailboxes/actions";

export const accountActions = [...mailboxActions];
