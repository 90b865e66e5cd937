/*
 * Lets the person turn follow-up suggestions on within a limit, shows the latest evaluation, and
 * offers a draft box once a follow-up is due. The employer's reply date stands first and triggers
 * a new evaluation when it changes; the managed campaign stands last and works from the same
 * record. The chosen limit and the draft live in followups, so they are not lost when this section
 * swaps its branches. Saving the draft only makes a preview, which then needs approval like any
 * other email.
 */
import type { OpportunityCase } from "../../../core/contract/opportunity";
import { hasOpenFollowup } from "../../../core/opportunity/emails";
import { ceFollowupDecision, ceFollowupReason } from "../../../core/opportunity/mail-tables";
import { labelIn } from "../../../core/opportunity/tables";
import { ceDate } from "../../kit/career/texts";
import { Select } from "../../kit/fields/Select";
import { TextArea } from "../../kit/fields/TextArea";
import { Row, Stack } from "../../kit/page/layout";
import { OperationButton } from "../OperationButton";
import { Campaign } from "./Campaign";
import type { FollowupProps } from "./Replies";
import { CeResponseWindow } from "./ResponseWindow";

/**
 * Kept as literals so that the values are typed 1 and 2 rather than number, which the limits of
 * Campaign require. Both selects use this list and the same followups.limit, so a choice in one
 * shows in the other.
 */
const LIMITS = [
  { value: 1, label: "1 follow-up" },
  { value: 2, label: "2 follow-ups" },
] as const;

/** When a follow-up would be fitting, within the limit that the person sets. */
export function FollowupTiming(props: FollowupProps & { opportunity: OpportunityCase }) {
  const { opportunity, panel, followups, record } = props;
  const { busy } = panel;
  // Undefined when the record has no followup; the section then shows the limit and the enabling
  // button, as it does for a preference that is switched off.
  const preference = record.followup?.preference;
  // Without an evaluation the person is told that a manual check is needed, never that a follow-up
  // is due. The defaults replace only undefined, and dueAt has none, so the date is simply left
  // out.
  const { decision = "MANUAL_REVIEW", reason = "CHECK_REQUIRED", dueAt } = record.followup?.evaluation ?? {};
  // The key gives each case its own reply date box, so an open form or a stored date does not
  // carry over to another case. The draft box needs both a due decision and no open follow-up,
  // which keeps a second draft from being started beside a waiting one. A draft of spaces trims to
  // nothing and leaves the save button locked.
  return (
    <Stack as="section" gap={3} className="oc-sheet" aria-label="Follow-up timing">
      <Stack gap={1}>
        <h4>Follow-up timing suggestions</h4>
        <p className="dim">
          Suggestions use the latest vacancy check, send and reply status, and your limit. They never draft or send an
          email; each future message would need separate review and approval.
        </p>
      </Stack>
      <CeResponseWindow key={opportunity.id} opportunity={opportunity} onChanged={followups.evaluateFollowup} />
      {preference?.enabled ? (
        <>
          <p>
            <span>{`Suggestions enabled · maximum ${preference.max_followups}.`}</span> <span>Current decision:</span>{" "}
            <strong>{labelIn(ceFollowupDecision, decision)}</strong> (<span>{labelIn(ceFollowupReason, reason)}</span>)
            {dueAt && <span translate="no">{` · ${ceDate(dueAt)}`}</span>}
          </p>
          <Row gap={2}>
            <OperationButton small icon="refresh" busy={busy} onClick={followups.evaluateFollowup}>
              Recheck follow-up timing
            </OperationButton>
            <OperationButton small busy={busy} onClick={() => followups.setFollowupPreference(false)}>
              Pause suggestions
            </OperationButton>
          </Row>
          {decision === "FOLLOW_UP_DUE" && !hasOpenFollowup(record.mail.actions) && (
            <>
              <TextArea
                label="Draft for your review (no message will be sent here)"
                rows={5}
                maxLength={12_000}
                disabled={busy}
                value={followups.draft}
                onChange={followups.setDraft}
              />
              <OperationButton
                variant="primary"
                busy={busy}
                disabled={!followups.draft.trim()}
                onClick={followups.prepareFollowup}
              >
                Save follow-up preview for approval
              </OperationButton>
            </>
          )}
        </>
      ) : (
        <Row gap={2} className="oc-correction">
          <Select
            label="Maximum suggestions"
            disabled={busy}
            options={LIMITS}
            value={followups.limit}
            onChange={followups.setLimit}
          />
          <OperationButton busy={busy} onClick={() => followups.setFollowupPreference(true)}>
            Enable timing suggestions
          </OperationButton>
        </Row>
      )}
      <Campaign panel={panel} followups={followups} record={record} limits={LIMITS} />
    </Stack>
  );
}
