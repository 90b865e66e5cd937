import { suggestClass } from "../../../core/opportunity/replies/classify";
import { withoutQuotes } from "../../../core/opportunity/replies/own-text";
import type { ReceivedMail } from "../../mailboxes/mailbox";
import type { Asker } from "../../model/ask";
import { replyClassByModel } from "../../model/reply-class";
import type { Asking } from "./emails";

/** A campaign reads without a request, and so without the right to ask a model. */
export type ReplyReader = Asking & { asker?: Asker };

/** What a reply seems to be. Only where the rules are unsure a model is asked, and what it says is never certain. */
export async function classOfReply(
  { asker }: Pick<ReplyReader, "asker">,
  mail: ReceivedMail,
): Promise<ReturnType<typeof suggestClass>> {
  const suggested = suggestClass(mail);
  if (suggested.classification !== "UNKNOWN" || !asker) return suggested;
  const classification = await replyClassByModel(asker, mail.subject, withoutQuotes(mail.body));
  return { classification, confidence: classification === "UNKNOWN" ? "LOW" : "MEDIUM" };
}
