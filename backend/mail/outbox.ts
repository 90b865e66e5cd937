import { Hono } from "hono";
import { html } from "hono/html";
import { isLocalVisit } from "../http/local-visit";
import { type Markup, serverPage } from "../http/server-page";
import type { Services } from "../services";
import { latestMails, type MailRow } from "../store/mails";

const MOST_MAILS = 100;

/**
 * The mail of an installation without a mail server, for the person who runs it on this machine: as a page, or as JSON
 * for a program that asks for it.
 */
export function outbox(services: Services) {
  return new Hono().get("/", async (c) => {
    if (services.settings.smtpUrl || !isLocalVisit(c, services.settings)) return c.notFound();
    const mails = await latestMails(services.database, MOST_MAILS);
    return c.req.header("accept")?.includes("application/json") ? c.json({ mails }) : c.html(outboxPage(mails));
  });
}

function outboxPage(mails: readonly MailRow[]): Markup {
  return serverPage(
    "Outbox",
    html`<p>Mail that this local Zelmora would have sent. The newest comes first.</p>
      ${mails.length ? mails.map(letter) : html`<article>No mail yet.</article>`}`,
  );
}

function letter({ recipient, subject, body, created_at }: MailRow): Markup {
  return html`<article>
    <h2>${subject}</h2>
    <p>To ${recipient}, ${created_at.toLocaleString("en-GB")}</p>
    <pre>${body.split(/(https?:\/\/\S+)/).map((part, at) => (at % 2 ? html`<a href="${part}">${part}</a>` : part))}</pre>
  </article>`;
}
