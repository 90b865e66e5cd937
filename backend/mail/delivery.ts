import type { NodemailerError, SendMailOptions } from "nodemailer";
import { DAY_MS } from "../../core/day";
import { isWithinLimit } from "../http/rate-limits";
import type { Services } from "../services";
import { accountWithEmail } from "../store/accounts";
import { writeAudit } from "../store/audit";
import { deleteMail, type MailRow, putOffMail, takeDueMail } from "../store/mails";
import { methodOf } from "./calendar-file";

const PAUSE_MS = 2_000;
const FIRST_RETRY_MS = 5 * 60_000;

/** Hands waiting mail to the mail server. Gives back its end; without a server the mail stays in the outbox. */
export function deliverMail(services: Services, log: (line: string) => void): () => void {
  const { smtpUrl } = services.settings;
  if (!smtpUrl) return () => {};
  let timer: NodeJS.Timeout;
  const next = () => {
    timer = setTimeout(() => {
      deliverDue(services, smtpUrl, log)
        .catch((failure: NodemailerError) => log(`Mail waits for another try (${causeOf(failure)}).`))
        .finally(next);
    }, PAUSE_MS);
    timer.unref();
  };
  next();
  return () => clearTimeout(timer);
}

/** One round. A mail that is refused keeps no other waiting; it throws when the server takes none at all. */
export async function deliverDue(services: Services, smtpUrl: string, log: (line: string) => void): Promise<void> {
  const { database, now } = services;
  // Most installations have no mail server, and a start need not wait for this.
  const { createTransport } = await import("nodemailer");
  const server = createTransport(smtpUrl);
  const inMs = (wait: number) => new Date(now().getTime() + wait);
  for (;;) {
    const mail = await takeDueMail(database, now(), inMs(FIRST_RETRY_MS));
    if (!mail) return;
    try {
      await server.sendMail(messageOf(mail, services.settings.mailFrom));
      await deleteMail(database, mail.id);
    } catch (failure) {
      if (!isRefusedMail(failure)) throw failure;
      if (failure.permanent) {
        log(`A mail was given up (${causeOf(failure)}).`);
        await giveUp(services, mail);
      } else {
        log(`A mail waits for another try (${causeOf(failure)}).`);
        await putOffMail(database, mail.id, inMs(Math.min(FIRST_RETRY_MS * 2 ** (mail.tries - 1), DAY_MS)));
      }
    }
  }
}

const messageOf = (mail: MailRow, from: string): SendMailOptions => ({
  from,
  to: mail.recipient,
  subject: mail.subject,
  text: mail.body,
  ...(mail.unsubscribe && {
    list: { unsubscribe: mail.unsubscribe },
    headers: { "List-Unsubscribe-Post": "List-Unsubscribe=One-Click" },
  }),
  ...(mail.calendar && { icalEvent: { method: methodOf(mail.calendar), content: mail.calendar } }),
});

/** Other failures would meet the next mail as well: no connection, a wrong password, a sender that the server bars. */
const isRefusedMail = (failure: unknown): failure is NodemailerError =>
  failure instanceof Error &&
  "command" in failure &&
  (failure.command === "RCPT TO" || failure.command === "DATA") &&
  "permanent" in failure;

/** The server's own words may name the recipient. */
const causeOf = ({ code, responseCode }: NodemailerError) => responseCode ?? code ?? "unknown cause";

async function giveUp(services: Services, mail: MailRow): Promise<void> {
  const { database, now } = services;
  await deleteMail(database, mail.id);
  if (!(await isWithinLimit(services, "reportedRefusals", ""))) return;
  const target = (await accountWithEmail(database, mail.recipient)) ?? null;
  await writeAudit(database, now(), { action: "Mail failed: the mail server refused it", actor: null, target });
}
