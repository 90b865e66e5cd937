import type { MailProviderId } from "../../core/contract/mailboxes";
import type { Circumstances } from "../actions/action";
import type { Services } from "../services";
import type { MailboxRow } from "../store/mailboxes";
import type { Mailbox } from "./mailbox";
import { standInMailbox } from "./stand-in";

/** The providers are played by this backend, for somebody at this machine who can read the outbox. */
export const canUseMailbox = (
  { localOrigin, services }: Pick<Circumstances, "localOrigin" | "services">,
  _provider: MailProviderId,
) => localOrigin !== null && !services.settings.smtpUrl;

export const openMailbox = (services: Services, ownerKey: string, row: MailboxRow): Mailbox =>
  standInMailbox(services, ownerKey, row);
