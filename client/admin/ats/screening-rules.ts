import type { ScreeningRule, ScreeningRuleRevision, ScreeningRuleText } from "../../../core/contract/screening-rules";

export type RuleMode = "current" | "rewrite" | "default";

/** A rule as it is looked at or edited: one of the list, or one that is not saved yet and has no name. */
export type RuleDraft = ScreeningRuleText & Pick<ScreeningRule, "slug" | "revision">;

// not translated: prompts are written in English
export const AD_NEW_RULE =
  "# A new rule\n\nWhat a system does with this part of a resume, and what to tell the person about it.";

export const newRule = (): RuleDraft => ({
  slug: "",
  title: "",
  body_md: AD_NEW_RULE,
  sort: 900,
  active: true,
  revision: 0,
});

export const cleanSlug = (typed: string) => typed.toLowerCase().replace(/[^a-z\d-]/g, "");

const textOf = ({ title, body_md, sort, active }: ScreeningRuleText): ScreeningRuleText => ({
  title,
  body_md,
  sort,
  active,
});

export const hasDefault = (rule: ScreeningRule | undefined) => Boolean(rule?.default_body_md.trim());

const defaultOf = (rule: ScreeningRule): ScreeningRuleText => ({
  title: rule.default_title,
  body_md: rule.default_body_md,
  sort: rule.default_sort,
  active: rule.default_active,
});

export const isSameText = (one: ScreeningRuleText, other: ScreeningRuleText) =>
  one.body_md === other.body_md && one.title === other.title && one.active === other.active && one.sort === other.sort;

export const differsFromDefault = (rule: ScreeningRule | undefined) =>
  rule !== undefined && hasDefault(rule) && !isSameText(rule, defaultOf(rule));

/** What the fields show. Only in "rewrite" is it the draft. */
export function shownText(draft: RuleDraft, stored: ScreeningRule | undefined, mode: RuleMode): ScreeningRuleText {
  if (!stored || mode === "rewrite") return draft;
  return mode === "default" ? defaultOf(stored) : stored;
}

/** An earlier text as a draft; it holds once it is saved. */
export const withTextOf = (draft: RuleDraft, revision: ScreeningRuleRevision): RuleDraft => ({
  ...draft,
  ...textOf(revision),
});
