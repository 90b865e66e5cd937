/*
 * Draws the screening rules as a column of toggle buttons, with a last button that starts an
 * unsaved rule. It keeps no state of its own: the pressed button follows from the draft in
 * `rules`, and a click hands the rule to `choose` or calls `begin`. Until the rules are loaded,
 * only the last button shows.
 */
import { sayNow, useLang } from "../../common/lang";
import { Stack } from "../../kit/page/layout";
import type { ScreeningRules } from "./use-screening-rules";

export function RuleList({ rules: { known, draft, isNew, choose, begin } }: { rules: ScreeningRules }) {
  useLang();
  return (
    <Stack gap={1} className="rule-list">
      {known?.rules.map((rule) => (
        <button
          key={rule.slug}
          type="button"
          aria-pressed={!isNew && rule.slug === draft?.slug}
          onClick={() => choose(rule)}
        >
          <strong translate="no">{rule.title || rule.slug}</strong>
          <span translate="no">
            {sayNow(rule.active ? "{slug}, revision {n}" : "{slug}, revision {n}, switched off", {
              slug: rule.slug,
              n: rule.revision,
            })}
          </span>
        </button>
      ))}
      <button type="button" aria-pressed={isNew} onClick={begin}>
        <strong>New rule</strong>
        <span>Add a document</span>
      </button>
    </Stack>
  );
}
