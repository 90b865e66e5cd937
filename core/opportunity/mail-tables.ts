// The words for what the records of a case's e-mails say in codes; read with `labelIn`.
import type {
  CaseMailbox,
  EmailStatus,
  FollowupEvaluation,
  ManagedCampaign,
  ReplyClass,
  ThreadReply,
} from "../contract/case-mail";

/**
 * `satisfies` makes the type check fail when a status lacks words or a key is no status, and still
 * keeps the exact keys. The tables below do the same, except ceFollowupReason, where a new reason
 * has to be added by hand.
 */
export const ceMailboxStatus = {
  CONNECTED: "Connected",
  REAUTH_REQUIRED: "Needs a new sign-in",
  DISCONNECTED: "Disconnected",
} satisfies Record<CaseMailbox["status"], string>;

/**
 * Covers the e-mail of a case through approval and sending. REVOKED and EXPIRED are the two that
 * hasWrittenApplication does not count.
 */
export const ceEmailStatus = {
  REVIEW_REQUIRED: "Waiting for approval",
  APPROVED: "Approved",
  REVOKED: "Approval withdrawn",
  EXPIRED: "Approval expired",
  SEND_REQUESTED: "Sending",
  SENT: "Sent",
  DELIVERY_UNKNOWN: "Delivery uncertain",
} satisfies Record<EmailStatus, string>;

/**
 * nextWithMail has steps of their own for OFFER and INTERVIEW; other classes that come from a
 * person share one.
 */
export const ceReplyClass = {
  POSITIVE: "Positive reply",
  OFFER: "Job offer",
  NEGATIVE: "Rejection",
  INTERVIEW: "Interview invitation",
  CLARIFICATION: "Question to you",
  REQUEST_FOR_DOCUMENTS: "Request for documents",
  REQUEST_FOR_AVAILABILITY: "Request for your availability",
  AUTO_REPLY: "Automatic reply",
  OUT_OF_OFFICE: "Out of office",
  OPT_OUT: "No contact wanted",
  BOUNCE: "Undeliverable",
  UNRELATED: "Unrelated",
  UNKNOWN: "Unknown",
} satisfies Record<ReplyClass, string>;

/**
 * How sure the class of a reply is, so it qualifies a label from ceReplyClass. In lower case,
 * unlike the other tables.
 */
export const ceReplyConfidence = {
  HIGH: "certain",
  MEDIUM: "likely",
  LOW: "uncertain",
} satisfies Record<ThreadReply["classificationConfidence"], string>;

/**
 * The verdict alone; the reason for it comes from ceFollowupReason.
 */
export const ceFollowupDecision = {
  FOLLOW_UP_DUE: "A follow-up is fitting now",
  WAIT: "Wait",
  DO_NOT_FOLLOW_UP: "Do not follow up",
  MANUAL_REVIEW: "Check it yourself",
} satisfies Record<FollowupEvaluation["decision"], string>;

/**
 * REVIEW_REQUIRED is also a status of e-mails, with other words there, so a code must be read with
 * the table of its own record.
 */
export const ceCampaignStatus = {
  ACTIVE: "Running",
  PAUSED: "Paused",
  REVIEW_REQUIRED: "Waiting for you",
  STOPPED: "Stopped",
  ENDED: "Ended",
} satisfies Record<ManagedCampaign["status"], string>;

/** Why a follow-up is due or not, and why a campaign no longer runs. */
export const ceFollowupReason = {
  CHECK_REQUIRED: "Not checked yet",
  NOTHING_SENT: "Nothing sent yet",
  SUGGESTIONS_PAUSED: "Suggestions paused",
  ASKED_NOT_TO_CONTACT: "No further contact wanted",
  EMPLOYER_DECLINED: "The employer declined",
  CONTACT_ROUTE_BOUNCED: "The address takes no email",
  REPLY_NEEDS_PERSONAL_RESPONSE: "A reply is waiting for you",
  DELIVERY_UNKNOWN: "Delivery uncertain",
  LIMIT_REACHED: "Your limit is reached",
  EMPLOYER_REPLY_DATE: "The employer named a date",
  TOO_EARLY: "Still too early",
  POSTING_NO_LONGER_PUBLISHED: "The posting was taken down",
  VACANCY_CHECK_REQUIRED: "Check the vacancy first",
  OPEN_NO_REPLY: "Posting live, no reply",
  NO_REPLY_VACANCY_UNVERIFIED: "No reply, posting not verifiable",
  OBSERVATION_ENDED: "The 30 days are over",
  REPLIES_CANNOT_BE_READ: "Replies cannot be read",
  REPLY_RECEIVED: "Reply received",
  CASE_ENDED: "This case is closed",
};
