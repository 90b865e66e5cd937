import type { Booking } from "../../../../core/contract/voice";
import { Button } from "../../../kit/buttons/Button";
import { ZmDialog } from "../../../kit/dialog/ZmDialog";
import { Icon } from "../../../kit/icons";
import { zmvWhen } from "../../core/times";

/** The meeting stands. */
export const BookedDialog = ({ booking, onClose }: { booking: Booking; onClose: () => void }) => (
  <ZmDialog
    art="review"
    title="That's in your diary"
    onClose={onClose}
    actions={
      <>
        {booking.meeting_url && (
          <a className="btn" href={booking.meeting_url}>
            <Icon.door />
            <span>Open the room</span>
          </a>
        )}
        <Button variant="coral" onClick={onClose}>
          Done
        </Button>
      </>
    }
  >
    <p>
      <strong translate="no">{`${zmvWhen(booking.starts_at, booking.time_zone)}.`}</strong>{" "}
      <span>Your calendar invitation includes the private meeting page.</span>{" "}
      <span>Open it at the scheduled time and sign in to the Zelmora account that booked it.</span>
    </p>
  </ZmDialog>
);
