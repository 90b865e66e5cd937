// The words of the check for applications that were sent already.
import type { RESCUE_CHANNELS, RESCUE_PRIOR, RescueOutcome, RescueReason } from "../contract/rescue-choices";

/**
 * Typed by the contract's own list, so a channel added there without a label here fails to
 * compile. The advice treats EMAIL, RECRUITER and REFERRAL as direct; with the others a confirmed
 * contact does not count.
 */
export const ceRescueChannels: Record<(typeof RESCUE_CHANNELS)[number], string> = {
  JOB_BOARD: "Job board or applicant system",
  COMPANY_SITE: "Company careers page",
  EMAIL: "Email to a named person",
  RECRUITER: "Through a recruiter",
  REFERRAL: "Through a referral",
  OTHER: "Another way",
};

/**
 * The advice has no branch for AUTO_ACK, so it leads to the same result as NONE: an automatic
 * confirmation does not end the silence.
 */
export const ceRescuePrior: Record<(typeof RESCUE_PRIOR)[number], string> = {
  NONE: "Nothing yet",
  AUTO_ACK: "Only an automatic confirmation",
  HUMAN_REPLY: "A person replied",
  INTERVIEW_INVITE: "Invited to an interview",
  REJECTION: "They declined",
  ASKED_NOT_TO_CONTACT: "They asked me not to contact them",
};

/**
 * ALTERNATIVE_ROLE takes the place of CLOSED after a long silence or a withdrawn posting, provided
 * that there are other roles to show.
 */
export const ceRescueOutcome: Record<RescueOutcome, string> = {
  WAIT: "Wait",
  FOLLOW_UP: "A follow-up may be appropriate",
  CLARIFY: "Clarify first",
  CLOSED: "Treat as closed",
  DO_NOT_CONTACT: "Do not contact",
  ALTERNATIVE_ROLE: "Look at another role",
  MANUAL_REVIEW: "Needs your personal review",
};

/**
 * Some sentences lean on the rules in `adviceFor` and must change with them: "60 days" repeats
 * SILENT_AFTER_DAYS, and "the date shown" is `dueAt`, which is returned with TOO_EARLY and with no
 * other reason.
 */
export const ceRescueReason: Record<RescueReason, string> = {
  ASKED_NOT_TO_CONTACT: "You or the employer asked for no further contact. Respect that.",
  EMPLOYER_DECLINED: "The employer declined this application.",
  UNCONFIRMED_REJECTION: "A reply looks like a rejection, but you have not confirmed that label yet.",
  REPLY_NEEDS_PERSONAL_RESPONSE:
    "Someone has replied or invited you. Answer them personally instead of sending a generic follow-up.",
  UNREVIEWED_REPLY: "There is a reply you have not reviewed yet. Read it first.",
  CONTACT_ROUTE_BOUNCED: "A message to this contact bounced. Find a valid route before writing again.",
  CASE_CLOSED: "The linked opportunity case is closed.",
  APPLICATION_DATE_UNKNOWN: "The application date is missing or in the future.",
  POSTING_NO_LONGER_PUBLISHED:
    "The posting is no longer published at the employer's board. That does not prove hiring has ended.",
  TOO_EARLY: "It is too early to follow up. Wait until the date shown.",
  LONG_SILENCE: "It has been more than 60 days without a reply.",
  NO_CONFIRMED_CONTACT_ROUTE:
    "There is no confirmed direct contact for this application. Zelmora will not guess one or escalate to a manager.",
  OPEN_NO_REPLY: "The posting is still published and there has been no reply.",
  NO_REPLY_VACANCY_UNVERIFIED:
    "There has been no reply. The posting could not be checked at a supported employer board.",
};
