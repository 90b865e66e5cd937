import type { Migration } from "./migrations";

export const evidenceSchema: Migration[] = [];
