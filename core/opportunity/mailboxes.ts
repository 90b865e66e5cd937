import type { MailProviderId } from "../contract/mailboxes";

interface MailProvider {
  /** Of its mail. */
  name: string;
  /** Where people sign in to it. */
  company: string;
  /** What a mailbox can be asked for, by the full names that the provider publishes and grants. */
  scopes: { send: string; read: string };
}

/** In the order in which they are offered. */
export const MAIL_PROVIDERS: Record<MailProviderId, MailProvider> = {
  GMAIL: {
    name: "Gmail",
    company: "Google",
    scopes: {
      send: "https://www.googleapis.com/auth/gmail.send",
      read: "https://www.googleapis.com/auth/gmail.readonly",
    },
  },
  OUTLOOK: {
    name: "Outlook",
    company: "Microsoft",
    scopes: { send: "https://graph.microsoft.com/Mail.Send", read: "https://graph.microsoft.com/Mail.Read" },
  },
};

/** Whole labels: with a gap they would be too short to be recognised once painted. */
export const CONNECT_MAILBOX: Record<MailProviderId, string> = { GMAIL: "Connect Gmail", OUTLOOK: "Connect Outlook" };

const providerNamed = (id: string): MailProvider | undefined =>
  (MAIL_PROVIDERS as Partial<Record<string, MailProvider>>)[id];

/** What an account must have granted before replies can be read, by its provider. */
export const CE_MAIL_READ_SCOPES: Record<MailProviderId, string> = {
  GMAIL: MAIL_PROVIDERS.GMAIL.scopes.read,
  OUTLOOK: MAIL_PROVIDERS.OUTLOOK.scopes.read,
};

/** "" for a provider that we do not work with. */
export const ceMailProviderName = (provider: string) => providerNamed(provider)?.name ?? "";

export function ceMailCanRead(account: { provider: string; granted_scopes?: readonly string[] } | undefined): boolean {
  const needed = account && providerNamed(account.provider)?.scopes.read;
  return Boolean(needed && account.granted_scopes?.includes(needed));
}
