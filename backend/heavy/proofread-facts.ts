import { createHash } from "node:crypto";
import type { Facts } from "../../core/evidence/facts";
import { proofreadFacts } from "../../core/writing/proofread-facts";
import type { Sender } from "../http/sender";
import type { Services } from "../services";
import { proofreaderFor } from "./proofreader";
import { workQueue } from "./queue";

/** After some idle minutes the word lists take seconds to load, on a busy machine more. */
const inTurn = workQueue({ atOnce: 3, mostWaiting: 24, deadlineMs: 15_000 });
/** Of their sentences together: about eight pages. */
const MOST_LETTERS = 30_000;

const done = new WeakMap<Facts, Promise<Facts>>();
/** The documents of a package are written within seconds, all from the same facts: one reading of those does. */
const lately = new Map<string, Promise<Facts>>();
const KEPT_MS = 20_000;

const endOf = (deadline: AbortSignal) =>
  new Promise<never>((_, reject) => deadline.addEventListener("abort", () => reject(deadline.reason)));

export interface Asking {
  services: Services;
  sender: Sender;
}

/** The facts with slips of the pen set right and a note of each. When that takes too long they stay as they were typed. */
export function proofreadFor({ services, sender }: Asking, facts: Facts): Promise<Facts> {
  const digest = createHash("sha256").update(JSON.stringify(facts)).digest("hex");
  const known = done.get(facts) ?? (facts.mended ? undefined : lately.get(digest));
  if (known) return known;
  const proofreader = services.proofreader && proofreaderFor(sender, services.proofreader);
  const proofread = inTurn(sender, (deadline) =>
    Promise.race([proofreadFacts(facts, proofreader, MOST_LETTERS), endOf(deadline)]),
  ).catch((failure) => {
    console.warn(`A resume was written without proofreading. ${failure}`);
    lately.delete(digest);
    return facts;
  });
  done.set(facts, proofread);
  lately.set(digest, proofread);
  setTimeout(() => lately.delete(digest), KEPT_MS).unref();
  // Who asks again with what was set right gets it back.
  void proofread.then((mended) => done.set(mended, proofread));
  return proofread;
}
