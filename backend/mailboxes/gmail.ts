/*
 * Implements a mailbox on Gmail's REST interface: it sends mail, finds sent copies, reads a thread
 * and revokes access. Requests for mail go through askMailbox or readMailbox, which supply the
 * access token; revoking goes to another host with the stored refresh token instead. Each sent
 * mail carries a mark in a header of its own, by which findSent later tells its copy from others.
 * Replies pass through schemas whose defaults stand in for absent fields, so the code after them
 * need not test for those.
 */
import { z } from "zod";
import { plainText } from "../http/plain-text";
import { askProvider } from "../sign-in/providers/ask";
import { findAccess, forgetAccess } from "../store/mailbox-access";
import { askMailbox, checkTaken, openedAccess, type RealMailbox, readMailbox } from "./access";
import { addressIn, headerIn, headersSchema, isMachineMail } from "./headers";
import { type Mailbox, mayRead, type OutgoingMail } from "./mailbox";

const HOST = "gmail.googleapis.com";
const PATH = "/gmail/v1/users/me";
/** Stays on the sent copy, unlike the Message-ID, which Gmail replaces. */
const MARK = "X-Zelmora-Mark";
/**
 * Applies to sending only; the reads set no patience of their own.
 */
const SEND_PATIENCE_MS = 45_000;
/** Our clock and Gmail's are not the same. */
const CLOCKS_APART_MS = 300_000;
/**
 * Each copy found costs a further request, so one search makes at most 21 reads.
 */
const MOST_COPIES = 20;

const partSchema = z.object({
  mimeType: z.string().default(""),
  filename: z.string().default(""),
  headers: headersSchema,
  body: z.object({ data: z.string().default("") }).default({ data: "" }),
  // A part can hold further parts, so the schema refers to itself. The getter puts that off until
  // partSchema exists, and a part without children gets an empty list, which ends the recursion.
  get parts() {
    return z.array(partSchema).default([]);
  },
});
type Part = z.infer<typeof partSchema>;

const messageSchema = z.object({
  id: z.string(),
  threadId: z.string(),
  labelIds: z.array(z.string()).default([]),
  /** Milliseconds. */
  internalDate: z.coerce.number(),
  payload: partSchema,
});
const threadSchema = z.object({ messages: z.array(messageSchema).default([]) });
const foundSchema = z.object({ messages: z.array(z.object({ id: z.string() })).default([]) });
const sentSchema = z.object({ threadId: z.string() });

/**
 * Walks the tree depth first and takes the first plain text, or else the first HTML turned into
 * plain text. Parts with a filename are attachments and are passed over: an alternative of plain
 * and HTML followed by a text file notes.txt gives the plain part. With neither kind the result
 * comes from an empty string.
 */
function textIn(part: Part): string {
  const texts = (type: string, { mimeType, filename, body, parts }: Part): string[] =>
    mimeType === type && !filename
      ? [Buffer.from(body.data, "base64url").toString()]
      : parts.flatMap((inner) => texts(type, inner));
  const [plain] = texts("text/plain", part);
  return plain ?? plainText(texts("text/html", part)[0] ?? "");
}

