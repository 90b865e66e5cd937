/*
 * Keeps mails and their attachments in two tables, the second keyed by mail id and position. The
 * mark tells the two kinds of mail apart: a sent mail carries one, an answer has null there. An
 * answer is built from the stored row of the mail it replies to, so it lands in the same mailbox
 * and thread, where the thread query then finds it. Lists carry only names and sizes of
 * attachments, and the content is read one file at a time.
 */
import type { Database } from "./engine/database";

interface StandInMail {
  id: number;
  thread_id: string;
  sender: string;
  recipient: string;
  subject: string;
  body: string;
  created_at: Date;
}

export interface MailedFile {
  filename: string;
  mime: string;
  content: Uint8Array;
}

interface NewStandInMail extends Omit<StandInMail, "id" | "created_at"> {
  ownerKey: string;
  mailboxId: string;
  /** Null for an answer. */
  mark: string | null;
}

/** A mail with its attachments, or none of it. */
export function insertStandInMail(
  database: Database,
  mail: NewStandInMail,
  files: readonly MailedFile[],
  now: Date,
): Promise<void> {
  return database.transaction(async () => {
    const [stored] = await database.query<{ id: number }>(
      `insert into stand_in_mails
         (owner_key, mailbox_id, thread_id, mark, sender, recipient, subject, body, created_at)
       values ($1, $2, $3, $4, $5, $6, $7, $8, $9) returning id`,
      [
        mail.ownerKey,
        mail.mailboxId,
        mail.thread_id,
        mail.mark,
        mail.sender,
        mail.recipient,
        mail.subject,
        mail.body,
        now,
      ],
    );
    // The index in `files` becomes the position, from 0, and is what `standInAttachment` looks a
    // file up by. Two files get 0 and 1.
    for (const [position, { filename, mime, content }] of files.entries())
      await database.query(
        "insert into stand_in_attachments (mail_id, position, filename, mime, content) values ($1, $2, $3, $4, $5)",
        [stored?.id ?? 0, position, filename, mime, content],
      );
  });
}

const MAIL = "select id, thread_id, sender, recipient, subject, body, created_at from stand_in_mails";

export const markedStandInMails = (database: Database, mailboxId: string, mark: string) =>
  database.query<StandInMail>(`${MAIL} where mailbox_id = $1 and mark = $2 order by id`, [mailboxId, mark]);

/** What others wrote in a thread. */
export const answersInThread = (database: Database, mailboxId: string, threadId: string) =>
  database.query<StandInMail>(`${MAIL} where mailbox_id = $1 and thread_id = $2 and mark is null order by id`, [
    mailboxId,
    threadId,
  ]);

export interface OutboxMail extends StandInMail {
  /** False for an answer, which came in. */
  is_sent: boolean;
  attachments: { filename: string; bytes: number }[];
}

/**
 * Covers the mails of all owners, the highest id first. `json_agg` over no rows gives null, so the
 * `coalesce` turns a mail without files into an empty list.
 */
export function latestStandInMails(database: Database, most: number): Promise<OutboxMail[]> {
  return database.query(
    `select id, thread_id, sender, recipient, subject, body, created_at, mark is not null as is_sent,
       (select coalesce(json_agg(json_build_object('filename', filename, 'bytes', length(content)) order by position), '[]')
        from stand_in_attachments where mail_id = stand_in_mails.id) as attachments
     from stand_in_mails order by id desc limit $1`,
    [most],
  );
}

export async function standInAttachment(
  database: Database,
  mailId: number,
  position: number,
): Promise<MailedFile | undefined> {
  const [found] = await database.query<MailedFile>(
    "select filename, mime, content from stand_in_attachments where mail_id = $1 and position = $2",
    [mailId, position],
  );
  return found;
}

/** What somebody writes back to a mail that was sent, into its thread. False when there is no such mail. */
export async function answerStandInMail(database: Database, mailId: number, body: string, now: Date): Promise<boolean> {
  // One statement reads the sent mail and writes the answer, with sender and recipient swapped.
  // The pattern matches the empty start of a subject that lacks "Re: ": "Hello" becomes "Re:
  // Hello", and "Re: Hello" stays. Because of `mark is not null`, an answer cannot itself be
  // answered. `returning 1` gives a row only when something was inserted, which is what the result
  // is read from.
  const stored = await database.query(
    `insert into stand_in_mails (owner_key, mailbox_id, thread_id, sender, recipient, subject, body, created_at)
     select owner_key, mailbox_id, thread_id, recipient, sender, regexp_replace(subject, '^(?!Re: )', 'Re: '), $2, $3
     from stand_in_mails where id = $1 and mark is not null returning 1`,
    [mailId, body, now],
  );
  return stored.length > 0;
}
