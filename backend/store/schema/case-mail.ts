import type { Migration } from "./migration";

/** What a case sends and gets back. */
export const caseMailSchema: Migration[] = [
  {
    id: "case-mail-1",
    sql: `
      -- Packages and e-mails are frozen: a digest of the payload's text is what the person approves.
      create table opportunity_packages (
        id text primary key,
        position bigint generated always as identity,
        opportunity_id text not null references opportunities on delete cascade,
        status text not null,
        payload json not null,
        payload_hash text not null,
        created_at timestamptz not null
      );
      create index opportunity_packages_case on opportunity_packages (opportunity_id, position);

      create table opportunity_attachments (
        package_id text not null references opportunity_packages on delete cascade,
        position integer not null,
        filename text not null,
        mime text not null,
        content bytea not null,
        primary key (package_id, position)
      );
      alter table opportunity_attachments alter column content set storage external;

      create table opportunity_emails (
        id text primary key,
        position bigint generated always as identity,
        opportunity_id text not null references opportunities on delete cascade,
        package_id text not null references opportunity_packages on delete cascade,
        mailbox_id text not null references mailboxes on delete cascade,
        kind text not null,
        status text not null,
        payload json not null,
        payload_hash text not null,
        created_at timestamptz not null,
        expires_at timestamptz not null,
        requested_at timestamptz,
        sent_at timestamptz,
        -- Known once it is sent; a follow-up knows it from the start.
        thread_id text
      );
      create index opportunity_emails_case on opportunity_emails (opportunity_id, position);

      create table opportunity_replies (
        id text primary key,
        position bigint generated always as identity,
        opportunity_id text not null references opportunities on delete cascade,
        mailbox_id text not null references mailboxes on delete cascade,
        -- The provider's name for it.
        mail_id text not null,
        sender text not null,
        subject text not null,
        -- Encrypted.
        excerpt bytea not null,
        received_at timestamptz not null,
        classification text not null,
        confidence text not null,
        is_corrected boolean not null default false,
        unique (opportunity_id, mailbox_id, mail_id)
      );

      create table opportunity_follow_ups (
        opportunity_id text primary key references opportunities on delete cascade,
        enabled boolean not null,
        max_followups integer not null
      );

      -- By when the employer wanted to answer, and where they said so.
      create table opportunity_reply_dates (
        opportunity_id text primary key references opportunities on delete cascade,
        ends_at timestamptz not null,
        source_kind text not null,
        source_excerpt text not null,
        source_url text not null
      );

      create table opportunity_campaigns (
        opportunity_id text primary key references opportunities on delete cascade,
        email_id text not null references opportunity_emails on delete cascade,
        status text not null,
        followup_count integer not null default 0,
        max_followups integer not null,
        ends_at timestamptz not null,
        stop_reason text
      );
    `,
  },
];
