/** How far a rule can stand from the middle of the order, to either side. */
export const MOST_SORT = 1_000_000;

/** A document of judgement that goes along when a language model words texts for screening version 2. */
export interface ScreeningRuleText {
  title: string;
  body_md: string;
  /** Lower ones come first. */
  sort: number;
  active: boolean;
}

/** How a revision came about: with a release, by an administrator, or by going back to the shipped text. */
export type ScreeningRuleChange = "shipped" | "edited" | "reset";

export interface ScreeningRuleRevision extends ScreeningRuleText {
  slug: string;
  revision: number;
  change_kind: ScreeningRuleChange;
  created_at: string;
}

/** A rule as it is now, beside the text that a reset restores. */
export interface ScreeningRule extends ScreeningRuleText {
  slug: string;
  version: "v2";
  revision: number;
  updated_at: string;
  /** "" when the rule did not come with the product. */
  default_title: string;
  default_body_md: string;
  default_active: boolean;
  default_sort: number;
}
