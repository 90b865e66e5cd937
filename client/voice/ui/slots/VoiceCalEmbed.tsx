/*
 * Places the calendar of an outside booking service in the page and reports a finished booking to
 * the parent in one fixed shape. The widget loads after the first render, then draws into the host
 * element. If loading fails, a link to the booking page takes the calendar's place.
 */
import { useEffect, useEffectEvent, useRef, useState } from "react";
import { sayNow } from "../../../common/lang";
import { settings } from "../../../common/settings";
import { Sentence } from "../../../kit/page/Sentence";
import type { WidgetBooking } from "../../booking/widget";
import { zmvLoadCal } from "./load-calendar";

/**
 * A field is null when the report did not carry it, so receivers must cope with a booking whose id
 * or times are unknown.
 */
export interface MadeElsewhere {
  uid: string | null;
  start: string | null;
  end: string | null;
}

interface Props {
  calLink: string;
  name: string;
  email: string;
  onBooked: (made: MadeElsewhere) => void;
}

/** What services of this kind report: some wrap the booking, some name its id and its start differently. */
type Report = Partial<WidgetBooking & { id: string; date: string; booking: Partial<WidgetBooking & { id: string }> }>;

export function readReport(data: Report): MadeElsewhere {
  // The wrapped booking goes first, but the date is read from the outer report. With date "s"
  // outside and id "u" and endTime "e" inside, the result is u, s, e.
  const made = data.booking ?? data;
  return {
    uid: made.uid ?? made.id ?? null,
    start: made.startTime ?? data.date ?? null,
    end: made.endTime ?? null,
  };
}

/** The calendar page of an outside booking service. */
export function VoiceCalEmbed({ calLink, name, email, onBooked }: Props) {
  const host = useRef<HTMLDivElement>(null);
  const [hasFailed, setFailed] = useState(false);
  // Calls the latest onBooked without making it a dependency, so a new function from the parent
  // does not set the calendar up again.
  const booked = useEffectEvent(onBooked);

  useEffect(() => {
    // Loading cannot be cancelled and the listener below is not taken off, so this flag silences
    // both once the effect is cleaned up. Without it, a listener from earlier props would report
    // the same booking again.
    let isHere = true;
    zmvLoadCal().then(
      (widget) => {
        const element = host.current;
        if (!isHere || !element) return;
        widget("inline", {
          element,
          calLink,
          config: { theme: "light", ...(name && { name }), ...(email && { email }) },
        });
        widget("ui", { hideEventTypeDetails: false, layout: "month_view" });
        widget("on", {
          action: "bookingSuccessful",
          callback: ({ detail }) => isHere && booked(readReport(detail.data)),
        });
      },
      () => isHere && setFailed(true),
    );
    return () => {
      isHere = false;
    };
  }, [calLink, name, email]);

  if (!hasFailed) return <div className="zmv-calendar" ref={host} />;
  return (
    <p>
      <span>{`The booking page of ${settings.bookingName} could not be loaded.`}</span>{" "}
      <Sentence
        text="{name} instead."
        name={
          <a href={`${settings.bookingOrigin}/${calLink}`} target="_blank" rel="noopener">
            {sayNow("Open it in a new tab", {})}
          </a>
        }
      />
    </p>
  );
}
