/*
 * Keeps one email draft in the call store, from Odalie's preparing it to the person's sending or
 * dismissing it. The tool only fills the draft; the mail leaves when sendEmailDraft is called.
 * Progress and errors are written back into the same draft by its id, so the draft itself holds
 * the state of the sending.
 */
import { ZMAuth } from "../../access/auth";
import { messageOf } from "../../common/texts";
import type { EmailDraft } from "../core/call-state";
import { patch, snapshot } from "../core/call-store";
import { zmvEmailOk } from "../core/email-address";
import { activeMeeting } from "./meeting-context";
import { refusal, type Tools, textIn, toldOdalie } from "./tool";

const LONGEST_SUBJECT = 160;
const LONGEST_BODY = 6_000;

export const emailTools = {
  prepare_user_email_draft(args) {
    const to = (ZMAuth.state.account?.email ?? "").trim();
    // Checked first, because without a usable account address there is nobody to send the draft
    // to.
    if (!zmvEmailOk(to)) return refusal("No signed-in email address is available for a personal email draft.");
    const subject = (textIn(args, "subject") || "Your Zelmora application update").trim().slice(0, LONGEST_SUBJECT);
    const body = textIn(args, "body").trim().slice(0, LONGEST_BODY);
    if (!body) return refusal("Add the message text before preparing the email draft.");
    const draft = { id: crypto.randomUUID(), to, subject, body, createdAt: Date.now() };
    patch({ emailDraft: { ...draft, sent: false, sending: false, error: "" } });
    return {
      ok: true,
      draftPrepared: true,
      to,
      requiresUserAction: true,
      ...toldOdalie(
        "The email draft is shown in the chat. Tell the person to review it and press Send to my email, or open their mail app. Odalie cannot send it herself.",
      ),
    };
  },
} satisfies Tools;

/** Writes how sending goes, unless another draft has taken the place of the one that was sent. */
function note(id: string, outcome: Partial<EmailDraft>): void {
  const { emailDraft } = snapshot();
  // Compares ids because the person may dismiss the draft, or Odalie prepare a new one, while the
  // request runs.
  if (emailDraft?.id === id) patch({ emailDraft: { ...emailDraft, ...outcome } });
}

/** The person's press. The mail goes to the account's own address, whatever the draft shows. */
export async function sendEmailDraft(): Promise<object> {
  const { emailDraft } = snapshot();
  // Stops a second press: during sending it gives ok false, after success ok and alreadySent are
  // both true.
  if (!emailDraft || emailDraft.sent || emailDraft.sending) {
    const isSent = emailDraft?.sent === true;
    return { ok: isSent, alreadySent: isSent };
  }
  if (activeMeeting()?.adminTest) throw new Error("Email sending is disabled in the untracked administrator test.");
  const { id, subject, body } = emailDraft;
  // Set before the request starts, so that the check above sees it on the next press.
  note(id, { sending: true, error: "" });
  try {
    const reply = await ZMAuth.sendOdalieEmail({ draftId: id, subject, body, approved: true });
    note(id, { sending: false, sent: true });
    return reply;
  } catch (failure) {
    // Clearing `sending` lets the person try again with the same draft and id. The error is thrown
    // on as well, so the caller also learns of it.
    note(id, { sending: false, error: messageOf(failure, "Email could not be sent. Your draft is still here.") });
    throw failure;
  }
}

export const dismissEmailDraft = () => patch({ emailDraft: null });
