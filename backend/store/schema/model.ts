import type { Migration } from "./migrations";

export const modelSchema: Migration[] = [];
