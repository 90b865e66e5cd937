/** Releases something when a piece of work is over, or at once when it is over already. */
export function whenOver(over: AbortSignal, release: () => void): void {
  if (over.aborted) release();
  else over.addEventListener("abort", release, { once: true });
}
