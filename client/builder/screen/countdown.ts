/*
 * Turns a point in time into a number of seconds that counts down on screen.
 */
import { useEffect, useState } from "react";

const SECOND_MS = 1_000;

/** Whole seconds until a time; 0 without one, and after it. */
export function useZmCountdown(nextAt: string | null): number {
  const target = nextAt ? Date.parse(nextAt) : 0;
  const [, setTick] = useState(0);
  // Rounded up, so 1.2 seconds left shows 2, and 0 means the time has come.
  const left = Math.max(0, Math.ceil((target - Date.now()) / SECOND_MS));
  const isRunning = left > 0;
  useEffect(() => {
    if (!isRunning) return;
    // The tick just forces a render; the rest is computed from the clock, so late ticks add no
    // error.
    const timer = setInterval(() => setTick(Date.now()), SECOND_MS);
    return () => clearInterval(timer);
  }, [isRunning]);
  return left;
}

/** "1:05" */
export const zmClock = (seconds: number) => `${Math.floor(seconds / 60)}:${String(seconds % 60).padStart(2, "0")}`;
