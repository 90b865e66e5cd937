/*
 * Holds the state behind the rule editor: the list as last read, a draft copy of one rule, and the
 * mode that says which text is shown. Selecting goes through `pick`, while saving and resetting
 * run inside `act`, which keeps the busy mark and the problem. After a successful write the list
 * is read again and `take` makes the stored rule the draft, so the next write names the revision
 * that is then current.
 */
import { useEffect, useEffectEvent, useState } from "react";
import type { ActionReply } from "../../../core/contract/actions/all";
import type { ScreeningRuleRevision } from "../../../core/contract/screening-rules";
import { ceApi } from "../../access/ce-api";
import { BackendError } from "../../access/workspace-request";
import { messageOf } from "../../common/texts";
import { useLeaveWarning } from "../../common/use-leave-warning";
import { isSameText, newRule, type RuleDraft, type RuleMode, withTextOf } from "./screening-rules";

type Rules = ActionReply<"ce_ats_rules">;

const readRules = () => ceApi("ce_ats_rules", { version: "v2" });
const FAILED = "That did not work. Try again.";

/** The screening rules, the one that is looked at, and what can be done with it. */
export function useScreeningRules(onError: (text: string) => void) {
  const [known, setKnown] = useState<Rules | null>(null);
  const [draft, setDraft] = useState<RuleDraft | null>(null);
  const [mode, setMode] = useState<RuleMode>("current");
  const [busy, setBusy] = useState<"" | "save" | "reset">("");
  const [saved, setSaved] = useState("");
  const [problem, setProblem] = useState("");

  // Revision 0 marks a draft from `newRule`. It has no stored rule, even when its typed slug
  // equals a known one.
  const isNew = draft?.revision === 0;
  const stored = known?.rules.find(({ slug }) => !isNew && slug === draft?.slug);
  // Comes from the list and not from the draft. After a conflict the list is read again, so with
  // revision 4 in the draft and 5 in the list the next press sends 5.
  const replaces = stored?.revision ?? 0;
  const isDirty = draft !== null && (!stored || !isSameText(draft, stored));

  // An untouched new rule counts as dirty too, since nothing is stored for it; the slug check
  // keeps it from raising the warning.
  useLeaveWarning(isDirty && draft.slug !== "");

  function pick(next: RuleDraft | null, nextMode: RuleMode = "current") {
    setDraft(next && { ...next });
    setMode(nextMode);
    setProblem("");
  }

  // Without a match, as in an empty list, the draft stays as it is.
  function take(next: Rules, slug: string | undefined) {
    setKnown(next);
    const rule = next.rules.find((one) => one.slug === slug);
    if (rule) pick(rule);
    return rule;
  }

  // An effect event is no dependency, so the effect below runs again only when `onError` changes.
  const begun = useEffectEvent((first: Rules) => take(first, first.rules[0]?.slug));
  useEffect(() => {
    let open = true;
    readRules().then(
      (first) => open && begun(first),
      (failure) => open && onError(messageOf(failure, FAILED)),
    );
    return () => {
      open = false;
    };
  }, [onError]);

  async function act(kind: "save" | "reset", work: (draft: RuleDraft) => Promise<void>) {
    if (!draft) return;
    setBusy(kind);
    setProblem("");
    setSaved("");
    try {
      await work(draft);
    } catch (failure) {
      setProblem(messageOf(failure, FAILED));
      // Another administrator was faster. Their text is shown beside the draft, and a second press replaces it knowingly.
      if (failure instanceof BackendError && failure.status === 409) await readRules().then(setKnown, () => {});
    }
    setBusy("");
  }

  return {
    known,
    draft,
    stored,
    mode,
    busy,
    saved,
    problem,
    isNew,
    isDirty,
    setMode,

    choose(next: RuleDraft) {
      pick(next);
      setSaved("");
    },
    begin() {
      pick(newRule(), "rewrite");
      setSaved("");
    },
    edit: (change: Partial<RuleDraft>) => setDraft((before) => before && { ...before, ...change }),
    cancel() {
      // A new rule has nothing stored to return to, so cancelling it leaves no draft.
      pick(stored ?? null);
      setSaved("");
    },
    load(revision: ScreeningRuleRevision) {
      // The slug and revision of the draft stay; only the text is taken from the earlier revision.
      pick(draft && withTextOf(draft, revision), "rewrite");
      setSaved(`Loaded revision ${revision.revision}; save to make it current.`);
    },

    save: () =>
      act("save", async ({ slug, title, body_md: body, sort, active }) => {
        const text = { title, body, sort, active };
        const { rule } = await ceApi("ce_ats_rule_save", { version: "v2", slug, replaces, ...text });
        // `take` does not touch `saved`, so this message outlives the reading that follows.
        setSaved(`Saved as revision ${rule.revision}. It is in force on the next V2 check.`);
        take(await readRules(), rule.slug);
      }),
    reset: () =>
      act("reset", async ({ slug }) => {
        await ceApi("ce_ats_rule_reset", { version: "v2", slug, replaces });
        const rule = take(await readRules(), slug);
        if (rule) setSaved(`Restored the shipped default as revision ${rule.revision}.`);
      }),
  };
}

export type ScreeningRules = ReturnType<typeof useScreeningRules>;
