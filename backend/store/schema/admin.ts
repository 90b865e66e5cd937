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
  {
    id: "administration-3",
    sql: `
      -- Films and pictures beside the job list. The hash is that of the one address that takes the file's bytes.
      create table promo_files (
        id text primary key,
        mime text not null,
        bytes integer not null,
        upload_hash text unique,
        is_whole boolean not null default false,
        created_at timestamptz not null
      );
      create table promo_file_parts (
        file_id text not null references promo_files on delete cascade,
        part integer not null,
        content bytea not null,
        primary key (file_id, part)
      );
      alter table promo_file_parts alter column content set storage external;
    `,
  },
];
