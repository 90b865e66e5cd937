/*
 * Keeps one confirmed profile and one open draft per owner, so saving another has to replace the
 * row. Audits are keyed by résumé and deleted with it; they repeat owner_key so that an owner's
 * audits can be found without a join.
 */
import type { Migration } from "./migration";

export const linkedInSchema: Migration[] = [
  {
    id: "linkedin-1",
    sql: `
      -- The confirmed profile and the open draft are the owner's: they stay across all résumés.
      create table linkedin_profiles (
        owner_key text primary key,
        profile json not null,
        text text not null,
        confirmed_at timestamptz not null
      );
      create table linkedin_drafts (
        owner_key text primary key,
        id text not null,
        file_name text not null,
        profile json not null,
        text text not null,
        created_at timestamptz not null
      );
      create table linkedin_audits (
        resume_id text primary key references resumes on delete cascade,
        owner_key text not null,
        pack json not null
      );
      create index linkedin_audits_owner on linkedin_audits (owner_key);
    `,
  },
];
