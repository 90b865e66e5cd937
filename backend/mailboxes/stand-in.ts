import type { Services } from "../services";
import { newKey } from "../sign-in/tokens";
import type { MailboxRow } from "../store/mailboxes";
import { answersInThread, insertStandInMail, markedStandInMails } from "../store/stand-in-mails";
import type { Mailbox } from "./mailbox";

/** A mailbox whose mail goes to the outbox of this installation, where one can answer it as the employer. */
export function standInMailbox({ database, now }: Services, ownerKey: string, { id, email }: MailboxRow): Mailbox {
  return {
    async send({ mark, recipient, subject, message, attachments, threadId }) {
      const thread_id = threadId ?? newKey("t_");
      const mail = { ownerKey, mailboxId: id, thread_id, mark, sender: email, recipient, subject, body: message };
      await insertStandInMail(database, mail, attachments, now());
      return { threadId: thread_id };
    },
    async findSent({ mark }) {
      const copies = await markedStandInMails(database, id, mark);
      return copies.map(({ thread_id, recipient, subject, body }) => ({
        threadId: thread_id,
        recipient,
        subject,
        message: body,
      }));
    },
    async readThread(threadId) {
      const answers = await answersInThread(database, id, threadId);
      return answers.map(({ id, sender, subject, body, created_at }) => ({
        id: String(id),
        sender,
        subject,
        body,
        receivedAt: created_at,
        isAutomatic: false,
      }));
    },
    withdraw: async () => "DONE",
  };
}
