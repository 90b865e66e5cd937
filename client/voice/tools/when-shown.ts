import { pause } from "../../common/pause";

const GIVE_UP_MS = 4_000;

const nextPaint = () => new Promise((resolve) => requestAnimationFrame(() => requestAnimationFrame(resolve)));

/** Looks after each paint until something is there. A tool reports a screen as open only when it was seen. */
export async function whenShown<Found>(look: () => Found): Promise<Found | undefined> {
  const end = Date.now() + GIVE_UP_MS;
  while (Date.now() < end) {
    // A page in the background paints nothing.
    await Promise.race([nextPaint(), pause(end - Date.now())]);
    const found = look();
    if (found) return found;
  }
  return undefined;
}
