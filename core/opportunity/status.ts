// The road of a case: what happens to it, and what each status opens.
import { CASE_ENDS, type CaseEnd, type CaseStatus, type OpportunityCaseDetail } from "../contract/opportunity";

type Moves = Partial<Record<CaseStatus, CaseStatus>>;

const all = (from: readonly CaseStatus[], to: CaseStatus): Moves => Object.fromEntries(from.map((one) => [one, to]));

const REVIEWABLE: readonly CaseStatus[] = ["NEW", "REVIEWING", "REVIEWED", "CLARIFICATION_REQUIRED"];
const UNSENT: readonly CaseStatus[] = ["PREPARING", "PREPARED", "APPROVAL_REQUIRED", "APPROVED"];
const SENT: readonly CaseStatus[] = ["ACTIVATED", "FOLLOW_UP", "REPLIED", "INTERVIEW"];

/**
 * Everything that is written into a case's record, and where it moves the case from which status. From any other the
 * case stays where it is: a new fit review does not take an application back that has been sent.
 */
const CASE_EVENTS = {
  CASE_CREATED: {},
  VACANCY_CHECKED: {},

  REVIEW_STARTED: all(REVIEWABLE, "REVIEWING"),
  REVIEW_COMPLETED: { REVIEWING: "REVIEWED" },
  REVIEW_ASKS_FOR_CLARIFICATION: { REVIEWING: "CLARIFICATION_REQUIRED" },
  REVIEW_FAILED: { REVIEWING: "NEW" },
  REVIEW_OVERRULED: { CLARIFICATION_REQUIRED: "REVIEWED" },

  /** It replaces the package and the e-mails before it. */
  PACKAGE_PREPARED: all([...REVIEWABLE, ...UNSENT], "PREPARED"),
  PACKAGE_ACCEPTED: {},
  PACKAGE_DECLINED: all(UNSENT, "REVIEWED"),

  EMAIL_PREVIEWED: { PREPARED: "APPROVAL_REQUIRED", APPROVED: "APPROVAL_REQUIRED" },
  EMAIL_APPROVED: { APPROVAL_REQUIRED: "APPROVED" },
  EMAIL_REVOKED: all(["APPROVAL_REQUIRED", "APPROVED"], "PREPARED"),
  /** Another e-mail may wait for its approval meanwhile. */
  EMAIL_SENDING: all(["PREPARED", "APPROVAL_REQUIRED", "APPROVED"], "ACTIVATING"),
  /** It certainly has not left. One whose fate is unknown leaves the case "Sending". */
  EMAIL_NOT_SENT: { ACTIVATING: "APPROVED" },
  EMAIL_SENT: { ACTIVATING: "ACTIVATED" },
  FOLLOW_UP_SENT: { ACTIVATED: "FOLLOW_UP" },
  REPLY_RECEIVED: all(["ACTIVATING", "ACTIVATED", "FOLLOW_UP"], "REPLIED"),
  REPLY_OFFERS: all(["ACTIVATING", "ACTIVATED", "FOLLOW_UP"], "REPLIED"),
  /** Both only when the reply says so beyond doubt. A refusal ends the case. */
  REPLY_INVITES: all(["ACTIVATING", ...SENT], "INTERVIEW"),
  REPLY_REFUSES: all(["ACTIVATING", ...SENT], "REJECTED"),
  /** By its person, who knows better. What the reply is instead comes after it. */
  REFUSAL_CORRECTED: { REJECTED: "ACTIVATED" },
  INTERVIEW_CONFIRMED: all(["PREPARED", ...SENT], "INTERVIEW"),
  /** Its day has passed, and nobody knows yet what follows. */
  INTERVIEW_HELD: {},
  /** By their person's own word. Whoever applied on the employer's page has sent nothing from here. */
  ENDED_HIRED: all([...UNSENT, ...SENT], "CLOSED"),
  ENDED_DECLINED: all([...UNSENT, ...SENT], "REJECTED"),
  ENDED_WITHDRAWN: { ...all([...REVIEWABLE, ...UNSENT], "SKIPPED"), ...all(SENT, "CLOSED") },
  INTERVIEW_CONTEXT_EXPORTED: {},
  INTERVIEW_CONTEXT_SHARED: {},
  INTERVIEW_CONTEXT_UNSHARED: {},

  PROOF_PACK_CREATED: {},
  PROOF_PACK_APPROVED: {},
  PROOF_LINK_CREATED: {},
  PROOF_LINK_REVOKED: {},
} satisfies Record<string, Moves>;

export type CaseEventType = keyof typeof CASE_EVENTS;

export function statusAfter(status: CaseStatus, event: CaseEventType): CaseStatus {
  const moves: Moves = CASE_EVENTS[event];
  return moves[status] ?? status;
}

const INVITATIONS: readonly string[] = ["REPLY_INVITES", "INTERVIEW_CONFIRMED"] satisfies CaseEventType[];

export const wasInvited = (events: readonly { event_type: string }[]) =>
  events.some(({ event_type }) => INVITATIONS.includes(event_type));

const ENDS: readonly string[] = [
  "REPLY_REFUSES",
  "ENDED_HIRED",
  "ENDED_DECLINED",
  "ENDED_WITHDRAWN",
] satisfies CaseEventType[];

/** What ended a case that is closed. */
export const endIn = <Event extends { event_type: string }>(events: readonly Event[]): Event | undefined =>
  events.findLast(({ event_type }) => ENDS.includes(event_type));

const BEEN_THERE: readonly string[] = ["INTERVIEW_HELD", "ENDED_HIRED"] satisfies CaseEventType[];

/** Whoever was invited and got the job has been to the interview, whatever day it was. */
export const hasBeenThere = (events: readonly { event_type: string }[]) =>
  wasInvited(events) && events.some(({ event_type }) => BEEN_THERE.includes(event_type));

const PACKAGE_MADE: CaseEventType = "PACKAGE_PREPARED";
const PACKAGE_REFUSED: CaseEventType = "PACKAGE_DECLINED";

/** Also in a case that has come to its end since. */
export const hasPackage = (events: readonly { event_type: string }[]) =>
  events.findLast(({ event_type }) => event_type === PACKAGE_MADE || event_type === PACKAGE_REFUSED)?.event_type ===
  PACKAGE_MADE;

/** And not by its person's own word. */
export const isEndedByReply = ({ opportunity, events }: Pick<OpportunityCaseDetail, "opportunity" | "events">) =>
  opportunity.status === "REJECTED" && !events.some(({ event_type }) => event_type === "ENDED_DECLINED");

const among = (statuses: readonly CaseStatus[]) => (status: CaseStatus) => statuses.includes(status);

export const isSent = among(SENT);
export const isPrepared = among(["PREPARED", "APPROVAL_REQUIRED", "APPROVED", "ACTIVATING", ...SENT]);
/** How its person can say that it ended. Whoever has prepared nothing yet can only want it no more. */
export const endsOf = (status: CaseStatus): CaseEnd[] =>
  CASE_ENDS.filter((end) => status in CASE_EVENTS[`ENDED_${end}`]);
/** Also when it has come to its end since. */
export const wasSent = among([...SENT, "REJECTED", "CLOSED"]);
export const isClosed = among(["CLOSED", "CANCELLED", "REJECTED", "SKIPPED", "FAILED"]);
export const isInterviewReady = among(["PREPARED", ...SENT]);
export const hasProofPacks = (status: CaseStatus) => !among(["CANCELLED", "FAILED"])(status);
