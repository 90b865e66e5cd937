/*
 * Turns the claimed keys into a general list of closed ones and gives writers a way to be refused
 * once a key is on it. The rename needs the table from the accounts schema, whose rows stay
 * closed.
 */
import type { Migration } from "./migration";

/**
 * Two writers of one key can both hold the shared lock, and it is released by itself when their
 * transaction ends. While a closer holds it alone, the attempt returns false and control falls
 * through to the exception, just as for a key already listed, so ZK001 does not tell the two
 * apart. The trigger function reads new.owner_key and fits only tables with that column.
 */
export const closedKeysSchema: Migration[] = [
  {
    id: "closed-keys-1",
    sql: `
      -- Keys that open nothing any more: their work went into an account, or their account was closed.
      alter table claimed_owner_keys rename to closed_owner_keys;
      alter table closed_owner_keys rename column claimed_at to closed_at;

      -- Writers share this lock of a key, and whoever closes the key takes it alone. The owner's turn is another one.
      create function lock_of_key(key text) returns bigint language sql immutable as $$
        select hashtextextended(key, 1)
      $$;

      -- Fails for a key that is closed or being closed; else nobody can close it before this transaction ends.
      -- It never waits: a writer may hold rows that the closer is about to delete.
      create function hold_key_open(key text) returns void language plpgsql as $$
      begin
        if pg_try_advisory_xact_lock_shared(lock_of_key(key)) then
          -- A statement of its own, so that it sees a closing that ended a moment ago.
          if not exists (select from closed_owner_keys where owner_key = key) then return; end if;
        end if;
        raise exception 'This owner key is closed.' using errcode = 'ZK001';
      end $$;

      create function refuse_closed_key() returns trigger language plpgsql as $$
      begin
        perform hold_key_open(new.owner_key);
        return new;
      end $$;
    `,
  },
  {
    id: "closed-keys-2",
    sql: `
      -- When an owner last deleted everything, for requests that were under way. No work, so "key" and not "owner_key".
      create table deleted_works (key text primary key, deleted_at timestamptz not null);
    `,
  },
];
