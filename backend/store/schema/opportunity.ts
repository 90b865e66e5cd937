import type { Migration } from "./migration";

export const opportunitySchema: Migration[] = [];
