import type { AgentState } from "../../../core/contract/voice-channel";

/** What the page knows of Odalie in the room. */
export interface Presence {
  /** What she last said of herself; null before she comes. */
  agent: AgentState | null;
  /** Whether the browser lets the room be heard. */
  playback: "starting" | "playing" | "blocked";
  /** The person has heard her since the last join or check of her connection. */
  isGreeted: boolean;
  /** Why the person has not: she was silent for too long, or she is not there. */
  trouble: "timeout" | "failed" | null;
}

export const NOBODY_YET: Presence = { agent: null, playback: "starting", isGreeted: false, trouble: null };

/** Only sound that reaches the person is a greeting: her own word that she speaks is not enough. */
export function withChange(presence: Presence, change: Partial<Presence>): Presence {
  const next = { ...presence, ...change };
  const isHeard = next.agent === "speaking" && next.playback === "playing";
  return isHeard ? { ...next, isGreeted: true, trouble: null } : next;
}

/** Her first word is still to come, and nothing is known to stand in its way. */
export const isAwaited = ({ isGreeted, trouble, playback }: Presence) =>
  !isGreeted && !trouble && playback !== "blocked";

type OdalieStatus =
  "waiting" | "connecting" | "model_speaking" | "speaking" | "ready" | "timeout" | "failed" | "audio_blocked";

export function odalieStatus({ agent, playback, isGreeted, trouble }: Presence): OdalieStatus {
  if (playback === "blocked") return "audio_blocked";
  if (agent === "speaking") return playback === "playing" ? "speaking" : "model_speaking";
  if (isGreeted) return "ready";
  if (trouble) return trouble;
  return agent === null || agent === "initializing" ? "connecting" : "waiting";
}

/** Below her name while the person is in the room. */
export const ODALIE_LABELS: Readonly<Record<OdalieStatus, string>> = {
  waiting: "Waiting for Odalie's welcome",
  connecting: "Odalie is joining the room",
  model_speaking: "Odalie is preparing her welcome",
  speaking: "Odalie is speaking",
  ready: "Welcome greeting played · Odalie is listening",
  timeout: "Odalie has not spoken yet",
  failed: "Odalie disconnected before greeting",
  audio_blocked: "Enable audio to hear Odalie",
};
