/*
 * Shows a booked meeting in one row, with its time, its zone and the ways to open, move or cancel
 * it. It changes nothing itself: the two callbacks only tell the parent what was asked for, and
 * the parent opens the dialog. The time in the row is made without the booking's zone and stands
 * beside the person's own, while the tooltip uses the zone of the booking.
 */
import type { Booking } from "../../../../core/contract/voice";
import { sayNow, useLang } from "../../../common/lang";
import { Button } from "../../../kit/buttons/Button";
import { Icon } from "../../../kit/icons";
import { ZMV_APP_TZ, zmvClockDay, zmvTz, zmvWhen, zmvZoneLabel } from "../../core/times";

interface Props {
  booking: Booking;
  onChange: () => void;
  onCancel: () => void;
}

/** The next meeting, and what can be done about it. */
export function BookedMeeting({ booking, onChange, onCancel }: Props) {
  const { starts_at, time_zone, meeting_url } = booking;
  const { clock, day } = zmvClockDay(starts_at);
  const own = zmvZoneLabel(zmvTz());
  // A bare "Cancel" also closes dialogs, for which other languages have another word.
  const callOff = useLang() === "en" ? "Cancel" : sayNow("Call off", {});
  // A missing zone does not count as another one. A meeting booked in UTC and seen from
  // Europe/Paris gets the extra note; one booked in Europe/Paris does not.
  const isElsewhere = Boolean(time_zone) && time_zone !== zmvTz();
  return (
    <div className="zmv-booked" role="status" title={zmvWhen(starts_at, time_zone)}>
      <Icon.clock width="18" />
      <p>
        <b className="num" translate="no">{`${clock}, ${day}`}</b>
        <span title={`Booking zone: ${time_zone || ZMV_APP_TZ}`}>
          <span translate="no">{own}</span>
          {isElsewhere && <span>{` · booked in ${zmvZoneLabel(time_zone)}`}</span>}
        </span>
      </p>
      <div>
        {meeting_url && (
          <a className="btn btn-sm" href={meeting_url} title="Open your private meeting room. You sign in first.">
            <Icon.door />
            <span>Open</span>
          </a>
        )}
        <Button small icon="calendar" title="Choose another time with Odalie" onClick={onChange}>
          Change
        </Button>
        <Button small title="Cancel this meeting" onClick={onCancel}>
          {callOff}
        </Button>
      </div>
    </div>
  );
}
