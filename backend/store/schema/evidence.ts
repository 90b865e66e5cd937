/*
 * Contributes no migrations: the list is empty and creates nothing.
 */
import type { Migration } from "./migration";

export const evidenceSchema: Migration[] = [];
