import type { ReplyClass, ThreadReply } from "../../contract/case-mail";
import { guess, type Weights } from "../../text/sorter";
import type { ReplyAct } from "./examples/english";
import { partsOf } from "./marks";
import { withoutQuotes } from "./own-text";
import learned from "./weights.generated.json";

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

const CLASSES: Readonly<Record<ReplyAct, ReplyClass>> = {
  refuses: "NEGATIVE",
  invites: "INTERVIEW",
  asksForTime: "REQUEST_FOR_AVAILABILITY",
  asksForPapers: "REQUEST_FOR_DOCUMENTS",
  asks: "CLARIFICATION",
  offersJob: "OFFER",
  confirmsReceipt: "AUTO_REPLY",
  delays: "AUTO_REPLY",
  isAway: "OUT_OF_OFFICE",
  advertises: "UNRELATED",
  isReturned: "BOUNCE",
  forbids: "OPT_OUT",
  saysNothing: "UNKNOWN",
};

export const classOf = (act: ReplyAct): ReplyClass => CLASSES[act];

/** Acts that are hard to tell apart and ask the same of the person; together they may be sure. */
const GROUPS: readonly (readonly ReplyAct[])[] = [
  ["refuses"],
  ["invites", "asksForTime"],
  ["asksForPapers", "asks"],
  ["offersJob"],
  ["confirmsReceipt", "delays"],
  ["isAway"],
  ["advertises", "isReturned"],
  ["forbids"],
];

/** After these the waiting goes on, so nothing that has to be answered may be taken for one. */
const SILENCES: readonly ReplyAct[] = ["confirmsReceipt", "delays", "isAway", "advertises", "isReturned"];
const NEWS: readonly ReplyAct[] = ["refuses", "invites", "asksForTime", "offersJob"];

const LIKELY = 0.8;
/** So sure a refusal ends its case, and an invitation moves it on. */
const CERTAIN = 0.95;
/** So likely may news be in a mail that counts as none. */
const MOST_NEWS = 0.1;

/** What a reply seems to be, in English, German and Thai. What is not likely enough is left to the person. */
export function suggestClass(reply: Reply, weights: Weights = learned): Suggestion {
  const { sender, subject, body, isAutomatic = false } = reply;
  if (MAILER.test(sender)) return { classification: "BOUNCE", confidence: "HIGH" };
  const text = withoutQuotes(body).slice(0, MOST_READ);
  const guesses = guess<ReplyAct>(weights, partsOf(subject, text));
  const chanceOf = (acts: readonly ReplyAct[]) =>
    guesses.reduce((sum, { kind, chance }) => sum + (acts.includes(kind) ? chance : 0), 0);

  const [best] = guesses;
  const group = GROUPS.find((acts) => best && acts.includes(best.kind));
  if (!best || !group) return UNSURE;
  const isSilence = SILENCES.includes(best.kind);
  if (isSilence && chanceOf(NEWS) > MOST_NEWS) return UNSURE;
  const chance = chanceOf(isSilence && isAutomatic ? SILENCES : group);
  if (chance < LIKELY) return UNSURE;
  // Who refuses and asks something may offer something else.
  const isCertain = best.chance >= CERTAIN && !(best.kind === "refuses" && text.includes("?"));
  return { classification: classOf(best.kind), confidence: isCertain ? "HIGH" : "MEDIUM" };
}
