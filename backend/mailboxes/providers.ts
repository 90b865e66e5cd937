import type { MailProviderId } from "../../core/contract/mailboxes";
import type { Circumstances } from "../actions/action";
import type { Services } from "../services";
import type { MailboxRow } from "../store/mailboxes";
import type { RealMailbox } from "./access";
import { gmailMailbox } from "./gmail";
import type { Mailbox } from "./mailbox";
import { outlookMailbox } from "./outlook";
import { standInMailbox } from "./stand-in";

/**
 * Where the settings name no client, this backend plays the provider, for somebody at this machine who can read the
 * outbox.
 */
export const canUseMailbox = (
  { localOrigin, services }: Pick<Circumstances, "localOrigin" | "services">,
  provider: MailProviderId,
) => Boolean(services.settings.mailboxClients[provider]) || (localOrigin !== null && !services.settings.smtpUrl);

const REAL: Record<MailProviderId, (mailbox: RealMailbox) => Mailbox> = {
  GMAIL: gmailMailbox,
  OUTLOOK: outlookMailbox,
};

export function openMailbox(services: Services, ownerKey: string, row: MailboxRow): Mailbox {
  const client = services.settings.mailboxClients[row.provider];
  return client ? REAL[row.provider]({ services, row, client }) : standInMailbox(services, ownerKey, row);
}
