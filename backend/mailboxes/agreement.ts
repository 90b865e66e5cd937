// not translated: what is said here is read in a terminal

// The provider's own page, where people agree to what may be done with their mailbox.
import type { MailProviderId } from "../../core/contract/mailboxes";
import { MAIL_PROVIDERS } from "../../core/opportunity/mailboxes";
import type { Services } from "../services";
import type { ProviderClient } from "../settings";
import { agreementAddress, redeemCode, type Visit } from "../sign-in/providers/authority";
import { AUTHORITIES, sealedAccess } from "./access";

export interface Wish {
  provider: MailProviderId;
  monitorReplies: boolean;
}

/** What is asked for beside the mailbox: its address, and access that lasts. */
const ALWAYS: Record<MailProviderId, { scope: string } & Record<string, string>> = {
  // Without "consent" only the very first agreement gives lasting access.
  GMAIL: { scope: "openid email", access_type: "offline", prompt: "consent" },
  OUTLOOK: { scope: "openid email profile offline_access", prompt: "select_account" },
};

const visitOf = ({ provider }: Wish, client: ProviderClient, state: string): Visit => ({
  authority: AUTHORITIES[provider],
  client,
  returnPath: "/zm-auth/mailbox/return",
  state,
});

const askedFor = ({ provider, monitorReplies }: Wish): string[] => {
  const { send, read } = MAIL_PROVIDERS[provider].scopes;
  return monitorReplies ? [send, read] : [send];
};

export function mailboxAgreement(services: Services, client: ProviderClient, wish: Wish, state: string): string {
  const { scope, ...more } = ALWAYS[wish.provider];
  return agreementAddress(services, visitOf(wish, client, state), {
    ...more,
    scope: [scope, ...askedFor(wish)].join(" "),
  });
}

export interface AgreedMailbox {
  email: string;
  /** Of what we asked for only that which was granted: people can untick the rest. */
  granted: string[];
  /** Encrypted; null for a stand-in. */
  access: Uint8Array | null;
}

/** What somebody who came back has agreed to; nothing when they refused or the provider did. */
export async function agreedMailbox(
  services: Services,
  client: ProviderClient,
  wish: Wish,
  { state, code, error }: { state: string; code: string; error: string },
): Promise<AgreedMailbox | undefined> {
  if (error === "access_denied") return undefined;
  try {
    if (error) throw new Error(`It said ${error}.`);
    const { tokens, claims } = await redeemCode(services, visitOf(wish, client, state), code);
    // Without one the mailbox would close within the hour.
    if (!tokens.refresh_token) throw new Error("It gave no refresh token.");
    const given = tokens.scope.toLowerCase().split(/\s+/).filter(Boolean);
    return {
      email: claims.email || claims.preferred_username,
      // Microsoft shortens its names to what follows the last slash.
      granted: askedFor(wish).filter((scope) => given.some((name) => `/${scope.toLowerCase()}`.endsWith(`/${name}`))),
      access: sealedAccess(services, tokens, tokens.refresh_token),
    };
  } catch (failure) {
    console.warn(`${wish.provider} was not connected. ${failure instanceof Error ? failure.message : ""}`);
    return undefined;
  }
}
