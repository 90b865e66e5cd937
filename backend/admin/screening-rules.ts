/*
 * Lets administrators read, save and reset the rules that word texts. Saving and resetting both
 * add a revision, and both pass on `replaces`, the revision that the administrator had in view, so
 * that a stale one is refused.
 */
import type { ScreeningRule, ScreeningRuleRevision } from "../../core/contract/screening-rules";
import { action, adminAct } from "../actions/action";
import { Refusal } from "../http/refusal";
import { hasModel } from "../model/ask";
import { addRuleRevision, currentRules, ruleRevisions } from "../store/screening-rules/rules";
import { SHIPPED_RULES } from "../store/screening-rules/shipped";

/**
 * Puts the shipped text beside the current one. A rule that did not ship gets empty defaults,
 * counts as active and keeps its own place in the order.
 */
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

const changedMeanwhile = () =>
  new Refusal(
    409,
    "Another administrator has changed this rule meanwhile. Read their text under Current, then press again to replace it.",
  );

const nameIsTaken = () => new Refusal(409, "There is a rule with this name already. Choose another name.");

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
    async ({ slug, replaces, body, title, sort, active }, { services: { database, now } }) => {
      const text = { title, body_md: body, sort, active };
      const rule = await addRuleRevision(database, { slug, kind: "edited", replaces }, text, now());
      // No row means that the revision did not fit. With `replaces` 0 the administrator meant a
      // new rule, so the name is what stands in the way; otherwise somebody else was faster.
      if (!rule) throw replaces === 0 ? nameIsTaken() : changedMeanwhile();
      return { rule: withDefault(rule) };
    },
  ),

  adminAct(
    "ce_ats_rule_reset",
    ({ slug }) => `Screening rule reset: ${slug}`,
    async ({ slug, replaces }, { services: { database, now } }) => {
      const shipped = SHIPPED_RULES.get(slug);
      if (!shipped) throw new Refusal(404, "This rule did not come with Zelmora, so there is nothing to go back to.");
      // A reset is one more revision with the shipped text: after revision 3 comes revision 4, and
      // the earlier ones are not removed here.
      if (!(await addRuleRevision(database, { slug, kind: "reset", replaces }, shipped, now())))
        throw changedMeanwhile();
    },
  ),
];
