import type { Turn } from "./call-state";

export const ZMV_TURN_GAP_MS = 1_200;

/** The transcript may come that much later than the sound. */
const TRANSCRIPT_DELAY_MS = 3_000;

/** The turns with one more piece of what somebody said: it belongs to their last sentence unless they had paused. */
export function addFragment(turns: readonly Turn[], who: Turn["who"], text: string, end: number): Turn[] {
  const last = turns.at(-1);
  if (last?.who === who && end - last.end < ZMV_TURN_GAP_MS + TRANSCRIPT_DELAY_MS) {
    return [...turns.slice(0, -1), { ...last, text: last.text + text, end }];
  }
  return [...turns, { who, text, at: end, end }];
}
