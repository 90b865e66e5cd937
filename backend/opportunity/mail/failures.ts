import type { FrozenEmail } from "../../store/opportunity-emails";

const LONGEST = 300;
/** An address, or something as long as a token. */
const SECRET = /\S*@\S*|\S{24,}/g;

/**
 * Why a mailbox failed, for the log. Providers may quote the mail, its addresses and their own keys in what they throw:
 * none of it is left.
 */
export function reasonOf(failure: unknown, mail?: Pick<FrozenEmail, "subject" | "message">): string {
  const reason = failure instanceof Error ? failure.message : String(failure);
  const quoted = mail ? [mail.subject, ...mail.message.split(/\r?\n/)].filter((line) => line.trim()) : [];
  const own = quoted.reduce((text, line) => text.replaceAll(line, "…"), reason);
  return own.replace(SECRET, "…").slice(0, LONGEST);
}
