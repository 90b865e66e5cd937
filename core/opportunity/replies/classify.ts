import type { ReplyClass, ThreadReply } from "../../contract/case-mail";
import { withoutQuotes } from "./own-text";
import { REPLY_SIGNS } from "./signs";

interface Reply {
  sender: string;
  subject: string;
  body: string;
  /** Its headers say that a machine wrote it. Many a refusal comes that way too, so its words count first. */
  isAutomatic?: boolean;
}

type Suggestion = { classification: ReplyClass; confidence: ThreadReply["classificationConfidence"] };

/** A machine's address; what it writes is no answer of a person. */
const MAILER = /^(?:mailer-daemon|postmaster)@/i;

/** "If your profile matches, we will invite you" is no invitation. */
const CONDITION = /(?<=^|[.!?]\s+)(?:if|should|falls|wenn|sollten?)\b[^.!?\n]*|(?:หาก|ถ้า).*/gim;

const classesIn = (text: string) =>
  REPLY_SIGNS.filter(({ signs }) => signs.some((sign) => sign.test(text))).map(({ is }) => is);

/**
 * What a reply seems to be, in English, German and Thai. The first class whose signs are there wins; signs of another
 * make it less sure. It is a suggestion: the person decides.
 */
export function suggestClass({ sender, subject, body, isAutomatic }: Reply): Suggestion {
  if (MAILER.test(sender)) return { classification: "BOUNCE", confidence: "HIGH" };
  const text = `${subject}\n${withoutQuotes(body)}`;
  const [found, rival] = [...new Set([...classesIn(text.replace(CONDITION, "")), ...classesIn(text)])];
  if (!found && isAutomatic) return { classification: "AUTO_REPLY", confidence: "MEDIUM" };
  return { classification: found ?? "UNKNOWN", confidence: !found ? "LOW" : rival ? "MEDIUM" : "HIGH" };
}
