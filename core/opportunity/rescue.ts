// Which next step suits an application that was sent and has not been answered.

import type { ReplyClass } from "../contract/case-mail";
import type { CaseStatus, VacancyStatus } from "../contract/opportunity";
import type { RescueIntake, RescueResult } from "../contract/rescue";
import { DAY_MS } from "../day";
import { isFromPerson, SILENCE_MS } from "./follow-up";
import { isClosed } from "./status";

export interface SentApplication {
  intake: RescueIntake;
  vacancy: VacancyStatus;
  /** Of the opportunity case that was sent for the job, or else of the one for the same résumé. */
  caseStatus: CaseStatus | undefined;
  /** That were found for that case. */
  replies: readonly { classification: ReplyClass; isConfirmed: boolean }[];
  alternatives: RescueResult["alternatives"];
  today: Date;
}

const SILENT_AFTER_DAYS = 60;
/** The day that a person calls today begins this much earlier in the east than the date counts from. */
const EARLIEST_TODAY_DAYS = -14 / 24;

const DIRECT_CHANNELS: readonly RescueIntake["channel"][] = ["EMAIL", "RECRUITER", "REFERRAL"];

export const isDirect = (channel: RescueIntake["channel"]) => DIRECT_CHANNELS.includes(channel);

type Advice = Pick<RescueResult, "recommendation" | "reason" | "dueAt">;

function adviceFor({ intake, vacancy, caseStatus, replies, alternatives, today }: SentApplication): Advice {
  // The form keeps answers that it has hidden again: they are not part of what the person says.
  const heard = intake.communicationScope ? intake.priorCommunication : "NONE";
  const hasContact = isDirect(intake.channel) && intake.contactConfirmed;
  const applied = intake.appliedOn ? new Date(intake.appliedOn).getTime() : Number.NaN;
  const days = (today.getTime() - applied) / DAY_MS;
  const elsewhere = alternatives.length ? "ALTERNATIVE_ROLE" : "CLOSED";

  const replied = (classification: ReplyClass) => replies.find((reply) => reply.classification === classification);
  const fromPeople = replies.filter(({ classification }) => isFromPerson(classification));

  if (heard === "ASKED_NOT_TO_CONTACT" || replied("OPT_OUT"))
    return { recommendation: "DO_NOT_CONTACT", reason: "ASKED_NOT_TO_CONTACT" };
  if (heard === "REJECTION" || caseStatus === "REJECTED" || replied("NEGATIVE")?.isConfirmed)
    return { recommendation: "CLOSED", reason: "EMPLOYER_DECLINED" };
  // Its person has ended it, whatever was written before.
  if (caseStatus && isClosed(caseStatus)) return { recommendation: "CLOSED", reason: "CASE_CLOSED" };
  if (replied("NEGATIVE")) return { recommendation: "MANUAL_REVIEW", reason: "UNCONFIRMED_REJECTION" };
  if (replied("UNKNOWN")) return { recommendation: "MANUAL_REVIEW", reason: "UNREVIEWED_REPLY" };
  if (
    fromPeople.length ||
    heard === "HUMAN_REPLY" ||
    heard === "INTERVIEW_INVITE" ||
    caseStatus === "REPLIED" ||
    caseStatus === "INTERVIEW"
  )
    return { recommendation: "MANUAL_REVIEW", reason: "REPLY_NEEDS_PERSONAL_RESPONSE" };
  if (replied("BOUNCE")) return { recommendation: "CLARIFY", reason: "CONTACT_ROUTE_BOUNCED" };
  if (!(days >= EARLIEST_TODAY_DAYS)) return { recommendation: "CLARIFY", reason: "APPLICATION_DATE_UNKNOWN" };
  if (vacancy === "CLOSED_OBSERVED") return { recommendation: elsewhere, reason: "POSTING_NO_LONGER_PUBLISHED" };
  const due = new Date(applied + SILENCE_MS);
  if (today < due) return { recommendation: "WAIT", reason: "TOO_EARLY", dueAt: due.toISOString() };
  if (days > SILENT_AFTER_DAYS) return { recommendation: elsewhere, reason: "LONG_SILENCE" };
  if (!hasContact) return { recommendation: "CLARIFY", reason: "NO_CONFIRMED_CONTACT_ROUTE" };
  return {
    recommendation: "FOLLOW_UP",
    reason: vacancy === "OPEN_OBSERVED" ? "OPEN_NO_REPLY" : "NO_REPLY_VACANCY_UNVERIFIED",
  };
}

export const rescueOf = (application: SentApplication): RescueResult => ({
  ...adviceFor(application),
  alternatives: application.alternatives,
});