/** Needs "gmail.send" to send; all else needs "gmail.readonly". */
export function gmailMailbox(mailbox: RealMailbox): Mailbox {
  const { services, row } = mailbox;
  const read = <Form extends z.ZodType>(path: string, form: Form) =>
    readMailbox(mailbox, { host: HOST, path: PATH + path }, form);

  /** What makes a mail go on with a thread, here and at the recipient. Nothing when the thread cannot be seen. */
  async function answering(threadId: string | null) {
    if (!threadId || !mayRead(row)) return undefined;
    const path = `/threads/${encodeURIComponent(threadId)}?format=metadata&metadataHeaders=Message-ID`;
    // A thread that cannot be read must not stop the mail; it then goes out as a new conversation.
    const thread = await read(path, threadSchema).catch(() => undefined);
    const ids = thread?.messages.map(({ payload }) => headerIn(payload.headers, "message-id")).filter(Boolean);
    // The reply answers the last message that has an id and refers to all of them, in the order
    // Gmail lists them.
    return ids?.length ? { threadId, inReplyTo: ids.at(-1) ?? "", references: ids } : undefined;
  }

  return {
    async send(mail) {
      const thread = await answering(mail.threadId);
      const { body, type } = await uploadOf(row.email, mail, thread);
      const reply = await askMailbox(mailbox, {
        host: HOST,
        path: `/upload${PATH}/messages/send?uploadType=multipart`,
        method: "POST",
        headers: { "content-type": type },
        body,
        patienceMs: SEND_PATIENCE_MS,
      });
      // Throws unless the status is a success, so a thread id is only looked for once the mail has
      // been taken.
      checkTaken(mailbox, reply);
      // The mail is already sent by now, so an unexpected body gives null rather than an error
      // that would look like a failed sending.
      return { threadId: sentSchema.safeParse(reply.body).data?.threadId ?? null };
    },

    async findSent({ mark, recipient, sentAfter }) {
      // Gmail's search takes seconds, not milliseconds. A time of 1,000,000,000 ms less the five
      // minutes is 999,700,000 ms, so the query says after:999700.
      const after = Math.floor((sentAfter.getTime() - CLOCKS_APART_MS) / 1_000);
      const query = new URLSearchParams({
        q: `in:sent to:${recipient} after:${Math.max(0, after)}`,
        maxResults: String(MOST_COPIES),
      });
      const { messages } = await read(`/messages?${query}`, foundSchema);
      const copies = [];
      for (const { id } of messages) {
        // The search returns only ids, so each message is fetched in full for its headers and
        // text.
        const { threadId, payload } = await read(`/messages/${encodeURIComponent(id)}?format=full`, messageSchema);
        // Should Gmail ever drop the mark, recipient, time and text still tell.
        if (![mark, ""].includes(headerIn(payload.headers, MARK.toLowerCase()))) continue;
        const header = (name: string) => headerIn(payload.headers, name);
        copies.push({
          threadId,
          recipient: addressIn(header("to")),
          subject: header("subject"),
          message: textIn(payload),
        });
      }
      return copies;
    },

    async readThread(threadId) {
      const { messages } = await read(`/threads/${encodeURIComponent(threadId)}?format=full`, threadSchema);
      // Drops our own mails and drafts, and returns the rest with the oldest first.
      return messages
        .filter(({ labelIds }) => !labelIds.includes("SENT") && !labelIds.includes("DRAFT"))
        .map(({ id, internalDate, payload }) => ({
          id,
          sender: addressIn(headerIn(payload.headers, "from")),
          subject: headerIn(payload.headers, "subject"),
          body: textIn(payload),
          receivedAt: new Date(internalDate),
          isAutomatic: isMachineMail(payload.headers),
        }))
        .sort((one, other) => one.receivedAt.getTime() - other.receivedAt.getTime());
    },

    async withdraw() {
      // Without stored access that can be opened there is no token to revoke, and only the stored
      // entry is removed.
      const content = await findAccess(services.database, row.id);
      const access = content && openedAccess(services, content);
      if (access) {
        const body = new URLSearchParams({ token: access.refreshToken });
        // Asked without askMailbox, which would first need a working access token and perhaps a
        // renewal.
        const request = { host: "oauth2.googleapis.com", path: "/revoke", method: "POST", body } as const;
        const { status } = await askProvider(services.settings, request);
        // 400: it had ended before.
        if (status !== 200 && status !== 400) return "UNCONFIRMED";
      }
      // Reached only after the provider has answered; an unconfirmed withdrawal keeps the token
      // for another try.
      await forgetAccess(services.database, row.id);
      return "DONE";
    },
  };
}

/** The finished mail beside the name of its thread, as one upload. */
async function uploadOf(
  from: string,
  { mark, recipient, subject, message, attachments }: OutgoingMail,
  thread: { threadId: string; inReplyTo: string; references: string[] } | undefined,
) {
  // Few installations send from Gmail, and a start need not wait for this.
  const { default: MailComposer } = await import("nodemailer/lib/mail-composer");
  const mail = await new MailComposer({
    from,
    to: recipient,
    subject,
    text: message,
    textEncoding: "quoted-printable",
    headers: { [MARK]: mark },
    attachments: attachments.map(({ filename, mime, content }) => ({
      filename,
      contentType: mime,
      content: Buffer.from(content),
    })),
    ...(thread && { inReplyTo: thread.inReplyTo, references: thread.references }),
  })
    .compile()
    .build();
  const boundary = `zelmora-${mark}`;
  const begin = (type: string) => `--${boundary}\r\ncontent-type: ${type}\r\n\r\n`;
  // Without a thread this is an empty object, and Gmail starts a new thread for the mail.
  const about = JSON.stringify(thread ? { threadId: thread.threadId } : {});
  // The JSON part must come before the mail. The line break ahead of each boundary belongs to the
  // boundary, not to the part it closes, and the final two dashes end the upload.
  return {
    type: `multipart/related; boundary="${boundary}"`,
    body: Buffer.concat([
      Buffer.from(`${begin("application/json; charset=UTF-8")}${about}\r\n${begin("message/rfc822")}`),
      mail,
      Buffer.from(`\r\n--${boundary}--\r\n`),
    ]),
  };
}
