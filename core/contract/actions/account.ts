import type { ActionTable } from "./table";

/** An account's connected mailboxes. */
export const ACCOUNT_ACTIONS = {} satisfies ActionTable;
