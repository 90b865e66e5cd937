import type { CallTurn } from "../../../core/contract/voice";
import { ceApi } from "../../access/ce-api";
import { type CallRecord, currentCall, teardown } from "./call-record";
import { live, patch, snapshot, turnsSoFar } from "./call-store";

/** Her side closes the session and reports its length; after that long she counts as gone. */
const CLOSE_WAIT_MS = 15_000;
const MOST_SECONDS = 7_200;

/** A request that outlives its page may hold only 64 KB. */
const LAST_TURNS = 40;
const LAST_TURN_LENGTH = 400;

/** Ends the call. When both sides are there, Odalie closes the session and the end comes from her. */
export function stop(endedBy: string): void {
  const call = currentCall();
  call.cancel("goodbye", "toolEnd");
  const { phase } = snapshot();
  if (phase !== "connecting" && phase !== "live") return;

  if (!call.ready || !call.isChannelOpen) {
    patch({ endedBy });
    finish(call, endedBy || "ended before the session was ready");
    return;
  }
  patch({ phase: "ending", endedBy });
  call.send({ type: "session.close" });
  call.after("close", CLOSE_WAIT_MS, () => finish(call, endedBy || "closed without a final reading"));
}

interface End {
  /** As her side counted them. */
  seconds?: number;
  /** The page is going away. */
  leaving?: boolean;
}

/**
 * The one way in which a call that was set up ends. It is reported, and the microphone does not wait for the answer.
 */
export function finish(call: CallRecord, reason: string, end: End = {}): void {
  void finalize(call, reason, end);
  teardown(call);
}

async function finalize(call: CallRecord, reason: string, { seconds = 0, leaving = false }: End): Promise<void> {
  if (call.finalized) return;
  call.finalized = true;
  call.seconds = lengthOf(call, seconds);
  const { waitingAnswer } = snapshot();
  const leftUnsaved = waitingAnswer && !waitingAnswer.isSaved ? waitingAnswer.answer : "";
  patch({ phase: "ended", seconds: call.seconds, error: "", waitingAnswer: null, leftUnsaved });
  const { callId, saved } = call;
  if (!callId) return;

  const transcript = leaving ? turnsSoFar().slice(-LAST_TURNS).map(shortened) : turnsSoFar();
  const report = {
    callId,
    seconds: call.seconds,
    reason,
    savedCount: saved,
    transcript: transcript.map(({ who, synthetic, text, at }): CallTurn => ({ who, synthetic, text, at })),
  };
  try {
    const { agenda } = await ceApi("ce_voice_end", report, { keepalive: leaving });
    // The next call has an agenda of its own.
    if (agenda && currentCall().callId === callId) patch({ agenda });
  } catch {
    // Nothing is sent again: her side has counted the minutes itself.
  }
}

const shortened = <Turn extends CallTurn>(turn: Turn): Turn => ({
  ...turn,
  text: turn.text.slice(0, LAST_TURN_LENGTH),
});

function lengthOf({ startedAt, seconds }: CallRecord, counted: number): number {
  const length = Math.round(counted) || seconds || Math.round((Date.now() - startedAt) / 1_000);
  return Math.min(Math.max(length, 0), MOST_SECONDS);
}

/** A page that goes away hangs up first. Whoever is only asked whether to leave may still stay. */
export function endWithThePage(): void {
  window.addEventListener("pagehide", () => {
    if (!live()) return;
    const call = currentCall();
    call.send({ type: "session.close" });
    finish(call, "the page was left", { leaving: true });
  });
}
