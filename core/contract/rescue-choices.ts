/** What the person says of an application that was sent already. Channels and answers stand in the order of choice. */
export const RESCUE_CHANNELS = ["JOB_BOARD", "COMPANY_SITE", "EMAIL", "RECRUITER", "REFERRAL", "OTHER"] as const;
export const RESCUE_PRIOR = [
  "NONE",
  "AUTO_ACK",
  "HUMAN_REPLY",
  "INTERVIEW_INVITE",
  "REJECTION",
  "ASKED_NOT_TO_CONTACT",
] as const;
export const LONGEST_RESCUE_NOTE = 500;

/** What the check advises. */
export type RescueOutcome =
  "WAIT" | "FOLLOW_UP" | "CLARIFY" | "CLOSED" | "DO_NOT_CONTACT" | "ALTERNATIVE_ROLE" | "MANUAL_REVIEW";

export type RescueReason =
  | "ASKED_NOT_TO_CONTACT"
  | "EMPLOYER_DECLINED"
  | "UNCONFIRMED_REJECTION"
  | "REPLY_NEEDS_PERSONAL_RESPONSE"
  | "UNREVIEWED_REPLY"
  | "CONTACT_ROUTE_BOUNCED"
  | "CASE_CLOSED"
  | "APPLICATION_DATE_UNKNOWN"
  | "POSTING_NO_LONGER_PUBLISHED"
  | "TOO_EARLY"
  | "LONG_SILENCE"
  | "NO_CONFIRMED_CONTACT_ROUTE"
  | "OPEN_NO_REPLY"
  | "NO_REPLY_VACANCY_UNVERIFIED";
