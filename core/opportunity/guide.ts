// Where a case stands, what to do next and what needs a look.
import type { FitResult, OpportunityCaseDetail } from "../contract/opportunity";
import { isOwnPosting } from "../jobs/own-posting";
import { type CaseEventType, endIn, hasPackage, isClosed, isPrepared, isSent, wasSent } from "./status";
import { ceCaseDecision, ceCaseVacancy } from "./tables";

/**
 * nextStepOf and flagsOf name one of these to send the person on. Flags point no further than
 * "vacancy" and "review".
 */
export type CaseTab =
  "overview" | "vacancy" | "review" | "prepare" | "interview" | "crossborder" | "proof" | "record" | "posting";

/** What a case says about itself. */
export interface Standing {
  /**
   * The whole case is carried along, so that progressOf, nextStepOf and flagsOf can read its
   * events, interview and dossier from one argument.
   */
  detail: OpportunityCaseDetail;
  /** Of the latest review, once that has succeeded. */
  result: FitResult | undefined;
  /** What the review advises, and what the person has made of it. */
  advice: string | undefined;
  /**
   * Words ready to show, not a code: that the posting is their own, what the latest check found,
   * or that there was none.
   */
  vacancy: string;
  /** They brought the posting themselves. No board can be asked about it, so nobody waits for a check. */
  isOwn: boolean;
  /** The person applies whatever the review advises. */
  isOverruled: boolean;
  /** A newer vacancy check exists than the one the review went by. */
  isOutdated: boolean;
}

/**
 * Turns the raw case into what progressOf, nextStepOf and flagsOf go by, so that all of them agree
 * on which review counts.
 */
export function standingOf(detail: OpportunityCaseDetail): Standing {
  // Both lists must come newest first, since only their first entries are read. An empty list
  // gives undefined, which the lines below allow for.
  const [[latest], [review]] = [detail.observations, detail.reviews];
  // Only the newest review counts. If it failed or still runs, there is no result, even when an
  // older one in the list had succeeded.
  const result = review?.status === "SUCCEEDED" ? review.result : undefined;
  const isOwn = isOwnPosting(detail.opportunity.job_id);
  const isOverruled = review?.status === "SUCCEEDED" && review.isOverruled === true;
  // A status that the table does not know gets the words for UNKNOWN, so a new code never leaves
  // this blank.
  const checked = latest ? (ceCaseVacancy[latest.observation.status] ?? ceCaseVacancy.UNKNOWN) : "Not checked yet";
  // Overruling comes before the review's own label, and without a result there is no advice.
  // isOutdated compares ids, not dates: a review that went by check "a" is outdated once "b" is
  // first in the list, while a case without a result is never outdated.
  return {
    detail,
    result,
    advice: isOverruled ? "You decided to apply" : result && ceCaseDecision[result.decision]?.label,
    vacancy: isOwn ? "Your own posting" : checked,
    isOwn,
    isOverruled,
    isOutdated: result !== undefined && review?.observation_id !== latest?.id,
  };
}

/** It comes from no board that we can read. No package is made for it, since nobody knows whether the job is open. */
export const isUnverifiable = ({
  opportunity,
  observations: [latest],
}: Pick<OpportunityCaseDetail, "opportunity" | "observations">) =>
  latest?.observation.status === "UNKNOWN" && !isOwnPosting(opportunity.job_id);

/** Each is judged by itself: a package may be ready although nobody has checked the vacancy. */
export function progressOf({ detail: { opportunity, observations, interview, events }, result, isOwn }: Standing) {
  // Status alone does not decide every step: "ready" also holds when the events show a package,
  // and "interview" waits until the interview is over, not just agreed.
  const { status } = opportunity;
  // Their own posting has no "checked" step, so it has five steps instead of six. Whoever shows
  // them should go by id, not by position.
  return [
    { id: "saved", label: "Saved", done: true },
    ...(isOwn ? [] : [{ id: "checked", label: "Vacancy checked", done: observations.length > 0 }]),
    { id: "reviewed", label: "Fit reviewed", done: result !== undefined },
    { id: "ready", label: "Package ready", done: isPrepared(status) || hasPackage(events) },
    { id: "sent", label: "Sent", done: wasSent(status) },
    { id: "interview", label: "Interview", done: interview?.isOver === true },
  ];
}

/**
 * What nextStepOf hands out: one thing to do and the tab where it is done. The condition it was
 * chosen by is kept apart, as `holds` in the list there.
 */
