/*
 * Takes an application's e-mails from preview through approval to sending, and settles what became
 * of them. A preview freezes one exact e-mail for the approved package; a decision approves or
 * revokes it by id and payload hash. Sending first claims it inside the owner's turn, and only
 * then asks the mailbox. The outcome goes back into the row: sent, not sent, or unknown, and an
 * unknown one can later be settled by a look into the Sent folder. Statuses live in the database
 * and change through conditional moves, so of two racing requests the first to move the row wins.
 */
import type { EmailAction, EmailStatus } from "../../../core/contract/case-mail";
import { isClosed } from "../../../core/opportunity/status";
import { action, type Circumstances } from "../../actions/action";
import { once } from "../../actions/once";
import { Refusal } from "../../http/refusal";
import { mailboxOf } from "../../mailboxes/actions";
import { isCopyOf, type Mailbox, mayRead, NotSent } from "../../mailboxes/mailbox";
import { canUseMailbox, openMailbox } from "../../mailboxes/providers";
import type { AccountRow } from "../../store/accounts";
import { applicationFor, saveApplication } from "../../store/job-applications";
import { recordEvent } from "../../store/opportunities";
import { type EmailRow, emailsOfCase, findEmail, moveEmail, settleEmails } from "../../store/opportunity-emails";
import { newestPackage } from "../../store/opportunity-packages";
import { inOwnersTurn } from "../../store/owner-keys";
import { caseNamed, openCaseNamed } from "../cases";
import { groundsOf } from "../detail";
import { reasonOf } from "./failures";
import { expiryOf, freezeEmail, frozenFiles, refuseUnableToSend, refuseUnsafe } from "./freezing";

/** A process that asked a provider and has not said how it ended by then never will. */
const LOST_AFTER_MS = 60_000;

export type Asking = Pick<Circumstances, "services" | "language"> & { ownerKey: string; account: AccountRow };

/**
 * Preview and claim both throw this: each insists that the package is still the newest and still
 * approved.
 */
const packageChanged = () => new Refusal(409, "The approved package changed. Reload the opportunity.");

/**
 * A status that is missing here, such as SEND_REQUESTED or DELIVERY_UNKNOWN, makes `claim` say
 * that the e-mail was sent already.
 */
const WHY_NOT_SENT: Partial<Record<EmailStatus, string>> = {
  REVIEW_REQUIRED: "This email is not approved. Nothing was sent.",
  REVOKED: "This email’s approval was taken back. Nothing was sent.",
  EXPIRED: "This email’s approval ended with the vacancy check. Nothing was sent.",
};

/**
 * The attachment metadata comes from the frozen payload, so the page sees the files as they were
 * approved, not as they are stored now.
 */
const shown = (email: EmailRow): EmailAction => ({
  id: email.id,
  action_kind: email.kind,
  status: email.status,
  expires_at: email.expires_at.toISOString(),
  communication_account_id: email.mailbox_id,
  payload: email.payload,
  payload_hash: email.payload_hash,
  attachment_metadata: email.payload.attachments,
});

/** A case's e-mails as they stand at this moment, newest first. */
export async function currentEmails({ services }: Pick<Asking, "services">, caseId: string): Promise<EmailRow[]> {
  const now = services.now();
  // Settling comes before reading, so that callers never decide on a status that time has
  // overtaken. At 12:00:00 the second limit is 11:59:00.
  await settleEmails(services.database, caseId, now, new Date(now.getTime() - LOST_AFTER_MS));
  return emailsOfCase(services.database, caseId);
}

export const shownEmails = async (asking: Asking, caseId: string) => (await currentEmails(asking, caseId)).map(shown);

/**
 * Looks only among the e-mails of the named case, so an id that belongs to another case ends in
 * 404.
 */
async function emailOf(asking: Asking, caseId: string, id: string): Promise<EmailRow> {
  await caseNamed(asking, caseId);
  const email = (await currentEmails(asking, caseId)).find((one) => one.id === id);
  if (!email) throw new Refusal(404, "This email is not there any more. Reload the opportunity.");
  return email;
}

/** The e-mail has certainly left. */
async function noteSent(asking: Asking, email: EmailRow, threadId: string | null): Promise<void> {
  const { database, now } = asking.services;
  // Move, event and application are stored together or not at all. If one of them fails, the row
  // keeps its uncertain status and can still be reconciled.
  await database.transaction(async () => {
    const from = ["SEND_REQUESTED", "DELIVERY_UNKNOWN"] as const;
    // No row moved means that it was settled elsewhere; going on would note the event a second
    // time.
    if (!(await moveEmail(database, email.id, { from, to: "SENT" }, now(), threadId))) return;
    const isApplication = email.kind === "INITIAL";
    const event = isApplication ? "EMAIL_SENT" : "FOLLOW_UP_SENT";
    await recordEvent(database, asking.ownerKey, email.opportunity_id, event, now());
    if (isApplication) await noteApplication(asking, email);
  });
}

