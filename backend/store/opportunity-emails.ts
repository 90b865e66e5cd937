import type { AttachmentMetadata, EmailAction, EmailPayload, EmailStatus } from "../../core/contract/case-mail";
import type { Database } from "./engine/database";

/** What the digest of an e-mail covers. */
export interface FrozenEmail extends EmailPayload {
  attachments: AttachmentMetadata[];
}

export interface EmailRow {
  id: string;
  opportunity_id: string;
  package_id: string;
  mailbox_id: string;
  kind: EmailAction["action_kind"];
  status: EmailStatus;
  payload: FrozenEmail;
  payload_hash: string;
  expires_at: Date;
  requested_at: Date | null;
  sent_at: Date | null;
  thread_id: string | null;
}

const EMAIL = `select id, opportunity_id, package_id, mailbox_id, kind, status, payload, payload_hash, expires_at,
    requested_at, sent_at, thread_id from opportunity_emails`;

/** Newest first. */
export const emailsOfCase = (database: Database, caseId: string) =>
  database.query<EmailRow>(`${EMAIL} where opportunity_id = $1 order by position desc`, [caseId]);

export async function findEmail(database: Database, caseId: string, id: string): Promise<EmailRow | undefined> {
  const [found] = await database.query<EmailRow>(`${EMAIL} where opportunity_id = $1 and id = $2`, [caseId, id]);
  return found;
}

interface NewEmail
  extends Pick<
    EmailRow,
    "id" | "opportunity_id" | "package_id" | "mailbox_id" | "kind" | "payload_hash" | "expires_at" | "thread_id"
  > {
  /** The JSON text that the digest is made of. */
  payload: string;
}

export async function insertEmail(database: Database, email: NewEmail, now: Date): Promise<void> {
  await database.query(
    `insert into opportunity_emails (id, opportunity_id, package_id, mailbox_id, kind, status, payload, payload_hash,
       created_at, expires_at, thread_id)
     values ($1, $2, $3, $4, $5, 'REVIEW_REQUIRED', $6, $7, $8, $9, $10)`,
    [
      email.id,
      email.opportunity_id,
      email.package_id,
      email.mailbox_id,
      email.kind,
      email.payload,
      email.payload_hash,
      now,
      email.expires_at,
      email.thread_id,
    ],
  );
}

/**
 * Moves an e-mail on, if it still stands where it is expected: of any number of requests at the same moment one gets
 * true, whichever process they came to. A sent one is in the given thread, or in one that is not known yet.
 */
export async function moveEmail(
  database: Database,
  id: string,
  { from, to }: { from: readonly EmailStatus[]; to: EmailStatus },
  now: Date,
  threadId: string | null = null,
): Promise<boolean> {
  const moved = await database.query(
    `update opportunity_emails set status = $3, thread_id = case when $3 = 'SENT' then $5 else thread_id end,
       requested_at = case when $3 = 'SEND_REQUESTED' then $4::timestamptz else requested_at end,
       sent_at = case when $3 = 'SENT' then coalesce(requested_at, $4::timestamptz) else sent_at end
     where id = $1 and status = any($2) returning 1`,
    [id, from, to, now, threadId],
  );
  return moved.length > 0;
}

const UNSENT: readonly EmailStatus[] = ["REVIEW_REQUIRED", "APPROVED"];

/** Takes back what has not been sent. */
export async function revokeUnsent(database: Database, caseId: string, kind: EmailRow["kind"]): Promise<void> {
  await database.query(
    "update opportunity_emails set status = 'REVOKED' where opportunity_id = $1 and kind = $2 and status = any($3)",
    [caseId, kind, UNSENT],
  );
}

/** Approvals end with the vacancy check; a send whose process never came back is uncertain. */
export async function settleEmails(database: Database, caseId: string, now: Date, lostBefore: Date): Promise<void> {
  await database.query(
    `update opportunity_emails set status = 'EXPIRED'
     where opportunity_id = $1 and status = any($2) and expires_at <= $3`,
    [caseId, UNSENT, now],
  );
  await database.query(
    `update opportunity_emails set status = 'DELIVERY_UNKNOWN'
     where opportunity_id = $1 and status = 'SEND_REQUESTED' and requested_at < $2`,
    [caseId, lostBefore],
  );
}
