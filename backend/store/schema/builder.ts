/*
 * Logs builds per owner under a growing position, so the index on both finds the latest one
 * directly. Readers must expect a null document_id once the document is deleted.
 */
import type { Migration } from "./migration";

export const builderSchema: Migration[] = [
  {
    id: "builder-1",
    sql: `
      -- One press of the builder. It outlives its résumé, so that deleting that does not end the cooldown.
      create table builds (
        position bigint generated always as identity primary key,
        owner_key text not null,
        document_id text references documents on delete set null,
        built_at timestamptz not null
      );
      create index builds_owner on builds (owner_key, position);
      create index builds_document on builds (document_id);
    `,
  },
];
