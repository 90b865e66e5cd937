import type { MailProviderId } from "./mailboxes";
import type { CapturedEvidence, OpportunityPackage } from "./opportunity";

/** What there is to make an application package from, and the packages made so far, newest first. */
export interface PackagesReply {
  packages: OpportunityPackage[];
  /** Where the posting says to apply: a page, or an email address. */
  applicationUrl?: string;
  coverLetter?: string;
  coverLetterAvailable: boolean;
  /** False when the résumé was changed after the case had been made. */
  documentMatches: boolean;
  validationIssues: string[];
  /** Only what the person has confirmed and approved for public use, as it stands now. */
  evidenceOptions: Pick<CapturedEvidence, "id" | "claim">[];
}

/** A connected mailbox, as a case shows it. */
export interface CaseMailbox {
  id: string;
  email_address: string;
  provider: MailProviderId;
  status: "CONNECTED" | "REAUTH_REQUIRED" | "DISCONNECTED";
  granted_scopes: string[];
}

export interface AttachmentMetadata {
  filename: string;
  bytes: number;
  sha256: string;
}

export type EmailStatus =
  | "REVIEW_REQUIRED"
  | "APPROVED"
  /** Taken back before it was sent, or replaced by a newer package. */
  | "REVOKED"
  | "EXPIRED"
  | "SEND_REQUESTED"
  | "SENT"
  /** It may have left; nobody sends it again. */
  | "DELIVERY_UNKNOWN";

export interface EmailPayload {
  sender: { email: string };
  recipient: string;
  subject: string;
  message: string;
  packageHash: string;
}

/** One exact e-mail of a case. */
export interface EmailAction {
  id: string;
  action_kind: "INITIAL" | "FOLLOW_UP";
  status: EmailStatus;
  expires_at: string;
  communication_account_id: string;
  payload: EmailPayload;
  payload_hash: string;
  attachment_metadata: AttachmentMetadata[];
}

/** What a reply may be, in the order in which the classes are offered. */
export const REPLY_CLASSES = [
  "POSITIVE",
  "OFFER",
  "NEGATIVE",
  "INTERVIEW",
  "CLARIFICATION",
  "REQUEST_FOR_DOCUMENTS",
  "REQUEST_FOR_AVAILABILITY",
  "AUTO_REPLY",
  "OUT_OF_OFFICE",
  "OPT_OUT",
  "BOUNCE",
  "UNRELATED",
  "UNKNOWN",
] as const;
export type ReplyClass = (typeof REPLY_CLASSES)[number];

export interface ThreadReply {
  id: string;
  senderEmail: string;
  receivedAt: string;
  subject: string;
  excerpt: string;
  classification: ReplyClass;
  classificationConfidence: "HIGH" | "MEDIUM" | "LOW";
  humanCorrected: boolean;
}

/** By when the employer said they would answer. */
export interface ResponseWindow {
  ends_at: string;
}

export const WINDOW_SOURCES = ["EMAIL", "CALL", "POSTING", "OTHER"] as const;

export interface FollowupPreference {
  enabled: boolean;
  max_followups: number;
}

export interface FollowupEvaluation {
  decision: "FOLLOW_UP_DUE" | "WAIT" | "DO_NOT_FOLLOW_UP" | "MANUAL_REVIEW";
  reason: string;
  dueAt?: string;
}

export interface FollowupState {
  preference: FollowupPreference;
  evaluation: FollowupEvaluation;
}

export interface ManagedCampaign {
  status: "ACTIVE" | "PAUSED" | "REVIEW_REQUIRED" | "STOPPED" | "ENDED";
  followup_count: number;
  max_followups: number;
  observation_ends_at: string;
  stop_reason?: string;
}

export interface ActionsReply {
  accounts: CaseMailbox[];
  /** Newest first. */
  actions: EmailAction[];
  sendingAvailable: boolean;
  gmailConnectAvailable: boolean;
  outlookConnectAvailable: boolean;
  monitors: { communication_account_id: string; enabled: boolean }[];
  /** Newest first. */
  replies: ThreadReply[];
  campaign?: ManagedCampaign;
}