/** The e-mail has certainly not left. Its approval holds on, unless its case has ended meanwhile. */
async function noteNotSent({ services, ownerKey }: Asking, email: EmailRow): Promise<void> {
  const { database, now } = services;
  const { id, kind, opportunity_id: caseId } = email;
  await inOwnersTurn(database, ownerKey, async () => {
    // Read again here, because the case may have been closed while the provider was being asked.
    const { status } = await caseNamed({ services, ownerKey }, caseId);
    const from = ["SEND_REQUESTED", "DELIVERY_UNKNOWN"] as const;
    await moveEmail(database, id, { from, to: isClosed(status) ? "REVOKED" : "APPROVED" }, now());
    // Read after the move, so this e-mail no longer counts itself. If another first e-mail is
    // still uncertain, the case is not told that nothing was sent.
    const isAnotherOnItsWay = (await emailsOfCase(database, caseId)).some(
      (one) => one.kind === "INITIAL" && from.some((uncertain) => uncertain === one.status),
    );
    if (kind === "INITIAL" && !isAnotherOnItsWay)
      await recordEvent(database, ownerKey, caseId, "EMAIL_NOT_SENT", now());
  });
}

/** The job counts as applied for, as if the person had said so; what they have noted themselves stays. */
async function noteApplication(asking: Asking, { opportunity_id, requested_at }: EmailRow): Promise<void> {
  const { services, ownerKey } = asking;
  const { job_id: jobId, job_snapshot, role_title, company_name } = await caseNamed(asking, opportunity_id);
  const noted = await applicationFor(services.database, ownerKey, jobId);
  if (noted?.application_status === "applied") return;
  const application = {
    ...({ jobId, applicationStatus: "applied", sentResumeCv: true } as const),
    providerLink: job_snapshot.url ?? "",
    jobTitle: role_title,
    jobCompany: company_name,
  };
  // Passes the moment when sending was requested: a copy found two hours later does not shift the
  // application by two hours.
  await saveApplication(services.database, ownerKey, application, requested_at ?? services.now());
}

/** The one exact copy in the Sent folder; of two nobody can tell which it is. */
export async function sentCopyOf(mailbox: Mailbox, { id, payload, requested_at }: EmailRow) {
  // The mark is the row's id, the same one that the send action hands to the mailbox.
  const search = { mark: id, recipient: payload.recipient, sentAfter: requested_at ?? new Date(0) };
  const [copy, another] = (await mailbox.findSent(search)).filter((found) => isCopyOf(found, payload));
  return another ? undefined : copy;
}

/** Takes the one right to send: of any number of requests, in any number of processes, one gets past this. */
async function claim(
  asking: Asking & Pick<Circumstances, "localOrigin">,
  caseId: string,
  id: string,
  payloadHash: string,
) {
  const { services, ownerKey } = asking;
  const { database, now } = services;
  // The checks and the move share one turn. The provider is asked after it has ended, so a slow
  // mailbox does not hold up the owner's other requests.
  return inOwnersTurn(database, ownerKey, async () => {
    await openCaseNamed(asking, caseId);
    const email = await emailOf(asking, caseId, id);
    if (email.payload_hash !== payloadHash) throw new Refusal(409, "This email changed. Reload the opportunity.");
    if (email.status !== "APPROVED")
      throw new Refusal(409, WHY_NOT_SENT[email.status] ?? "This email was sent already. It is not sent again.");
    // Held only against a first e-mail: a newer package makes the ids differ and stops it. A
    // follow-up carries no files of the package and may still go.
    const newest = await newestPackage(database, caseId);
    if (email.kind === "INITIAL" && (newest?.id !== email.package_id || newest.status !== "APPROVED"))
      throw packageChanged();
    const mailbox = await mailboxOf(asking, email.mailbox_id);
    if (!canUseMailbox(asking, mailbox.provider))
      throw new Refusal(503, "Sending from your mailbox is not set up here.");
    refuseUnableToSend(mailbox);
    // Compared before the move, so that changed files are refused while the e-mail still stands as
    // APPROVED.
    const files = await frozenFiles(database, email);
    // Of two processes that both read APPROVED, the second finds nothing left to move and is
    // refused.
    if (!(await moveEmail(database, id, { from: ["APPROVED"], to: "SEND_REQUESTED" }, now())))
      throw new Refusal(409, "This email was sent already. It is not sent again.");
    if (email.kind === "INITIAL") await recordEvent(database, ownerKey, caseId, "EMAIL_SENDING", now());
    return { email, mailbox, files };
  });
}

