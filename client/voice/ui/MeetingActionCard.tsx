/*
 * Puts a proposed change of a meeting to the person as a question with two answers. The wording is
 * chosen by the proposal's action, and either button goes straight to the call engine. The card
 * holds no state: whether it is busy comes in with the proposal.
 */
import { sayNow, useLang } from "../../common/lang";
import { Button } from "../../kit/buttons/Button";
import type { MeetingAction } from "../core/call-state";
import { zmvCall } from "../core/zmv-call";
import { PERSONS_OWN } from "../page/guards";
import { MEETING_QUESTIONS, timesOf } from "./conversation-model";
import "./meeting-action-card.css";

interface Props {
  proposal: MeetingAction;
  /** Somebody is there who waits for the answer. */
  canConfirm: boolean;
  /** Says who tells the calendar. */
  closing: string;
}

/** A change of a meeting that Odalie proposes. Only the person can agree to it. */
export function MeetingActionCard({ proposal, canConfirm, closing }: Props) {
  useLang();
  const { title, confirm } = MEETING_QUESTIONS[proposal.action];
  // An empty zone counts as missing, because || passes over it: the proposal's own zone wins, then
  // that of the booking, and only then the words for local time.
  const zone = proposal.timeZone || proposal.booking?.time_zone || sayNow("local time", {});
  return (
    <section className="zmv-proposal" aria-label="Confirm Odalie meeting change" {...PERSONS_OWN}>
      <strong>{title}</strong>
      <p>
        <span translate="no">{`${timesOf(proposal)} (${zone}).`}</span> <span>{closing}</span>
      </p>
      <div className="zmv-proposal-actions">
        <Button
          small
          variant="primary"
          disabled={!canConfirm}
          busy={proposal.busy}
          onClick={() => void zmvCall.confirmMeetingAction()}
        >
          {proposal.busy ? "Working…" : confirm}
        </Button>
        <Button small disabled={proposal.busy} onClick={zmvCall.declineMeetingAction}>
          No, keep it
        </Button>
      </div>
    </section>
  );
}
