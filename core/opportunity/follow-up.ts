// When a follow-up would be fitting.
import type { FollowupEvaluation, FollowupPreference, ReplyClass, ThreadReply } from "../contract/case-mail";
import type { VacancyStatus } from "../contract/opportunity";
import { DAY_MS } from "../day";
import type { CaseEventType } from "./status";

/** So long an employer may take to answer before anybody asks again. */
export const SILENCE_MS = 7 * DAY_MS;

export interface Correspondence {
  preference: FollowupPreference;
  /** When the latest e-mail left; nothing while none has. */
  lastSentAt: Date | undefined;
  followupsSent: number;
  /** The fate of an e-mail is not known. */
  isUncertain: boolean;
  replies: readonly ReplyClass[];
  /** Until when the employer wanted to answer. */
  answerBy: Date | undefined;
  vacancy: { status: VacancyStatus; isFresh: boolean } | undefined;
}

const MACHINES: readonly ReplyClass[] = ["AUTO_REPLY", "OUT_OF_OFFICE", "UNRELATED", "BOUNCE"];

/** Machines answer too, and the silence goes on. */
export const isFromPerson = (reply: ReplyClass) => !MACHINES.includes(reply);

/** It leaves everything as it was: who waits for an answer still does. */
export const isSilence = (reply: ReplyClass) => !isFromPerson(reply) && reply !== "BOUNCE";

const EVENTS: Partial<Record<ReplyClass, CaseEventType>> = { NEGATIVE: "REPLY_REFUSES", INTERVIEW: "REPLY_INVITES" };

/** What a new reply means for its case; what is unsure leaves the case open. */
export function eventOfReply({
  classification,
  confidence,
}: {
  classification: ReplyClass;
  confidence: ThreadReply["classificationConfidence"];
}): CaseEventType | undefined {
  if (!isFromPerson(classification)) return undefined;
  // It moves nothing that an unsure one could spoil.
  if (classification === "OFFER") return "REPLY_OFFERS";
  return (confidence === "HIGH" && EVENTS[classification]) || "REPLY_RECEIVED";
}

const ENDINGS: Partial<Record<ReplyClass, string>> = {
  OPT_OUT: "ASKED_NOT_TO_CONTACT",
  NEGATIVE: "EMPLOYER_DECLINED",
  BOUNCE: "CONTACT_ROUTE_BOUNCED",
};

/** Whether a follow-up is due. It is so after a week without an answer, and never before a date the employer named. */
export function followupTiming(known: Correspondence, now: Date): FollowupEvaluation {
  const { preference, lastSentAt, followupsSent, isUncertain, replies, answerBy, vacancy } = known;
  if (!lastSentAt) return { decision: "MANUAL_REVIEW", reason: "NOTHING_SENT" };
  if (!preference.enabled) return { decision: "MANUAL_REVIEW", reason: "SUGGESTIONS_PAUSED" };

  const ending = replies.map((reply) => ENDINGS[reply]).find(Boolean);
  if (ending) return { decision: "DO_NOT_FOLLOW_UP", reason: ending };
  if (replies.some(isFromPerson)) return { decision: "MANUAL_REVIEW", reason: "REPLY_NEEDS_PERSONAL_RESPONSE" };
  if (isUncertain) return { decision: "MANUAL_REVIEW", reason: "DELIVERY_UNKNOWN" };
  if (followupsSent >= preference.max_followups) return { decision: "DO_NOT_FOLLOW_UP", reason: "LIMIT_REACHED" };

  const afterSilence = lastSentAt.getTime() + SILENCE_MS;
  const due = new Date(Math.max(afterSilence, answerBy?.getTime() ?? 0));
  const dueAt = due.toISOString();
  if (now < due)
    return { decision: "WAIT", reason: due.getTime() > afterSilence ? "EMPLOYER_REPLY_DATE" : "TOO_EARLY", dueAt };
  if (vacancy?.isFresh && vacancy.status === "CLOSED_OBSERVED")
    return { decision: "DO_NOT_FOLLOW_UP", reason: "POSTING_NO_LONGER_PUBLISHED" };
  if (!vacancy?.isFresh) return { decision: "MANUAL_REVIEW", reason: "VACANCY_CHECK_REQUIRED", dueAt };
  const reason = vacancy.status === "OPEN_OBSERVED" ? "OPEN_NO_REPLY" : "NO_REPLY_VACANCY_UNVERIFIED";
  return { decision: "FOLLOW_UP_DUE", reason, dueAt };
}
