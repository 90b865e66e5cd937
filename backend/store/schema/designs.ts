/*
 * Keeps designs per owner, with place giving a steady order even when created_at is equal. No
 * reference leads to resumes, so deleting a résumé leaves them.
 */
import type { Migration } from "./migration";

export const designsSchema: Migration[] = [
  {
    id: "designs-1",
    sql: `
      -- Generated designs. They are the owner's, for every résumé; a document that wears one holds its own copy.
      create table designs (
        id text primary key,
        place bigint generated always as identity,
        owner_key text not null,
        design jsonb not null,
        created_at timestamptz not null
      );
      create index designs_owner on designs (owner_key, place);
    `,
  },
];
