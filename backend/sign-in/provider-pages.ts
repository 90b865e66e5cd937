import type { Context } from "hono";
import { html } from "hono/html";
import type { Provider } from "../../core/contract/session";
import { type Markup, serverPage } from "../server-page";
import type { Settings } from "../settings";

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

/** Asks before an app outside the browser gets into the account: whoever sent the link is not always its owner. */
export function grantPage(email: string, action: string, field: { name: string; value: string }): Markup {
  return serverPage(
    "Sign in to the Zelmora app?",
    html`<p>
        An app asks to be signed in as <strong>${email}</strong>. Allow it only if you started this in the app yourself,
        a moment ago.
      </p>
      <form method="post" action="${action}">
        <input type="hidden" name="${field.name}" value="${field.value}" />
        <button class="main">Allow</button>
        <a href="/zelmora/">Do not allow</a>
      </form>`,
  );
}

/** Sends a page whose button gives something away: no other site may frame it, and its answer may open the app. */
export async function formPage(c: Context, { appScheme }: Settings, page: Markup): Promise<Response> {
  c.header(
    "Content-Security-Policy",
    `default-src 'none'; style-src 'unsafe-inline'; form-action 'self' ${appScheme}:; frame-ancestors 'none'`,
  );
  return c.html(page);
}

export function messagePage(title: string, text: string): Markup {
  return serverPage(title, html`<p>${text}</p>`);
}
