/*
 * Creates what signing in rests on: accounts, their sessions, the keys that were absorbed into
 * accounts, and named values of the installation. Deleting an account takes its sessions along,
 * but claimed_owner_keys has no reference to accounts, so a claimed key stays on record.
 */
import type { Migration } from "./migration";

/**
 * The second entry alters a table of the first, so their order counts. Uniqueness is on
 * lower(email): an address that differs from a stored one only in capitals is refused, and a
 * lookup has to compare lower(email) to use that index. A null password_hash is allowed, so
 * password checks must expect it.
 */
export const accountsSchema: Migration[] = [
  {
    id: "accounts-1",
    sql: `
      create table accounts (
        id text primary key,
        email text not null,
        display_name text not null,
        role text not null default 'user',
        owner_key text not null unique,
        password_hash text,
        preferences jsonb not null default '{}',
        email_confirmed_at timestamptz,
        locked boolean not null default false,
        created_at timestamptz not null
      );
      create unique index accounts_email on accounts (lower(email));

      create table sessions (
        id text primary key,
        account_id text not null references accounts on delete cascade,
        token_hash text not null unique,
        created_at timestamptz not null,
        expires_at timestamptz not null
      );
      create index sessions_account on sessions (account_id);

      -- Anonymous keys whose work went into an account: they open nothing any more.
      create table claimed_owner_keys (
        owner_key text primary key,
        claimed_at timestamptz not null
      );

      -- Random values this installation made for itself.
      create table secrets (name text primary key, value text not null);
    `,
  },
  {
    id: "accounts-2",
    sql: `
      -- What the person answered when the work met a saved résumé; null when there was nothing to ask.
      alter table claimed_owner_keys add column answer text;
    `,
  },
];
