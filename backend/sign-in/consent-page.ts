/*
 * Builds the form that plays a provider's consent page on a local installation. It posts the typed
 * name and address to the return route, together with the state it was given and the pressed
 * button as `answer`. Browsers leave an unticked checkbox out of a form, so `confirmed` is then
 * missing rather than false.
 */
import { html } from "hono/html";
import type { Provider } from "../../core/contract/session";
import { type Markup, serverPage } from "../http/server-page";

/**
 * The Record type makes the compiler demand a name for every provider.
 */
export const PROVIDER_NAMES: Record<Provider, string> = { google: "Google", facebook: "Facebook" };

/** Stands in for the provider's own page, where people agree to hand over their name and address. */
export function consentPage(provider: Provider, state: string): Markup {
  const name = PROVIDER_NAMES[provider];
  return serverPage(
    `Sign in with ${name}`,
    html`<p>This page stands in for ${name} on this local installation. Be whoever you like.</p>
      <form method="post" action="/zm-auth/auth/oauth/return">
        <input type="hidden" name="state" value="${state}" />
        <label>Name<input name="name" value="Robin Example" maxlength="100" /></label>
        <label>Email address<input name="email" type="email" value="robin@example.com" maxlength="254" /></label>
        <label><input type="checkbox" name="confirmed" checked /> ${name} has confirmed this address</label>
        <button class="main" name="answer" value="agree">Continue to Zelmora</button>
        <button name="answer" value="cancel">Cancel</button>
      </form>`,
  );
}
