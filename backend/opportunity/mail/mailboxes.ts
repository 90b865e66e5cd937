// The person's mailboxes as a case shows them.
import { MAIL_PROVIDERS } from "../../../core/opportunity/mailboxes";
import { action } from "../../actions/action";
import { Refusal } from "../../http/refusal";
import { disconnectMailbox, monitorMailbox } from "../../mailboxes/actions";
import { beginConnecting } from "../../mailboxes/connecting";
import { mayRead, maySend } from "../../mailboxes/mailbox";
import { canUseMailbox } from "../../mailboxes/providers";
import { mailboxesOf } from "../../store/mailboxes";
import { campaignOf } from "../../store/opportunity-follow-ups";
import { caseNamed } from "../cases";
import { shownCampaign } from "./campaigns";
import { shownEmails } from "./emails";
import { shownReplies } from "./shown-replies";

/**
 * In each action caseNamed comes first with the case's id, so a failure there ends the action
 * before any mailbox is read or changed.
 */
export const caseMailboxActions = [
  action("ce_opportunity_actions", async ({ id }, context) => {
    await caseNamed(context, id);
    const { services, account } = context;
    // Mailboxes belong to the account and not to the case, so two cases of one account list the
    // same ones.
    const mailboxes = await mailboxesOf(services.database, account.id);
    const campaign = shownCampaign(await campaignOf(services.database, id));
    // Withdrawn mailboxes drop out of `accounts`, because flatMap flattens their empty array away.
    // `sendingAvailable` needs a single mailbox that passes all three tests: one that is connected
    // but may not send, next to one that may send but is not connected, gives false. The
    // `campaign` key is absent, not null, when there is nothing to show.
    return {
      accounts: mailboxes.flatMap(({ id: mailboxId, email, provider, status, granted_scopes }) =>
        status === "WITHDRAWN" ? [] : { id: mailboxId, email_address: email, provider, status, granted_scopes },
      ),
      actions: await shownEmails(context, id),
      sendingAvailable: mailboxes.some(
        (one) => one.status === "CONNECTED" && maySend(one) && canUseMailbox(context, one.provider),
      ),
      gmailConnectAvailable: canUseMailbox(context, "GMAIL"),
      outlookConnectAvailable: canUseMailbox(context, "OUTLOOK"),
      monitors: mailboxes
        .filter(mayRead)
        .map(({ id: mailboxId, is_monitored }) => ({ communication_account_id: mailboxId, enabled: is_monitored })),
      replies: await shownReplies(context.services, id),
      ...(campaign && { campaign }),
    };
  }),

  action("ce_opportunity_gmail_connect_start", async ({ id, confirm, provider, monitorReplies }, context) => {
    await caseNamed(context, id);
    // The provider comes with the request, so this action also starts an Outlook connection, and
    // the refusal names whichever was chosen. It is thrown before beginConnecting, so nothing is
    // begun without the person's yes.
    if (!confirm)
      throw new Refusal(
        400,
        `Confirm that you want to connect a ${MAIL_PROVIDERS[provider].name} account with send permission.`,
      );
    return beginConnecting(context, { provider, monitorReplies });
  }),

  action("ce_opportunity_gmail_disconnect", async ({ id, communicationAccountId }, context) => {
    await caseNamed(context, id);
    // The `warning` key is there only when disconnectMailbox gives one.
    const { isConfirmed, warning } = await disconnectMailbox(context, communicationAccountId);
    return { providerRevoked: isConfirmed, ...(warning && { warning }) };
  }),

  action("ce_opportunity_gmail_monitor_pause", async ({ id, communicationAccountId }, context) => {
    await caseNamed(context, id);
    // Pausing and resuming differ in this flag alone. ce_opportunity_inbox_sync refuses a mailbox
    // whose is_monitored is false.
    await monitorMailbox(context, communicationAccountId, false);
  }),

  action("ce_opportunity_gmail_monitor_resume", async ({ id, communicationAccountId }, context) => {
    await caseNamed(context, id);
    await monitorMailbox(context, communicationAccountId, true);
  }),
];
