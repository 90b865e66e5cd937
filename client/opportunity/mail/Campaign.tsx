/*
 * Shows how the managed campaign of one case stands and offers the moves its status allows. With a
 * campaign on the record, the status decides between pausing, resuming and stopping; without one,
 * a limit and a start button appear, or a hint if suggestions are off. It keeps no state of its
 * own: record supplies what is shown, each press goes to followups, and panel.busy holds the
 * controls while a request runs.
 */
import { ceCampaignStatus, ceFollowupReason } from "../../../core/opportunity/mail-tables";
import { labelIn } from "../../../core/opportunity/tables";
import { useLang } from "../../common/lang";
import { oneOrMany } from "../../common/texts";
import { ceDate } from "../../kit/career/texts";
import { Select, type SelectProps } from "../../kit/fields/Select";
import { Row, Stack } from "../../kit/page/layout";
import { OperationButton } from "../OperationButton";
import type { FollowupProps } from "./Replies";

/** For at most thirty days the thread is watched and drafts are prepared; each waits for the person. */
export function Campaign(props: FollowupProps & { limits: SelectProps<1 | 2>["options"] }) {
  // Stands before the early return below, because React needs the same hooks in the same order on
  // each render.
  useLang();
  const { panel, followups, record, limits } = props;
  const { busy } = panel;
  const { campaign, actions } = record.mail;
  // Without a followup on the record the chain gives undefined, which the comparison turns into
  // false: the select is then locked and the hint replaces the start button.
  const isEnabled = record.followup?.preference.enabled === true;
  // "Do not follow up" stands above, with its reason.
  if (!campaign && record.followup?.evaluation.decision === "DO_NOT_FOLLOW_UP") return null;
  // A campaign follows up on a first email that went out. A sent FOLLOW_UP does not count, nor
  // does an INITIAL one that is only APPROVED or is DELIVERY_UNKNOWN.
  const canStart = actions.some(({ action_kind, status }) => action_kind === "INITIAL" && status === "SENT");
  const ends = ceDate(campaign?.observation_ends_at);
  // Both held states offer Resume and Stop, while ACTIVE offers Pause and Stop. With any other
  // status no button is left, only the status line and the stop reason if there is one.
  const isHeld = campaign?.status === "PAUSED" || campaign?.status === "REVIEW_REQUIRED";
  // The singular text has its "1" written in, so it fits only a maximum of one; with max_followups
  // 2 and followup_count 1 the line reads "1 of 2 follow-ups".
  return (
    <Stack as="section" gap={3} className="oc-campaign" aria-label="Managed campaign">
      <Stack gap={1}>
        <h4>Automatic monitoring and draft preparation</h4>
        <p className="dim">
          When enabled, Zelmora checks only this opportunity’s known email thread and a supported public vacancy source.
          The campaign ends within 30 days and prepares at most two follow-up drafts. Replies pause it for review. It
          never sends automatically; you must approve each exact message.
        </p>
      </Stack>
      {campaign ? (
        <>
          <p>
            <span>Campaign:</span> <strong>{labelIn(ceCampaignStatus, campaign.status)}</strong>
            {" · "}
            <span>
              {oneOrMany(
                campaign.max_followups,
                `${campaign.followup_count} of 1 follow-up · ends ${ends}`,
                `${campaign.followup_count} of ${campaign.max_followups} follow-ups · ends ${ends}`,
              )}
            </span>
            {campaign.stop_reason && (
              <>
                {" · "}
                <span>{labelIn(ceFollowupReason, campaign.stop_reason)}</span>
              </>
            )}
          </p>
          <Row gap={2}>
            {campaign.status === "ACTIVE" && (
              <OperationButton small busy={busy} onClick={() => followups.controlCampaign("PAUSE")}>
                Pause campaign
              </OperationButton>
            )}
            {isHeld && (
              <OperationButton small busy={busy} onClick={() => followups.controlCampaign("RESUME")}>
                Resume campaign
              </OperationButton>
            )}
            {(isHeld || campaign.status === "ACTIVE") && (
              <OperationButton small variant="danger" busy={busy} onClick={() => followups.controlCampaign("STOP")}>
                Stop campaign
              </OperationButton>
            )}
          </Row>
        </>
      ) : (
        <>
          <Select
            label="Maximum campaign follow-ups"
            disabled={busy || !isEnabled}
            options={limits}
            value={followups.limit}
            onChange={followups.setLimit}
          />
          {isEnabled ? (
            <OperationButton busy={busy} disabled={!canStart} onClick={followups.startCampaign}>
              Start managed campaign
            </OperationButton>
          ) : (
            <p>Enable bounded follow-up suggestions above before starting a managed campaign.</p>
          )}
        </>
      )}
      <p className="dim">Automatic send: off. Current/next draft is always subject to your individual approval.</p>
    </Stack>
  );
}
