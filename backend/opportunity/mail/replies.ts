/*
 * Fetches the answers to a case's sent e-mails, stores them with a class and a sealed excerpt, and
 * lets them change the case. A sync checks that the mailbox may be read, gathers the threads of
 * the case's mails, classifies what is not yet known, and only then takes the owner's turn to
 * store the replies and apply their effects. A person's correction of a class takes the same turn
 * and can reopen a case that a reply had ended. Since classifying happens outside the turn, the
 * insert has the last word on whether a reply is new.
 */
import { randomUUID } from "node:crypto";
import type { ReplyClass } from "../../../core/contract/case-mail";
import type { CaseEvent } from "../../../core/contract/opportunity";
import { eventOfReply, isSilence } from "../../../core/opportunity/follow-up";
import { withoutQuotes } from "../../../core/opportunity/replies/own-text";
import { type CaseEventType, isEndedByReply, wasInvited } from "../../../core/opportunity/status";
import { singleSpaced } from "../../../core/text/spacing";
import { action } from "../../actions/action";
import { Refusal } from "../../http/refusal";
import { mailboxOf } from "../../mailboxes/actions";
import { type Mailbox, mayRead, type ReceivedMail } from "../../mailboxes/mailbox";
import { canUseMailbox, openMailbox } from "../../mailboxes/providers";
import type { Services } from "../../services";
import type { Database } from "../../store/engine/database";
import type { MailboxRow } from "../../store/mailboxes";
import { eventsOfCase, recordEvent } from "../../store/opportunities";
import { type EmailRow, moveEmail, revokeUnsent } from "../../store/opportunity-emails";
import { campaignOf, moveCampaign } from "../../store/opportunity-follow-ups";
import {
  correctReply,
  insertReply,
  knownMails,
  type ReplyRow,
  repliesOfCase,
  sharedThreads,
} from "../../store/opportunity-replies";
import { inOwnersTurn } from "../../store/owner-keys";
import { sealed } from "../../store/sealing";
import { caseNamed } from "../cases";
import { type Asking, currentEmails, sentCopyOf } from "./emails";
import { reasonOf } from "./failures";
import { classOfReply, type ReplyReader } from "./reply-class";
import { EXCERPTS } from "./shown-replies";

/**
 * Applied to the plain text before it is sealed, so it does not limit the length of what is
 * stored.
 */
const LONGEST_EXCERPT = 2_000;
const LONGEST_SUBJECT = 300;

/** Reads only what belongs to this case's own e-mails. `skipped` threads could be another case's too. */
export async function readReplies(asking: ReplyReader, caseId: string, mailbox: MailboxRow) {
  const { services, ownerKey } = asking;
  const emails = await currentEmails(asking, caseId);
  // A mail sent from another mailbox has its thread there, and one that is not known to be sent
  // has no answers to look for.
  const ours = emails.filter(({ mailbox_id, status }) => mailbox_id === mailbox.id && status === "SENT");
  const opened = openMailbox(services, ownerKey, mailbox);
  // `complete` turns false when a thread cannot be found or read, so the caller knows to try
  // again. A shared thread only raises `skipped`, since trying again would not help.
  let [skipped, complete] = [0, true];
  // A follow-up may sit in the same thread as the first e-mail; the set makes sure it is read
  // once.
  const threads = new Set<string>();
  // Turns a failure into null, so that one unreadable thread does not keep the others from being
  // read. The warning carries the result of reasonOf and not the failure itself, which could quote
  // a mail.
  const giveUp = (failure: unknown) => {
    console.warn(`The replies of case ${caseId} could not be read: ${reasonOf(failure)}`);
    return null;
  };
  for (const email of ours) {
    const thread = email.thread_id ?? (await findThread(services, opened, email).catch(giveUp));
    if (thread) threads.add(thread);
    else complete = false;
  }
  // Asked after the loop above, because findThread may just have stored further thread ids.
  const shared = await sharedThreads(services.database, mailbox.id);
  for (const thread of threads) {
    if (shared.has(thread)) {
      skipped++;
      continue;
    }
    const found = await opened.readThread(thread).catch(giveUp);
    if (found) await keepReplies(asking, caseId, mailbox.id, await readAnew(asking, caseId, mailbox.id, found));
    else complete = false;
  }
  return { skipped, complete };
}

/** Some providers name a mail's thread only in its sent copy, which appears late. */
async function findThread({ database, now }: Services, opened: Mailbox, email: EmailRow): Promise<string | null> {
  const copy = await sentCopyOf(opened, email);
  // The status stays SENT; the move is there to store the thread id, so that the next sync can
  // skip the search for the sent copy.
  if (copy) await moveEmail(database, email.id, { from: ["SENT"], to: "SENT" }, now(), copy.threadId);
  return copy?.threadId ?? null;
}

/** Read before the case's turn begins: a model may be asked. */
async function readAnew(asking: ReplyReader, caseId: string, mailboxId: string, mails: readonly ReceivedMail[]) {
  // Mails already kept are left out, so a repeated sync does not classify them again.
  const known = await knownMails(asking.services.database, caseId, mailboxId);
  return Promise.all(
    mails.filter(({ id }) => !known.has(id)).map(async (mail) => ({ mail, is: await classOfReply(asking, mail) })),
  );
}

/**
 * An answer ends the waiting: what was prepared against the silence is taken back, and a campaign waits for its person.
 * A receipt or an absence is no answer, and the silence goes on.
 */
