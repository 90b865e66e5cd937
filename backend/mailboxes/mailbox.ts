import { ceMailCanRead, MAIL_PROVIDERS } from "../../core/opportunity/mailboxes";
import { Refusal } from "../http/refusal";
import type { MailboxRow } from "../store/mailboxes";
import type { MailedFile } from "../store/stand-in-mails";

export interface OutgoingMail {
  /** Travels with the mail and names it in the Sent folder. */
  mark: string;
  recipient: string;
  subject: string;
  message: string;
  attachments: readonly MailedFile[];
  /** The thread that it goes on with; null begins one. */
  threadId: string | null;
}

interface SentCopy extends Pick<OutgoingMail, "recipient" | "subject" | "message"> {
  threadId: string;
}

export interface ReceivedMail {
  /** The provider's own name for it. */
  id: string;
  sender: string;
  subject: string;
  body: string;
  receivedAt: Date;
  /** Its headers say that a machine wrote it: a receipt, an absence, a failed delivery, but also many a refusal. */
  isAutomatic: boolean;
}

/** Somebody's mailbox at a provider. */
export interface Mailbox {
  /**
   * Resolves when the provider has taken the mail, with its thread where the provider names it. A `NotSent` says that
   * it has certainly not left. After any other failure nobody knows.
   */
  send(mail: OutgoingMail): Promise<{ threadId: string | null }>;
  /** The copies in the Sent folder that may be this mail. They can appear late: none proves nothing. */
  findSent(mail: Pick<OutgoingMail, "mark" | "recipient"> & { sentAfter: Date }): Promise<SentCopy[]>;
  /** What others wrote in a thread, oldest first. */
  readThread(threadId: string): Promise<ReceivedMail[]>;
  /** Gives the access back. */
  withdraw(): Promise<Withdrawal>;
}

/** ONLY_IN_PERSON: we have no access any more, but only the person can take us off the provider's list. */
export type Withdrawal = "DONE" | "UNCONFIRMED" | "ONLY_IN_PERSON";

/** The mail has certainly not left, and may be sent again once the person has done what the sentence says. */
export class NotSent extends Refusal {}

/** Providers change line ends, blanks at the end of lines and the case of an address, and nothing that is read. */
const asRead = (text: string) => text.replace(/[^\S\n]*\r?\n/g, "\n").trim();

export const isCopyOf = (copy: SentCopy, mail: Pick<OutgoingMail, "recipient" | "subject" | "message">) =>
  copy.recipient.toLowerCase() === mail.recipient.toLowerCase() &&
  asRead(copy.subject) === asRead(mail.subject) &&
  asRead(copy.message) === asRead(mail.message);

export const mayRead = ceMailCanRead;

export const maySend = ({ provider, granted_scopes }: Pick<MailboxRow, "provider" | "granted_scopes">) =>
  granted_scopes.includes(MAIL_PROVIDERS[provider].scopes.send);
