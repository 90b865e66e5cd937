/** Where people have the mailboxes that they can connect. */
export type MailProviderId = "GMAIL" | "OUTLOOK";

export const MAIL_PROVIDER_IDS = ["GMAIL", "OUTLOOK"] as const satisfies readonly MailProviderId[];

/** A mailbox that is connected to somebody's account, as the account page shows it. */
export interface CommunicationAccount {
  id: string;
  email: string;
  provider?: MailProviderId;
  /** The provider wants the person to sign in again. */
  needsReconnect: boolean;
  canSend: boolean;
  canReadReplies: boolean;
  /** Means something only when replies can be read. */
  readingReplies: boolean;
}

export interface MailProviderState {
  configured: boolean;
  sendingEnabled: boolean;
}

/** A backend that knows Gmail only says so without a list of providers. */
export type MailStatus = { accounts: CommunicationAccount[] } & (
  | ({ providers?: undefined } & MailProviderState)
  | { providers: Partial<Record<MailProviderId, MailProviderState>> }
);

/** What the last page of a provider's sign-in tells the page that opened it. */
export interface MailboxSignInMessage {
  type: "zelmora-mail-oauth";
  provider: MailProviderId;
  connected: boolean;
}
