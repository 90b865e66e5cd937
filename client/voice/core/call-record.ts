import type { ClientEvent } from "../../../core/contract/voice-channel";
import type { browserEars } from "./browser-ears";
import type { browserMouth } from "./browser-mouth";
import type { MeetingContext } from "./call-engine";
import { whenOver } from "./when-over";

/** Something that she asks the page to do. */
interface FunctionCall {
  call_id: string;
  name: string;
  arguments?: string;
}

/** What an administrator typed and she has not answered yet. */
interface TestInput {
  owns(eventId: string | undefined): boolean;
  succeed(): void;
  fail(message: string): void;
}

/** Timers of a call that something may cancel before its end. */
type TimerName = "nudge" | "goodbye" | "toolEnd" | "close";

/**
 * What the engine holds of one call. Every start makes a fresh one, and `over` aborts when its resources are released:
 * work that has waited tests it, so that nothing of a call reaches the next one.
 */
export class CallRecord {
  readonly #over = new AbortController();
  readonly #timers = new Map<TimerName, ReturnType<typeof setTimeout>>();
  readonly over = this.#over.signal;
  readonly startedAt = Date.now();

  callId: string | null = null;
  seconds = 0;
  /** Answers and decisions recorded in this call. */
  saved = 0;
  /** Under which an answer of this call stands now. */
  readonly answered = new Set<string>();

  greeting = "";
  /** Her side is there: "session.started" has come. */
  ready = false;
  /** She has said something. */
  spoke = false;
  muted = false;
  /** The end was handled: the length is fixed and the report sent. */
  finalized = false;

  connection: RTCPeerConnection | null = null;
  channel: RTCDataChannel | null = null;
  /** What she asks for in each response that is not complete yet. */
  readonly pending = new Map<string, FunctionCall[]>();
  testInput: TestInput | null = null;

  /** The meeting that the person has joined, and what they said and typed in it. */
  meeting: { context: MeetingContext; heard: string[] } | null = null;
  ears: ReturnType<typeof browserEars> | null = null;
  mouth: ReturnType<typeof browserMouth> | null = null;

  /** Stops the work on the screen that runs now. */
  screenController: AbortController | null = null;
  screenCancel = false;
  /** Actions on the page in this call. */
  browserActionsUsed = 0;
  /** Something on the screen looked suspicious: nothing more is done before the person has looked. */
  browserHaltForReview = false;

  constructor(readonly interviewContextId: string | null = null) {}

  get isChannelOpen(): boolean {
    return this.channel?.readyState === "open";
  }

  /** Says whether the message went out. Nothing waits for a channel that is not open. */
  send(event: ClientEvent): boolean {
    if (!this.channel || !this.isChannelOpen) return false;
    try {
      this.channel.send(JSON.stringify(event));
      return true;
    } catch {
      return false; // it closed in this moment
    }
  }

  /** Releases something with the call, or at once when the call is over already. */
  whenOver(release: () => void): void {
    whenOver(this.over, release);
  }

  /** Does something later, unless it is cancelled or the call is over by then. A timer that runs keeps its time. */
  after(name: TimerName, ms: number, work: () => void): void {
    if (this.#timers.has(name) || this.over.aborted) return;
    const timer = setTimeout(() => {
      this.#timers.delete(name);
      work();
    }, ms);
    this.#timers.set(name, timer);
  }

  cancel(...names: TimerName[]): void {
    for (const name of names) {
      clearTimeout(this.#timers.get(name));
      this.#timers.delete(name);
    }
  }

  /** Lets go of everything that the call held. */
  release(): void {
    this.cancel(...this.#timers.keys());
    this.screenController?.abort();
    this.#over.abort();
  }
}

let current = new CallRecord();

/** The call of this moment, or what is left of the last one. */
export const currentCall = () => current;

export function beginCall(interviewContextId: string | null): CallRecord {
  current.release();
  current = new CallRecord(interviewContextId);
  return current;
}

/**
 * Lets go of a call's microphone, connection and everything else. What remains says which call it was, so that a draft
 * made in it can still be saved under its name.
 */
export function teardown(call: CallRecord): void {
  if (call !== current) return;
  call.release();
  const { callId, seconds, saved } = call;
  current = Object.assign(new CallRecord(), { callId, seconds, saved });
}
