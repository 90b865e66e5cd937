/*
 * Stores the documents written from a résumé and the uploaded originals with their page images.
 * Deleting a résumé removes its documents and originals, and an original takes its pages with it;
 * rows without a resume_id are untouched by that. Since an original is unique per owner and
 * digest, a second upload of the same file has to reuse the existing row, which can belong to one
 * résumé only.
 */
import type { Migration } from "./migration";

/**
 * The second entry reshapes a table that may already hold rows, which is why its new not null
 * columns carry defaults. Turning content into json keeps key order from then on; what was stored
 * as jsonb before has already lost it. A score speaks for the present text only while ats_revision
 * equals revision: with revision 3 and ats_revision 2 it belongs to the text before the last
 * change. Code that saves a person's first change must put the old content into as_written in the
 * same step, or the writer's version is gone. Json has no equality operator, so these columns
 * cannot be compared with = or distinct.
 */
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
  {
    id: "documents-2",
    sql: `
      -- json, not jsonb: a résumé comes back with its keys in the order they were sent.
      alter table documents
        alter column content type json,
        -- Null for what the builder made outside an evidence.
        alter column resume_id drop not null,
        -- Tells apart those of the same moment.
        add column position bigint generated always as identity,
        add column language text not null default 'en',
        -- The card of a case study, the job of a tailored résumé: a document supersedes only its like.
        add column subject text not null default '',
        add column superseded_at timestamptz,
        -- A digest of all that it was written from.
        add column fingerprint text,
        add column revision integer not null default 1,
        add column html text,
        add column quality json not null default '{}',
        add column evidence_ids json not null default '[]',
        add column blocked json not null default '[]',
        add column change_log json not null default '[]',
        add column changes integer not null default 0,
        add column changes_needing_you integer not null default 0,
        -- The latest score in our own check, the revision that it belongs to, and the score before.
        add column ats_score integer,
        add column ats_revision integer,
        add column prev_score integer,
        -- The version to go back to when a change made it worse.
        add column baseline json,
        add column job json,
        add column cover_letter json;
      create index documents_resume on documents (resume_id);
    `,
  },
  {
    id: "documents-as-written",
    sql: `
      alter table documents
        -- The content as the writer left it: what differs from it is the person's own. Null until the first change.
        add column as_written json,
        -- Pairs of a plain text and what a model made of it.
        add column wordings json not null default '[]';
    `,
  },
];
