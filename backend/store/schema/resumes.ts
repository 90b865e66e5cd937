/*
 * Creates the table of résumés, with the rule about the one in work held by an index.
 */
import type { Migration } from "./migration";

/**
 * The partial index bars a second row in work for an owner, but not having none. A switch must
 * therefore clear the old row before it sets the new one.
 */
export const resumesSchema: Migration[] = [
  {
    id: "resumes-1",
    sql: `
      -- A saved résumé and an evidence are one record. Exactly one of an owner's is in work.
      create table resumes (
        id text primary key,
        owner_key text not null,
        in_work boolean not null default false,
        created_at timestamptz not null
      );
      create index resumes_owner on resumes (owner_key, created_at);
      create unique index resumes_in_work on resumes (owner_key) where in_work;
    `,
  },
];
