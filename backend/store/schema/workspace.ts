import type { Migration } from "./migrations";

export const workspaceSchema: Migration[] = [];
