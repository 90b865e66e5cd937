/*
 * Runs follow-up campaigns for applications sent by mail. The actions start a campaign and let a
 * person pause, resume or stop it, while `followCampaigns` goes through the active ones without a
 * request. Each look reads the replies first, then checks the timing, and at most prepares one
 * draft. Changes by control and drafting both go through `inOwnersTurn`, and the draft step reads
 * the campaign again there, because it may have changed during the slow reading before.
 */
import type { ManagedCampaign } from "../../../core/contract/case-mail";
import { DAY_MS } from "../../../core/day";
import { hasOpenFollowup } from "../../../core/opportunity/emails";
import { followupDraft, followupSubject } from "../../../core/opportunity/follow-up-draft";
import { action } from "../../actions/action";
import { Refusal } from "../../http/refusal";
import { mailboxOf } from "../../mailboxes/actions";
import { mayRead } from "../../mailboxes/mailbox";
import type { Services } from "../../services";
import { mailboxesOf } from "../../store/mailboxes";
import { type EmailRow, findEmail, revokeUnsent } from "../../store/opportunity-emails";
import {
  activeCampaigns,
  type CampaignRow,
  campaignOf,
  countCampaignDraft,
  followupPreference,
  moveCampaign,
  startCampaign,
} from "../../store/opportunity-follow-ups";
import { inOwnersTurn } from "../../store/owner-keys";
import { caseNamed, openCaseNamed } from "../cases";
import { groundsOf } from "../detail";
import { checkVacancy } from "../vacancy";
import { inNameOf } from "./answers";
import { type Asking, shownEmails } from "./emails";
import { reasonOf } from "./failures";
import { draftFollowup, followupState } from "./follow-ups";
import { readReplies } from "./replies";

const LONGEST_MS = 30 * DAY_MS;

export function shownCampaign(campaign: CampaignRow | undefined): ManagedCampaign | undefined {
  return (
    campaign && {
      status: campaign.status,
      followup_count: campaign.followup_count,
      max_followups: campaign.max_followups,
      observation_ends_at: campaign.ends_at.toISOString(),
      ...(campaign.stop_reason && { stop_reason: campaign.stop_reason }),
    }
  );
}

/**
 * The statuses each control may start from, and where it leads. STOPPED and ENDED appear in no
 * `from`, so a campaign that got there cannot be resumed.
 */
const CONTROLS = {
  PAUSE: { from: ["ACTIVE"], to: "PAUSED" },
  RESUME: { from: ["PAUSED", "REVIEW_REQUIRED"], to: "ACTIVE" },
  STOP: { from: ["ACTIVE", "PAUSED", "REVIEW_REQUIRED"], to: "STOPPED" },
} as const;

export const campaignActions = [
  action("ce_opportunity_campaign_start", async ({ id, initialActionId, maxFollowups }, context) => {
    const { database, now } = context.services;
    await openCaseNamed(context, id);
    const email = await findEmail(database, id, initialActionId);
    if (email?.kind !== "INITIAL" || email.status !== "SENT")
      throw new Refusal(409, "A campaign begins with an application email that was sent.");
    if (!(await followupPreference(database, id)).enabled)
      throw new Refusal(409, "Enable follow-up timing suggestions first.");
    // The same check guards a start and a resume, so that no campaign becomes active where a
    // follow-up is already ruled out.
    await refuseWhenEnded(context, id);
    const mailbox = await mailboxOf(context, email.mailbox_id);
    if (!mayRead(mailbox) || !mailbox.is_monitored)
      throw new Refusal(409, "A campaign has to see replies. Enable reply monitoring for this mailbox first.");
    // Fixed at the start and untouched by a pause: a campaign begun on 1 March ends on 31 March,
    // even if it rested for a week.
    const ends_at = new Date(now().getTime() + LONGEST_MS);
    const campaign = { opportunity_id: id, email_id: email.id, max_followups: maxFollowups, ends_at };
    if (!(await startCampaign(database, campaign)))
      throw new Refusal(409, "This opportunity has had its campaign. Reload the opportunity.");
  }),

  action("ce_opportunity_campaign_control", async ({ id, control }, context) => {
    const { services, ownerKey } = context;
    await caseNamed(context, id);
    if (control === "RESUME") await refuseWhenEnded(context, id);
    await inOwnersTurn(services.database, ownerKey, async () => {
      const { from, to } = CONTROLS[control];
      if (!(await moveCampaign(services.database, id, from, to)))
        throw new Refusal(409, "The campaign changed meanwhile. Reload the opportunity.");
      // Pausing or stopping also withdraws follow-ups that have not gone out. It comes after the
      // move, so a refused control leaves them alone.
      if (control !== "RESUME") await revokeUnsent(services.database, id, "FOLLOW_UP");
    });
  }),
];

