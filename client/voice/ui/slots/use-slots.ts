import { useEffect, useRef, useState } from "react";
import type { Booking } from "../../../../core/contract/voice";
import { DAY_MS } from "../../../../core/day";
import { ceApi } from "../../../access/ce-api";
import { BackendError } from "../../../access/workspace-request";
import { messageOf } from "../../../common/texts";
import { zmvBookingChanged } from "../../core/brief";

const AHEAD_MS = 14 * DAY_MS;

/** The free times of the next two weeks; null while they are read. */
export function useFreeTimes(timeZone: string, bookingId: string) {
  const [slots, setSlots] = useState<readonly string[] | null>(null);
  const [error, setError] = useState("");

  // biome-ignore lint/correctness/useExhaustiveDependencies: another meeting to move asks for the times anew
  useEffect(() => {
    let isWanted = true;
    setSlots(null);
    setError("");
    const [from = "", to = ""] = [Date.now(), Date.now() + AHEAD_MS].map((time) => new Date(time).toISOString());
    ceApi("ce_voice_slots", { from, to, timeZone }).then(
      (reply) => isWanted && setSlots(reply.slots),
      (failure) => {
        if (!isWanted) return;
        setSlots([]);
        setError(messageOf(failure, "The times could not be read."));
      },
    );
    return () => {
      isWanted = false;
    };
  }, [timeZone, bookingId]);

  return { slots, error, setError };
}

interface Wish {
  timeZone: string;
  /** Where the invitation goes, for a new meeting. */
  email: string;
  /** The meeting to move, or "". */
  bookingId: string;
}

/** Books or moves to a free time. A repeated try for one time carries the same id, so it never books twice. */
export function useTaking({ timeZone, email, bookingId }: Wish, onBooked: (booking: Booking) => void) {
  const requestIds = useRef(new Map<string, string>());
  /** The time that is being taken, or "". */
  const [taken, setTaken] = useState("");

  function request(start: string): Promise<{ booking: Booking }> {
    if (bookingId) return ceApi("ce_voice_booking_reschedule", { bookingId, start, timeZone });
    const requestId = requestIds.current.get(start) ?? crypto.randomUUID();
    requestIds.current.set(start, requestId);
    return ceApi("ce_voice_book", { start, timeZone, email: email.trim(), requestId });
  }

  async function take(start: string): Promise<void> {
    setTaken(start);
    try {
      const { booking } = await request(start);
      zmvBookingChanged();
      onBooked(booking);
    } catch (failure) {
      // The calendar has closed this try; the next one is a new wish.
      if (failure instanceof BackendError && failure.data.code === "cal_rejected") requestIds.current.delete(start);
      throw failure;
    } finally {
      setTaken("");
    }
  }
  return { taken, take };
}
