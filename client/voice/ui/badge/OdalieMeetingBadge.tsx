/*
 * Shows the next booked meeting and takes the person to its room. One hook keeps the booking up to
 * date and another the time; nearness joins the two at each render, so the label and stage move on
 * without asking the scheduler again. When nearness gives nothing, because the meeting is long
 * over or its time is unreadable, the badge disappears.
 */
import { useEffect, useState } from "react";
import type { Booking } from "../../../../core/contract/voice";
import { useAuth } from "../../../access/auth";
import { classNames } from "../../../common/class-names";
import { listen } from "../../../common/events";
import { useLang } from "../../../common/lang";
import { Button } from "../../../kit/buttons/Button";
import { Icon } from "../../../kit/icons";
import { zmvScheduler } from "../../core/brief";
import { zmvClockDay } from "../../core/times";
import "./badge.css";
import { chipLabel, exactly, nearness } from "./badge-model";

const MINUTE_MS = 60_000;
const MEETING_PAGE = "/zelmora/?route=meeting";

/** The next meeting with Odalie and the way into its room: a chip in the navigation, or a card in a progress rail. */
export function OdalieMeetingBadge({ variant = "chip" }: { variant?: string }) {
  useLang();
  const booking = useNextBooking();
  const now = useNow();
  // For a 10:00 meeting, 09:40 gives 20 minutes and the stage "soon"; at 09:45 it is 15 and
  // "open", which changes the words and the look.
  const meeting = booking && nearness(booking, now);
  if (!meeting) return null;

  const { start, stage } = meeting;
  const isOpen = stage === "open";
  const join = () => enter(booking.meeting_url || MEETING_PAGE);
  // Whatever is not "rail" is drawn as the chip.
  if (variant !== "rail") {
    const label = chipLabel(meeting);
    return (
      <button
        type="button"
        className={classNames("zmv-meet", stage)}
        title={exactly(start)}
        aria-label={label}
        onClick={join}
      >
        {isOpen ? <i /> : <Icon.clock width="15" />}
        <span>{label}</span>
      </button>
    );
  }
  const { clock, day } = zmvClockDay(booking.starts_at);
  return (
    <div className={classNames("zmv-meet-rail", stage)} role="status" title={exactly(start)}>
      <p translate="no">
        <time className="num" dateTime={start.toISOString()}>
          {clock}
        </time>
        <span>{day}</span>
      </p>
      <p>{isOpen ? "Odalie is in the room" : "Meeting with Odalie"}</p>
      <Button small wide icon="door" variant={isOpen ? "coral" : undefined} onClick={join}>
        {isOpen ? "Join now" : "Open the room"}
      </Button>
    </div>
  );
}

/**
 * When only the part behind the "#" differs, location.href holds the new address at once and the
 * reload runs. In a real change of page it still holds the old one, and the reload is skipped.
 */
function enter(room: string): void {
  location.assign(room);
  // On the page of the meetings only the invitation behind the "#" is new, which loads nothing.
  if (location.href === room) location.reload();
}

function useNextBooking(): Booking | null {
  const accountId = useAuth().account?.id;
  const [booking, setBooking] = useState<Booking | null>(null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: whoever signs in has meetings of their own
  useEffect(() => {
    // Marks the request whose answer may be shown. Each load puts its own new object here, so a
    // slow earlier answer no longer matches and cannot overwrite a later one.
    let latest: object | null = null;
    const load = (isFresh: boolean) => {
      const asked = {};
      latest = asked;
      const show = (next: Booking | null) => latest === asked && setBooking(next);
      // Only an explicit false hides the booking. A failed load shows no meeting instead of an old
      // one.
      zmvScheduler(isFresh).then(
        (schedule) => show(schedule.enabled === false ? null : schedule.booking),
        () => show(null),
      );
    };
    load(false);
    const stop = listen("zm-odalie-booking", () => load(true));
    return () => {
      // An answer still on its way for the former account, or after unmounting, then matches
      // nothing and is dropped.
      latest = null;
      stop();
    };
  }, [accountId]);
  return booking;
}

/** The time, a minute at a time. */
function useNow(): number {
  // Date.now is handed over uncalled, so React reads the clock once for the first render; after
  // that only the timer moves it.
  const [now, setNow] = useState(Date.now);
  useEffect(() => {
    const timer = setInterval(() => setNow(Date.now()), MINUTE_MS);
    return () => clearInterval(timer);
  }, []);
  return now;
}
