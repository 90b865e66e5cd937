/*
 * Extends resumes with what the person brought and keeps the outcome of checking it. A résumé has
 * at most one row in resume_checks, so a new check replaces the last one, and earlier scores
 * survive only if they are carried over in history. Recognised texts are keyed by owner and
 * digest, so two owners with the same file each have their own row.
 */
import type { Migration } from "./migration";

/**
 * Later entries alter tables of the first, so the order must stay. In ats-4 the column starts as
 * false for all rows, then the update marks those whose profile is SQL null. That happens once: a
 * check inserted later without a profile is not quick unless the writer sets is_quick.
 */
export const atsSchema: Migration[] = [
  {
    id: "ats-1",
    sql: `
      alter table resumes
        -- Holds nothing yet: it is not shown, and the next new one takes its place.
        add column is_new boolean not null default false,
        -- What the person brought, as last read; checks of documents written from it have texts of their own.
        add column text text not null default '',
        add column file_name text not null default '',
        -- How often the person came back with a PDF made from it.
        add column updates integer not null default 0;

      -- The latest check of a résumé with all that it was made from, and the scores up to it.
      create table resume_checks (
        resume_id text primary key references resumes on delete cascade,
        result jsonb not null,
        profile jsonb,
        raw_text text not null,
        source text not null,
        source_label text,
        source_key text,
        history jsonb not null
      );

      -- The screening version that somebody chose; '' stands for everybody without a choice.
      create table screening_versions (owner_key text primary key, version text not null);
    `,
  },
  {
    id: "ats-2",
    sql: `
      -- What was recognised in a file, so that the same file is not recognised twice.
      create table recognised_texts (
        owner_key text not null,
        sha256 text not null,
        text text not null,
        primary key (owner_key, sha256)
      );
    `,
  },
  {
    id: "ats-3",
    sql: `
      -- The skills that the person counts as their own, whether or not the résumé names them.
      alter table resumes add column own_skills jsonb not null default '[]';
    `,
  },
  {
    id: "ats-4",
    sql: `
      -- Made on the device alone: the full check of the same text is still to come.
      alter table resume_checks add column is_quick boolean not null default false;
      update resume_checks set is_quick = profile is null;
    `,
  },
  {
    id: "ats-5",
    sql: `
      -- The digest of the file that the text was read from; many files of one person have the same name.
      alter table resumes add column file_sha256 text;
    `,
  },
];
