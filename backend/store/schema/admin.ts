import type { Migration } from "./migration";

export const adminSchema: Migration[] = [
  {
    id: "administration-1",
    sql: `
      -- The version of the opportunity features that an administrator gave somebody; null follows the default.
      alter table accounts add column execution_version text;
    `,
  },
  {
    id: "administration-2",
    sql: `
      -- One record for everybody, whose scope is "global", and at most one for an account.
      create table voice_settings (
        scope text primary key,
        account_id text references accounts on delete cascade,
        settings jsonb not null,
        revision integer not null
      );
      create index voice_settings_account on voice_settings (account_id);
    `,
  },
];
