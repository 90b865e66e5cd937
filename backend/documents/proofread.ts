import type { Facts } from "../../core/evidence/facts";
import { proofreadFacts } from "../../core/writing/proofread-facts";
import { proofreaderFor } from "../heavy/proofreader";
import { workQueue } from "../heavy/queue";
import type { Sender } from "../http/sender";

const inTurn = workQueue({ atOnce: 3, mostWaiting: 24, deadlineMs: 30_000 });
/** Of their sentences together: about eight pages. */
const MOST_LETTERS = 30_000;

const done = new WeakMap<Facts, Promise<Facts>>();

/** The facts with slips of the pen set right, and with a note of each. Nobody waits in vain: without it they stay as they are. */
export function proofreadFor(sender: Sender, facts: Facts): Promise<Facts> {
  const known = done.get(facts);
  if (known) return known;
  const proofread = inTurn(sender, () => proofreadFacts(facts, proofreaderFor(sender), MOST_LETTERS)).catch(
    (failure) => {
      console.error(`A résumé was written without proofreading: ${failure}`);
      return facts;
    },
  );
  done.set(facts, proofread);
  // Who asks again with what was set right gets it back.
  void proofread.then((mended) => done.set(mended, proofread));
  return proofread;
}
