import type { Migration } from "./migration";

export const modelSchema: Migration[] = [];
