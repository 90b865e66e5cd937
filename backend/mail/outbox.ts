/*
 * Shows waiting mail to somebody on the same machine when no mail server is set, and takes answers
 * to mail sent from connected mailboxes. The three routes share one check, isThere, and answer 404
 * when it fails, as if there were no outbox. The page merges two stores, the installation's own
 * mails and those of the mailboxes. Its links and forms lead back to the other two routes, so the
 * paths written in the markup must match them.
 */
import { type Context, Hono } from "hono";
import { html } from "hono/html";
import { z } from "zod";
import { fileHeaders } from "../http/file-headers";
import { formOf } from "../http/json-body";
import { isLocalVisit } from "../http/local-visit";
import { type Markup, serverPage } from "../http/server-page";
import type { Services } from "../services";
import { latestMails, type MailRow } from "../store/mails";
import { answerStandInMail, latestStandInMails, type OutboxMail, standInAttachment } from "../store/stand-in-mails";

const MOST_MAILS = 100;

/**
 * Path parts and form fields arrive as text, so "12" is turned into 12 first. Above the upper
 * bound a number is no longer exact and could name another row.
 */
const mailNumber = z.coerce.number().int().min(0).max(Number.MAX_SAFE_INTEGER);
const fileSchema = z.object({ mail: mailNumber, position: mailNumber });
/**
 * Trimming comes before the length check, so an answer of blanks alone is refused. The upper limit
 * is the same as the maxlength of the form.
 */
const answerSchema = z.object({ mail: mailNumber, text: z.string().trim().min(1).max(10_000) });

/**
 * The mail of an installation without a mail server, for the person who runs it on this machine: as a page, or as JSON
 * for a program that asks for it. What people sent from their connected mailboxes can be answered here.
 */
export function outbox(services: Services) {
  const { database, settings, now } = services;
  const isThere = (c: Context) => !settings.smtpUrl && isLocalVisit(c, settings);

  return new Hono()
    .get("/", async (c) => {
      if (!isThere(c)) return c.notFound();
      const mails = await latestMails(database, MOST_MAILS);
      const ofMailboxes = await latestStandInMails(database, MOST_MAILS);
      // Browsers do not name JSON when they open a page, so they get HTML. JSON needs the type
      // spelled out in the header.
      return c.req.header("accept")?.includes("application/json")
        ? c.json({ mails, ofMailboxes })
        : c.html(outboxPage(mails, ofMailboxes));
    })

    .get("/files/:mail/:position", async (c) => {
      const asked = fileSchema.safeParse(c.req.param());
      // The database is asked only after the visit and both numbers have passed. A failure at any
      // step leaves a falsy value, which ends in the same 404.
      const file =
        isThere(c) && asked.success && (await standInAttachment(database, asked.data.mail, asked.data.position));
      if (!file) return c.notFound();
      const { content } = file;
      return new Response(new Uint8Array(content), { headers: fileHeaders({ ...file, bytes: content.length }) });
    })

    .post("/answers", async (c) => {
      if (!isThere(c)) return c.notFound();
      const { mail, text } = await formOf(c, answerSchema);
      // The redirect makes the browser load the page afresh, so reloading it does not send the
      // answer twice.
      return (await answerStandInMail(database, mail, text, now())) ? c.redirect("/outbox") : c.notFound();
    });
}

function outboxPage(mails: readonly MailRow[], ofMailboxes: readonly OutboxMail[]): Markup {
  // Each mail is drawn by the function for its kind and keeps its date beside it, since the
  // finished markup can no longer be sorted. With up to 100 from each store, the page holds 200 at
  // most.
  const all = [
    ...mails.map((mail) => ({ at: mail.created_at, drawn: letter(mail) })),
    ...ofMailboxes.map((mail) => ({ at: mail.created_at, drawn: mailboxLetter(mail) })),
  ].sort((one, other) => other.at.getTime() - one.at.getTime());
  return serverPage(
    "Outbox",
    html`<p>Mail that this local Zelmora would have sent. The newest comes first.</p>
      ${all.length ? all.map(({ drawn }) => drawn) : html`<article>No mail yet.</article>`}`,
  );
}

/**
 * Splitting by a pattern in brackets keeps the links, and they land at the odd places: "See LINK
 * now" gives "See ", LINK and " now". A body that begins with a link gets an empty string in
 * front, so the count still holds.
 */
const written = (body: string) =>
  html`<pre>${body.split(/(https?:\/\/\S+)/).map((part, at) => (at % 2 ? html`<a href="${part}">${part}</a>` : part))}</pre>`;

/**
 * The file is encoded because it has line breaks and a link with "#", which would end the data
 * early.
 */
const calendarLink = (file: string) =>
  html`<p><a download="invitation.ics" href="data:text/calendar;charset=utf-8,${encodeURIComponent(file)}">Calendar file</a></p>`;

function letter({ recipient, subject, body, calendar, created_at }: MailRow): Markup {
  return html`<article>
    <h2>${subject}</h2>
    <p>To ${recipient}, ${created_at.toLocaleString("en-GB")}</p>
    ${written(body)} ${calendar && calendarLink(calendar)}
  </article>`;
}

/**
 * An attachment has no id in its link, only its place in the list, counted from 0. Sizes are
 * rounded up, so 1 byte shows as 1 KB and 1,025 bytes as 2 KB.
 */
function mailboxLetter({ id, sender, recipient, subject, body, created_at, is_sent, attachments }: OutboxMail): Markup {
  return html`<article>
    <h2>${subject}</h2>
    <p>From ${sender} to ${recipient}, ${created_at.toLocaleString("en-GB")}</p>
    ${written(body)}
    ${attachments.map(
      ({ filename, bytes }, at) =>
        html`<p><a href="/outbox/files/${id}/${at}">${filename}</a>, ${Math.ceil(bytes / 1_024)} KB</p>`,
    )}
    ${is_sent ? answerForm(id, recipient) : ""}
  </article>`;
}

const answerForm = (id: number, recipient: string) =>
  html`<details>
    <summary>Answer as ${recipient}</summary>
    <form method="post" action="/outbox/answers">
      <input type="hidden" name="mail" value="${id}" />
      <label>Your answer<textarea name="text" rows="5" maxlength="10000" required></textarea></label>
      <button class="main">Send the answer</button>
    </form>
  </details>`;
