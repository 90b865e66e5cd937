import type { Migration } from "./migrations";

export const mailboxesSchema: Migration[] = [];
