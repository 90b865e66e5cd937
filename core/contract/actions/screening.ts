import { z } from "zod";
import type { AtsRun, AtsRunDetail } from "../ats-runs";
import { id } from "../fields";
import { MOST_SORT, type ScreeningRule, type ScreeningRuleRevision } from "../screening-rules";
import { type ActionTable, reply } from "./table";

/** Rules are there for the second screening version only. */
const ofScreening = z.object({ version: z.literal("v2") });
const ruleName = z
  .string()
  .max(60)
  .regex(/^[a-z\d-]+$/);

/** The revision that the page shows, 0 for a new rule. A change is refused when another one is in force meanwhile. */
const replaces = z.int().min(0).optional();

/** The rules that administrators give the language model, and what became of each résumé that was screened. */
export const SCREENING_ACTIONS = {
  /** `acts` is false while no language model is set, which is what follows the rules. */
  ce_ats_rules: {
    right: "admin",
    request: ofScreening,
    reply: reply<{ rules: ScreeningRule[]; revisions: ScreeningRuleRevision[]; acts: boolean }>(),
  },

  /** A new short name makes a new rule. */
  ce_ats_rule_save: {
    right: "admin",
    request: ofScreening.extend({
      slug: ruleName,
      title: z.string().trim().max(200),
      body: z
        .string()
        .max(20_000)
        .refine((text) => text.trim() !== ""),
      sort: z.int().min(-MOST_SORT).max(MOST_SORT),
      active: z.boolean(),
      replaces,
    }),
    reply: reply<{ rule: ScreeningRule }>(),
  },

  ce_ats_rule_reset: { right: "admin", request: ofScreening.extend({ slug: ruleName, replaces }) },

  /** The last changed first. */
  ce_ats_admin_runs: {
    right: "admin",
    request: z.object({ limit: z.int().min(1).max(100) }),
    reply: reply<{ runs: AtsRun[] }>(),
  },

  ce_ats_admin_run_detail: { right: "admin", request: z.object({ id }), reply: reply<AtsRunDetail>() },
} satisfies ActionTable;
