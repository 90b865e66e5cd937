/** What an account must have granted before replies can be read, by its provider. */
export const CE_MAIL_READ_SCOPES = {
  GMAIL: "https://www.googleapis.com/auth/gmail.readonly",
  OUTLOOK: "https://graph.microsoft.com/Mail.Read",
};

const NAMES: Partial<Record<string, string>> = { GMAIL: "Gmail", OUTLOOK: "Outlook" };

/** "" for a provider that we do not work with. */
export const ceMailProviderName = (provider: string) => NAMES[provider] ?? "";

export function ceMailCanRead(account: { provider: string; granted_scopes?: readonly string[] } | undefined): boolean {
  const scopes: Partial<Record<string, string>> = CE_MAIL_READ_SCOPES;
  const needed = account && scopes[account.provider];
  return Boolean(needed && account.granted_scopes?.includes(needed));
}
