import type { ActionFields, ActionReply } from "../../../core/contract/actions/all";
import type { ClientEvent } from "../../../core/contract/voice-channel";
import type { BrowserStep, CallState } from "../core/call-state";

export type ScreenQuestion = ActionFields<"ce_voice_screen_assist">;
export type ScreenAnswer = ActionReply<"ce_voice_screen_assist">;

/** What the record of a call holds of the work on the page. A meeting without a call uses the last one's. */
export interface PageRecord {
  readonly callId: string | null;
  browserActionsUsed: number;
  /** Set by suspicious content; from then on the agent only looks, until the next call. */
  browserHaltForReview: boolean;
  screenCancel: boolean;
  /** Ends the request that is running now. */
  screenController: AbortController | null;
  send(event: ClientEvent): boolean;
}

/** The call on whose behalf the page tools work. */
export interface PageCall {
  readonly record: PageRecord;
  state(): Readonly<CallState>;
  patch(fields: Partial<CallState>): void;
  recordBrowserStep(step: BrowserStep): void;
  meetingContextPayload(): { meetingBookingId?: string; meetingTestTicket?: string };
  /** Sends "ce_voice_screen_assist". */
  ask(question: ScreenQuestion, signal: AbortSignal): Promise<ScreenAnswer>;
}

/** The signal for the next request; a cancel reaches whichever runs. */
export function nextSignal(record: PageRecord): AbortSignal {
  record.screenController = new AbortController();
  return record.screenController.signal;
}
