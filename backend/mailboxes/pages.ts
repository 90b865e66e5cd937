// The pages in the window that opens when somebody connects a mailbox.
import { hash } from "node:crypto";
import type { Context } from "hono";
import { html, raw } from "hono/html";
import type { MailboxSignInMessage, MailProviderId } from "../../core/contract/mailboxes";
import { MAIL_PROVIDERS } from "../../core/opportunity/mailboxes";
import type { Refusal } from "../http/refusal";
import { type Markup, serverPage } from "../http/server-page";
import signInPhrases from "../sign-in/phrases.json";
import { translationBy } from "../sign-in/translation";
import phrases from "./phrases.json";

interface Consent {
  provider: MailProviderId;
  state: string;
  email: string;
  asksToRead: boolean;
}

/** Stands in for the provider's own page, where people agree to what may be done with their mailbox. */
export function consentPage({ provider, state, email, asksToRead }: Consent): Markup {
  const { name, company } = MAIL_PROVIDERS[provider];
  return serverPage(
    `Connect ${name}`,
    html`<p>
        This page stands in for ${company} on this local installation. No real mailbox is connected: what is sent waits in
        the <a href="/outbox" target="_blank">outbox</a>, where you can answer it.
      </p>
      <form method="post" action="/zm-auth/mailbox/return">
        <input type="hidden" name="state" value="${state}" />
        <label>Email address<input name="email" type="email" value="${email}" maxlength="254" required /></label>
        <label><input type="checkbox" name="send" checked /> Zelmora may send mail from this address</label>
        ${
          asksToRead
            ? html`<label><input type="checkbox" name="read" checked /> Zelmora may read mail in this mailbox</label>`
            : ""
        }
        <button class="main" name="answer" value="agree">Allow</button>
        <button name="answer" value="cancel" formnovalidate>Cancel</button>
      </form>`,
  );
}

const TELL_OPENER = `
  const { provider, connected } = document.currentScript.dataset;
  const message = { type: "zelmora-mail-oauth", provider, connected: connected === "true" };
  // The provider's code was in the address.
  history.replaceState(null, "", location.pathname);
  // After a provider's pages a window may not know any more who opened it.
  if (opener) opener.postMessage(message, location.origin);
  else new BroadcastChannel(message.type).postMessage(message);
  close();
`;
const TELL_OPENER_SHA256 = hash("sha256", TELL_OPENER, "base64");

/** Tells the page that opened this window how it ended. Without one it says so itself and leads back. */
export function sendEnd(c: Context, { provider, connected }: Omit<MailboxSignInMessage, "type">) {
  const { name } = MAIL_PROVIDERS[provider];
  c.header(
    "Content-Security-Policy",
    `default-src 'none'; style-src 'unsafe-inline'; font-src 'self'; img-src 'self'; script-src 'sha256-${TELL_OPENER_SHA256}'; frame-ancestors 'none'`,
  );
  const { language, say } = translationBy(phrases, c);
  const title = say(connected ? "{n} is connected" : "{n} was not connected").replace("{n}", name);
  return c.html(
    serverPage(
      title,
      html`<p>${say("You can close this window.")} <a href="/zelmora/?route=account">${say("Back to your account")}</a></p>
        <script data-provider="${provider}" data-connected="${String(connected)}">${raw(TELL_OPENER)}</script>`,
      language,
    ),
  );
}

/** Somebody who comes back from a provider reads a page, not the reply to a program. */
export function refusalPage(c: Context, { status, message }: Refusal) {
  const sentences: Record<string, string[]> = { ...signInPhrases, ...phrases };
  const { language, say } = translationBy(sentences, c);
  return c.html(serverPage(say("This did not work"), html`<p>${say(message)}</p>`, language), status);
}
