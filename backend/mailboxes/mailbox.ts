import { ceMailCanRead, MAIL_PROVIDERS } from "../../core/opportunity/mailboxes";
import type { MailboxRow } from "../store/mailboxes";
import type { MailedFile } from "../store/stand-in-mails";

interface OutgoingMail {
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
}

/** Somebody's mailbox at a provider. */
export interface Mailbox {
  /** Resolves when the provider has taken the mail. After a failure nobody knows: it may have left. */
  send(mail: OutgoingMail): Promise<{ threadId: string }>;
  /** The copies in the Sent folder that bear a mark. */
  findSent(mark: string): Promise<SentCopy[]>;
  /** What others wrote in a thread, oldest first. */
  readThread(threadId: string): Promise<ReceivedMail[]>;
  /** Gives the access back; true when the provider has confirmed it. */
  withdraw(): Promise<boolean>;
}

export const mayRead = ceMailCanRead;

export const maySend = ({ provider, granted_scopes }: Pick<MailboxRow, "provider" | "granted_scopes">) =>
  granted_scopes.includes(MAIL_PROVIDERS[provider].scopes.send);
