import type { MailProviderId } from "../../../core/contract/mailboxes";
import { MAIL_PROVIDERS } from "../../../core/opportunity/mailboxes";
import { parseAddress } from "../../common/links";
import { settings } from "../../common/settings";

/** On these a page of our own stands in for the providers. */
const THIS_MACHINE = ["localhost", "127.0.0.1", "[::1]"];

function isSignInOf(provider: MailProviderId, address: string): boolean {
  const accepted = [settings.mailSignInOrigins[provider]];
  if (THIS_MACHINE.includes(location.hostname)) accepted.push(settings.webOrigin);
  const origin = parseAddress(address)?.origin;
  return origin !== undefined && accepted.includes(origin);
}

/** Browsers open a window only within the press that asks for it, so it waits empty for its address. */
export const openSignIn = () => window.open("about:blank", "zm-mail-oauth", "popup,width=620,height=760");

/** Sends the waiting window to the provider. Whatever goes wrong closes it. */
export async function leadToSignIn(
  signIn: Window,
  provider: MailProviderId,
  ask: () => Promise<{ authorizationUrl: string }>,
): Promise<void> {
  try {
    const { authorizationUrl } = await ask();
    const { name, company } = MAIL_PROVIDERS[provider];
    if (!isSignInOf(provider, authorizationUrl))
      throw new Error(`${name} sign-in did not return a valid ${company} address.`);
    signIn.location.href = authorizationUrl;
  } catch (failure) {
    signIn.close();
    throw failure;
  }
}

const LOOK_EVERY_MS = 500;

/**
 * Tells when the person may have answered: the window is closed, or they are back on this page. Some providers cut the tie
 * to their window, which then seems closed from the start. Gives what ends the waiting.
 */
export function whenBack(signIn: Window, look: () => unknown): () => void {
  const waiting = new AbortController();
  const timer = setInterval(() => {
    if (!signIn.closed) return;
    clearInterval(timer);
    look();
  }, LOOK_EVERY_MS);
  addEventListener("focus", look, { once: true, signal: waiting.signal });
  return () => {
    clearInterval(timer);
    waiting.abort();
  };
}
