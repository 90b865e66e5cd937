import type { Migration } from "./migration";

export const workspaceSchema: Migration[] = [];
