import type { Migration } from "./migration";

export const adminSchema: Migration[] = [
  {
    id: "administration-1",
    sql: `
      -- The version of the opportunity features that an administrator gave somebody; null follows the default.
      alter table accounts add column execution_version text;
    `,
  },
];
