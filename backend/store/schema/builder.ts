import type { Migration } from "./migration";

export const builderSchema: Migration[] = [];
