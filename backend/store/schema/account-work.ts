import type { Migration } from "./migration";

/** What a signed-in person keeps besides their résumés. */
export const accountWorkSchema: Migration[] = [
  {
    id: "account-work-1",
    sql: `
      create table files (
        id text primary key,
        owner_key text not null,
        filename text not null,
        mime text not null,
        kind text not null,
        bytes integer not null,
        sha256 text not null,
        created_at timestamptz not null,
        unique (owner_key, kind, sha256)
      );
      create table file_parts (
        file_id text not null references files on delete cascade,
        part integer not null,
        content bytea not null,
        primary key (file_id, part)
      );
      alter table file_parts alter column content set storage external;

      create table job_pick_rounds (
        id text primary key,
        owner_key text not null,
        resume_id text references resumes on delete cascade,
        title text not null,
        place text not null,
        round integer not null,
        source text not null,
        scored integer not null,
        best integer,
        scored_ids text[] not null,
        picks jsonb not null,
        created_at timestamptz not null
      );
      create index job_pick_rounds_target on job_pick_rounds (owner_key, lower(title), lower(place));

      create table job_favorites (
        owner_key text not null,
        job_id text not null,
        job jsonb not null,
        score integer,
        created_at timestamptz not null,
        primary key (owner_key, job_id)
      );

      create table own_job_descriptions (
        id text primary key,
        owner_key text not null,
        job jsonb not null,
        description text not null,
        created_at timestamptz not null
      );
      create index own_job_descriptions_owner on own_job_descriptions (owner_key, created_at);

      create table job_captures (
        id text primary key,
        job_id text not null references own_job_descriptions on delete cascade,
        capture jsonb not null,
        captured_at timestamptz not null
      );
      create index job_captures_job on job_captures (job_id);

      create table sent_agent_emails (
        owner_key text not null,
        draft_id text not null,
        sent_at timestamptz not null,
        primary key (owner_key, draft_id)
      );
    `,
  },
  {
    id: "account-mails",
    sql: `
      alter table accounts
        -- When the last document was written that the person has not been written to about.
        add column documents_ready_at timestamptz,
        -- How much advice the person got by mail, and when the last came.
        add column advice_count integer not null default 0,
        add column advised_at timestamptz;
    `,
  },
];
