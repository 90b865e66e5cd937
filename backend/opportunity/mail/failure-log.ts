import type { FrozenEmail } from "../../store/opportunity-emails";

const LONGEST = 300;
/** An address, or something as long as a token. */
const SECRET = /\S*@\S*|\S{24,}/g;

/**
 * Tells whoever runs this installation why a mailbox failed them. Providers may quote the mail, its addresses and their
 * own keys in what they throw: none of it is written down.
 */
export function logMailboxFailure(what: string, failure: unknown, mail?: Pick<FrozenEmail, "subject" | "message">) {
  const reason = failure instanceof Error ? failure.message : "unknown cause";
  const quoted = mail ? [mail.subject, ...mail.message.split(/\r?\n/)].filter((line) => line.trim()) : [];
  const own = quoted.reduce((text, line) => text.replaceAll(line, "…"), reason);
  console.error(`${what}: ${own.replace(SECRET, "…").slice(0, LONGEST)}`);
}
