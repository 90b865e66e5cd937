/*
 * Looks up free times and upcoming meetings for the model, and turns a requested change into a
 * card that the person must answer. `proposeChange` checks the request, then hands it to
 * `propose`, whose promise keeps the tool call open. `confirmMeetingAction` and
 * `declineMeetingAction` settle that promise from the screen's side, and the booking, moving or
 * cancelling request is sent on the confirming path alone. The card lives in the call store as
 * `meetingAction`, and its `busy` flag keeps a change under way from being replaced, withdrawn or
 * declined.
 */
import type { Booking } from "../../../core/contract/voice";
import { DAY_MS } from "../../../core/day";
import { ceApi } from "../../access/ce-api";
import { BackendError } from "../../access/workspace-request";
import { send } from "../../common/events";
import { messageOf } from "../../common/texts";
import { zmvBookingChanged } from "../core/brief";
import { currentCall } from "../core/call-record";
import type { MeetingAction } from "../core/call-state";
import { patch, snapshot } from "../core/call-store";
import { zmvTz, zmvWhen } from "../core/times";
import { activeMeeting } from "./meeting-context";
import { propose, settleMeetingProposal, waitingProposal, withdrawProposal } from "./proposal";
import { type Arguments, refusal, type Tools, textIn, toldOdalie } from "./tool";

/**
 * The bound is inclusive: exactly 14 days pass.
 */
const LONGEST_RANGE_MS = 14 * DAY_MS;

const ACTIONS = ["book", "reschedule", "cancel"] as const;

/** Somebody is there who can see the card. */
const isInTalk = () => snapshot().phase === "live" || activeMeeting() !== null;

async function freeTimes(args: Arguments): Promise<object> {
  const [from, to, timeZone] = ["from", "to", "timeZone"].map((name) => textIn(args, name));
  const range = Date.parse(to ?? "") - Date.parse(from ?? "");
  // The comparison is written as what must hold and then negated, because an unreadable date
  // parses to NaN, and NaN fails both halves. Equal ends give 0 and are refused too.
  if (!from || !to || !timeZone || !(range > 0 && range <= LONGEST_RANGE_MS)) {
    return refusal("Choose an availability range of up to 14 days and provide an IANA time zone.");
  }
  return {
    ok: true,
    ...(await ceApi("ce_voice_slots", { from, to, timeZone })),
    ...toldOdalie(
      "These are the booking calendar's free times in the requested time zone. Choose one exact returned start value; do not invent a time.",
    ),
  };
}

const STILL_BUSY = "A Odalie meeting change is already awaiting your confirmation.";
const isBeingCarriedOut = () => snapshot().meetingAction?.busy === true;

async function proposeChange(args: Arguments, callId: string): Promise<object> {
  const call = currentCall();
  // This must come before the withdrawal below. Otherwise a change whose request is already on its
  // way would be reported to the model as withdrawn.
  if (isBeingCarriedOut()) return refusal(STILL_BUSY);
  // Whoever has said no, or asks for another time, is done with the card that they see.
  withdrawProposal();
  if (args.action === "withdraw") return { ok: true, isWithdrawn: true };
  if (!isInTalk()) return refusal("The meeting change needs an active Odalie call.");
  const action = ACTIONS.find((known) => known === args.action);
  if (!action) return refusal("Choose book, reschedule or cancel.");

  let timeZone = textIn(args, "timeZone") || zmvTz();
  let booking: Booking | null = null;
  if (action !== "book") {
    const { bookings } = await ceApi("ce_voice_booking_list");
    // Ids are compared as text, so a model's number 7 finds the booking "7".
    booking = bookings.find(({ id }) => String(id) === textIn(args, "bookingId")) ?? null;
    if (!booking) {
      return refusal("That meeting is not in the signed-in user's upcoming booking list. List meetings again.");
    }
    // A cancellation shows the booking's own zone, even when the model named another.
    if (action === "cancel") timeZone = booking.time_zone || timeZone;
  }
  const start = action === "cancel" ? "" : textIn(args, "start");
  if (action !== "cancel") {
    const time = Date.parse(start);
    // Also catches a missing or unreadable start, since NaN is not greater than anything.
    if (!(time > Date.now())) return refusal("Choose a future time returned by the availability search.");
    if (!(await isFree(time, timeZone))) {
      return refusal(
        "That time is no longer among the booking calendar's free times. Search again before asking for confirmation.",
      );
    }
  }
  // Both may have changed while the calendar was asked.
  if (waitingProposal()) return refusal(STILL_BUSY);
  // `call` was taken before the first wait. If another call has begun since, `isInTalk` is true
  // again, so the earlier call's own signal is asked as well.
  if (call.over.aborted || !isInTalk()) return refusal("The meeting change needs an active Odalie call.");
  // The tool's answer stays pending from here until the card is settled. The request id is made
  // once for each booking card, not at the press.
  return propose(call, {
    id: callId || crypto.randomUUID(),
    action,
    booking,
    start,
    timeZone,
    requestId: action === "book" ? crypto.randomUUID() : "",
    busy: false,
  });
}

