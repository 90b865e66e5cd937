import { z } from "zod";
import { MAIL_PROVIDERS } from "../../core/opportunity/mailboxes";
import { forgetAccess } from "../store/mailbox-access";
import { askMailbox, checkTaken, type RealMailbox, readMailbox, tooLarge } from "./access";
import { headersSchema, isMachineMail } from "./headers";
import type { Mailbox } from "./mailbox";

const HOST = "graph.microsoft.com";
const PATH = "/v1.0/me";
/** A field of our own on the sent copy, which the recipient does not get. Its name is compared letter by letter. */
const MARK = "String {6d3c1f0a-52b7-4d0e-9a41-7c8e2b95f316} Name zelmora-mark";
const SEND_PATIENCE_MS = 45_000;
/** What the service takes in one request. */
const MOST_REQUEST_BYTES = 4_000_000;
const MOST_PAGES = 10;

const address = z.object({ emailAddress: z.object({ address: z.string().default("") }) });
const messageSchema = z.object({
  id: z.string(),
  conversationId: z.string(),
  subject: z.string().nullish(),
  body: z.object({ content: z.string().default("") }),
  toRecipients: z.array(address).default([]),
  from: address.nullish(),
  receivedDateTime: z.coerce.date(),
  isDraft: z.boolean().default(false),
  internetMessageHeaders: headersSchema,
});
const pageSchema = z.object({ value: z.array(messageSchema), "@odata.nextLink": z.string().optional() });

/** Blanks as "%20": not every reader of filters knows "+". */
const queryOf = (fields: Record<string, string>) => new URLSearchParams(fields).toString().replaceAll("+", "%20");

/** A text in a filter. */
const quoted = (text: string) => `'${text.replaceAll("'", "''")}'`;

/** Needs "Mail.Send" to send; looking for copies and reading need "Mail.Read". */
export function outlookMailbox(mailbox: RealMailbox): Mailbox {
  const { services, row } = mailbox;
  const read = (path: string, query: string) =>
    readMailbox(
      mailbox,
      {
        host: HOST,
        path: `${PATH}${path}?${query}`,
        // Otherwise a mail has another id once it was moved.
        headers: { prefer: 'IdType="ImmutableId", outlook.body-content-type="text"' },
      },
      pageSchema,
    );

  return {
    /** The service names no thread. Its call for answers may quote more than was approved, so each mail begins one. */
    async send({ mark, recipient, subject, message, attachments }) {
      const body = JSON.stringify({
        message: {
          subject,
          body: { contentType: "Text", content: message },
          toRecipients: [{ emailAddress: { address: recipient } }],
          singleValueExtendedProperties: [{ id: MARK, value: mark }],
          attachments: attachments.map(({ filename, mime, content }) => ({
            "@odata.type": "#microsoft.graph.fileAttachment",
            name: filename,
            contentType: mime,
            contentBytes: Buffer.from(content).toString("base64"),
          })),
        },
      });
      if (Buffer.byteLength(body) > MOST_REQUEST_BYTES) throw tooLarge(MAIL_PROVIDERS.OUTLOOK.name);
      const headers = { "content-type": "application/json" };
      const request = { host: HOST, path: `${PATH}/sendMail`, method: "POST", headers, body } as const;
      checkTaken(mailbox, await askMailbox(mailbox, { ...request, patienceMs: SEND_PATIENCE_MS }));
      return { threadId: null };
    },

    async findSent({ mark }) {
      const isMarked = `singleValueExtendedProperties/Any(p:p/id eq ${quoted(MARK)} and p/value eq ${quoted(mark)})`;
      const { value } = await read("/mailFolders/sentitems/messages", queryOf({ $filter: isMarked }));
      return value.map(({ conversationId, toRecipients, subject, body }) => ({
        threadId: conversationId,
        recipient: toRecipients[0]?.emailAddress.address ?? "",
        subject: subject ?? "",
        message: body.content,
      }));
    },

    async readThread(threadId) {
      const messages: z.output<typeof messageSchema>[] = [];
      let query = queryOf({
        // What is sorted by has to be the first in the filter.
        $filter: `receivedDateTime ge 2000-01-01T00:00:00Z and conversationId eq ${quoted(threadId)}`,
        $orderby: "receivedDateTime",
        $select: "id,conversationId,subject,body,from,receivedDateTime,isDraft,internetMessageHeaders",
      });
      for (let pages = 0; query && pages < MOST_PAGES; pages++) {
        const page = await read("/messages", query);
        messages.push(...page.value);
        const next = page["@odata.nextLink"];
        query = next && URL.canParse(next) ? new URL(next).search.slice(1) : "";
      }
      const senderOf = ({ from }: z.output<typeof messageSchema>) => from?.emailAddress.address ?? "";
      return messages
        .filter((mail) => !mail.isDraft && senderOf(mail).toLowerCase() !== row.email.toLowerCase())
        .map((mail) => ({
          id: mail.id,
          sender: senderOf(mail),
          subject: mail.subject ?? "",
          body: mail.body.content,
          receivedAt: mail.receivedDateTime,
          isAutomatic: isMachineMail(mail.internetMessageHeaders),
        }));
    },

    /** Microsoft has no call for it. Without the tokens we have no access, but it still lists us with the person. */
    async withdraw() {
      await forgetAccess(services.database, row.id);
      return "ONLY_IN_PERSON";
    },
  };
}
