import type { Migration } from "./migration";

/** What a case hands on to others. All of it ends with the case. */
export const caseSharingSchema: Migration[] = [
  {
    id: "case-sharing-1",
    sql: `
      -- Briefs for an interview, frozen: json keeps the text that the digest was made of.
      create table interview_contexts (
        id text primary key,
        position bigint generated always as identity,
        opportunity_id text not null references opportunities on delete cascade,
        interview_stage text not null,
        package_id text not null references opportunity_packages on delete cascade,
        package_hash text not null,
        payload json not null,
        payload_hash text not null,
        created_at timestamptz not null,
        -- Set while the person's Murmuro app may read it.
        shared_at timestamptz,
        picked_up_at timestamptz
      );
      create index interview_contexts_case on interview_contexts (opportunity_id, position);

      create table proof_packs (
        id text primary key,
        opportunity_id text not null references opportunities on delete cascade,
        version integer not null,
        payload json not null,
        payload_hash text not null,
        -- What each card said, by its id: a version ends with the first change of one.
        evidence jsonb not null,
        created_at timestamptz not null,
        approved_at timestamptz,
        unique (opportunity_id, version)
      );

      create table proof_links (
        id text primary key,
        position bigint generated always as identity,
        pack_id text not null references proof_packs on delete cascade,
        -- The token itself is kept nowhere.
        token_hash text not null unique,
        created_at timestamptz not null,
        expires_at timestamptz not null,
        revoked_at timestamptz,
        views integer not null default 0,
        refused integer not null default 0
      );
      create index proof_links_pack on proof_links (pack_id);
    `,
  },
];