interface NextStep {
  title: string;
  text: string;
  tab: CaseTab;
  button: string;
  /** Only its person knows how the case ended. */
  asksHowItEnded?: true;
}

/**
 * Looked up by the event that ended the case. The wide key type lets any event be asked for, with
 * undefined for one that has no words here, while `satisfies` still rejects a key that is no event
 * type.
 */
const ENDS: Partial<Record<string, string>> = {
  ENDED_HIRED: "You got the job. Congratulations! Nothing else to do here. The record stays available.",
  ENDED_DECLINED: "The employer has declined. Nothing else to do here. The record stays available.",
  REPLY_REFUSES: "The employer has declined. If we misread their reply, correct it and this case carries on.",
  ENDED_WITHDRAWN: "You no longer wanted this job. Nothing else to do here. The record stays available.",
} satisfies Partial<Record<CaseEventType, string>>;

/** After these an earlier answer is no longer what the person waits on or reads. */
const NEWS: readonly string[] = [
  "REPLY_RECEIVED",
  "REPLY_OFFERS",
  "REPLY_INVITES",
  "INTERVIEW_CONFIRMED",
  "INTERVIEW_HELD",
] satisfies CaseEventType[];

/**
 * `as const` keeps "prepare" a literal. As a plain string it would not fit CaseTab where the steps
 * spread it.
 */
const TO_PREPARE = { tab: "prepare", button: "Open prepare & send" } as const;

/**
 * Lists each possible step with its condition and takes the first that holds. The conditions
 * overlap, so the order of the list is part of the logic.
 */
export function nextStepOf({
  detail: { opportunity, observations, interview, events },
  result,
  isOverruled,
  isOwn,
}: Standing): NextStep {
  const { status } = opportunity;
  // An end without words in ENDS leaves the closed step with its general text.
  const end = endIn(events)?.event_type ?? "";
  // Takes the last match, so events must run oldest first, unlike observations and reviews. With
  // REPLY_OFFERS followed by INTERVIEW_HELD the news is INTERVIEW_HELD, and the offer step no
  // longer holds. Events outside NEWS change nothing.
  const news = events.findLast(({ event_type }) => NEWS.includes(event_type))?.event_type;
  // Either the review or the person is enough to go on.
  const isGoing = result?.decision === "PREPARE" || isOverruled;
  // Narrow conditions stand before the wide ones that include them. In an open case with status
  // INTERVIEW and INTERVIEW_CONFIRMED as the last news, a day that has passed gives "How did it
  // go?", and one to come gives "Prepare for the interview". Further down, isOverruled must
  // precede isGoing, which it implies, or the text would say that the review supports applying.
  // The unverifiable posting precedes both, as no package is made for it.
  const steps: (NextStep & { holds: boolean })[] = [
    {
      holds: isClosed(status),
      title: "This case is closed",
      text: ENDS[end] ?? "Nothing else to do here. The record stays available.",
      ...(end === "REPLY_REFUSES" ? TO_PREPARE : { tab: "record", button: "Open the record" }),
    },
    {
      holds: isSent(status) && news === "REPLY_OFFERS",
      title: "This looks like a job offer",
      text: "Read it here and answer from your own mailbox. Then say how it ended.",
      ...TO_PREPARE,
      asksHowItEnded: true,
    },
    {
      holds: status === "INTERVIEW" && news === "INTERVIEW_HELD",
      title: "Wait to hear from them",
      text: "You have been to the interview. Look for their answer here, or say how it ended once you know.",
      ...TO_PREPARE,
    },
    {
      holds: status === "INTERVIEW" && interview?.isOver === true,
      title: "How did it go?",
      text: "The day of your interview has passed. Say how it ended, or prepare for another one.",
      tab: "interview",
      button: "Open interview",
      asksHowItEnded: true,
    },
    {
      holds: status === "INTERVIEW",
      title: "Prepare for the interview",
      text: "Build a short interview context from your approved package.",
      tab: "interview",
      button: "Open interview",
    },
    {
      holds: status === "REPLIED",
      title: "Read the answer",
      text: "The employer has written back. Read the answer here and reply from your own mailbox.",
      ...TO_PREPARE,
    },
    {
      holds: isSent(status),
      title: "Watch for replies",
      text: "Your application was sent. Check replies and follow-up timing here.",
      ...TO_PREPARE,
    },
    {
      holds: isPrepared(status),
      title: "Approve and send",
      text: "Your package is ready. Check and approve the email, or apply on the employer’s page.",
      ...TO_PREPARE,
    },
    {
      holds: !observations.length && !isOwn,
      title: "Check the vacancy",
      text: "Confirm the posting is still live before you spend more time on it.",
      tab: "vacancy",
      button: "Open vacancy",
    },
    {
      holds: !result,
      title: "Run the fit review",
      text: "See how your evidence matches the requirements and any hard blockers.",
      tab: "review",
      button: "Open fit review",
    },
    {
      holds: isGoing && isUnverifiable({ opportunity, observations }),
      title: "Apply where the posting says",
      text: "Zelmora cannot verify this posting, so you send the application yourself.",
      ...TO_PREPARE,
    },
    {
      holds: isOverruled,
      title: "Prepare your application",
      text: "You have decided to apply. Put together the package you will send.",
      ...TO_PREPARE,
    },
    {
      holds: isGoing,
      title: "Prepare your application",
      text: "The review supports applying. Put together the package you will send.",
      ...TO_PREPARE,
    },
  ];
  // Nothing holds when an unsent case has a result that neither advises PREPARE nor was overruled,
  // such as SKIP.
  return steps.find(({ holds }) => holds) ?? QUESTIONS_LEFT;
}

