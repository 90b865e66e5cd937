import type { Context } from "hono";
import { html } from "hono/html";
import { type Markup, serverPage } from "../http/server-page";
import type { Settings } from "../settings";
import type { Translation } from "./translation";

/** Asks before an app outside the browser gets into the account: whoever sent the link is not always its owner. */
export function grantPage(
  { language, say }: Translation,
  email: string,
  field: { name: string; value: string },
): Markup {
  const asks = say(
    "An app asks to be signed in as {email}. Allow it only if you started this in the app yourself, a moment ago.",
  );
  return serverPage(
    say("Sign in to the Zelmora app?"),
    html`<p>${asks.replace("{email}", () => email)}</p>
      <form method="post">
        <input type="hidden" name="${field.name}" value="${field.value}" />
        <button class="main">${say("Allow")}</button>
        <a href="/zelmora/">${say("Do not allow")}</a>
      </form>`,
    language,
  );
}

export function allowedPage({ language, say }: Translation): Markup {
  const text = say("Go back to the Zelmora app. You can close this page.");
  return serverPage(say("You are signed in"), html`<p>${text}</p>`, language);
}

export function notSignedInPage({ language, say }: Translation): Markup {
  const text = say("Go back to the Zelmora app and try again, or use your email there.");
  return serverPage(say("You are not signed in"), html`<p>${text}</p>`, language);
}

/** After a login whose provider does not vouch for its address. */
export function mailSentPage({ language, say }: Translation, email: string, provider: string): Markup {
  const text = say(
    "{provider} does not tell us whether {email} is yours, so we have sent a link there. Open it in this browser. From then on you can sign in with {provider}.",
  );
  const filled = text.replaceAll("{provider}", () => provider).replace("{email}", () => email);
  return serverPage(say("Check your inbox"), html`<p>${filled}</p>`, language);
}

/** Sends a page whose button gives something away: no other site may frame it, and its answer may open the app. */
export function sendForm(c: Context, { appScheme }: Settings, page: Markup): Response | Promise<Response> {
  c.header(
    "Content-Security-Policy",
    `default-src 'none'; style-src 'unsafe-inline'; font-src 'self'; img-src 'self'; form-action 'self' ${appScheme}:; frame-ancestors 'none'`,
  );
  return c.html(page);
}