/**
 * Asks for a window of one millisecond and compares instants rather than texts, so 16:00+07:00
 * matches 09:00Z. `time` must be a valid number, because `toISOString` throws on NaN.
 */
async function isFree(time: number, timeZone: string): Promise<boolean> {
  const [from = "", to = ""] = [time, time + 1].map((edge) => new Date(edge).toISOString());
  const { slots } = await ceApi("ce_voice_slots", { from, to, timeZone });
  return slots.some((slot) => Date.parse(slot) === time);
}

export const meetingTools = {
  async list_odalie_meetings() {
    const { bookings = [] } = await ceApi("ce_voice_booking_list");
    return {
      ok: true,
      bookings,
      ...toldOdalie(
        "These are only the signed-in account's upcoming meetings with Odalie; invitations to them are never given to you.",
      ),
    };
  },
  get_odalie_meeting_times: freeTimes,
  propose_odalie_meeting_action: proposeChange,
} satisfies Tools;

/**
 * `booking` is null just for "book"; `proposeChange` refuses the other two actions without one.
 */
function carryOut({ action, booking, start, timeZone, requestId }: MeetingAction): Promise<{ booking: Booking }> {
  const bookingId = booking?.id ?? "";
  if (action === "cancel") return ceApi("ce_voice_booking_cancel", { id: bookingId });
  if (action === "reschedule") return ceApi("ce_voice_booking_reschedule", { bookingId, start, timeZone });
  return ceApi("ce_voice_book", { start, timeZone, requestId });
}

/** Whatever the calendar answered, the screens read again what really stands in it. */
async function carryOutAndTell(proposal: MeetingAction): Promise<Booking> {
  try {
    const { booking } = await carryOut(proposal);
    // Told before the answer is checked, so an empty answer also makes the screens read again. The
    // error thrown below is no `BackendError` and so does not tell them twice.
    zmvBookingChanged();
    // An answer that could not be read comes as an empty one.
    if (!booking) throw new Error("Zelmora did not confirm the meeting change.");
    return booking;
  } catch (failure) {
    if (failure instanceof BackendError) zmvBookingChanged();
    throw failure;
  }
}

function sentenceOf({ action, booking: before }: MeetingAction, booking: Booking): string {
  if (action === "cancel") {
    return `Cancelled your Odalie meeting for ${zmvWhen(before?.starts_at ?? "", before?.time_zone)}.`;
  }
  const when = zmvWhen(booking.starts_at, booking.time_zone);
  return action === "book" ? `Booked your Odalie meeting for ${when}.` : `Moved your Odalie meeting for ${when}.`;
}

/**
 * The model learns that a meeting link exists, but never its address.
 */
const bookingForModel = ({ id, starts_at, ends_at, time_zone, meeting_url }: Booking) => ({
  id,
  startsAt: starts_at,
  endsAt: ends_at,
  timeZone: time_zone,
  meetingLinkAvailable: Boolean(meeting_url),
});

/** The person agreed to the change that is shown. */
export async function confirmMeetingAction(): Promise<void> {
  const action = snapshot().meetingAction;
  // Kept so that the result settles this very proposal. If the call's end has settled it
  // meanwhile, `settleMeetingProposal` ignores the late result.
  const proposal = waitingProposal();
  if (!action || action.busy || !proposal) return;
  if (!isInTalk()) {
    const error = "The call ended before confirmation. No meeting was changed.";
    settleMeetingProposal({ ...refusal(error), cancelled: true }, proposal);
    return;
  }
  // Set before the first await, so a second press finds `busy` and returns without sending another
  // request.
  patch({ meetingAction: { ...action, busy: true } });
  try {
    const booking = await carryOutAndTell(action);
    const message = sentenceOf(action, booking);
    patch({ meetingStatus: message });
    send("zm:voice-settings");
    settleMeetingProposal({ ok: true, action: action.action, booking: bookingForModel(booking), message }, proposal);
  } catch (failure) {
    const message = messageOf(failure, "The meeting change could not be confirmed.");
    patch({ meetingStatus: `No booking change was confirmed. ${message}` });
    // Says that no change was confirmed, not that none happened: an empty answer from the calendar
    // ends here too.
    settleMeetingProposal({ ...refusal(message), noChangeConfirmed: true }, proposal);
  }
}

/** The person wants everything to stay as it is. */
export function declineMeetingAction(): void {
  const action = snapshot().meetingAction;
  // Once the request is under way, declining has no effect; the outcome of the request settles the
  // card.
  if (!action || action.busy) return;
  patch({ meetingStatus: "No change made." });
  settleMeetingProposal({
    ok: false,
    userDeclined: true,
    message: "The person declined the meeting change. No booking was changed.",
  });
}
