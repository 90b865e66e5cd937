// No change may leave a résumé reading worse: it is checked, written again if it fell, and put back if that fell too.
// Only the truth goes before the score: a version that says what is no longer confirmed never comes back.
import type { AtsCheck } from "../../../core/contract/ats";
import type { AppliedEdit, OpenItem } from "../../../core/contract/recheck";
import { ceApi } from "../../access/ce-api";
import { messageOf } from "../../common/texts";
import { DID_NOT_WORK } from "../../workspace/parts/use-work";
import { type Checked, wzCheckDoc } from "./check";

export const WZ_STEP_WORDS = {
  checking: "Checking",
  rechecking: "Checking",
  planning: "Reading the result",
  improving: "Updating",
  rewriting: "Writing it again",
  restoring: "Putting back the best version",
  summarising: "Summing up what is open",
} as const;

export type RecheckStep = keyof typeof WZ_STEP_WORDS;

export interface ProveChange {
  /** Of the changed version in the history. */
  label: string;
  applied?: AppliedEdit[];
  /** Lines that went because they are no longer confirmed. */
  withdrawn: string[];
  /** What the change could not settle. */
  still: string[];
  unchanged: boolean;
  isRewrite?: boolean;
}

export interface ProveResult {
  before: number;
  after: number;
  history: { label: string; score: number }[];
  rewritten: boolean;
  /** The score of the earlier version, when it was put back. */
  kept?: number;
  unchanged: boolean;
  applied: AppliedEdit[];
  withdrawn: string[];
  still: string[];
  items: OpenItem[];
  /** Points still to win. */
  lost?: number;
}

export async function wzProve(
  deliverable: Checked,
  beforeCheck: AtsCheck,
  change: () => Promise<ProveChange>,
  onStep: (step: RecheckStep) => void = () => {},
): Promise<ProveResult> {
  const { id } = deliverable;
  const before = beforeCheck.score;
  const history = [{ label: "Before", score: before }];
  onStep("improving");
  const { label, applied = [], unchanged, isRewrite = false, ...changed } = await change();
  let { still, withdrawn } = changed;
  let [check, rewritten, isRestored] = [beforeCheck, isRewrite, false];

  async function checkAs(label: string) {
    check = await wzCheckDoc(deliverable);
    history.push({ label, score: check.score });
  }

  async function verify() {
    onStep("rechecking");
    await checkAs(label);
    if (check.score < before && !isRewrite && !withdrawn.length) {
      onStep("rewriting");
      const reply = await ceApi("ce_doc_rewrite", { id, check, keepBaseline: true });
      ({ rewritten, withdrawn } = reply);
      still = [...new Set([...still, ...reply.still])];
      onStep("rechecking");
      await checkAs("After a full rewrite");
    }
    if (check.score >= before || withdrawn.length) return;
    onStep("restoring");
    await ceApi("ce_doc_restore", { id });
    isRestored = true;
    await checkAs("Put back the better version");
  }

  async function giveUp(failure: unknown): Promise<never> {
    if (withdrawn.length) {
      throw new Error(
        "Lines that you no longer confirm were taken out, but the new version could not be checked. Use Check again.",
        { cause: failure },
      );
    }
    onStep("restoring");
    if (!isRestored) {
      await ceApi("ce_doc_restore", { id }).catch((cause) => {
        throw new Error(
          `PDF verification failed and the previous version could not be restored: ${messageOf(cause, DID_NOT_WORK).replace(/\.$/, "")}. Check this document before downloading it.`,
          { cause },
        );
      });
    }
    throw new Error(
      `The previous version was restored because PDF verification failed: ${messageOf(failure, DID_NOT_WORK)}`,
      { cause: failure },
    );
  }

  if (!unchanged) await verify().catch(giveUp);

  onStep("summarising");
  // The outcome stands without the list.
  const open = await ceApi("ce_doc_open_items", { id, check, still }).catch(() => ({ items: [] }));
  const after = check.score;
  return {
    before,
    after,
    history,
    rewritten,
    ...(isRestored && { kept: after }),
    unchanged,
    applied,
    withdrawn,
    still,
    ...open,
  };
}
