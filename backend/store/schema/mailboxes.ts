import type { Migration } from "./migration";

/**
 * The unique index compares the address in lower case, so two spellings that differ in capitals
 * clash for one account and provider, while another account may connect the same address. A
 * withdrawn row still holds its place in that index, so connecting again has to revive the row and
 * not insert a second. External storage lets large attachments lie outside the row without being
 * compressed.
 */
export const mailboxesSchema: Migration[] = [
  {
    id: "mailboxes-1",
    sql: `
      -- The mailboxes that people have connected. They belong to the account, not to its work: starting fresh keeps them.
      create table mailboxes (
        id text primary key,
        account_id text not null references accounts on delete cascade,
        provider text not null,
        email text not null,
        -- WITHDRAWN ones are shown no more. They stay, so that one that is connected again has its old threads.
        status text not null,
        granted_scopes text[] not null,
        is_monitored boolean not null,
        connected_at timestamptz not null
      );
      create unique index mailboxes_address on mailboxes (account_id, provider, lower(email));

      -- What stands in for the providers keeps its mail here, as they would keep it: sent and received, in threads.
      create table stand_in_mails (
        id bigint generated always as identity primary key,
        owner_key text not null,
        mailbox_id text not null references mailboxes on delete cascade,
        thread_id text not null,
        -- Names the e-mail that a program sent; null for an answer.
        mark text,
        sender text not null,
        recipient text not null,
        subject text not null,
        body text not null,
        created_at timestamptz not null
      );
      create index stand_in_mails_thread on stand_in_mails (thread_id);
      create index stand_in_mails_mark on stand_in_mails (mark);

      create table stand_in_attachments (
        mail_id bigint not null references stand_in_mails on delete cascade,
        position integer not null,
        filename text not null,
        mime text not null,
        content bytea not null,
        primary key (mail_id, position)
      );
      alter table stand_in_attachments alter column content set storage external;
    `,
  },
  {
    id: "mailboxes-2",
    sql: `
      -- The tokens of a real mailbox, encrypted by a key that is not in the database. The stand-ins have none.
      create table mailbox_access (
        mailbox_id text primary key references mailboxes on delete cascade,
        content bytea not null
      );
    `,
  },
];
