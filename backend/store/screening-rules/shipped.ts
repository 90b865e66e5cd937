/*
 * Takes in Markdown files as plain strings and makes them the rule texts that shipRules compares
 * with the database.
 */
import type { ScreeningRuleText } from "../../../core/contract/screening-rules";
import facts from "./facts.md?raw";
import openings from "./openings.md?raw";
import results from "./results.md?raw";
import terms from "./terms.md?raw";
import tone from "./tone.md?raw";

/**
 * Trimming keeps blank lines at the ends of a file from counting as a change, since shipRules
 * compares body_md exactly. A new title or sort alone brings no new revision.
 */
const shipped = (title: string, body_md: string, sort: number): ScreeningRuleText => ({
  title,
  body_md: body_md.trim(),
  sort,
  active: true,
});

/** The rules that come with the product, by short name. Administrators change copies of them. */
export const SHIPPED_RULES: ReadonlyMap<string, ScreeningRuleText> = new Map([
  ["facts", shipped("Facts stay facts", facts, 100)],
  ["results", shipped("Results with numbers", results, 200)],
  ["terms", shipped("Words a system looks for", terms, 300)],
  ["openings", shipped("How a line begins", openings, 400)],
  ["tone", shipped("A plain tone", tone, 500)],
]);