/** The e-mails of a case: each is previewed, approved and sent by itself. */
export const emailActions = [
  action("ce_opportunity_action_preview", async (fields, context) => {
    const { id, packageId, communicationAccountId } = fields;
    const { services, ownerKey } = context;
    const { database, now } = services;
    // Needs no database, so a bad draft is refused before anything is read or stored.
    refuseUnsafe(fields);
    await once(context, fields, async () => {
      await openCaseNamed(context, id);
      const grounds = await groundsOf(context, id);
      const newest = await newestPackage(database, id);
      if (newest?.id !== packageId || newest.status !== "APPROVED") throw packageChanged();
      const mailbox = await mailboxOf(context, communicationAccountId);
      refuseUnableToSend(mailbox);
      // What the person does not type. The expiry is fixed now, so approving late gains no time,
      // and there is no thread until the e-mail is sent.
      const frame = {
        opportunity_id: id,
        package_id: packageId,
        packageHash: newest.payload_hash,
        kind: "INITIAL",
        expires_at: expiryOf(grounds, now()),
        thread_id: null,
        mailbox,
      } as const;
      await freezeEmail(database, frame, fields, now());
      await recordEvent(database, ownerKey, id, "EMAIL_PREVIEWED", now());
      return {};
    });
  }),

  action("ce_opportunity_action_decide", async (fields, context) => {
    const { id, actionId, payloadHash, decision, recipientConfirmed, materialsConfirmed } = fields;
    const { services, ownerKey } = context;
    const { database, now } = services;
    const isApproval = decision === "APPROVE";
    if (isApproval && !(recipientConfirmed && materialsConfirmed))
      throw new Refusal(400, "Check the recipient and the exact email, and confirm both before you approve it.");
    await inOwnersTurn(database, ownerKey, async () => {
      const email = await emailOf(context, id, actionId);
      // Approval starts only from REVIEW_REQUIRED, so an e-mail that was revoked, expired or sent
      // cannot be approved again; it takes a new preview.
      const move = isApproval
        ? ({ from: ["REVIEW_REQUIRED"], to: "APPROVED" } as const)
        : ({ from: ["APPROVED"], to: "REVOKED" } as const);
      if (email.payload_hash !== payloadHash || !(await moveEmail(database, actionId, move, now())))
        throw new Refusal(409, "This email changed meanwhile. Reload the opportunity.");
      await recordEvent(database, ownerKey, id, isApproval ? "EMAIL_APPROVED" : "EMAIL_REVOKED", now());
    });
  }),

  action("ce_opportunity_action_send", async ({ id, actionId, payloadHash }, context) => {
    const { services, ownerKey } = context;
    // Stands before the `try`: a refusal here comes before the provider is asked, and must not end
    // up as DELIVERY_UNKNOWN.
    const { email, mailbox, files } = await claim(context, id, actionId, payloadHash);
    const { recipient, subject, message } = email.payload;
    const mail = { mark: email.id, recipient, subject, message, attachments: files, threadId: email.thread_id };
    try {
      const { threadId } = await openMailbox(services, ownerKey, mailbox).send(mail);
      // Inside the `try` as well: if storing fails after the mail has left, its fate counts as
      // unknown and not as unsent.
      await noteSent(context, email, threadId);
      return { delivery: "SENT" };
    } catch (failure) {
      // The one failure that is taken as proof that nothing left; whatever else is thrown leaves
      // the outcome open.
      if (failure instanceof NotSent) {
        await noteNotSent(context, email);
        throw failure;
      }
      console.warn(`E-mail ${email.id} may not have left: ${reasonOf(failure, email.payload)}`);
      // It may have left all the same. Looking into the Sent folder tells; sending again never does.
      const move = { from: ["SEND_REQUESTED"], to: "DELIVERY_UNKNOWN" } as const;
      await moveEmail(services.database, email.id, move, services.now());
      return { delivery: "DELIVERY_UNKNOWN" };
    }
  }),

  action("ce_opportunity_action_reconcile", async ({ id, actionId }, context) => {
    const email = await emailOf(context, id, actionId);
    if (email.status !== "DELIVERY_UNKNOWN")
      throw new Refusal(409, "This email’s fate is known. Reload the opportunity.");
    const mailbox = await mailboxOf(context, email.mailbox_id);
    if (mailbox.status !== "CONNECTED" || !mayRead(mailbox) || !mailbox.is_monitored)
      throw new Refusal(409, "Zelmora may not look into this mailbox. Allow reading replies first.");
    const copy = await sentCopyOf(openMailbox(context.services, context.ownerKey, mailbox), email);
    // Also the answer when two exact copies turn up. The status stays DELIVERY_UNKNOWN, so the
    // person can look again.
    if (!copy) return { outcome: "NOT_FOUND" };
    await noteSent(context, email, copy.threadId);
    return { outcome: "FOUND" };
  }),

  action("ce_opportunity_action_attachment", async ({ id, actionId, index }, context) => {
    await caseNamed(context, id);
    const email = await findEmail(context.services.database, id, actionId);
    // An unknown e-mail and an index past the last file both give undefined, and so the same 404.
    const file = email && (await frozenFiles(context.services.database, email))[index];
    if (!file) throw new Refusal(404, "This attachment is not there any more. Reload the opportunity.");
    const { filename, mime, content } = file;
    return { attachment: { base64: Buffer.from(content).toString("base64"), mime, filename } };
  }),
];
