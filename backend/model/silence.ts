// Whoever has waited in vain for the model is not made to wait again: the rules write the rest of what they are at.

/** One silence is more than that; broken answers that come at once cost nobody anything. */
const MOST_LOST_MS = 10_000;
/** All documents of a package are begun within this time, and then the model may have come back. */
const REST_MS = 120_000;

interface Wait {
  ownerKey: string;
  /** For a word in a conversation: who is too slow for that may still word documents. */
  isShort: boolean;
}

const lost = new Map<string, { ms: number; since: number }>();
const keyOf = ({ ownerKey, isShort }: Wait) => `${isShort} ${ownerKey}`;

function lostBy(wait: Wait): number {
  const key = keyOf(wait);
  const { ms = 0, since = 0 } = lost.get(key) ?? {};
  if (performance.now() - since < REST_MS) return ms;
  lost.delete(key);
  return 0;
}

export const hasWaitedInVain = (wait: Wait): boolean =>
  [wait, { ...wait, isShort: false }].some((one) => lostBy(one) > MOST_LOST_MS);

export function noteLost(wait: Wait, ms: number): void {
  const now = performance.now();
  lost.set(keyOf(wait), { ms: lostBy(wait) + ms, since: now });
  for (const [key, { since }] of lost) if (now - since >= REST_MS) lost.delete(key);
}
