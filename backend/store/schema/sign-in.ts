/*
 * Creates what signing in needs to keep: mailed links, counts of tries, identities at providers,
 * sign-ins under way and an audit log, and then adds a column to accounts. Links and identities
 * end with their account by cascade. Audit rows hold plain ids without a foreign key, so they
 * outlast the accounts they speak of.
 */
import type { Migration } from "./migration";

/**
 * Provider and subject are unique together, so one person at a provider leads to one account,
 * while an account may have several identities. A pending sign-in may have no account, and then no
 * cascade reaches it. The tables do not remove a row whose time has passed, so whoever reads a
 * link or a pending sign-in has to compare expires_at.
 */
export const signInSchema: Migration[] = [
  {
    id: "sign-in-1",
    sql: `
      -- Links in mails. Each works once; only a hash of its token is kept.
      create table mailed_links (
        token_hash text primary key,
        account_id text not null references accounts on delete cascade,
        purpose text not null,
        expires_at timestamptz not null
      );

      -- How often something was tried that must not be tried without end.
      create table tries (
        bucket text primary key,
        count integer not null,
        until timestamptz not null
      );

      create table identities (
        id text primary key,
        account_id text not null references accounts on delete cascade,
        provider text not null,
        -- The provider's own name for the person: an address may change hands, this does not.
        subject text not null,
        email text not null,
        linked_at timestamptz not null,
        unique (provider, subject)
      );
      create index identities_account on identities (account_id);

      -- Sign-ins that left for a provider or for an app and have not come back yet.
      create table pending_sign_ins (
        token_hash text primary key,
        kind text not null,
        details jsonb not null,
        account_id text references accounts on delete cascade,
        expires_at timestamptz not null
      );

      -- Names and addresses are read from the accounts, so that they are gone with them.
      create table audit_log (
        id bigint generated always as identity primary key,
        created_at timestamptz not null,
        action text not null,
        actor_id text,
        target_id text,
        target_owner_key text
      );
    `,
  },
  { id: "sign-in-2", sql: "alter table accounts add column sign_up_device text" },
];