/**
 * May stand below its use, because nextStepOf reads it when called, after the module has loaded.
 */
const QUESTIONS_LEFT: NextStep = {
  title: "Resolve the open questions",
  text: "The review found gaps or unknowns. Read them before you continue.",
  tab: "review",
  button: "Open fit review",
};

/**
 * "stop" outweighs "warn" in toneOfTab, whatever the order of the flags.
 */
interface Flag {
  tone: "warn" | "stop";
  text: string;
  tab: "vacancy" | "review";
}

/** What to settle before applying. Of an application that has left nothing can be settled any more. */
export function flagsOf({ detail, result, isOutdated, isOverruled, isOwn }: Standing): Flag[] {
  const { status } = detail.opportunity;
  if (isClosed(status) || isSent(status)) return [];
  // Undefined without a check, which then raises the first rule at most and leaves the two about
  // its content silent.
  const latest = detail.observations[0]?.observation;
  // Comparing with true or false keeps missing values quiet: without a dossier sourceFresh is
  // undefined, and no flag about its age appears. A FAILED review leaves no result, so its flag
  // never stands beside those for SKIP, the resume or an outdated review.
  const rules: (Flag & { holds: boolean })[] = [
    { holds: !latest && !isOwn, tone: "warn", text: "The vacancy has not been checked yet.", tab: "vacancy" },
    {
      holds: latest?.status === "CLOSED_OBSERVED",
      tone: "stop",
      text: "The posting is no longer published at the employer's board.",
      tab: "vacancy",
    },
    {
      holds: latest?.changed === true,
      tone: "warn",
      text: "The posting changed since this case was saved.",
      tab: "vacancy",
    },
    {
      holds: detail.vacancyDossier?.reviewContext?.sourceFresh === false,
      tone: "warn",
      text: "The vacancy check behind the review is older than 24 hours.",
      tab: "vacancy",
    },
    {
      holds: detail.reviews[0]?.status === "FAILED",
      tone: "stop",
      text: "The last fit review did not complete.",
      tab: "review",
    },
    {
      holds: result?.decision === "SKIP" && !isOverruled,
      tone: "stop",
      text: "The fit review found a reason to skip this role.",
      tab: "review",
    },
    {
      holds: result?.documentNeedsReview === true,
      tone: "warn",
      text: "Your tailored resume needs a grounding check before you prepare.",
      tab: "review",
    },
    { holds: isOutdated, tone: "warn", text: "A newer vacancy check exists. Run the fit review again.", tab: "review" },
  ];
  // Drops `holds` from what is returned, and an empty array drops the rule itself.
  return rules.flatMap(({ holds, ...flag }) => (holds ? flag : []));
}

/** The gravest of a tab's flags. */
export function toneOfTab(flags: readonly Flag[], tab: CaseTab): Flag["tone"] | undefined {
  const tones = flags.filter((flag) => flag.tab === tab).map(({ tone }) => tone);
  // ["warn", "stop"] gives "stop". Without a stop the rest are all warnings, so the first one
  // speaks for them.
  return tones.includes("stop") ? "stop" : tones[0];
}
