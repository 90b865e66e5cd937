import type { Database } from "./engine/database";

export interface MailRow {
  id: number;
  recipient: string;
  subject: string;
  body: string;
  /** A calendar file that goes with it. */
  calendar: string | null;
  /** The link that ends mail of this kind. */
  unsubscribe: string | null;
  created_at: Date;
}

interface TakenMail extends MailRow {
  /** This one included. */
  tries: number;
}

const COLUMNS = "id, recipient, subject, body, calendar, unsubscribe, created_at";

export async function insertMail(
  database: Database,
  mail: Pick<MailRow, "recipient" | "subject" | "body"> & Partial<Pick<MailRow, "calendar" | "unsubscribe">>,
  now: Date,
): Promise<void> {
  await database.query(
    `insert into mails (recipient, subject, body, calendar, unsubscribe, created_at, try_after)
     values ($1, $2, $3, $4, $5, $6, $6)`,
    [mail.recipient, mail.subject, mail.body, mail.calendar ?? null, mail.unsubscribe ?? null, now],
  );
}

/**
 * Takes a due mail and puts it off until `retryAt`, in case this process does not come back to delete it. New ones go
 * first, however many are tried again.
 */
export async function takeDueMail(database: Database, now: Date, retryAt: Date): Promise<TakenMail | undefined> {
  const [mail] = await database.query<TakenMail>(
    `update mails set tries = tries + 1, try_after = $2
     where id = (select id from mails where try_after <= $1 order by tries, id limit 1 for update skip locked)
     returning ${COLUMNS}, tries`,
    [now, retryAt],
  );
  return mail;
}

export async function putOffMail(database: Database, id: number, retryAt: Date): Promise<void> {
  await database.query("update mails set try_after = $2 where id = $1", [id, retryAt]);
}

export async function deleteMail(database: Database, id: number): Promise<void> {
  await database.query("delete from mails where id = $1", [id]);
}

export async function deleteMailsTo(database: Database, recipient: string): Promise<void> {
  await database.query("delete from mails where recipient = $1", [recipient]);
}

/** Invitations to somebody's meetings, wherever they went: a calendar file names its booking. */
export async function deleteInvitations(database: Database, ownerKey: string): Promise<void> {
  await database.query(
    `delete from mails using voice_bookings booking
     where booking.owner_key = $1 and position(booking.id::text in mails.calendar) > 0`,
    [ownerKey],
  );
}

export function latestMails(database: Database, most: number): Promise<MailRow[]> {
  return database.query(`select ${COLUMNS} from mails order by id desc limit $1`, [most]);
}

/** False when this draft was sent before. */
export async function rememberAgentEmail(
  database: Database,
  ownerKey: string,
  draftId: string,
  now: Date,
): Promise<boolean> {
  const remembered = await database.query(
    "insert into sent_agent_emails (owner_key, draft_id, sent_at) values ($1, $2, $3) on conflict do nothing returning 1",
    [ownerKey, draftId, now],
  );
  return remembered.length > 0;
}
