/*
 * Moves a stored mailbox to a played provider, so that tests can use it with tokens which that
 * provider has granted. Provider and scopes change together in the row, and the access is then
 * sealed and kept under the mailbox's id.
 */
import type { MailProviderId } from "../../../core/contract/mailboxes";
import { MAIL_PROVIDERS } from "../../../core/opportunity/mailboxes";
import { sealedAccess } from "../../mailboxes/access";
import type { Services } from "../../services";
import { readSettings } from "../../settings";
import { keepAccess } from "../../store/mailbox-access";
import type { PlayedProviders } from "../../testing/providers";

/** Turns somebody's mailbox into one at a played provider. */
export async function openAtProvider(
  { database, now }: Services,
  providers: PlayedProviders,
  { id, email }: { id: string; email: string },
  provider: MailProviderId,
): Promise<void> {
  const { send, read } = MAIL_PROVIDERS[provider].scopes;
  await database.query("update mailboxes set provider = $2, granted_scopes = $3 where id = $1", [
    id,
    provider,
    [send, read],
  ]);
  // The mailbox id doubles as the provider's subject.
  const tokens = providers.grant({ sub: id, name: "Priya", email });
  const settings = readSettings(providers.settings);
  await keepAccess(database, id, sealedAccess({ settings, now }, tokens, tokens.refresh_token));
}
