/*
 * Asks before a meeting is cancelled and sends the request. The dialog does not close itself after
 * success: it reports through onCancelled, and the parent takes it away. After a failure it stays
 * open with the reason, and the same button tries again.
 */
import { useState } from "react";
import type { Booking } from "../../../../core/contract/voice";
import { ceApi } from "../../../access/ce-api";
import { settings } from "../../../common/settings";
import { messageOf } from "../../../common/texts";
import { Button } from "../../../kit/buttons/Button";
import { ZmDialog } from "../../../kit/dialog/ZmDialog";
import { Notice } from "../../../kit/notice/Notice";
import { zmvBookingChanged } from "../../core/brief";
import { zmvWhen } from "../../core/times";
import { PERSONS_OWN } from "../../page/guards";

interface Props {
  booking: Booking;
  onClose: () => void;
  onCancelled: () => void;
}

/**
 * "It" points back to the change named in the text before, so this belongs after such a text, as
 * here and in BookingDialog.
 */
export const CancelThereToo = () => (
  <p>{`${settings.bookingName} does not learn of it. Cancel the meeting there too, or it stays booked.`}</p>
);

/** Asked before a meeting is called off; stays until that is done. */
export function CancelDialog({ booking, onClose, onCancelled }: Props) {
  // While the request runs, both the way to close the dialog and "Keep meeting" are blocked, so
  // nobody leaves believing that the meeting was kept.
  const [busy, setBusy] = useState(false);
  const [error, setError] = useState("");
  const { bookingName, isBookedOutside } = settings;
  const canceller = isBookedOutside ? "Zelmora" : bookingName;
  const when = zmvWhen(booking.starts_at, booking.time_zone);

  async function cancel() {
    setBusy(true);
    // Takes away the reason of an earlier try, so an old error does not stand beside a running
    // request.
    setError("");
    try {
      await ceApi("ce_voice_booking_cancel", { id: booking.id });
      // Reached only when the request has succeeded; a failure jumps to the catch, and nobody is
      // told of a change.
      zmvBookingChanged();
      onCancelled();
    } catch (failure) {
      setError(messageOf(failure, `${canceller} could not cancel this meeting. Your booking is unchanged.`));
      // Only a failure makes the buttons usable again. After success they stay blocked until the
      // parent removes the dialog.
      setBusy(false);
    }
  }

  return (
    <ZmDialog
      art="voice"
      title="Cancel this Odalie meeting?"
      onClose={busy ? undefined : onClose}
      actions={
        <>
          <Button disabled={busy} onClick={onClose}>
            Keep meeting
          </Button>
          <Button variant="danger" busy={busy} onClick={() => void cancel()} {...PERSONS_OWN}>
            {busy ? "Cancelling…" : "Confirm cancellation"}
          </Button>
        </>
      }
    >
      <p>{`${canceller} will cancel ${when} and send an update to your calendar.`}</p>
      {isBookedOutside && <CancelThereToo />}
      <Notice>{error}</Notice>
    </ZmDialog>
  );
}
