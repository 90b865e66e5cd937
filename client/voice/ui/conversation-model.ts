import type { AgendaItem } from "../../../core/contract/voice";
import type { CallPhase, MeetingAction, Turn } from "../core/call-state";
import { zmvWhen } from "../core/times";

export interface CallMoment {
  /** Live or ending. */
  live: boolean;
  phase: CallPhase;
  muted: boolean;
  /** She cannot hear the person. */
  mustType?: boolean;
}

/** Where the call stands, in one line. */
export function callLine({
  live,
  phase,
  muted,
  mustType,
  isPractice,
}: CallMoment & { isPractice?: boolean | undefined }): string {
  if (phase === "connecting") return "Connecting to the call";
  if (phase === "ending") return "Finishing the call";
  if (phase === "ended") return isPractice ? "Call ended. Nothing was saved" : "Call ended";
  if (live && muted) return "Microphone off. Turn it back on when you are ready";
  if (live && mustType) return "Type to her. She answers aloud";
  return live ? "Listening. Speak naturally, or interrupt her" : "Ready when you are";
}

/** The same in a word or two, below her figure. */
export function callWord({ live, phase, muted }: CallMoment): string {
  if (phase === "connecting") return "Connecting";
  if (muted) return "Microphone off";
  return live ? "In the call" : "Ready when you are";
}

export const answered = (agenda: readonly AgendaItem[]) => agenda.filter(({ done }) => done).length;

export function speakerOf(turn: Turn, agentName: string): string {
  if (turn.who === "agent") return agentName;
  return turn.synthetic ? "You · test input (typed, not spoken)" : "You";
}

export const MEETING_QUESTIONS = {
  book: { title: "Book this Odalie meeting?", confirm: "Confirm and book" },
  reschedule: { title: "Change this Odalie meeting?", confirm: "Confirm new time" },
  cancel: { title: "Cancel this Odalie meeting?", confirm: "Confirm cancellation" },
};

/** The times that a proposed change is about, each in the zone that it was chosen in. */
export function timesOf({ action, booking, start, timeZone }: MeetingAction): string {
  const before = booking ? zmvWhen(booking.starts_at, booking.time_zone) : "";
  if (action === "cancel") return before;
  const after = zmvWhen(start, timeZone);
  return action === "book" ? after : `${before} → ${after}`;
}

/** What she has said since the person last spoke. */
export const latestWords = (turns: readonly Turn[]): string =>
  turns
    .slice(turns.findLastIndex(({ who }) => who !== "agent") + 1)
    .map(({ text }) => text)
    .join(" ");
