/*
 * Decides whether a follow-up is due and, if so, freezes a draft for the person to approve. The
 * state is worked out anew from stored e-mails, replies, the employer's date, the preference and
 * the vacancy check, and is asked for again before each draft. A draft takes its recipient,
 * package and mailbox from the last sent e-mail, then goes through the same approval and sending
 * as a first one. The actions at the end expose this and store the preference and the date.
 */
import type { FollowupState, ResponseWindow } from "../../../core/contract/case-mail";
import { DAY_MS } from "../../../core/day";
import { isOwnPosting } from "../../../core/jobs/own-posting";
import { hasOpenFollowup } from "../../../core/opportunity/emails";
import { followupTiming } from "../../../core/opportunity/follow-up";
import { action } from "../../actions/action";
import { once } from "../../actions/once";
import { Refusal } from "../../http/refusal";
import { mailboxOf } from "../../mailboxes/actions";
import {
  followupPreference,
  type ReplyDate,
  replyDateOf,
  saveFollowupPreference,
  saveReplyDate,
} from "../../store/opportunity-follow-ups";
import { repliesOfCase } from "../../store/opportunity-replies";
import { caseNamed, openCaseNamed } from "../cases";
import { type Grounds, groundsOf } from "../detail";
import { isSecureLink } from "../secure-link";
import { type Asking, currentEmails } from "./emails";
import { type Draft, expiryOf, freezeEmail, refuseUnableToSend, refuseUnsafe } from "./freezing";

/**
 * An own posting has nothing to check and always counts as fresh; a vacancy without any check
 * gives undefined. Otherwise a check is fresh for less than a day: after 23 hours it is, after
 * exactly 24 it is not.
 */
function vacancyOf({ opportunity, observations, vacancyDossier }: Grounds, now: Date) {
  if (isOwnPosting(opportunity.job_id)) return { status: "UNKNOWN", isFresh: true } as const;
  const [latest] = observations;
  const checkedAt = vacancyDossier?.lastCheckedAt;
  if (!latest || !checkedAt) return undefined;
  return { status: latest.observation.status, isFresh: now.getTime() - new Date(checkedAt).getTime() < DAY_MS };
}

/** Whether a follow-up is due. All that it rests on is stored, so a restart changes nothing. */
export async function followupState(asking: Asking, grounds: Grounds): Promise<FollowupState> {
  const { database, now } = asking.services;
  const { id } = grounds.opportunity;
  const emails = await currentEmails(asking, id);
  const sent = emails.filter(({ status }) => status === "SENT");
  const preference = await followupPreference(database, id);
  // Drops sent rows without a date. With none left, `Math.max()` would give -Infinity and an
  // invalid date, hence the test for length below.
  const times = sent.flatMap(({ sent_at }) => sent_at?.getTime() ?? []);
  const known = {
    preference,
    lastSentAt: times.length ? new Date(Math.max(...times)) : undefined,
    followupsSent: sent.filter(({ kind }) => kind === "FOLLOW_UP").length,
    isUncertain: emails.some(({ status }) => status === "SEND_REQUESTED" || status === "DELIVERY_UNKNOWN"),
    replies: (await repliesOfCase(database, id)).map(({ classification }) => classification),
    answerBy: (await replyDateOf(database, id))?.ends_at,
    vacancy: vacancyOf(grounds, now()),
  };
  return { preference, evaluation: followupTiming(known, now()) };
}

/**
 * Puts a follow-up before the person, in the thread of the last e-mail or in the named one. Nothing is sent without their
 * approval.
 */
export async function draftFollowup(
  asking: Asking,
  grounds: Grounds,
  draft: Omit<Draft, "recipient">,
  threadId?: string | null,
): Promise<void> {
  const { database, now } = asking.services;
  const { id } = await openCaseNamed(asking, grounds.opportunity.id);
  // Asked again although the page has shown it: a reply or a passing day may have changed the
  // answer since.
  const { evaluation } = await followupState(asking, grounds);
  if (evaluation.decision !== "FOLLOW_UP_DUE") throw new Refusal(409, "No follow-up is due now. Recheck the timing.");
  const emails = await currentEmails(asking, id);
  if (hasOpenFollowup(emails.map(({ kind, status }) => ({ action_kind: kind, status }))))
    throw new Refusal(409, "Another follow-up waits for you. Decide on it first.");
  // The list is newest first, so this finds the latest sent e-mail, or the latest of the named
  // thread. A null or missing thread id accepts any thread.
  const last = emails.find(({ status, thread_id }) => status === "SENT" && (!threadId || thread_id === threadId));
  if (!last) throw new Refusal(409, "No follow-up is due now. Recheck the timing.");
  // The recipient is the one the last e-mail went to, which is why the draft comes without one.
  const { recipient, packageHash } = last.payload;
  refuseUnsafe({ ...draft, recipient });
  const mailbox = await mailboxOf(asking, last.mailbox_id);
  refuseUnableToSend(mailbox);
  const frame = {
    opportunity_id: id,
    package_id: last.package_id,
    packageHash,
    kind: "FOLLOW_UP",
    expires_at: expiryOf(grounds, now()),
    thread_id: last.thread_id,
    mailbox,
  } as const;
  await freezeEmail(database, frame, { ...draft, recipient }, now());
}

const windowOf = (date: Pick<ReplyDate, "ends_at"> | null | undefined): { window?: ResponseWindow } =>
  date ? { window: { ends_at: date.ends_at.toISOString() } } : {};

export const followupActions = [
  action("ce_opportunity_followup_evaluate", async ({ id }, context) =>
    followupState(context, await groundsOf(context, id)),
  ),

  action("ce_opportunity_followup_preference", async ({ id, enabled, maxFollowups }, context) => {
    // Switching on needs an open case; switching off works in a closed one too.
    await (enabled ? openCaseNamed : caseNamed)(context, id);
    // Keeps both fields in step: enabled with 0 follow-ups is stored as disabled, and disabled
    // with 3 is stored with 0.
    const preference = { enabled: enabled && maxFollowups > 0, max_followups: enabled ? maxFollowups : 0 };
    await saveFollowupPreference(context.services.database, id, preference);
    return { preference };
  }),

  action("ce_opportunity_followup_prepare", async (fields, context) => {
    await once(context, fields, async () => {
      const { id, subject, message } = fields;
      await draftFollowup(context, await groundsOf(context, id), { subject, message });
      return {};
    });
  }),

  action("ce_opportunity_response_window", async (fields, context) => {
    const { id, set, requestId, endsAt, sourceKind, sourceExcerpt, sourceUrl, confirmed } = fields;
    const { database } = context.services;
    await caseNamed(context, id);
    // Without `set` this only reads the stored date, so it needs no request id.
    if (!set) return windowOf(await replyDateOf(database, id));
    if (!requestId)
      throw new Refusal(400, "Something in this request is missing or wrong. Reload the page and try again.");
    // Only a date needs confirming; leaving it out clears the stored one.
    if (endsAt && !confirmed) throw new Refusal(400, "Confirm that the employer stated this date.");
    if (sourceUrl && !isSecureLink(sourceUrl)) throw new Refusal(400, "The link has to begin with https://.");
    // The fields count together with the request id, so the same id with another date is saved as
    // a correction.
    return once(context, { ...fields, requestId }, async () => {
      const date = endsAt
        ? {
            ends_at: new Date(endsAt),
            source_kind: sourceKind,
            source_excerpt: sourceExcerpt,
            source_url: sourceUrl,
          }
        : null;
      await saveReplyDate(database, id, date);
      return windowOf(date);
    });
  }),
];
