/*
 * Lists an account's mailboxes, starts connecting one, switches its reply checks and gives its
 * access back to the provider. The actions at the end take the account from their context and pass
 * the input on to the functions above or to the connecting code. Disconnecting writes
 * DISCONNECTED, asks the provider, and then writes WITHDRAWN, so the stored status tells how far
 * it got.
 */
import type { CommunicationAccount, MailProviderId } from "../../core/contract/mailboxes";
import { action, type Circumstances } from "../actions/action";
import { Refusal } from "../http/refusal";
import type { Services } from "../services";
import type { AccountRow } from "../store/accounts";
import { findMailbox, type MailboxRow, mailboxesOf, updateMailbox } from "../store/mailboxes";
import { beginConnecting } from "./connecting";
import { mayRead, maySend, type Withdrawal } from "./mailbox";
import { canUseMailbox, openMailbox } from "./providers";

const NOT_CONFIRMED = "The provider has not confirmed that Zelmora’s access ended. Disconnect once more in a moment.";
const ONLY_IN_PERSON =
  "Zelmora has deleted its access to this mailbox. Microsoft still lists Zelmora until you remove it: at account.microsoft.com/privacy/app-access, or for a work account at myapps.microsoft.com.";

type Asking = Pick<Circumstances, "services"> & { account: AccountRow };

/**
 * The id comes from the caller, so it is looked up together with the account's own id. A missing
 * row becomes a 404 here, and callers need no check of their own.
 */
export async function mailboxOf({ services, account }: Asking, id: string): Promise<MailboxRow> {
  const mailbox = await findMailbox(services.database, account.id, id);
  if (!mailbox) throw new Refusal(404, "This email account is not connected any more. Reload the page.");
  return mailbox;
}

/** Checks for replies run for a mailbox only while the person wants them and has allowed reading. */
export async function monitorMailbox(asking: Asking, id: string, enabled: boolean): Promise<void> {
  const mailbox = await mailboxOf(asking, id);
  // Only switching on needs the permission; switching off goes through even when reading was never
  // granted.
  if (enabled && !mayRead(mailbox))
    throw new Refusal(400, "Zelmora may not read this mailbox yet. Connect it again and allow reading.");
  await updateMailbox(asking.services.database, mailbox.id, { is_monitored: enabled });
}

/** From the first moment on nothing is sent or read, whether or not the provider answers. */
export async function disconnectMailbox(
  asking: Asking,
  id: string,
): Promise<{ isConfirmed: boolean; warning?: string }> {
  const { services, account } = asking;
  const mailbox = await mailboxOf(asking, id);
  await updateMailbox(services.database, mailbox.id, { status: "DISCONNECTED", is_monitored: false });
  // A rejected withdrawal counts the same as an unconfirmed one, so the person gets a warning
  // instead of an error.
  const withdrawal = await openMailbox(services, account.owner_key, mailbox)
    .withdraw()
    .catch((): Withdrawal => "UNCONFIRMED");
  // The row stays DISCONNECTED here, and disconnecting once more runs the same steps again.
  if (withdrawal === "UNCONFIRMED") return { isConfirmed: false, warning: NOT_CONFIRMED };
  await updateMailbox(services.database, mailbox.id, { status: "WITHDRAWN" });
  return withdrawal === "DONE" ? { isConfirmed: true } : { isConfirmed: false, warning: ONLY_IN_PERSON };
}

/** Gives back all access that an account has, as far as the providers answer. */
export async function leaveMailboxes(services: Services, account: AccountRow): Promise<void> {
  const mailboxes = await mailboxesOf(services.database, account.id);
  // One provider that fails neither stops the other withdrawals nor rejects this call. No status
  // is written, and the caller does not learn which ones failed.
  await Promise.allSettled(mailboxes.map((mailbox) => openMailbox(services, account.owner_key, mailbox).withdraw()));
}

const shown = (mailbox: MailboxRow): CommunicationAccount => ({
  id: mailbox.id,
  email: mailbox.email,
  provider: mailbox.provider,
  needsReconnect: mailbox.status !== "CONNECTED",
  canSend: maySend(mailbox),
  canReadReplies: mayRead(mailbox),
  readingReplies: mailbox.is_monitored,
});

export const mailboxActions = [
  action("ce_mail_status", async (_, context) => {
    const stateOf = (provider: MailProviderId) => {
      const isConfigured = canUseMailbox(context, provider);
      return { configured: isConfigured, sendingEnabled: isConfigured };
    };
    return {
      accounts: (await mailboxesOf(context.services.database, context.account.id)).map(shown),
      providers: { GMAIL: stateOf("GMAIL"), OUTLOOK: stateOf("OUTLOOK") },
    };
  }),

  action("ce_mail_connect_start", ({ provider, monitorReplies }, context) =>
    beginConnecting(context, { provider, monitorReplies }),
  ),

  action("ce_mail_monitor", ({ communicationAccountId, enabled }, context) =>
    monitorMailbox(context, communicationAccountId, enabled),
  ),

  action("ce_mail_disconnect", async ({ communicationAccountId }, context) => {
    const { warning } = await disconnectMailbox(context, communicationAccountId);
    // Only the warning reaches the caller: a confirmed withdrawal answers with an empty object.
    return warning ? { warning } : {};
  }),
];
