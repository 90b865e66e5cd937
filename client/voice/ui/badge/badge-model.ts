import type { Booking } from "../../../../core/contract/voice";
import { localDate } from "../../../common/lang";

const MINUTE_MS = 60_000;
/** Of a meeting whose end is not known. */
const USUAL_MINUTES = 20;
/** The room is open that long before the start, and after the end. */
const DOOR_MINUTES = 15;
const SOON_MINUTES = 120;

interface NextMeeting {
  start: Date;
  /** Until it begins; negative once it has. */
  minutesAway: number;
  stage: "later" | "soon" | "open";
}

/** How near a booked meeting is; nothing when it is over or its time cannot be read. */
export function nearness(booking: Partial<Booking>, now: number): NextMeeting | null {
  const start = Date.parse(booking.starts_at ?? "");
  if (Number.isNaN(start)) return null;
  const end = Date.parse(booking.ends_at ?? "") || start + USUAL_MINUTES * MINUTE_MS;
  if (now > end + DOOR_MINUTES * MINUTE_MS) return null;
  const minutesAway = Math.round((start - now) / MINUTE_MS);
  const isSoon = minutesAway <= SOON_MINUTES ? "soon" : "later";
  return { start: new Date(start), minutesAway, stage: minutesAway <= DOOR_MINUTES ? "open" : isSoon };
}

export function chipLabel({ start, minutesAway, stage }: NextMeeting): string {
  if (stage === "open") return minutesAway > 0 ? `Join, starts in ${minutesAway} min` : "Join your meeting";
  if (stage === "soon") return `Meeting in ${minutesAway} min`;
  const when = localDate(start, { weekday: "short", hour: "2-digit", minute: "2-digit" });
  return `Meeting ${when}`;
}

export const exactly = (start: Date) => localDate(start, { dateStyle: "full", timeStyle: "short" });
