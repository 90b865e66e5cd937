// What comes next with the e-mails of a case.
import type { ActionsReply, EmailStatus } from "../contract/case-mail";
import { isMonitored } from "./emails";
import { isFromPerson } from "./follow-up";
import type { CaseTab } from "./guide";

/**
 * What nextWithMail returns. Without `way` or `page` the person stays where they are.
 */
interface MailStep {
  text: string;
  /** Where it goes on, when not here. */
  way?: { tab: CaseTab; button: string };
  /**
   * Set by one step alone, the one that sends people without a connected mailbox to the employer's
   * page.
   */
  page?: string;
}

/** `page` is the employer's own, where the application goes unless it is an email. */
export function nextWithMail(mail: ActionsReply, page?: string): MailStep {
  // A mailbox that needs a new sign-in counts as not connected, so its owner is asked to connect
  // again.
  const connected = mail.accounts.filter(({ status }) => status === "CONNECTED");
  // Asks whether any e-mail of the case is in this status, not just the latest.
  const has = (wanted: EmailStatus) => mail.actions.some(({ status }) => status === wanted);
  // The first reply that comes from a person, in the order of the list, decides all three answer
  // steps. Later ones are not looked at.
  const answer = mail.replies.find(({ classification }) => isFromPerson(classification));
  // The first that holds wins, so an e-mail waiting for approval comes before even a job offer.
  // OFFER and INTERVIEW stand before the step for any other answer, and a monitored mailbox before
  // the plain SENT step, which would otherwise hide them.
  const steps: (MailStep & { holds: boolean })[] = [
    {
      holds: has("REVIEW_REQUIRED"),
      text: "Next: read the email below, confirm the recipient and the text, and approve it. Nothing is sent yet.",
    },
    { holds: has("APPROVED"), text: "Next: send the approved email. It leaves once, from your own mailbox." },
    {
      holds: answer?.classification === "OFFER",
      text: "This looks like a job offer. Answer it from your own mailbox, then say how it ended.",
      way: { tab: "overview", button: "Say how it ended" },
    },
    {
      holds: answer?.classification === "INTERVIEW",
      text: "You are invited. Reply from your own mailbox, then prepare for the interview.",
      way: { tab: "interview", button: "Open interview" },
    },
    {
      holds: answer !== undefined,
      text: "The employer has answered. Read the answer below and reply from your own mailbox.",
    },
    {
      holds: has("SENT") && connected.some(({ id }) => isMonitored(mail, id)),
      text: "Your email has been sent. Come back in a few days and check for an answer here.",
    },
    {
      holds: has("SENT"),
      text: "Your email has been sent. Next: press “Enable reply monitoring” to see the answer here, or watch your own mailbox.",
    },
    {
      holds: connected.length === 0 && page !== undefined,
      text: "Next: apply on the employer’s page. To send an email instead, connect your mailbox below.",
      page,
    },
    { holds: connected.length === 0, text: "Next: connect the mailbox that you want to send from." },
  ];
  const next = steps.find(({ holds }) => holds);
  // Reached with a connected mailbox, for example when the only e-mail has expired and nobody has
  // answered.
  return next ?? { text: "Next: write the email to the employer and save it. You approve it before it leaves." };
}

/**
 * Leaves out REVOKED and EXPIRED: once its approval is withdrawn or has run out, an application
 * counts as not written and can be started again.
 */
const IN_WORK: readonly EmailStatus[] = ["REVIEW_REQUIRED", "APPROVED", "SEND_REQUESTED", "SENT", "DELIVERY_UNKNOWN"];

/** The application itself is written; another e-mail is the exception. */
export const hasWrittenApplication = ({ actions }: Pick<ActionsReply, "actions">) =>
  actions.some(({ action_kind, status }) => action_kind === "INITIAL" && IN_WORK.includes(status));
