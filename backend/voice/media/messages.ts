// What the backend and its media process tell each other. Sound is 16-bit mono at `SAMPLE_RATE`.

export const SAMPLE_RATE = 16_000;

/** One packet's worth. */
export const FRAME_MS = 20;
export const FRAME_SAMPLES = (SAMPLE_RATE / 1_000) * FRAME_MS;

export type Sound = Int16Array;

export type Order =
  /** With `wantsSound`, what the person says comes back as sound and not only as the fact that they spoke. */
  | { type: "open"; call: string; sdp: string; wantsSound: boolean }
  | { type: "send"; call: string; text: string }
  /** After what is playing. `id` names the piece in the reports. */
  | { type: "play"; call: string; id: number; sound: Sound }
  /** Stops what is playing and drops what waits. */
  | { type: "hush"; call: string }
  /** Her picture is sent from now on. */
  | { type: "appear"; call: string }
  | { type: "listen"; call: string; listening: boolean }
  | { type: "close"; call: string };

export type Report =
  | { type: "answered"; call: string; sdp: string }
  /** The offer could not be used. */
  | { type: "refused"; call: string }
  /** The channel is open. */
  | { type: "opened"; call: string }
  | { type: "message"; call: string; text: string }
  /** The person has begun to speak. */
  | { type: "voice"; call: string }
  /** They have paused; the sound is empty when none is wanted. */
  | { type: "heard"; call: string; sound: Sound }
  | { type: "playing"; call: string; id: number }
  /** Nothing is left to play. */
  | { type: "quiet"; call: string }
  | { type: "closed"; call: string };

/** What happens on a connection, told on both sides in the same words. */
export interface ConnectionListener {
  /** Wants the sound of what the person says, not only to know that they spoke. */
  wantsSound: boolean;
  opened(): void;
  message(text: string): void;
  voice(): void;
  heard(sound: Sound): void;
  playing(id: number): void;
  quiet(): void;
  /** For whatever reason, once; nothing comes after it. */
  closed(): void;
}
