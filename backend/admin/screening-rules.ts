import type { ScreeningRule, ScreeningRuleRevision } from "../../core/contract/screening-rules";
import { action, adminAct } from "../actions/action";
import { Refusal } from "../http/refusal";
import { hasModel } from "../model/ask";
import { addRuleRevision, currentRules, ruleRevisions } from "../store/screening-rules/rules";
import { SHIPPED_RULES } from "../store/screening-rules/shipped";

function withDefault({ created_at, change_kind, ...rule }: ScreeningRuleRevision): ScreeningRule {
  const shipped = SHIPPED_RULES.get(rule.slug);
  return {
    ...rule,
    version: "v2",
    updated_at: created_at,
    default_title: shipped?.title ?? "",
    default_body_md: shipped?.body_md ?? "",
    default_active: shipped?.active ?? true,
    default_sort: shipped?.sort ?? rule.sort,
  };
}

/** The documents that a language model follows when it words texts. */
export const screeningRuleActions = [
  action("ce_ats_rules", async (_, { services }) => ({
    rules: (await currentRules(services.database)).map(withDefault),
    revisions: await ruleRevisions(services.database),
    acts: hasModel(services),
  })),

  adminAct(
    "ce_ats_rule_save",
    ({ slug }) => `Screening rule saved: ${slug}`,
    async ({ slug, body, title, sort, active }, { services: { database, now } }) => ({
      rule: withDefault(await addRuleRevision(database, slug, { title, body_md: body, sort, active }, "edited", now())),
    }),
  ),

  adminAct(
    "ce_ats_rule_reset",
    ({ slug }) => `Screening rule reset: ${slug}`,
    async ({ slug }, { services: { database, now } }) => {
      const shipped = SHIPPED_RULES.get(slug);
      if (!shipped) throw new Refusal(404, "This rule did not come with Zelmora, so there is nothing to go back to.");
      await addRuleRevision(database, slug, shipped, "reset", now());
    },
  ),
];
