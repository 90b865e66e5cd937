import type { Migration } from "./migrations";

export const opportunitySchema: Migration[] = [];
