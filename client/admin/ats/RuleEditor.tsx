/*
 * Shows and edits one screening rule, with a status line, the save and reset actions and earlier
 * revisions beneath. All state lives in the ScreeningRules object from the hook: inputs call edit
 * on the draft, and the buttons call save, reset, cancel or load. The mode decides which text is
 * shown and whether it can be typed in. Four values steer what is enabled: stored, mode, busy and
 * isDirty.
 */
import { clamp } from "../../../core/clamp";
import { MOST_SORT } from "../../../core/contract/screening-rules";
import { localMoment, sayNow, useLang } from "../../common/lang";
import { Button } from "../../kit/buttons/Button";
import { Disclosure } from "../../kit/disclosure/Disclosure";
import { Field } from "../../kit/fields/Field";
import { Segmented } from "../../kit/fields/Segmented";
import { TextArea } from "../../kit/fields/TextArea";
import { Tick } from "../../kit/fields/Tick";
import { Notice } from "../../kit/notice/Notice";
import { Row, Stack } from "../../kit/page/layout";
import { cleanSlug, differsFromDefault, hasDefault, type RuleDraft, type RuleMode, shownText } from "./screening-rules";
import type { ScreeningRules } from "./use-screening-rules";

/**
 * Keyed by RuleMode, so a new mode does not compile until it has a hint.
 */
const HINTS: Record<RuleMode, string> = {
  rewrite: "Edit the draft, then save it as the next revision.",
  default: "Read-only preview of the seeded reset version.",
  current: "Read-only view of the rule currently used by V2.",
};

interface Props {
  rules: ScreeningRules;
  draft: RuleDraft;
}

/** One rule: read, rewritten, or compared with the text it came with. */
export function RuleEditor({ rules, draft }: Props) {
  const { stored, mode, busy, isNew, setMode, edit } = rules;
  // The title, tick, order and body come from here and not from the draft, so the same inputs
  // serve all three modes.
  const shown = shownText(draft, stored, mode);
  // What is typed while a save runs would be lost with its reply.
  const isFixed = mode !== "rewrite" || busy !== "";

  // A new rule gets a name field in place of the mode switch, and cleanSlug runs on every
  // keystroke. The order is rounded before it is clamped: 12.6 becomes 13, an emptied field
  // becomes 0, and the limits are MOST_SORT on either side of zero.
  return (
    <Stack className="rule-editor">
      {!isNew && (
        <Row>
          <Segmented
            label="Rule mode"
            options={[
              { value: "current", label: "Current" },
              { value: "rewrite", label: "Rewrite" },
              { value: "default", label: "Default", disabled: !hasDefault(stored) },
            ]}
            value={mode}
            onChange={setMode}
          />
          <span className="dim rule-hint">{HINTS[mode]}</span>
        </Row>
      )}
      {isNew && (
        <Field
          hideLabel
          label="Rule name"
          placeholder="short-name"
          maxLength={60}
          value={draft.slug}
          onChange={(typed) => edit({ slug: cleanSlug(typed) })}
        />
      )}
      <Field
        hideLabel
        label="Rule title"
        placeholder="Title"
        maxLength={200}
        readOnly={isFixed}
        value={shown.title}
        onChange={(title) => edit({ title })}
      />
      <Row>
        <Tick
          label="Use this rule in V2"
          disabled={isFixed}
          checked={shown.active}
          onChange={(active) => edit({ active })}
        />
        <div className="rule-order">
          <Field
            type="number"
            label="Order"
            readOnly={isFixed}
            value={String(shown.sort)}
            onChange={(typed) => edit({ sort: clamp(Math.round(Number(typed)), -MOST_SORT, MOST_SORT) })}
          />
        </div>
      </Row>
      <TextArea
        hideLabel
        label="Rule document, in Markdown"
        rows={18}
        maxLength={20_000}
        readOnly={isFixed}
        spellCheck={false}
        value={shown.body_md}
        onChange={(body_md) => edit({ body_md })}
      />
      <Notice reveal>{rules.problem}</Notice>
      <StatusBar rules={rules} draft={draft} />
      {stored && !hasDefault(stored) && (
        <p className="dim">
          The saved reset version is unavailable. Apply the V2 rule-default migration and seed the defaults to enable
          Default mode.
        </p>
      )}
      <History rules={rules} draft={draft} />
    </Stack>
  );
}

/**
 * The first match wins: a message in saved hides everything else, then default mode speaks of the
 * seeded text, and only then does the stored revision count.
 */
function statusOf({ saved, mode, stored }: ScreeningRules): string {
  if (saved) return saved;
  if (mode === "default") return hasDefault(stored) ? "Seeded reset version" : "Defaults have not been seeded";
  return stored ? `Last saved ${localMoment(stored.updated_at)}, revision ${stored.revision}` : "Not saved yet";
}

function StatusBar({ rules, draft }: Props) {
  // busy names the running action, so any action blocks all the buttons while only its own shows
  // as busy.
  const { stored, mode, busy, isDirty, save, reset, cancel } = rules;
  const isWriting = mode === "rewrite";
  // Reset appears only when the stored rule differs from its default, and waits while a rewrite
  // has unsaved edits. Cancel needs a stored rule to return to. Save needs a change, a name and a
  // body with more than white space.
  return (
    <Row className="rule-bar">
      <span className="dim" role="status">
        {statusOf(rules)}
      </span>
      {differsFromDefault(stored) && (
        <Button disabled={busy !== "" || (isWriting && isDirty)} busy={busy === "reset"} onClick={() => void reset()}>
          {mode === "default" ? "Apply default" : "Reset to default"}
        </Button>
      )}
      {isWriting && stored && (
        <Button disabled={busy !== ""} onClick={cancel}>
          Cancel rewrite
        </Button>
      )}
      {isWriting && (
        <Button
          variant="coral"
          disabled={busy !== "" || !isDirty || !draft.slug || !draft.body_md.trim()}
          busy={busy === "save"}
          onClick={() => void save()}
        >
          {busy === "save" ? "Saving…" : "Save rule"}
        </Button>
      )}
    </Row>
  );
}

/**
 * Lists the revisions that share the draft's slug, and renders nothing for a rule that was never
 * stored or has none. Loading one is blocked while there are unsaved edits or an action runs.
 */
function History({ rules: { known, stored, busy, isDirty, load }, draft }: Props) {
  useLang();
  // Before the rules are known this is an empty list, so the check below covers that case too.
  const revisions = known?.revisions.filter(({ slug }) => slug === draft.slug) ?? [];
  if (!stored || revisions.length === 0) return null;
  return (
    <Disclosure title={`Revision history (${revisions.length})`}>
      <ul className="rule-history">
        {revisions.map((record) => (
          <li key={record.revision}>
            <span translate="no">
              {`r${record.revision} · ${sayNow(record.change_kind, {})} · ${localMoment(record.created_at)}`}
            </span>
            <Button small disabled={busy !== "" || isDirty} onClick={() => load(record)}>
              Load revision
            </Button>
          </li>
        ))}
      </ul>
    </Disclosure>
  );
}
