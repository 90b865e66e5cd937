import { z } from "zod";
import { cutList, cutText, id } from "../fields";
import type { AppliedEdit, OpenItem, RecheckPlan } from "../recheck";
import { type ActionTable, reply } from "./table";

const count = z.int().min(0).max(1_000_000);

/** What is read of an `AtsCheck`, which the device made from the document's PDF. */
const check = z.object({
  score: z.int().min(0).max(100),
  checks: z
    .array(
      z.object({
        id: z.string().max(40),
        weight: z.number().positive().max(100),
        status: z.enum(["pass", "warn", "fail"]),
        label: cutText(100),
        detail: cutText(400),
        fix: cutText(400),
      }),
    )
    .min(1)
    .max(40),
  stats: z.object({ words: count, quantified: count, actionLines: count }),
});

export type SentCheck = z.output<typeof check>;

/**
 * The guided steps: improving a written résumé by its check. `still` says what a change could not settle, `withdrawn` which lines it
 * took out because they are no longer confirmed: such a change cannot be restored.
 */
export const EVIDENCE_ACTIONS = {
  /** The score belongs to the current revision; one that names another is dropped. */
  ce_doc_score_save: { right: "evidence", request: z.object({ id, check, revision: count.optional() }) },

  ce_doc_recheck_plan: {
    right: "evidence",
    request: z.object({ id, check }),
    reply: reply<{ plan: RecheckPlan; passed: string[] }>(),
  },

  /** Changes single lines. The version before becomes the one to restore. */
  ce_doc_improve: {
    right: "evidence",
    request: z.object({ id, check }),
    reply: reply<{ applied: AppliedEdit[]; withdrawn: string[]; still: string[]; unchanged: boolean }>(),
  },

  /** Writes it again from the facts. With `keepBaseline` the version before the last change stays the one to restore. */
  ce_doc_rewrite: {
    right: "evidence",
    request: z.object({ id, check, keepBaseline: z.boolean().optional() }),
    reply: reply<{ rewritten: boolean; unchanged: boolean; withdrawn: string[]; still: string[] }>(),
  },

  ce_doc_restore: { right: "evidence", request: z.object({ id }) },

  ce_doc_open_items: {
    right: "evidence",
    request: z.object({ id, check, still: cutList(cutText(1_000), 40) }),
    reply: reply<{ items: OpenItem[]; lost: number }>(),
  },
} satisfies ActionTable;
