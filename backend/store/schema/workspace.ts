/*
 * Creates the tables for what is known of a résumé, for its cards, for daily counts of events and
 * for readings of texts. Evidences and cards end with their résumé, whereas a reading is keyed by
 * owner and digest and so belongs to a text, whichever résumé holds it. The third step lets that
 * table take the place of two columns in evidences. It also reaches into resumes, as the fourth
 * does into job_matches, so those tables must be there by then.
 */
import type { Migration } from "./migration";

/**
 * digest_of must be immutable, because PostgreSQL accepts nothing else in a stored generated
 * column. The database computes text_digest for old and new rows alike, so no statement may write
 * it. In the last step the digest joins the key of job_matches, so one job can have a score for
 * each text. The default lets old rows pass the not null rule until the update fills in what is
 * known: an owner with one checked résumé gets its digest, which min merely picks out of the
 * group, and an owner with two is left out by having. Dropping the default makes new rows name
 * their digest.
 */
export const workspaceSchema: Migration[] = [
  {
    id: "workspace-1",
    sql: `
      -- What is known of a résumé beyond its text.
      create table evidences (
        resume_id text primary key references resumes on delete cascade,
        owner_key text not null,
        target json not null default '{}',
        answers json not null default '[]',
        diagnosis json,
        diagnosed_at timestamptz,
        -- What the questions of the diagnosis are about.
        topics json not null default '{}',
        -- The profile that the diagnosis compared, which need not be the owner's confirmed one.
        linkedin_text text not null default '',
        -- The résumé as it was read, and the digest of the text that it was read from.
        reading json,
        reading_of text,
        brief json
      );
      create index evidences_owner on evidences (owner_key);

      create table cards (
        id text primary key,
        owner_key text not null,
        resume_id text not null references resumes on delete cascade,
        position integer not null,
        card json not null
      );
      create index cards_resume on cards (resume_id, position);
      create index cards_owner on cards (owner_key);

      -- How often each step from the banner to a diagnosis was taken in a day. By whom is not kept.
      create table evidence_events (
        day date not null,
        event text not null,
        has_evidence boolean not null,
        count integer not null,
        primary key (day, event, has_evidence)
      );
    `,
  },
  {
    id: "workspace-2",
    sql: `
      -- What the owner has set right in the reading of their résumé.
      alter table evidences add column corrections json;
    `,
  },
  {
    id: "workspace-3",
    sql: `
      -- What was read from a text, and the text of its PDF as people see it.
      create table readings (
        owner_key text not null,
        digest text not null,
        reading json not null,
        tidy_text text,
        read_at timestamptz not null,
        primary key (owner_key, digest)
      );
      create index readings_age on readings (read_at);

      create function digest_of(text) returns text language sql immutable
        as $$ select encode(sha256(convert_to($1, 'UTF8')), 'hex') $$;
      alter table resumes add column text_digest text generated always as (digest_of(text)) stored;

      -- Was read from a text that had itself been made from a reading.
      alter table evidences drop column reading, drop column reading_of;
    `,
  },
  {
    id: "workspace-4",
    sql: `
      -- The text that a job was scored against. Of earlier scores it is known only where somebody has a single résumé.
      alter table job_matches
        add column text_digest text not null default '',
        drop constraint job_matches_pkey,
        add primary key (owner_key, text_digest, job_id);
      update job_matches set text_digest = digest
      from (
        select owner_key as owner, min(digest_of(raw_text)) as digest
        from resumes join resume_checks on resume_id = id group by owner_key having count(*) = 1
      ) as single
      where owner_key = owner;
      alter table job_matches alter column text_digest drop default;
    `,
  },
];
