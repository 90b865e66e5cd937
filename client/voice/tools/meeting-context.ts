import type { MeetingContext } from "../core/call-engine";
import { currentCall } from "../core/call-record";
import { patch, snapshot } from "../core/call-store";
import { replyToWaiting } from "../core/waiting-answer";
import { settleMeetingProposal } from "./proposal";

/** The meeting that the person is in now. */
export function activeMeeting(): MeetingContext | null {
  return currentCall().meeting?.context ?? null;
}

/** Names the joined meeting to the tools, or says that it is over. */
export function setMeetingContext(context: MeetingContext | null): void {
  const call = currentCall();
  if (!context?.active) {
    call.meeting = null;
    settleMeetingProposal({
      ok: false,
      cancelled: true,
      error: "The meeting ended before confirmation. No booking was changed.",
    });
    if (snapshot().meetingStatus) patch({ meetingStatus: "" });
    return;
  }
  const { adminTest = false, bookingId = "", testTicket = "" } = context;
  const isSame = call.meeting?.context.bookingId === bookingId && call.meeting.context.testTicket === testTicket;
  const heard = (isSame && call.meeting?.heard) || [];
  call.meeting = { context: { active: true, adminTest, bookingId, testTicket }, heard };
}

/** What calls to the backend say of the meeting in which they are made. */
export function meetingContextPayload(): { meetingBookingId?: string; meetingTestTicket?: string } {
  const meeting = activeMeeting();
  if (!meeting) return {};
  return meeting.adminTest ? { meetingTestTicket: meeting.testTicket } : { meetingBookingId: meeting.bookingId };
}

export function hearInMeeting(text: string): void {
  currentCall().meeting?.heard.push(text);
  replyToWaiting();
}

/** What the person said and typed in the meeting; nothing outside of one. */
export const heardInMeeting = () => currentCall().meeting?.heard;
