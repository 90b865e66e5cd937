/*
 * Creates the table of outgoing mail and then widens it by two text columns, in three steps that
 * migrate runs in this order.
 */
import type { Migration } from "./migration";

/**
 * Both later columns allow null and have no default, so mails that already wait when such a step
 * runs stay valid without a value.
 */
export const mailSchema: Migration[] = [
  {
    id: "mail-1",
    sql: `
      -- Mail on its way out. Without a mail server it stays here, for the outbox page.
      create table mails (
        id bigint generated always as identity primary key,
        recipient text not null,
        subject text not null,
        body text not null,
        created_at timestamptz not null,
        try_after timestamptz not null,
        tries integer not null default 0
      );
    `,
  },
  {
    id: "mail-calendar",
    sql: `
      -- An invitation as a calendar file.
      alter table mails add column calendar text;
    `,
  },
  {
    id: "mail-unsubscribe",
    sql: `
      -- The link that ends mail of this kind, for the mail program's own button.
      alter table mails add column unsubscribe text;
    `,
  },
];
