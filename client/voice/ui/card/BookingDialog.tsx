/*
 * Offers the times for a new meeting or for moving one, with a text that fits each case. The
 * schedule's mode picks the source: "embed" shows the outside calendar, and anything else the slot
 * picker. The two report differently, so each has its own callback. The picker is told which
 * booking to move, but the outside calendar is not; there the caller has to replace the old
 * meeting itself.
 */
import type { Booking, VoiceSchedule } from "../../../../core/contract/voice";
import { useAuth } from "../../../access/auth";
import { settings } from "../../../common/settings";
import { Button } from "../../../kit/buttons/Button";
import { ZmDialog } from "../../../kit/dialog/ZmDialog";
import { type MadeElsewhere, VoiceCalEmbed } from "../slots/VoiceCalEmbed";
import { VoiceSlotPicker } from "../slots/VoiceSlotPicker";
import { CancelThereToo } from "./CancelDialog";

interface Props {
  name: string;
  schedule: VoiceSchedule;
  /** The meeting to move; without one a new meeting is booked. */
  moved: Booking | null;
  onClose: () => void;
  /**
   * Gets a finished booking from the slot picker; nothing is left to record.
   */
  onBooked: (booking: Booking) => void;
  /**
   * Gets only what the outside calendar reported, which the caller still has to record.
   */
  onMadeElsewhere: (made: MadeElsewhere) => void;
}

/** Where a time with Odalie is chosen. */
export function BookingDialog({ name, schedule, moved, onClose, onBooked, onMadeElsewhere }: Props) {
  // There may be no account, so name and email fall back to empty text below.
  const { account } = useAuth();
  // The link is optional in the schedule; the default keeps it a string for the embed.
  const { mode, calLink = "", meetingMinutes } = schedule;
  return (
    <ZmDialog
      wide
      art="voice"
      title={moved ? `Change the time for ${name}` : `Book a time with ${name}`}
      onClose={onClose}
      actions={<Button onClick={onClose}>Close</Button>}
    >
      {moved ? (
        <p>
          <span>Choose a new free time.</span>{" "}
          <span>
            {mode === "embed"
              ? "Your present meeting is then cancelled, and a new invitation brings a new private meeting link."
              : `${settings.bookingName} will update the invitation already sent, and the existing private meeting link will keep working.`}
          </span>
        </p>
      ) : (
        <p>
          <span>{`Pick a time and ${settings.bookingName} will send the meeting link to your chosen email.`}</span>{" "}
          <span>
            Open it from any browser; Zelmora will ask you to sign in to the account that booked it before joining.
          </span>{" "}
          <span>{`${meetingMinutes} minutes is usually enough.`}</span>
        </p>
      )}
      {moved && settings.isBookedOutside && <CancelThereToo />}
      {mode === "embed" ? (
        <VoiceCalEmbed
          calLink={calLink}
          name={account?.displayName ?? ""}
          email={account?.email ?? ""}
          onBooked={onMadeElsewhere}
        />
      ) : (
        <VoiceSlotPicker
          minutes={meetingMinutes}
          accountEmail={account?.email ?? ""}
          bookingId={moved?.id}
          onBooked={onBooked}
        />
      )}
    </ZmDialog>
  );
}
