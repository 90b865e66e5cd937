/*
 * Stores the answers given in a change plan and the runs of tailoring. Answers end with their
 * résumé and a run with its document, so the tables of both must exist before this area.
 */
import type { Migration } from "./migration";

/**
 * Answers are keyed by résumé and job, without the owner, so saving again has to replace the row.
 * document_id is unique, so a document has at most one run. When the document's revision is 3 and
 * measured_revision is 2, report and validation describe the text before the last edit.
 */
export const tailoringSchema: Migration[] = [
  {
    id: "tailoring-1",
    sql: `
      -- What somebody answered and chose in the change plan of one job.
      create table tailoring_answers (
        owner_key text not null,
        resume_id text not null references resumes on delete cascade,
        job_id text not null,
        items json not null,
        primary key (resume_id, job_id)
      );
      create index tailoring_answers_owner on tailoring_answers (owner_key);

      -- One run. Its text and its letter stand in the document alone, so that no two edits can pass each other.
      create table tailoring_runs (
        id text primary key,
        owner_key text not null,
        document_id text not null unique references documents on delete cascade,
        -- The posting as it was: it may change or leave the feed.
        job json not null,
        original json not null,
        report json not null,
        validation json not null,
        -- The document's revision that report and validation speak of.
        measured_revision integer not null default 1,
        portrait text,
        has_own_edits boolean not null default false,
        has_own_letter boolean not null default false,
        download_type text,
        completed_at timestamptz
      );
      create index tailoring_runs_owner on tailoring_runs (owner_key);
    `,
  },
];
