/*
 * Adds what administrators control, and the record of screening runs. The entries build on tables
 * made elsewhere: accounts must exist before the first two, and resumes before ats_runs. Voice
 * settings of an account and runs of a résumé go with their parent row, while the global voice
 * record has no account to be deleted with. Promo files are stored as a head row plus numbered
 * parts, which have to be read in the order of part to give the file back.
 */
import type { Migration } from "./migration";

/**
 * A screening rule is changed by inserting a row with the next revision, not by updating: with
 * revisions 1 and 2 of one slug, 2 holds, also when it is the one with active set to false.
 * Readers must therefore pick the newest revision first and look at active afterwards. In ats_runs
 * the pair of owner_key and run_key is unique, so saving a run again has to update its row. Many
 * promo files may have a null upload_hash, since unique ignores nulls.
 */
export const adminSchema: Migration[] = [
  {
    id: "administration-1",
    sql: `
      -- The version of the opportunity features that an administrator gave somebody; null follows the default.
      alter table accounts add column execution_version text;
    `,
  },
  {
    id: "administration-2",
    sql: `
      -- One record for everybody, whose scope is "global", and at most one for an account.
      create table voice_settings (
        scope text primary key,
        account_id text references accounts on delete cascade,
        settings jsonb not null,
        revision integer not null
      );
      create index voice_settings_account on voice_settings (account_id);
    `,
  },
  {
    id: "administration-3",
    sql: `
      -- Films and pictures beside the job list. The hash is that of the one address that takes the file's bytes.
      create table promo_files (
        id text primary key,
        mime text not null,
        bytes integer not null,
        upload_hash text unique,
        is_whole boolean not null default false,
        created_at timestamptz not null
      );
      create table promo_file_parts (
        file_id text not null references promo_files on delete cascade,
        part integer not null,
        content bytea not null,
        primary key (file_id, part)
      );
      alter table promo_file_parts alter column content set storage external;
    `,
  },
  {
    id: "screening-rules-and-runs",
    sql: `
      -- Everything that the screening rules ever said. The newest revision of each holds.
      create table screening_rules (
        slug text not null,
        revision integer not null,
        change_kind text not null,
        title text not null,
        body_md text not null,
        sort integer not null,
        active boolean not null,
        created_at timestamptz not null,
        primary key (slug, revision)
      );

      -- How far somebody got with a résumé. Their page names the run in its requests, as model_calls do.
      create table ats_runs (
        id text primary key,
        owner_key text not null,
        run_key text not null,
        resume_id text not null references resumes on delete cascade,
        progress json not null,
        -- The confirmed evidence as it was last used.
        evidence json,
        created_at timestamptz not null,
        updated_at timestamptz not null,
        unique (owner_key, run_key)
      );
      create index ats_runs_age on ats_runs (updated_at);
      create index ats_runs_resume on ats_runs (resume_id);
    `,
  },
];
