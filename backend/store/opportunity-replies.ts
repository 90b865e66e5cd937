/*
 * Stores the answers that came in for a case, and finds out where answers are to be looked for.
 * awaitedAnswers names the cases and mailboxes worth reading, knownMails and sharedThreads tell
 * what to leave out there, and insertReply keeps what is new. A person may later correct the class
 * of a reply, which marks it as corrected.
 */
import type { ReplyClass, ThreadReply } from "../../core/contract/case-mail";
import type { CaseStatus } from "../../core/contract/opportunity";
import type { Database } from "./engine/database";

/**
 * What is shown of a reply. The excerpt leaves this store as the bytes that were saved; whoever
 * reads it has to decrypt it.
 */
export interface ReplyRow {
  id: string;
  sender: string;
  subject: string;
  /** Encrypted. */
  excerpt: Uint8Array;
  received_at: Date;
  classification: ReplyClass;
  confidence: ThreadReply["classificationConfidence"];
  /**
   * Not among the values of a new reply, so it starts with the column's default; correctReply sets
   * it to true, and nothing here sets it back.
   */
  is_corrected: boolean;
}

/**
 * Adds where the mail was found. Case, mailbox and mail id are not in ReplyRow, so repliesOfCase
 * does not give them out.
 */
interface FoundReply extends Omit<ReplyRow, "is_corrected"> {
  caseId: string;
  mailboxId: string;
  mailId: string;
}

/** False for one that is known already. */
export async function insertReply(database: Database, reply: FoundReply): Promise<boolean> {
  // A mail may be met again on a later look into the mailbox. The insert then does nothing and
  // returns no row, so the first reply stays, with any correction made to it.
  const stored = await database.query(
    `insert into opportunity_replies (id, opportunity_id, mailbox_id, mail_id, sender, subject, excerpt, received_at,
       classification, confidence)
     values ($1, $2, $3, $4, $5, $6, $7, $8, $9, $10) on conflict do nothing returning 1`,
    [
      reply.id,
      reply.caseId,
      reply.mailboxId,
      reply.mailId,
      reply.sender,
      reply.subject,
      reply.excerpt,
      reply.received_at,
      reply.classification,
      reply.confidence,
    ],
  );
  return stored.length > 0;
}

/** The provider's names of the mails that a case has already. */
export async function knownMails(database: Database, caseId: string, mailboxId: string): Promise<Set<string>> {
  // Asked for one mailbox at a time, since a mail id is the provider's own and is read together
  // with the mailbox it came from.
  const rows = await database.query<{ mail_id: string }>(
    "select mail_id from opportunity_replies where opportunity_id = $1 and mailbox_id = $2",
    [caseId, mailboxId],
  );
  return new Set(rows.map(({ mail_id }) => mail_id));
}

/** Newest first. */
export const repliesOfCase = (database: Database, caseId: string) =>
  database.query<ReplyRow>(
    `select id, sender, subject, excerpt, received_at, classification, confidence, is_corrected
     from opportunity_replies where opportunity_id = $1 order by received_at desc, position desc`,
    [caseId],
  );

/** The applications that were sent since then, from a mailbox into which we may look for answers. */
export const awaitedAnswers = (database: Database, since: Date) =>
  database.query<{ opportunity_id: string; status: CaseStatus; mailbox_id: string; account_id: string }>(
    `select distinct opportunity_id, opportunities.status, mailbox_id, account_id from opportunity_emails as email
       join opportunities on opportunities.id = opportunity_id
       join mailboxes on mailboxes.id = mailbox_id
     where email.status = 'SENT' and email.sent_at > $1 and mailboxes.status = 'CONNECTED' and is_monitored
     order by opportunity_id`,
    [since],
  );

export async function correctReply(
  database: Database,
  caseId: string,
  id: string,
  classification: ReplyClass,
): Promise<boolean> {
  // Needs the case id as well as the reply's id, so a reply of another case gives false and stays
  // as it is. The confidence is left alone: it still belongs to the first classification.
  // Correcting a second time works and gives true again.
  const corrected = await database.query(
    `update opportunity_replies set classification = $3, is_corrected = true
     where opportunity_id = $1 and id = $2 returning 1`,
    [caseId, id, classification],
  );
  return corrected.length > 0;
}

/** Threads that e-mails of more than one case are in: nobody can tell whose the answers are. */
export async function sharedThreads(database: Database, mailboxId: string): Promise<Set<string>> {
  // Counts cases, not e-mails: two e-mails of case A in one thread make 1, and the thread is not
  // listed; one of A and one of B make 2, and it is. E-mails without a thread are left out first,
  // or they would form a group of their own.
  const rows = await database.query<{ thread_id: string }>(
    `select thread_id from opportunity_emails where mailbox_id = $1 and thread_id is not null
     group by thread_id having count(distinct opportunity_id) > 1`,
    [mailboxId],
  );
  return new Set(rows.map(({ thread_id }) => thread_id));
}
