/** What moves the microphone. */
export interface MicState {
  /** A call runs. */
  live: boolean;
  muted: boolean;
  /** How loud each side is, from 0 to 1. */
  agent: number;
  person: number;
}

/** A slow or resumed frame moves no further than this. */
const LONGEST_STEP_S = 0.1;
const FOLLOWS_PER_S = 9;
/** Below it she is silent. */
const HEARD = 0.06;
const RING_PHASES = [0, 0.5];

interface Ring {
  size: number;
  opacity: number;
}

/** How the microphone stands at one moment; angles in radians. */
export interface Motion {
  seconds: number;
  /** Her loudness, smoothed. */
  voice: number;
  turn: number;
  tilt: number;
  rise: number;
  rings: readonly Ring[];
}

const HIDDEN: Ring = { size: 1, opacity: 0 };

export const STILL: Motion = { seconds: 0, voice: 0, turn: 0, tilt: 0, rise: 0, rings: [HIDDEN, HIDDEN] };

/** While she speaks, two rings travel out and fade; while she waits, one stands and breathes with the person's voice. */
function ringsAt(seconds: number, voice: number, { live, muted, person = 0 }: Partial<MicState>): readonly Ring[] {
  if (voice > HEARD) {
    return RING_PHASES.map((phase) => {
      const way = (0.62 * seconds + phase) % 1;
      return { size: 1 + 1.35 * way, opacity: (1 - way) * Math.min(0.85, 0.25 + 1.5 * voice) };
    });
  }
  if (!live || muted) return [HIDDEN, HIDDEN];
  return [{ size: 1.05, opacity: Math.max(0, 0.14 + 0.05 * Math.sin(2.1 * seconds) + 0.5 * person) }, HIDDEN];
}

/** The next moment, after so many seconds. */
export function motionAfter(before: Motion, passed: number, state: Partial<MicState>): Motion {
  const step = Math.min(LONGEST_STEP_S, passed);
  const seconds = before.seconds + step;
  const wanted = state.live ? (state.agent ?? 0) : 0;
  const voice = before.voice + (wanted - before.voice) * Math.min(1, FOLLOWS_PER_S * step);
  return {
    seconds,
    voice,
    turn: 0.42 * Math.sin(0.42 * seconds),
    tilt: 0.05 * Math.sin(0.31 * seconds),
    rise: 0.12 * Math.sin(0.85 * seconds),
    rings: ringsAt(seconds, voice, state),
  };
}
