/*
 * The key only_row can only be true, so the table holds at most one row.
 */
import type { Migration } from "./migration";

export const housekeepingSchema: Migration[] = [
  {
    id: "housekeeping-1",
    sql: `create table clock_readings (
      only_row boolean primary key default true check (only_row),
      trusted timestamptz not null,
      since timestamptz not null,
      latest timestamptz not null
    )`,
  },
];
