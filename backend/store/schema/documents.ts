import type { Migration } from "./migration";

export const documentsSchema: Migration[] = [
  {
    id: "documents-1",
    sql: `
      -- What was written from a résumé's confirmed facts, the résumés themselves included.
      create table documents (
        id text primary key,
        owner_key text not null,
        resume_id text not null references resumes on delete cascade,
        kind text not null,
        title text not null,
        content jsonb not null,
        created_at timestamptz not null
      );
      create index documents_owner on documents (owner_key, created_at);

      -- An uploaded original: what it looks like. The same file twice is one original.
      create table originals (
        id text primary key,
        owner_key text not null,
        resume_id text references resumes on delete cascade,
        sha256 text not null,
        filename text not null,
        transcript text not null,
        design jsonb not null,
        photo text,
        created_at timestamptz not null,
        unique (owner_key, sha256)
      );
      create table original_pages (
        original_id text not null references originals on delete cascade,
        page integer not null,
        jpeg bytea not null,
        primary key (original_id, page)
      );
      alter table original_pages alter column jpeg set storage external;
    `,
  },
];
