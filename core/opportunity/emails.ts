// What can be done with an e-mail, and what it is called.
import type { ActionsReply, EmailAction } from "../contract/case-mail";
import { ceMailCanRead } from "./mailboxes";

export function headingOfEmail({ action_kind, status }: Pick<EmailAction, "action_kind" | "status">): string {
  const isFollowup = action_kind === "FOLLOW_UP";
  if (status === "REVIEW_REQUIRED") return isFollowup ? "Follow-up approval required" : "Email approval required";
  if (status === "APPROVED") return isFollowup ? "Follow-up approved" : "Email approved";
  const state = status.toLowerCase();
  return isFollowup ? `Follow-up: ${state}` : `Email action: ${state}`;
}

export const isMonitored = ({ monitors }: Pick<ActionsReply, "monitors">, mailboxId: string) =>
  monitors.some(({ communication_account_id, enabled }) => enabled && communication_account_id === mailboxId);

export const canConnect = (mail: ActionsReply, provider: string) =>
  provider === "OUTLOOK" ? mail.outlookConnectAvailable : mail.gmailConnectAvailable;

/** An e-mail of uncertain fate can be looked for where Zelmora may read. */
export function canReconcile(mail: ActionsReply, email: EmailAction): boolean {
  const mailbox = mail.accounts.find(({ id }) => id === email.communication_account_id);
  return (
    email.status === "DELIVERY_UNKNOWN" &&
    mailbox?.status === "CONNECTED" &&
    canConnect(mail, mailbox.provider) &&
    ceMailCanRead(mailbox) &&
    isMonitored(mail, mailbox.id)
  );
}

const OPEN = ["REVIEW_REQUIRED", "APPROVED", "SEND_REQUESTED", "DELIVERY_UNKNOWN"];

/** One follow-up at a time: another may be written when none waits for its end. */
export const hasOpenFollowup = (emails: readonly Pick<EmailAction, "action_kind" | "status">[]) =>
  emails.some(({ action_kind, status }) => action_kind === "FOLLOW_UP" && OPEN.includes(status));
