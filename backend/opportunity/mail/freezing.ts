// One exact e-mail, put down so that nothing of it can change between its approval and its sending.
import { hash, randomUUID } from "node:crypto";
import type { OpportunityCaseDetail } from "../../../core/contract/opportunity";
import { DAY_MS } from "../../../core/day";
import { isOwnPosting } from "../../../core/jobs/own-posting";
import { Refusal } from "../../http/refusal";
import { maySend } from "../../mailboxes/mailbox";
import type { Database } from "../../store/engine/database";
import type { MailboxRow } from "../../store/mailboxes";
import { type EmailRow, type FrozenEmail, insertEmail } from "../../store/opportunity-emails";
import { attachmentsOf } from "../../store/opportunity-packages";
import type { MailedFile } from "../../store/stand-in-mails";

/** A line break would begin another header, and another separator another recipient. */
const ONE_ADDRESS = /^[^\s\p{Cc}<>()[\],;:"\\@]+@[^\s\p{Cc}<>()[\],;:"\\@]+\.[^\s\p{Cc}<>()[\],;:"\\@.]+$/u;
/**
 * Beside control characters such as \r and \n this catches U+2028 and U+2029, which also end a
 * line.
 */
const BREAKS_LINE = /[\p{Cc}\p{Zl}\p{Zp}]/u;

export interface Draft {
  recipient: string;
  subject: string;
  message: string;
}

/**
 * Runs on the bare draft, before anything is stored; follow-ups pass through it too, with the
 * recipient of the earlier e-mail.
 */
export function refuseUnsafe({ recipient, subject, message }: Draft): void {
  if (!ONE_ADDRESS.test(recipient)) throw new Refusal(400, "Enter one email address as the recipient.");
  if (!subject.trim() || BREAKS_LINE.test(subject)) throw new Refusal(400, "The subject has to be a single line.");
  if (!message.trim()) throw new Refusal(400, "Write a message first.");
}

export function refuseUnableToSend(mailbox: MailboxRow): void {
  if (mailbox.status !== "CONNECTED" || !maySend(mailbox))
    throw new Refusal(409, "Zelmora may not send from this email account. Connect it again.");
}

/** An approval lasts as long as the vacancy check that it rests on; where nothing can be checked, a day. */
export function expiryOf(
  { opportunity, vacancyDossier }: Pick<OpportunityCaseDetail, "opportunity" | "vacancyDossier">,
  now: Date,
): Date {
  // An own posting counts as checked this very moment, so its approval lasts one day from now.
  const checkedAt = isOwnPosting(opportunity.job_id) ? now : vacancyDossier?.lastCheckedAt;
  // Without a check the expiry falls in 1970 and is refused below like an outdated one. A check
  // from Monday 09:00 lasts until Tuesday 09:00, and at 09:00 sharp it is already over.
  const expiry = new Date(checkedAt ? new Date(checkedAt).getTime() + DAY_MS : 0);
  if (expiry <= now) throw new Refusal(409, "The vacancy check is older than a day. Check the vacancy again first.");
  return expiry;
}

const metadataOf = ({ filename, content }: MailedFile) => ({
  filename,
  bytes: content.length,
  sha256: hash("sha256", content),
});

/**
 * `mailbox` and `packageHash` are taken out before storing; the other fields go into the row as
 * they are.
 */
interface Frame extends Pick<EmailRow, "opportunity_id" | "package_id" | "kind" | "expires_at" | "thread_id"> {
  mailbox: MailboxRow;
  packageHash: string;
}

export async function freezeEmail(
  database: Database,
  { mailbox, packageHash, ...frame }: Frame,
  draft: Draft,
  now: Date,
): Promise<void> {
  // A follow-up keeps its package id but carries no files.
  const attachments = frame.kind === "INITIAL" ? await attachmentsOf(database, frame.package_id) : [];
  // Turned into text once, and that same text is both stored and hashed. Serialising it anew in
  // another key order would give another hash.
  const payload = JSON.stringify({
    sender: { email: mailbox.email },
    recipient: draft.recipient,
    subject: draft.subject,
    message: draft.message,
    packageHash,
    attachments: attachments.map(metadataOf),
  } satisfies FrozenEmail);
  await insertEmail(
    database,
    { ...frame, id: randomUUID(), mailbox_id: mailbox.id, payload, payload_hash: hash("sha256", payload) },
    now,
  );
}

/** The files of an e-mail, byte for byte as they were approved. */
export async function frozenFiles(database: Database, { package_id, payload }: EmailRow): Promise<MailedFile[]> {
  // Without frozen attachments the package is not read, so changes to its files cannot stop a
  // follow-up.
  const files = payload.attachments.length ? await attachmentsOf(database, package_id) : [];
  // Compares by position: a missing file, an extra one, or two that changed places are all
  // refused.
  const isSame =
    files.length === payload.attachments.length &&
    files.every((file, at) => metadataOf(file).sha256 === payload.attachments[at]?.sha256);
  if (!isSame) throw new Refusal(409, "The attachments are not the approved ones any more. Nothing was sent.");
  return files;
}
