import type { ReplyClass, ThreadReply } from "../../contract/case-mail";
import { actsIn } from "./acts";
import { withoutQuotes } from "./own-text";
import type { ReplyAct } from "./patterns/patterns";

interface Reply {
  sender: string;
  subject: string;
  body: string;
  /** Its headers say that a machine wrote it. Many a refusal comes that way too, so its words count first. */
  isAutomatic?: boolean;
}

type Suggestion = { classification: ReplyClass; confidence: ThreadReply["classificationConfidence"] };

/** Whoever refuses or invites says so early; what follows may be a newsletter. */
const MOST_READ = 10_000;

const UNSURE: Suggestion = { classification: "UNKNOWN", confidence: "LOW" };

/** A mail server's address: what it writes is no answer. */
const MAILER = /^(?:mailer-daemon|postmaster)@/i;
/** Invitations and refusals come from such an address too. */
const MACHINE = /^[^@]*(?:no-?_?\.?reply|do-?not-?reply|notifications?|mailer)[^@]*@/i;

/** What a person wants of the applicant, the weightiest first. */
const WISHES: readonly [act: ReplyAct, is: ReplyClass][] = [
  ["asksForTime", "REQUEST_FOR_AVAILABILITY"],
  ["asksForPapers", "REQUEST_FOR_DOCUMENTS"],
  ["asks", "CLARIFICATION"],
];

/**
 * What a reply seems to be, by what it does, in English, German and Thai. Whatever could be a refusal or an invitation is
 * never taken for a machine's word, and a reply that does two things that exclude each other is left to the person.
 */
export function suggestClass({ sender, subject, body, isAutomatic = false }: Reply): Suggestion {
  const { does, hasHints, isRoutine } = actsIn(withoutQuotes(body).slice(0, MOST_READ));
  const about = actsIn(subject);
  if (MAILER.test(sender) || (does.has("isReturned") && !does.has("invites") && !does.has("refuses")))
    return { classification: "BOUNCE", confidence: "HIGH" };

  const wishes = WISHES.filter(([act]) => does.has(act));
  if (does.has("refuses")) {
    if (does.has("invites") || does.has("offersJob")) return UNSURE;
    return { classification: "NEGATIVE", confidence: wishes.length || does.has("isAway") ? "MEDIUM" : "HIGH" };
  }
  if (does.has("forbids")) return { classification: "OPT_OUT", confidence: "HIGH" };
  if (does.has("offersJob")) return { classification: "POSITIVE", confidence: "HIGH" };
  if (does.has("invites")) return { classification: "INTERVIEW", confidence: does.has("isAway") ? "MEDIUM" : "HIGH" };
  const isSorry = does.has("seemsToRefuse") || does.has("wishesLuck");
  if (isSorry && !wishes.length && !does.has("isAway")) return { classification: "NEGATIVE", confidence: "MEDIUM" };
  if (isSorry && !does.has("isAway")) return UNSURE;

  const isMachine = isAutomatic || MACHINE.test(sender) || does.has("isAutomatic") || about.does.has("isAutomatic");
  if (does.has("isAway") || about.does.has("isAway"))
    return wishes.length && !isMachine ? UNSURE : { classification: "OUT_OF_OFFICE", confidence: "HIGH" };
  const [wish, another] = wishes;
  if (wish) return { classification: wish[1], confidence: another ? "MEDIUM" : "HIGH" };
  if (does.has("advertises")) return hasHints ? UNSURE : { classification: "UNRELATED", confidence: "MEDIUM" };
  if (does.has("praises") && !hasHints) return { classification: "POSITIVE", confidence: "MEDIUM" };
  if (hasHints || !isRoutine) return UNSURE;
  if (isMachine || does.has("confirmsReceipt"))
    return { classification: "AUTO_REPLY", confidence: isMachine ? "HIGH" : "MEDIUM" };
  return UNSURE;
}