async function refuseWhenEnded(asking: Asking, caseId: string): Promise<void> {
  if ((await timingOf(asking, caseId)).decision === "DO_NOT_FOLLOW_UP")
    throw new Refusal(409, "No follow-up is fitting here any more. Recheck the timing to see why.");
}

/** One look at one campaign: it reads the thread, and puts a draft before the person when a follow-up is due. */
async function follow(asking: Asking, caseId: string): Promise<void> {
  const { services, account, ownerKey } = asking;
  const { database, now } = services;
  const campaign = await campaignOf(database, caseId);
  if (campaign?.status !== "ACTIVE") return;
  // Comes before any mailbox is read. The end itself counts as over, since the comparison includes
  // equality.
  if (campaign.ends_at <= now()) {
    await moveCampaign(database, caseId, ["ACTIVE"], "ENDED", "OBSERVATION_ENDED");
    return;
  }
  const email = await findEmail(database, caseId, campaign.email_id);
  if (!email) return;
  const mailbox = (await mailboxesOf(database, account.id)).find(({ id }) => id === email.mailbox_id);
  // Nobody would see an answer.
  if (mailbox?.status !== "CONNECTED" || !mayRead(mailbox) || !mailbox.is_monitored) {
    // Moves the campaign out of ACTIVE, so later looks pass it by until the person resumes it.
    await moveCampaign(database, caseId, ["ACTIVE"], "REVIEW_REQUIRED", "REPLIES_CANNOT_BE_READ");
    return;
  }
  // After an incomplete reading an answer may still be unseen, so nothing is drafted and the
  // campaign stays active for the next look.
  if (!(await readReplies(asking, caseId, mailbox)).complete) return;

  const mayFollow = campaign.followup_count < campaign.max_followups;
  // The vacancy is checked only when the timing asks for it and a draft is still allowed. The
  // result is not used here; `draftWhenDue` evaluates the timing anew.
  if (mayFollow && (await timingOf(asking, caseId)).reason === "VACANCY_CHECK_REQUIRED")
    await checkVacancy(asking, caseId);
  await inOwnersTurn(database, ownerKey, () => draftWhenDue(asking, caseId, email));
}

const timingOf = async (asking: Asking, caseId: string) =>
  (await followupState(asking, await groundsOf(asking, caseId))).evaluation;

/**
 * Repeats the checks on status and count inside the owner's turn, since a pause or another process
 * may have come first. With `max_followups` at 2, a count of 2 ends it here.
 */
async function draftWhenDue(asking: Asking, caseId: string, { payload, thread_id }: EmailRow): Promise<void> {
  const { database } = asking.services;
  const campaign = await campaignOf(database, caseId);
  if (campaign?.status !== "ACTIVE" || campaign.followup_count >= campaign.max_followups) return;
  if ((await timingOf(asking, caseId)).decision !== "FOLLOW_UP_DUE") return;
  const emails = await shownEmails(asking, caseId);
  // One open follow-up at a time: a draft still waiting for the person keeps the next look from
  // adding another.
  if (hasOpenFollowup(emails)) return;
  const grounds = await groundsOf(asking, caseId);
  const draft = { subject: followupSubject(payload.subject), message: followupDraft(grounds.opportunity) };
  await draftFollowup(asking, grounds, draft, thread_id);
  // Counted after the draft exists, so a failed draft uses up nothing. What counts towards the
  // maximum is the draft, whether or not it is sent later.
  await countCampaignDraft(database, caseId);
}

/** Looks after all campaigns once; several processes may do so at the same time. */
export async function followCampaigns(services: Services, log: (line: string) => void): Promise<void> {
  for (const { opportunity_id, account_id } of await activeCampaigns(services.database)) {
    const asking = await inNameOf(services, account_id);
    if (!asking) continue;
    // A failure while following one campaign is logged and the loop goes on to the next; the
    // failed one is tried again on a later run if it is still active.
    await follow(asking, opportunity_id).catch((failure) =>
      log(`The campaign of case ${opportunity_id} waits for another look: ${reasonOf(failure)}`),
    );
  }
}