async function keepReplies(
  asking: ReplyReader,
  caseId: string,
  mailboxId: string,
  mails: Awaited<ReturnType<typeof readAnew>>,
) {
  const { services, ownerKey } = asking;
  const { database, now } = services;
  // The replies of one thread are stored and take effect in a single turn, so another change that
  // takes this owner's turn cannot come in between.
  await inOwnersTurn(database, ownerKey, async () => {
    for (const { mail, is } of mails) {
      // Two syncs can both have seen the same mail as unknown, as they looked before their turns.
      // The result says which of them stored it. If nothing is left of the body without its
      // quotes, the excerpt is taken from the whole body.
      const isNew = await insertReply(database, {
        id: randomUUID(),
        caseId,
        mailboxId,
        mailId: mail.id,
        sender: mail.sender,
        subject: singleSpaced(mail.subject).slice(0, LONGEST_SUBJECT),
        excerpt: sealed(
          services.tokenSecret,
          EXCERPTS,
          (withoutQuotes(mail.body) || mail.body).slice(0, LONGEST_EXCERPT),
        ),
        received_at: mail.receivedAt,
        ...is,
      });
      // A receipt or an absence is stored and shown, but changes nothing else.
      if (!isNew || isSilence(is.classification)) continue;
      await revokeUnsent(database, caseId, "FOLLOW_UP");
      // Moves from ACTIVE only, so a campaign that an earlier refusal in this loop has stopped is
      // not brought back by a later mail.
      await moveCampaign(database, caseId, ["ACTIVE"], "REVIEW_REQUIRED", "REPLY_RECEIVED");
      const event = eventOfReply(is);
      if (event) await recordEvent(database, ownerKey, caseId, event, now());
      // The campaign has just gone from ACTIVE to REVIEW_REQUIRED, and endCorrespondence takes it
      // on to STOPPED. It also takes back an unsent first e-mail, which an ordinary answer leaves
      // alone.
      if (event === "REPLY_REFUSES") await endCorrespondence(database, caseId, "EMPLOYER_DECLINED");
    }
  });
}

/** Whatever waits to be sent is taken back, and nobody looks for answers any more. */
export async function endCorrespondence(
  database: Database,
  caseId: string,
  reason: "EMPLOYER_DECLINED" | "CASE_ENDED",
) {
  for (const kind of ["INITIAL", "FOLLOW_UP"] as const) await revokeUnsent(database, caseId, kind);
  // The reason matters later: reopenUnlessRefused brings back a campaign stopped by
  // EMPLOYER_DECLINED, but not one stopped by CASE_ENDED.
  await moveCampaign(database, caseId, ["ACTIVE", "PAUSED", "REVIEW_REQUIRED"], "STOPPED", reason);
}

/** Another reply may refuse too. */
async function reopenUnlessRefused(
  { services, ownerKey }: Pick<Asking, "services" | "ownerKey">,
  caseId: string,
  events: readonly CaseEvent[],
  corrected: ReplyClass,
) {
  const { database, now } = services;
  // A negative class counts if the person set it or if its confidence was HIGH. A less certain
  // guess does not keep the case closed.
  const isRefusal = (reply: ReplyRow) =>
    reply.classification === "NEGATIVE" && (reply.is_corrected || reply.confidence === "HIGH");
  // Read after the correction was stored, so the corrected reply is judged by its new class. If
  // the person corrected it to NEGATIVE, the case stays closed.
  if ((await repliesOfCase(database, caseId)).some(isRefusal)) return;

  const record = (event: CaseEventType) => recordEvent(database, ownerKey, caseId, event, now());
  // The order counts: first the refusal is withdrawn, then an earlier invitation is restored, then
  // the corrected class has its own effect. `events` was read before these were recorded and so
  // still tells the history up to the correction.
  await record("REFUSAL_CORRECTED");
  if (wasInvited(events)) await record("REPLY_INVITES");
  // The class is the person's own word, so it is treated as HIGH.
  const event = eventOfReply({ classification: corrected, confidence: "HIGH" });
  if (event) await record(event);
  // The campaign goes back to REVIEW_REQUIRED and not to ACTIVE, so follow-ups do not resume by
  // themselves.
  if ((await campaignOf(database, caseId))?.stop_reason === "EMPLOYER_DECLINED")
    await moveCampaign(database, caseId, ["STOPPED"], "REVIEW_REQUIRED", "REPLY_RECEIVED");
}

export const replyActions = [
  action("ce_opportunity_inbox_sync", async ({ id, communicationAccountId }, context) => {
    await caseNamed(context, id);
    const mailbox = await mailboxOf(context, communicationAccountId);
    // Permission from the provider is not enough: the person must also have monitoring switched
    // on.
    const mayLook = mailbox.status === "CONNECTED" && mayRead(mailbox) && mailbox.is_monitored;
    if (!mayLook || !canUseMailbox(context, mailbox.provider))
      throw new Refusal(409, "Zelmora may not look into this mailbox. Allow reading replies first.");
    return readReplies({ ...context, asker: context }, id, mailbox);
  }),

  /** A label and no more, unless the case was closed by what is no refusal. */
  action("ce_opportunity_reply_classify", ({ id, messageId, classification }, context) => {
    const { services, ownerKey } = context;
    // Correcting, reading the events and reopening share one turn, so a sync cannot store a new
    // refusal between the check and the reopening.
    return inOwnersTurn(services.database, ownerKey, async () => {
      const opportunity = await caseNamed(context, id);
      // No matching reply ends the action before any event is recorded.
      if (!(await correctReply(services.database, id, messageId, classification)))
        throw new Refusal(404, "This reply is not there any more. Reload the opportunity.");
      const events = await eventsOfCase(services.database, id);
      if (isEndedByReply({ opportunity, events })) await reopenUnlessRefused(context, id, events, classification);
    });
  }),
];
