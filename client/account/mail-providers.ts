import {
  type CommunicationAccount,
  MAIL_PROVIDER_IDS,
  type MailboxSignInMessage,
  type MailProviderId,
  type MailProviderState,
  type MailStatus,
} from "../../core/contract/mailboxes";
import { MAIL_PROVIDERS } from "../../core/opportunity/mailboxes";
import { settings } from "../common/settings";
import { isRecord } from "../common/storage";

/** In the order in which they are offered. */
export const AC_MAIL_PROVIDERS = MAIL_PROVIDER_IDS.map((id) => ({ id, ...MAIL_PROVIDERS[id] }));

type MailProvider = (typeof AC_MAIL_PROVIDERS)[number];

export const acMailProvider = (id: unknown): MailProvider =>
  AC_MAIL_PROVIDERS.find((provider) => provider.id === id) ?? { id: "GMAIL", ...MAIL_PROVIDERS.GMAIL };

/** The backend's own, despite the name: its page ends every provider's sign-in and sends the message. */
export const GOOGLE_OAUTH_ORIGIN = settings.functionsOrigin;

const SIGN_IN_MESSAGES = ["zelmora-gmail-oauth", "zelmora-mail-oauth"];

/** How a sign-in window ended; nothing for any other message. */
export function signInEnd({ origin, data }: Pick<MessageEvent<unknown>, "origin" | "data">):
  | (Pick<MailboxSignInMessage, "connected"> & {
      provider: MailProvider;
    })
  | null {
  if (origin !== GOOGLE_OAUTH_ORIGIN || !isRecord(data) || !SIGN_IN_MESSAGES.includes(String(data.type))) return null;
  return { provider: acMailProvider(data.provider), connected: data.connected === true };
}

const NOT_SET_UP: MailProviderState = { configured: false, sendingEnabled: false };

export function stateOf(status: MailStatus, id: MailProviderId): MailProviderState {
  if (status.providers) return status.providers[id] ?? NOT_SET_UP;
  return id === "GMAIL" ? status : NOT_SET_UP;
}

/** Those that can be connected and are not yet. */
export const connectable = (status: MailStatus) =>
  AC_MAIL_PROVIDERS.filter(
    ({ id }) =>
      stateOf(status, id).configured && !status.accounts.some(({ provider }) => acMailProvider(provider).id === id),
  );

/** What Zelmora does with a mailbox, and what it cannot do. */
export function statementsOf(account: CommunicationAccount, { sendingEnabled }: MailProviderState): string[] {
  const reading = account.readingReplies
    ? "Checks replies to emails Zelmora sent for you."
    : "Reading replies is paused.";
  return [
    account.canSend ? "Sends only emails you approve, one by one." : "Sending permission missing. Connect again.",
    account.canReadReplies ? reading : "Replies are not read.",
    ...(sendingEnabled ? [] : ["Sending is not switched on for Zelmora yet."]),
  ];
}
