import { createTransport } from "nodemailer";
import type { Services } from "../services";
import { deleteMail, takeDueMail } from "../store/mails";
import { methodOf } from "./calendar-file";

const PAUSE_MS = 2_000;
const RETRY_MS = 5 * 60_000;

/** Hands waiting mail to the mail server. Gives back its end; without a server the mail stays in the outbox. */
export function deliverMail(services: Services, log: (line: string) => void): () => void {
  const { smtpUrl, mailFrom } = services.settings;
  if (!smtpUrl) return () => {};
  const server = createTransport(smtpUrl);

  async function deliverDue(): Promise<void> {
    for (;;) {
      const now = services.now();
      const mail = await takeDueMail(services.database, now, new Date(now.getTime() + RETRY_MS));
      if (!mail) return;
      await server.sendMail({
        from: mailFrom,
        to: mail.recipient,
        subject: mail.subject,
        text: mail.body,
        ...(mail.unsubscribe && {
          list: { unsubscribe: mail.unsubscribe },
          headers: { "List-Unsubscribe-Post": "List-Unsubscribe=One-Click" },
        }),
        ...(mail.calendar && { icalEvent: { method: methodOf(mail.calendar), content: mail.calendar } }),
      });
      await deleteMail(services.database, mail.id);
    }
  }

  let timer: NodeJS.Timeout;
  const next = () => {
    timer = setTimeout(() => {
      deliverDue()
        // The server's message may name the recipient; its code does not.
        .catch((failure: { code?: string }) =>
          log(`A mail waits for another try (${failure.code ?? "unknown cause"}).`),
        )
        .finally(next);
    }, PAUSE_MS);
    timer.unref();
  };
  next();
  return () => clearTimeout(timer);
}
