import type { Migration } from "./migrations";

export const builderSchema: Migration[] = [];
