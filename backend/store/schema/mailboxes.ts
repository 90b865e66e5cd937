import type { Migration } from "./migration";

export const mailboxesSchema: Migration[] = [];
